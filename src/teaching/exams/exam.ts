import type { SchoolSubject } from "../../core/school/subjects";
import { formatMoment, localMinute } from "../../core/time/dates";
import type { GradeValue } from "../../journal/grades/gradeValues";
import type { SchoolGradeScale } from "./gradeScale";
import type { GradeSuggestion } from "./scoreRules";

export const examStateLabels = {
  UPCOMING: "Zaplanowany",
  OPEN: "Otwarty",
  ENDED: "Czas minął",
  CLOSED: "Zakończony",
  CANCELLED: "Odwołany",
} as const;

/** How an exam stands at the moment of the answer. */
export type ExamState = keyof typeof examStateLabels;

/** What its teacher has decided. */
export type ExamStatus = "SCHEDULED" | "CLOSED" | "CANCELLED";

export const examActions = ["CLOSE", "CANCEL", "RELEASE"] as const;
export type ExamAction = (typeof examActions)[number];

/** By question, the index of the chosen option. */
export type ExamAnswers = Readonly<Record<string, number>>;

interface ExamFacts {
  title: string;
  state: ExamState;
  resultsReleased: boolean;
  subject: SchoolSubject;
  classId: string;
  opensAt: string;
  closesAt: string;
  /** Minutes from a pupil's start. */
  duration: number;
  questionCount: number;
  maximumPoints: number;
  category: string;
}

interface PupilAttempt {
  status: "RUNNING" | "SUBMITTED";
  /** Absent while it is not for the reader's eyes. */
  score?: number;
}

export interface ExamSummary extends ExamFacts {
  id: string;
  /** Of the pupils whom the exam was planned for. */
  submittedCount?: number;
  rosterCount?: number;
  /** Those that a family may see. */
  children?: { id: string; name: string; attempt?: PupilAttempt }[];
}

export interface ExamList {
  items: ExamSummary[];
  /** There are more exams than the list holds. */
  limited: boolean;
}

export interface Exam extends ExamFacts {
  version: number;
  status: ExamStatus;
  sourceAttribution?: string;
}

export interface ExamQuestion {
  id: string;
  /** The task's number on the material's own sheet. */
  number?: number;
  prompt: string;
  points: number;
  options: string[];
  /** For teachers only. */
  correct?: number;
}

/** A pupil's own work. */
export interface ExamAttempt {
  id: string;
  status: "RUNNING" | "SUBMITTED";
  version: number;
  deadline: string;
}

export interface ExamChild {
  id: string;
  name: string;
  attempt?: PupilAttempt & { id: string; gradeId?: string };
  /** What the school's scale proposes. */
  suggestion?: GradeSuggestion;
  answers?: ExamAnswers;
}

export interface ExamDetailAnswer {
  exam: Exam;
  canManage: boolean;
  children: ExamChild[];
  /** Families get them only while the own attempt runs. */
  questions: ExamQuestion[];
  attempt?: ExamAttempt;
  answers?: ExamAnswers;
  serverNow: string;
  gradeScale: SchoolGradeScale;
}

/** Offered where a teacher approves the grade of an exam. */
export const examGradeOptions = [
  "1",
  "1+",
  "2−",
  "2",
  "2+",
  "3−",
  "3",
  "3+",
  "4−",
  "4",
  "4+",
  "5−",
  "5",
  "5+",
  "6−",
  "6",
  "opisowa",
  "zal.",
  "nzal.",
] as const satisfies readonly GradeValue[];

/** The gradebook's category for an exam's own, or for a material's type. */
export const examGradeCategory = (category: string | undefined): "Kartkówka" | "Sprawdzian" =>
  category === "Kartkówka" ? "Kartkówka" : "Sprawdzian";

export const formatExamDateTime = (stamp: string) =>
  formatMoment(stamp, { dateStyle: "short", timeStyle: "short" });

/** The device's own date and time so many minutes from now, as a field for them holds it. */
export const localDateTimeInMinutes = (minutes: number, now = Date.now()) =>
  localMinute(now + minutes * 60_000);
