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
