import { addDays } from "../../../src/core/time/dates";
import type { Call } from "../../http/call";
import type { Activity } from "../../store/activity";
import type { School } from "../../store/users";
import { activityWithin, countActions, groupOf } from "../activityFigures";
import {
  comparablePeriod,
  gradeFigures,
  isWithin,
  type Period,
  periodBefore,
  periodEndingOn,
} from "../figures";

/** The school's people, their activity and records of the last 60 days, and periods to compare. */
export interface RecentSchoolData extends ReturnType<typeof recentSchoolData> {}

/** The periods that the head's dashboard compares. */
export function schoolPeriods(today: string, school: School) {
  const week = periodEndingOn(today, 7);
  const month = periodEndingOn(today, 30);
  const monthBefore = periodBefore(month, 30);
  return {
    today,
    week,
    weekBefore: periodBefore(week, 7),
    month,
    monthBefore,
    /** Undefined if days off would make a comparison misleading. */
    comparableMonthBefore: comparablePeriod(month, monthBefore, school),
  };
}

/**
 * The last seven days, and the seven days before them to compare the activity. The latter are
 * undefined if a comparison would be misleading.
 */
export function activityWeeks(
  log: readonly Activity[],
  today: string,
  school: School,
): { activityWeek: Period; activityWeekBefore: Period | undefined } {
  // Leave out today, which is not over yet and would always look less active.
  const activityWeek = periodEndingOn(addDays(today, -1), 7);
  const before = periodBefore(activityWeek, 7);
  // Without an earlier week to compare, include today, since a new school has no other data.
  if (!countActions(activityWithin(log, before))) {
    return { activityWeek: periodEndingOn(today, 7), activityWeekBefore: undefined };
  }
  return { activityWeek, activityWeekBefore: comparablePeriod(activityWeek, before, school) };
}

export function recentSchoolData({ store, school }: Call, today: string) {
  const periods = schoolPeriods(today, school);
  const twoMonths = { from: periods.monthBefore.from, to: today };
  const people = store.people.usersOf(school.id).filter((user) => user.active && groupOf(user));
  const peopleById = new Map(people.map((user) => [user.id, user]));
  const recent = <Kind extends "attendance" | "grades" | "notes">(kind: Kind) =>
    store.records.list(school.id, kind).filter(({ data }) => isWithin(data.day, twoMonths));
  const grades = recent("grades");
  // Leave out safety reports: a reported leader could see from the log who wrote one.
  const log = store.activity
    .since(school.id, twoMonths.from)
    .filter(
      ({ userId, day, category }) =>
        peopleById.has(userId) && day <= today && category !== "safety",
    );

  return {
    ...periods,
    ...activityWeeks(log, today, school),
    people,
    log,
    groupOf: (userId: string) => {
      const user = peopleById.get(userId);
      return user && groupOf(user);
    },
    attendance: recent("attendance"),
    notes: recent("notes"),
    grades,
    gradesIn: (period: Period) =>
      gradeFigures(
        grades.filter(({ data }) => isWithin(data.day, period)),
        school,
      ),
  };
}
