import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { type OperationCallbacks, useSchoolYearOperation } from "./useSchoolYearOperation";
import type { YearOperation } from "./yearOperations";

interface SchoolYearOperationDialogProps {
  operation: YearOperation;
  callbacks: OperationCallbacks;
  onClose: () => void;
}

/** The form for one operation on a school year. */
export function SchoolYearOperationDialog(props: SchoolYearOperationDialogProps) {
  const { operation, callbacks, onClose } = props;
  const { title, draftKey, wide, isDecision, fields, reason } = operation;
  const write = useSchoolYearOperation(callbacks);

  function submitSchoolYearOperation(form: FormReader) {
    const { path, body, method } = operation.requestOf(form);
    void write.runSchoolYearOperation(path, body, method);
  }

  return (
    <FormDialog
      title={title}
      wide={wide}
      noCancel
      write={write}
      onSubmit={submitSchoolYearOperation}
      onClose={onClose}
      draftKey={draftKey}
      detectsConflicts={isDecision}
      isOneAnswer={isDecision}
      closesSilently
      submit={{ label: "Potwierdź operację" }}
    >
      <FormFields>
        {fields}
        {reason && (
          <Field
            label="Uzasadnienie / podstawa"
            name="reason"
            rows={4}
            required
            minLength={reason.minLength}
            maxLength={2000}
            defaultValue={reason.saved}
          />
        )}
      </FormFields>
    </FormDialog>
  );
}
