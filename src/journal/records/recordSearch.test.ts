import { expect, it } from "vitest";
import { matchesSearchText } from "../../core/search/searchText";
import type { VisibleTexts } from "../../core/search/useSearch";
import { recordSearchTexts } from "./recordSearch";
import type { SchoolRecord } from "./schoolRecord";

const record = (id: string, data: SchoolRecord["data"]): SchoolRecord => ({
  id,
  classId: "5a5a5a5a",
  studentId: "wanda",
  ownerId: "marta",
  status: "PUBLISHED",
  version: 1,
  createdAt: "2026-12-01T08:00:00Z",
  data,
});
const school = {
  classes: [{ id: "5a5a5a5a", name: "7b" }],
  students: [{ id: "wanda", name: "Wanda Bławatek" }],
  staff: [{ id: "marta", name: "Marta Poranek" }],
} as unknown as Parameters<typeof recordSearchTexts>[1];

const grade = record("g", {
  subject: "Muzyka",
  category: "Sprawdzian",
  weight: 9,
  description: "Oceny za śpiew",
  improvesGradeId: "5a5a5a5a-0000",
  teacherId: "marta",
});
const english: Record<string, string> = {
  Muzyka: "Music",
  Opublikowany: "Published",
  Oceny: "Grades",
};
const find = (query: string, seen: VisibleTexts<SchoolRecord>, entry: SchoolRecord) =>
  matchesSearchText(query, ...seen(entry, (word) => `${word} ${english[word] ?? word}`));

it.each([
  ["the subject", "muzyka", true],
  ["the subject in English", "Music", true],
  ["the beginning of a category", "sprawdz", true],
  ["a status", "published", true],
  ["a class and a pupil", "7b bławatek", true],
  ["a teacher by name", "poranek", true],
  ["text that users typed", "śpiew", true],
  ["a translation of typed text", "grades", false],
  ["the start of an ID", "5a", false],
  ["a number", "9", false],
])("searching for %s (%s) finds the grade: %s", (_what, query, found) => {
  expect(find(query, recordSearchTexts("grades", school), grade)).toBe(found);
});

it("does not search a status that all records share", () => {
  const seen = recordSearchTexts("grades", school, {}, "PUBLISHED");
  expect(find("published", seen, grade)).toBe(false);
});

it("finds a submission by the title of its assignment", () => {
  const linked = { assignmentId: [record("a", { title: "Wiersz o zimie", due: "2026-12-20" })] };
  const submission = record("w", { assignmentId: "a", answer: "Śnieg skrzypi" });
  expect(find("wiersz", recordSearchTexts("submissions", school, linked), submission)).toBe(true);
});

it.each([
  ["Nieobecny", true],
  ["Usprawiedliwiony", true],
  ["Spóźniony", false],
])("searching for absences finds %s: %s", (status, found) => {
  const entry = record("f", { status });
  expect(find("nieobecność", recordSearchTexts("attendance", school), entry)).toBe(found);
});
