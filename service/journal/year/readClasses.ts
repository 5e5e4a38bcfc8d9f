import { publicationIssues, type YearClassRow } from "../../../src/journal/year/schoolYear";
import { digestedFile } from "../../files/digestedFile";
import type { Call } from "../../http/call";
import {
  publicationsIn,
  type Snapshot,
  type StatementDocument,
  statementsIn,
} from "../classification/statementStore";
import { classesOfYear } from "./classesOfYear";
import type { YearClass, YearDocument } from "./yearStore";

interface ClassWithResults extends YearClassRow {
  roster: YearClass["roster"];
  /** The digest of each pupil's published annual results, by pupil id. */
  resultDigests: ReadonlyMap<string, string>;
}

/** The classes of a year, and whether their annual results are published. */
export function readClasses(call: Call, year: YearDocument): ClassWithResults[] {
  const statements = annualStatements(call, year);
  return classesOfYear(call, year).map((one) => {
    const ofClass = statements.filter(({ data }) => data.classId === one.id);
    return readClass(call, one, ofClass, year.data.statements[one.id] ?? "");
  });
}

/** The year's statements. Each contains one class's final grades for the whole year. */
export const annualStatements = ({ store, school }: Call, { data: { year } }: YearDocument) =>
  statementsIn(store)
    .list(school.id)
    .filter(({ data }) => data.type === "ANNUAL" && data.year === year);

/**
 * A digest of a pupil's published results. Each promotion decision stores it, to show whether the
 * results have changed since.
 */
export const resultsDigest = ({ subjects }: Snapshot["students"][number]) =>
  digestedFile(subjects).sha256;

function readClass(
  { store, school }: Call,
  schoolClass: YearClass,
  statements: readonly StatementDocument[],
  chosenId: string,
): ClassWithResults {
  const chosen = statements.find(({ id }) => id === chosenId);
  // Without a chosen statement, use a published one, so that decisions can already be made.
  const statement = chosen ?? statements.find(isPublished);
  const [publication] = statement ? publicationsIn(store).list(school.id, statement.id) : [];
  const resultDigests = new Map(
    publication?.data.students.map((pupil) => [pupil.id, resultsDigest(pupil)]),
  );
  const isComplete = schoolClass.roster.every((pupil) => resultDigests.has(pupil.id));
  const issue = issueOf(statements, chosen, isComplete);
  return {
    ...schoolClass,
    students: schoolClass.roster.length,
    ready: issue === "",
    issue,
    periodId: chosenId,
    choices: statements.map(({ id, data: { title, status } }) => ({ id, title, status })),
    resultDigests,
  };
}

function issueOf(
  statements: readonly StatementDocument[],
  chosen: StatementDocument | undefined,
  isComplete: boolean,
): string {
  if (!statements.length) return publicationIssues.missing;
  if (!chosen) {
    return statements.some(isPublished) ? publicationIssues.unchosen : publicationIssues.prepared;
  }
  if (!isPublished(chosen)) return publicationIssues.corrected;
  return isComplete ? "" : publicationIssues.incomplete;
}

const isPublished = ({ data }: StatementDocument) => data.status === "PUBLISHED";
