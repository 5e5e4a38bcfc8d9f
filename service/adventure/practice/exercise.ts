import type { PracticeSkill } from "../../../src/adventure/practice/practice";
import type { IconName } from "../../../src/core/kit/iconRegistry";
import type { Chance } from "../../demo/seeded";

export interface ExerciseStep {
  ask: string;
  /** Without them a number is typed. */
  options?: readonly string[];
  /** The number, or the place of the right option, counted from 1. */
  answer: number;
  hint: string;
}

/** From an easy exercise for the youngest to a hard one for the oldest. */
export type Size = 1 | 2 | 3 | 4 | 5;

/** How to begin, a part of the way, and the result. */
export type Steps = readonly [ExerciseStep, ExerciseStep, ExerciseStep];

export interface Skill extends PracticeSkill {
  icon: IconName;
  /** How words about it begin, as a search reads them: "ulam" is in "działania na ułamkach". */
  stem: string;
  /** The same chance gives the same exercise. */
  make: (chance: Chance, size: Size) => Steps;
}

/** A whole number from the first to the last, both included. */
export const between = (chance: Chance, [first, last]: readonly [number, number]) =>
  first + chance.whole(last - first + 1);

/** Ways to begin, in any order; the first one given is right. */
export function waysToBegin(
  chance: Chance,
  ask: string,
  ways: readonly [string, string, string],
  hint: string,
): ExerciseStep {
  const options = [...ways];
  for (let at = options.length - 1; at > 0; at--) {
    const [option] = options.splice(chance.whole(at + 1), 1);
    if (option !== undefined) options.push(option);
  }
  return { ask, options, answer: options.indexOf(ways[0]) + 1, hint };
}
