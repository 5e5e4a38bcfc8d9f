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
import type { RecentSchoolData } from "./recentSchoolData";

type AttendanceData = Pick<
  RecentSchoolData,
  "attendance" | "week" | "weekBefore" | "month" | "monthBefore"
>;

export function schoolAttendance(recent: AttendanceData): DirectorDashboardData["attendance"] {
  const of = (period: Period) =>
    attendanceFigures(recent.attendance.filter(({ data }) => isWithin(data.day, period)));
  const [week, month] = [of(recent.week), of(recent.month)];
  const [weekBefore, monthBefore] = [of(recent.weekBefore), of(recent.monthBefore)];
  return {
    week,
    month,
    weekChangePp: rateChange(week, weekBefore),
    monthChangePp: rateChange(month, monthBefore),
    // Null if the numbers of lessons differ too much, for example because of a day off: fewer
    // lessons usually mean fewer absences.
    absenceChangePct: areComparable(week.total, weekBefore.total)
      ? changeInPercent(week.absent, weekBefore.absent)
      : null,
  };
}

/** The difference in percentage points. Null if one of the rates is unknown. */
export const rateChange = (now: AttendanceFigures, before: AttendanceFigures): number | null =>
  now.rate === null || before.rate === null ? null : round(now.rate - before.rate, 1);
