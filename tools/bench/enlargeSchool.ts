import Database from "libsql";
import { demoSchoolId } from "../../service/demo/ids";
import type { StoreCopy } from "../../service/store/storeCopy";

const TIMES = 10;

const uuid = /[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/g;

type Row = Record<string, string | number>;

/**
 * Makes the demo school ten times as large: nine more of each class, with its pupils, their parents,
 * its teachers and everything written about them. Everyone who was there keeps exactly what they had.
 */
export function enlargeSchool({ address }: StoreCopy): void {
  const database = new Database(address);
  const read = (sql: string) => database.prepare(sql).all(demoSchoolId) as Row[];
  const people = read(
    "SELECT * FROM users WHERE schoolId = ? AND role IN ('STUDENT', 'PARENT', 'TEACHER')",
  );
  const classes = read("SELECT * FROM classes WHERE schoolId = ?");
  // What belongs to no class is read by everyone.
  const records = read("SELECT * FROM records WHERE schoolId = ? AND classId <> ''");
  const ownIds = new Set([...people, ...classes, ...records].map(({ id }) => id));
  const isOwn = (row: Row) => JSON.stringify(row).match(uuid)?.some((id) => ownIds.has(id));
  const documents = read("SELECT * FROM documents WHERE schoolId = ?").filter(isOwn);

  const tables = {
    users: people,
    classes,
    memberships: read("SELECT * FROM memberships WHERE ? <> ''").filter(isOwn),
    guardians: read("SELECT * FROM guardians WHERE ? <> ''").filter(isOwn),
    records,
    documents,
    activity: read("SELECT * FROM activity WHERE schoolId = ?").filter(isOwn),
  };
  const copied = new Set([...ownIds, ...documents.map(({ id }) => id)]);
  database.exec("BEGIN");
  for (const [table, rows] of Object.entries(tables)) {
    const columns = Object.keys(rows[0] ?? {});
    const add = database.prepare(
      `INSERT OR IGNORE INTO ${table} (${columns}) VALUES (${columns.map((name) => `@${name}`)})`,
    );
    for (let time = 1; time < TIMES; time++) {
      // Another first digit for each time.
      const rename = (id: string) =>
        copied.has(id)
          ? ((Number.parseInt(id.charAt(0), 16) + time) % 16).toString(16) + id.slice(1)
          : id;
      for (const row of rows) {
        const renamed = Object.entries(row).map(([name, value]) => {
          if (name === "email" && value) return [name, `${time}.${value}`];
          return [name, typeof value === "string" ? value.replace(uuid, rename) : value];
        });
        add.run(Object.fromEntries(renamed));
      }
    }
  }
  database.exec("COMMIT");
  database.close();
}
