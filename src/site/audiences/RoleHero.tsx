/*
 * Builds the opening block of an audience page from one SiteAudience: the heading with its tag,
 * the introduction, two buttons, the trust badges and a picture. The card and the story are
 * already merged in that object, so the texts come from props, and the id is used to pick the
 * contact address and the photo. The first button leaves for the contact page, while the second
 * jumps down the same page, which works only together with the section that RolePage renders.
 */
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useUiText } from "../../core/translation/useUiText";
import { contactUrlForAudience } from "../blocks/contactUrlForAudience";
import { LinkArrow } from "../blocks/LinkArrow";
import { PageHeading } from "../blocks/PageHeading";
import { rolePhotoOf } from "../blocks/rolePhotos";
import { TrustBadges } from "../blocks/TrustBadges";
import { HeroStage } from "../showcase/HeroStage";
import type { SiteAudience } from "./audiencePages";

/**
 * RolePageContent spreads the whole page into the props, and this component takes the fields it
 * needs. `title` goes only into the small tag above, while `heading` and `accent` form the large
 * heading. The second button points to `#mozliwosci`, which must stay equal to the id of the
 * features section in RolePage, or the click has no target to scroll to.
 */
export function RoleHero({ id, title, heading, accent, lead, intro, cta }: SiteAudience) {
  // The tag joins the product name with the title, so the title is translated by itself first and
  // put into capitals afterwards. The order matters: the English texts are keyed by "Dla ucznia",
  // and "DLA UCZNIA" is not a key there. In Polish the tag reads "VOVAZEZOZER · DLA UCZNIA".
  const uiText = useUiText();
  return (
    <section className="vx-role-hero vx-opening vx-wide">
      <div>
        <PageHeading
          tag={`VOVAZEZOZER · ${uiText(title).toLocaleUpperCase("pl")}`}
          title={heading}
          accent={accent}
          lead={lead}
        >
          <p className="vx-text">{intro}</p>
          <p className="vx-actions">
            <Link to={contactUrlForAudience(id)} className="button primary">
              {cta}
              <LinkArrow />
            </Link>
            <a href="#mozliwosci" className="button">
              Poznaj funkcje
              <Icon name="ChevronDown" size={18} />
            </a>
          </p>
          <TrustBadges />
        </PageHeading>
      </div>
      <HeroStage {...rolePhotoOf(id)} />
    </section>
  );
}
