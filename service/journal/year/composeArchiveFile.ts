import type { Call } from "../../http/call";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";
import { entriesIn, publicationsIn, statementsIn } from "../classification/statementStore";
import { predictedGradesIn } from "../predictedGrades";
import { journalKinds } from "./yearLock";
import { certificatesIn, decisionsIn, type YearClass, type YearDocument } from "./yearStore";

interface Closing {
  sequence: number;
  councilReference: string;
  /** The digest of the previous archive, so that nobody can replace an archive unnoticed. */
  previous: string;
  classes: readonly YearClass[];
}

type School = Pick<Call, "store" | "school">;

/**
 * The first part of a year's archive: a JSON file that is readable without this system. It holds
 * the journal, which has more than a million records at a large school. So it comes as many short
 * texts, with each record on a separate line.
 */
export function* composeJournal(
  { store, school }: School,
  { data: { year } }: YearDocument,
): Generator<string> {
  const nameOf = nameFinder(store);
  const exportRecord = ({ schoolId: _, kind: __, ...record }: StoredRecord) => ({
    ...record,
    author: nameOf(record.ownerId),
    ...(record.studentId && { student: nameOf(record.studentId) }),
    ...("teacherId" in record.data && { teacher: nameOf(record.data.teacherId) }),
    ...(record.version > 1 && { history: store.records.history(record.id) }),
  });

  yield `{\n  "school": ${JSON.stringify(school.name)},\n  "year": ${JSON.stringify(year)},\n`;
  yield '  "journal": {';
  for (const [index, kind] of journalKinds.entries()) {
    yield `${index ? "," : ""}\n    "${kind}": [`;
    let separator = "";
    for (const classId of classIdsOf({ store, school }, year)) {
      for (const records of store.records.partsWithArchived(school.id, kind, classId)) {
        const lines = records.map((record) => `\n      ${JSON.stringify(exportRecord(record))}`);
        yield separator + lines.join();
        separator = ",";
      }
    }
    yield "\n    ]";
  }
  yield "\n  }";
}

/** The rest of the file: the year's results, decisions and documents. */
export function composeResults(
  { store, school }: School,
  { id, data }: YearDocument,
  closing: Closing,
): string {
  const nameOf = nameFinder(store);
  const classIds = classIdsOf({ store, school }, data.year);
  const classification = statementsIn(store)
    .list(school.id)
    .filter((statement) => statement.data.year === data.year)
    .map((statement) => ({
      id: statement.id,
      ...statement.data,
      entries: entriesIn(store)
        .list(school.id, statement.id)
        .map((entry) => entry.data),
      publications: publicationsIn(store)
        .list(school.id, statement.id)
        .map((publication) => ({ id: publication.id, ...publication.data })),
    }));
  const results = {
    ...closing,
    classes: closing.classes.map((one) => ({ ...one, teacher: nameOf(one.teacherId) })),
    steps: data.steps,
    decisions: decisionsIn(store)
      .list(school.id, id)
      .map((decision) => ({ student: nameOf(decision.data.studentId), ...decision.data })),
    certificates: certificatesIn(store)
      .list(school.id, id)
      .map((certificate) => ({
        student: nameOf(certificate.data.studentId),
        ...certificate.data,
      })),
    classification,
    proposedGrades: predictedGradesIn(store)
      .list(school.id)
      .filter((grade) => classIds.has(grade.data.classId))
      .map((grade) => ({ student: nameOf(grade.data.studentId), ...grade.data })),
  };
  // Continue the object that the journal has begun.
  return `,${JSON.stringify(results, undefined, 2).slice(1)}`;
}

const classIdsOf = ({ store, school }: School, year: string): ReadonlySet<string> =>
  new Set(store.people.classesOf(school.id).flatMap((one) => (one.year === year ? [one.id] : [])));

function nameFinder({ people }: Store): (userId: string) => string {
  const names = new Map<string, string>();
  return (userId) => {
    const name = names.get(userId) ?? people.nameOf(userId);
    names.set(userId, name);
    return name;
  };
}
