import { expect, it } from "vitest";
import { localToday } from "../../../core/time/dates";
import { startOfNextGrade } from "./nextGrade";

it.each([
  ["keeps the day of an earlier test", "2026-11-12", "2026-11-12"],
  ["does not keep today's date, which may be yesterday's by then", localToday(), undefined],
])("the next grade %s", (_what, day, expected) => {
  const data = { subject: "Muzyka", weight: 5, value: "4", day };
  const start = startOfNextGrade({ classId: "7b", data });
  expect(start).toEqual({ classId: "7b", data: { subject: "Muzyka", weight: 5, day: expected } });
});
