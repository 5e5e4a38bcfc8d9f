import { holdsSame } from "../../core/forms/holdsSame";
import { idIn } from "../../core/forms/keptInput";
import type { ClassificationEntry, ClassificationStatement } from "./classificationStatement";

/** The name under which the input about a statement waits. */
export const statementForm = ({ id }: { id: string }, name: string) => `statement ${id} ${name}`;

/** Whether a statement shows what became of a write that one of its forms has sent. */
export function isSettledIn(
  statement: ClassificationStatement,
  form: string,
  body: Partial<ClassificationEntry>,
): boolean {
  if (idIn(form, `statement ${statement.id}`) === undefined) return false;
  const { studentId, subjectId, version = 0 } = body;
  // A step, or a change of the sheet itself, is taken from one version to the next.
  if (!studentId) return statement.version > version;
  return statement.entries.some(
    (entry) =>
      entry.studentId === studentId &&
      entry.subjectId === subjectId &&
      holdsSame(body, entry, ["result", "value", "description", "confirmed"]),
  );
}
