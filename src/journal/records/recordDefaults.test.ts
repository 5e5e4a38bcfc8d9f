import { expect, it } from "vitest";
import { localToday } from "../../core/time/dates";
import { startAfter } from "./recordDefaults";

it.each([
  ["the day of an earlier test", "2026-11-12", "2026-11-12"],
  ["no date of today, which may be yesterday's by the next grade", localToday(), undefined],
])("starts the next grade with %s", (_why, day, expected) => {
  const data = { subject: "Muzyka", weight: 5, value: "4", day };
  const start = startAfter("grades", { classId: "7b", data });
  expect(start).toEqual({ classId: "7b", data: { subject: "Muzyka", weight: 5, day: expected } });
});
