import { round } from "../../src/core/round";
import { addDays, daysBetween, weekday } from "../../src/core/time/dates";
import { isDayOff, schoolVoivodeship } from "../../src/journal/calendar/schoolCalendar";
import { gradeCorrectionPolicy } from "../../src/journal/grades/gradeCorrectionPolicy";
import { weightedGradeAverage } from "../../src/journal/grades/gradeCounting";
import { type GradeRange, gradeRange } from "../../src/journal/grades/gradeRange";
import { absentStatuses } from "../../src/journal/records/recordOptions";
import type { StoredRecord } from "../store/records";
import type { School } from "../store/users";

/*
 * What dashboards and reports count, each figure in one place: two screens that show it for the same
 * days show the same.
 */

/** From one day to another, both included. */
export interface Period {
  from: string;
  to: string;
}

/** So many days that end with the given one. */
export const daysUntil = (to: string, days: number): Period => ({
  from: addDays(to, 1 - days),
  to,
});

/** The days before a period, as many as it has. */
export function periodBefore({ from, to }: Period, days: number): Period {
  return { from: addDays(from, -days), to: addDays(to, -days) };
}

/** The school year up to a day. */
export function schoolYearUntil(to: string): Period {
  const [year = 0, month = 0] = to.split("-").map(Number);
  return { from: `${month >= 9 ? year : year - 1}-09-01`, to };
}

/** The days of a period on which the school has classes. */
export function schoolDaysIn({ from, to }: Period, { settings }: School): string[] {
  const voivodeship = schoolVoivodeship(settings);
  return Array.from({ length: daysBetween(from, to) + 1 }, (_, days) => addDays(from, days)).filter(
    (day) => weekday(day) <= 5 && !isDayOff(day, voivodeship),
  );
}

/** The earlier period, unless days off make what was done in the two a false comparison. */
export function likePeriod(period: Period, earlier: Period, school: School): Period | undefined {
  const [days, before] = [period, earlier].map((one) => schoolDaysIn(one, school).length);
  return isAsLong(days ?? 0, before ?? 0) ? earlier : undefined;
}

/** Whether two counts of days or lessons are near enough to compare what fell into them. */
export const isAsLong = (now: number, before: number): boolean =>
  Math.abs(now - before) <= before / 10;

export const isWithin = (day: string, { from, to }: Period) => from <= day && day <= to;

export interface AttendanceFigures {
  /** Entries, one for each pupil and lesson. */
  total: number;
  /** Present or late. */
  attended: number;
  /** Per cent with one decimal; null without entries. */
  rate: number | null;
  absent: number;
  /** Absent without an excuse. */
  unexcused: number;
  late: number;
}

/** Below so many per cent of lessons attended, a class or a pupil needs attention. */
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
    rate: share(attended, entries.length),
    absent: count(...absentStatuses),
    unexcused: count("Nieobecny"),
    late: count("Spóźniony"),
  };
}

/**
 * The weighted average that the gradebook shows, and how many grades are behind it. It leaves out
 * grades with a plus or minus unless `modifiers` are asked for.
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

/** What verdicts on the grades go by. */
export const standingOf = (
  grades: readonly StoredRecord<"grades">[],
  school: School,
): GradeRange | undefined =>
  gradeRange((modifiers) => gradeFigures(grades, school, modifiers).average);

/**
 * How the average moves from some grades to others, read with or without those that carry a plus or
 * minus; null where one of the two has none.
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

/** Per cent with one decimal, or null when there is no whole. */
export const share = (part: number, whole: number): number | null =>
  whole ? round((part / whole) * 100, 1) : null;

/** The same as a whole number. */
export const wholeShare = (part: number, whole: number): number | null =>
  whole ? round((part / whole) * 100, 0) : null;

/** How much a figure has changed, in per cent with one decimal; null without an earlier one. */
export const change = (now: number, before?: number): number | null =>
  before ? round(((now - before) / before) * 100, 1) : null;
