import { addDays, weekday } from "../../../src/core/time/dates";
import type {
  ByUserGroup,
  DirectorDashboardData,
} from "../../../src/dashboards/director/directorDashboard";
import type { Activity } from "../../store/activity";
import { changeInPercent, type Period, percentage } from "../figures";
import { countActions, countPeople, type UserGroup, workWithin } from "../schoolWork";
import type { SchoolMonths } from "./schoolMonths";

type Months = Pick<
  SchoolMonths,
  "log" | "week" | "month" | "workWeek" | "workWeekBefore" | "workMonthBefore"
>;

/** The activity at the school, and how many of its accounts were active. */
export function schoolActivity(
  months: Months,
  accounts: number,
): DirectorDashboardData["activity"] {
  const { log, week, month, workWeek, workWeekBefore, workMonthBefore } = months;
  const actions = (period: Period) => countActions(workWithin(log, period));
  const activeUsersWeek = countPeople(workWithin(log, week));
  const activeUsersMonth = countPeople(workWithin(log, month));
  return {
    week: actions(workWeek),
    weekChangePct: changeInPercent(actions(workWeek), workWeekBefore && actions(workWeekBefore)),
    month: actions(month),
    monthChangePct: changeInPercent(actions(month), workMonthBefore && actions(workMonthBefore)),
    activeUsersWeek,
    activeWeekPct: percentage(activeUsersWeek, accounts),
    activeUsersMonth,
    activeMonthPct: percentage(activeUsersMonth, accounts),
  };
}

/** The usage on each of the last seven days. */
export function dailyUsage({ log, week, groupOf }: SchoolMonths): DirectorDashboardData["usage"] {
  const days = Array.from({ length: 7 }, (_, index) => addDays(week.from, index));
  const byGroup = (count: (log: readonly Activity[]) => number): ByUserGroup => {
    const of = (group: UserGroup) =>
      days.map((day) =>
        count(log.filter((entry) => entry.day === day && groupOf(entry.userId) === group)),
      );
    return { students: of("students"), staff: of("staff"), parents: of("parents") };
  };
  return {
    days: days.map((day) => ({ weekday: weekday(day) % 7 })),
    actions: byGroup(countActions),
    users: byGroup(countPeople),
  };
}
