import { difficultyLevels as lessonLevels } from "../../journal/records/recordOptions";
import { plans as earlyNumbers } from "./earlyNumbers/plans";
import type { LessonPlan } from "./LessonPlan";
import type { PlanTexts } from "./PlanTexts";
import { planList } from "./planList";

export { lessonLevels };

/** The steps of every lesson, with their minutes. */
export const lessonPhases = [
  ["Wprowadzenie", 5],
  ["Odkrywamy", 12],
  ["Ćwiczymy", 15],
  ["Sprawdzamy", 8],
  ["Podsumowanie", 5],
] as const;

const texts: Partial<Record<(typeof planList)[number][0], PlanTexts>> = {
  ...earlyNumbers,
};

export const lessonPlans: readonly LessonPlan[] = planList.flatMap(
  ([topicId, subject, first, last]) => {
    const written = texts[topicId];
    if (!written) return [];
    const { flow, homework, differentiation, keywords, ...rest } = written;
    return {
      topicId,
      subject,
      ...rest,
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
  },
);

export const lessonPlanFor = (topicKey: string): LessonPlan | undefined =>
  lessonPlans.find(({ topicId }) => topicId === topicKey);
