/*
 * Runs the store against real SQLite files in one temporary folder, which is deleted after the
 * last test, and checks what ends up on disk as well as what the API returns. Stored values are
 * read back in two ways: through the store, which decrypts them, and as raw bytes or through a
 * plain connection, which shows what was really written. The last test needs no file and inspects
 * query plans in memory.
 */
import { chmodSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, it, vi } from "vitest";
import { cacheUntilChanged } from "./cacheUntilChanged";
import { openDatabase } from "./openDatabase";
import { openStore } from "./openStore";
import { userStore } from "./users";
import { openVault } from "./vault";

const folder = mkdtempSync(join(tmpdir(), "vovazezozer-"));
afterAll(() => rmSync(folder, { recursive: true }));

it("lets no other user of the computer read its files, and encrypts stored requests and responses", () => {
  const file = join(folder, "school.sqlite");
  openStore(file).close();
  // The file mode that an earlier version used.
  chmodSync(file, 0o644);

  const store = openStore(file);
  const sent = { bodyHash: "hash-of-a-password", answer: '{"pin":"20262026"}' };
  const id = { userId: "user", address: "POST /users", requestId: "request" };
  store.operations.add({ ...id, ...sent, conversationId: "", createdAt: "2026-12-10" });
  expect(store.operations.find(id.userId, id.address, id.requestId)).toEqual(sent);

  // The store is still open here, so the list also covers the WAL files beside the database.
  const files = readdirSync(folder).map((name) => join(folder, name));
  // The mask drops the file type bits: 0o100600 becomes 0o600, printed as "600".
  expect(files.map((one) => (statSync(one).mode & 0o777).toString(8))).toEqual(
    files.map(() => "600"),
  );
  const content = files.map((one) => readFileSync(one, "latin1")).join();
  // The address is stored as plain text, so finding it proves that the search below would also
  // find an unencrypted secret.
  expect(content).toContain("POST /users");
  expect(content).not.toMatch(/hash-of-a-password|20262026/);
  store.close();
});

it("encrypts authenticator secrets, and still reads the unencrypted ones of earlier versions", () => {
  const file = join(folder, "authenticators.sqlite");
  const earlier = openDatabase(file);
  earlier.exec(`
    INSERT INTO schools (id, code, name, accountType, isTest, settings)
    VALUES ('school', 'SP1', 'SP 1', 'SCHOOL', 0, '{}');
    INSERT INTO users (id, schoolId, role, name, email, mfaSecret, createdAt)
    VALUES ('head', 'school', 'DIRECTOR', 'Ewa Lipa', 'ewa@sp1.example', 'GEZDGNBV', '')`);
  earlier.close();

  const secretIn = (store: ReturnType<typeof openStore>) => store.people.user("head")?.mfaSecret;
  const stored = () => {
    // A plain connection bypasses the vault and returns the column as stored.
    const database = openDatabase(file);
    const row = database.prepare<[], { mfaSecret: string }>("SELECT mfaSecret FROM users").get();
    database.close();
    return row?.mfaSecret;
  };
  const store = openStore(file);
  const head = store.people.user("head");
  expect(head?.mfaSecret).toBe("GEZDGNBV");
  if (head) store.people.saveUser(head);
  expect(secretIn(store)).toBe("GEZDGNBV");
  store.close();
  expect(stored()).toMatch(/^sealed:(?!.*GEZDGNBV)/);

  // Without the key, the user has to set up a new authenticator.
  rmSync(`${file}.key`);
  const moved = openStore(file);
  expect(secretIn(moved)).toBe("");
  moved.close();
});

it("leaves no deleted text in the file", () => {
  const file = join(folder, "deleted.sqlite");
  const database = openDatabase(file);
  const isInFile = () => {
    // Moves all changes from the WAL into the main file. Otherwise the search could miss the
    // inserted text, or still find it after the delete.
    database.exec("PRAGMA wal_checkpoint(TRUNCATE)");
    return readFileSync(file, "latin1").includes("Zofia");
  };
  database.exec("CREATE TABLE notes (text TEXT); INSERT INTO notes VALUES ('Zofia 5a')");
  expect(isInFile()).toBe(true);
  database.exec("DELETE FROM notes");
  expect(isInFile()).toBe(false);
  database.close();
});

it("finds an account by its e-mail address without reading all accounts", () => {
  const database = openDatabase(":memory:");
  // The spy must be in place before `userStore` prepares its statements. It still calls the real
  // function.
  const prepare = vi.spyOn(database, "prepare");
  userStore(database, cacheUntilChanged(database), openVault(":memory:"));
  const queries = prepare.mock.calls.map(([sql]) => sql).filter((sql) => sql.includes("email = ?"));
  const plans = queries.map((sql) =>
    database
      .prepare<[string, string], { detail: string }>(`EXPLAIN QUERY PLAN ${sql}`)
      .all("school", "ewa@sp1.example"),
  );
  // Expects exactly one such query with a single plan step. The index leaves out empty addresses,
  // so SQLite uses it only if the query's own conditions rule them out too.
  expect(plans).toMatchObject([[{ detail: expect.stringContaining("USING INDEX usersByEmail") }]]);
  database.close();
});
