import type { ClassificationPublication } from "../../../src/journal/classification/classificationStatement";
import { digestedFile } from "../../digestedFile";
import type { Document } from "../../store/documents";
import type { Snapshot, StoredEntry, StoredStatement } from "./statementStore";

/** What a sheet says at one moment: no later change of an entry reaches it. */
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
  /** The file that the digest belongs to. */
  text: string;
}

/** The publication as its reader may have it, down to the file; nothing when it names none of theirs. */
export function publicationFor(
  mayKnow: (pupilId: string) => boolean,
  { id, data }: Document<Snapshot>,
): ReadPublication | undefined {
  const students = data.students.filter((pupil) => mayKnow(pupil.id));
  if (!students.length) return undefined;
  const snapshot = { ...data, students };
  return { id, sequence: data.sequence, snapshot, ...digestedFile(snapshot) };
}
