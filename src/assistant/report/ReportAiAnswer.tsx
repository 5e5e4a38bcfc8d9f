import { useState } from "react";
import { takeFocus } from "../../core/kit/takeFocus";
import { useSchool } from "../../core/school/SchoolContext";
import { AnswerReportDialog } from "./AnswerReportDialog";
import "./ReportAiAnswer.css";

export interface ReportAiAnswerProps {
  conversationId: string;
  /** The answer's place among the messages of its conversation. */
  index: number;
  /** Exactly as it was given. */
  answer: string;
}

/**
 * Brings one answer, and nothing else of its conversation, before the school's safety team. A
 * family's or a teacher's own space has none.
 */
export function ReportAiAnswer(props: ReportAiAnswerProps) {
  const { accountType } = useSchool().b.entitlements;
  const [state, setState] = useState<"open" | "reported">();
  if (accountType !== "SCHOOL") return null;
  if (state === "reported") {
    return (
      <p ref={takeFocus} className="report-answer" role="status" tabIndex={-1}>
        Odpowiedź zgłoszona zespołowi szkoły.
      </p>
    );
  }
  return (
    <>
      <button type="button" className="report-answer" onClick={() => setState("open")}>
        Zgłoś tę odpowiedź
      </button>
      {state && (
        // A conversation is read aloud as it grows; the dialog is no part of it.
        <div aria-live="off">
          <AnswerReportDialog
            {...props}
            onClose={() => setState(undefined)}
            onReported={() => setState("reported")}
          />
        </div>
      )}
    </>
  );
}
