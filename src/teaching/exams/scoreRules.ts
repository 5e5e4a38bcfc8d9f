import { withDecimalSign } from "../../core/text/formatNumber";
import { defaultGradeScale, type GradeScale, gradeForPercent, type ScaleGrade } from "./gradeScale";

/** The letters for multiple-choice questions on a paper answer sheet. */
export const answerLetters = ["A", "B", "C", "D", "E"] as const;

export interface GradeSuggestion {
  percent: number;
  grade: ScaleGrade;
}

/**
 * The percentage and grade for an online exam. The percentage has one decimal and is always rounded
 * down. Undefined if there is nothing to grade.
 */
export function scoreToPercentGrade(
  score: number | undefined,
  maximum: number | undefined,
  scale: GradeScale = defaultGradeScale,
): GradeSuggestion | undefined {
  if (score === undefined || maximum === undefined) return undefined;
  if (!Number.isFinite(score) || !Number.isFinite(maximum) || maximum <= 0 || score < 0) {
    return undefined;
  }
  // Without the billionth, a rounding error would make 32.3 of 38 points 84.9% instead of 85%.
  const tenths = Math.floor((score * 1000) / maximum + 1e-9);
  const percent = Math.min(100, tenths / 10);
  return { percent, grade: gradeForPercent(percent, scale) };
}

/**
 * The percentage for a paper answer sheet, rounded to the nearest tenth. Extra points may give more
 * than 100%.
 */
export const sheetScorePercent = (score: number, maximum: number | undefined): number =>
  maximum ? Math.round((score / maximum) * 1000) / 10 : 0;

export const formatExamPercent = (percent: number) => `${withDecimalSign(percent)}%`;
