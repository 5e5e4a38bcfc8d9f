import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import type { LessonPlan } from "../lessonPlans/LessonPlan";
import { lessonHelpPath } from "../lessons/lessonHelpPath";
import { LessonScenarioView } from "../lessons/scenario/LessonScenarioView";
import { lessonTopicKey } from "../lessons/scenario/lessonTopicKey";
import { PrintScenarioButton } from "../lessons/scenario/PrintScenarioButton";
import type { ReadySetDetail } from "./readySet";

interface SetPlanProps {
  plan: LessonPlan;
  set: ReadySetDetail;
  classId: string;
}

/**
 * The lesson plan for the topic of a ready-made quiz or test. The teacher can print it or set
 * homework.
 */
export function SetPlan({ plan, set, classId }: SetPlanProps) {
  return (
    <div className="set-plan">
      <div className="set-plan-tools">
        <p>{`${plan.subject} · gotowy plan lekcji do dopasowania`}</p>
        <PrintScenarioButton plan={plan} />
        <Link className="button" to={lessonHelpPath({ classId, topic: lessonTopicKey(set) })}>
          <Icon name="NotebookPen" size={18} />
          Zadaj pracę domową
        </Link>
      </div>
      <LessonScenarioView plan={plan} />
      <p className="muted">
        Scenariusz nie zawiera klucza odpowiedzi. Pytania z kluczem znajdziesz w zakładce „Zestaw
        zadań”.
      </p>
    </div>
  );
}
