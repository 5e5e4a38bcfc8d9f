import type { SchoolDatabase } from "./openDatabase";

/** What somebody has done, without what they have written. */
interface AuditRow {
  id: number;
  schoolId: string;
  createdAt: string;
  actor: string;
  action: string;
  entityId: string;
}

/** Who has changed what, and when: entries are added and never changed. */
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
