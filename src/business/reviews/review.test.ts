import { expect, it } from "vitest";
import { formatAverageRating, formatReviewDate } from "./review";

it.each([
  [4.25, "4,3"],
  [5, "5,0"],
  [null, "—"],
  [undefined, "—"],
])("writes the average %s as %s", (rating, text) => expect(formatAverageRating(rating)).toBe(text));

it("formats the date in Poland's time zone, and returns an empty text without a date", () => {
  expect(formatReviewDate("2026-12-09T23:30:00Z")).toBe("10 grudnia 2026");
  expect(formatReviewDate(null)).toBe("");
});
