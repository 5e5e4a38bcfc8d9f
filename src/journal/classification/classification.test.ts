import { describe, expect, it } from "vitest";
import type { ClassificationEntry, GradingMode } from "./classificationStatement";
import { firstSubject, periodOf } from "./newStatement";
import { cellContent } from "./sheetCells";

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
  [
    "a missing grade",
    undefined,
    "NUMERIC",
    "Wpisz ocenę: Brak wpisu",
    "Brak wpisu: Niepotwierdzona",
  ],
  ["a draft", { ...entry, confirmed: false }, "NUMERIC", "4: Szkic oceny", "4: Niepotwierdzona"],
  ["a grade", entry, "NUMERIC", "4: Potwierdzona przez nauczyciela", "4: Potwierdzona"],
  [
    "a descriptive grade",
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
    "a number from before the subject had descriptive grades",
    { ...entry, description: "", confirmed: false },
    "DESCRIPTIVE",
    "Wpisz ocenę: Brak wpisu",
    "Brak wpisu: Niepotwierdzona",
  ],
])(
  "labels %s for the subject's teacher and for everyone else",
  (_what, entry, mode, own, others) => {
    const label = (canEdit: boolean) => {
      const { text, stateLabel } = cellContent(entry, mode, canEdit);
      return `${text}: ${stateLabel}`;
    };
    expect([label(true), label(false)]).toEqual([own, others]);
  },
);

describe("a new statement", () => {
  const schoolClass = { id: "c", name: "", teacherId: "t", year: "2026/2027" };

  it.each([
    [1, "Edukacja wczesnoszkolna", "DESCRIPTIVE", "t"],
    [3, "Edukacja wczesnoszkolna", "DESCRIPTIVE", "t"],
    [4, "Matematyka", "NUMERIC", ""],
  ])("starts with a suitable first subject at level %i: %s", (grade, name, mode, teacherId) => {
    expect(firstSubject({ ...schoolClass, grade })).toMatchObject({ name, mode, teacherId });
  });

  it("has a first subject even in a school without classes", () => {
    expect(firstSubject(undefined)).toMatchObject({ name: "Matematyka", teacherId: "" });
  });

  it("covers the first term or the whole school year", () => {
    expect(periodOf("2026/2027", "MIDYEAR")).toEqual({ from: "2026-09-01", to: "2027-01-31" });
    expect(periodOf("2026/2027", "ANNUAL")).toEqual({ from: "2026-09-01", to: "2027-06-30" });
  });
});
