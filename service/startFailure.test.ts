import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import Database from "libsql";
import { afterAll, expect, it } from "vitest";
import { startFailure } from "./startFailure";
import { openDatabase } from "./store/openDatabase";

const folder = mkdtempSync(join(tmpdir(), "vovazezozer-"));
afterAll(() => rmSync(folder, { recursive: true }));

const createDatabase = (sql: string) => (file: string) => {
  const database = new Database(file);
  database.exec(sql);
  database.close();
};

it.each([
  [
    "a file that is not a database",
    (file: string) => writeFileSync(file, "Zofia 5a"),
    /not a school/,
  ],
  ["another program's database", createDatabase("CREATE TABLE users (name)"), /not a school/],
  ["a database of a newer version", createDatabase("PRAGMA user_version = 99"), /newer version/],
  ["a folder in place of the file", (file: string) => mkdirSync(file), /cannot be written/],
])("explains why the server can't start with %s", (name, prepare, sentence) => {
  const file = join(folder, name);
  prepare(file);
  let failure: unknown;
  try {
    openDatabase(file);
  } catch (error) {
    failure = error;
  }
  expect(startFailure(failure, file, 5180)).toMatch(sentence);
});
