import { appendFileSync, chmodSync, existsSync, mkdirSync } from "node:fs";
import { dirname } from "node:path";
import Database from "libsql";
import { schema } from "./schema";

/** The arguments of a statement: one for each `?`, or one object for all named parameters. */
type StatementArguments<Values> = Values extends readonly unknown[] ? Values : [Values];

interface Statement<Values, Row> {
  run: (...values: StatementArguments<Values>) => void;
  get: (...values: StatementArguments<Values>) => Row | undefined;
  all: (...values: StatementArguments<Values>) => Row[];
}

export type SchoolDatabase = ReturnType<typeof openDatabase>;

/** A later version of the server has written this file, and this version can't read it. */
export class NewerDatabase extends Error {}

const OWNER_ONLY = 0o600;

/**
 * Opens the database file, or a database in memory for ":memory:", and brings it to the current
 * schema.
 */
export function openDatabase(file: string) {
  if (file !== ":memory:") {
    mkdirSync(dirname(file), { recursive: true });
    // If the file can't be written, this throws an error with the reason. The SQLite package hides
    // it.
    appendFileSync(file, "", { mode: OWNER_ONLY });
  }
  const database = new Database(file);
  const exec = (sql: string) => void database.exec(sql);
  // Another process may be writing to the same file.
  exec("PRAGMA busy_timeout = 5000");
  exec("PRAGMA journal_mode = WAL");
  // A confirmed write must survive a power cut. WAL alone only promises an undamaged file.
  exec("PRAGMA synchronous = FULL");
  exec("PRAGMA foreign_keys = ON");
  exec("PRAGMA temp_store = MEMORY");
  // Otherwise, deleted data stays readable in the file until something overwrites it.
  exec("PRAGMA secure_delete = ON");

  function prepare<Values, Row = unknown>(sql: string): Statement<Values, Row> {
    const statement = database.prepare(sql);
    return {
      run: (...values) => void statement.run(...values),
      get(...values) {
        const found = statement.get(...values) as (Row & { _metadata: unknown }) | undefined;
        if (!found) return undefined;
        // `_metadata` holds the duration of the query and is not a column.
        const { _metadata, ...row } = found;
        return row as Row;
      },
      all: (...values) => statement.all(...values) as Row[],
    };
  }

  let rollbacks = 0;
  /** Runs the work as one transaction: if it throws, nothing is written. */
  function write<Result>(work: () => Result): Result {
    exec("BEGIN IMMEDIATE");
    try {
      const result = work();
      exec("COMMIT");
      return result;
    } catch (error) {
      rollbacks++;
      // SQLite itself rolls back when the disk is full.
      if (database.inTransaction) exec("ROLLBACK");
      throw error;
    }
  }

  write(() => {
    // Read the version within the transaction: another process may be upgrading the same file.
    const version =
      prepare<[], { user_version: number }>("PRAGMA user_version").get()?.user_version ?? 0;
    if (version > schema.length) throw new NewerDatabase();
    const hasTables = prepare<[]>("SELECT 1 FROM sqlite_schema").get() !== undefined;
    if (version === 0 && hasTables) {
      throw new Database.SqliteError("the file of another program", "SQLITE_NOTADB");
    }
    for (const step of schema.slice(version)) exec(step);
    exec(`PRAGMA user_version = ${schema.length}`);
  });
  // An earlier version let every user of the computer read these files.
  for (const part of [file, `${file}-wal`, `${file}-shm`]) {
    if (existsSync(part)) chmodSync(part, OWNER_ONLY);
  }

  return {
    exec,
    prepare,
    write,
    isOpen: () => database.open,
    isInTransaction: () => database.inTransaction,
    /** How many transactions were rolled back. */
    rollbacks: () => rollbacks,
    close: () => void database.close(),
  };
}
