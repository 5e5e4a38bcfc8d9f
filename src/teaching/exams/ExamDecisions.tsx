import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { type Exam, type ExamAction, examActions } from "./exam";

interface ExamDecisionsProps {
  id: string;
  exam: Exam;
  onDecided: () => void;
}

const closingText = "Bieżące prace zostaną zamknięte z odpowiedziami zapisanymi na serwerze.";

const dialogs: Record<ExamAction, { title: string; texts: readonly string[] }> = {
  CLOSE: {
    title: "Zakończ sprawdzian",
    texts: [closingText, "Wyniki pozostaną prywatne do Twojej decyzji."],
  },
  CANCEL: {
    title: "Odwołaj sprawdzian",
    texts: [
      "Uczniowie i rodzice otrzymają informację o odwołaniu. Historia prac pozostaje zachowana.",
    ],
  },
  RELEASE: {
    title: "Udostępnij wyniki",
    texts: [closingText, "Wyniki staną się widoczne dla uczniów i ich rodziców."],
  },
};

function offeredDecisions({ status, state, resultsReleased }: Exam): ExamAction[] {
  const isOver = state === "CLOSED" || state === "ENDED";
  return [
    ...(isOver && !resultsReleased ? (["RELEASE"] as const) : []),
    ...(status === "SCHEDULED" ? (["CLOSE"] as const) : []),
    ...(status !== "CANCELLED" && !resultsReleased ? (["CANCEL"] as const) : []),
  ];
}

/** The teacher can end or cancel the exam, and show the results to families. */
export function ExamDecisions({ id, exam, onDecided }: ExamDecisionsProps) {
  const { toast } = useSchool();
  const [action, setAction] = useState<ExamAction>();
  // The exam's version may have changed before the next try, but it is still the same decision.
  const write = useWrite("requestIdPerContent", { ignoredKeys: ["version"] });
  /**
   * The exam's version at which a decision failed. Once a newer version is loaded, the error is
   * hidden, since the screen shows the outcome.
   */
  const [failedVersion, setFailedVersion] = useState<number>();
  const download = useAction();
  const draftKeyOf = (action: ExamAction) => `exam ${id} ${action}`;
  useDropSavedInput(exam, (exam, draftKey) =>
    examActions.some(
      (action) => draftKey === draftKeyOf(action) && !offeredDecisions(exam).includes(action),
    ),
  );

  async function decide(form: FormReader) {
    const decided = await write.run(
      () => ({ version: exam.version, action, reason: form.text("reason") }),
      (body) => apiSend(apiPath`/exams/${id}/manage`, body),
    );
    onDecided();
    setFailedVersion(decided ? undefined : exam.version);
    if (!decided) return;
    setAction(undefined);
    toast("Decyzja została zapisana.");
  }

  return (
    <section className="card exam-decisions">
      <div>
        <h2>Decyzje nauczyciela</h2>
        <p>
          Udostępnij wynik dopiero po zakończeniu. Punkty dotyczą części wyboru; ocenę zatwierdzasz
          osobno.
        </p>
      </div>
      <button
        type="button"
        className="button"
        disabled={download.busy}
        onClick={() =>
          download.run(() =>
            downloadApiFile(apiPath`/exams/${id}/results.csv`, "VovazEzozer-sprawdzian.csv"),
          )
        }
      >
        <Icon name="Download" size={18} />
        Raport CSV
      </button>
      {offeredDecisions(exam).map((offered) => (
        <button
          key={offered}
          type="button"
          className={buttonClasses[offered]}
          onClick={() => {
            write.showError("");
            setAction(offered);
          }}
        >
          {offered === "CANCEL" ? "Odwołaj" : dialogs[offered].title}
        </button>
      ))}
      <ErrorNotice error={download.error || (failedVersion === exam.version ? write.error : "")} />
      {action && (
        <FormDialog
          title={dialogs[action].title}
          write={write}
          onSubmit={decide}
          onClose={() => setAction(undefined)}
          draftKey={draftKeyOf(action)}
          submit={{ label: "Zatwierdź decyzję", icon: "Check", danger: action === "CANCEL" }}
        >
          <p>
            {dialogs[action].texts.map((text) => (
              <span key={text}>{text} </span>
            ))}
          </p>
          <FormFields>
            <Field
              label="Informacja do historii decyzji"
              name="reason"
              rows={3}
              required
              minLength={3}
              maxLength={500}
            />
          </FormFields>
        </FormDialog>
      )}
    </section>
  );
}

const buttonClasses: Record<ExamAction, string> = {
  RELEASE: "button primary",
  CLOSE: "button",
  CANCEL: "button text cancel",
};
