import type { Call } from "../../http/call";
import { daysUntil, gradeFigures, isWithin, type Period, periodBefore } from "../figures";
import { groupOf } from "../schoolWork";

/** What the figures of the school are counted from: its people, and all they have done of late. */
export interface SchoolMonths extends ReturnType<typeof schoolMonths> {}

export function schoolMonths({ store, school }: Call, today: string) {
  const week = daysUntil(today, 7);
  const month = daysUntil(today, 30);
  const monthBefore = periodBefore(month, 30);
  const twoMonths = { from: monthBefore.from, to: today };
  const people = store.people.usersOf(school.id).filter((user) => user.active && groupOf(user));
  const known = new Map(people.map((user) => [user.id, user]));
  const recent = <Kind extends "attendance" | "grades" | "notes">(kind: Kind) =>
    store.records.list(school.id, kind).filter(({ data }) => isWithin(data.day, twoMonths));
  const grades = recent("grades");

  return {
    today,
    week,
    weekBefore: periodBefore(week, 7),
    month,
    monthBefore,
    people,
    log: store.activity
      .since(school.id, twoMonths.from)
      .filter(({ userId, day }) => known.has(userId) && day <= today),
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
