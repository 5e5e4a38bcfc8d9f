import { warsawDayOf } from "../../../src/core/time/dates";
import type { DevelopmentReport } from "../../../src/dashboards/development/developmentReport";
import { exercisesOf, isIndependent } from "../../adventure/practice/exercises";
import { skills } from "../../adventure/practice/skills/skills";
import type { Call } from "../../http/call";
import { isWithin, type Period, wholePercentage } from "../figures";
import type { Translate } from "./insightsOf";

/**
 * The skills that the pupil has practised, and how many exercises were solved without mistakes or
 * hints.
 */
export function practiceOf(
  call: Call,
  pupilId: string,
  period: Period,
  translate: Translate,
): NonNullable<DevelopmentReport["practice"]> {
  const exercises = exercisesOf(call, pupilId).filter(({ createdAt, data }) =>
    isWithin(warsawDayOf(data.completedAt || createdAt), period),
  );
  const practisedSkills = skills.flatMap(({ id, name }) => {
    const sessions = exercises.filter(({ data }) => data.skill === id);
    if (!sessions.length) return [];
    const completed = sessions.filter(({ data }) => data.completedAt);
    const independent = completed.filter(({ data }) => isIndependent(data)).length;
    return {
      id,
      name: translate(name),
      completed: completed.length,
      independent,
      sessions: sessions.length,
      independentPercent: wholePercentage(independent, completed.length),
    };
  });
  return {
    independent: practisedSkills.reduce((sum, { independent }) => sum + independent, 0),
    skills: practisedSkills,
  };
}
