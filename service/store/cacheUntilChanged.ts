import type { SchoolDatabase } from "./openDatabase";

const tables = ["schools", "users", "classes", "memberships", "guardians"] as const;
type Table = (typeof tables)[number];

export type Remember = ReturnType<typeof cacheUntilChanged>;

/**
 * Caches a result under its key until a row of the given tables changes. All callers share the
 * result, so they must not change it.
 */
export function cacheUntilChanged(database: SchoolDatabase) {
  const known = new Map<string, { state: string; result: unknown }>();
  const counts = tables.map((table) => `0 AS ${table}`).join();
  database.exec(`CREATE TEMP TABLE changes AS SELECT ${counts}`);
  for (const table of tables) {
    for (const change of ["INSERT", "UPDATE", "DELETE"]) {
      database.exec(`
        CREATE TEMP TRIGGER changed_${table}_${change} AFTER ${change} ON ${table}
        BEGIN UPDATE changes SET ${table} = ${table} + 1; END`);
    }
  }
  // `others` changes when another process writes to the same file.
  const changes = database.prepare<[], Record<Table | "others", number>>(
    "SELECT data_version AS others, changes.* FROM pragma_data_version, changes",
  );

  return <Result>(of: readonly Table[], key: string, read: () => Result): Result => {
    const counted = changes.get();
    // A rollback also resets these counts, although results may have been read in between. So count
    // the rollbacks, too.
    const state = [
      database.undone(),
      counted?.others,
      ...of.map((table) => counted?.[table]),
    ].join();
    const earlier = known.get(key);
    if (earlier?.state === state) return earlier.result as Result;
    const result = read();
    known.set(key, { state, result });
    return result;
  };
}
