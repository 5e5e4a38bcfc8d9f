import { z } from "zod";
import {
  clockTime,
  isoDate,
  optionalText,
  requiredText,
  schoolSubjects,
  uuidString,
} from "../../core/school/fieldRules";
import { daysBetween } from "../../core/time/dates";
import type { Lesson } from "../records/recordRules";

const MAX_DAYS = 90;

/** A lesson that is repeated on the same weekdays of every week. */
export const lessonSeriesRules = z
  .strictObject({
    classId: uuidString,
    from: isoDate,
    to: isoDate,
    /** 1 for Monday to 7 for Sunday. */
    weekdays: z.array(z.number().int().min(1).max(7)).min(1).max(7),
    exclude: z.array(isoDate).max(MAX_DAYS).default([]),
    title: requiredText(200),
    subject: schoolSubjects,
    start: clockTime,
    end: clockTime,
    room: optionalText(50),
    teacherId: uuidString,
  })
  .refine(({ from, to }) => from <= to && daysBetween(from, to) <= MAX_DAYS, {
    path: ["to"],
    error: `Wybierz zakres do ${MAX_DAYS} dni.`,
  })
  .refine(({ start, end }) => start < end, {
    path: ["end"],
    error: "Koniec musi być późniejszy niż początek.",
  });

export type LessonSeries = z.infer<typeof lessonSeriesRules>;

/**
 * An existing lesson that conflicts with a new one. The reason is what both need at the same time.
 */
export interface ConflictingLesson extends Pick<Lesson, "subject" | "start" | "end"> {
  reason: "class" | "teacher" | "room";
}

export interface SeriesPreview {
  /**
   * The lessons that the series would create. `conflict` tells whether a lesson conflicts with
   * existing ones. The local server lists these in `conflictsWith`; other servers may not.
   */
  items: { data: Lesson; conflict: boolean; conflictsWith?: ConflictingLesson[] }[];
  /** Identifies this preview. The save request must include it. */
  fingerprint: string;
}
