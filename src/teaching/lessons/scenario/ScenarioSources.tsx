import type { ContentSource } from "../../lessonPlans/LessonPlan";
import { ScenarioSection } from "./ScenarioSection";

/** Whose work a lesson was made from, and on what terms. */
export function ScenarioSources({ sources }: { sources: readonly ContentSource[] }) {
  return (
    <ScenarioSection icon="BookOpen" title="Źródła i licencje">
      <ul className="scenario-sources">
        {sources.map(({ title, author, url, license, licenseUrl, changes }) => (
          <li key={url + title}>
            <Outside to={url}>{title}</Outside>
            {" · "}
            <span translate="no">{author}</span>
            {" · "}
            <Outside to={licenseUrl}>{license}</Outside>
            <p>{changes}</p>
          </li>
        ))}
      </ul>
    </ScenarioSection>
  );
}

/** An address that came with the content: anything but a web page stays plain text. */
function Outside({ to, children }: { to: string; children: string }) {
  if (!/^https?:\/\//i.test(to)) return <span translate="no">{children}</span>;
  return (
    <a href={to} target="_blank" rel="noopener noreferrer" translate="no">
      {children}
    </a>
  );
}
