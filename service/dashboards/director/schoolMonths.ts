import { addDays } from "../../../src/core/time/dates";
import type { Call } from "../../http/call";
import type { School } from "../../store/users";
import {
  daysUntil,
  gradeFigures,
  isWithin,
  likePeriod,
  type Period,
  periodBefore,
} from "../figures";
import { groupOf } from "../schoolWork";

/** What the figures of the school are counted from: its people, and all they have done of late. */
export interface SchoolMonths extends ReturnType<typeof schoolMonths> {}

/** The days that the head's figures are about. */
export function schoolPeriods(today: string, school: School) {
  const week = daysUntil(today, 7);
  const month = daysUntil(today, 30);
  const monthBefore = periodBefore(month, 30);
  // Beside a whole day, today would look idle each morning.
  const workWeek = daysUntil(addDays(today, -1), 7);
  return {
    today,
    week,
    weekBefore: periodBefore(week, 7),
    month,
    monthBefore,
    /** What is done at the school is compared by these; without an earlier one there is no change to tell. */
    workWeek,
    workWeekBefore: likePeriod(workWeek, periodBefore(workWeek, 7), school),
    workMonthBefore: likePeriod(month, monthBefore, school),
  };
}

export function schoolMonths({ store, school }: Call, today: string) {
  const periods = schoolPeriods(today, school);
  const twoMonths = { from: periods.monthBefore.from, to: today };
  const people = store.people.usersOf(school.id).filter((user) => user.active && groupOf(user));
  const known = new Map(people.map((user) => [user.id, user]));
  const recent = <Kind extends "attendance" | "grades" | "notes">(kind: Kind) =>
    store.records.list(school.id, kind).filter(({ data }) => isWithin(data.day, twoMonths));
  const grades = recent("grades");

  return {
    ...periods,
    people,
    // Without safety reports: the log would show a reported leader who has written one.
    log: store.activity
      .since(school.id, twoMonths.from)
      .filter(
        ({ userId, day, category }) => known.has(userId) && day <= today && category !== "safety",
      ),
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
