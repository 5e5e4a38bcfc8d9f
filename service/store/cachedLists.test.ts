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
type Service = ReturnType<typeof openOn>;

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
  // All have the same time, so the order in which they were written decides.
  createdAt: "2026-12-10T08:00:00.000Z",
  archived: false,
  data: { value: "4" },
  ...change,
});
const save = ({ records }: Service, record: AnyRecord) => records.save(record, "Anna", "");

/** A school with some grades and notes. */
function newSchool(): string {
  const folder = mkdtempSync(join(tmpdir(), "school-"));
  folders.push(folder);
  const file = join(folder, "school.sqlite");
  const service = openOn(file);
  const about = { code: school, name: "Szkoła", accountType: "SCHOOL", settings: {} } as School;
  service.people.saveSchool({ ...about, id: school, version: 1, isTest: false });
  save(service, grade("first"));
  save(service, grade("second", { classId: "5b", studentId: "jan" }));
  save(service, grade("third", { classId: "", studentId: "jan" }));
  save(service, grade("fourth"));
  service.notes.add(school, "anna", "first", "first");
  service.notes.add(school, "jan", "second", "second");
  return file;
}

const everyList = ({ records, notes, plans }: Service) => [
  records.list(school, "grades"),
  records.list(school, "grades", "ola"),
  records.listOf(school, "grades", "pupil", ["ola", "jan"]),
  records.listOf(school, "grades", "class", ["", "5b", "5a"]),
  notes.list(school),
  notes.list(school, "jan"),
  plans.list(school, "jan"),
];

function rollBack(service: Service, work: () => void): void {
  const write = () =>
    service.write(() => {
      work();
      everyList(service);
      throw new Error("rolled back");
    });
  expect(write).toThrow("rolled back");
}

it.each<[string, (service: Service, other: Service) => void]>([
  ["a new record", (service) => save(service, grade("new", { classId: "5b" }))],
  ["a changed record", (service) => save(service, grade("second", { version: 2, data: {} }))],
  [
    "no archived record, but one that is restored",
    (service) => {
      save(service, grade("first", { version: 2, archived: true }));
      save(service, grade("fourth", { version: 2, archived: true }));
      everyList(service);
      save(service, grade("first", { version: 3 }));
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
    (service) => {
      save(service, grade("new"));
      rollBack(service, () => {
        save(service, grade("first", { version: 2, data: {} }));
        save(service, grade("rolled back"));
        service.notes.remove(school, "first");
      });
    },
  ],
  [
    "a write right after a rollback",
    (service) => {
      rollBack(service, () => save(service, grade("rolled back")));
      service.write(() => {
        save(service, grade("new", { studentId: "jan" }));
        everyList(service);
      });
    },
  ],
  ["a write by another server", (_service, other) => save(other, grade("new"))],
])("lists %s, exactly as a newly opened store", (_what, change) => {
  const file = newSchool();
  const service = openOn(file);
  everyList(service);
  change(service, openOn(file));
  expect(everyList(service)).toEqual(everyList(openOn(file)));
});

it("reads only the written rows again", () => {
  const service = openOn(newSchool());
  const list = () => service.records.list(school, "grades");
  const before = list();
  service.notes.add(school, "anna", "third");
  expect(list()).toBe(before);
  save(service, grade("third", { version: 2 }));
  const after = list();
  expect(after.map((record, index) => record === before[index])).toEqual([true, false, true, true]);
});
