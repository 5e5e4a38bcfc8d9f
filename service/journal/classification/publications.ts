import type { ClassificationPublication } from "../../../src/journal/classification/classificationStatement";
import { digestedFile } from "../../files/digestedFile";
import type { StoredDocument } from "../../store/documents";
import type { Snapshot, StoredEntry, StoredStatement } from "./statementStore";

/** Copies the results of a statement, so that later changes don't affect the publication. */
export function snapshotOf(
  school: string,
  { title, className, year, type, from, to, subjects, roster }: StoredStatement,
  entries: readonly StoredEntry[],
  publication: Pick<Snapshot, "sequence" | "publishedAt" | "councilReference">,
): Snapshot {
  const students = roster.map((pupil) => {
    const own = entries.filter(({ studentId }) => studentId === pupil.id);
    return {
      ...pupil,
      subjects: subjects.flatMap(({ id, name, mode }) => {
        const entry = own.find(({ subjectId }) => subjectId === id);
        if (!entry) return [];
        const { result, value, description } = entry;
        return [{ id, name, mode, result, value, description }];
      }),
    };
  });
  return { school, title, className, year, type, from, to, ...publication, students };
}

export interface PublicationWithFile extends ClassificationPublication {
  /** The content of the file that the user can download. `sha256` is its hash. */
  text: string;
}

/**
 * Returns the publication and its file with only those pupils that the user may see. Undefined if
 * the user may see none of them.
 */
export function publicationFor(
  maySee: (pupilId: string) => boolean,
  { id, data }: StoredDocument<Snapshot>,
): PublicationWithFile | undefined {
  const students = data.students.filter((pupil) => maySee(pupil.id));
  if (!students.length) return undefined;
  const snapshot = { ...data, students };
  return { id, sequence: data.sequence, snapshot, ...digestedFile(snapshot) };
}
