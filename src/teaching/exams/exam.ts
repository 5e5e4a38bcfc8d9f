import type { SchoolSubject } from "../../core/school/subjects";
import { formatMoment, localDateTime } from "../../core/time/dates";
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

/** The exam's state when the server responded. */
export type ExamState = keyof typeof examStateLabels;

/** What the teacher has decided. */
export type ExamStatus = "SCHEDULED" | "CLOSED" | "CANCELLED";

export const examActions = ["CLOSE", "CANCEL", "RELEASE"] as const;
export type ExamAction = (typeof examActions)[number];

/** Maps a question's id to the index of the chosen option. */
export type ExamAnswers = Readonly<Record<string, number>>;

interface ExamFacts {
  title: string;
  state: ExamState;
  resultsReleased: boolean;
  subject: SchoolSubject;
  classId: string;
  opensAt: string;
  closesAt: string;
  /** In minutes, from the pupil's start. */
  duration: number;
  questionCount: number;
  maximumPoints: number;
  category: string;
}

interface PupilAttempt {
  status: "RUNNING" | "SUBMITTED";
  /** Missing while the user may not see it. */
  score?: number;
}

export interface ExamSummary extends ExamFacts {
  id: string;
  /** Counts only pupils for whom the exam was planned. */
  submittedCount?: number;
  rosterCount?: number;
  /** Parents get their children who take the exam; pupils get only themselves. */
  children?: { id: string; name: string; attempt?: PupilAttempt }[];
}

export interface ExamList {
  items: ExamSummary[];
  /** Whether there are more exams than the list holds. */
  limited: boolean;
}

export interface Exam extends ExamFacts {
  version: number;
  status: ExamStatus;
  sourceAttribution?: string;
}

export interface ExamQuestion {
  id: string;
  /** The question's number in the material. */
  number?: number;
  prompt: string;
  points: number;
  options: string[];
  /** The index of the correct option. Only teachers get it. */
  correct?: number;
}

/** The signed-in pupil's own attempt. */
export interface ExamAttempt {
  id: string;
  status: "RUNNING" | "SUBMITTED";
  version: number;
  deadline: string;
}

export interface ExamPupil {
  id: string;
  name: string;
  attempt?: PupilAttempt & { id: string; gradeId?: string };
  /** The grade that the school's scale proposes. */
  suggestion?: GradeSuggestion;
  answers?: ExamAnswers;
}

export interface ExamResponse {
  exam: Exam;
  canManage: boolean;
  /** The pupils whose attempts the user may see. */
  children: ExamPupil[];
  /** Pupils get them only while their attempt is running, and parents never. */
  questions: ExamQuestion[];
  attempt?: ExamAttempt;
  answers?: ExamAnswers;
  serverNow: string;
  /** If it has no thresholds, the default ones apply. */
  gradeScale?: Partial<SchoolGradeScale>;
}

/** The grades that a teacher can choose for an exam. */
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

/** The gradebook's category for the category of an exam or the type of a material. */
export const examGradeCategory = (category: string | undefined): "Kartkówka" | "Sprawdzian" =>
  category === "Kartkówka" ? "Kartkówka" : "Sprawdzian";

export const formatExamDateTime = (stamp: string) =>
  formatMoment(stamp, { dateStyle: "short", timeStyle: "short" });

/** The device's date and time so many minutes from now, in the format of a date-time field. */
export const localDateTimeInMinutes = (minutes: number, now = Date.now()) =>
  localDateTime(now + minutes * 60_000);
