import { withDecimalSign } from "../../core/text/formatNumber";
import { defaultGradeScale, type GradeScale, gradeForPercent, type ScaleGrade } from "./gradeScale";

/** The letters of an answer sheet's closed tasks. */
export const answerLetters = ["A", "B", "C", "D", "E"] as const;

export interface GradeSuggestion {
  percent: number;
  grade: ScaleGrade;
}

/** The rule of online exams: one decimal, never raised. Nothing where there is nothing to rate. */
export function scoreToPercentGrade(
  score: number | undefined,
  maximum: number | undefined,
  scale: GradeScale = defaultGradeScale,
): GradeSuggestion | undefined {
  if (score === undefined || maximum === undefined) return undefined;
  if (!Number.isFinite(score) || !Number.isFinite(maximum) || maximum <= 0 || score < 0) {
    return undefined;
  }
  // Without the billionth, 29 of 100 points would be 28.9%.
  const tenths = Math.floor((score * 1000) / maximum + 1e-9);
  const percent = Math.min(100, tenths / 10);
  return { percent, grade: gradeForPercent(percent, scale) };
}

/** The rule of paper answer sheets: to the nearest tenth; extra points may lead beyond 100%. */
export const sheetScorePercent = (score: number, maximum: number | undefined): number =>
  maximum ? Math.round((score / maximum) * 1000) / 10 : 0;

export const formatExamPercent = (percent: number) => `${withDecimalSign(percent)}%`;
