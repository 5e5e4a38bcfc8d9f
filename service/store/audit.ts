import type { SchoolDatabase } from "./openDatabase";

/** What a user did, without the content that they wrote. */
interface AuditRow {
  id: number;
  schoolId: string;
  createdAt: string;
  /** The user's name at that time. */
  actor: string;
  action: string;
  entityId: string;
}

/** Who changed what, and when. Entries are only added, never changed. */
export function auditStore(database: SchoolDatabase) {
  const add = database.prepare<Omit<AuditRow, "id">>(`
    INSERT INTO audit (schoolId, createdAt, actor, action, entityId)
    VALUES (@schoolId, @createdAt, @actor, @action, @entityId)`);
  const newest = database.prepare<[string, number], AuditRow>(
    "SELECT * FROM audit WHERE schoolId = ? ORDER BY id DESC LIMIT ?",
  );

  return {
    add: (
      schoolId: string,
      entry: Pick<AuditRow, "actor" | "action" | "entityId">,
      createdAt = new Date().toISOString(),
    ) => add.run({ ...entry, schoolId, createdAt }),
    newest: (schoolId: string, count: number) => newest.all(schoolId, count),
  };
}
