import { expect, it } from "vitest";
import { networkSchoolsCsv } from "./exportNetworkSchoolsCsv";

const school = { id: "1", code: "SP1", name: "SP 1", status: "ACTIVE" } as const;
const line = (change: object) => networkSchoolsCsv([{ ...school, ...change }]).split("\r\n")[1];

it.each([
  ["figures", { students: 78, teachers: 0, classes: 3, attendance: 93 }, '"78";"0";"3";"93"'],
  ["hidden figures", { attendance: null }, '"";"";"";"Ukryta / brak danych"'],
])("writes %s", (_what, figures, expected) =>
  expect(line(figures)).toBe(`"SP 1";"Udostępnianie aktywne";${expected}`),
);

it.each([
  ["=1+1", `"'=1+1"`],
  ["-SP", `"'-SP"`],
  ["\tSP", `"'\tSP"`],
  ['SP "Wisła"', '"SP ""Wisła"""'],
  [" =1", '" =1"'],
])("writes the name %j as %j", (name, expected) =>
  expect(line({ name })?.split(";")[0]).toBe(expected),
);

it("contains only the header if there are no schools", () => {
  expect(networkSchoolsCsv([])).toBe("\uFEFFSzkoła;Status;Uczniowie;Nauczyciele;Klasy;Frekwencja");
});
