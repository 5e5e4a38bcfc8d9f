import { addDays, warsawMoment } from "../../../src/core/time/dates";
import { storedExercisesIn } from "../../adventure/practice/exercises";
import { startedMissionsIn } from "../../adventure/startedWork";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { quizAttemptsIn } from "../../teaching/quiz";
import { comparablePeriod, periodBefore } from "../figures";

/**
 * How many pupils have practised or submitted something today, and how many had at the same time a
 * week ago. Counting that whole day would make today look inactive every morning.
 */
export function pupilsToday(call: Call, pupils: ReadonlySet<string>, today: string) {
  const { store, school } = call;
  // This number can differ from the weekly figures. Those use the activity log, which also counts
  // pupils who have only continued earlier work.
  const practised = [
    ...storedExercisesIn(call).list(school.id),
    ...startedMissionsIn(store).list(school.id),
  ]
    .filter(({ ownerId }) => pupils.has(ownerId))
    .flatMap(({ ownerId, createdAt, data }) =>
      [createdAt, data.completedAt].map((at) => ({ pupil: ownerId, at })),
    );
  const quizzes = quizAttemptsIn(store)
    .list(school.id)
    .map(({ ownerId, createdAt }) => ({ pupil: ownerId, at: createdAt }));
  const handedIn = readRecords(call, "submissions").map(({ studentId, createdAt }) => ({
    pupil: studentId,
    at: createdAt,
  }));
  const work = [...practised, ...quizzes, ...handedIn].filter(
    ({ pupil, at }) => at && pupils.has(pupil),
  );

  const midnight = (day: string) => warsawMoment(`${day} 00:00`).getTime();
  const elapsed = Date.now() - midnight(today);
  /** Counts the pupils who were active on that day until the current time of day. */
  const countActive = (day: string) => {
    const start = midnight(day);
    const isThen = (at: string) => start <= Date.parse(at) && Date.parse(at) <= start + elapsed;
    return new Set(work.filter(({ at }) => isThen(at)).map(({ pupil }) => pupil)).size;
  };
  const [active, lastWeek] = [countActive(today), countActive(addDays(today, -7))];
  const period = { from: today, to: today };
  const isComparable = comparablePeriod(period, periodBefore(period, 7), school) !== undefined;
  const points = pupils.size ? (100 * (active - lastWeek)) / pupils.size : 0;
  return { active, lastWeek, deltaPoints: isComparable ? Math.round(points) : null };
}
