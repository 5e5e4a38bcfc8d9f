/*
 * Introduces the product through example scenarios at /jak-to-dziala, then points to four features
 * for further reading. The interactive part is left to DemoScenario, which gets no props.
 */
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { FeatureGrid } from "../blocks/FeatureGrid";
import { PageHeading } from "../blocks/PageHeading";
import { SectionHeading } from "../blocks/SectionHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { DemoScenario } from "../home/DemoScenario";
import { SiteLayout } from "../SiteLayout";

/**
 * The lead promises three scenarios and tells visitors to choose a role and click, so it has to
 * change together with what DemoScenario offers. FeatureGrid receives feature ids, not texts.
 */
export const HowItWorksPage = () => (
  <SiteLayout>
    <SiteBreadcrumbs items={[["/jak-to-dziala", "Jak to działa"]]} />
    <section className="vx-wide">
      <PageHeading
        tag="POZNAJ PRZEPŁYW PRACY"
        title="Małe kroki."
        accent="Spójny szkolny dzień."
        lead="Poznaj trzy przykładowe scenariusze. Wybierz rolę i kliknij kolejne kroki."
      />
      <DemoScenario />
    </section>
    <section className="vx-wide">
      <SectionHeading title="Co chcesz poznać dokładniej?" />
      <FeatureGrid ids={["generator-lekcji", "ai-tutor", "plan-zastepstwa", "zadania-ocenianie"]} />
    </section>
    <ContactCallToAction />
  </SiteLayout>
);
