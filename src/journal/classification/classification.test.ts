import { describe, expect, it } from "vitest";
import type { ClassificationEntry, GradingMode } from "./classificationStatement";
import { firstSubject, periodOf } from "./newStatement";
import { sheetCell } from "./sheetCells";

const entry: ClassificationEntry = {
  studentId: "",
  subjectId: "",
  result: "GRADE",
  value: "4",
  description: "Czyta płynnie.",
  confirmed: true,
  version: 1,
};

it.each<[string, ClassificationEntry | undefined, GradingMode, string, string]>([
  ["nothing yet", undefined, "NUMERIC", "Wpisz ocenę: Brak wpisu", "Brak wpisu: Niepotwierdzona"],
  ["a draft", { ...entry, confirmed: false }, "NUMERIC", "4: Szkic oceny", "4: Niepotwierdzona"],
  ["a grade", entry, "NUMERIC", "4: Potwierdzona przez nauczyciela", "4: Potwierdzona"],
  [
    "words",
    entry,
    "DESCRIPTIVE",
    "Czyta płynnie.: Potwierdzona przez nauczyciela",
    "Czyta płynnie.: Potwierdzona",
  ],
  [
    "an exemption",
    { ...entry, result: "EXEMPT" },
    "DESCRIPTIVE",
    "Zwolniony: Potwierdzona przez nauczyciela",
    "Zwolniony: Potwierdzona",
  ],
  [
    "a grade from before words were asked for",
    { ...entry, description: "", confirmed: false },
    "DESCRIPTIVE",
    "Wpisz ocenę: Brak wpisu",
    "Brak wpisu: Niepotwierdzona",
  ],
])("says of %s what its reader needs", (_what, entry, mode, own, others) => {
  const says = (isOwn: boolean) => {
    const { text, status } = sheetCell(entry, mode, isOwn);
    return `${text}: ${status}`;
  };
  expect([says(true), says(false)]).toEqual([own, others]);
});

describe("a new statement", () => {
  const schoolClass = { id: "c", name: "", teacherId: "t", year: "2026/2027" };

  it.each([
    [1, "Edukacja wczesnoszkolna", "DESCRIPTIVE"],
    [3, "Edukacja wczesnoszkolna", "DESCRIPTIVE"],
    [4, "Matematyka", "NUMERIC"],
  ])("begins at grade %i with %s", (grade, name, mode) => {
    expect(firstSubject({ ...schoolClass, grade })).toMatchObject({ name, mode, teacherId: "t" });
  });

  it("begins without any class, too", () => {
    expect(firstSubject(undefined)).toMatchObject({ name: "Matematyka", teacherId: "" });
  });

  it("covers its term", () => {
    expect(periodOf("2026/2027", "MIDYEAR")).toEqual({ from: "2026-09-01", to: "2027-01-31" });
    expect(periodOf("2026/2027", "ANNUAL")).toEqual({ from: "2026-09-01", to: "2027-06-30" });
  });
});
