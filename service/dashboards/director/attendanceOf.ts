/*
 * Computes the school's attendance for the current week and month and compares each with the
 * period before it. All four periods are cut from the same list of records by lesson day, so
 * `months.attendance` has to reach back to the start of `monthBefore`.
 */
import type { DirectorDashboardData } from "../../../src/dashboards/director/directorDashboard";
import {
  type AttendanceFigures,
  attendanceFigures,
  change,
  isWithin,
  type Period,
  round,
} from "../figures";
import type { SchoolMonths } from "./schoolMonths";

export function attendanceOf(months: SchoolMonths): DirectorDashboardData["attendance"] {
  const of = (period: Period) =>
    attendanceFigures(months.attendance.filter(({ data }) => isWithin(data.day, period)));
  const [week, month] = [of(months.week), of(months.month)];
  const [weekBefore, monthBefore] = [of(months.weekBefore), of(months.monthBefore)];
  // Rates are compared by subtraction: 90 after 94.9 gives -4.9. Absences are compared by their
  // number, through `change`.
  return {
    week,
    month,
    weekChangePp: rateChange(week, weekBefore),
    monthChangePp: rateChange(month, monthBefore),
    absenceChangePct: change(week.absent, weekBefore.absent),
  };
}

/** In percentage points; null where one of the two is not known. */
export const rateChange = (now: AttendanceFigures, before: AttendanceFigures): number | null =>
  now.rate === null || before.rate === null ? null : round(now.rate - before.rate, 1);
