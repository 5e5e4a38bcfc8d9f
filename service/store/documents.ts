import { randomUUID } from "node:crypto";
import { isDeepStrictEqual } from "node:util";
import { Refusal } from "../http/refusal";
import { keptLists } from "./keptLists";
import type { SchoolDatabase } from "./openDatabase";

/** One entry of a module's own collection. */
export interface Document<Data> {
  id: string;
  /** The user whose it is, or the document that it is a part of; `list` finds by it. */
  ownerId: string;
  version: number;
  createdAt: string;
  updatedAt: string;
  data: Data;
}

type DocumentRow = Omit<Document<unknown>, "data"> & {
  schoolId: string;
  collection: string;
  /** Still as the demo school wrote it. */
  demo: number;
  data: string;
};

/**
 * Collections of anything that is no school record: messages, preferences, boards. A module names
 * the shape of its collection once: `const clubs = store.collection<Club>("clubs")`.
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
      /** For those who come with a link and no school; the id is a random one. */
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
       * Adds what the demo school has written itself. What people have touched stays as they left
       * it; the answer is the document as it now stands.
       */
      addDemo(
        schoolId: string,
        document: Omit<Document<Data>, "version" | "updatedAt"> & { version?: number },
      ): Document<Data> {
        const touched = byId.get(schoolId, name, document.id);
        if (touched) return read(touched);
        return write(schoolId, { version: 1, updatedAt: document.createdAt, ...document }, 1);
      },
      /** Replaces the data; a `version` that is no longer the current one is refused. */
      update(schoolId: string, document: Document<Data>, data: Data, version = document.version) {
        if (version !== document.version) throw Refusal.stale();
        const updatedAt = new Date().toISOString();
        return write(schoolId, { ...document, version: version + 1, updatedAt, data });
      },
      /**
       * Saves the one document that a user has here, such as their preferences, over the revision
       * that they have read: 0 before the first. The answer to an earlier try may have been lost,
       * so the same content again is no conflict.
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
