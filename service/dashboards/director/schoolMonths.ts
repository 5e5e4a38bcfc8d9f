import { addDays } from "../../../src/core/time/dates";
import type { Call } from "../../http/call";
import type { Activity } from "../../store/activity";
import type { School } from "../../store/users";
import {
  daysUntil,
  gradeFigures,
  isWithin,
  likePeriod,
  type Period,
  periodBefore,
} from "../figures";
import { countActions, groupOf, workWithin } from "../schoolWork";

/** What the figures of the school are counted from: its people, and all they have done of late. */
export interface SchoolMonths extends ReturnType<typeof schoolMonths> {}

/** The days that the head's figures are about. */
export function schoolPeriods(today: string, school: School) {
  const week = daysUntil(today, 7);
  const month = daysUntil(today, 30);
  const monthBefore = periodBefore(month, 30);
  return {
    today,
    week,
    weekBefore: periodBefore(week, 7),
    month,
    monthBefore,
    /** Absent where a comparison of what was done would be false. */
    workMonthBefore: likePeriod(month, monthBefore, school),
  };
}

/** The weeks by which the work done at the school is compared; the earlier one is absent if that would be false. */
export function workWeeks(
  log: readonly Activity[],
  today: string,
  school: School,
): { workWeek: Period; workWeekBefore: Period | undefined } {
  // Beside a whole day, today would look idle each morning.
  const workWeek = daysUntil(addDays(today, -1), 7);
  const before = periodBefore(workWeek, 7);
  // With nothing to compare, today counts, too: on its first day a school has nothing else.
  if (!countActions(workWithin(log, before))) {
    return { workWeek: daysUntil(today, 7), workWeekBefore: undefined };
  }
  return { workWeek, workWeekBefore: likePeriod(workWeek, before, school) };
}

export function schoolMonths({ store, school }: Call, today: string) {
  const periods = schoolPeriods(today, school);
  const twoMonths = { from: periods.monthBefore.from, to: today };
  const people = store.people.usersOf(school.id).filter((user) => user.active && groupOf(user));
  const known = new Map(people.map((user) => [user.id, user]));
  const recent = <Kind extends "attendance" | "grades" | "notes">(kind: Kind) =>
    store.records.list(school.id, kind).filter(({ data }) => isWithin(data.day, twoMonths));
  const grades = recent("grades");
  // Without safety reports: the log would show a reported leader who has written one.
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
    gradesOf: (period: Period) =>
      gradeFigures(
        grades.filter(({ data }) => isWithin(data.day, period)),
        school,
      ),
  };
}
