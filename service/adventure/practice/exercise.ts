import type { PracticeSkill } from "../../../src/adventure/practice/practice";
import type { IconName } from "../../../src/core/kit/iconRegistry";
import type { SeededRandom } from "../../demo/seeded";

export interface ExerciseStep {
  ask: string;
  /** Without options, the pupil types a number. */
  options?: readonly string[];
  /** The number, or the position of the right option, starting at 1. */
  answer: number;
  hint: string;
}

/** The difficulty, from easy exercises for the youngest pupils to hard ones for the oldest. */
export type Size = 1 | 2 | 3 | 4 | 5;

/** The way to start, an intermediate result, and the final result. */
type Steps = readonly [ExerciseStep, ExerciseStep, ExerciseStep];

export interface Skill extends PracticeSkill {
  icon: IconName;
  /**
   * The beginning of words about the skill, in folded text: "ulam" finds "działania na ułamkach".
   */
  stem: string;
  /** Must return the same exercise for the same `random`. */
  make: (random: SeededRandom, size: Size) => Steps;
}

/** Returns a random whole number from the first to the last, both included. */
export const between = (random: SeededRandom, [first, last]: readonly [number, number]) =>
  first + random.integerBelow(last - first + 1);

/**
 * Creates the first step, which asks how to start. The first of the given ways is the right one.
 * The step shows them in random order.
 */
export function waysToBegin(
  random: SeededRandom,
  ask: string,
  ways: readonly [string, string, string],
  hint: string,
): ExerciseStep {
  const options = [...ways];
  for (let at = options.length - 1; at > 0; at--) {
    const [option] = options.splice(random.integerBelow(at + 1), 1);
    if (option !== undefined) options.push(option);
  }
  return { ask, options, answer: options.indexOf(ways[0]) + 1, hint };
}
