import { ApiError } from "../../core/api/apiError";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { forgetInput } from "../../core/forms/keptInput";
import type { Action } from "../../core/loading/useAction";
import {
  type AccountDeletionRequest,
  type DeletionDecision,
  decideRequest,
} from "./accountDeletion";

interface DeletionDecisionDialogProps {
  request: AccountDeletionRequest;
  decision: DeletionDecision;
  write: Action;
  onClose: () => void;
  onDone: (message: string) => void;
  /** The decision may be made all the same: its answer was lost, or a colleague was quicker. */
  onFailed: () => void;
}

const decisionForm = (id: string, decision: DeletionDecision) =>
  `deletion-decision ${id} ${decision}`;

/** To be called for a request that is decided: its unsent notes are of no use any more. */
export function forgetDecision(userId: string, id: string): void {
  forgetInput(userId, decisionForm(id, "APPROVE"));
  forgetInput(userId, decisionForm(id, "REJECT"));
}

export function DeletionDecisionDialog(props: DeletionDecisionDialogProps) {
  const { request, decision, write, onClose, onDone, onFailed } = props;
  const { id, name, version } = request;
  const isApproval = decision === "APPROVE";

  async function send(form: FormReader) {
    const note = form.text("note").trim();
    const done = await write.run(async () => {
      if (!isApproval && !note) throw missingReason();
      return decideRequest(id, { decision, version, ...(note && { note }) });
    });
    if (done) onDone(done.answer.message);
    else onFailed();
  }

  return (
    <FormDialog
      title={isApproval ? "Wyłącz konto" : "Odrzuć wniosek"}
      write={write}
      onSubmit={send}
      onClose={onClose}
      keepAs={decisionForm(id, decision)}
      submit={{
        label: isApproval ? "Potwierdź wyłączenie" : "Odrzuć wniosek",
        busyLabel: "Proszę czekać…",
        icon: isApproval ? "UserX" : "X",
        danger: isApproval,
      }}
    >
      {isApproval ? (
        <p>
          {"Konto "}
          <b translate="no">{name}</b>
          {
            " zostanie wyłączone, a jego sesje zakończone. Dokumentacja szkolna pozostaje w szkole zgodnie z przepisami."
          }
        </p>
      ) : (
        <p>
          {"Osoba "}
          <b translate="no">{name}</b>
          {" otrzyma powiadomienie z uzasadnieniem odmowy."}
        </p>
      )}
      <FormFields>
        <Field
          label={isApproval ? "Notatka (opcjonalnie)" : "Uzasadnienie"}
          name="note"
          rows={3}
          maxLength={1000}
          required={!isApproval}
        />
      </FormFields>
    </FormDialog>
  );
}

/** Blanks fill a field for the browser, but tell nobody why. */
const missingReason = () =>
  new ApiError("Uzupełnij uzasadnienie.", 400, undefined, [
    { path: "note", message: "Uzupełnij to pole." },
  ]);
