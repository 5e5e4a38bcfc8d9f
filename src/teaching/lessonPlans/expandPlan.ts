import type { SchoolSubject } from "../../core/school/subjects";
import { difficultyLevels as lessonLevels } from "../../journal/records/recordOptions";
import type { LessonPlan } from "./LessonPlan";
import type { PlanTexts } from "./PlanTexts";

export { lessonLevels };

/** The steps of every lesson, with their length in minutes. */
export const lessonPhases = [
  ["Wprowadzenie", 5],
  ["Odkrywamy", 12],
  ["Ćwiczymy", 15],
  ["Sprawdzamy", 8],
  ["Podsumowanie", 5],
] as const;

/** Builds the whole plan of a 45-minute lesson from its row in `planList` and its texts. */
export function expandPlan(
  [topicId, subject, first, last]: readonly [string, SchoolSubject, number, number],
  { flow, homework, differentiation, keywords, ...texts }: PlanTexts,
): LessonPlan {
  return {
    topicId,
    subject,
    ...texts,
    grades: Array.from({ length: last - first + 1 }, (_, index) => first + index),
    minutes: 45,
    flow: lessonPhases.map(([phase, minutes], index) => ({
      phase,
      minutes,
      activity: flow[index] ?? "",
    })),
    homework: lessonLevels.map((level, index) => ({ level, task: homework[index] ?? "" })),
    differentiation: lessonLevels.map((level, index) => ({
      level,
      tip: differentiation[index] ?? "",
    })),
    keywords: keywords.split(", "),
  };
}
