import { randomUUID } from "node:crypto";
import Database from "libsql";
import type { SchoolDatabase } from "./openDatabase";

/** A copy of the whole database in this process's memory. */
export interface StoreCopy {
  address: string;
  release: () => void;
}

export function copyOf(database: SchoolDatabase): StoreCopy {
  const address = `file:${randomUUID()}?mode=memory&cache=shared`;
  // A database in memory disappears when its last connection closes.
  const connection = new Database(address);
  database.exec(`VACUUM INTO '${address}'`);
  return { address, release: () => void connection.close() };
}

/** Copies the data into an empty database with the same schema version. */
export function fillFrom({ address }: StoreCopy, { exec, prepare, write }: SchoolDatabase): void {
  exec(`ATTACH '${address}' AS copy`);
  const tables = prepare<[], { name: string }>(
    "SELECT name FROM copy.sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
  ).all();
  // Rows may be copied before the rows that they refer to.
  exec("PRAGMA foreign_keys = OFF");
  write(() => {
    for (const { name } of tables) exec(`INSERT INTO main.${name} SELECT * FROM copy.${name}`);
  });
  exec("PRAGMA foreign_keys = ON");
  exec("DETACH copy");
}
