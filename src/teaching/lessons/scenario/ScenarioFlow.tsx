/*
 * Lists the steps of a lesson with their number, phase, length and activity, in the order in which
 * the plan holds them.
 */
import type { LessonPlan } from "../../lessonPlans/LessonPlan";
import { ScenarioSection } from "./ScenarioSection";

/** The lesson step by step, for a quick look while the class works. */
export function ScenarioFlow({ steps }: { steps: LessonPlan["flow"] }) {
  // The visible number is index + 1 and is hidden from screen readers, since the ordered list
  // already conveys the position. The phase is the key, so no two steps of a plan may have the
  // same phase.
  return (
    <ScenarioSection icon="Clock" title="Przebieg lekcji" className="scenario-flow">
      <ol>
        {steps.map(({ phase, minutes, activity }, index) => (
          <li key={phase}>
            <span aria-hidden="true">{index + 1}</span>
            <div>
              <b>{phase}</b>
              <em>{`${minutes} min`}</em>
              <p>{activity}</p>
            </div>
          </li>
        ))}
      </ol>
    </ScenarioSection>
  );
}
