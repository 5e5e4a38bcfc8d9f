import { sumValues } from "../../core/sumValues";
import { cutText } from "../../core/text/cutText";
import { withDecimalSign } from "../../core/text/formatNumber";
import type { GradeCategory, GradeValue } from "../../journal/grades/gradeValues";
import { gradeFormValues } from "../../journal/grades/gradeValues";
import { type GradeScale, gradeForPercent } from "../exams/gradeScale";
import { sheetScorePercent } from "../exams/scoreRules";
import type { AnswerSheet, SheetResult } from "./answerSheet";
import { pointsOfRow, verdictOf } from "./sheetAnswers";
import { typedNumber } from "./typedNumber";

/** The teacher's decisions about one result. Numbers are kept as they were typed. */
export interface SheetReview {
  /** The options chosen in this review, by row. */
  choices: Readonly<Record<string, readonly number[]>>;
  /** The typed points, by open question. */
  openPoints: Readonly<Record<string, string>>;
  extraPoints: string;
  studentId: string;
  /** Empty while the proposed grade applies. */
  value: string;
  weight: string;
  category: GradeCategory;
  day: string;
  description: string;
  /**
   * The grade that the teacher has confirmed. The scale may have changed since and propose another.
   */
  confirmed?: GradeValue;
}

const MAX_TITLE_LENGTH = 200;

export function startReview(sheet: AnswerSheet, result: SheetResult, today: string): SheetReview {
  return {
    choices: {},
    openPoints: Object.fromEntries(result.open.map(({ n, points }) => [n, formatPoints(points)])),
    extraPoints: formatPoints(result.extraPoints),
    studentId: result.studentId || result.suggestedStudentId || "",
    value: "",
    weight: sheet.category === "Sprawdzian" ? "3" : "2",
    category: sheet.category,
    day: today,
    description: `Karta odpowiedzi: ${cutText(sheet.title, MAX_TITLE_LENGTH)}`,
  };
}

const formatPoints = (points: number | null | undefined) =>
  points === null || points === undefined ? "" : withDecimalSign(points);

/** Calculates the result of the current decisions. */
export function summarizeReview(
  sheet: Pick<AnswerSheet, "extraMax">,
  result: Pick<SheetResult, "rows" | "open" | "maxPoints">,
  review: Pick<SheetReview, "choices" | "openPoints" | "extraPoints" | "value" | "confirmed">,
  scale: GradeScale,
) {
  const { choices, openPoints, extraPoints } = review;
  const verdicts = result.rows.map((row) => verdictOf(row, choices[row.row]));
  const typed = [
    ...result.open.map(({ n }) => typedNumber(openPoints[n] ?? "")),
    ...(sheet.extraMax > 0 ? [typedNumber(extraPoints)] : []),
  ];
  const closed = result.rows.map((row) => pointsOfRow(row, choices[row.row]));
  const open = typed.map((points) => toHalfPoints(points ?? 0));
  const score = sumValues([...closed, ...open]);
  const percent = sheetScorePercent(score, result.maxPoints);
  // If a typed text is not a number, no grade can be proposed.
  const proposed = Number.isNaN(score) ? undefined : gradeForPercent(percent, scale);
  const count = (wanted: string) => verdicts.filter((verdict) => verdict === wanted).length;
  const value = gradeFormValues.find((value) => value === (review.value || proposed));
  return {
    score,
    percent,
    proposed,
    correct: count("correct"),
    wrong: count("wrong"),
    unresolved: count("uncertain"),
    missing: typed.filter((points) => points === null).length,
    value,
    isConfirmed: value !== undefined && value === review.confirmed,
  };
}

/**
 * The body of a correction request. Throws an error with a message for the user if the input is
 * invalid.
 */
export function correctionRequest(
  sheet: Pick<AnswerSheet, "extraMax">,
  result: Pick<SheetResult, "open" | "version">,
  review: Pick<SheetReview, "choices" | "openPoints" | "extraPoints" | "studentId">,
) {
  const { choices, openPoints, extraPoints, studentId } = review;
  return {
    version: result.version,
    corrections: choices,
    openPoints: Object.fromEntries(
      result.open.map(({ n, max }) => [n, parsePoints(`Zadanie ${n}`, openPoints[n] ?? "", max)]),
    ),
    studentId: studentId || null,
    ...(sheet.extraMax > 0 && {
      extraPoints: parsePoints("Pozostałe zadania", extraPoints, sheet.extraMax),
    }),
  };
}

/** Points are saved in steps of one half. */
const toHalfPoints = (points: number) => Math.round(points * 2) / 2;

function parsePoints(name: string, text: string, max: number): number | null {
  const points = typedNumber(text);
  if (points === null) return null;
  if (Number.isFinite(points) && points >= 0 && points <= max) return toHalfPoints(points);
  throw new Error(`${name}: wpisz od 0 do ${withDecimalSign(max)} pkt.`);
}

/** The body for saving the confirmed grade. The result's version is added when it is sent. */
export const gradeRequest = (review: SheetReview, value: GradeValue) => ({
  studentId: review.studentId,
  value,
  weight: Number(review.weight),
  category: review.category,
  day: review.day,
  description: review.description.trim(),
  confirm: true,
});
