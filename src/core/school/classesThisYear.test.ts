import { expect, it } from "vitest";
import type { Bootstrap } from "./bootstrap";
import { earlierClassIds } from "./classesThisYear";

const classes = [
  { id: "new", name: "6a", grade: 6, teacherId: "", year: "2026/2027" },
  { id: "old", name: "5a", grade: 5, teacherId: "", year: "2025/2026" },
  { id: "always", name: "Koło", grade: 0, teacherId: "" },
];

it.each([
  ["2026/2027", "2026/2027", classes, ["old"]],
  ["2025/2026", "2026/2027", classes, []],
  ["2027/2028", "2026/2027", classes, []],
  // A class without a year is of the year in the settings, which nobody has changed yet.
  ["2026/2027", "2025/2026", classes.slice(1), []],
  ["2026/2027", "2025/2026", classes, ["old", "always"]],
])("finds the classes before %s, with %s in the settings", (than, year, given, expected) => {
  const school = { settings: { year } } as Bootstrap["school"];
  expect(earlierClassIds({ classes: given, school }, than)).toEqual(expected);
});
