/*
 * Builds the adventure part of the parents' dashboard for one child. Badges and level are looked
 * up by the child's id, while the counts per world and the recent missions come from
 * `finishedWork`, which `readChild` has read already. The worlds follow the fixed list `lands`, so
 * one without finished missions still appears, with 0 done.
 */
import type { ParentAchievements } from "../../../src/dashboards/parent/parentDashboard";
import { lands } from "../../adventure/lands";
import { missions } from "../../adventure/missions/missions";
import { badgesOf, levelOf } from "../../adventure/pupilProgress";
import type { Call } from "../../http/call";
import { dayOf } from "../learningFigures";
import type { ChildRecords } from "./childRecords";

const RECENT_MISSIONS = 5;

/** The child's progress in the adventure, with the same figures as on the child's own screens. */
export function achievementsOf(
  call: Call,
  { child, finishedWork }: ChildRecords,
): ParentAchievements {
  // Both lists count towards `earned` and `total`: 4 badges and 6 more give a total of 10.
  const { badges, moreBadges } = badgesOf(call, child.id);
  const all = [...badges, ...moreBadges];
  return {
    badges,
    more: moreBadges,
    earned: all.filter(({ earned }) => earned).length,
    total: all.length,
    ...levelOf(call, child.id),
    worlds: lands.map(({ name }) => ({
      name,
      done: finishedWork.missions.filter(({ world }) => world === name).length,
      total: missions.filter(({ world }) => world === name).length,
    })),
    recentMissions: finishedWork.missions
      .toSorted((one, other) => other.completedAt.localeCompare(one.completedAt))
      .slice(0, RECENT_MISSIONS)
      .map((mission) => ({
        id: mission.missionId,
        title: call.translate(missions.find(({ id }) => id === mission.missionId)?.title ?? ""),
        world: mission.world,
        day: dayOf(mission),
        xp: mission.xp,
      })),
  };
}
