import { groupBy } from "../../../src/core/lists/groupBy";
import type { ClassPulse } from "../../../src/dashboards/teacher/teacherDashboard";
import { type Exercise, isIndependent } from "../../adventure/practice/exercises";
import { nameOfHardestSkill } from "../../adventure/practice/practiceOverview";

const MIN_EXERCISES = 3;

/**
 * How well the pupils of a class can solve exercises: the number of pupils at each level, and the
 * skill that is hardest for them.
 */
export function pulseOf(pupils: ReadonlySet<string>, exercises: readonly Exercise[]): ClassPulse {
  const own = exercises.filter(({ ownerId }) => pupils.has(ownerId));
  const states = [...groupBy(own, ({ ownerId }) => ownerId).values()].map((done) => {
    const share = (count: number) => count / done.length;
    if (done.length < MIN_EXERCISES) return "practicing";
    if (share(done.filter(({ data }) => data.hints === 0).length) >= 0.7) return "mastered";
    return share(done.filter(({ data }) => isIndependent(data)).length) < 0.4
      ? "help"
      : "practicing";
  });
  const count = (state: (typeof states)[number]) => states.filter((one) => one === state).length;
  return {
    mastered: count("mastered"),
    practicing: count("practicing"),
    help: count("help"),
    none: pupils.size - states.length,
    focus: nameOfHardestSkill(own.map(({ data }) => data)) ?? "",
  };
}
