import { foldSearchText } from "../../../src/core/search/searchText";
import { addDays, warsawDayOf, warsawToday } from "../../../src/core/time/dates";
import { isTest } from "../../../src/journal/planner/plannerWeek";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { examsIn, findAttempt } from "../../teaching/exams/examStore";
import { skills } from "./skills/skills";

const DAYS = 7;

/**
 * The skills that the pupil's tests of the next days ask for, the nearest test's first. What they
 * write today counts until tomorrow, since the plan of a day stays as it is.
 */
export function skillsForTests(call: Call): string[] {
  const today = warsawToday();
  const last = addDays(today, DAYS);
  const tests = [
    ...onlineTests(call, today),
    ...readRecords(call, "events")
      .filter(({ data }) => isTest(data) && data.day > today)
      .map(({ data }) => ({ day: data.day, title: data.title })),
  ];
  const found = tests
    .filter(({ day }) => day <= last)
    .sort((one, other) => one.day.localeCompare(other.day))
    .flatMap(({ title }) => skillsIn(title));
  return [...new Set(found)];
}

function onlineTests({ store, school, user }: Call, today: string) {
  return examsIn(store)
    .list(school.id)
    .filter(({ id, data }) => {
      if (data.status === "CANCELLED" || !data.roster.includes(user.id)) return false;
      if (warsawDayOf(data.closesAt) < today) return false;
      const attempt = findAttempt(store, school.id, id, user.id);
      return !attempt || warsawDayOf(attempt.data.startedAt) >= today;
    })
    .map(({ data }) => ({ day: warsawDayOf(data.opensAt), title: data.title }));
}

/** The skills that a test's title names. */
export function skillsIn(title: string): string[] {
  const words = foldSearchText(title).split(" ");
  return skills
    .filter(({ stem }) => words.some((word) => word.startsWith(stem)))
    .map(({ id }) => id);
}
