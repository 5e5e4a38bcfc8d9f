import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, expect, it } from "vitest";
import { openStore } from "./openStore";
import type { AnyRecord } from "./records";
import type { School } from "./users";

const school = "school";
const folders: string[] = [];
const open: { close: () => void }[] = [];

/** Opens the store on a file. Two stores can share one file. */
function openOn(file: string) {
  const store = openStore(file);
  open.push(store);
  return { ...store, notes: store.collection<string>("notes"), plans: store.collection("plans") };
}
type TestStore = ReturnType<typeof openOn>;

afterEach(() => {
  for (const store of open.splice(0)) store.close();
  for (const folder of folders.splice(0)) rmSync(folder, { recursive: true });
});

const grade = (id: string, change: Partial<AnyRecord> = {}): AnyRecord => ({
  id,
  schoolId: school,
  kind: "grades",
  classId: "5a",
  studentId: "ola",
  ownerId: "anna",
  status: "ACTIVE",
  version: 1,
  // All records have the same time, so lists sort them by the order of writing.
  createdAt: "2026-12-10T08:00:00.000Z",
  archived: false,
  data: { value: "4" },
  ...change,
});
const save = ({ records }: TestStore, record: AnyRecord) => records.save(record, "Anna", "");

/** Creates a database file with some grades and notes, and returns its path. */
function createSchoolFile(): string {
  const folder = mkdtempSync(join(tmpdir(), "school-"));
  folders.push(folder);
  const file = join(folder, "school.sqlite");
  const store = openOn(file);
  const about = { code: school, name: "Szkoła", accountType: "SCHOOL", settings: {} } as School;
  store.people.saveSchool({ ...about, id: school, version: 1, isTest: false });
  save(store, grade("first"));
  save(store, grade("second", { classId: "5b", studentId: "jan" }));
  save(store, grade("third", { classId: "", studentId: "jan" }));
  save(store, grade("fourth"));
  store.notes.add(school, "anna", "first", "first");
  store.notes.add(school, "jan", "second", "second");
  return file;
}

const everyList = ({ records, notes, plans }: TestStore) => [
  records.list(school, "grades"),
  records.list(school, "grades", "ola"),
  records.listOf(school, "grades", "pupil", ["ola", "jan"]),
  records.listOf(school, "grades", "class", ["", "5b", "5a"]),
  notes.list(school),
  notes.list(school, "jan"),
  plans.list(school, "jan"),
];

function rollBack(store: TestStore, work: () => void): void {
  const write = () =>
    store.write(() => {
      work();
      everyList(store);
      throw new Error("rolled back");
    });
  expect(write).toThrow("rolled back");
}

it.each<[string, (store: TestStore, other: TestStore) => void]>([
  ["a new record", (store) => save(store, grade("new", { classId: "5b" }))],
  ["a changed record", (store) => save(store, grade("second", { version: 2, data: {} }))],
  [
    "no archived record unless it was restored",
    (store) => {
      save(store, grade("first", { version: 2, archived: true }));
      save(store, grade("fourth", { version: 2, archived: true }));
      everyList(store);
      save(store, grade("first", { version: 3 }));
    },
  ],
  [
    "a document that reuses the row id of a removed one",
    ({ notes, plans }) => {
      notes.remove(school, "second");
      plans.add(school, "jan", {});
    },
  ],
  [
    "nothing of a rolled back write, even if its lists had been read",
    (store) => {
      save(store, grade("new"));
      rollBack(store, () => {
        save(store, grade("first", { version: 2, data: {} }));
        save(store, grade("rolled back"));
        store.notes.remove(school, "first");
      });
    },
  ],
  [
    "a write right after a rollback",
    (store) => {
      rollBack(store, () => save(store, grade("rolled back")));
      store.write(() => {
        save(store, grade("new", { studentId: "jan" }));
        everyList(store);
      });
    },
  ],
  ["a write by another server", (_store, other) => save(other, grade("new"))],
])("lists %s, exactly as a newly opened store", (_what, change) => {
  const file = createSchoolFile();
  const store = openOn(file);
  everyList(store);
  change(store, openOn(file));
  expect(everyList(store)).toEqual(everyList(openOn(file)));
});

it("reads only the written rows again", () => {
  const store = openOn(createSchoolFile());
  const list = () => store.records.list(school, "grades");
  const before = list();
  store.notes.add(school, "anna", "third");
  expect(list()).toBe(before);
  save(store, grade("third", { version: 2 }));
  const after = list();
  expect(after.map((record, index) => record === before[index])).toEqual([true, false, true, true]);
});
