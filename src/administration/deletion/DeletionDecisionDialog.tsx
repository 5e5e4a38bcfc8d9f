import { ApiError } from "../../core/api/apiError";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { dropInput } from "../../core/forms/keptInput";
import type { Action } from "../../core/loading/useAction";
import { useUiWord } from "../../core/translation/useUiWord";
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
  /**
   * Called after a failure: the decision may exist anyway, if the response was lost or a colleague
   * was faster.
   */
  onFailed: () => void;
}

const draftKeyOf = (id: string, decision: DeletionDecision) =>
  `deletion-decision ${id} ${decision}`;

/** Call this for a request that is decided: its unsent notes are no longer needed. */
export function deleteDecisionDraft(userId: string, id: string): void {
  dropInput(userId, draftKeyOf(id, "APPROVE"));
  dropInput(userId, draftKeyOf(id, "REJECT"));
}

export function DeletionDecisionDialog(props: DeletionDecisionDialogProps) {
  const { request, decision, write, onClose, onDone, onFailed } = props;
  const { id, name, version } = request;
  const isApproval = decision === "APPROVE";
  const rejectLabel = useUiWord("Odrzuć wniosek", "Odrzuć wniosek o usunięcie konta");

  async function send(form: FormReader) {
    const note = form.text("note").trim();
    const done = await write.run(async () => {
      if (!isApproval && !note) throw missingReason();
      return decideRequest(id, { decision, version, ...(note && { note }) });
    });
    if (done) onDone(done.result.message);
    else onFailed();
  }

  return (
    <FormDialog
      title={isApproval ? "Wyłącz konto" : rejectLabel}
      write={write}
      onSubmit={send}
      onClose={onClose}
      draftKey={draftKeyOf(id, decision)}
      submit={{
        label: isApproval ? "Potwierdź wyłączenie" : rejectLabel,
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

/** The browser accepts blanks in a required field, but they are not a reason. */
const missingReason = () =>
  new ApiError("Uzupełnij uzasadnienie.", 400, undefined, [
    { path: "note", message: "Uzupełnij to pole." },
  ]);
