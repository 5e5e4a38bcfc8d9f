import { expect, it } from "vitest";
import { localToday } from "../../../core/time/dates";
import { nextGradeContent } from "./nextGrade";

it.each([
  ["keeps an earlier date", "2026-11-12", "2026-11-12"],
  ["does not keep today's date", localToday(), undefined],
])("the form for the next grade %s", (_what, day, expected) => {
  const data = { subject: "Muzyka", weight: 5, value: "4", day, description: "Klara ziewa." };
  const content = nextGradeContent({ classId: "7b", data });
  expect(content).toEqual({ classId: "7b", data: { subject: "Muzyka", weight: 5, day: expected } });
});
