import { expect, it } from "vitest";
import type { Role } from "../../core/school/roles";
import { buildModuleCatalogue } from "../catalogue/buildModuleCatalogue";
import { findModules } from "./findModules";
import { findShortcuts } from "./findShortcuts";

it.each<[what: string, Role, permissions: string, favorites: string, shortcuts: string]>([
  ["a teacher without a timetable", "TEACHER", "", "", "lab review studio"],
  ["a parent without assignments", "PARENT", "", "", "gradebook messages studio"],
  ["a pupil", "STUDENT", "assignments", "", "practice quests studio assignments"],
  ["a counsellor", "COUNSELOR", "", "", "studio messages profile subscription"],
  ["a head", "DIRECTOR", "lessons", "", "lab planner review studio"],
  [
    "a parent with pins, in the order of pinning",
    "PARENT",
    "",
    "messages gone ai gradebook",
    "messages ai gradebook",
  ],
  ["a parent whose only pin no longer exists", "PARENT", "", "gone", ""],
])("finds the shortcuts of %s", (_what, role, permissions, favorites, shortcuts) => {
  const modules = buildModuleCatalogue(role, permissions.split(" "));
  const pins = favorites.split(" ").filter(Boolean);
  expect(
    findShortcuts(role, pins, modules)
      .map(({ id }) => id)
      .join(" "),
  ).toBe(shortcuts);
});

const asWritten = (polish: string) => polish;

it("filters the modules and keeps their order", () => {
  const modules = buildModuleCatalogue("TEACHER", ["assignments"]);
  const find = (filters: Partial<Parameters<typeof findModules>[1]>) =>
    findModules(modules, { query: "", group: "all", ...filters }, asWritten).map(({ id }) => id);

  expect(find({})).toHaveLength(modules.length);
  expect(find({ query: "zadania" })).toEqual(["progress", "assignments"]);
  expect(find({ query: "zadania", group: "AI i rozwój" })).toEqual(["assignments"]);
  expect(find({ pins: ["messages", "gone", "ai"] })).toEqual(["ai", "messages"]);
  expect(find({ pins: [] })).toEqual([]);
});
