import { schoolSubjectList } from "../../../src/core/school/subjects";
import { foldSearchText } from "../../../src/core/search/searchText";
import { addDays, warsawDayOf, warsawToday } from "../../../src/core/time/dates";
import { isPaperTest } from "../../../src/journal/planner/plannerWeek";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { examsIn, findAttempt } from "../../teaching/exams/examStore";
import { skills } from "./skills/skills";

const DAYS_AHEAD = 7;

/** Skills for the pupil's mathematics tests, those of the next test first. */
export interface SchoolTestSkills {
  /** Also for tests that the pupil has started today, so that today's plan stays the same. */
  all: readonly string[];
  /** Only for tests that the pupil hasn't started. */
  upcoming: readonly string[];
}

export function skillsForSchoolTests(call: Call): SchoolTestSkills {
  const today = warsawToday();
  const last = addDays(today, DAYS_AHEAD);
  const tests = [
    ...onlineTests(call, today),
    ...readRecords(call, "events")
      .filter(
        ({ data }) => isPaperTest(data) && data.day > today && !mentionsOtherSubject(data.title),
      )
      .map(({ data }) => ({ day: data.day, title: data.title, isStarted: false })),
  ]
    .filter(({ day }) => day <= last)
    .sort((one, other) => one.day.localeCompare(other.day));
  const skillsOf = (own: typeof tests) => [...new Set(own.flatMap(({ title }) => skillsIn(title)))];
  return { all: skillsOf(tests), upcoming: skillsOf(tests.filter(({ isStarted }) => !isStarted)) };
}

function onlineTests({ store, school, user }: Call, today: string) {
  return examsIn(store)
    .list(school.id)
    .flatMap(({ id, data }) => {
      if (data.subject !== "Matematyka" || data.status === "CANCELLED") return [];
      if (!data.roster.includes(user.id) || warsawDayOf(data.closesAt) < today) return [];
      const attempt = findAttempt(store, school.id, id, user.id);
      if (attempt && warsawDayOf(attempt.data.startedAt) < today) return [];
      return {
        day: warsawDayOf(data.opensAt),
        title: data.title,
        isStarted: attempt !== undefined,
      };
    });
}

/**
 * The last word of each other subject's name, without its ending, so that "z języka polskiego"
 * matches "Język polski".
 */
const otherSubjectStems = schoolSubjectList
  .filter((subject) => subject !== "Matematyka")
  .map((subject) => foldSearchText(subject).split(" ").at(-1)?.slice(0, -2) ?? "")
  .filter((stem) => stem.length > 2);

export const mentionsOtherSubject = (title: string): boolean =>
  foldSearchText(title)
    .split(" ")
    .some((word) => otherSubjectStems.some((stem) => word.startsWith(stem)));

/** Returns the skills that a test's title mentions. */
export function skillsIn(title: string): string[] {
  const words = foldSearchText(title).split(" ");
  return skills
    .filter(({ stem }) => words.some((word) => word.startsWith(stem)))
    .map(({ id }) => id);
}
