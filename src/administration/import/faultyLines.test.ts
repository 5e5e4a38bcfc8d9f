import { expect, it } from "vitest";
import { faultsIn, faultyLines } from "./faultyLines";

const row = { name: "", email: "", class: "", parentEmail: "" };
const checked = ["header", "Ala", "Jan", "Ala"];
const faults = faultsIn(checked.join("\n"), [
  { ...row, line: 2, errors: [], otherLines: [] },
  { ...row, line: 3, errors: ["Brakuje klasy"], otherLines: [null] },
  {
    ...row,
    line: 4,
    errors: ["Brakuje adresu", "Ten uczeń jest już w wierszu 2"],
    otherLines: [null, 2],
  },
]);

it.each([
  ["no change", checked, ["3 Brakuje klasy", "4 Brakuje adresu · Ten uczeń jest już w wierszu 2"]],
  ["deleting the first of two equal lines", ["header", "Jan", "Ala"], ["2 Brakuje klasy"]],
  ["deleting the second of two equal lines", ["header", "Ala", "Jan"], ["3 Brakuje klasy"]],
  [
    "moving both equal lines",
    ["header", "Ewa", "Ala", "Ala"],
    ["4 Brakuje adresu · Ten uczeń jest już w wierszu 3"],
  ],
])("finds the faulty lines after %s", (_change, lines, expected) => {
  const found = faultyLines(lines.join("\n"), faults);
  expect(found.map(({ line, reason }) => `${line} ${reason}`)).toEqual(expected);
});

it("drops an error that mentions another line once that line has changed", () => {
  const rows = [{ ...row, line: 2, errors: ["Uczeń ma inną klasę w wierszu 1"], otherLines: [1] }];
  const found = faultsIn("Ala;5a\nAla;7b", rows);
  expect(faultyLines("Ala;5a\nAla;7b", found)).toHaveLength(1);
  expect(faultyLines("Ala;7b\nAla;7b", found)).toEqual([]);
});
