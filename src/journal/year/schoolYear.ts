import type { ClassificationStatus } from "../classification/classificationStatement";

export const promotionDecisions = ["PROMOTED", "REPEAT", "GRADUATED", "DEFERRED"] as const;
export type PromotionChoice = (typeof promotionDecisions)[number];

/** In the order in which they are offered. */
export const promotionDecisionLabels: Record<PromotionChoice, string> = {
  PROMOTED: "Promocja do następnej klasy",
  REPEAT: "Powtarzanie klasy",
  GRADUATED: "Ukończenie szkoły",
  DEFERRED: "Decyzja odroczona",
};

/** Why a class has no checked annual publication yet. */
export const publicationIssues = {
  missing: "Brak zestawienia rocznego",
  prepared: "Zestawienie w przygotowaniu",
  unchosen: "Publikacja do wyboru",
  corrected: "Publikacja w korekcie",
  incomplete: "Publikacja bez całej klasy",
} as const;

/** What a field for a school year takes; the school checks that the years follow each other. */
export const schoolYearPattern = "20\\d\\d/20\\d\\d";

export type SchoolYearStatus = "OPEN" | "CLOSED";

export interface SchoolYearItem {
  id: string;
  /** "2026/2027" */
  year: string;
  status: SchoolYearStatus;
}

interface YearPupil {
  id: string;
  name: string;
}

export interface YearClassRow {
  id: string;
  name: string;
  /** 1 to 13. */
  grade: number;
  teacherId: string;
  /** The number of pupils. */
  students: number;
  /** It has a checked annual publication; otherwise `issue` says what is missing. */
  ready: boolean;
  issue: string;
  /** The annual statement that counts; empty when none has been chosen. */
  periodId: string;
  choices: { id: string; title: string; status: ClassificationStatus }[];
  roster: YearPupil[];
}

export interface PromotionDecision {
  studentId: string;
  decision: PromotionChoice;
  reason: string;
  /** False when the results it rests on have changed since. */
  confirmed: boolean;
  version: number;
}

export interface SchoolYearArchive {
  id: string;
  sequence: number;
  /** The school's day and time, to be shown as it stands. */
  createdAt: string;
  councilReference: string;
  /** Covers exactly the bytes of the package. */
  sha256: string;
}

export interface CertificateRegisterEntry {
  id: string;
  studentId: string;
  number: string;
  templateReference: string;
  issueDate: string;
  status: "ISSUED" | "VOIDED";
  version: number;
}

export const certificateLabels: Record<CertificateRegisterEntry["status"], string> = {
  ISSUED: "Wydany",
  VOIDED: "Unieważniony",
};

export interface SchoolYearCycle {
  id: string;
  school_year: string;
  status: SchoolYearStatus;
  version: number;
  /** The year may be closed. */
  ready: boolean;
  classes: YearClassRow[];
  students: (YearPupil & { className: string })[];
  decisions: PromotionDecision[];
  missingDecisions: number;
  /** Newest first. */
  archives: SchoolYearArchive[];
  certificates: CertificateRegisterEntry[];
}

/** A class of the next year, as the school's leaders plan it. */
export interface RolloverClassPlan {
  /** The class that it continues, or an id of its own. */
  key: string;
  name: string;
  grade: number;
  teacherId: string;
  students: string[];
}
