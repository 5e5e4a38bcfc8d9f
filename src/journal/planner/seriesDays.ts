import { addDays, weekday } from "../../core/time/dates";
import type { LessonSeries } from "./lessonSeries";

/** The dates of a series' lessons. */
export function seriesDays({
  from,
  to,
  weekdays,
  exclude,
}: Pick<LessonSeries, "from" | "to" | "weekdays" | "exclude">): string[] {
  const days: string[] = [];
  // The second condition stops the loop for an invalid date, which `addDays` does not change.
  for (let day = from; day <= to && addDays(day, 1) > day; day = addDays(day, 1)) {
    if (weekdays.includes(weekday(day)) && !exclude.includes(day)) days.push(day);
  }
  return days;
}
