import { answerLetters } from "../exams/scoreRules";

export type SheetReadState = "OK" | "BLANK" | "MULTIPLE" | "UNCERTAIN";

/** The answer to one closed task, as it was read from the paper. */
export interface SheetRow {
  /** Names the row in corrections. */
  row: string;
  label: string;
  state: SheetReadState;
  /** The options that were read as filled. */
  scanned: readonly number[];
  /** The teacher's saved correction; an empty one says that there is no answer. */
  teacher?: readonly number[] | null;
  correct: number;
  max: number;
  /** How many options the task has. */
  options: number;
}

export type SheetVerdict = "correct" | "wrong" | "blank" | "multiple" | "uncertain";

/** What counts as the pupil's answer; nothing while only the teacher can tell. */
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

/** Marks as text: "?" while undetermined, "—" for none. */
export function sheetAnswerText(answer: readonly number[] | undefined): string {
  if (!answer) return "?";
  return answer.map((option) => answerLetters[option] ?? "?").join(", ") || "—";
}
