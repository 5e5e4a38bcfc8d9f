/*
 * Turns the id in the address into a complete audience page, or into the not-found page when no
 * audience has that id. The outer component only looks the page up; the inner one receives it as
 * props and hands it on to the sections, whole or in parts. The sections keep no shared state:
 * what they show follows from the page object. A few parts carry the audience id as their key, so
 * that moving from one audience to another starts them afresh. The interactive example appears
 * only for audiences listed in `demos`.
 */
import { useParams } from "react-router";
import { ownEntry } from "../../core/text/ownEntry";
import { useUiText } from "../../core/translation/useUiText";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { FaqSection } from "../blocks/FaqSection";
import { FeatureGrid } from "../blocks/FeatureGrid";
import { RoleNavigation } from "../blocks/RoleNavigation";
import { SectionHeading } from "../blocks/SectionHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { DemoScenario } from "../home/DemoScenario";
import type { DemoPerspective } from "../home/demoScenarios";
import { SiteNotFoundPage } from "../knowledge/SiteNotFoundPage";
import { SiteLayout } from "../SiteLayout";
import { ScreenShowcase } from "../showcase/ScreenShowcase";
import { findAudiencePage, type SiteAudience } from "./audiencePages";
import { RoleBenefits } from "./RoleBenefits";
import { RoleDay } from "./RoleDay";
import { RoleExample } from "./RoleExample";
import { RoleHero } from "./RoleHero";

/** The page for one audience, such as pupils. */
export function RolePage() {
  // The router types a parameter as possibly undefined, so a missing id becomes an empty string.
  // No card has an empty id, so that case ends on the not-found page like an unknown id does. The
  // comparison is exact: "szkoly" finds a page, "Szkoly" does not.
  const page = findAudiencePage(useParams().id ?? "");
  // The page's fields are spread into separate props, so the props object of RolePageContent has
  // the shape of a SiteAudience and can be spread again into the sections. The check comes first
  // because the content component relies on a complete page and has no fallback for missing
  // fields.
  return page ? <RolePageContent {...page} /> : <SiteNotFoundPage />;
}

/** Audiences that have an interactive example. */
const demos: Record<string, DemoPerspective> = {
  nauczyciela: "teacher",
  ucznia: "student",
  dyrektora: "director",
};

/**
 * Kept apart from RolePage so that its hook runs only when a page was found, without a hook call
 * behind a condition. The whole props object keeps the name `page` because RoleHero, RoleDay and
 * RoleBenefits each get all of it, while RoleExample gets just `page.example`.
 */
function RolePageContent(page: SiteAudience) {
  // `id` does more than build the address: it is also the key of ScreenShowcase, DemoScenario and
  // FaqSection. When the visitor goes from one audience to another, React finds the same
  // components in the same places and would keep their state. A changed key makes it mount them
  // anew, so a question opened for pupils, for example, cannot stay open for parents.
  const { id, title, features, faq, cta } = page;
  // Needed for texts put together here from a translated part. "Dla ucznia" is translated first
  // and then put into lower case, giving "Możliwości dla ucznia"; the other order would look for a
  // key that the English texts do not have. A title with a proper name in it would lose its
  // capital letter. `cta` gets its full stop here, so a stored one would show twice.
  const uiText = useUiText();
  // The id "ucznia" gives "student", and the section with the walk-through is shown. The id
  // "rodzica" has no entry, so `demo` is empty and `demo &&` leaves out the heading together with
  // the scenario. The keys of `demos` are plain strings to the compiler, so a misspelt one raises
  // no error and the section just fails to appear.
  const demo = ownEntry(demos, id);
  return (
    <SiteLayout>
      <SiteBreadcrumbs
        items={[
          ["/dla-kogo", "Dla kogo"],
          [`/dla/${id}`, title],
        ]}
      />
      <div className="vx-wide">
        <RoleNavigation active={id} />
      </div>
      <RoleHero {...page} />
      <section id="mozliwosci" className="vx-wide">
        <SectionHeading
          title={`Możliwości ${uiText(title).toLocaleLowerCase("pl")}`}
          text="Kliknij funkcję i poznaj jej działanie, zakres oraz warunki korzystania."
        />
        <FeatureGrid ids={features} />
      </section>
      <section className="vx-wide">
        <SectionHeading
          tag="PRAWDZIWE EKRANY"
          title="Tak to wygląda w aplikacji."
          text="Kliknij funkcję, aby zobaczyć ekran na komputerze i w telefonie."
        />
        {/* On the page of another audience, start with that audience's screens. */}
        <ScreenShowcase key={id} initial={id} />
      </section>
      <RoleExample {...page.example} />
      <RoleDay {...page} />
      <RoleBenefits {...page} />
      {demo && (
        <section className="vx-wide">
          <SectionHeading title="Przejdź przez przykład krok po kroku." />
          <DemoScenario key={id} initial={demo} />
        </section>
      )}
      <FaqSection key={id} items={faq} />
      <ContactCallToAction title={`${uiText(cta)}.`} id={id} />
    </SiteLayout>
  );
}
