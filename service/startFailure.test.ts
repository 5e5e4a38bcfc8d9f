import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import Database from "libsql";
import { afterAll, expect, it } from "vitest";
import { startFailure } from "./startFailure";
import { openDatabase } from "./store/openDatabase";

const folder = mkdtempSync(join(tmpdir(), "vovazezozer-"));
afterAll(() => rmSync(folder, { recursive: true }));

const leave = (sql: string) => (file: string) => {
  const database = new Database(file);
  database.exec(sql);
  database.close();
};

it.each([
  ["a file of something else", (file: string) => writeFileSync(file, "Zofia 5a"), /no school/],
  ["another program's database", leave("CREATE TABLE users (name)"), /no school/],
  ["a later version's school", leave("PRAGMA user_version = 99"), /newer version/],
  ["a folder", (file: string) => mkdirSync(file), /cannot be written/],
])("says in a sentence why %s is no school", (name, prepare, sentence) => {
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
