import { Icon } from "../../core/kit/Icon";
import type { PublicDownloads } from "./appDistribution";
import { defaultDistribution } from "./defaultDistribution";

/** A link for each available app. The Android link works before the response arrives. */
export function DownloadActions({ offer }: { offer?: PublicDownloads }) {
  const androidUrl = webAddress(offer?.androidUrl) ?? defaultDistribution.androidUrl;
  const iosUrl = offer?.iosAvailable ? webAddress(offer.iosUrl) : undefined;
  return (
    <div className="download-actions">
      {offer?.androidAvailable === false ? (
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
