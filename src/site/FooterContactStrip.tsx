import { useState } from "react";
import { useHref, useLocation } from "react-router";
import { matchesAddress } from "../core/addresses";
import { Icon } from "../core/kit/Icon";
import { lazyPart } from "../core/loading/lazyPart";
import { ContactMailLink } from "./ContactMailLink";
import { AppDownloadOptions } from "./downloads/AppDownloadOptions";

const FORM_ID = "vx-footer-form";

const FooterContactForm = lazyPart(
  async () => (await import("./contact/FooterContactForm")).FooterContactForm,
);

/** Links to the apps and the contact form, in the site's footer. */
export function FooterContactStrip() {
  const isContactPage = matchesAddress("/kontakt", useLocation().pathname);
  const [isOpen, setOpen] = useState(false);
  const [wasOpen, setWasOpen] = useState(false);

  function toggle() {
    setOpen(!isOpen);
    setWasOpen(true);
  }

  return (
    <section className="vx-footer-contact" aria-label="Aplikacja i kontakt">
      <a href={useHref("/pobierz")} className="vx-footer-qr">
        <img
          src="/brand/download-qr.svg"
          width="116"
          height="116"
          loading="lazy"
          alt="Kod QR do strony pobierania VovazEzozer"
        />
        Zeskanuj telefonem
      </a>
      <div>
        <AppDownloadOptions compact />
        <p>
          <Icon name="Mail" size={18} />
          {"Napisz: "}
          <ContactMailLink />
        </p>
      </div>
      {isContactPage ? (
        <a href="#formularz" className="button">
          <Icon name="MessagesSquare" size={18} />
          Przejdź do formularza kontaktowego
        </a>
      ) : (
        <button
          type="button"
          className="button"
          aria-controls={FORM_ID}
          aria-expanded={isOpen}
          onClick={toggle}
        >
          <Icon name={isOpen ? "X" : "MessagesSquare"} size={18} />
          {isOpen ? "Zwiń formularz kontaktowy" : "Kontakt — wyślij wiadomość"}
        </button>
      )}
      {wasOpen && !isContactPage && <FooterContactForm id={FORM_ID} isOpen={isOpen} />}
    </section>
  );
}
