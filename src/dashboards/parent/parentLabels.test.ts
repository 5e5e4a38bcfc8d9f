import { afterEach, expect, it } from "vitest";
import { rememberLocale } from "../../core/locale/locale";
import { averageLabel } from "./averageLabel";
import { calendarDateLabel, dateRangeLabel } from "./calendarLabels";
import { gradeRangeLabel } from "./gradeRangeLabel";

globalThis.document ??= { documentElement: {} } as Document;
afterEach(() => rememberLocale("pl"));

it.each([
  ["2026-11-03", "2026-11-09", "3–9 listopada", "3–9 November"],
  ["2026-11-27", "2026-12-03", "27 lis – 3 gru", "27 Nov – 3 Dec"],
  ["2025-12-29", "2026-12-04", "29 gru – 4 gru", "29 Dec – 4 Dec"],
])("shows the period from %s to %s as %s, in English as %s", (from, to, polish, english) => {
  expect(dateRangeLabel(from, to)).toBe(polish);
  rememberLocale("en");
  expect(dateRangeLabel(from, to)).toBe(english);
});

it("shows the date of a timestamp without converting the time zone", () => {
  const parts = { day: "numeric", month: "short" } as const;
  expect(calendarDateLabel("2027-01-05T23:30:00Z", parts)).toBe("5 sty");
  expect(calendarDateLabel("", parts)).toBe("—");
});

it("has short labels for class levels and averages", () => {
  expect([[4, 5, 6], [3], [], undefined].map(gradeRangeLabel)).toEqual([
    "kl. 4–6",
    "kl. 3",
    "",
    "",
  ]);
  // 4.35 is stored as slightly less. The server's weekly summary rounds it up too.
  expect([4.5, 4.35].map(averageLabel)).toEqual(["śr. 4,5", "śr. 4,4"]);
});
