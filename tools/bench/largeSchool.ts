import Database from "libsql";
import { createService } from "../../service/createService";
import { demoSchoolId } from "../../service/demo/ids";
import type { StoreCopy } from "../../service/store/storeCopy";
import { createDemoSchool } from "../../service/testing/createDemoSchool";
import { demoSignIn, type LocalSchool, startSchool } from "../localSchool";

const TIMES = 10;

const uuid = /[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/g;

type Row = Record<string, string | number>;

/**
 * Starts a server with ten times the data of the demo school. The demo's teachers, parents and
 * pupils keep the same classes and records.
 */
export async function startLargeSchool(): Promise<LocalSchool> {
  const { password } = demoSignIn;
  const example = createDemoSchool(password);
  const initialData = example.store.copy();
  example.close();
  enlarge(initialData);
  const origin = "http://localhost";
  const service = createService({ database: ":memory:", password, origin, initialData });
  initialData.release();
  return startSchool(service);
}

/**
 * Copies each class several times, with its pupils, their parents, its teachers and all their
 * records.
 */
function enlarge({ address }: StoreCopy): void {
  const database = new Database(address);
  const rowsOfSchool = (table: string, condition = "true") =>
    database
      .prepare(`SELECT * FROM ${table} WHERE schoolId = ? AND ${condition}`)
      .all(demoSchoolId) as Row[];
  const users = rowsOfSchool("users", "role IN ('STUDENT', 'PARENT', 'TEACHER')");
  const classes = rowsOfSchool("classes");
  // Copies of records without a class would appear for every user.
  const records = rowsOfSchool("records", "classId <> ''");
  const ids = new Set([...users, ...classes, ...records].map(({ id }) => id));
  const mentionsCopiedId = (row: Row) =>
    JSON.stringify(row)
      .match(uuid)
      ?.some((id) => ids.has(id));
  const links = (table: string) =>
    (database.prepare(`SELECT * FROM ${table}`).all() as Row[]).filter(mentionsCopiedId);
  const documents = rowsOfSchool("documents").filter(mentionsCopiedId);
  for (const { id } of documents) ids.add(id);

  const tables = {
    users,
    classes,
    memberships: links("memberships"),
    guardians: links("guardians"),
    records,
    documents,
    activity: rowsOfSchool("activity").filter(mentionsCopiedId),
  };
  database.exec("BEGIN");
  for (const [table, rows] of Object.entries(tables)) {
    const columns = Object.keys(rows[0] ?? {});
    const values = columns.map((name) => `@${name}`);
    const add = database.prepare(`INSERT OR IGNORE INTO ${table} (${columns}) VALUES (${values})`);
    for (let copy = 1; copy < TIMES; copy++) {
      for (const row of rows) add.run(withNewIds(row, ids, copy));
    }
  }
  database.exec("COMMIT");
  database.close();
}

/** A copy of the row with new ids, also where its texts refer to other rows. */
function withNewIds(row: Row, ids: ReadonlySet<unknown>, copy: number): Row {
  const newIdOf = (id: string) => {
    if (!ids.has(id)) return id;
    const firstDigit = (Number.parseInt(id.charAt(0), 16) + copy) % 16;
    return firstDigit.toString(16) + id.slice(1);
  };
  const entries = Object.entries(row).map(([name, value]) => [
    name,
    typeof value === "string" ? value.replace(uuid, newIdOf) : value,
  ]);
  return { ...Object.fromEntries(entries), ...(row.email && { email: `${copy}.${row.email}` }) };
}
