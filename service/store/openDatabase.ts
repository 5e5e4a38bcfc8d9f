import { mkdirSync } from "node:fs";
import { dirname } from "node:path";
import Database from "better-sqlite3";
import { schema } from "./schema";

export type SchoolDatabase = Database.Database;

/** The file was written by a later version of the service, which this one cannot read. */
export class NewerDatabase extends Error {}

/** Opens the school's file, or a school in memory for ":memory:", with the current schema. */
export function openDatabase(file: string): SchoolDatabase {
  if (file !== ":memory:") mkdirSync(dirname(file), { recursive: true });
  const database = new Database(file);
  database.pragma("journal_mode = WAL");
  // An answered write must survive a power cut; WAL alone promises only an undamaged file.
  database.pragma("synchronous = FULL");
  database.pragma("foreign_keys = ON");
  migrate(database);
  return database;
}

function migrate(database: SchoolDatabase): void {
  database
    .transaction(() => {
      // Read within the write: another start on the same file may be doing the same.
      const version = Number(database.pragma("user_version", { simple: true }));
      if (version > schema.length) throw new NewerDatabase();
      const hasTables = database.prepare("SELECT 1 FROM sqlite_schema").get() !== undefined;
      if (version === 0 && hasTables) {
        throw new Database.SqliteError("the file of another program", "SQLITE_NOTADB");
      }
      for (const step of schema.slice(version)) database.exec(step);
      database.pragma(`user_version = ${schema.length}`);
    })
    .immediate();
}
