import { addDays, weekday, weekStart } from "../../src/core/time/dates";
import { isDayOff } from "../../src/journal/calendar/schoolCalendar";

export const demoVoivodeship = "mazowieckie";

export const isSchoolDay = (day: string) =>
  weekday(day) <= 5 && !isSummer(day) && !isDayOff(day, demoVoivodeship);

/** The calendar knows one school year, and every summer is free from the first Friday after 20 June. */
function isSummer(day: string): boolean {
  const lastDay = addDays(weekStart(`${day.slice(0, 4)}-06-23`), 4);
  return day > lastDay && day.slice(5) < "09";
}

/** The day itself, or the next one with classes. */
export const schoolDayFrom = (day: string): string =>
  isSchoolDay(day) ? day : schoolDayFrom(addDays(day, 1));

/** The day itself, or the next one with classes, and then so many days with classes more. */
export const schoolDayAfter = (day: string, more: number): string =>
  more ? schoolDayAfter(addDays(schoolDayFrom(day), 1), more - 1) : schoolDayFrom(day);

/** So many days with classes before a day, the last one first. */
export function schoolDaysBefore(day: string, count: number): string[] {
  const days: string[] = [];
  for (let earlier = addDays(day, -1); days.length < count; earlier = addDays(earlier, -1)) {
    if (isSchoolDay(earlier)) days.push(earlier);
  }
  return days;
}

/** A week that is no break, whatever single days it loses. */
const isTaught = (monday: string) =>
  [0, 1, 2, 3, 4].filter((days) => isSchoolDay(addDays(monday, days))).length > 2;

/** The Mondays of the last weeks that were no break and have begun, the latest first. */
export function lastTaughtWeeks(today: string, count: number): string[] {
  const weeks: string[] = [];
  for (let monday = weekStart(today); weeks.length < count; monday = addDays(monday, -7)) {
    if (isTaught(monday) && schoolDayFrom(monday) <= today) weeks.push(monday);
  }
  return weeks;
}

/**
 * The Mondays from so many taught weeks before a week to so many after it: where a break lies
 * between, the school is seen on both its sides.
 */
export function schoolWeeks(monday: string, before: number, after: number): string[] {
  const weeksBeside = (step: number, count: number) => {
    const weeks: string[] = [];
    for (let week = monday, taught = 0; taught < count; taught += Number(isTaught(week))) {
      week = addDays(week, step);
      weeks.push(week);
    }
    return weeks;
  };
  return [...weeksBeside(-7, before).reverse(), monday, ...weeksBeside(7, after)];
}
