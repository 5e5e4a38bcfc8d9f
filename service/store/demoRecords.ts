import type { SchoolDatabase } from "./openDatabase";
import type { AnyRecord, RecordStore } from "./records";

const uuid = /[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/g;

interface Link {
  kind: string;
  studentId: string;
  target: string;
}

/**
 * Replaces the demo school's generated records, except those that users have changed or refer to.
 */
export function demoRecordStore(database: SchoolDatabase, records: RecordStore) {
  // The modules fill their collections again afterwards.
  const deleteDocuments = database.prepare<[]>("DELETE FROM documents WHERE demo = 1");
  const generated = database.prepare<[], { id: string }>("SELECT id FROM records WHERE demo = 1");
  const userTexts = database.prepare<[], { data: string }>(
    "SELECT data FROM records WHERE demo = 0 UNION ALL SELECT data FROM documents",
  );
  const remaining = database.prepare<[], { id: string }>("SELECT id FROM records");
  const remove = database.prepare<[string]>("DELETE FROM records WHERE id = ?");
  // Attendance and submissions that users have entered: no generated record may duplicate them.
  const userLinks = database.prepare<[], Link>(`
    SELECT kind, studentId, data ->> 'lessonId' AS target FROM records
    WHERE demo = 0 AND kind = 'attendance'
    UNION ALL
    SELECT kind, studentId, data ->> 'assignmentId' FROM records
    WHERE demo = 0 AND kind = 'submissions'`);
  const linkKey = ({ kind, studentId, target }: Link) => `${kind}:${studentId}:${target}`;

  return function replaceDemoRecords(
    fresh: readonly AnyRecord[],
    authorOf: (userId: string) => string,
  ): void {
    deleteDocuments.run();
    const mentioned = new Set(userTexts.all().flatMap(({ data }) => data.match(uuid) ?? []));
    for (const { id } of generated.all()) if (!mentioned.has(id)) remove.run(id);

    const present = new Set(remaining.all().map(({ id }) => id));
    const linked = new Set(userLinks.all().map(linkKey));
    for (const record of fresh) {
      const { id, kind, studentId, data, createdAt, status } = record;
      const target =
        "lessonId" in data ? data.lessonId : "assignmentId" in data && data.assignmentId;
      if (present.has(id) || linked.has(linkKey({ kind, studentId, target: String(target) })))
        continue;
      const revision = { recordId: id, version: 1, status, reason: "", createdAt };
      records.write(record, 1, { ...revision, actor: authorOf(record.ownerId) });
    }
  };
}
