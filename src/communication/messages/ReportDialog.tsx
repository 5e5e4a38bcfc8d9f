import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Modal } from "../../core/kit/Modal";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { useLoad } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";

interface Report {
  id: string;
  status?: string;
}

const categories = [
  { value: "BULLYING", label: "Nękanie lub cyberprzemoc" },
  { value: "VIOLENCE", label: "Groźba lub przemoc" },
  { value: "ABUSE", label: "Inne nadużycie" },
  { value: "OTHER_RISK", label: "Inne zagrożenie" },
];

interface ReportDialogProps {
  messageId: string;
  onClose: () => void;
}

/** Reports a message to the school's safety team. If it was reported before, shows that report. */
export function ReportDialog({ messageId, onClose }: ReportDialogProps) {
  const write = useWrite("requestIdPerDialog");
  const earlier = useLoad<{ report?: Report }>(
    apiPath`/records/safety/reports/message/${messageId}`,
    { onFailure: "silent" },
  );
  const [filed, setFiled] = useState<Report>();
  const report = filed ?? earlier.data?.report;

  async function send(form: FormReader) {
    const data = {
      // untranslated: the school's records are in Polish.
      title: "Zgłoszona wiadomość",
      content: form.text("content"),
      category: form.text("category"),
    };
    const sent = await write.run(
      () => ({ messageId, data }),
      (body) => apiSend<Report>("/records/safety", body),
    );
    if (sent) setFiled(sent.result);
    // The response may have been lost after the server saved the report.
    else await earlier.reload();
  }

  return (
    <Modal title="Zgłoszenie do zespołu szkoły" onClose={onClose}>
      {report ? (
        <div className="modal-body">
          <p>
            {"Numer zgłoszenia "}
            <b translate="no">{report.id}</b>
          </p>
          {report.status && (
            <p>
              <StatusBadge value={report.status} />
            </p>
          )}
        </div>
      ) : (
        <Form write={write} onSubmit={send} draftKey={`report ${messageId}`} confidential>
          <div className="modal-body">
            <p className="muted">Zespół szkoły otrzyma opis i identyfikator wiadomości.</p>
            <FormFields>
              <Field label="Powód zgłoszenia" name="category" required wide choices={categories} />
              <Field
                label="Opisz, co się stało"
                name="content"
                required
                rows={4}
                maxLength={1000}
              />
            </FormFields>
            <FormError />
          </div>
          <footer className="modal-foot">
            <SubmitButton label="Wyślij zgłoszenie" icon="ShieldAlert" busyLabel="Wysyłanie…" />
          </footer>
        </Form>
      )}
    </Modal>
  );
}
