import { round } from "../../core/round";
import type { GradeCorrectionPolicy } from "./gradeCorrectionPolicy";
import { findChainRoot } from "./gradeCorrections";
import { type GradeCategory, type GradeValue, isTermGradeCategory } from "./gradeValues";

/** The fields of a grade that are needed to calculate averages. */
export interface CountedGrade {
  id: string;
  value: GradeValue;
  category: GradeCategory;
  weight: number;
  day?: string;
  createdAt?: string;
  improvesGradeId?: string;
}

/** What a plus or minus adds to a grade. */
const modifierValues: Record<string, number> = { "+": 0.5, "\u2212": -0.25 };

/**
 * Returns the number for a grade such as "4+", or undefined if it has none. Without
 * `withModifiers`, grades with a plus or minus have none.
 */
export function parseGradeValue(
  value: string | undefined,
  withModifiers = true,
): number | undefined {
  const [, digit, modifier = ""] = /^([1-6])([+\u2212]?)$/.exec(value ?? "") ?? [];
  if (!digit || (modifier && !withModifiers)) return undefined;
  return Number(digit) + (modifierValues[modifier] ?? 0);
}

export function isCountableGrade(grade: CountedGrade, withModifiers: boolean): boolean {
  return (
    !isTermGradeCategory(grade.category) &&
    parseGradeValue(grade.value, withModifiers) !== undefined &&
    Number.isFinite(grade.weight) &&
    grade.weight > 0
  );
}

/**
 * The grades that count towards an average, in their original order. Unless the policy is `BOTH`,
 * only one grade of each chain of corrections counts, the winner. If the winner is a "4+" and the
 * average ignores plus and minus grades, no grade of its chain counts.
 */
export function selectCountingGrades<T extends CountedGrade>(
  grades: readonly T[],
  policy: GradeCorrectionPolicy = "BOTH",
  withModifiers = false,
): T[] {
  if (policy === "BOTH") return grades.filter((grade) => isCountableGrade(grade, withModifiers));

  const originalIds = new Map(grades.map((grade) => [grade.id, grade.improvesGradeId]));
  const winners = new Map<string, Candidate<T>>();
  for (const grade of grades) {
    if (!isCountableGrade(grade, true)) continue;
    const { root, depth } = findChainRoot(grade.id, originalIds);
    const next = { grade, depth };
    const winner = winners.get(root);
    if (!winner || beats(next, winner, policy)) winners.set(root, next);
  }
  const won = new Set([...winners.values()].map(({ grade }) => grade));
  return grades.filter((grade) => won.has(grade) && isCountableGrade(grade, withModifiers));
}

export interface GradeAverage {
  /** The number of grades that count. */
  count: number;
  /** The sum of their weights. */
  weight: number;
  average: number | undefined;
}

export function weightedGradeAverage(
  grades: readonly CountedGrade[],
  withModifiers = false,
  policy: GradeCorrectionPolicy = "BOTH",
): GradeAverage {
  const counting = selectCountingGrades(grades, policy, withModifiers);
  let weight = 0;
  let sum = 0;
  for (const grade of counting) {
    weight += grade.weight;
    sum += (parseGradeValue(grade.value) ?? 0) * grade.weight;
  }
  return { count: counting.length, weight, average: weight ? sum / weight : undefined };
}

export const gradeAverageText = (average: number): string => round(average, 2).toFixed(2);

interface Candidate<T> {
  grade: T;
  /** 0 for the first grade of a chain, 1 for its correction, 2 for the correction of that one. */
  depth: number;
}

/** Whether `next`, which comes later in the list, replaces the current winner. */
function beats<T extends CountedGrade>(
  next: Candidate<T>,
  winner: Candidate<T>,
  policy: GradeCorrectionPolicy,
): boolean {
  if (policy !== "REPLACE") {
    const gain =
      (parseGradeValue(next.grade.value) ?? 0) - (parseGradeValue(winner.grade.value) ?? 0);
    if (gain) return gain > 0;
  }
  const nextDay = next.grade.day ?? "";
  const winnerDay = winner.grade.day ?? "";
  if (nextDay !== winnerDay) return nextDay > winnerDay;
  if (next.depth !== winner.depth) return next.depth > winner.depth;
  return (next.grade.createdAt ?? "") >= (winner.grade.createdAt ?? "");
}
