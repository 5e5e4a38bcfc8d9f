import type { Badge, LevelProgress } from "../../src/adventure/badges/badge";
import { levelFromXp } from "../../src/adventure/badges/levelFromXp";
import type { Call } from "../http/call";
import { type BadgeRule, furtherBadges, mainBadges } from "./badgeRules";
import { missions } from "./missions/missions";
import {
  type FinishedWork,
  finishedWorkOf,
  type StartedMission,
  startedMissionsIn,
} from "./startedWork";

/**
 * Returns the pupil's points and level. Like badges, they are always calculated from the finished
 * work, so every screen shows the same.
 */
export function levelOf({ store, school }: Call, pupilId: string): Required<LevelProgress> {
  const finished = finishedWorkOf(store, school.id, pupilId);
  return levelFromXp(finished.missions.reduce((sum, { xp }) => sum + xp, 0));
}

/** All missions that the pupil has started, the latest first. */
export const missionProgressOf = ({ store, school }: Call, pupilId: string): StartedMission[] =>
  startedMissionsIn(store)
    .list(school.id, pupilId)
    .map(({ data }) => data);

/** Returns the badges in the language of the request. */
export function badgesOf(call: Call, pupilId: string): { badges: Badge[]; moreBadges: Badge[] } {
  const work = finishedWorkOf(call.store, call.school.id, pupilId);
  const show = (rule: BadgeRule) => showBadge(call, rule, work);
  return { badges: mainBadges.map(show), moreBadges: furtherBadges.map(show) };
}

function showBadge(call: Call, rule: BadgeRule, work: FinishedWork): Badge {
  const { id, title, icon, hint, category, target, count, isCounted } = rule;
  const progress = count(work);
  const countedMissions =
    isCounted && missions.filter(({ id, world }) => isCounted({ missionId: id, world }));
  return {
    id,
    title: call.translate(title),
    icon,
    hint: call.translate(hint),
    category,
    earned: progress >= target,
    progress,
    target,
    missions: countedMissions?.map(({ id }) => id),
  };
}
