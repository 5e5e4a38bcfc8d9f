import type {
  ClassificationEntry,
  ClassificationPublication,
  ClassificationStatement,
  ClassificationStatus,
} from "../../../src/journal/classification/classificationStatement";
import type { Call } from "../../http/call";
import type { Document } from "../../store/documents";
import type { Store } from "../../store/openStore";
import { checkYearOpen } from "../year/yearLock";

/** Who has moved or reconfigured a statement, when, and on what grounds. */
interface Step {
  at: string;
  actor: string;
  status: ClassificationStatus;
  reason: string;
  councilReference: string;
}

/** Class and roster stand as they were, whatever becomes of the class. */
export interface StoredStatement
  extends Pick<
    ClassificationStatement,
    "title" | "classId" | "className" | "year" | "type" | "status" | "subjects" | "roster"
  > {
  from: string;
  to: string;
  steps: Step[];
}

export type StatementDocument = Document<StoredStatement>;

/** A statement's version grows with its steps only, so that its teachers can write side by side. */
export const statementsIn = (store: Store) =>
  store.collection<StoredStatement>("classificationStatements");

export type StoredEntry = Omit<ClassificationEntry, "version">;

/** Entries belong to their statement, not to a person. */
export const entriesIn = (store: Store) => store.collection<StoredEntry>("classificationEntries");

export const entryId = (
  statementId: string,
  { studentId, subjectId }: Pick<StoredEntry, "studentId" | "subjectId">,
) => `${statementId}:${studentId}:${subjectId}`;

/** All that a file of the publication says. */
export interface Snapshot extends Pick<StoredStatement, "title" | "className" | "year" | "type"> {
  school: string;
  from: string;
  to: string;
  sequence: number;
  publishedAt: string;
  councilReference: string;
  students: ClassificationPublication["snapshot"]["students"];
}

/** Publications belong to their statement and are only ever added, never changed. */
export const publicationsIn = (store: Store) =>
  store.collection<Snapshot>("classificationPublications");

/** The entries that stand on the sheet now; those of pupils or subjects taken off it wait aside. */
export function entriesOf(
  store: Store,
  schoolId: string,
  { id, data }: StatementDocument,
): ClassificationEntry[] {
  const pupilIds = new Set(data.roster.map((pupil) => pupil.id));
  const subjectIds = new Set(data.subjects.map((subject) => subject.id));
  return entriesIn(store)
    .list(schoolId, id)
    .filter((entry) => pupilIds.has(entry.data.studentId) && subjectIds.has(entry.data.subjectId))
    .map((entry) => ({ ...entry.data, version: entry.version }));
}

export const missingIn = ({ data }: StatementDocument, entries: readonly ClassificationEntry[]) =>
  data.roster.length * data.subjects.length - entries.filter(({ confirmed }) => confirmed).length;

/** Saves the statement's next version together with who made it and why. */
export function keepStep(
  call: Call,
  statement: StatementDocument,
  change: Partial<StoredStatement>,
  grounds: { reason: string; councilReference: string },
): StatementDocument {
  const { store, school, user } = call;
  checkYearOpen(call, statement.data.year);
  const data = { ...statement.data, ...change };
  const step = { at: new Date().toISOString(), actor: user.name, status: data.status, ...grounds };
  call.announce();
  return statementsIn(store).update(school.id, statement, {
    ...data,
    steps: [...data.steps, step],
  });
}
