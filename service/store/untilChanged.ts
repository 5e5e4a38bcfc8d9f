import type { SchoolDatabase } from "./openDatabase";

const tables = [
  "schools",
  "users",
  "classes",
  "memberships",
  "guardians",
  "records",
  "documents",
] as const;
type Table = (typeof tables)[number];

export type Remember = ReturnType<typeof untilChanged>;

/**
 * Keeps what has been read of some tables, under a key of its own, until any of their rows changes.
 * All who read share the result, so nobody may write into it.
 */
export function untilChanged(database: SchoolDatabase) {
  const changes = new Map<unknown, number>();
  const known = new Map<string, { state: string; result: unknown }>();
  database.function("changed", (table) => void changes.set(table, (changes.get(table) ?? 0) + 1));
  for (const table of tables) {
    for (const change of ["INSERT", "UPDATE", "DELETE"]) {
      database.exec(`
        CREATE TEMP TRIGGER changed_${table}_${change} AFTER ${change} ON ${table}
        BEGIN SELECT changed('${table}'); END`);
    }
  }

  return <Result>(of: readonly Table[], key: string, read: () => Result): Result => {
    // What a transaction has written may yet be undone.
    if (database.inTransaction) return read();
    // The first figure tells of writes by another service on the same file.
    const others = database.pragma("data_version", { simple: true });
    const state = [others, ...of.map((table) => changes.get(table))].join();
    const earlier = known.get(key);
    if (earlier?.state === state) return earlier.result as Result;
    const result = read();
    known.set(key, { state, result });
    return result;
  };
}
