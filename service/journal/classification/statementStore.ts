import type {
  ClassificationEntry,
  ClassificationPublication,
  ClassificationStatement,
  ClassificationStatus,
} from "../../../src/journal/classification/classificationStatement";
import type { Call } from "../../http/call";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";
import { checkYearOpen } from "../year/yearLock";

/** Who changed the state or setup of a statement, when, and why. */
interface Step {
  at: string;
  actor: string;
  status: ClassificationStatus;
  reason: string;
  /** Where the school's approval is recorded, such as the minutes of the teachers' council. */
  councilReference: string;
}

/**
 * The final grades of a class for a term or a school year. Class name and roster are copies, so
 * later changes of the class don't affect them.
 */
export interface StoredStatement
  extends Pick<
    ClassificationStatement,
    "title" | "classId" | "className" | "year" | "type" | "status" | "subjects" | "roster"
  > {
  from: string;
  to: string;
  steps: Step[];
}

export type StatementDocument = StoredDocument<StoredStatement>;

/**
 * Only changes of state or setup raise a statement's version, so that several teachers can write
 * entries at the same time.
 */
export const statementsIn = (store: Store) =>
  store.collection<StoredStatement>("classificationStatements");

export type StoredEntry = Omit<ClassificationEntry, "version">;

/** An entry is a pupil's result in one subject. Its owner is the statement, not a user. */
export const entriesIn = (store: Store) => store.collection<StoredEntry>("classificationEntries");

export const statementEntryId = (
  statementId: string,
  { studentId, subjectId }: Pick<StoredEntry, "studentId" | "subjectId">,
) => `${statementId}:${studentId}:${subjectId}`;

/** The published results of all pupils. Users get only those pupils whom they may see. */
export interface Snapshot extends Pick<StoredStatement, "title" | "className" | "year" | "type"> {
  school: string;
  from: string;
  to: string;
  sequence: number;
  publishedAt: string;
  councilReference: string;
  students: ClassificationPublication["snapshot"]["students"];
}

/** The owner of a publication is its statement. Publications are only added, never changed. */
export const publicationsIn = (store: Store) =>
  store.collection<Snapshot>("classificationPublications");

/**
 * The entries for the statement's current pupils and subjects. The entries of removed pupils and
 * subjects stay stored, in case these are added again.
 */
export function currentEntries(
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

/** The number of results that are not confirmed yet. */
export const countMissing = (
  { data }: StatementDocument,
  entries: readonly ClassificationEntry[],
) =>
  data.roster.length * data.subjects.length - entries.filter(({ confirmed }) => confirmed).length;

/** Saves the next version of a statement, and records who changed it and why. */
export function saveStatementStep(
  call: Call,
  statement: StatementDocument,
  change: Partial<StoredStatement>,
  grounds: { reason: string; councilReference: string },
): StatementDocument {
  const { store, school, user } = call;
  checkYearOpen(call, statement.data.year);
  const data = { ...statement.data, ...change };
  const step = { at: new Date().toISOString(), actor: user.name, status: data.status, ...grounds };
  call.reloadScreens();
  return statementsIn(store).update(school.id, statement, {
    ...data,
    steps: [...data.steps, step],
  });
}
