import type { SchoolDatabase } from "./openDatabase";

/** The columns that lists are sorted by. */
interface SortKey {
  rowid: number;
  createdAt: string;
}

interface Entry<Item> extends SortKey {
  item: Item;
}

interface CachedList<Item> {
  entries: readonly Entry<Item>[];
  items: readonly Item[];
  /** The `rowid` of each row that was written after the list was read. */
  outdated: Set<number>;
}

/** A written row: its `rowid`, and the columns that lists are filtered by. */
type WrittenRow = Record<string, string> & { writtenId: number };

interface Options<Name extends string, Row, Item> {
  table: "documents" | "records";
  /** SQL that excludes some rows from all lists. */
  condition?: string;
  /** For each kind of list: the columns to filter by, and the index that finds the rows. */
  filters: Record<Name, { columns: readonly string[]; index: string }>;
  read: (row: Row) => Item;
}

/**
 * Caches lists of a table's rows, newest first. After a write, only the written rows are read
 * again. All callers share a list, so they must not change it.
 */
export function cachedLists<Name extends string, Row extends SortKey, Item>(
  database: SchoolDatabase,
  { table, condition = "true", filters, read }: Options<Name, Row, Item>,
) {
  const names = Object.keys(filters) as Name[];
  const columns = [...new Set(names.flatMap((name) => filters[name].columns))];
  // Triggers note here which rows are written.
  const written = `written_${table}`;
  database.exec(`CREATE TEMP TABLE ${written} (writtenId, ${columns})`);
  for (const change of ["INSERT", "UPDATE", "DELETE"]) {
    // An update never changes the columns that lists are filtered by.
    const row = change === "DELETE" ? "OLD" : "NEW";
    database.exec(`
      CREATE TEMP TRIGGER ${written}_${change} AFTER ${change} ON ${table} BEGIN
        INSERT INTO ${written} VALUES (${["rowid", ...columns].map((name) => `${row}.${name}`)});
      END`);
  }
  const state = database.prepare<[], { dataVersion: number; hasWritten: number }>(`
    SELECT data_version AS dataVersion, EXISTS (SELECT 1 FROM ${written}) AS hasWritten
    FROM pragma_data_version`);
  const allWritten = database.prepare<[], WrittenRow>(`SELECT * FROM ${written}`);
  const deleteWritten = database.prepare<[]>(`DELETE FROM ${written}`);

  const select = (name: Name, indexHint: string, rowCondition = "true") =>
    database.prepare<string[], Row>(`
      SELECT rowid, * FROM ${table} ${indexHint}
      WHERE ${filters[name].columns.map((column) => `${column} = ?`).join(" AND ")}
        AND ${condition} AND ${rowCondition}
      ORDER BY createdAt DESC, rowid DESC`);
  const selectAll = byName((name) => select(name, `INDEXED BY ${filters[name].index}`));
  const selectSome = byName((name) =>
    select(name, "NOT INDEXED", "rowid IN (SELECT value FROM json_each(?))"),
  );
  function byName<Value>(make: (name: Name) => Value) {
    return Object.fromEntries(names.map((name) => [name, make(name)])) as Record<Name, Value>;
  }

  const lists = new Map<string, CachedList<Item>>();
  /** Each row is parsed only once, even if several lists contain it. */
  const entries = new Map<number, Entry<Item>>();
  let dataVersion = 0;
  let rollbacks = 0;
  /**
   * Rows that the current transaction has written, and that cached lists may already contain. After
   * a rollback, these rows must be read again.
   */
  const uncommitted: WrittenRow[][] = [];

  const keyOf = (name: Name, values: readonly string[]) => [name, ...values].join(" ");

  function entryOf(row: Row): Entry<Item> {
    const { rowid, createdAt } = row;
    const entry = entries.get(rowid) ?? { rowid, createdAt, item: read(row) };
    entries.set(rowid, entry);
    return entry;
  }

  function markOutdated(rows: readonly WrittenRow[]): void {
    for (const row of rows) {
      entries.delete(row.writtenId);
      for (const name of names) {
        const values = filters[name].columns.map((column) => row[column] ?? "");
        lists.get(keyOf(name, values))?.outdated.add(row.writtenId);
      }
    }
  }

  function checkForChanges(): void {
    const now = state.get();
    // SQLite changes this number when another connection has written to the same file.
    if (now && now.dataVersion !== dataVersion) {
      dataVersion = now.dataVersion;
      lists.clear();
      entries.clear();
    }
    if (rollbacks !== database.rollbacks()) {
      rollbacks = database.rollbacks();
      uncommitted.forEach(markOutdated);
      uncommitted.length = 0;
    }
    if (!database.isInTransaction()) uncommitted.length = 0;
    if (!now?.hasWritten) return;
    const rows = allWritten.all();
    markOutdated(rows);
    if (database.isInTransaction()) uncommitted.push(rows);
    deleteWritten.run();
  }

  function currentList(name: Name, values: readonly string[]): CachedList<Item> {
    const key = keyOf(name, values);
    const earlier = lists.get(key);
    if (earlier?.outdated.size === 0) return earlier;
    let current: readonly Entry<Item>[];
    if (earlier) {
      const { outdated } = earlier;
      const reread = selectSome[name].all(...values, JSON.stringify([...outdated]));
      current = [
        ...earlier.entries.filter(({ rowid }) => !outdated.has(rowid)),
        ...reread.map(entryOf),
      ].sort(newestFirst);
    } else current = selectAll[name].all(...values).map(entryOf);
    const list = { entries: current, items: current.map(itemOf), outdated: new Set<number>() };
    lists.set(key, list);
    return list;
  }

  /** Returns the rows with the given values. Several sets of values give one merged list. */
  return (name: Name, ...valueSets: readonly (readonly string[])[]): readonly Item[] => {
    checkForChanges();
    const found = valueSets.map((values) => currentList(name, values));
    if (found.length === 1 && found[0]) return found[0].items;
    return found
      .flatMap((list) => list.entries)
      .sort(newestFirst)
      .map(itemOf);
  };
}

const itemOf = <Item>({ item }: Entry<Item>): Item => item;

/** Many rows can have the same time. Then the one written later comes first. */
function newestFirst(one: SortKey, other: SortKey): number {
  if (one.createdAt === other.createdAt) return other.rowid - one.rowid;
  return one.createdAt < other.createdAt ? 1 : -1;
}
