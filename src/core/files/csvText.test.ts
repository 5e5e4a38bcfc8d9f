import { expect, it } from "vitest";
import { csvText } from "./csvText";

it("quotes separators and quotation marks in cells", () => {
  const rows = [
    ["Uczeń", "Zgody"],
    ["Łucja; „Lu”", 2],
    ['Jan "Janek"', ""],
  ];
  expect(csvText(rows)).toBe('\uFEFF"Uczeń";"Zgody"\r\n"Łucja; „Lu”";"2"\r\n"Jan ""Janek""";""');
});

it.each([
  ["=1+1", "'=1+1"],
  ["+48 600 100 200", "'+48 600 100 200"],
  ["-2", "'-2"],
  ["@SUM(A1)", "'@SUM(A1)"],
  ["\t=1", "'\t=1"],
  ["\r\n=1", "'\r\n=1"],
  [-2, "-2"],
  ["a=1", "a=1"],
])("keeps spreadsheets from running a text as a formula: %j", (value, shown) => {
  expect(csvText([[value]])).toBe(`\uFEFF"${shown}"`);
});
