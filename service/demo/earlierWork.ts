import { groupBy } from "../../src/core/lists/groupBy";
import { addDays, weekStart } from "../../src/core/time/dates";
import { isWithin, type Period, periodEndingOn } from "../dashboards/figures";
import { countActions, workWithin } from "../dashboards/schoolWork";
import type { Store } from "../store/openStore";
import { createDemoContext } from "./demoContext";
import { demoSchoolId } from "./ids";
import { isSchoolDay } from "./schoolDays";

const WEEKS = 9;

/**
 * Adds activity from before the generated records, which begin only a few weeks ago. Otherwise, a
 * month could not be compared with the one before. Weeks with little or no data get a copy of most
 * of the recent activity.
 */
export function addEarlierWork({ activity }: Store, now: string): void {
  const { today, earlierSchoolDay, randomFor } = createDemoContext(now);
  // During a break, the last week with a school day is a better model than the last seven days.
  const fullWeek = periodEndingOn(addDays(weekStart(earlierSchoolDay(1)), 6), 7);
  const lately = periodEndingOn(addDays(today, -1), 7);
  const log = activity.since(demoSchoolId, addDays(fullWeek.from, -7 * WEEKS));

  for (const [category, known] of groupBy(log, (work) => work.category)) {
    const actionsIn = (period: Period) => countActions(workWithin(known, period));
    const week = actionsIn(lately) > actionsIn(fullWeek) ? lately : fullWeek;
    for (let weeks = 1; weeks <= WEEKS; weeks++) {
      const back = (day: string) => addDays(day, -7 * weeks);
      const earlier = { from: back(week.from), to: back(week.to) };
      if (4 * actionsIn(earlier) > actionsIn(week)) continue;
      for (const work of known.filter(({ day }) => isWithin(day, week))) {
        const day = back(work.day);
        const happened = randomFor(`${work.userId}:${category}:${day}`).happens(0.9);
        if (happened && isSchoolDay(day)) activity.addDemo(demoSchoolId, { ...work, day });
      }
    }
  }
}
