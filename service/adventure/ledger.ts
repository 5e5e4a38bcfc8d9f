import type { Badge, LevelProgress } from "../../src/adventure/badges/badge";
import { levelFromXp } from "../../src/adventure/badges/levelFromXp";
import type { Call } from "../http/call";
import { type BadgeRule, furtherBadges, mainBadges } from "./badgeRules";
import { type Deeds, deedsOf, type MissionDeed, missionDeedsIn } from "./deeds";
import { missions } from "./missions/missions";

/**
 * The one ledger of the adventure: points, level and badges are always counted from what a pupil
 * has done, so that every screen tells the same.
 */
export function levelOf({ store, school }: Call, pupilId: string): Required<LevelProgress> {
  const { missions } = deedsOf(store, school.id, pupilId);
  return levelFromXp(missions.reduce((sum, { xp }) => sum + xp, 0));
}

/** Every mission that the pupil has begun, the latest first. */
export const missionProgressOf = ({ store, school }: Call, pupilId: string): MissionDeed[] =>
  missionDeedsIn(store)
    .list(school.id, pupilId)
    .map(({ data }) => data);

/** In the words of the reader's language. */
export function badgesOf(call: Call, pupilId: string): { badges: Badge[]; moreBadges: Badge[] } {
  const deeds = deedsOf(call.store, call.school.id, pupilId);
  const show = (rule: BadgeRule) => showBadge(call, rule, deeds);
  return { badges: mainBadges.map(show), moreBadges: furtherBadges.map(show) };
}

function showBadge(call: Call, rule: BadgeRule, deeds: Deeds): Badge {
  const { id, title, icon, hint, category, target, count, takes } = rule;
  const progress = count(deeds);
  const leadsTo = takes && missions.filter(({ id, world }) => takes({ missionId: id, world }));
  return {
    id,
    title: call.say(title),
    icon,
    hint: call.say(hint),
    category,
    earned: progress >= target,
    progress,
    target,
    missions: leadsTo?.map(({ id }) => id),
  };
}
