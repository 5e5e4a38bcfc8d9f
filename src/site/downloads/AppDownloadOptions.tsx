import { Link } from "react-router";
import type { PublicDownloads } from "../../business/appDistribution";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { useLoad } from "../../core/loading/useLoad";
import { signInPath } from "../signInPath";
import { DownloadActions } from "./DownloadActions";
import "./AppDownloadOptions.css";

interface AppDownloadOptionsProps {
  /** A smaller version, for example for the end of a page. */
  compact?: boolean;
}

/** The download options for the phone apps, open to everyone. */
export function AppDownloadOptions({ compact = false }: AppDownloadOptionsProps) {
  const { data, error } = useLoad<PublicDownloads>("/public/downloads");
  return (
    <section className="app-downloads" aria-label="Pobieranie aplikacji">
      <div>
        <h2>{compact ? "VovazEzozer na telefonie" : "Android i iPhone — dostęp do aplikacji"}</h2>
        <DownloadActions downloads={data} />
        {!compact && (
          <>
            <p className="muted">
              Wersja iOS będzie dostępna po kompilacji, podpisaniu i odbiorze na urządzeniu Apple.
              Konta i zakres uprawnień są wspólne z Androidem oraz panelem webowym.
            </p>
            <ErrorNotice error={error} />
            <Link to={signInPath()} className="button text">
              Otwórz panel w przeglądarce
            </Link>
          </>
        )}
      </div>
      <a href={`${import.meta.env.VITE_PUBLIC_ORIGIN}/pobierz`}>
        <img
          src="/brand/download-qr.svg"
          width="144"
          height="144"
          loading="lazy"
          alt="Kod QR do strony pobierania VovazEzozer"
        />
      </a>
    </section>
  );
}
