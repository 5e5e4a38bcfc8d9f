import { useState } from "react";
import { Field } from "../../../core/forms/Field";
import { Icon } from "../../../core/kit/Icon";
import type { SchoolClass } from "../../../core/school/bootstrap";
import type { LessonPlan } from "../../lessonPlans/LessonPlan";
import type { LibraryTopic } from "../libraryTopic";
import { LessonScenarioView } from "../scenario/LessonScenarioView";
import {
  adaptLessonToMode,
  type LessonModeId,
  lessonPreparationModes,
} from "../scenario/lessonModes";
import { PrintScenarioButton } from "../scenario/PrintScenarioButton";
import { AssignHomeworkDialog } from "./AssignHomeworkDialog";
import { ScheduleLessonDialog } from "./ScheduleLessonDialog";

interface TopicPlanProps {
  topic: LibraryTopic;
  /** Unchanged, as it came from the library. */
  lesson: LessonPlan;
  schoolClass: SchoolClass | undefined;
}

type Dialog = { shows: "schedule" } | { shows: "homework"; proposal: LessonPlan["homework"][0] };

/** A lesson plan that the teacher can adapt, print, schedule and set homework from. */
export function TopicPlan({ topic, lesson, schoolClass }: TopicPlanProps) {
  const [mode, setMode] = useState<LessonModeId>("INTRODUCTION");
  const [dialog, setDialog] = useState<Dialog>();
  const plan = adaptLessonToMode(lesson, mode);

  return (
    <div className="lesson-work">
      <section className="card lesson-actions" aria-label="Działania na scenariuszu">
        <div>
          <Field
            label="Rodzaj lekcji"
            choices={lessonPreparationModes.map(({ id, label }) => ({ value: id, label }))}
            value={mode}
            onValue={(value) =>
              setMode(lessonPreparationModes.find(({ id }) => id === value)?.id ?? mode)
            }
          />
          <p className="muted">
            Gotowa struktura 45 minut bez modelu AI. Nauczyciel dobiera zadania i decyduje o
            ocenianiu.
          </p>
        </div>
        <div>
          <b>{`Scenariusz lekcji · ${plan.minutes} min · klasy ${plan.grades.join(", ")}`}</b>
          <PrintScenarioButton plan={plan} />
        </div>
        <div>
          <b>Połącz scenariusz ze swoim dziennikiem</b>
          <p className="muted">
            Zaplanuj termin i śledź faktyczną realizację tematu w wybranej klasie.
          </p>
          <button
            type="button"
            className="button primary"
            onClick={() => setDialog({ shows: "schedule" })}
          >
            <Icon name="CalendarPlus" size={18} />
            Zaplanuj w dzienniku
          </button>
        </div>
      </section>
      <div className="card lesson-sheet">
        <LessonScenarioView
          plan={plan}
          homeworkAction={(level, task) => (
            <button
              type="button"
              className="button text"
              aria-label={`Zadaj pracę domową, poziom ${level}`}
              onClick={() => setDialog({ shows: "homework", proposal: { level, task } })}
            >
              Zadaj pracę domową
            </button>
          )}
        />
      </div>
      <p className="muted lesson-note">
        Scenariusz jest propozycją i nie zawiera klucza odpowiedzi. Dopasuj zakres, tempo i
        materiały do swojej klasy.
      </p>
      {dialog?.shows === "homework" && (
        <AssignHomeworkDialog
          topic={topic}
          proposal={dialog.proposal}
          schoolClass={schoolClass}
          onClose={() => setDialog(undefined)}
        />
      )}
      {dialog?.shows === "schedule" && (
        <ScheduleLessonDialog
          topic={topic}
          mode={mode}
          schoolClass={schoolClass}
          onClose={() => setDialog(undefined)}
        />
      )}
    </div>
  );
}
