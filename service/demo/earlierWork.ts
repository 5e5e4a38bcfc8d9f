import { groupBy } from "../../src/core/lists/groupBy";
import { addDays, weekStart } from "../../src/core/time/dates";
import { activityWithin, countActions } from "../dashboards/activityFigures";
import { isWithin, type Period, periodEndingOn } from "../dashboards/figures";
import type { Store } from "../store/openStore";
import { createDemoContext } from "./demoContext";
import { demoSchoolId } from "./ids";
import { isSchoolDay } from "./schoolDays";

const WEEKS = 9;

/**
 * Adds activity from before the generated records, which begin only a few weeks ago. Otherwise, a
 * month could not be compared with the one before. Earlier weeks with little or no activity get a
 * copy of most of the latest week's activity.
 */
export function addEarlierWork({ activity }: Store, now: string): void {
  const { today, earlierSchoolDay, randomFor } = createDemoContext(now);
  // During a break, the last week with a school day has more activity to copy than the last seven
  // days.
  const lastSchoolWeek = periodEndingOn(addDays(weekStart(earlierSchoolDay(1)), 6), 7);
  const lastSevenDays = periodEndingOn(addDays(today, -1), 7);
  const log = activity.since(demoSchoolId, addDays(lastSchoolWeek.from, -7 * WEEKS));

  for (const [category, recorded] of groupBy(log, (work) => work.category)) {
    const actionsIn = (period: Period) => countActions(activityWithin(recorded, period));
    const model =
      actionsIn(lastSevenDays) > actionsIn(lastSchoolWeek) ? lastSevenDays : lastSchoolWeek;
    for (let weeksAgo = 1; weeksAgo <= WEEKS; weeksAgo++) {
      const moveBack = (day: string) => addDays(day, -7 * weeksAgo);
      const earlier = { from: moveBack(model.from), to: moveBack(model.to) };
      if (4 * actionsIn(earlier) > actionsIn(model)) continue;
      for (const work of recorded.filter(({ day }) => isWithin(day, model))) {
        const day = moveBack(work.day);
        const happened = randomFor(`${work.userId}:${category}:${day}`).happens(0.9);
        if (happened && isSchoolDay(day)) activity.addDemo(demoSchoolId, { ...work, day });
      }
    }
  }
}
