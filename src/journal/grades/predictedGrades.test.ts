import { expect, it } from "vitest";
import { needsSpecialParentNotice, usualPeriod } from "./predictedGrades";

it.each([
  ["Matematyka", "1", true],
  ["Matematyka", "2", false],
  ["Zachowanie", "nieodpowiednie", true],
  ["Zachowanie", "naganne", true],
  ["Zachowanie", "poprawne", false],
])("parents need a special notice of %s %s: %s", (subject, value, needed) =>
  expect(needsSpecialParentNotice({ subject, value })).toBe(needed),
);

it.each([
  ["2026-12-31", "MIDYEAR"],
  ["2027-02-28", "MIDYEAR"],
  ["2027-03-01", "ANNUAL"],
  ["2027-08-31", "ANNUAL"],
  ["2027-09-01", "MIDYEAR"],
])("on %s, a new predicted grade is for %s", (day, period) =>
  expect(usualPeriod(day)).toBe(period),
);
