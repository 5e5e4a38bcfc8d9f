import { formatNumber } from "../../core/text/formatNumber";
import { formatMoment } from "../../core/time/dates";
import type { GradeScale, ScaleGrade } from "../exams/gradeScale";
import type { SheetRow } from "./sheetAnswers";

/** A sheet has room for this many closed questions. */
export const MAX_CLOSED_QUESTIONS = 40;

/** The limit for one print. */
export const MAX_COPIES = 40;

export interface SheetTask {
  /** The question's number in the test. */
  n: number;
  prompt: string;
  /** Empty for an open question. */
  options: string[];
  /** The index of the correct option; null for an open question. */
  correct: number | null;
  points: number;
  /** For the teacher's answer key. */
  solution?: string;
}

interface SheetFacts {
  id: string;
  title: string;
  /** The gradebook category that was chosen when the sheet was created. */
  category: SheetCategory;
  subject: string;
  className: string;
  /** The number of closed questions. */
  questionCount: number;
  /** The number of open questions. */
  openCount: number;
  maxPoints: number;
  /** Printed on the sheets. It changes whenever the title or the questions change. */
  versionHash8: string;
}

export const sheetCategories = ["Kartkówka", "Sprawdzian"] as const;
export type SheetCategory = (typeof sheetCategories)[number];

export interface SheetSummary extends SheetFacts {
  /** The number of approved grades. */
  graded?: number;
  /** The number of scanned sheets. */
  results?: number;
  createdAt: string;
}

export interface AnswerSheet extends SheetFacts {
  variant?: string;
  tasks: SheetTask[];
  /**
   * False if the sheet was made from a teacher's material. The material's text may have more
   * questions, which are not on the sheet.
   */
  structured: boolean;
  /** The points for those other questions; 0 if there are none. */
  extraMax: number;
}

export interface SheetPupil {
  id: string;
  /** The pupil's number in the class register. */
  number: number;
  name: string;
}

export interface SheetResult {
  id: string;
  version: number;
  status: "DRAFT" | "GRADED";
  rows: SheetRow[];
  open: { n: number; points: number | null; max: number; prompt: string }[];
  /** Points for questions that are not on the sheet. */
  extraPoints: number | null;
  studentId: string;
  /** The pupil whose register number was read from the sheet. */
  suggestedStudentId: string;
  studentNumber?: number | null;
  maxPoints: number;
  warnings: string[];
  studentName: string;
  score: number;
  percent: number;
  suggestedGrade: ScaleGrade;
}

export interface SheetDetail {
  sheet: AnswerSheet;
  roster: SheetPupil[];
  results: SheetResult[];
  gradeScale: GradeScale;
  /** Whether the user may approve grades for this sheet. */
  canGrade: boolean;
}

export interface ScanResponse {
  result: SheetResult;
  /** The photo with the recognised marks drawn on it. */
  preview: string;
  warnings?: string[];
  /** Whether the same photo was read before. */
  duplicate: boolean;
}

/** Formats points and percentages with at most one decimal. */
export const formatSheetNumber = (value: number): string =>
  Number.isFinite(value) ? formatNumber(value, 1) : "—";

export const formatSheetTimestamp = (stamp: string): string =>
  formatMoment(stamp, { dateStyle: "short", timeStyle: "short" });
