import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { LinkArrow } from "../blocks/LinkArrow";
import { PageHeading } from "../blocks/PageHeading";
import { RoleNavigation } from "../blocks/RoleNavigation";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { SiteLayout } from "../SiteLayout";
import { audiencePages } from "./audiencePages";
import "../../core/kit/tones.css";
import "./AudiencePage.css";

const tones = ["blue", "violet", "pink", "mint", "sky", "orange", "violet"];

/** Introduces all audiences of the site. */
export const AudiencePage = () => (
  <SiteLayout>
    <SiteBreadcrumbs items={[["/dla-kogo", "Dla kogo"]]} />
    <section className="vx-audiences-head vx-wide">
      <PageHeading
        tag="TWOJA PERSPEKTYWA MA ZNACZENIE"
        title="Znajdź swoje miejsce"
        accent="w VovazEzozer."
        lead="Inne potrzeby. Wspólny cel — lepsze warunki do nauki."
      >
        <RoleNavigation full />
      </PageHeading>
    </section>
    <section className="vx-wide">
      <ul className="vx-audiences">
        {audiencePages.map(({ id, icon, title, intro }, index) => (
          <li key={id} className={`tone-${tones[index]}`}>
            <Icon name={icon} size={48} />
            <h2 id={`audience-${id}`}>{title}</h2>
            <p>{intro}</p>
            <Link to={`/dla/${id}`} aria-describedby={`audience-${id}`} className="vx-text-link">
              Poznaj możliwości
              <LinkArrow />
            </Link>
          </li>
        ))}
      </ul>
    </section>
    <ContactCallToAction />
  </SiteLayout>
);
