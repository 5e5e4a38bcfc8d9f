import { numericGrades } from "../grades/gradeValues";
import { behaviourGrades } from "../grades/predictedGrades";

export const classificationStatusLabels = {
  DRAFT: "W przygotowaniu",
  REVIEW: "Do zatwierdzenia",
  PUBLISHED: "Opublikowane",
} as const;

export type ClassificationStatus = keyof typeof classificationStatusLabels;

export const classificationStatuses = [
  "DRAFT",
  "REVIEW",
  "PUBLISHED",
] as const satisfies readonly ClassificationStatus[];

export const gradingModeLabels = {
  NUMERIC: "Ocena 1–6",
  DESCRIPTIVE: "Ocena opisowa",
  BEHAVIOUR: "Ocena zachowania",
} as const;

export type GradingMode = keyof typeof gradingModeLabels;

export const gradingModes = [
  "NUMERIC",
  "DESCRIPTIVE",
  "BEHAVIOUR",
] as const satisfies readonly GradingMode[];

export const classificationTypes = ["MIDYEAR", "ANNUAL"] as const;
export type ClassificationType = (typeof classificationTypes)[number];

export const classificationResults = ["GRADE", "NOT_CLASSIFIED", "EXEMPT"] as const;
export type ClassificationResult = (typeof classificationResults)[number];

export const maxSubjects = 40;

export interface ClassificationSubject {
  id: string;
  name: string;
  /** Only this teacher may enter the results. */
  teacherId: string;
  mode: GradingMode;
}

interface ResultFields {
  result: ClassificationResult;
  /** The grade; empty if the result has none. */
  value: string;
  description: string;
}

export interface ClassificationEntry extends ResultFields {
  studentId: string;
  subjectId: string;
  /** Whether the subject's teacher has confirmed it. */
  confirmed: boolean;
  version: number;
}

export interface StatementPupil {
  id: string;
  name: string;
}

interface PublishedSubject
  extends Pick<ClassificationSubject, "id" | "name" | "mode">,
    ResultFields {}

/** One published version, with only what the user may see. */
export interface ClassificationPublication {
  id: string;
  sequence: number;
  /** The hash of the file that the user can download. */
  sha256: string;
  snapshot: {
    publishedAt: string;
    councilReference: string;
    students: (StatementPupil & { subjects: PublishedSubject[] })[];
  };
}

export interface StatementItem {
  id: string;
  title: string;
  className: string;
  year: string;
  status: ClassificationStatus;
}

/**
 * The final grades of a class for a term or a school year. Subject teachers enter them, and the
 * school's leaders publish them to families.
 */
export interface ClassificationStatement extends StatementItem {
  classId: string;
  type: ClassificationType;
  version: number;
  /** The columns of the working sheet; empty for families. */
  subjects: ClassificationSubject[];
  /** The rows of the working sheet; also empty for families. */
  roster: StatementPupil[];
  entries: ClassificationEntry[];
  /** The number of results that are not confirmed yet. */
  missing: number;
  canManage: boolean;
  /** Newest first. */
  publications: ClassificationPublication[];
}

/** The possible next steps for each status. */
export const statementSteps: Record<
  ClassificationStatus,
  readonly { to: ClassificationStatus; label: string }[]
> = {
  DRAFT: [{ to: "REVIEW", label: "Przekaż do zatwierdzenia" }],
  REVIEW: [
    { to: "DRAFT", label: "Zwróć do przygotowania" },
    { to: "PUBLISHED", label: "Zatwierdź i opublikuj" },
  ],
  PUBLISHED: [{ to: "DRAFT", label: "Otwórz korektę zestawienia" }],
};

export function classificationResultText(
  { result, value, description }: ResultFields,
  mode: GradingMode,
): string {
  if (result === "NOT_CLASSIFIED") return "Nieklasyfikowany";
  if (result === "EXEMPT") return "Zwolniony";
  return mode === "DESCRIPTIVE" ? description : value;
}

/** The grades to choose from; empty if there is no grade, or if it is a description. */
export function gradeChoices(result: ClassificationResult, mode: GradingMode): readonly string[] {
  if (result !== "GRADE" || mode === "DESCRIPTIVE") return [];
  return mode === "BEHAVIOUR" ? behaviourGrades : numericGrades;
}

/** The minimum length of a description that replaces a grade. */
export const minDescriptionLength = 10;
