import type { ClassificationPublication } from "../../../src/journal/classification/classificationStatement";
import { digestedFile } from "../../digestedFile";
import type { Document } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { School } from "../../store/users";
import { entriesOf, type Snapshot, type StatementDocument } from "./statementStore";

/** What the sheet says at this moment: no later change of an entry reaches it. */
export function snapshotOf(
  store: Store,
  school: School,
  statement: StatementDocument,
  act: Pick<Snapshot, "sequence" | "publishedAt" | "councilReference">,
): Snapshot {
  const { title, className, year, type, from, to, subjects, roster } = statement.data;
  const entries = entriesOf(store, school.id, statement);
  return {
    school: school.name,
    title,
    className,
    year,
    type,
    from,
    to,
    ...act,
    students: roster.map((pupil) => {
      const own = entries.filter((entry) => entry.studentId === pupil.id);
      return {
        ...pupil,
        subjects: subjects.flatMap(({ id, name, mode }) => {
          const entry = own.find(({ subjectId }) => subjectId === id);
          if (!entry) return [];
          const { result, value, description } = entry;
          return [{ id, name, mode, result, value, description }];
        }),
      };
    }),
  };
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
