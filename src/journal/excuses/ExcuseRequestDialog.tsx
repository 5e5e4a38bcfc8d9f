import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { unknownOutcomeTexts } from "../../core/forms/unknownOutcomeTexts";
import { useWrite } from "../../core/loading/useWrite";
import { PupilName } from "../../core/school/PupilName";
import { excuseReasonLimit } from "./excuseDraft";
import { type Absence, type ExcuseRequest, matchingRequests } from "./excuses";

/** The name under which an unsent request is stored. */
export const excuseDraftKey = ({ id }: Absence) => `excuse ${id}`;

interface ExcuseRequestDialogProps {
  absence: Absence;
  /** The saved requests, to find one whose response was lost. */
  requests: readonly ExcuseRequest[];
  onClose: () => void;
  onSent: () => void;
}

export function ExcuseRequestDialog({
  absence,
  requests,
  onClose,
  onSent,
}: ExcuseRequestDialogProps) {
  const { classId, studentId, data } = absence;
  const [from, setFrom] = useState(data.day);
  const write = useWrite("lockUntilKnown");

  async function send(form: FormReader) {
    const sent = await write.run(
      () => ({
        classId,
        studentId,
        data: { from, to: form.text("to"), reason: form.text("reason") },
      }),
      (body) => apiSend("/records/excuses", body),
    );
    if (sent) onSent();
  }

  return (
    <FormDialog
      title="Wniosek o usprawiedliwienie"
      write={write}
      onSubmit={send}
      onClose={onClose}
      draftKey={excuseDraftKey(absence)}
      findSaved={(body) => matchingRequests(body, requests)}
      unknown={unknownOutcomeTexts}
      submit={{ label: "Wyślij wniosek", busyLabel: "Wyślij wniosek", icon: "Send" }}
      noCancel
    >
      <p className="excuse-who">
        <PupilName id={studentId} />
      </p>
      <FormFields>
        <div className="wide excuse-days">
          <Field label="Od" name="from" type="date" required value={from} onValue={setFrom} />
          <Field label="Do" name="to" type="date" required min={from} defaultValue={data.day} />
        </div>
        <Field label="Uzasadnienie" name="reason" rows={4} required maxLength={excuseReasonLimit} />
      </FormFields>
    </FormDialog>
  );
}
