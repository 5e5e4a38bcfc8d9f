import { apiPath } from "../../core/api/apiPath";

export interface PracticeSkill {
  /** A lower-case word, such as `addition`. */
  id: string;
  name: string;
  icon: string;
  /** A short activity without a screen, for a pupil and an adult. */
  offline: string;
}

export interface PracticeAttempt {
  hints: number;
  mistakes: number;
}

export interface PracticeSkillProgress {
  id: string;
  completed: number;
  /** Those finished without hints and without a wrong attempt. */
  independent: number;
  /** From 1 to 3; 1 when absent. */
  nextLevel?: number;
  recent?: PracticeAttempt[];
}

export interface PracticeState {
  skills: PracticeSkill[];
  /** Of the skills that the pupil has practised. */
  progress: PracticeSkillProgress[];
  /** The skill to start with. */
  recommendation?: string;
}

/** One exercise at its current step: a question with options, or a task whose answer is a number. */
export interface PracticeSession {
  id: string;
  title: string;
  /** Counted from 0. */
  step: number;
  total: number;
  question?: string;
  options?: string[];
  prompt?: string;
  completed?: boolean;
}

export interface PracticeAnswerResult {
  correct: boolean;
  /** What follows a right answer. */
  next?: PracticeSession;
  /** What helps after a wrong one. */
  hint?: string;
}

export interface PracticeClassSummary {
  id: string;
  name: string;
  students: number;
  /** Pupils who have practised. */
  active: number;
  completed: number;
  independent: number;
  /** What the class finds hardest. */
  focus?: string;
  skills: { id: string; name: string; completed: number; independent: number }[];
}

/** The last 30 days. */
export interface PracticeOverview {
  classes: PracticeClassSummary[];
}

export const practicePath = (pupilId: string) =>
  pupilId ? `/practice?studentId=${encodeURIComponent(pupilId)}` : "/practice";

export const exercisePath = (id: string, what: "answer" | "hint") =>
  what === "answer" ? apiPath`/practice/${id}/answer` : apiPath`/practice/${id}/hint`;
