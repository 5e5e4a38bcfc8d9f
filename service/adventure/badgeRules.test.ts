/*
 * Checks the badge rules against small made-up work, and against the real avatar options, icons,
 * translations and missions. The helpers build finished missions and exercises on numbered days,
 * and `earnedWith` applies each rule to them. The last test covers the points for each level.
 */
import { expect, it } from "vitest";
import { avatarCategories } from "../../src/adventure/avatar/avatarConfig";
import { avatarOptionTable } from "../../src/adventure/avatar/avatarOptions";
import { levelFromXp } from "../../src/adventure/badges/levelFromXp";
import { iconRegistry } from "../../src/core/kit/iconRegistry";
import { translator } from "../translator";
import { furtherBadges, mainBadges } from "./badgeRules";
import { missions } from "./missions/missions";
import type { FinishedWork } from "./startedWork";

const rules = [...mainBadges, ...furtherBadges];
const ids = rules.map(({ id }) => id);

/**
 * Numbers beyond the month roll over: 32 is 1 February, and 0 is 31 December 2025. Noon in UTC is
 * on the same date in Warsaw.
 */
const day = (number: number) => new Date(Date.UTC(2026, 0, number, 12)).toISOString();
const mission = (missionId: string, world = "CyberMiasto", on = 1) => ({
  missionId,
  world,
  step: 3,
  completedAt: day(on),
  xp: 40,
});
const exercise = (on: number, hints = 0) => ({
  skill: "addition",
  hints,
  mistakes: 0,
  completedAt: day(on),
});
const times = <Item>(count: number, make: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => make(index));

/**
 * A badge is earned once its count reaches the target. The ids come in the order of the rules,
 * main badges first, so the expected lists below must keep that order.
 */
const earnedWith = ({ missions = [], exercises = [] }: Partial<FinishedWork>) =>
  rules.filter(({ count, target }) => count({ missions, exercises }) >= target).map(({ id }) => id);

// Steps of 9 days put seven days into a span of 54, which fits into 60. Steps of 90 days never
// have two within 60.
it.each<[string, Partial<FinishedWork>, string[]]>([
  ["no work", {}, []],
  ["a first mission", { missions: [mission("a", "Las Liczb")] }, ["pierwszy-krok"]],
  [
    "three lands",
    { missions: ["Las Liczb", "Strefa AI", "Kraina Słów"].map((world) => mission(world, world)) },
    ["odkrywca", "pierwszy-krok"],
  ],
  [
    "kindness in CyberMiasto",
    { missions: [mission("safe-kindness"), mission("safe-hurtful-meme")] },
    ["pomocny-kolega", "pierwszy-krok"],
  ],
  ["ten exercises without help", { exercises: times(10, () => exercise(1)) }, ["samodzielny"]],
  ["ten exercises with a hint", { exercises: times(10, () => exercise(1, 1)) }, []],
  ["seven days with breaks", { exercises: times(7, (at) => exercise(at * 9, 1)) }, ["7-dni"]],
  ["seven days over two years", { exercises: times(7, (at) => exercise(at * 90, 1)) }, []],
  [
    "seven days, then a long break",
    { exercises: [...times(7, (at) => exercise(at, 1)), exercise(300, 1)] },
    ["7-dni"],
  ],
])("gives badges for %s", (_what, work, earned) => expect(earnedWith(work)).toEqual(earned));

it("has all badges that unlock parts of the avatar, in both languages", () => {
  const wanted = avatarCategories.flatMap((category) =>
    avatarOptionTable[category].options.flatMap(({ unlock }) => unlock?.badge ?? []),
  );
  // A badge that an avatar option needs but no rule gives would leave that option locked for good.
  expect(ids).toEqual(expect.arrayContaining(wanted));
  expect(new Set(ids).size).toBe(ids.length);
  expect(rules.filter(({ icon }) => !(icon in iconRegistry))).toEqual([]);
  const texts = rules.flatMap(({ title, hint }) => [title, hint]);
  // A text that comes back unchanged counts as untranslated.
  expect(texts.filter((text) => translator("en")(text) === text)).toEqual([]);
});

it("lets pupils from grade 2 on earn each badge with missions for their grade or lower ones", () => {
  // Lists each gap as the badge and the grade, such as "mistrz-czytania 2". Badges without
  // `isCounted` are skipped.
  const missing = rules.flatMap(({ id, target, isCounted }) => {
    const countedMissions = missions.filter(({ id, world }) =>
      isCounted?.({ missionId: id, world }),
    );
    // The lowest grade of a mission decides, so one for grades 4 to 6 counts from grade 4 on.
    const countUpTo = (grade: number) =>
      countedMissions.filter(({ grades }) => Math.min(...grades) <= grade).length;
    const gradesWithTooFew = [2, 3, 4, 5, 6, 7, 8].filter(
      (grade) => isCounted && countUpTo(grade) < target,
    );
    return gradesWithTooFew.map((grade) => `${id} ${grade}`);
  });
  expect(missing).toEqual([]);
});

// A level takes 250 points: 749 is two full levels and 249 points, so level 3.
it.each([
  [0, 1, 0],
  [249, 1, 249],
  [250, 2, 0],
  [749, 3, 249],
])("%i points are level %i and %i points towards the next level", (xp, level, levelXp) => {
  expect(levelFromXp(xp)).toEqual({ level, levelXp, levelSize: 250, xp });
});
