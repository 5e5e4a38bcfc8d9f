import { addDays, weekday, weekStart } from "../../src/core/time/dates";
import { isDayOff } from "../../src/journal/calendar/schoolCalendar";

export const demoVoivodeship = "mazowieckie";

export const isSchoolDay = (day: string) =>
  weekday(day) <= 5 && !isSummer(day) && !isDayOff(day, demoVoivodeship);

/**
 * Calculates the summer holidays, since the school calendar covers only one year. They always start
 * after the first Friday after 20 June.
 */
function isSummer(day: string): boolean {
  const lastDay = addDays(weekStart(`${day.slice(0, 4)}-06-23`), 4);
  return day > lastDay && day.slice(5) < "09";
}

/** Returns the day if it is a school day, or else the next one. */
export const schoolDayFrom = (day: string): string =>
  isSchoolDay(day) ? day : schoolDayFrom(addDays(day, 1));

/**
 * Returns the day that is `more` school days later. If this day is a day off, it counts from the
 * next school day.
 */
export const schoolDayAfter = (day: string, more: number): string =>
  more ? schoolDayAfter(addDays(schoolDayFrom(day), 1), more - 1) : schoolDayFrom(day);

/** Returns the last `count` school days before a day, the latest first. */
export function schoolDaysBefore(day: string, count: number): string[] {
  const days: string[] = [];
  for (let earlier = addDays(day, -1); days.length < count; earlier = addDays(earlier, -1)) {
    if (isSchoolDay(earlier)) days.push(earlier);
  }
  return days;
}

/** Whether a week has at least three school days. */
const isTaught = (monday: string) =>
  [0, 1, 2, 3, 4].filter((days) => isSchoolDay(addDays(monday, days))).length > 2;

/**
 * The Mondays of the last `count` weeks with lessons, the latest first. The current week counts
 * once its first school day has come.
 */
export function lastTaughtWeeks(today: string, count: number): string[] {
  const weeks: string[] = [];
  for (let monday = weekStart(today); weeks.length < count; monday = addDays(monday, -7)) {
    if (isTaught(monday) && schoolDayFrom(monday) <= today) weeks.push(monday);
  }
  return weeks;
}

/**
 * The Mondays of this week and of the weeks around it. `before` and `after` are numbers of weeks
 * with lessons. Weeks without lessons are included but not counted, so that there is always data
 * before and after a break.
 */
export function schoolWeeks(monday: string, before: number, after: number): string[] {
  const weeksBeside = (step: number, count: number) => {
    const weeks: string[] = [];
    let week = monday;
    while (weeks.filter(isTaught).length < count) {
      week = addDays(week, step);
      weeks.push(week);
    }
    return weeks;
  };
  return [...weeksBeside(-7, before).reverse(), monday, ...weeksBeside(7, after)];
}
