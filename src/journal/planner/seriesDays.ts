import { addDays, weekday } from "../../core/time/dates";
import type { LessonSeries } from "./lessonSeries";

/** The days on which a series of lessons is held. */
export function seriesDays({
  from,
  to,
  weekdays,
  exclude,
}: Pick<LessonSeries, "from" | "to" | "weekdays" | "exclude">): string[] {
  const days: string[] = [];
  // An unreadable day never moves on.
  for (let day = from; day <= to && addDays(day, 1) > day; day = addDays(day, 1)) {
    if (weekdays.includes(weekday(day)) && !exclude.includes(day)) days.push(day);
  }
  return days;
}
