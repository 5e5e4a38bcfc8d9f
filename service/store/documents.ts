import { randomUUID } from "node:crypto";
import { isDeepStrictEqual } from "node:util";
import { Refusal } from "../http/refusal";
import { cachedLists } from "./cachedLists";
import type { SchoolDatabase } from "./openDatabase";

/** One entry of a collection, stored as JSON. */
export interface StoredDocument<Data> {
  id: string;
  /** The id of the user who owns the document, or of the document that contains it. */
  ownerId: string;
  version: number;
  createdAt: string;
  updatedAt: string;
  data: Data;
}

type DocumentRow = Omit<StoredDocument<unknown>, "data"> & {
  schoolId: string;
  collection: string;
  /** 1 until a user changes a generated document of the demo school. */
  demo: number;
  data: string;
};

/**
 * Collections of JSON documents, for everything that isn't a school record: messages, preferences,
 * boards. A module names its collection and the type once, such as
 * `const clubsIn = (store: Store) => store.collection<Club>("clubs")`.
 */
export function documentStore(database: SchoolDatabase) {
  const byId = database.prepare<[string, string, string], DocumentRow>(
    "SELECT * FROM documents WHERE schoolId = ? AND collection = ? AND id = ?",
  );
  const anywhere = database.prepare<[string, string], DocumentRow>(
    "SELECT * FROM documents WHERE collection = ? AND id = ?",
  );
  const save = database.prepare<DocumentRow>(`
    INSERT INTO documents (schoolId, collection, id, ownerId, version, createdAt, updatedAt,
      demo, data)
    VALUES (@schoolId, @collection, @id, @ownerId, @version, @createdAt, @updatedAt, @demo, @data)
    ON CONFLICT (schoolId, collection, id) DO UPDATE SET version = @version,
      updatedAt = @updatedAt, demo = @demo, data = @data`);
  const remove = database.prepare<[string, string, string]>(
    "DELETE FROM documents WHERE schoolId = ? AND collection = ? AND id = ?",
  );

  // biome-ignore lint/suspicious/noExplicitAny: the caller of `collection` names the type.
  const read = (row: DocumentRow): StoredDocument<any> => {
    const { id, ownerId, version, createdAt, updatedAt } = row;
    return { id, ownerId, version, createdAt, updatedAt, data: JSON.parse(row.data) };
  };
  const lists = cachedLists(database, {
    table: "documents",
    filters: {
      school: { columns: ["schoolId", "collection"], index: "documentsByOwner" },
      owner: { columns: ["schoolId", "collection", "ownerId"], index: "documentsByOwner" },
    },
    read: (row: DocumentRow & { rowid: number }) => read(row),
  });

  return function collection<Data>(name: string) {
    const write = (
      schoolId: string,
      document: StoredDocument<Data>,
      demo = 0,
    ): StoredDocument<Data> => {
      const data = JSON.stringify(document.data);
      save.run({ ...document, schoolId, collection: name, demo, data });
      return document;
    };

    return {
      find(schoolId: string, id: string): StoredDocument<Data> | undefined {
        const row = byId.get(schoolId, name, id);
        return row && read(row);
      },
      /**
       * For visitors with a link, whose school is unknown. The id is random, so it can't be
       * guessed.
       */
      findAnywhere(id: string): StoredDocument<Data> | undefined {
        const row = anywhere.get(name, id);
        return row && read(row);
      },
      /** Newest first. */
      list: (schoolId: string, ownerId?: string): readonly StoredDocument<Data>[] =>
        ownerId === undefined
          ? lists("school", [schoolId, name])
          : lists("owner", [schoolId, name, ownerId]),
      add(schoolId: string, ownerId: string, data: Data, id: string = randomUUID()) {
        const createdAt = new Date().toISOString();
        return write(schoolId, {
          id,
          ownerId,
          version: 1,
          createdAt,
          updatedAt: createdAt,
          data,
        });
      },
      /**
       * Adds a generated document of the demo school. If it exists, it stays as it is, since a user
       * may have changed it. Returns the stored document.
       */
      addDemo(
        schoolId: string,
        document: Omit<StoredDocument<Data>, "version" | "updatedAt"> & { version?: number },
      ): StoredDocument<Data> {
        const existing = byId.get(schoolId, name, document.id);
        if (existing) return read(existing);
        return write(schoolId, { version: 1, updatedAt: document.createdAt, ...document }, 1);
      },
      /** Replaces the data. Rejects a `version` that is no longer the current one. */
      update(
        schoolId: string,
        document: StoredDocument<Data>,
        data: Data,
        version = document.version,
      ) {
        if (version !== document.version) throw Refusal.stale();
        const updatedAt = new Date().toISOString();
        return write(schoolId, { ...document, version: version + 1, updatedAt, data });
      },
      /**
       * Saves the only document that a user has in this collection, such as their preferences.
       * `seenVersion` is the version that the user has seen, or 0 if there was none. Saving the
       * same content again isn't a conflict, since the response to an earlier try may have been
       * lost.
       */
      saveOwn(
        schoolId: string,
        userId: string,
        data: Data,
        seenVersion: number,
        conflict = Refusal.stale(),
      ): StoredDocument<Data> {
        const earlier = this.find(schoolId, userId);
        if (earlier && isDeepStrictEqual(earlier.data, data)) return earlier;
        if (seenVersion !== (earlier?.version ?? 0)) throw conflict;
        return earlier
          ? this.update(schoolId, earlier, data)
          : this.add(schoolId, userId, data, userId);
      },
      remove: (schoolId: string, id: string) => remove.run(schoolId, name, id),
    };
  };
}
