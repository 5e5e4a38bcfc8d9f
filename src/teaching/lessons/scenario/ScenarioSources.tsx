/*
 * Credits the works behind a lesson, each with a link to the work, its author, its licence and a
 * note of the changes made. Addresses go through the link component, which shows bare text for
 * anything but a web page.
 */
import type { ContentSource } from "../../lessonPlans/LessonPlan";
import { ExternalLink } from "./ExternalLink";
import { ScenarioSection } from "./ScenarioSection";

/** The works that a lesson was adapted from, with authors and licences. */
export function ScenarioSources({ sources }: { sources: readonly ContentSource[] }) {
  // Title and author are marked as not to be translated, while the name of the licence is not,
  // since it can be ordinary words such as “Domena publiczna”. The key joins address and title, so
  // two works from one address stay distinct.
  return (
    <ScenarioSection icon="BookOpen" title="Źródła i licencje">
      <ul className="scenario-sources">
        {sources.map(({ title, author, url, license, licenseUrl, changes }) => (
          <li key={url + title}>
            <ExternalLink to={url} untranslated>
              {title}
            </ExternalLink>
            {" · "}
            <span translate="no">{author}</span>
            {" · "}
            <ExternalLink to={licenseUrl}>{license}</ExternalLink>
            <p>{changes}</p>
          </li>
        ))}
      </ul>
    </ScenarioSection>
  );
}
