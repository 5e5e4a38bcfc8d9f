import type { SchoolDatabase } from "./openDatabase";
import type { AnyRecord, RecordStore } from "./records";

const uuid = /[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/g;

/** A pupil's attendance at a lesson, or submission for an assignment. */
interface PupilEntry {
  kind: string;
  studentId: string;
  /** The id of the lesson or assignment. */
  target: string;
}

/**
 * Replaces the demo school's generated records, except those that users have changed or refer to.
 */
export function demoRecordReplacer(database: SchoolDatabase, records: RecordStore) {
  // `fillDemoSchool` generates these documents again once the records are replaced.
  const deleteDocuments = database.prepare<[]>("DELETE FROM documents WHERE demo = 1");
  const generated = database.prepare<[], { id: string }>("SELECT id FROM records WHERE demo = 1");
  const userTexts = database.prepare<[], { data: string }>(
    "SELECT data FROM records WHERE demo = 0 UNION ALL SELECT data FROM documents",
  );
  const remaining = database.prepare<[], { id: string }>("SELECT id FROM records");
  const remove = database.prepare<[string]>("DELETE FROM records WHERE id = ?");
  // Attendance and submissions that users have entered: no generated record may duplicate them.
  const userEntries = database.prepare<[], PupilEntry>(`
    SELECT kind, studentId, data ->> 'lessonId' AS target FROM records
    WHERE demo = 0 AND kind = 'attendance'
    UNION ALL
    SELECT kind, studentId, data ->> 'assignmentId' FROM records
    WHERE demo = 0 AND kind = 'submissions'`);
  const entryKey = ({ kind, studentId, target }: PupilEntry) => `${kind}:${studentId}:${target}`;

  return function replaceDemoRecords(
    fresh: readonly AnyRecord[],
    nameOf: (userId: string) => string,
  ): void {
    deleteDocuments.run();
    const mentioned = new Set(userTexts.all().flatMap(({ data }) => data.match(uuid) ?? []));
    for (const { id } of generated.all()) if (!mentioned.has(id)) remove.run(id);

    const present = new Set(remaining.all().map(({ id }) => id));
    const enteredByUsers = new Set(userEntries.all().map(entryKey));
    for (const record of fresh) {
      const { id, kind, studentId, data, createdAt, status } = record;
      const target =
        "lessonId" in data ? data.lessonId : "assignmentId" in data && data.assignmentId;
      if (
        present.has(id) ||
        enteredByUsers.has(entryKey({ kind, studentId, target: String(target) }))
      )
        continue;
      const revision = { recordId: id, version: 1, status, reason: "", createdAt };
      records.write(record, 1, { ...revision, actor: nameOf(record.ownerId) });
    }
  };
}
