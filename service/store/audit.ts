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
  const newest = database.prepare<[string, number, number], AuditRow>(
    "SELECT * FROM audit WHERE schoolId = ? AND id < ? ORDER BY id DESC LIMIT ?",
  );

  return {
    add: (
      schoolId: string,
      entry: Pick<AuditRow, "actor" | "action" | "entityId">,
      createdAt = new Date().toISOString(),
    ) => add.run({ ...entry, schoolId, createdAt }),
    /** Newest first. `before` is the id of an entry, to continue from there. */
    newest: (schoolId: string, count: number, before = Number.MAX_SAFE_INTEGER) =>
      newest.all(schoolId, before, count),
  };
}
