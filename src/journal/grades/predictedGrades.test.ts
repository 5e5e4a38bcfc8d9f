import { expect, it } from "vitest";
import { needsSpecialParentNotice } from "./predictedGrades";

it.each([
  ["Matematyka", "1", true],
  ["Matematyka", "2", false],
  ["Zachowanie", "nieodpowiednie", true],
  ["Zachowanie", "naganne", true],
  ["Zachowanie", "poprawne", false],
])("parents need a special notice of %s %s: %s", (subject, value, needed) =>
  expect(needsSpecialParentNotice({ subject, value })).toBe(needed),
);
