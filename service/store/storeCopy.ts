import { randomUUID } from "node:crypto";
import Database from "libsql";
import type { SchoolDatabase } from "./openDatabase";

/** All that a school kept at one moment, held in this process's memory. */
export interface StoreCopy {
  address: string;
  release: () => void;
}

export function copyOf(database: SchoolDatabase): StoreCopy {
  const address = `file:${randomUUID()}?mode=memory&cache=shared`;
  // What is only in memory lasts as long as somebody has it open.
  const holder = new Database(address);
  database.exec(`VACUUM INTO '${address}'`);
  return { address, release: () => void holder.close() };
}

/** Fills an empty database of the same version. */
export function fillFrom({ address }: StoreCopy, { exec, prepare, write }: SchoolDatabase): void {
  exec(`ATTACH '${address}' AS copy`);
  const tables = prepare<[], { name: string }>(
    "SELECT name FROM copy.sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
  ).all();
  // Rows may come before those that they refer to.
  exec("PRAGMA foreign_keys = OFF");
  write(() => {
    for (const { name } of tables) exec(`INSERT INTO main.${name} SELECT * FROM copy.${name}`);
  });
  exec("PRAGMA foreign_keys = ON");
  exec("DETACH copy");
}
