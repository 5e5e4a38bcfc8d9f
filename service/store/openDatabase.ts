import { mkdirSync } from "node:fs";
import { dirname } from "node:path";
import Database from "better-sqlite3";
import { schema } from "./schema";

export type SchoolDatabase = Database.Database;

/** Opens the school's file, or a school in memory for ":memory:", with the current schema. */
export function openDatabase(file: string): SchoolDatabase {
  if (file !== ":memory:") mkdirSync(dirname(file), { recursive: true });
  const database = new Database(file);
  database.pragma("journal_mode = WAL");
  // An answered write must survive a power cut; WAL alone promises only an undamaged file.
  database.pragma("synchronous = FULL");
  database.pragma("foreign_keys = ON");
  migrate(database, file);
  return database;
}

function migrate(database: SchoolDatabase, file: string): void {
  const version = Number(database.pragma("user_version", { simple: true }));
  if (version > schema.length) {
    database.close();
    throw new Error(`Plik ${file} pochodzi z nowszej wersji serwisu. Wskaż inny w SCHOOL_DB.`);
  }
  database
    .transaction(() => {
      for (const step of schema.slice(version)) database.exec(step);
      database.pragma(`user_version = ${schema.length}`);
    })
    .immediate();
}
