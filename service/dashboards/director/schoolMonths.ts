import { addDays } from "../../../src/core/time/dates";
import type { Call } from "../../http/call";
import type { Activity } from "../../store/activity";
import type { School } from "../../store/users";
import {
  comparablePeriod,
  gradeFigures,
  isWithin,
  type Period,
  periodBefore,
  periodEndingOn,
} from "../figures";
import { countActions, groupOf, workWithin } from "../schoolWork";

/** The data for the school's figures: its people, and their activity in the last two months. */
export interface SchoolMonths extends ReturnType<typeof schoolMonths> {}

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
    workMonthBefore: comparablePeriod(month, monthBefore, school),
  };
}

/**
 * The two weeks for comparing activity. The earlier one is undefined if a comparison would be
 * misleading.
 */
export function workWeeks(
  log: readonly Activity[],
  today: string,
  school: School,
): { workWeek: Period; workWeekBefore: Period | undefined } {
  // Leave out today, which is not over yet and would always look less active.
  const workWeek = periodEndingOn(addDays(today, -1), 7);
  const before = periodBefore(workWeek, 7);
  // Without an earlier week to compare, include today, since a new school has no other data.
  if (!countActions(workWithin(log, before))) {
    return { workWeek: periodEndingOn(today, 7), workWeekBefore: undefined };
  }
  return { workWeek, workWeekBefore: comparablePeriod(workWeek, before, school) };
}

export function schoolMonths({ store, school }: Call, today: string) {
  const periods = schoolPeriods(today, school);
  const twoMonths = { from: periods.monthBefore.from, to: today };
  const people = store.people.usersOf(school.id).filter((user) => user.active && groupOf(user));
  const known = new Map(people.map((user) => [user.id, user]));
  const recent = <Kind extends "attendance" | "grades" | "notes">(kind: Kind) =>
    store.records.list(school.id, kind).filter(({ data }) => isWithin(data.day, twoMonths));
  const grades = recent("grades");
  // Leave out safety reports: a reported leader could see from the log who wrote one.
  const log = store.activity
    .since(school.id, twoMonths.from)
    .filter(
      ({ userId, day, category }) => known.has(userId) && day <= today && category !== "safety",
    );

  return {
    ...periods,
    ...workWeeks(log, today, school),
    people,
    log,
    groupOf: (userId: string) => {
      const user = known.get(userId);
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
