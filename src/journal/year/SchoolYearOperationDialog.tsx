import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { OperationFields } from "./OperationFields";
import { type OperationCallbacks, useSchoolYearOperation } from "./useSchoolYearOperation";
import { requestOf, type YearOperation } from "./yearOperations";

interface SchoolYearOperationDialogProps {
  operation: YearOperation;
  callbacks: OperationCallbacks;
  onClose: () => void;
}

const titles: Record<YearOperation["kind"], string> = {
  create: "Dodaj rok szkolny",
  decision: "Decyzja szkoły",
  close: "Zamknięcie roku",
  reopen: "Kontrolowana korekta",
  certificate: "Rejestr wydania dokumentu",
  void: "Unieważnienie wpisu",
};

/** The form for one operation on a school year. All except a new year need a reason. */
export function SchoolYearOperationDialog(props: SchoolYearOperationDialogProps) {
  const { operation, callbacks, onClose } = props;
  const { kind } = operation;
  const write = useSchoolYearOperation(callbacks);

  function submitSchoolYearOperation(form: FormReader) {
    const { path, body, method } = requestOf(operation, form);
    void write.runSchoolYearOperation(path, body, method);
  }

  return (
    <FormDialog
      title={titles[kind]}
      wide={kind === "certificate"}
      noCancel
      write={write}
      onSubmit={submitSchoolYearOperation}
      onClose={onClose}
      draftKey={`year-${kind} ${operationTarget(operation)}`}
      detectsConflicts={kind === "decision"}
      closesSilently
      submit={{ label: "Potwierdź operację" }}
    >
      <FormFields>
        <OperationFields operation={operation} />
        {kind !== "create" && (
          <Field
            label="Uzasadnienie / podstawa"
            name="reason"
            rows={4}
            required
            minLength={kind === "reopen" || kind === "void" ? 20 : 10}
            maxLength={2000}
            defaultValue={kind === "decision" ? operation.existing?.reason : undefined}
          />
        )}
      </FormFields>
    </FormDialog>
  );
}

/**
 * Identifies what the dialog is about, so that its unsent text is not shown for another year or
 * pupil.
 */
function operationTarget(operation: YearOperation): string {
  if (operation.kind === "create") return "";
  if (operation.kind === "decision") return `${operation.cycle.id} ${operation.pupil.id}`;
  return operation.kind === "void" ? operation.entry.id : operation.cycle.id;
}
