import { expect, it } from "vitest";
import { examHours, hasTest, type PlannerWeek, plannerDay } from "./plannerWeek";

const exam = {
  id: "exam",
  classId: "5a",
  title: "Ułamki",
  opens: "2026-12-07 08:00",
  closes: "2026-12-09 20:00",
  done: false,
};
const none: PlannerWeek = { lessons: [], events: [], assignments: [] };

it.each([
  ["2026-12-06", undefined],
  ["2026-12-07", "otwarty od 08:00"],
  ["2026-12-08", "otwarty cały dzień"],
  ["2026-12-09", "otwarty do 20:00"],
  ["2026-12-10", undefined],
])("shows an online test on each day when it is open: %s", (day, hours) => {
  const plan = plannerDay({ ...none, exams: [exam] }, day);
  expect(plan.exams.map((shown) => examHours(shown, day))).toEqual(hours ? [hours] : []);
  expect(hasTest(plan)).toBe(hours !== undefined);
  expect(hasTest(plannerDay({ ...none, exams: [{ ...exam, done: true }] }, day))).toBe(false);
});

it("shows the start and the end of a test that is open on one day only", () =>
  expect(examHours({ ...exam, closes: "2026-12-07 08:45" }, "2026-12-07")).toBe("08:00–08:45"));
