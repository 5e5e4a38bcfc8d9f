import type { SchoolDatabase } from "./openDatabase";

/** The columns that decide a row's place in a list. */
interface Place {
  rowid: number;
  createdAt: string;
}

interface Entry<Item> extends Place {
  item: Item;
}

interface KeptList<Item> {
  entries: readonly Entry<Item>[];
  items: readonly Item[];
  /** The ids of rows that were written after the list was read. */
  outdated: Set<number>;
}

/** A written row: its id, and the columns by which lists are filtered. */
type Written = Record<string, string> & { place: number };

interface Options<Name extends string, Row, Item> {
  table: "documents" | "records";
  /** SQL that limits all lists to some rows. */
  condition?: string;
  /** For each kind of list: the columns to filter by, and the index that finds the rows. */
  choices: Record<Name, { by: readonly string[]; index: string }>;
  read: (row: Row) => Item;
}

/**
 * Keeps lists of a table's rows in memory, newest first, and reads only those rows again that were
 * written since. All callers share a list, so they must not change it.
 */
export function keptLists<Name extends string, Row extends Place, Item>(
  database: SchoolDatabase,
  { table, condition = "true", choices, read }: Options<Name, Row, Item>,
) {
  const names = Object.keys(choices) as Name[];
  const columns = [...new Set(names.flatMap((name) => choices[name].by))];
  const noted = `written_${table}`;
  database.exec(`CREATE TEMP TABLE ${noted} (place, ${columns})`);
  for (const change of ["INSERT", "UPDATE", "DELETE"]) {
    // An update never changes the columns that lists are filtered by.
    const row = change === "DELETE" ? "OLD" : "NEW";
    database.exec(`
      CREATE TEMP TRIGGER ${noted}_${change} AFTER ${change} ON ${table} BEGIN
        INSERT INTO ${noted} VALUES (${["rowid", ...columns].map((name) => `${row}.${name}`)});
      END`);
  }
  const state = database.prepare<[], { others: number; isWritten: number }>(`
    SELECT data_version AS others, EXISTS (SELECT 1 FROM ${noted}) AS isWritten
    FROM pragma_data_version`);
  const allWritten = database.prepare<[], Written>(`SELECT * FROM ${noted}`);
  const forgetWritten = database.prepare<[]>(`DELETE FROM ${noted}`);

  const select = (name: Name, hint: string, which = "true") =>
    database.prepare<string[], Row>(`
      SELECT rowid, * FROM ${table} ${hint}
      WHERE ${choices[name].by.map((column) => `${column} = ?`).join(" AND ")}
        AND ${condition} AND ${which}
      ORDER BY createdAt DESC, rowid DESC`);
  const whole = byName((name) => select(name, `INDEXED BY ${choices[name].index}`));
  const some = byName((name) =>
    select(name, "NOT INDEXED", "rowid IN (SELECT value FROM json_each(?))"),
  );
  function byName<Value>(make: (name: Name) => Value) {
    return Object.fromEntries(names.map((name) => [name, make(name)])) as Record<Name, Value>;
  }

  const lists = new Map<string, KeptList<Item>>();
  /** Each row is parsed only once, even if several lists contain it. */
  const entries = new Map<number, Entry<Item>>();
  let others = 0;
  let undone = 0;
  /**
   * Rows that the current transaction has written and lists have already read. If it is undone,
   * these rows must be read again.
   */
  const unsure: Written[][] = [];

  const keyOf = (name: Name, values: readonly string[]) => [name, ...values].join(" ");

  function entryOf(row: Row): Entry<Item> {
    const { rowid, createdAt } = row;
    const entry = entries.get(rowid) ?? { rowid, createdAt, item: read(row) };
    entries.set(rowid, entry);
    return entry;
  }

  function markOutdated(rows: readonly Written[]): void {
    for (const row of rows) {
      entries.delete(row.place);
      for (const name of names) {
        const values = choices[name].by.map((column) => row[column] ?? "");
        lists.get(keyOf(name, values))?.outdated.add(row.place);
      }
    }
  }

  function noticeChanges(): void {
    const now = state.get();
    if (now && now.others !== others) {
      // Another process has written to the same file.
      others = now.others;
      lists.clear();
      entries.clear();
    }
    if (undone !== database.undone()) {
      undone = database.undone();
      unsure.forEach(markOutdated);
      unsure.length = 0;
    }
    if (!database.isWriting()) unsure.length = 0;
    if (!now?.isWritten) return;
    const rows = allWritten.all();
    markOutdated(rows);
    if (database.isWriting()) unsure.push(rows);
    forgetWritten.run();
  }

  function keep(name: Name, values: readonly string[]): KeptList<Item> {
    const key = keyOf(name, values);
    const earlier = lists.get(key);
    if (earlier?.outdated.size === 0) return earlier;
    let current: readonly Entry<Item>[];
    if (earlier) {
      const { outdated } = earlier;
      const again = some[name].all(...values, JSON.stringify([...outdated]));
      current = [
        ...earlier.entries.filter(({ rowid }) => !outdated.has(rowid)),
        ...again.map(entryOf),
      ].sort(newestFirst);
    } else current = whole[name].all(...values).map(entryOf);
    const list = { entries: current, items: current.map(itemOf), outdated: new Set<number>() };
    lists.set(key, list);
    return list;
  }

  /** Returns the rows with the given values. Several sets of values give one merged list. */
  return (name: Name, ...choices: readonly (readonly string[])[]): readonly Item[] => {
    noticeChanges();
    const found = choices.map((values) => keep(name, values));
    if (found.length === 1 && found[0]) return found[0].items;
    return found
      .flatMap((list) => list.entries)
      .sort(newestFirst)
      .map(itemOf);
  };
}

const itemOf = <Item>({ item }: Entry<Item>): Item => item;

/** Many rows can have the same time. Then the one written later comes first. */
function newestFirst(one: Place, other: Place): number {
  if (one.createdAt === other.createdAt) return other.rowid - one.rowid;
  return one.createdAt < other.createdAt ? 1 : -1;
}
