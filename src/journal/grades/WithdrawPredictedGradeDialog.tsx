/*
 * Shows a dialog that withdraws one predicted grade once a reason has been entered. `FormDialog`
 * calls `withdraw` on submit, which gives `write.run` two functions: one builds the body from the
 * form, the other sends it. The dialog and the request share the same `write` object.
 */
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useWrite } from "../../core/loading/useWrite";
import { type PredictedGrade, predictedPeriodLabels } from "./predictedGrades";

interface WithdrawPredictedGradeDialogProps {
  grade: PredictedGrade;
  onClose: () => void;
  /**
   * Called after a write with a truthy result. `withdraw` does not call `onClose`, so closing the
   * dialog after a save is left to this callback.
   */
  onSaved: () => void;
}

export function WithdrawPredictedGradeDialog(props: WithdrawPredictedGradeDialogProps) {
  const { grade, onClose, onSaved } = props;
  const write = useWrite("requestIdPerDialog");

  async function withdraw(form: FormReader) {
    // The version is that of the `grade` prop, so the request refers to the grade as it was shown
    // here.
    const saved = await write.run(
      () => ({ version: grade.version, reason: form.text("reason") }),
      (body) => apiSend(apiPath`/proposed-grades/${grade.id}/withdraw`, body),
    );
    if (saved) onSaved();
  }

  return (
    <FormDialog
      title="Wycofaj ocenę przewidywaną"
      write={write}
      onClose={onClose}
      draftKey={`withdrawal ${grade.id}`}
      detectsConflicts
      onSubmit={withdraw}
      submit={{ label: "Wycofaj", icon: "Archive" }}
    >
      <p>
        <span translate="no">{grade.studentName}</span>
        {" · "}
        {grade.subject}
        {" · "}
        {predictedPeriodLabels[grade.period]}
        {": "}
        <b>{grade.value}</b>
      </p>
      <FormFields>
        <Field
          label="Powód wycofania"
          name="reason"
          rows={3}
          required
          minLength={5}
          maxLength={500}
        />
      </FormFields>
    </FormDialog>
  );
}
