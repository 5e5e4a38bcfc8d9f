import type { PracticeSkill } from "../../../src/adventure/practice/practice";
import type { IconName } from "../../../src/core/kit/iconRegistry";
import type { SeededRandom } from "../../demo/seeded";

export interface ExerciseStep {
  question: string;
  /** Without options, the pupil types a number. */
  options?: readonly string[];
  /** The number, or the position of the right option, starting at 1. */
  answer: number;
  hint: string;
}

/** The difficulty, from easy exercises for the youngest pupils to hard ones for the oldest. */
export type Difficulty = 1 | 2 | 3 | 4 | 5;

/** They ask how to start, then for an intermediate result, and then for the final result. */
type Steps = readonly [ExerciseStep, ExerciseStep, ExerciseStep];

export interface Skill extends PracticeSkill {
  icon: IconName;
  /**
   * Finds school tests on this skill by a word in their title: "ulam" finds "działania na
   * ułamkach". It is in lower case and without accents.
   */
  stem: string;
  /** Must return the same exercise for the same seed of `random`. */
  make: (random: SeededRandom, difficulty: Difficulty) => Steps;
}

/** Returns a random whole number from the first to the last, both included. */
export const between = (random: SeededRandom, [first, last]: readonly [number, number]) =>
  first + random.integerBelow(last - first + 1);

/**
 * Creates the first step, which asks how to start. The first of `methods` is the right one. The
 * step shows them in random order.
 */
export function createFirstStep(
  random: SeededRandom,
  question: string,
  methods: readonly [string, string, string],
  hint: string,
): ExerciseStep {
  const options = [...methods];
  for (let at = options.length - 1; at > 0; at--) {
    const [option] = options.splice(random.integerBelow(at + 1), 1);
    if (option !== undefined) options.push(option);
  }
  return { question, options, answer: options.indexOf(methods[0]) + 1, hint };
}
