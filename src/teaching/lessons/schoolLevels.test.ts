import { expect, it } from "vitest";
import { isSchoolLevel, schoolLevelName, shortLevelName } from "./schoolLevels";

it.each([
  [1, "Podstawowa · klasa 1", "SP 1"],
  [8, "Podstawowa · klasa 8", "SP 8"],
  [9, "Ponadpodstawowa · rok 1", "PP 1"],
  [12, "Ponadpodstawowa · rok 4", "PP 4"],
  [13, "Technikum · klasa V", "PP 5"],
])("names level %i", (level, name, short) => {
  expect([isSchoolLevel(level), schoolLevelName(level), shortLevelName(level)]).toEqual([
    true,
    name,
    short,
  ]);
});

it.each([0, 14, 2.5, "5", undefined])("does not accept %j as a level", (value) =>
  expect(isSchoolLevel(value)).toBe(false),
);
