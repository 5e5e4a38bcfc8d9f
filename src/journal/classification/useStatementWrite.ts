import type { UnknownOutcome } from "../../core/forms/FormDialog";
import { leaveWriteBehind } from "../../core/forms/keptInput";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { ClassificationStatement } from "./classificationStatement";
import { statementForm } from "./statementForms";

export const unknownOutcome: UnknownOutcome = {
  text: "Potwierdzenie zapisu mogło nie dotrzeć. Ponowienie użyje tej samej operacji.",
  leave: "Sprawdź aktualną listę",
  refusal: "Najpierw ponów tę samą operację, aby sprawdzić jej potwierdzenie.",
};

export interface StatementDialogProps {
  statement: ClassificationStatement;
  onClose: () => void;
  /** Closes, too, and shows what the school has: the write may have arrived. */
  onCheck: () => void;
  onSaved: () => void;
}

/** The write of a dialog about one statement, and what all of these dialogs share. */
export function useStatementWrite(name: string, props: StatementDialogProps) {
  const { statement, onClose, onCheck } = props;
  const { user } = useSchool().b;
  const write = useWrite("held");
  const keepAs = statementForm(statement, name);
  const dialog = {
    write,
    keepAs,
    edits: true,
    onClose,
    onCheck() {
      // The sheet tells what became of it.
      leaveWriteBehind(user.id, keepAs);
      onCheck();
    },
    unknown: unknownOutcome,
    submit: { label: "Zapisz" },
  };
  return { write, dialog };
}
