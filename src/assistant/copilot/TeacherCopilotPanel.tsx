import { useNavigate } from "react-router";
import { useFocusAfterAction } from "../../core/loading/useFocusAfterAction";
import { useSchool } from "../../core/school/SchoolContext";
import { confirmLeave } from "../../core/unsaved/leaving";
import { materialAddress } from "../generation/materialGeneration";
import { useScrollToResult } from "../generation/useScrollToResult";
import { CopilotBriefForm } from "./CopilotBriefForm";
import { CopilotEditor } from "./CopilotEditor";
import { useCopilot } from "./useCopilot";
import "../generation/Preparation.css";
import "./TeacherCopilotPanel.css";

/**
 * The teacher describes a topic, the AI proposes a material, and the teacher edits it and saves it
 * as a private draft.
 */
export function TeacherCopilotPanel() {
  const { b, toast } = useSchool();
  const navigate = useNavigate();
  const { runner, view } = useCopilot();
  useFocusAfterAction(view.isPreparing || view.isSaving);
  const editor = useScrollToResult(view.proposalCount);

  async function prepare() {
    // The result replaces the current text.
    if (await confirmLeave()) await runner.prepare(b.classes);
  }

  async function save() {
    const id = await runner.save();
    if (!id) return;
    toast("Zapisano prywatny szkic.");
    // Don't navigate if the user has left the screen meanwhile.
    if (editor.current) navigate(materialAddress(id));
  }

  const rate = async (rating: 1 | -1) => {
    if (await runner.rate(rating)) toast("Dziękujemy za ocenę odpowiedzi.");
  };

  return (
    <div className="preparation">
      <CopilotBriefForm runner={runner} view={view} classes={b.classes} onPrepare={prepare} />
      <CopilotEditor ref={editor} runner={runner} view={view} onSave={save} onRate={rate} />
    </div>
  );
}
