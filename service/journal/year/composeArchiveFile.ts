import { digestedFile } from "../../files/digestedFile";
import type { Call } from "../../http/call";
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

/**
 * A year's journal, results, decisions and documents, in a file that is readable without this
 * system.
 */
export function composeArchiveFile(
  { store, school }: Pick<Call, "store" | "school">,
  { id, data }: YearDocument,
  closing: Closing,
) {
  const classIds = new Set(
    store.people.classesOf(school.id).flatMap((one) => (one.year === data.year ? [one.id] : [])),
  );
  const names = new Map<string, string>();
  const nameOf = (userId: string) => {
    const name = names.get(userId) ?? store.people.nameOf(userId);
    names.set(userId, name);
    return name;
  };

  const exportRecord = ({ schoolId: _, kind: __, ...record }: StoredRecord) => ({
    ...record,
    author: nameOf(record.ownerId),
    ...(record.studentId && { student: nameOf(record.studentId) }),
    ...("teacherId" in record.data && { teacher: nameOf(record.data.teacherId) }),
    ...(record.version > 1 && { history: store.records.history(record.id) }),
  });
  const journal = journalKinds.map((kind) => [
    kind,
    [...classIds].flatMap((classId) =>
      store.records.listWithArchived(school.id, kind, classId).map(exportRecord),
    ),
  ]);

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

  return digestedFile({
    school: school.name,
    year: data.year,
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
    journal: Object.fromEntries(journal),
  });
}
