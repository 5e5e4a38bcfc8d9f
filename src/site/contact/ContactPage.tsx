/*
 * Lays out the contact page: an introduction, the form, and then the provider's details with
 * related links. The address's query steers the form from two places: `dla` is resolved to an
 * audience here, while the form's fields read `temat` themselves. The company data loads
 * separately, so the form is usable before it arrives. The question about leaving is rendered
 * beside the form's section, once for the page.
 */
import { Link, useSearchParams } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { LeaveQuestion } from "../../core/unsaved/LeaveQuestion";
import { audienceCards } from "../audiences/audienceCards";
import { LinkArrow } from "../blocks/LinkArrow";
import { PageHeading } from "../blocks/PageHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { SiteLayout } from "../SiteLayout";
import { useCompanyData } from "../useCompanyData";
import { ContactForm } from "./ContactForm";
import { ProviderCompanyCard } from "./ProviderCompanyCard";
import "./ContactPage.css";

/**
 * The icon name doubles as the React key in the list below, so two points can't share an icon.
 */
const points = [
  { icon: "Presentation", text: "Prezentacja dopasowana do Twojej roli" },
  { icon: "ReceiptText", text: "Osobne tematy rozliczeń i dokumentów" },
  { icon: "ShieldCheck", text: "Numer sprawy po zapisaniu formularza" },
];

/** The contact form and the company that receives the messages. */
export function ContactPage() {
  // Three states matter here: undefined hides the foot of the page, null shows the card with the
  // general contact address, and an object shows the company's details.
  const company = useCompanyData();
  const [query] = useSearchParams();
  // The fallback "szkoly" applies only when `dla` is absent. An empty `dla=` is looked up as an
  // empty id. An id that matches no card gives undefined, and ContactForm then uses its own
  // default, "Szkoła".
  const audience = audienceCards.find(({ id }) => id === (query.get("dla") ?? "szkoly"));
  return (
    <SiteLayout>
      <SiteBreadcrumbs items={[["/kontakt", "Kontakt"]]} />
      <section className="vx-contact vx-wide">
        <div className="vx-contact-head">
          <PageHeading
            tag="CORVANTA · JESTEŚMY W KONTAKCIE"
            title="Porozmawiajmy"
            accent="o Twoich potrzebach."
            lead="Szkoła, własna pracownia, rodzina lub sieć placówek."
          />
          <p className="vx-text">
            Wybierz aplikację i temat, aby skierować sprawę do właściwego obszaru. Możesz zapytać o
            prezentację, zgłosić problem techniczny, reklamację albo sprawę dotyczącą danych.
          </p>
          <ul>
            {points.map(({ icon, text }) => (
              <li key={icon}>
                <Icon name={icon} />
                {text}
              </li>
            ))}
          </ul>
          <p className="note info">
            <Icon name="Info" />
            <span>
              Nie wpisuj danych uczniów, haseł ani kluczy API. Numer zamówienia i opis ekranu zwykle
              wystarczą na początek.
            </span>
          </p>
        </div>
        {/* A link with other parameters opens a new form. */}
        <ContactForm key={query.toString()} audience={audience?.name} />
        {/* Render the links together with the card above them, so that they don't move when it
            loads. */}
        {company !== undefined && (
          <div className="vx-contact-foot">
            <ProviderCompanyCard company={company} />
            <p className="vx-contact-links">
              <Link to="/pomoc" className="vx-text-link">
                Pomoc w dostępie do szkoły
                <LinkArrow />
              </Link>
              <Link to="/prywatnosc">Prywatność</Link>
              <Link to="/odstapienie">Odstąpienie i reklamacje</Link>
            </p>
          </div>
        )}
      </section>
      <LeaveQuestion />
    </SiteLayout>
  );
}
