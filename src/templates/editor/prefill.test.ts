import { expect, it } from "vitest";
import type { Bootstrap } from "../../core/school/bootstrap";
import type { Role } from "../../core/school/roles";
import { prefillSources, suggestedNames } from "./prefill";

const school = (role: Role, more: Partial<Bootstrap> = {}): Bootstrap => ({
  user: {
    id: "me",
    role,
    name: "Anna Nowak · TEST",
    avatar: "",
    classIds: ["b"],
    platformScope: "",
  },
  school: { name: "SP 1 · TEST", code: "", isTest: true, settings: { year: "" } },
  entitlements: { accountType: "SCHOOL", isOwner: false },
  permissions: [],
  notifications: [],
  classes: [
    { id: "a", name: "1a", grade: 1, teacherId: "me" },
    { id: "b", name: "2b", grade: 2, teacherId: "other" },
  ],
  students: [],
  children: [],
  staff: [],
  ai: { configured: false },
  version: "",
  ...more,
});

const child = { id: "1", name: "Łucja Nowak · TEST", classIds: ["b", "a"] };
const sibling = { id: "2", name: "Iga Nowak", classIds: ["a"] };

it.each([
  ["a parent of one child", school("PARENT", { children: [child] }), "Anna Nowak||2b|Łucja Nowak"],
  ["a parent of two children", school("PARENT", { children: [child, sibling] }), "Anna Nowak|||"],
  ["a pupil", school("STUDENT"), "||2b|Anna Nowak"],
  ["the tutor of one class", school("TEACHER"), "|Anna Nowak|1a|"],
  [
    "the tutor of two classes",
    school("TEACHER", {
      classes: school("TEACHER").classes.map((one) => ({ ...one, teacherId: "me" })),
    }),
    "|Anna Nowak||",
  ],
  [
    "a child of an unknown class",
    school("PARENT", { classes: [], children: [child] }),
    "Anna Nowak|||Łucja Nowak",
  ],
])("fills in the names and the class of %s", (_who, b, known) => {
  const { school, parentName, staffName, className, studentName } = prefillSources(b);
  expect([parentName, staffName, className, studentName].join("|")).toBe(known);
  expect(school).toBe("SP 1");
});

it.each([
  ["2026-08-31", "2025/2026"],
  ["2026-09-01", "2026/2027"],
])("on %s, fills in the school year %s", (today, year) =>
  expect(prefillSources(school("TEACHER"), today).schoolYear).toBe(year),
);

it("suggests each name once, in Polish alphabetical order", () => {
  const twins = [child, sibling, { ...child, id: "3" }];
  expect(suggestedNames(school("PARENT", { children: twins }))).toEqual([
    "Iga Nowak",
    "Łucja Nowak",
  ]);
  expect(suggestedNames(school("TEACHER", { children: twins }))).toEqual([]);
});
