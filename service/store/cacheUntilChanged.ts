import type { SchoolDatabase } from "./openDatabase";

const tables = ["schools", "users", "classes", "memberships", "guardians"] as const;
type Table = (typeof tables)[number];

export type CachedRead = ReturnType<typeof cacheUntilChanged>;

/**
 * Returns a function that reads from the database and caches the result under a key, until a row of
 * the tables passed to it changes. All callers share the result, so they must not change it.
 */
export function cacheUntilChanged(database: SchoolDatabase) {
  const results = new Map<string, { state: string; result: unknown }>();
  const zeroCounts = tables.map((table) => `0 AS ${table}`).join();
  database.exec(`CREATE TEMP TABLE changes AS SELECT ${zeroCounts}`);
  for (const table of tables) {
    for (const change of ["INSERT", "UPDATE", "DELETE"]) {
      database.exec(`
        CREATE TEMP TRIGGER changed_${table}_${change} AFTER ${change} ON ${table}
        BEGIN UPDATE changes SET ${table} = ${table} + 1; END`);
    }
  }
  // SQLite changes `data_version` when another connection writes to the same file.
  const changes = database.prepare<[], Record<Table | "dataVersion", number>>(
    "SELECT data_version AS dataVersion, changes.* FROM pragma_data_version, changes",
  );

  /** The keys of results that a transaction has cached, which may be rolled back. */
  const uncommitted = new Set<string>();
  let rollbacks = 0;

  return <Result>(usedTables: readonly Table[], key: string, read: () => Result): Result => {
    if (rollbacks !== database.rollbacks()) {
      rollbacks = database.rollbacks();
      // A rollback also resets the counts, so a later change could reach the same ones again.
      for (const one of uncommitted) results.delete(one);
      uncommitted.clear();
    } else if (!database.isInTransaction()) uncommitted.clear();
    const changeCounts = changes.get();
    const state = [
      changeCounts?.dataVersion,
      ...usedTables.map((table) => changeCounts?.[table]),
    ].join();
    const earlier = results.get(key);
    if (earlier?.state === state) return earlier.result as Result;
    const result = read();
    results.set(key, { state, result });
    if (database.isInTransaction()) uncommitted.add(key);
    return result;
  };
}
