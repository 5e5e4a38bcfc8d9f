import { hasSameValues } from "../../core/forms/hasSameValues";
import type { ClassificationEntry, ClassificationStatement } from "./classificationStatement";

/** The name under which unsent input for a statement is stored. */
export const statementDraftKey = ({ id }: { id: string }, formName: string) =>
  `statement ${id} ${formName}`;

/** Whether the loaded statement already contains a write from one of its forms. */
export function isSavedIn(
  statement: ClassificationStatement,
  draftKey: string,
  body: Partial<ClassificationEntry>,
): boolean {
  if (!draftKey.startsWith(statementDraftKey(statement, ""))) return false;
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
