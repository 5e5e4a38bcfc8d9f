import type { Badge } from "../badges/badge";
import type { LearningOverview, MissionProgress, MissionSummary, QuestLand } from "./learning";
import { type LandProgress, questLands } from "./map/questLands";

export type LandWithProgress = QuestLand & LandProgress;

const isDone = (progress: readonly MissionProgress[], { id }: MissionSummary) =>
  progress.some(({ missionId, completed }) => completed && missionId === id);

/** The server's lands in the order of the trail; lands that are not on the map come first. */
export function orderLands({ worlds, missions, progress }: LearningOverview): LandWithProgress[] {
  const place = (name: string) => questLands.indexOf(name);
  return worlds
    .map((land) => {
      const own = missions.filter(({ world }) => world === land.name);
      const done = own.filter((mission) => isDone(progress, mission)).length;
      return { ...land, total: own.length, done };
    })
    .sort((one, other) => place(one.name) - place(other.name));
}

/**
 * The land where the pupil continues: the first with unfinished missions, otherwise the first with
 * any.
 */
export const currentLand = (lands: readonly LandWithProgress[]): LandWithProgress | undefined =>
  lands.find(({ total, done }) => done < total) ?? lands.find(({ total }) => total > 0);

interface MissionOrder {
  /** The missions closest to the pupil's class. */
  closest: MissionSummary[];
  /** The others, the closest first. */
  others: MissionSummary[];
  /** The distance in classes between the pupil and the closest missions. */
  distance: number;
  next: MissionSummary | undefined;
}

/** Sorts a land's missions for a pupil of this class; without a class, all are equally close. */
export function orderMissions(
  missions: readonly MissionSummary[],
  progress: readonly MissionProgress[],
  grade: number | undefined,
): MissionOrder {
  const distanceOf = ({ grades }: MissionSummary) =>
    grade && grades?.length ? Math.min(...grades.map((own) => Math.abs(own - grade))) : 0;
  const distance = missions.length ? Math.min(...missions.map(distanceOf)) : 0;
  const closest = missions.filter((mission) => distanceOf(mission) === distance);
  const others = missions
    .filter((mission) => distanceOf(mission) !== distance)
    .sort((one, other) => distanceOf(one) - distanceOf(other));
  const next = [...closest, ...others].find((mission) => !isDone(progress, mission));
  return { closest, others, distance, next };
}

/** The title of the badge for each mission, by the mission's id. */
export const badgeTitles = (badges: readonly Badge[]): ReadonlyMap<string, string> =>
  new Map(badges.flatMap(({ title, missions = [] }) => missions.map((id) => [id, title])));

/** Badges for adults, and for pupils until the server's badges have loaded. */
export function fallbackQuestBadges(
  progress: readonly MissionProgress[],
  discoveredLands: number,
): Badge[] {
  const done = progress.filter(({ completed }) => completed);
  const safe = done.filter(({ missionId }) => missionId.startsWith("safe-"));
  const badges = [
    { title: "Pierwszy krok", icon: "Footprints", earned: done.length >= 1 },
    { title: "Odkrywca", icon: "Compass", earned: discoveredLands >= 3 },
    { title: "Wytrwały", icon: "Medal", earned: done.length >= 6 },
    { title: "CyberStrażnik", icon: "ShieldCheck", earned: safe.length >= 4 },
  ];
  return badges.map((badge) => ({
    ...badge,
    id: badge.title,
    hint: badge.earned ? "Zdobyto" : "Przed Tobą",
  }));
}
