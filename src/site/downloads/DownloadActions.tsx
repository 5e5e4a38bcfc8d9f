import type { PublicDownloads } from "../../business/appDistribution";
import { Icon } from "../../core/kit/Icon";
import { defaultDistribution } from "./defaultDistribution";

/** A link for each available app. The Android link works before the response arrives. */
export function DownloadActions({ downloads }: { downloads?: PublicDownloads }) {
  const androidUrl = webAddress(downloads?.androidUrl) ?? defaultDistribution.androidUrl;
  const iosUrl = downloads?.iosAvailable ? webAddress(downloads.iosUrl) : undefined;
  return (
    <div className="download-actions">
      {downloads?.androidAvailable === false ? (
        <span className="button">Android · plik wydania jest niedostępny</span>
      ) : (
        <a className="button primary" href={androidUrl}>
          <Icon name="Download" size={18} />
          Pobierz Androida
        </a>
      )}
      {iosUrl ? (
        <a className="button" href={iosUrl} target="_blank" rel="noopener noreferrer">
          Pobierz na iPhone
        </a>
      ) : (
        <span className="button">iPhone · dystrybucja w przygotowaniu</span>
      )}
    </div>
  );
}

/** The server's value must not run as a script. */
const webAddress = (url = "") => (/^https:\/\//i.test(url) ? url : undefined);
