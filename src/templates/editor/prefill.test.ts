import { expect, it } from "vitest";
import type { Bootstrap } from "../../core/school/bootstrap";
import type { Role } from "../../core/school/roles";
import { prefillSources, suggestedNames, valuesForPupil } from "./prefill";

const bootstrapOf = (role: Role, more: Partial<Bootstrap> = {}): Bootstrap => ({
  user: {
    id: "me",
    role,
    name: "Anna Nowak · TEST",
    avatar: "",
    classIds: ["b"],
    platformScope: "",
  },
  school: { name: "SP 1 · TEST", code: "", isTest: true, settings: { year: "2026/2027" } },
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
  [
    "a parent of one child",
    bootstrapOf("PARENT", { children: [child] }),
    "Anna Nowak||2b|Łucja Nowak",
  ],
  [
    "a parent of two children",
    bootstrapOf("PARENT", { children: [child, sibling] }),
    "Anna Nowak|||",
  ],
  ["a pupil", bootstrapOf("STUDENT"), "||2b|Anna Nowak"],
  ["the form tutor of one class", bootstrapOf("TEACHER"), "|Anna Nowak|1a|"],
  [
    "the form tutor of two classes",
    bootstrapOf("TEACHER", {
      classes: bootstrapOf("TEACHER").classes.map((one) => ({ ...one, teacherId: "me" })),
    }),
    "|Anna Nowak||",
  ],
  [
    "the form tutor of a class in an earlier year, too",
    bootstrapOf("TEACHER", {
      classes: [
        { id: "a", name: "1a", grade: 1, teacherId: "me", year: "2025/2026" },
        ...bootstrapOf("TEACHER")
          .classes.map((one) => ({ ...one, teacherId: "me" }))
          .slice(1),
      ],
    }),
    "|Anna Nowak|2b|",
  ],
  [
    "the form tutor of one class in a school that names no year",
    bootstrapOf("TEACHER", {
      school: { name: "SP 1", code: "", isTest: false, settings: { year: "" } },
      classes: [{ id: "a", name: "1a", grade: 1, teacherId: "me", year: "2025/2026" }],
    }),
    "|Anna Nowak|1a|",
  ],
  [
    "a parent whose child's class is unknown",
    bootstrapOf("PARENT", { classes: [], children: [child] }),
    "Anna Nowak|||Łucja Nowak",
  ],
])("fills in the names and the class of %s", (_who, b, known) => {
  const { school, parentName, staffName, className, studentName } = prefillSources(b);
  expect([parentName, staffName, className, studentName].join("|")).toBe(known);
  expect(school).toBe("SP 1");
});

it.each([
  ["2026-08-31", "2025/2026", "2025/2026"],
  ["2026-08-31", "2026/2027", "2026/2027"],
  ["2026-09-01", "2025/2026", "2026/2027"],
])("on %s, with the classes of %s, fills in the school year %s", (today, year, filledIn) => {
  const b = bootstrapOf("TEACHER");
  const school = { ...b.school, settings: { year } };
  expect(prefillSources({ ...b, school }, today).schoolYear).toBe(filledIn);
});

const tutor = { id: "other", name: "Jan Lis · TEST", role: "TEACHER" as const, classIds: [] };
const start = { data: "2026-12-10", uczen: "", klasa: "1a", wychowawca: "Anna Nowak" };
const ofChild = { ...start, uczen: "Łucja Nowak", klasa: "2b", wychowawca: "Jan Lis" };
const sameName = [child, { ...child, id: "3", classIds: ["a"] }];
const noClass = { klasa: "", wychowawca: "" };

it.each([
  ["the pupil's class", start, "Łucja Nowak", [child], "2b|Jan Lis"],
  ["no class if pupils of two classes have the name", start, "Łucja Nowak", sameName, "|"],
  [
    "no class if the user can't see the pupil's",
    start,
    "Łucja Nowak",
    [{ ...child, classIds: ["c", "a"] }],
    "|",
  ],
  [
    "the pupil's class, also with a second name",
    ofChild,
    "Łucja Anna Nowak",
    [child],
    "2b|Jan Lis",
  ],
  ["no longer the last pupil's class", ofChild, "Łucja Nowakowska", [child], "|"],
  [
    "no class while the name stays unknown",
    { ...ofChild, uczen: "Iga", ...noClass },
    "I",
    [child],
    "|",
  ],
  [
    "the class again once the name is complete",
    { ...ofChild, uczen: "Łucja Nowa", ...noClass },
    "Łucja Nowak",
    [child],
    "2b|Jan Lis",
  ],
  ["the user's own class if no pupil was known", start, "Łucji Nowak", [child], "1a|Anna Nowak"],
  [
    "the user's own class for its pupil, however written",
    { ...start, uczen: "Iga Nowak" },
    "Igi Nowak",
    [sibling],
    "1a|Anna Nowak",
  ],
  [
    "the user's own class if a pupil's name is only a part of the typed one",
    start,
    "Ewa Łucja Nowak",
    [child],
    "1a|Anna Nowak",
  ],
  ["the class that the user has typed", { ...ofChild, klasa: "2c" }, "Iga", [child], "2c|"],
  [
    "no class teacher if the user has removed the pupil's",
    { ...ofChild, wychowawca: "" },
    "Łucja Nowak (nr 1)",
    [child],
    "2b|",
  ],
])("names %s in a pupil's document", (_which, values, pupilName, students, expected) => {
  const b = bootstrapOf("TEACHER", { students, staff: [tutor] });
  const { data, uczen, klasa, wychowawca } = valuesForPupil(b, start, values, pupilName);
  expect([data, uczen]).toEqual([start.data, pupilName]);
  expect(`${klasa}|${wychowawca}`).toBe(expected);
});

it("keeps the only child's class, however the parent writes the name", () => {
  const b = bootstrapOf("PARENT", { students: [child], children: [child], staff: [tutor] });
  expect(valuesForPupil(b, ofChild, ofChild, "Łucji Nowak").klasa).toBe("2b");
});

it("suggests each name once, in Polish alphabetical order", () => {
  const pupils = [child, sibling, { ...child, id: "3" }];
  expect(suggestedNames(bootstrapOf("PARENT", { children: pupils }))).toEqual([
    "Iga Nowak",
    "Łucja Nowak",
  ]);
  expect(suggestedNames(bootstrapOf("TEACHER", { children: pupils }))).toEqual([]);
});
