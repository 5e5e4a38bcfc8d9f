import { groupBy } from "../../core/lists/groupBy";
import type { Pupil } from "../../core/school/bootstrap";
import type { Grade } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";
import type { GradeCorrectionPolicy } from "./gradeCorrectionPolicy";
import { type GradeChain, gradeChains } from "./gradeCorrections";
import { type GradeAverage, weightedGradeAverage } from "./gradeCounting";
import { isTermGradeCategory } from "./gradeValues";
import type { PredictedGrade } from "./predictedGrades";

export type GradeRecord = SchoolRecord<Grade>;

export interface GradebookFilters {
  /** If it is empty, grades of every class are shown. The other filters work the same way. */
  classId: string;
  subject: string;
  /** The first and last day, both included. */
  from: string;
  to: string;
}

export interface GradebookRow {
  pupil: Pupil;
  /** The number of the pupil's grades in all categories. */
  count: number;
  /** The grades with their corrections, without midyear and annual grades. */
  chains: readonly GradeChain<GradeRecord>[];
  /** Undefined unless one subject is selected: an average across subjects would mean nothing. */
  subjectAverage: GradeAverage | undefined;
  midyear: GradeRecord[];
  annual: GradeRecord[];
}

export function filterGrades(
  grades: readonly GradeRecord[],
  { classId, subject, from, to }: GradebookFilters,
): GradeRecord[] {
  return grades.filter(
    (grade) =>
      (!classId || grade.classId === classId) &&
      (!subject || grade.data.subject === subject) &&
      (!from || grade.data.day >= from) &&
      (!to || grade.data.day <= to),
  );
}

/** One row for each pupil. `grades` must already be filtered. */
export function gradebookRows(
  pupils: readonly Pupil[],
  grades: readonly GradeRecord[],
  { subject }: GradebookFilters,
  policy: GradeCorrectionPolicy,
): GradebookRow[] {
  const gradesByPupil = groupBy(grades, ({ studentId }) => studentId);
  return pupils.map((pupil) => {
    const own = gradesByPupil.get(pupil.id) ?? [];
    const current = own.filter((grade) => !isTermGradeCategory(grade.data.category));
    const counted = current.map(({ id, createdAt, data }) => ({ ...data, id, createdAt }));
    return {
      pupil,
      count: own.length,
      chains: gradeChains(current),
      subjectAverage: subject ? weightedGradeAverage(counted, false, policy) : undefined,
      midyear: own.filter((grade) => grade.data.category === "Śródroczna"),
      annual: own.filter((grade) => grade.data.category === "Roczna"),
    };
  });
}

/** The predicted grades for the table, by pupil ID. */
export function groupPredictedGrades(
  predictedGrades: readonly PredictedGrade[],
  { classId, subject }: GradebookFilters,
): ReadonlyMap<string, PredictedGrade[]> {
  return groupBy(
    predictedGrades.filter(
      (grade) =>
        grade.status === "PUBLISHED" &&
        (!classId || grade.classId === classId) &&
        (!subject || grade.subject === subject),
    ),
    ({ studentId }) => studentId,
  );
}
