/*
 * Sets out the rules for access, human control and AI at /bezpieczenstwo. The cards are drawn from
 * the shared securityPrinciples list, while the section about mistakes by AI is written here and
 * links to the privacy information. A hook supplies the function that turns the breadcrumb's
 * Polish label into the one shown.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { LinkArrow } from "../blocks/LinkArrow";
import { PageHeading } from "../blocks/PageHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { securityPrinciples } from "../blocks/securityPrinciples";
import { useSiteLabels } from "../blocks/useSiteLabels";
import { SiteLayout } from "../SiteLayout";
import "./SecurityPage.css";

/**
 * This needs a function body because it calls a hook before it returns its markup. Each
 * principle's title is also the React key of its card, so titles in securityPrinciples have to
 * differ.
 */
export function SecurityPage() {
  // Only the breadcrumb label goes through labelOf. The other texts are handed over as plain
  // Polish strings, with their English versions for this page's own sentences in english.ts.
  const labelOf = useSiteLabels();
  return (
    <SiteLayout>
      <SiteBreadcrumbs items={[["/bezpieczenstwo", labelOf("Bezpieczeństwo")]]} />
      <section className="vx-wide">
        <PageHeading
          tag="TECHNOLOGIA Z ODPOWIEDZIALNOŚCIĄ"
          title="Zaufanie zaczyna się"
          accent="od jasnych zasad."
          lead="Kontrola człowieka, ograniczony dostęp i świadome wdrożenie."
        />
        <ul className="vx-principle-cards">
          {securityPrinciples.map(({ icon, title, text }) => (
            <li key={title}>
              <Icon name={icon} size={34} />
              <h2>{title}</h2>
              <p>{text}</p>
            </li>
          ))}
        </ul>
      </section>
      <section className="vx-ai-mistakes vx-wide">
        <MascotIllustration />
        <div>
          <h2>AI nie jest nieomylne.</h2>
          <p className="vx-text">
            Model może podać błędną informację albo pominąć część polecenia. Dlatego tutor wymaga
            oceny pedagogicznej, a każdy materiał musi sprawdzić nauczyciel. Na zgłoszenie o
            samopoczuciu ucznia powinna odpowiedzieć właściwa osoba, bo aplikacja nie jest służbą
            ratunkową.
          </p>
          <Link to="/prywatnosc" className="vx-text-link">
            Przeczytaj informację o prywatności
            <LinkArrow />
          </Link>
        </div>
      </section>
      <ContactCallToAction />
    </SiteLayout>
  );
}
