import { round } from "../../src/core/round";
import { addDays, daysBetween, schoolYearStart, weekday } from "../../src/core/time/dates";
import { isDayOff, schoolVoivodeship } from "../../src/journal/calendar/schoolCalendar";
import { gradeCorrectionPolicy } from "../../src/journal/grades/gradeCorrectionPolicy";
import { weightedGradeAverage } from "../../src/journal/grades/gradeCounting";
import { type GradeRange, gradeRange } from "../../src/journal/grades/gradeRange";
import { absentStatuses } from "../../src/journal/records/recordOptions";
import type { StoredRecord } from "../store/records";
import type { School } from "../store/users";

/*
 * The calculations for dashboards and reports. Keep each of them here only, so that two screens
 * always show the same figure for the same days.
 */

/** Both days are included. */
export interface Period {
  from: string;
  to: string;
}

/** A period of this many days that ends with the given day. */
export const periodEndingOn = (to: string, days: number): Period => ({
  from: addDays(to, 1 - days),
  to,
});

/** The same period, moved back by this many days. */
export function periodBefore({ from, to }: Period, days: number): Period {
  return { from: addDays(from, -days), to: addDays(to, -days) };
}

/** The period from the start of the school year to this day. */
export const schoolYearUntil = (to: string): Period => ({ from: schoolYearStart(to), to });

/** The days in a period that have lessons. */
export function schoolDaysIn({ from, to }: Period, { settings }: School): string[] {
  const voivodeship = schoolVoivodeship(settings);
  return Array.from({ length: daysBetween(from, to) + 1 }, (_, days) => addDays(from, days)).filter(
    (day) => weekday(day) <= 5 && !isDayOff(day, voivodeship),
  );
}

/** Returns the earlier period, or undefined if days off would make a comparison misleading. */
export function comparablePeriod(
  period: Period,
  earlier: Period,
  school: School,
): Period | undefined {
  const [days, before] = [period, earlier].map((one) => schoolDaysIn(one, school).length);
  return areComparable(days ?? 0, before ?? 0) ? earlier : undefined;
}

/** Whether two numbers of days or lessons are close enough for a fair comparison. */
export const areComparable = (now: number, before: number): boolean =>
  Math.abs(now - before) <= before / 10;

export const isWithin = (day: string, { from, to }: Period) => from <= day && day <= to;

export interface AttendanceFigures {
  /** The number of entries. There is one for each pupil and lesson. */
  total: number;
  /** Present or late. */
  attended: number;
  /** A percentage with one decimal. Null if there are no entries. */
  rate: number | null;
  absent: number;
  /** Absent without an excuse. */
  unexcused: number;
  late: number;
}

/** Below this percentage of attended lessons, a class or pupil needs attention. */
export const ATTENDANCE_LIMIT = 90;

export function attendanceFigures(
  entries: readonly StoredRecord<"attendance">[],
): AttendanceFigures {
  const count = (...statuses: string[]) =>
    entries.filter(({ data }) => statuses.includes(data.status)).length;
  const attended = count("Obecny", "Spóźniony");
  return {
    total: entries.length,
    attended,
    rate: percentage(attended, entries.length),
    absent: count(...absentStatuses),
    unexcused: count("Nieobecny"),
    late: count("Spóźniony"),
  };
}

/**
 * The weighted average as in the gradebook, and the number of grades in it. Grades with a plus or
 * minus count only if `modifiers` is true.
 */
export function gradeFigures(
  grades: readonly StoredRecord<"grades">[],
  { settings }: School,
  modifiers = false,
): { count: number; average: number | null } {
  const counted = grades.map(({ id, createdAt, data }) => ({ ...data, id, createdAt }));
  const { count, average } = weightedGradeAverage(
    counted,
    modifiers,
    gradeCorrectionPolicy(settings),
  );
  return { count, average: average === undefined ? null : round(average, 2) };
}

/**
 * The average with and without the grades that have a plus or minus. Warnings use the higher of the
 * two values, praise the lower one.
 */
export const averageRangeOf = (
  grades: readonly StoredRecord<"grades">[],
  school: School,
): GradeRange | undefined =>
  gradeRange((modifiers) => gradeFigures(grades, school, modifiers).average);

/**
 * Returns a function for the change of the average between two sets of grades. Its parameter tells
 * whether grades with a plus or minus count. The result is null if one set has no average.
 */
export const averageChange =
  (
    before: readonly StoredRecord<"grades">[],
    now: readonly StoredRecord<"grades">[],
    school: School,
    decimals = 2,
  ) =>
  (modifiers = false): number | null => {
    const [from, to] = [before, now].map((part) => gradeFigures(part, school, modifiers).average);
    return typeof from === "number" && typeof to === "number" ? round(to - from, decimals) : null;
  };

/** A percentage with one decimal. Null if `whole` is 0. */
export const percentage = (part: number, whole: number): number | null =>
  whole ? round((part / whole) * 100, 1) : null;

/** A percentage as an integer. Null if `whole` is 0. */
export const wholePercentage = (part: number, whole: number): number | null =>
  whole ? round((part / whole) * 100, 0) : null;

/** The change in percent with one decimal. Null if the earlier figure is unknown or 0. */
export const changeInPercent = (now: number, before?: number): number | null =>
  before ? round(((now - before) / before) * 100, 1) : null;
