import { cachedLists } from "./cachedLists";
import type { SchoolDatabase } from "./openDatabase";

/**
 * The data of each record kind, by the kind's name. It is empty here because the store must not
 * depend on the journal: `service/journal/records/storedKinds.ts` adds all kinds to this interface.
 */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be extended in another file.
export interface StoredDataByKind {}

export type StoredKind = keyof StoredDataByKind;
export type StoredData<Kind extends StoredKind> = StoredDataByKind[Kind];

/** A record of any kind, for code that doesn't depend on the kind. */
export interface AnyRecord {
  id: string;
  schoolId: string;
  kind: StoredKind;
  /** Empty if the record belongs to no class. */
  classId: string;
  /** Empty if the record is about no pupil. */
  studentId: string;
  /** The user who created the record. */
  ownerId: string;
  status: string;
  /** Every change increases it. */
  version: number;
  createdAt: string;
  archived: boolean;
  data: object;
}

export interface StoredRecord<Kind extends StoredKind = StoredKind> extends AnyRecord {
  kind: Kind;
  data: StoredData<Kind>;
}

/** Narrows a record's type to one kind. */
export const isKind = <Kind extends StoredKind>(
  record: StoredRecord,
  kind: Kind,
): record is StoredRecord<Kind> => record.kind === kind;

export interface Revision {
  recordId: string;
  version: number;
  actor: string;
  reason: string;
  createdAt: string;
  status: string;
  data: StoredData<StoredKind>;
}

type RecordRow = Omit<AnyRecord, "archived" | "data"> & {
  archived: number;
  /** 1 until a user changes a generated record of the demo school. */
  demo: number;
  data: string;
};
type RevisionRow = Omit<Revision, "data"> & { data: string };

/** How many records of one kind a user created on one day. */
export interface DailyRecordCount {
  ownerId: string;
  day: string;
  kind: StoredKind;
  count: number;
}

/** How many records are read at once where a class may have tens of thousands. */
const PART = 500;

export type RecordStore = ReturnType<typeof recordStore>;

/** The school records of every kind, with their histories. */
export function recordStore(database: SchoolDatabase) {
  const byId = database.prepare<[string, string], RecordRow>(
    "SELECT * FROM records WHERE schoolId = ? AND id = ?",
  );
  const archived = database.prepare<[string, string], RecordRow>(`
    SELECT * FROM records WHERE schoolId = ? AND kind = ? AND archived = 1
    ORDER BY createdAt DESC, rowid DESC`);
  const nextOfClass = database.prepare<
    [string, string, string, string, number],
    RecordRow & { rowid: number }
  >(`
    SELECT rowid, * FROM records INDEXED BY recordsByClass
    WHERE schoolId = ? AND kind = ? AND classId = ? AND (createdAt, rowid) > (?, ?)
    ORDER BY createdAt, rowid LIMIT ${PART}`);
  const save = database.prepare<RecordRow>(`
    INSERT INTO records (id, schoolId, kind, classId, studentId, ownerId, status, version,
      createdAt, archived, demo, data)
    VALUES (@id, @schoolId, @kind, @classId, @studentId, @ownerId, @status, @version, @createdAt,
      @archived, @demo, @data)
    ON CONFLICT (id) DO UPDATE SET status = @status, version = @version, archived = @archived,
      demo = @demo, data = @data`);
  const addRevision = database.prepare<RevisionRow>(`
    INSERT INTO revisions (recordId, version, actor, reason, createdAt, status, data)
    VALUES (@recordId, @version, @actor, @reason, @createdAt, @status, @data)`);
  const createdPerDay = database.prepare<[string, string], DailyRecordCount>(`
    SELECT ownerId, substr(createdAt, 1, 10) AS day, kind, COUNT(*) AS count FROM records
    WHERE schoolId = ? AND createdAt >= ? GROUP BY 1, 2, 3`);
  const history = database.prepare<[string], RevisionRow>(
    "SELECT * FROM revisions WHERE recordId = ? ORDER BY version DESC",
  );

  function write(record: AnyRecord, demo: number, revision: Omit<RevisionRow, "data">) {
    const data = JSON.stringify(record.data);
    save.run({ ...record, archived: Number(record.archived), demo, data });
    addRevision.run({ ...revision, data });
  }

  const read = ({ demo: _, ...row }: RecordRow): StoredRecord => ({
    ...row,
    archived: row.archived === 1,
    data: JSON.parse(row.data),
  });

  const lists = cachedLists(database, {
    table: "records",
    condition: "archived = 0",
    filters: {
      school: { columns: ["schoolId", "kind"], index: "recordsByKind" },
      pupil: { columns: ["schoolId", "kind", "studentId"], index: "recordsByPupil" },
      class: { columns: ["schoolId", "kind", "classId"], index: "recordsByClass" },
    },
    read: ({ rowid: _, ...row }: RecordRow & { rowid: number }) => read(row),
  });

  return {
    find(schoolId: string, id: string): StoredRecord | undefined {
      const row = byId.get(schoolId, id);
      return row && read(row);
    },
    /**
     * All records of a kind that a class has ever had, oldest first, including archived ones. They
     * come in parts, so that the caller can handle other requests in between. An empty id finds the
     * records that belong to no class.
     */
    *partsWithArchived(
      schoolId: string,
      kind: StoredKind,
      classId: string,
    ): Generator<StoredRecord[]> {
      let last = { createdAt: "", rowid: 0 };
      while (true) {
        const rows = nextOfClass.all(schoolId, kind, classId, last.createdAt, last.rowid);
        if (rows.length) yield rows.map(({ rowid: _, ...row }) => read(row));
        if (rows.length < PART) return;
        last = rows.at(-1) ?? last;
      }
    },
    /** Newest first, without archived records. */
    list: <Kind extends StoredKind>(schoolId: string, kind: Kind, studentId?: string) =>
      (studentId === undefined
        ? lists("school", [schoolId, kind])
        : lists("pupil", [schoolId, kind, studentId])) as readonly StoredRecord<Kind>[],
    /**
     * Lists the records of several pupils or classes, newest first, without archived records. An
     * empty id finds the records that belong to no pupil or class.
     */
    listOf: <Kind extends StoredKind>(
      schoolId: string,
      kind: Kind,
      group: "pupil" | "class",
      ids: readonly string[],
    ) => lists(group, ...ids.map((id) => [schoolId, kind, id])) as readonly StoredRecord<Kind>[],
    /** Only archived records, newest first. */
    listArchived: <Kind extends StoredKind>(
      schoolId: string,
      kind: Kind,
    ): readonly StoredRecord<Kind>[] =>
      archived
        .all(schoolId, kind)
        .map((row) => ({ ...row, kind, archived: true, data: JSON.parse(row.data) })),
    /** Saves the record and adds its new state to its history. */
    save(record: AnyRecord, actor: string, reason: string) {
      const { id: recordId, version, status } = record;
      const createdAt = new Date().toISOString();
      write(record, 0, { recordId, version, status, actor, reason, createdAt });
    },
    /** Counts the records that each user has created since this day, inclusive. */
    countCreatedPerDay: (schoolId: string, day: string): DailyRecordCount[] =>
      createdPerDay.all(schoolId, day),
    history: (id: string): Revision[] =>
      history.all(id).map((row) => ({ ...row, data: JSON.parse(row.data) })),
    /** For generated records of the demo school, whose histories have dates in the past. */
    write,
  };
}
