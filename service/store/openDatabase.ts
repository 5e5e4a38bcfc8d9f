import { appendFileSync, chmodSync, existsSync, mkdirSync } from "node:fs";
import { dirname } from "node:path";
import Database from "libsql";
import { schema } from "./schema";

/** Values in their order, or one object with a value for each name. */
type Given<Values> = Values extends readonly unknown[] ? Values : [Values];

interface Statement<Values, Row> {
  run: (...values: Given<Values>) => void;
  get: (...values: Given<Values>) => Row | undefined;
  all: (...values: Given<Values>) => Row[];
}

export type SchoolDatabase = ReturnType<typeof openDatabase>;

/** The file was written by a later version of the service, which this one cannot read. */
export class NewerDatabase extends Error {}

const OWNER_ONLY = 0o600;

/** Opens the school's file, or a school in memory for ":memory:", with the current schema. */
export function openDatabase(file: string) {
  if (file !== ":memory:") {
    mkdirSync(dirname(file), { recursive: true });
    // Where it cannot be written, the system says why and the package does not.
    appendFileSync(file, "", { mode: OWNER_ONLY });
  }
  const database = new Database(file);
  const exec = (sql: string) => void database.exec(sql);
  // Another start on the same file may be writing.
  exec("PRAGMA busy_timeout = 5000");
  exec("PRAGMA journal_mode = WAL");
  // An answered write must survive a power cut; WAL alone promises only an undamaged file.
  exec("PRAGMA synchronous = FULL");
  exec("PRAGMA foreign_keys = ON");
  exec("PRAGMA temp_store = MEMORY");
  // Otherwise, what was deleted stays readable in the file until something is written over it.
  exec("PRAGMA secure_delete = ON");

  function prepare<Values, Row = unknown>(sql: string): Statement<Values, Row> {
    const statement = database.prepare(sql);
    return {
      run: (...values) => void statement.run(...values),
      get(...values) {
        const found = statement.get(...values) as (Row & { _metadata: unknown }) | undefined;
        if (!found) return undefined;
        // How long it took, which is no part of the row.
        const { _metadata, ...row } = found;
        return row as Row;
      },
      all: (...values) => statement.all(...values) as Row[],
    };
  }

  let undone = 0;
  /** Runs the work as one write: all of it is kept, or nothing when it throws. */
  function write<Result>(work: () => Result): Result {
    exec("BEGIN IMMEDIATE");
    try {
      const result = work();
      exec("COMMIT");
      return result;
    } catch (error) {
      undone++;
      // A full disk has undone it already.
      if (database.inTransaction) exec("ROLLBACK");
      throw error;
    }
  }

  write(() => {
    // Read within the write: another start on the same file may be doing the same.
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
  // An earlier version let every user of the computer read them.
  for (const part of [file, `${file}-wal`, `${file}-shm`]) {
    if (existsSync(part)) chmodSync(part, OWNER_ONLY);
  }

  return {
    exec,
    prepare,
    write,
    isOpen: () => database.open,
    isWriting: () => database.inTransaction,
    /** How many writes have been undone. */
    undone: () => undone,
    close: () => void database.close(),
  };
}
