import { publicationIssues, type YearClassRow } from "../../../src/journal/year/schoolYear";
import { digestedFile } from "../../digestedFile";
import type { Call } from "../../http/call";
import {
  publicationsIn,
  type Snapshot,
  type StatementDocument,
  statementsIn,
} from "../classification/statementStore";
import { classesOfYear } from "./classesOfYear";
import type { YearClass, YearDocument } from "./yearStore";

interface ReadClass extends YearClassRow {
  /** By pupil, the digest of their published annual results. */
  results: ReadonlyMap<string, string>;
}

/** The classes of a year with how far their annual publications are. */
export function readClasses(call: Call, year: YearDocument): ReadClass[] {
  const statements = annualStatements(call, year);
  return classesOfYear(call, year).map((one) => {
    const own = statements.filter(({ data }) => data.classId === one.id);
    return readClass(call, one, own, year.data.statements[one.id] ?? "");
  });
}

export const annualStatements = ({ store, school }: Call, { data: { year } }: YearDocument) =>
  statementsIn(store)
    .list(school.id)
    .filter(({ data }) => data.type === "ANNUAL" && data.year === year);

/** What a decision about a pupil rests on. */
export const digestOf = ({ subjects }: Snapshot["students"][number]) =>
  digestedFile(subjects).sha256;

function readClass(
  { store, school }: Call,
  schoolClass: YearClass,
  statements: readonly StatementDocument[],
  periodId: string,
): ReadClass {
  const chosen = statements.find(({ id }) => id === periodId);
  // Decisions rest on what the school has published, whether or not it has been chosen yet.
  const valid = chosen ?? statements.find(isPublished);
  const [publication] = valid ? publicationsIn(store).list(school.id, valid.id) : [];
  const results = new Map(publication?.data.students.map((pupil) => [pupil.id, digestOf(pupil)]));
  const isWhole = schoolClass.roster.every((pupil) => results.has(pupil.id));
  const issue = issueOf(statements, chosen, isWhole);
  return {
    ...schoolClass,
    students: schoolClass.roster.length,
    ready: issue === "",
    issue,
    periodId,
    choices: statements.map(({ id, data: { title, status } }) => ({ id, title, status })),
    results,
  };
}

function issueOf(
  statements: readonly StatementDocument[],
  chosen: StatementDocument | undefined,
  isWhole: boolean,
): string {
  if (!statements.length) return publicationIssues.missing;
  if (!chosen) {
    return statements.some(isPublished) ? publicationIssues.unchosen : publicationIssues.prepared;
  }
  if (!isPublished(chosen)) return publicationIssues.corrected;
  return isWhole ? "" : publicationIssues.incomplete;
}

const isPublished = ({ data }: StatementDocument) => data.status === "PUBLISHED";
