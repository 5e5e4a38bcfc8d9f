import { expect, it } from "vitest";
import { libraryPath, noFilters, withClass } from "./setFilters";

it("asks for what is chosen, in a fixed order, and always for a page", () => {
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
  ["takes over the level of a class", { id: "5a", grade: 5 }, "5a", "5"],
  ["clears the level for a class without one", { id: "0a", grade: 0 }, "0a", ""],
  ["changes nothing else without a class", undefined, "", "7"],
])("%s", (_what, chosen, classId, grade) => {
  const before = { ...noFilters, q: "ułamki", classId: "7b", grade: "7" };
  expect(withClass(before, chosen)).toEqual({ ...before, classId, grade });
});
