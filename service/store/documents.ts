import { randomUUID } from "node:crypto";
import { isDeepStrictEqual } from "node:util";
import { Refusal } from "../http/refusal";
import { keptLists } from "./keptLists";
import type { SchoolDatabase } from "./openDatabase";

/** One entry of a collection. */
export interface Document<Data> {
  id: string;
  /** The user who owns it, or the document that it is a part of. `list` can filter by it. */
  ownerId: string;
  version: number;
  createdAt: string;
  updatedAt: string;
  data: Data;
}

type DocumentRow = Omit<Document<unknown>, "data"> & {
  schoolId: string;
  collection: string;
  /** 1 while it is as the demo school generated it. */
  demo: number;
  data: string;
};

/**
 * Collections of everything that is no school record: messages, preferences, boards. A module names
 * the type of its collection once: `const clubs = store.collection<Club>("clubs")`.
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

  // Each collection knows the shape of its own.
  // biome-ignore lint/suspicious/noExplicitAny: the caller of `collection` names it.
  const read = (row: DocumentRow): Document<any> => {
    const { id, ownerId, version, createdAt, updatedAt } = row;
    return { id, ownerId, version, createdAt, updatedAt, data: JSON.parse(row.data) };
  };
  const lists = keptLists(database, {
    table: "documents",
    choices: {
      school: { by: ["schoolId", "collection"], index: "documentsByOwner" },
      owner: { by: ["schoolId", "collection", "ownerId"], index: "documentsByOwner" },
    },
    read: (row: DocumentRow & { rowid: number }) => read(row),
  });

  return function collection<Data>(name: string) {
    const write = (schoolId: string, document: Document<Data>, demo = 0): Document<Data> => {
      const data = JSON.stringify(document.data);
      save.run({ ...document, schoolId, collection: name, demo, data });
      return document;
    };

    return {
      find(schoolId: string, id: string): Document<Data> | undefined {
        const row = byId.get(schoolId, name, id);
        return row && read(row);
      },
      /**
       * For visitors with a link, whose school is unknown. The id is random, so it can't be
       * guessed.
       */
      findAnywhere(id: string): Document<Data> | undefined {
        const row = anywhere.get(name, id);
        return row && read(row);
      },
      /** Newest first. */
      list: (schoolId: string, ownerId?: string): readonly Document<Data>[] =>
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
        document: Omit<Document<Data>, "version" | "updatedAt"> & { version?: number },
      ): Document<Data> {
        const touched = byId.get(schoolId, name, document.id);
        if (touched) return read(touched);
        return write(schoolId, { version: 1, updatedAt: document.createdAt, ...document }, 1);
      },
      /** Replaces the data. Rejects a `version` that is no longer the current one. */
      update(schoolId: string, document: Document<Data>, data: Data, version = document.version) {
        if (version !== document.version) throw Refusal.stale();
        const updatedAt = new Date().toISOString();
        return write(schoolId, { ...document, version: version + 1, updatedAt, data });
      },
      /**
       * Saves the only document that a user has in this collection, such as their preferences.
       * `revision` is the version that the user has seen, or 0 if there was none. Saving the same
       * content again is no conflict, since the response to an earlier try may have been lost.
       */
      saveOwn(
        schoolId: string,
        userId: string,
        data: Data,
        revision: number,
        conflict = Refusal.stale(),
      ): Document<Data> {
        const earlier = this.find(schoolId, userId);
        if (earlier && isDeepStrictEqual(earlier.data, data)) return earlier;
        if (revision !== (earlier?.version ?? 0)) throw conflict;
        return earlier
          ? this.update(schoolId, earlier, data)
          : this.add(schoolId, userId, data, userId);
      },
      remove: (schoolId: string, id: string) => remove.run(schoolId, name, id),
    };
  };
}
