/*
 * Offers one button with two ways out of the app: printing in the browser, or a file in the phone
 * app. Both use the same printable content, but printing passes on just that content, while the
 * file has to be a complete HTML document with its styles. The platform decides both the path and
 * the label of the button.
 */
import { usePrint } from "../../../core/documents/usePrint";
import { saveOrShareFile } from "../../../core/files/saveOrShareFile";
import { Icon } from "../../../core/kit/Icon";
import { isNativeApp } from "../../../core/phone/platform";
import { useSchool } from "../../../core/school/SchoolContext";
import type { LessonPlan } from "../../lessonPlans/LessonPlan";
import { buildLessonScenarioHtml, scenarioContent } from "./scenarioDocument";
import "./scenarioPaper.css";

/** Prints the lesson plan. The phone app shares it as a file instead. */
export function PrintScenarioButton({ plan }: { plan: LessonPlan }) {
  const { toast } = useSchool();
  const print = usePrint();

  async function printLessonScenario() {
    try {
      if (!isNativeApp) return print(plan.title, scenarioContent(plan));
      // The file is opened outside the app, where the app's stylesheets do not apply, so it gets
      // the full document and not only the content.
      const file = new Blob([buildLessonScenarioHtml(plan)], { type: "text/html" });
      // Awaited so that a failure lands in the catch below and the user gets a message. The topic
      // “mat-ulamki” gives “scenariusz-mat-ulamki.html”; the name has no kind of lesson in it, so
      // adapted plans of one topic share it.
      await saveOrShareFile(file, `scenariusz-${plan.topicId}.html`);
    } catch {
      toast("Nie udało się przygotować wydruku.");
    }
  }

  // The label follows the same condition as the handler, so it names what a press will do: save on
  // the phone, print elsewhere.
  return (
    <button type="button" className="button" onClick={printLessonScenario}>
      <Icon name="Printer" size={18} />
      {isNativeApp ? "Zapisz scenariusz" : "Drukuj scenariusz"}
    </button>
  );
}
