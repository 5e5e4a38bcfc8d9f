import { difficultyLevels as lessonLevels } from "../../journal/records/recordOptions";
import { plans as computing } from "./computing/plans";
import { plans as earlyNumbers } from "./earlyNumbers/plans";
import { plans as earlyReading } from "./earlyReading/plans";
import { plans as earlyWorld } from "./earlyWorld/plans";
import { plans as earthAndPast } from "./earthAndPast/plans";
import { plans as englishLessons } from "./englishLessons/plans";
import type { LessonPlan } from "./LessonPlan";
import { plans as mathsFractions } from "./mathsFractions/plans";
import { plans as mathsNumbers } from "./mathsNumbers/plans";
import { plans as mathsShapes } from "./mathsShapes/plans";
import { plans as nature } from "./nature/plans";
import type { PlanTexts } from "./PlanTexts";
import { planList } from "./planList";
import { plans as polishLanguage } from "./polishLanguage/plans";
import { plans as polishReading } from "./polishReading/plans";
import { plans as scienceAndArts } from "./scienceAndArts/plans";
import { plans as together } from "./together/plans";

export { lessonLevels };

/** The steps of every lesson, with their minutes. */
export const lessonPhases = [
  ["Wprowadzenie", 5],
  ["Odkrywamy", 12],
  ["Ćwiczymy", 15],
  ["Sprawdzamy", 8],
  ["Podsumowanie", 5],
] as const;

const texts: Record<(typeof planList)[number][0], PlanTexts> = {
  ...earlyNumbers,
  ...earlyReading,
  ...earlyWorld,
  ...mathsNumbers,
  ...mathsFractions,
  ...mathsShapes,
  ...polishLanguage,
  ...polishReading,
  ...nature,
  ...earthAndPast,
  ...englishLessons,
  ...computing,
  ...scienceAndArts,
  ...together,
};

export const lessonPlans: readonly LessonPlan[] = planList.map(
  ([topicId, subject, first, last]) => {
    const { flow, homework, differentiation, keywords, ...rest } = texts[topicId];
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
