import type { FormReader } from "../../core/forms/formReader";
import { withIsoDays } from "../../core/time/dates";
import type { LessonSeries } from "./lessonSeries";
import type { PlannerWeek } from "./plannerWeek";
import { seriesDays } from "./seriesDays";

/** The form's values, before the server checks them. */
export interface SeriesInput extends Omit<LessonSeries, "subject"> {
  subject: string;
}

export const readSeries = ({ text }: FormReader): SeriesInput => ({
  classId: text("classId"),
  from: text("from"),
  to: text("to"),
  weekdays: JSON.parse(text("weekdays")),
  exclude: readDates(text("exclude")),
  title: text("title"),
  subject: text("subject"),
  start: text("start"),
  end: text("end"),
  room: text("room"),
  teacherId: text("teacherId"),
});

/** Reads dates separated by spaces, commas or semicolons. */
const readDates = (text: string): string[] =>
  withIsoDays(text)
    .split(/[\s,;]+/)
    .filter(Boolean);

/** Whether the week contains lessons of the series that a form has sent. */
export function containsSentSeries(
  week: PlannerWeek,
  { series }: { series?: SeriesInput },
): boolean {
  if (!series) return false;
  const days = seriesDays(series);
  return week.lessons.some(
    ({ classId, data }) =>
      classId === series.classId &&
      data.title === series.title.trim() &&
      data.start === series.start &&
      days.includes(data.day),
  );
}
