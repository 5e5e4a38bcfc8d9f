import { useState } from "react";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { useSchool } from "../../core/school/SchoolContext";
import { AnswerReportDialog } from "./AnswerReportDialog";
import "./ReportAiAnswer.css";

export interface ReportAiAnswerProps {
  conversationId: string;
  /** The answer's index among the messages of its conversation. */
  index: number;
  /** The unchanged text of the answer. */
  answer: string;
}

/**
 * Reports one AI answer, without the rest of its conversation, to the school's safety team.
 * Learning spaces have no such team.
 */
export function ReportAiAnswer(props: ReportAiAnswerProps) {
  const { accountType } = useSchool().b.entitlements;
  const [state, setState] = useState<"open" | "reported">();
  if (accountType !== "SCHOOL") return null;
  if (state === "reported") {
    return (
      <p ref={focusOnMount} className="report-answer" role="status" tabIndex={-1}>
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
        // Screen readers announce new messages, but the dialog is not one of them.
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
