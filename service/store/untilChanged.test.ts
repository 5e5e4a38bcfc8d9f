import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, expect, it } from "vitest";
import { openStore, type Store } from "./openStore";
import type { School } from "./users";

const school = "school";
const open: Store[] = [];
function openNotes(file: string) {
  const store = openStore(file);
  open.push(store);
  const about = { code: school, name: "Szkoła", accountType: "SCHOOL", settings: {} } as School;
  store.people.saveSchool({ ...about, id: school, version: 1, isTest: false });
  return { ...store, notes: store.collection<string>("notes") };
}

afterEach(() => {
  for (const store of open.splice(0)) store.close();
});

it("reads a list again only after its table has changed, by whomever", () => {
  const folder = mkdtempSync(join(tmpdir(), "school-"));
  try {
    const file = join(folder, "school.sqlite");
    const [{ notes }, other] = [openNotes(file), openNotes(file)];
    notes.add(school, "anna", "first");
    const shown = notes.list(school);
    expect(notes.list(school)).toBe(shown);

    other.notes.add(school, "anna", "second");
    expect(notes.list(school)).toHaveLength(2);
    notes.remove(school, shown[0]?.id ?? "");
    expect(notes.list(school).map(({ data }) => data)).toEqual(["second"]);
  } finally {
    rmSync(folder, { recursive: true });
  }
});

it("remembers nothing of a write that is undone", () => {
  const { notes, write } = openNotes(":memory:");
  expect(() =>
    write(() => {
      notes.add(school, "anna", "undone");
      expect(notes.list(school)).toHaveLength(1);
      throw new Error("undone");
    }),
  ).toThrow("undone");
  expect(notes.list(school)).toEqual([]);
});
