import type { MaterialQuestion } from "../../journal/records/recordRules";

export type QuizQuestion = Pick<MaterialQuestion, "id" | "prompt" | "options" | "points">;

export interface QuizResult {
  score: number;
  total: number;
}

/** A quiz as the server sends it to pupils, without solutions. */
export interface QuizPaper {
  title: string;
  questions: QuizQuestion[];
  /** Defined once the pupil has handed in the quiz. */
  attempt?: QuizResult;
}
