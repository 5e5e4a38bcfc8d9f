import { addDays, daysBetween, weekStart } from "../../src/core/time/dates";
import type { Store } from "../store/openStore";
import { createComposer } from "./composer";
import { demoSchoolId } from "./ids";
import { isSchoolDay } from "./schoolDays";

const WEEKS = 9;

/**
 * The demo school's records begin a few weeks ago, but its log goes back further, so that a month
 * can be compared with the one before: where it knows little, the school was nearly as busy as in
 * its last full week.
 */
export function addEarlierWork({ activity }: Store, now: string): void {
  const demo = createComposer(now);
  const monday = weekStart(demo.earlierSchoolDay(1));
  const weeksBack = (day: string) => Math.ceil(daysBetween(day, monday) / 7);
  const log = activity.since(demoSchoolId, addDays(monday, -7 * WEEKS));
  const counts = new Map<string, number>();
  for (const { category, day, actions } of log) {
    const week = `${category}:${weeksBack(day)}`;
    counts.set(week, (counts.get(week) ?? 0) + actions);
  }
  const isKnown = (category: string, weeks: number) =>
    2 * (counts.get(`${category}:${weeks}`) ?? 0) > (counts.get(`${category}:0`) ?? 0);

  for (const work of log.filter(({ day }) => weeksBack(day) === 0)) {
    const { userId, category, day } = work;
    const chance = demo.chance(`${userId}:${category}:${day}`);
    for (let weeks = 1; weeks <= WEEKS; weeks++) {
      const earlier = addDays(day, -7 * weeks);
      if (isKnown(category, weeks) || !isSchoolDay(earlier) || !chance.happens(0.9)) continue;
      activity.addDemo(demoSchoolId, { ...work, day: earlier });
    }
  }
}
