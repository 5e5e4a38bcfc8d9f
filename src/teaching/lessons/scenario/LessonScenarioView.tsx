/*
 * Shows a whole lesson plan as one read-only section: heading and tags first, then goals, aids,
 * the steps of the lesson, tasks, homework and sources. Everything comes from the plan passed in,
 * and the view keeps no state. Blocks that a plan may lack are left out together with their
 * headings. The caller can add its own control beside each homework task, which keeps the view
 * free of any knowledge of what happens to homework.
 */
import type { ReactNode } from "react";
import { Icon } from "../../../core/kit/Icon";
import { StatusBadge } from "../../../core/kit/StatusBadge";
import type { DifficultyLevel } from "../../../journal/records/recordOptions";
import type { LessonPlan } from "../../lessonPlans/LessonPlan";
import { subjectIcon } from "../subjectIcons";
import { ScenarioFlow } from "./ScenarioFlow";
import { ScenarioSection } from "./ScenarioSection";
import { ScenarioSources } from "./ScenarioSources";
import "./LessonScenarioView.css";

interface LessonScenarioViewProps {
  /**
   * May be a plan straight from the library or one adapted to a kind of lesson; both have the same
   * shape, and the view only reads it.
   */
  plan: LessonPlan;
  /** Renders a button for the homework of a level. */
  homeworkAction?: (level: DifficultyLevel, task: string) => ReactNode;
}

/** A lesson plan, to read before the lesson and to look at while teaching. */
export function LessonScenarioView({ plan, homeworkAction }: LessonScenarioViewProps) {
  // A plan may come without curriculum references or sources. The empty defaults let the checks of
  // length below work without a test for undefined.
  const { activities, worksheet, offline, ppRefs = [], attributions = [] } = plan;
  // The conditions compare lengths with 0 because React would print a bare 0 on the page, while
  // false shows nothing. An empty offline text shows nothing either, so it needs no comparison.
  // The outer check of activities and worksheet avoids an empty pair when both are missing; with
  // just one of them, the pair holds a single section. Aids are keyed by their text, and homework
  // and tips by level, so these must not repeat within their lists.
  return (
    <section className="scenario" aria-label={`Scenariusz lekcji: ${plan.title}`}>
      <header>
        <p className="eyebrow">{`SCENARIUSZ LEKCJI · ${plan.minutes} MIN`}</p>
        <h3>{plan.title}</h3>
        <ScenarioTags plan={plan} />
      </header>
      <div className="scenario-pair">
        <ScenarioSection icon="Award" title="Cele lekcji">
          <Lines texts={plan.goals} />
        </ScenarioSection>
        <ScenarioSection icon="CheckCircle2" title="Kryteria sukcesu">
          <Lines texts={plan.successCriteria} />
        </ScenarioSection>
      </div>
      <ScenarioSection icon="Blocks" title="Pomoce">
        <ul className="scenario-tags">
          {plan.materials.map((material) => (
            <li key={material}>
              <Icon name="Check" size={14} />
              {material}
            </li>
          ))}
        </ul>
      </ScenarioSection>
      <ScenarioFlow steps={plan.flow} />
      {activities.length + worksheet.length > 0 && (
        <div className="scenario-pair">
          {activities.length > 0 && (
            <ScenarioSection icon="Sparkles" title="Propozycje aktywności">
              <Lines texts={activities} />
            </ScenarioSection>
          )}
          {worksheet.length > 0 && (
            <ScenarioSection icon="ClipboardList" title="Karta pracy — dodatkowe zadania">
              <Lines texts={worksheet} numbered />
            </ScenarioSection>
          )}
        </div>
      )}
      <ScenarioSection icon="NotebookPen" title="Praca domowa na trzech poziomach">
        <ul className="scenario-levels">
          {plan.homework.map(({ level, task }) => (
            <li key={level}>
              <StatusBadge value={level} />
              <p>{task}</p>
              {homeworkAction?.(level, task)}
            </li>
          ))}
        </ul>
      </ScenarioSection>
      <ScenarioSection icon="Users" title="Różnicowanie">
        <ul className="scenario-levels">
          {plan.differentiation.map(({ level, tip }) => (
            <li key={level}>
              <StatusBadge value={level} />
              <p>{tip}</p>
            </li>
          ))}
        </ul>
      </ScenarioSection>
      {offline && (
        <ScenarioSection icon="Footprints" title="Bez ekranu">
          <p className="note info">{offline}</p>
        </ScenarioSection>
      )}
      {ppRefs.length > 0 && <p className="muted">{`Podstawa programowa: ${ppRefs.join(", ")}`}</p>}
      {attributions.length > 0 && <ScenarioSources sources={attributions} />}
    </section>
  );
}

/**
 * Sums up the plan in short tags under its title. Grades 4, 5 and 6 become “Klasy 4, 5, 6”. The
 * tag about three levels is a fixed text and is not counted from the homework.
 */
function ScenarioTags({ plan }: { plan: LessonPlan }) {
  const { subject, grades, minutes, unit } = plan;
  // The tag for the unit comes last and is dropped when the unit is missing or empty, so no label
  // stands without a value.
  return (
    <ul className="scenario-tags">
      <li>
        <Icon name={subjectIcon(subject)} size={14} />
        {subject}
      </li>
      <li>
        <Icon name="GraduationCap" size={14} />
        {`Klasy ${grades.join(", ")}`}
      </li>
      <li>
        <Icon name="Clock" size={14} />
        {`${minutes} min`}
      </li>
      <li>
        <Icon name="Layers" size={14} />
        Trzy poziomy
      </li>
      {unit && (
        <li>
          <Icon name="FolderOpen" size={14} />
          {`Dział: ${unit}`}
        </li>
      )}
    </ul>
  );
}

/**
 * Each text is also its React key, so a list must not hold the same text twice. An empty array
 * would give an empty list element; the caller checks activities and worksheet for that
 * beforehand.
 */
function Lines({ texts, numbered }: { texts: readonly string[]; numbered?: boolean }) {
  // The capital letter matters: JSX takes a lower-case name as a literal tag, and would not use
  // the value of this variable.
  const List = numbered ? "ol" : "ul";
  return (
    <List className="scenario-lines">
      {texts.map((text) => (
        <li key={text}>{text}</li>
      ))}
    </List>
  );
}
