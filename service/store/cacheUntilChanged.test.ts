import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, expect, it } from "vitest";
import { openStore, type Store } from "./openStore";
import type { School, User } from "./users";

const school = "school";
const open: Store[] = [];
function openPeople(file: string) {
  const store = openStore(file);
  open.push(store);
  const about = { code: school, name: "Szkoła", accountType: "SCHOOL", settings: {} } as School;
  store.people.saveSchool({ ...about, id: school, version: 1, isTest: false });
  const add = (name: string) => {
    const hashes = { passwordHash: "", pinHash: "", mfaSecret: "", mfaStep: 0, mfaRequired: false };
    const user = { id: name, schoolId: school, role: "PARENT", name, email: "", createdAt: "" };
    store.people.saveUser({ ...user, ...hashes, active: true, profile: {} } as User);
  };
  return { write: store.write, add, list: () => store.people.usersOf(school) };
}

afterEach(() => {
  for (const store of open.splice(0)) store.close();
});

it("reads users again only after a write, also by another connection", () => {
  const folder = mkdtempSync(join(tmpdir(), "school-"));
  try {
    const file = join(folder, "school.sqlite");
    const [people, other] = [openPeople(file), openPeople(file)];
    people.add("Anna");
    const shown = people.list();
    expect(people.list()).toBe(shown);

    other.add("Jan");
    expect(people.list().map(({ name }) => name)).toEqual(["Anna", "Jan"]);
  } finally {
    rmSync(folder, { recursive: true });
  }
});

it("reads classes again only after a class or the school's current year has changed", () => {
  const store = openStore(":memory:");
  open.push(store);
  const { people } = store;
  const startYear = (year: string) => {
    const about = { code: school, name: "Szkoła", accountType: "SCHOOL", settings: { year } };
    people.saveSchool({ ...about, id: school, version: 1, isTest: false } as School);
  };
  const add = (id: string, year: string) =>
    people.saveClass({ id, schoolId: school, name: id, grade: 5, teacherId: "", year });
  const ids = () => people.classesOf(school).map(({ id }) => id);
  startYear("2026/2027");
  add("5a", "2026/2027");
  const shown = people.classesOf(school);
  expect(people.classesOf(school)).toBe(shown);

  add("6a", "2027/2028");
  expect(ids()).toEqual(["5a", "6a"]);
  startYear("2027/2028");
  expect(ids(), "the current year's classes come first").toEqual(["6a", "5a"]);
});

it("forgets after a rollback only what was read within it", () => {
  const { add, list, write } = openPeople(":memory:");
  const failAfter = (work: () => void) =>
    expect(() =>
      write(() => {
        work();
        throw new Error("rolled back");
      }),
    ).toThrow("rolled back");
  add("Jan");
  const shown = list();
  failAfter(() => expect(list()).toBe(shown));
  expect(list()).toBe(shown);

  failAfter(() => {
    add("Anna");
    expect(list()).toHaveLength(2);
  });
  // The next write reaches the same count of changes as the one that was rolled back.
  add("Ewa");
  expect(list().map(({ name }) => name)).toEqual(["Jan", "Ewa"]);
});
