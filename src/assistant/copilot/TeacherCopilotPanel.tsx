import { useEffect, useRef } from "react";
import { useNavigate } from "react-router";
import { scrollMotion } from "../../core/kit/scrollMotion";
import { useSchool } from "../../core/school/SchoolContext";
import { mayLeave } from "../../core/unsaved/leaving";
import { CopilotBriefForm } from "./CopilotBriefForm";
import { CopilotEditor } from "./CopilotEditor";
import { useCopilot } from "./useCopilot";
import "./TeacherCopilotPanel.css";

/** From a teacher's topic to a first proposal, and from there to a private draft of their own. */
export function TeacherCopilotPanel() {
  const { user } = useSchool().b;
  // Nobody goes on with another person's sheet.
  return <Copilot key={user.id} />;
}

function Copilot() {
  const { b, toast } = useSchool();
  const navigate = useNavigate();
  const { runner, view } = useCopilot();
  const editor = useArrival(view.proposals);

  async function prepare() {
    // Whatever comes takes the place of the sheet.
    if (await mayLeave()) await runner.prepare(b.classes);
  }

  async function save() {
    const id = await runner.save();
    if (!id) return;
    toast("Zapisano prywatny szkic.");
    // Whoever has gone on meanwhile is not called back.
    if (editor.current) navigate(`/app/materials?${new URLSearchParams({ open: id })}`);
  }

  const rate = async (rating: 1 | -1) => {
    if (await runner.rate(rating)) toast("Dziękujemy za ocenę odpowiedzi.");
  };

  return (
    <div className="copilot">
      <CopilotBriefForm runner={runner} view={view} classes={b.classes} onPrepare={prepare} />
      <CopilotEditor ref={editor} runner={runner} view={view} onSave={save} onRate={rate} />
    </div>
  );
}

/** A proposal comes into view: on a phone the editor stands far below the button. */
function useArrival(proposals: number) {
  const editor = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!proposals || !editor.current) return;
    editor.current.focus({ preventScroll: true });
    const { top } = editor.current.getBoundingClientRect();
    if (top >= 0 && top < innerHeight / 2) return;
    editor.current.scrollIntoView({ behavior: scrollMotion(), block: "start" });
  }, [proposals]);
  return editor;
}
