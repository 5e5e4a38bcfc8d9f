/*
 * Joins the texts of all subject areas into one record and expands them into the finished plans.
 * Each row of planList supplies the topic id that picks its texts, and expandPlan turns the row
 * and the texts into one LessonPlan. This happens once, when the module is first loaded, so later
 * lookups share the same plan objects.
 */
import { plans as computing } from "./computing/plans";
import { plans as earlyNumbers } from "./earlyNumbers/plans";
import { plans as earlyReading } from "./earlyReading/plans";
import { plans as earlyWorld } from "./earlyWorld/plans";
import { plans as englishLessons } from "./englishLessons/plans";
import { expandPlan } from "./expandPlan";
import { plans as geographyAndHistory } from "./geographyAndHistory/plans";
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
import { plans as sportAndTutorTime } from "./sportAndTutorTime/plans";

export { lessonLevels, lessonPhases } from "./expandPlan";

/**
 * The key type comes from the first column of planList, so the compiler can report a listed topic
 * that has no texts. The reverse is not reported: texts without a row are accepted here and never
 * become a plan. If two areas used the same key, the later spread would win.
 */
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
  ...geographyAndHistory,
  ...englishLessons,
  ...computing,
  ...scienceAndArts,
  ...sportAndTutorTime,
};

/**
 * The order of the library is the order of planList; the order of the spreads above has no effect
 * on it.
 */
export const lessonPlans: readonly LessonPlan[] = planList.map((row) =>
  expandPlan(row, texts[row[0]]),
);

/**
 * Compares the id exactly, without trimming or changing case, and gives undefined when nothing
 * matches, so callers must handle a topic without a plan.
 */
export const lessonPlanFor = (topicId: string): LessonPlan | undefined =>
  lessonPlans.find((plan) => plan.topicId === topicId);
