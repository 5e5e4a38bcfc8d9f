import { formatNumber } from "../../core/text/formatNumber";
import { formatMoment } from "../../core/time/dates";
import type { GradeScale, ScaleGrade } from "../exams/gradeScale";
import type { SheetRow } from "./readAnswers";

/** A sheet has room for so many closed tasks. */
export const MOST_CLOSED_TASKS = 40;

/** A class prints no more sheets at once. */
export const MOST_COPIES = 40;

export interface SheetTask {
  /** The task's number on the test. */
  n: number;
  prompt: string;
  /** Empty for an open task. */
  options: string[];
  /** The index of the right option; none for an open task. */
  correct: number | null;
  points: number;
  /** The teacher's key. */
  solution?: string;
}

interface SheetFacts {
  id: string;
  title: string;
  /** The gradebook category chosen when the sheet was made. */
  category: SheetCategory;
  subject: string;
  className: string;
  questionCount: number;
  openCount: number;
  maxPoints: number;
  /** Printed on the sheets: tells one state of the tasks from another. */
  versionHash8: string;
}

export const sheetCategories = ["Kartkówka", "Sprawdzian"] as const;
export type SheetCategory = (typeof sheetCategories)[number];

export interface SheetSummary extends SheetFacts {
  /** Approved grades. */
  graded?: number;
  /** Scanned sheets. */
  results?: number;
  createdAt: string;
}

export interface AnswerSheet extends SheetFacts {
  variant?: string;
  tasks: SheetTask[];
  /** False for a material with content of its own, of which only the closed questions are here. */
  structured: boolean;
  /** The points of that content's other tasks. */
  extraMax: number;
}

export interface SheetPupil {
  id: string;
  /** In the class register. */
  number: number;
  name: string;
}

export interface SheetResult {
  id: string;
  version: number;
  status: "DRAFT" | "GRADED";
  rows: SheetRow[];
  open: { n: number; points: number | null; max: number; prompt: string }[];
  /** For the tasks that are not on the sheet. */
  extraPoints: number | null;
  studentId: string;
  /** Whose register number was read. */
  suggestedStudentId: string;
  studentNumber: number | null;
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
  /** Whether the user may approve grades from this sheet. */
  canGrade: boolean;
}

export interface ScanAnswer {
  result: SheetResult;
  /** The photo with the marks that were read. */
  preview: string;
  warnings?: string[];
  /** The same photo was read before. */
  duplicate: boolean;
}

/** Points and percentages as people write them, to the nearest tenth. */
export const formatSheetNumber = (value: number): string =>
  Number.isFinite(value) ? formatNumber(value, 1) : "—";

export const formatSheetTimestamp = (stamp: string): string =>
  formatMoment(stamp, { dateStyle: "short", timeStyle: "short" });
