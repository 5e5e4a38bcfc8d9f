import { addDays, weekday } from "../../../src/core/time/dates";
import type {
  ByUserGroup,
  DirectorDashboardData,
} from "../../../src/dashboards/director/directorDashboard";
import type { Activity } from "../../store/activity";
import { activityWithin, countActions, countPeople, type UserGroup } from "../activityFigures";
import { changeInPercent, type Period, percentage } from "../figures";
import type { RecentSchoolData } from "./recentSchoolData";

type ActivityData = Pick<
  RecentSchoolData,
  "log" | "week" | "month" | "activityWeek" | "activityWeekBefore" | "comparableMonthBefore"
>;

/**
 * The activity at the school, and how many of its accounts were active. `week` includes today.
 * `activityWeek` usually ends yesterday, so that an unfinished day doesn't look like a decline.
 */
export function schoolActivity(
  recent: ActivityData,
  accounts: number,
): DirectorDashboardData["activity"] {
  const { log, week, month, activityWeek, activityWeekBefore, comparableMonthBefore } = recent;
  const actions = (period: Period) => countActions(activityWithin(log, period));
  const activeUsersWeek = countPeople(activityWithin(log, week));
  const activeUsersMonth = countPeople(activityWithin(log, month));
  return {
    week: actions(activityWeek),
    weekChangePct: changeInPercent(
      actions(activityWeek),
      activityWeekBefore && actions(activityWeekBefore),
    ),
    month: actions(month),
    monthChangePct: changeInPercent(
      actions(month),
      comparableMonthBefore && actions(comparableMonthBefore),
    ),
    activeUsersWeek,
    activeWeekPct: percentage(activeUsersWeek, accounts),
    activeUsersMonth,
    activeMonthPct: percentage(activeUsersMonth, accounts),
  };
}

/** The usage on each of the last seven days. */
export function dailyUsage({
  log,
  week,
  groupOf,
}: RecentSchoolData): DirectorDashboardData["usage"] {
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
