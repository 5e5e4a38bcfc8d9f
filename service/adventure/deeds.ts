import { warsawToday } from "../../src/core/time/dates";
import type { Store } from "../store/openStore";

/** A pupil's progress in one mission. */
export interface MissionDeed {
  missionId: string;
  world: string;
  /** The number of finished steps. */
  step: number;
  /** Empty until the last step is done. */
  completedAt: string;
  /** The points for the mission. 0 until it is finished. They count only once. */
  xp: number;
}

/**
 * The data of an exercise that progress is counted from. The same documents also hold the
 * exercise's state.
 */
export interface ExerciseDeed {
  skill: string;
  hints: number;
  mistakes: number;
  /** Empty until the last step is done. */
  completedAt: string;
}

/** One entry for each mission that a pupil has started. Its id consists of both ids. */
export const missionDeedsIn = (store: Store) => store.collection<MissionDeed>("missionDeeds");
export const missionDeedId = (pupilId: string, missionId: string) => `${pupilId}:${missionId}`;

export const exercisesIn = <Exercise extends ExerciseDeed = ExerciseDeed>(store: Store) =>
  store.collection<Exercise>("exercises");

/** The missions and exercises that a pupil has finished. */
export interface Deeds {
  missions: MissionDeed[];
  exercises: ExerciseDeed[];
}

export function deedsOf(store: Store, schoolId: string, pupilId: string): Deeds {
  const finished = <Deed extends { completedAt: string }>(entries: readonly { data: Deed }[]) =>
    entries.map(({ data }) => data).filter(({ completedAt }) => completedAt);
  return {
    missions: finished(missionDeedsIn(store).list(schoolId, pupilId)),
    exercises: finished(exercisesIn(store).list(schoolId, pupilId)),
  };
}

/** The days on which the pupil has finished something, without duplicates. */
export function daysOf({ missions, exercises }: Deeds): string[] {
  const moments = [...missions, ...exercises].map(({ completedAt }) => new Date(completedAt));
  return [...new Set(moments.map((moment) => warsawToday(moment)))];
}
