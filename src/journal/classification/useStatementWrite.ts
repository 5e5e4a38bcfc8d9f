import type { UnknownOutcome } from "../../core/forms/FormDialog";
import { abandonWrite } from "../../core/forms/keptInput";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { ClassificationStatement } from "./classificationStatement";
import { statementDraftKey } from "./statementForms";

export const unknownOutcome: UnknownOutcome = {
  text: "Potwierdzenie zapisu mogło nie dotrzeć. Ponowienie użyje tej samej operacji.",
  leave: "Sprawdź aktualną listę",
  refusal: "Najpierw ponów tę samą operację, aby sprawdzić jej potwierdzenie.",
};

export interface StatementDialogProps {
  statement: ClassificationStatement;
  onClose: () => void;
  /** Closes the dialog and reloads the statement, since the write may have reached the server. */
  onCheck: () => void;
  onSaved: () => void;
}

/** The write of a dialog about one statement, and the props that all these dialogs share. */
export function useStatementWrite(formName: string, props: StatementDialogProps) {
  const { statement, onClose, onCheck } = props;
  const { user } = useSchool().b;
  const write = useWrite("lockUntilKnown");
  const draftKey = statementDraftKey(statement, formName);
  const dialog = {
    write,
    draftKey,
    detectsConflicts: true,
    onClose,
    onCheck() {
      // The reloaded sheet shows whether the write was saved.
      abandonWrite(user.id, draftKey);
      onCheck();
    },
    unknown: unknownOutcome,
    submit: { label: "Zapisz" },
  };
  return { write, dialog };
}
