import { Link, useParams } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useUiWord } from "../../core/translation/useUiWord";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { LinkArrow } from "../blocks/LinkArrow";
import { NotebookSteps } from "../blocks/NotebookSteps";
import { PageHeading } from "../blocks/PageHeading";
import { RoleNavigation } from "../blocks/RoleNavigation";
import { SectionHeading } from "../blocks/SectionHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { SiteNotFoundPage } from "../knowledge/SiteNotFoundPage";
import { SiteLayout } from "../SiteLayout";
import { FeatureSign } from "./FeatureSign";
import { findFeature } from "./featureCatalogue";
import "./FeatureDetailPage.css";

/** One feature: what it does, how to use it, and its rules. */
export function FeatureDetailPage() {
  const { id = "" } = useParams();
  // Elsewhere, this Polish word means "Accessibility". Here it is "Availability" in English.
  const availabilityTitle = useUiWord("Dostępność", "Dostępność funkcji");
  const feature = findFeature(id);
  if (!feature) return <SiteNotFoundPage />;

  const { title, icon, group, intro, detail, steps, control, availability } = feature;
  return (
    <SiteLayout>
      <SiteBreadcrumbs
        items={[
          ["/funkcje", "Funkcje"],
          [`/funkcje/${id}`, title],
        ]}
      />
      <section className="vx-feature vx-wide">
        <FeatureSign icon={icon} />
        <div>
          <PageHeading tag={group} title={title} lead={intro} />
          <p className="vx-text">{detail}</p>
        </div>
      </section>
      <section className="vx-feature-use vx-wide">
        <div>
          <h2>Jak z tego korzystasz?</h2>
          <NotebookSteps items={steps} />
        </div>
        <div className="vx-feature-rules">
          <Icon name="ShieldCheck" size={44} />
          <h2>Jasne zasady</h2>
          <p>{control}</p>
          <h2>{availabilityTitle}</h2>
          <p>{availability}</p>
          <Link to="/kontakt" className="button primary">
            Zobacz podczas prezentacji
            <LinkArrow />
          </Link>
        </div>
      </section>
      <section className="vx-feature-roles vx-wide">
        <SectionHeading title="Poznaj swoją perspektywę" />
        <RoleNavigation />
      </section>
      <ContactCallToAction />
    </SiteLayout>
  );
}
