import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useWrite } from "../../core/loading/useWrite";
import { PupilName } from "../../core/school/PupilName";
import type { ExcuseRequest } from "./excuses";

/** The name under which the unsent decision about a request is stored. */
export const excuseDecisionDraftKey = (requestId: string) => `excuse-decision ${requestId}`;

interface ExcuseDecisionDialogProps {
  request: ExcuseRequest;
  onClose: () => void;
  onDecided: (accepted: boolean) => void;
}

export function ExcuseDecisionDialog({ request, onClose, onDecided }: ExcuseDecisionDialogProps) {
  const { id, studentId, version, data } = request;
  const write = useWrite("requestIdPerContent");

  async function decide(form: FormReader) {
    const status = form.text("status");
    const decided = await write.run(
      () => ({ status, version, comment: form.text("comment") }),
      (body) => apiSend(apiPath`/records/excuses/${id}/transition`, body),
    );
    if (decided) onDecided(status === "ACCEPTED");
  }

  return (
    <FormDialog
      title="Decyzja wychowawcy"
      write={write}
      onSubmit={decide}
      onClose={onClose}
      draftKey={excuseDecisionDraftKey(id)}
      detectsConflicts
      submit={{
        label: "Zatwierdź decyzję",
        busyLabel: "Zatwierdź decyzję",
        icon: "CheckCircle2",
      }}
      noCancel
    >
      <div className="excuse-summary">
        <p>
          <b>
            <PupilName id={studentId} />
          </b>
          {` · ${data.from} — ${data.to}`}
        </p>
        <blockquote className="written" translate="no">
          {data.reason}
        </blockquote>
      </div>
      <FormFields>
        <Field
          label="Decyzja"
          name="status"
          wide
          choices={[
            { value: "ACCEPTED", label: "Przyjmij usprawiedliwienie" },
            { value: "REJECTED", label: "Odrzuć wniosek" },
          ]}
        />
        <Field label="Informacja dla rodzica" name="comment" rows={4} maxLength={3000} />
      </FormFields>
      <p className="muted">
        Przyjęcie zmieni wyłącznie wpisy „Nieobecny” tego ucznia w tej klasie i wskazanym zakresie
        dat. Pozostałe wpisy frekwencji pozostaną bez zmian.
      </p>
    </FormDialog>
  );
}
