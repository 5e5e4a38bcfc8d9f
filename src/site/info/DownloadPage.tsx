import { Link } from "react-router";
import { PageHeading } from "../blocks/PageHeading";
import { AppDownloadOptions } from "../downloads/AppDownloadOptions";
import { SiteLayout } from "../SiteLayout";
import { signInPath } from "../signInPath";
import "./DownloadPage.css";

/** The page that the site's QR code opens. */
export const DownloadPage = () => (
  <SiteLayout>
    <section className="vx-download vx-wide">
      <PageHeading
        tag="TWOJA SZKOŁA ZAWSZE POD RĘKĄ"
        title="VovazEzozer na telefonie"
        lead="Jedna aplikacja. Osobista przestrzeń ucznia, rodzica, nauczyciela i dyrektora."
      />
      <AppDownloadOptions />
      <div className="vx-download-help">
        <div>
          <h2>Instalacja Androida</h2>
          <p>
            Pobierz podpisany instalator i otwórz plik APK. Jeśli telefon o to poprosi, zezwól tej
            przeglądarce na instalację aplikacji. Aktualizacje instaluj z tej samej strony — podpis
            aplikacji i dane konta pozostają zachowane.
          </p>
        </div>
        <div>
          <h2>Dostęp do konta</h2>
          <p>
            Konto i kod szkoły przekazuje administrator placówki. Konto nauczyciela lub rodziny
            utworzysz samodzielnie po uruchomieniu poczty przez właściciela. AI, płatności, poczta i
            powiadomienia wymagają właściwej konfiguracji i zgód.
          </p>
        </div>
      </div>
      <Link to={signInPath()} className="button primary">
        Otwórz VovazEzozer
      </Link>
    </section>
  </SiteLayout>
);
