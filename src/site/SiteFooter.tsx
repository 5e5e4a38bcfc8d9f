import { Link } from "react-router";
import { BrandLogo } from "../core/kit/BrandLogo";
import { audienceCards } from "./audiences/audienceCards";
import { LinkArrow } from "./blocks/LinkArrow";
import { useSiteLabels } from "./blocks/useSiteLabels";
import { ContactMailLink } from "./ContactMailLink";
import { FooterCompany } from "./FooterCompany";
import { FooterContactStrip } from "./FooterContactStrip";
import { MakerLinks } from "./MakerLinks";
import { useCompanyData } from "./useCompanyData";
import "./site.css";
import { signInPath } from "./signInPath";
import "./SiteFooter.css";

interface PageLink {
  path: string;
  label: string;
}

const productLinks: PageLink[] = [
  { path: "/funkcje", label: "Wszystkie funkcje" },
  { path: "/jak-to-dziala", label: "Jak to działa" },
  { path: "/aplikacja", label: "Aplikacja mobilna" },
  { path: "/cennik", label: "Pakiety i ceny" },
  { path: "/bezpieczenstwo", label: "Bezpieczeństwo" },
  { path: "/wdrozenie", label: "Wdrożenie" },
];

const contactLinks: PageLink[] = [
  { path: "/kontakt", label: "Umów prezentację" },
  { path: "/o-nas", label: "O Corvanta VovazEzozer" },
  { path: "/opinie", label: "Opinie użytkowników" },
  { path: "/baza-wiedzy", label: "Baza wiedzy" },
  { path: "/pomoc", label: "Pomoc dla użytkownika" },
  { path: "/logowanie", label: "Zaloguj się" },
  { path: "/pobierz", label: "Pobierz Androida" },
];

const legalLinks: PageLink[] = [
  { path: "/prywatnosc", label: "Prywatność" },
  { path: "/regulamin", label: "Regulamin" },
  { path: "/cookies", label: "Cookies" },
  { path: "/odstapienie", label: "Odstąpienie i reklamacje" },
];

export function SiteFooter() {
  const company = useCompanyData();
  // Wait for the company's address, since adding it later would move everything below.
  if (company === undefined) return null;
  return (
    <footer className="vx-footer">
      <div className="vx-wide">
        <FooterContactStrip />
        <div className="vx-footer-columns">
          <div className="vx-footer-brand">
            <BrandLogo />
            <b>Blisko. Jasno. Razem.</b>
            <small>Tworzymy oprogramowanie, które zostawia ludziom czas dla ludzi.</small>
            <nav aria-label="Ekosystem Corvanta">
              <MakerLinks />
            </nav>
            {company && <FooterCompany company={company} />}
          </div>
          <div>
            <h2>Odkryj produkt</h2>
            <PageLinks links={productLinks} />
          </div>
          <div>
            <h2>Twoja perspektywa</h2>
            <PageLinks
              links={audienceCards.map((one) => ({ path: `/dla/${one.id}`, label: one.title }))}
            />
          </div>
          <div>
            <h2>Bądźmy w kontakcie</h2>
            <ContactMailLink />
            <PageLinks links={contactLinks} />
          </div>
        </div>
        <div className="vx-footer-bottom">
          <PageLinks links={legalLinks} />
          <small>Technologia, która ma czas dla szkoły.</small>
        </div>
      </div>
    </footer>
  );
}

function PageLinks({ links }: { links: readonly PageLink[] }) {
  const labelOf = useSiteLabels();
  return links.map(({ path, label }) => (
    <Link key={path} to={path === "/logowanie" ? signInPath() : path}>
      {labelOf(label)}
      {path === "/kontakt" && <LinkArrow />}
    </Link>
  ));
}
