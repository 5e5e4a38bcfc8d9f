import { hasSameValues } from "../../core/forms/hasSameValues";
import { type SchoolSubject, schoolSubjectList } from "../../core/school/subjects";
import { numericGrades } from "./gradeValues";

/** The ID of the gradebook's section with predicted grades. Links scroll to it with `useAnchor`. */
export const predictedGradesId = "oceny-przewidywane";

export const predictedPeriodLabels = {
  MIDYEAR: "Przewidywana śródroczna",
  ANNUAL: "Przewidywana roczna",
} as const;

type PredictedPeriod = keyof typeof predictedPeriodLabels;

export const predictedPeriods = ["MIDYEAR", "ANNUAL"] as const satisfies readonly PredictedPeriod[];

/** What teachers predict on this day. From March on, even the latest first term is over. */
export const usualPeriod = (day: string): PredictedPeriod =>
  day.slice(5) >= "03" && day.slice(5) < "09" ? "ANNUAL" : "MIDYEAR";

export const behaviourSubject = "Zachowanie";

export type PredictedSubject = SchoolSubject | typeof behaviourSubject;

export const predictedSubjects: readonly PredictedSubject[] = [
  ...schoolSubjectList,
  behaviourSubject,
];

/** Best first. */
export const behaviourGrades = [
  "wzorowe",
  "bardzo dobre",
  "dobre",
  "poprawne",
  "nieodpowiednie",
  "naganne",
] as const;

export type PredictedValue = (typeof numericGrades)[number] | (typeof behaviourGrades)[number];

/** A predicted grade, of which the school informs the parents. */
export interface PredictedGrade {
  id: string;
  classId: string;
  studentId: string;
  studentName: string;
  period: PredictedPeriod;
  subject: PredictedSubject;
  value: PredictedValue;
  comment: string;
  /** The day by which the parent must be informed; may be empty. */
  deadline: string;
  status: "PUBLISHED" | "WITHDRAWN";
  version: number;
  acknowledgements: { parentName: string; at: string }[];
  /** The number of the pupil's parents who have an account. */
  parents?: number;
  acknowledgedByMe: boolean;
}

/** Whether this published grade is the one that a form has sent. */
export const isSentPredictedGrade = (
  { requestId: _, ...sent }: { requestId?: string },
  grade: PredictedGrade,
) => grade.status === "PUBLISHED" && hasSameValues(sent, grade);

/** The possible predicted grades in a subject. */
export const predictedValues = (subject: string): readonly PredictedValue[] =>
  subject === behaviourSubject ? behaviourGrades : numericGrades;

/** Whether the school must make sure that the parents know, since a message is not enough. */
export function needsSpecialParentNotice(grade: { subject: string; value: string }): boolean {
  if (grade.subject !== behaviourSubject) return grade.value === "1";
  return grade.value === "nieodpowiednie" || grade.value === "naganne";
}
