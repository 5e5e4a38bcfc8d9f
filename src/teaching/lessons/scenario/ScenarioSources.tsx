import type { ContentSource } from "../../lessonPlans/LessonPlan";
import { OutsideLink } from "./OutsideLink";
import { ScenarioSection } from "./ScenarioSection";

/** The works that a lesson was adapted from, with authors and licences. */
export function ScenarioSources({ sources }: { sources: readonly ContentSource[] }) {
  return (
    <ScenarioSection icon="BookOpen" title="Źródła i licencje">
      <ul className="scenario-sources">
        {sources.map(({ title, author, url, license, licenseUrl, changes }) => (
          <li key={url + title}>
            <OutsideLink to={url} plain>
              {title}
            </OutsideLink>
            {" · "}
            <span translate="no">{author}</span>
            {" · "}
            <OutsideLink to={licenseUrl}>{license}</OutsideLink>
            <p>{changes}</p>
          </li>
        ))}
      </ul>
    </ScenarioSection>
  );
}
