import { z } from "zod";
import {
  type GradeThreshold,
  highestFirst,
  isPassFailGrade,
  scaleGradeRank,
  scaleGradeValues,
} from "./gradeScale";

interface ScaleRule {
  message: string;
  isMet: (scale: readonly Pick<GradeThreshold, "min" | "grade">[]) => boolean;
}

/** If a scale breaks several rules, the editor reports the first of them. */
const scaleRules: readonly ScaleRule[] = [
  {
    message: "Każdy próg procentowy może wystąpić tylko raz.",
    isMet: (scale) => new Set(scale.map(({ min }) => min)).size === scale.length,
  },
  {
    message: "Najniższy próg skali musi wynosić 0%.",
    isMet: (scale) => Math.min(...scale.map(({ min }) => min)) === 0,
  },
  {
    message: "Nie łącz ocen szkolnych z zaliczeniem w jednej skali.",
    isMet: (scale) => new Set(scale.map(({ grade }) => isPassFailGrade(grade))).size < 2,
  },
  {
    message: "Wyższy próg musi dawać wyższą ocenę.",
    isMet(scale) {
      const ranks = highestFirst(scale).map(({ grade }) => scaleGradeRank(grade));
      return ranks.every((rank, index) => index === 0 || rank < (ranks[index - 1] ?? 0));
    },
  },
];

const threshold = z.strictObject({
  min: z.number().min(0).max(100),
  grade: z.enum(scaleGradeValues),
});

export const gradeScaleSchema = z
  .array(threshold)
  .min(2)
  .max(12)
  .superRefine((scale, context) => {
    for (const { message, isMet } of scaleRules) {
      if (!isMet(scale)) context.addIssue({ code: "custom", message });
    }
  });

/** Why the scale is invalid; empty if it is valid. */
export function gradeScaleProblem(scale: readonly GradeThreshold[]): string {
  const broken = scaleRules.find(({ isMet }) => !isMet(scale));
  if (broken) return broken.message;
  return gradeScaleSchema.safeParse(scale).success
    ? ""
    : "Każdy próg musi mieć wartość od 0 do 100% i jedną z dostępnych ocen.";
}
