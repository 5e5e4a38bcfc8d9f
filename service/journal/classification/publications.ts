import type { ClassificationPublication } from "../../../src/journal/classification/classificationStatement";
import { digestedFile } from "../../files/digestedFile";
import type { StoredDocument } from "../../store/documents";
import type { Snapshot, StoredEntry, StoredStatement } from "./statementStore";

/** Copies the results of a statement, so that later changes don't affect the publication. */
export function snapshotOf(
  school: string,
  { title, className, year, type, from, to, subjects, roster }: StoredStatement,
  entries: readonly StoredEntry[],
  act: Pick<Snapshot, "sequence" | "publishedAt" | "councilReference">,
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
  return { school, title, className, year, type, from, to, ...act, students };
}

export interface ReadPublication extends ClassificationPublication {
  /** The content of the file. The digest covers exactly these bytes. */
  text: string;
}

/**
 * The publication, and its file, with only those pupils that the user may see. Undefined if there
 * are none.
 */
export function publicationFor(
  mayKnow: (pupilId: string) => boolean,
  { id, data }: StoredDocument<Snapshot>,
): ReadPublication | undefined {
  const students = data.students.filter((pupil) => mayKnow(pupil.id));
  if (!students.length) return undefined;
  const snapshot = { ...data, students };
  return { id, sequence: data.sequence, snapshot, ...digestedFile(snapshot) };
}
