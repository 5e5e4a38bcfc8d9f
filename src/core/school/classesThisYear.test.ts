import { expect, it } from "vitest";
import type { Bootstrap } from "./bootstrap";
import { earlierClassIds } from "./classesThisYear";

const classes = [
  { id: "new", name: "6a", grade: 6, teacherId: "", year: "2026/2027" },
  { id: "old", name: "5a", grade: 5, teacherId: "", year: "2025/2026" },
  { id: "always", name: "Koło", grade: 0, teacherId: "" },
];

it.each([
  ["2026/2027", classes, ["old"]],
  ["2025/2026", classes, []],
  ["", classes, []],
  ["2027/2028", classes.slice(0, 2), []],
])("finds the classes of earlier years than %j", (year, given, expected) => {
  const school = { settings: { year: "" } } as Bootstrap["school"];
  expect(earlierClassIds({ classes: given, school }, year)).toEqual(expected);
});
