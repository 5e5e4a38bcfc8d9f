import { hasSameValues } from "../../core/forms/hasSameValues";
import { idInDraftKey } from "../../core/forms/keptInput";
import type { ClassificationEntry, ClassificationStatement } from "./classificationStatement";

/** The name under which unsent input for a statement is stored. */
export const statementDraftKey = ({ id }: { id: string }, name: string) =>
  `statement ${id} ${name}`;

/** Whether the loaded statement already contains a write from one of its forms. */
export function isSavedIn(
  statement: ClassificationStatement,
  draftKey: string,
  body: Partial<ClassificationEntry>,
): boolean {
  if (idInDraftKey(draftKey, `statement ${statement.id}`) === undefined) return false;
  const { studentId, subjectId, version = 0 } = body;
  // Without a pupil, the write changed the statement itself, which raises its version.
  if (!studentId) return statement.version > version;
  return statement.entries.some(
    (entry) =>
      entry.studentId === studentId &&
      entry.subjectId === subjectId &&
      hasSameValues(body, entry, ["result", "value", "description", "confirmed"]),
  );
}
