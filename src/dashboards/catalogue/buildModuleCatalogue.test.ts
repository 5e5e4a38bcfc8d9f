/*
 * Checks which modules each role gets for given permissions, and in which order, by comparing the
 * ids joined into one string. A second test gives every role all record kinds to find duplicate
 * ids, then checks how kinds are assigned to groups.
 */
import { expect, it } from "vitest";
import { allRoles, type Role } from "../../core/school/roles";
import { recordKindKeys } from "../../journal/records/recordKindKeys";
import { buildModuleCatalogue } from "./buildModuleCatalogue";

/**
 * The modules without any condition, in catalogue order. The rows with "lessons" can't use this,
 * because "planner" then comes between "studio" and "ai".
 */
const idsForEveryone = "pomoc notifications studio ai messages profile subscription";

// Permissions are separated by spaces. "nieznany" is no record kind and must add nothing.
it.each<[Role, permissions: string, ids: string]>([
  [
    "STUDENT",
    "",
    `${idsForEveryone} classification practice gradebook progress quests safe school-years`,
  ],
  [
    "STUDENT",
    "lessons",
    "pomoc notifications studio planner ai messages profile subscription classification practice gradebook consultations progress quests safe school-years lessons",
  ],
  [
    "TEACHER",
    "materials nieznany",
    `${idsForEveryone} classification practice gradebook exams progress lab classes review reports school-years materials`,
  ],
  ["SUPER_ADMIN", "", `${idsForEveryone} platform organizations commerce`],
  ["DISTRICT_ADMIN", "", `${idsForEveryone} organizations`],
  ["INSTRUCTOR", "clubs", `${idsForEveryone} clubs`],
  [
    "COUNSELOR",
    "lessons",
    "pomoc notifications studio planner ai messages profile subscription consultations progress lessons",
  ],
])("lists the modules of a %s with the permissions [%s]", (role, permissions, ids) =>
  expect(
    buildModuleCatalogue(role, permissions.split(" "))
      .map(({ id }) => id)
      .join(" "),
  ).toBe(ids),
);

it("lists no module twice, and puts the record kinds into their groups", () => {
  for (const role of allRoles) {
    const ids = buildModuleCatalogue(role, recordKindKeys).map(({ id }) => id);
    expect(new Set(ids).size, role).toBe(ids.length);
  }
  const groupOf = new Map(
    buildModuleCatalogue("DIRECTOR", recordKindKeys).map(({ id, group }) => [id, group]),
  );
  // One id from each case: listed under AI and growth, listed under organisation, and in neither
  // list.
  expect(["materials", "duties", "notes"].map((id) => groupOf.get(id))).toEqual([
    "AI i rozwój",
    "Organizacja",
    "Społeczność",
  ]);
});
