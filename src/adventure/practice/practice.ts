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
  /** Exercises finished without hints and without wrong answers. */
  independent: number;
  /** From 1 to 3; 1 if missing. */
  nextLevel?: number;
  recent?: PracticeAttempt[];
}

export interface PracticeState {
  skills: PracticeSkill[];
  /** Only the skills that the pupil has practised. */
  progress: PracticeSkillProgress[];
  /** The id of the skill to start with. */
  recommendation?: string;
}

/**
 * One exercise at its current step: a `question` with `options`, or a `prompt` whose answer is a
 * number.
 */
export interface PracticeSession {
  id: string;
  title: string;
  /** Counted from 0. */
  step: number;
  total: number;
  question?: string;
  /** The answer is the option's number, counted from 1. */
  options?: string[];
  prompt?: string;
  completed?: boolean;
}

export interface PracticeAnswerResult {
  correct: boolean;
  /** The next step, after a right answer. */
  next?: PracticeSession;
  /** A hint, after a wrong answer. */
  hint?: string;
}

export interface PracticeClassSummary {
  id: string;
  name: string;
  students: number;
  /** The number of pupils who have practised. */
  active: number;
  completed: number;
  independent: number;
  /** The Polish name of the skill that the class finds hardest. */
  focus?: string;
  skills: { id: string; name: string; completed: number; independent: number }[];
}

/** What a teacher's classes have practised in the last 30 days. */
export interface PracticeOverview {
  classes: PracticeClassSummary[];
}

export const practicePath = (pupilId: string) =>
  pupilId ? `/practice?studentId=${encodeURIComponent(pupilId)}` : "/practice";

export const exercisePath = (id: string, what: "answer" | "hint") =>
  what === "answer" ? apiPath`/practice/${id}/answer` : apiPath`/practice/${id}/hint`;
