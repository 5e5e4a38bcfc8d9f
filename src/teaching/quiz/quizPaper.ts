import type { MaterialQuestion } from "../../journal/records/recordRules";

export type QuizQuestion = Pick<MaterialQuestion, "id" | "prompt" | "options" | "points">;

export interface QuizResult {
  score: number;
  total: number;
}

/** A quiz as the school shows it: without a solution. */
export interface QuizPaper {
  title: string;
  questions: QuizQuestion[];
  /** Once the pupil has handed it in. */
  attempt?: QuizResult;
}
