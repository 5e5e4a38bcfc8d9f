import { AppDownloadOptions } from "../administration/distribution/AppDownloadOptions";
import { hasScreen } from "../core/addresses";
import { Icon } from "../core/kit/Icon";
import { contactEmail } from "./siteSettings";

/** How to get the apps and whom to write to, from every page. */
export function FooterContactStrip() {
  return (
    <section className="vx-footer-contact" aria-label="Aplikacja i kontakt">
      {hasScreen("/pobierz") && (
        <a href="/pobierz" className="vx-footer-qr">
          <img
            src="/brand/download-qr.svg"
            width="116"
            height="116"
            loading="lazy"
            alt="Kod QR do strony pobierania VovazEzozer"
          />
          Zeskanuj telefonem
        </a>
      )}
      <div>
        <AppDownloadOptions compact />
        <p>
          <Icon name="Mail" size={18} />
          {"Napisz: "}
          <a className="vx-mail" href={`mailto:${contactEmail}`} translate="no">
            {contactEmail}
          </a>
        </p>
      </div>
    </section>
  );
}
