import { warsawDayOf } from "../../src/core/time/dates";
import { missions } from "../adventure/missions/missions";
import { isIndependent } from "../adventure/practice/exercises";
import type { FinishedWork } from "../adventure/startedWork";
import { isWithin, type Period } from "./figures";

/** The estimated duration of an exercise, since learning time is never measured. */
export const EXERCISE_MINUTES = 8;

/** The day in Warsaw on which something was finished. */
export const dayOf = ({ completedAt }: { completedAt: string }) => warsawDayOf(completedAt);

export const finishedWithin = (work: FinishedWork, period: Period): FinishedWork => ({
  missions: work.missions.filter((entry) => isWithin(dayOf(entry), period)),
  exercises: work.exercises.filter((entry) => isWithin(dayOf(entry), period)),
});

interface LearningFigures {
  /** An estimate: the planned minutes of the missions, and `EXERCISE_MINUTES` for each exercise. */
  minutes: number;
  exercises: number;
  /** Exercises solved without mistakes or hints. */
  independent: number;
  missions: number;
  xp: number;
}

export function learningFigures(work: FinishedWork): LearningFigures {
  const plannedFor = (missionId: string) =>
    missions.find(({ id }) => id === missionId)?.minutes ?? 0;
  const planned = work.missions.reduce((sum, { missionId }) => sum + plannedFor(missionId), 0);
  return {
    minutes: planned + EXERCISE_MINUTES * work.exercises.length,
    exercises: work.exercises.length,
    independent: work.exercises.filter(isIndependent).length,
    missions: work.missions.length,
    xp: work.missions.reduce((sum, { xp }) => sum + xp, 0),
  };
}
