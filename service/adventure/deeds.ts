import { warsawToday } from "../../src/core/time/dates";
import type { Store } from "../store/openStore";

/** How far a pupil has come in one mission. */
export interface MissionDeed {
  missionId: string;
  world: string;
  /** The steps already done. */
  step: number;
  /** Empty until the last step is done. */
  completedAt: string;
  /** The points that the mission has brought: none until then, and never again. */
  xp: number;
}

/** What counts of an exercise; practice keeps more of it in the same place. */
export interface ExerciseDeed {
  skill: string;
  hints: number;
  mistakes: number;
  /** Empty until the last step is done. */
  completedAt: string;
}

/** One for each mission that somebody has begun, under both their ids. */
export const missionDeedsIn = (store: Store) => store.collection<MissionDeed>("missionDeeds");
export const missionDeedId = (pupilId: string, missionId: string) => `${pupilId}:${missionId}`;

export const exercisesIn = <Exercise extends ExerciseDeed = ExerciseDeed>(store: Store) =>
  store.collection<Exercise>("exercises");

/** What a pupil has finished. */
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

/** The days on which a pupil has finished something, each once. */
export function daysOf({ missions, exercises }: Deeds): string[] {
  const moments = [...missions, ...exercises].map(({ completedAt }) => new Date(completedAt));
  return [...new Set(moments.map((moment) => warsawToday(moment)))];
}
