import { expect, it } from "vitest";
import { libraryPath, noFilters, withClass } from "./libraryFilters";

it("puts the chosen filters into the request in a fixed order, and always a page", () => {
  expect(libraryPath(noFilters, 1)).toBe("/assessment/library?page=1");
  const all = { exam8: "1", origin: "ADAPTED", type: "Quiz", level: "Łatwy", grade: "5" };
  expect(
    decodeURIComponent(
      libraryPath({ ...noFilters, ...all, subject: "WF", q: "a&b ", classId: "x" }, 3),
    ),
  ).toBe(
    "/assessment/library?q=a&b+&subject=WF&grade=5&level=Łatwy&type=Quiz&origin=ADAPTED&exam8=1&page=3",
  );
});

it.each([
  ["filters by the level of the chosen class", { id: "5a", grade: 5 }, "5a", "5"],
  ["clears the level if the chosen class has none", { id: "0a", grade: 0 }, "0a", ""],
  ["clears only the class if none is chosen", undefined, "", "7"],
])("%s", (_what, chosen, classId, grade) => {
  const before = { ...noFilters, q: "ułamki", classId: "7b", grade: "7" };
  expect(withClass(before, chosen)).toEqual({ ...before, classId, grade });
});
