import { warsawDayOf } from "../../src/core/time/dates";
import { missions } from "../adventure/missions/missions";
import { isIndependent } from "../adventure/practice/exercises";
import type { FinishedWork } from "../adventure/startedWork";
import { isWithin, type Period } from "./figures";

/** The estimated duration of an exercise, since learning time is never measured. */
export const EXERCISE_MINUTES = 8;

/** The day in Warsaw on which something was finished. */
export const dayOf = ({ completedAt }: { completedAt: string }) => warsawDayOf(completedAt);

export const deedsWithin = (deeds: FinishedWork, period: Period): FinishedWork => ({
  missions: deeds.missions.filter((deed) => isWithin(dayOf(deed), period)),
  exercises: deeds.exercises.filter((deed) => isWithin(dayOf(deed), period)),
});

interface LearningFigures {
  /** An estimate: the planned duration of the missions, and some minutes for each exercise. */
  minutes: number;
  exercises: number;
  /** Exercises solved without help. */
  independent: number;
  missions: number;
  xp: number;
}

export function learningFigures(deeds: FinishedWork): LearningFigures {
  const plannedFor = (missionId: string) =>
    missions.find(({ id }) => id === missionId)?.minutes ?? 0;
  const planned = deeds.missions.reduce((sum, { missionId }) => sum + plannedFor(missionId), 0);
  return {
    minutes: planned + EXERCISE_MINUTES * deeds.exercises.length,
    exercises: deeds.exercises.length,
    independent: deeds.exercises.filter(isIndependent).length,
    missions: deeds.missions.length,
    xp: deeds.missions.reduce((sum, { xp }) => sum + xp, 0),
  };
}
