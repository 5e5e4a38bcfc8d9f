import type { ClassificationStatus } from "../classification/classificationStatement";

export const promotionChoices = ["PROMOTED", "REPEAT", "GRADUATED", "DEFERRED"] as const;
export type PromotionChoice = (typeof promotionChoices)[number];

export const promotionDecisionLabels: Record<PromotionChoice, string> = {
  PROMOTED: "Promocja do następnej klasy",
  REPEAT: "Powtarzanie klasy",
  GRADUATED: "Ukończenie szkoły",
  DEFERRED: "Decyzja odroczona",
};

/** Why a class's annual statement is not ready yet. */
export const publicationIssues = {
  missing: "Brak zestawienia rocznego",
  prepared: "Zestawienie w przygotowaniu",
  unchosen: "Publikacja do wyboru",
  corrected: "Publikacja w korekcie",
  incomplete: "Publikacja bez całej klasy",
} as const;

/**
 * The pattern of a school year field. The server also checks that the second year follows the
 * first.
 */
export const schoolYearPattern = "20\\d\\d/20\\d\\d";

export type SchoolYearStatus = "OPEN" | "CLOSED";

export interface SchoolYearItem {
  id: string;
  /** For example "2026/2027". */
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
  /**
   * Whether a published annual statement with all pupils of the class is selected. If not, `issue`
   * says why.
   */
  ready: boolean;
  issue: string;
  /** The annual statement that counts; empty if none has been selected. */
  periodId: string;
  choices: { id: string; title: string; status: ClassificationStatus }[];
  roster: { id: string }[];
}

export interface PromotionDecision {
  studentId: string;
  decision: PromotionChoice;
  reason: string;
  /** False if the pupil's results have changed since the decision. */
  confirmed: boolean;
  version: number;
}

export interface SchoolYearArchive {
  id: string;
  sequence: number;
  /** Date and time in the school's time zone, ready to show. */
  createdAt: string;
  councilReference: string;
  /** The hash of the whole archive file. */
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

/** Any status except `ISSUED` means that the document is void. */
export const certificateLabel = ({ status }: CertificateRegisterEntry): string =>
  status === "ISSUED" ? "Wydany" : "Unieważniony";

/** One school year, with everything that the school's leaders need to close it. */
export interface SchoolYearCycle {
  id: string;
  school_year: string;
  status: SchoolYearStatus;
  version: number;
  /** Whether the year can be closed. */
  ready: boolean;
  classes: YearClassRow[];
  students: (YearPupil & { className: string })[];
  decisions: PromotionDecision[];
  missingDecisions: number;
  /** Newest first. */
  archives: SchoolYearArchive[];
  certificates: CertificateRegisterEntry[];
}

/** A planned class of the next year. */
export interface RolloverClassPlan {
  /** The ID of the class that it continues, or a new ID. */
  key: string;
  name: string;
  grade: number;
  teacherId: string;
  students: string[];
}
