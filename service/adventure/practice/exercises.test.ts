/*
 * Checks the exercise generators and the functions that sum up finished exercises, without a
 * server or a store. The first test runs each skill over fixed seeds, so a failure can be
 * repeated. The others pass short lists, newest first as `progressIn` needs, and a fixed time to
 * the functions that depend on today.
 */
import { expect, it } from "vitest";
import { SeededRandom } from "../../demo/seeded";
import { translator } from "../../translator";
import type { Difficulty } from "./exercise";
import { levelAfter, practisedToday, progressIn, skillsForToday } from "./exercises";
import { skills } from "./skills/skills";

const difficulties: readonly Difficulty[] = [1, 2, 3, 4, 5];
const toEnglish = translator("en");

it.each(skills.map((skill) => [skill.id, skill] as const))(
  "generates solvable exercises for %s, in both languages",
  (_id, { make, name, offline }) => {
    // 5 difficulties × 60 seeds × 3 steps make 900 steps per skill.
    const steps = difficulties.flatMap((difficulty) =>
      Array.from({ length: 60 }, (_, index) =>
        make(new SeededRandom(`${difficulty}:${index}`), difficulty),
      ).flat(),
    );
    // A choice needs three different options and an answer from 1 to 3. A typed answer must be a
    // whole number of at most 10,000 either side of zero.
    const unsolvable = steps.filter(({ answer, options }) =>
      options
        ? new Set(options).size !== 3 || !options[answer - 1]
        : !Number.isInteger(answer) || Math.abs(answer) > 10_000,
    );
    expect(unsolvable).toEqual([]);
    const positions = steps.flatMap(({ answer, options }) => (options ? [answer] : []));
    expect(new Set(positions)).toEqual(new Set([1, 2, 3]));

    const texts = steps.flatMap(({ question, hint, options = [] }) => [question, hint, ...options]);
    const untranslated = [name, offline, ...texts].filter((text) => {
      const english = toEnglish(text);
      // The pattern leaves out "ł" because the English texts keep "zł".
      return english === text || /[ąćęńóśżź]/i.test(english);
    });
    expect([...new Set(untranslated)]).toEqual([]);
  },
);

/** Finished on this day of May. Day 0 means that it is unfinished. */
const exercise = (day: number, skill = "addition", hints = 0, mistakes = 0) => ({
  skill,
  hints,
  mistakes,
  completedAt: day ? new Date(Date.UTC(2026, 4, day, 12)).toISOString() : "",
});

it("sums up a pupil's finished exercises", () => {
  // Six additions are finished, three of them without help, so the next level is 1 + 3 / 3 = 2.
  // `recent` holds the newest five, oldest first, so day 3 drops out.
  const exercises = [
    exercise(0),
    exercise(8, "addition", 0, 2),
    ...[7, 6, 5].map((day) => exercise(day)),
    exercise(4, "addition", 1),
    exercise(3, "addition", 3),
    exercise(2, "clock"),
  ];
  const withoutHelp = { hints: 0, mistakes: 0 };
  expect(progressIn(exercises)).toEqual([
    {
      id: "addition",
      completed: 6,
      independent: 3,
      nextLevel: 2,
      recent: [
        { hints: 1, mistakes: 0 },
        withoutHelp,
        withoutHelp,
        withoutHelp,
        { hints: 0, mistakes: 2 },
      ],
    },
    { id: "clock", completed: 1, independent: 1, nextLevel: 1, recent: [withoutHelp] },
  ]);
  expect([0, 2, 3, 5, 6, 50].map(levelAfter)).toEqual([1, 1, 2, 2, 3, 3]);
});

it("keeps today's plan while the pupil finishes exercises", () => {
  // The subtraction took a hint, so only addition has a count, 1, and goes last. The others tie at
  // 0 and keep their order from `skills`.
  const before = [exercise(7), exercise(6, "subtraction", 1)];
  const plan = skillsForToday(before, [], new Date("2026-05-08T15:00:00Z"));
  expect(plan).toEqual([
    "subtraction",
    "multiplication",
    "division",
    "clock",
    "fractions",
    "addition",
  ]);
  const after = [exercise(8, "subtraction"), ...before];
  expect(skillsForToday(after, [], new Date("2026-05-08T15:00:00Z"))).toEqual(plan);
  expect(practisedToday(after, new Date("2026-05-08T15:00:00Z"))).toEqual(["subtraction"]);
  // Half past midnight in Warsaw, when it is still the day before in UTC.
  expect(practisedToday(after, new Date("2026-05-08T22:30:00Z"))).toEqual([]);
});
