import { cutText } from "../../core/text/cutText";
import { withDecimalSign } from "../../core/text/formatNumber";
import type { GradeCategory, GradeValue } from "../../journal/grades/gradeValues";
import { gradeFormValues } from "../../journal/grades/gradeValues";
import { type GradeScale, gradeForPercent } from "../exams/gradeScale";
import { sheetScorePercent } from "../exams/scoreRules";
import type { AnswerSheet, SheetResult } from "./answerSheet";
import { pointsOfRow, verdictOf } from "./readAnswers";
import { typedNumber } from "./typedNumber";

/** What a teacher decides about one reading; texts as they are typed. */
export interface SheetReview {
  /** By row, the options chosen in this review. */
  choices: Readonly<Record<string, readonly number[]>>;
  /** By open task. */
  openPoints: Readonly<Record<string, string>>;
  extraPoints: string;
  studentId: string;
  /** Empty while the grade follows the proposal. */
  value: string;
  weight: string;
  category: GradeCategory;
  day: string;
  description: string;
  /** The grade that the teacher has ticked: the scale may propose another one since. */
  confirmed?: GradeValue;
}

const LONGEST_TITLE = 200;

export function startReview(sheet: AnswerSheet, result: SheetResult, today: string): SheetReview {
  return {
    choices: {},
    openPoints: Object.fromEntries(result.open.map(({ n, points }) => [n, writePoints(points)])),
    extraPoints: writePoints(result.extraPoints),
    studentId: result.studentId || result.suggestedStudentId || "",
    value: "",
    weight: sheet.category === "Sprawdzian" ? "3" : "2",
    category: sheet.category,
    day: today,
    description: `Karta odpowiedzi: ${cutText(sheet.title, LONGEST_TITLE)}`,
  };
}

const writePoints = (points: number | null | undefined) =>
  points === null || points === undefined ? "" : withDecimalSign(points);

/** What the decisions amount to at the moment. */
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
  const score = [...closed, ...typed].reduce<number>((sum, points) => sum + (points ?? 0), 0);
  const percent = sheetScorePercent(score, result.maxPoints);
  // While something typed is no number there is nothing to propose.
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

/** The body of a correction; throws the sentence that says what can't be sent. */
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
      result.open.map(({ n, max }) => [n, readPoints(`Zadanie ${n}`, openPoints[n] ?? "", max)]),
    ),
    studentId: studentId || null,
    ...(sheet.extraMax > 0 && {
      extraPoints: readPoints("Pozostałe zadania", extraPoints, sheet.extraMax),
    }),
  };
}

/** Points are kept in halves. */
function readPoints(name: string, text: string, max: number): number | null {
  const points = typedNumber(text);
  if (points === null) return null;
  if (Number.isFinite(points) && points >= 0 && points <= max) return Math.round(points * 2) / 2;
  throw new Error(`${name}: wpisz od 0 do ${withDecimalSign(max)} pkt.`);
}

/** The grade as it is confirmed; the version of its reading is added when it is sent. */
export const gradeRequest = (review: SheetReview, value: GradeValue) => ({
  studentId: review.studentId,
  value,
  weight: Number(review.weight),
  category: review.category,
  day: review.day,
  description: review.description.trim(),
  confirm: true,
});
