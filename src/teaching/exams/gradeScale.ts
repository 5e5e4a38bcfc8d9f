import { parseGradeValue } from "../../journal/grades/gradeCounting";
import type { GradeValue } from "../../journal/grades/gradeValues";

/** The grades that a threshold can propose. The minus is U+2212. */
export const scaleGradeValues = [
  "6",
  "6−",
  "5+",
  "5",
  "5−",
  "4+",
  "4",
  "4−",
  "3+",
  "3",
  "3−",
  "2+",
  "2",
  "2−",
  "1+",
  "1",
  "zal.",
  "nzal.",
] as const satisfies readonly GradeValue[];

export type ScaleGrade = (typeof scaleGradeValues)[number];

/** Proposes a grade from `min` percent of the points upward. */
export interface GradeThreshold {
  min: number;
  grade: ScaleGrade;
}

/** In the order that the school has chosen. */
export type GradeScale = readonly GradeThreshold[];

export interface SchoolGradeScale {
  scale: GradeScale;
  /** Whether the school has its own scale; otherwise the default one applies. */
  custom: boolean;
}

export const defaultGradeScale: GradeScale = [
  { min: 96, grade: "6" },
  { min: 85, grade: "5" },
  { min: 70, grade: "4" },
  { min: 50, grade: "3" },
  { min: 30, grade: "2" },
  { min: 0, grade: "1" },
];

export const highestFirst = <Threshold extends { min: number }>(
  scale: readonly Threshold[],
): Threshold[] => scale.toSorted((one, other) => other.min - one.min);

/** The grade for a percentage. Below all thresholds it is the grade of the lowest one. */
export function gradeForPercent(percent: number, scale: GradeScale = defaultGradeScale) {
  const sorted = highestFirst(scale.length ? scale : defaultGradeScale);
  const earned = sorted.find(({ min }) => min <= percent) ?? sorted.at(-1);
  return earned?.grade ?? "1";
}

export const isPassFailGrade = (grade: string) => grade === "zal." || grade === "nzal.";

/** A number for comparing grades. */
export const scaleGradeRank = (grade: string): number =>
  isPassFailGrade(grade) ? Number(grade === "zal.") : (parseGradeValue(grade) ?? 0);
