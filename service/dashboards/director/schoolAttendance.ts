import { round } from "../../../src/core/round";
import type { DirectorDashboardData } from "../../../src/dashboards/director/directorDashboard";
import {
  type AttendanceFigures,
  areComparable,
  attendanceFigures,
  changeInPercent,
  isWithin,
  type Period,
} from "../figures";
import type { SchoolMonths } from "./schoolMonths";

type Months = Pick<SchoolMonths, "attendance" | "week" | "weekBefore" | "month" | "monthBefore">;

export function schoolAttendance(months: Months): DirectorDashboardData["attendance"] {
  const of = (period: Period) =>
    attendanceFigures(months.attendance.filter(({ data }) => isWithin(data.day, period)));
  const [week, month] = [of(months.week), of(months.month)];
  const [weekBefore, monthBefore] = [of(months.weekBefore), of(months.monthBefore)];
  return {
    week,
    month,
    weekChangePp: rateChange(week, weekBefore),
    monthChangePp: rateChange(month, monthBefore),
    // Null if the weeks differ in length, for example because of a day off: fewer lessons always
    // mean fewer absences.
    absenceChangePct: areComparable(week.total, weekBefore.total)
      ? changeInPercent(week.absent, weekBefore.absent)
      : null,
  };
}

/** The difference in percentage points. Null if one of the rates is unknown. */
export const rateChange = (now: AttendanceFigures, before: AttendanceFigures): number | null =>
  now.rate === null || before.rate === null ? null : round(now.rate - before.rate, 1);
