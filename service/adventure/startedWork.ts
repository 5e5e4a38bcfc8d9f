import { warsawToday } from "../../src/core/time/dates";
import type { Store } from "../store/openStore";

/** A mission that a pupil has started, and perhaps finished. */
export interface StartedMission {
  missionId: string;
  world: string;
  /** The number of finished steps. */
  step: number;
  /** Empty until the last step is done. */
  completedAt: string;
  /** The mission's points once it is finished, and 0 before. */
  xp: number;
}

/**
 * An exercise that a pupil has started, and perhaps finished. The rest of its data is used only in
 * `practice`.
 */
export interface StartedExercise {
  skill: string;
  hints: number;
  mistakes: number;
  /** Empty until the last step is done. */
  completedAt: string;
}

/** One entry for each mission that a pupil has started. Its id comes from `startedMissionId`. */
export const startedMissionsIn = (store: Store) => store.collection<StartedMission>("missionDeeds");
export const startedMissionId = (pupilId: string, missionId: string) => `${pupilId}:${missionId}`;

export const exercisesIn = <Exercise extends StartedExercise = StartedExercise>(store: Store) =>
  store.collection<Exercise>("exercises");

/** The missions and exercises that a pupil has finished. */
export interface FinishedWork {
  missions: StartedMission[];
  exercises: StartedExercise[];
}

export function finishedWorkOf(store: Store, schoolId: string, pupilId: string): FinishedWork {
  const finished = <Entry extends { completedAt: string }>(entries: readonly { data: Entry }[]) =>
    entries.map(({ data }) => data).filter(({ completedAt }) => completedAt);
  return {
    missions: finished(startedMissionsIn(store).list(schoolId, pupilId)),
    exercises: finished(exercisesIn(store).list(schoolId, pupilId)),
  };
}

/** The days on which the pupil has finished something, without duplicates. */
export function activeDaysOf({ missions, exercises }: FinishedWork): string[] {
  const moments = [...missions, ...exercises].map(({ completedAt }) => new Date(completedAt));
  return [...new Set(moments.map((moment) => warsawToday(moment)))];
}
