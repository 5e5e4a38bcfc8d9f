import { answerLetters } from "../exams/scoreRules";

export type SheetReadState = "OK" | "BLANK" | "MULTIPLE" | "UNCERTAIN";

/** The answer to one closed question, as it was read from the paper. */
export interface SheetRow {
  /** The row's key in corrections. */
  row: string;
  label: string;
  state: SheetReadState;
  /** The options that were recognised as filled. */
  scanned: readonly number[];
  /** The teacher's saved correction. An empty list means that there is no answer. */
  teacher?: readonly number[] | null;
  /** The index of the correct option. */
  correct: number;
  /** The points for the correct option. */
  max: number;
  /** The number of options. */
  options: number;
}

export type SheetVerdict = "correct" | "wrong" | "blank" | "multiple" | "uncertain";

/**
 * The pupil's answer; undefined while the teacher still has to decide. `choice` is the teacher's
 * unsaved correction.
 */
function answerOf(row: SheetRow, choice?: readonly number[]): readonly number[] | undefined {
  return choice ?? row.teacher ?? (row.state === "UNCERTAIN" ? undefined : row.scanned);
}

export function verdictOf(row: SheetRow, choice?: readonly number[]): SheetVerdict {
  const answer = answerOf(row, choice);
  if (!answer) return "uncertain";
  if (answer.length === 0) return "blank";
  if (answer.length > 1) return "multiple";
  return answer[0] === row.correct ? "correct" : "wrong";
}

export const pointsOfRow = (row: SheetRow, choice?: readonly number[]): number =>
  verdictOf(row, choice) === "correct" ? row.max : 0;

/** The answer as text: "?" while it is undecided, "—" if there is none. */
export function sheetAnswerText(answer: readonly number[] | undefined): string {
  if (!answer) return "?";
  return answer.map((option) => answerLetters[option] ?? "?").join(", ") || "—";
}
