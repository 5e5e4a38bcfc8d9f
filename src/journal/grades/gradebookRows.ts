import { groupBy } from "../../core/lists/groupBy";
import type { Pupil } from "../../core/school/bootstrap";
import type { Grade } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";
import type { GradeCorrectionPolicy } from "./gradeCorrectionPolicy";
import { type GradeChain, gradeChains } from "./gradeCorrections";
import { type GradeAverage, weightedGradeAverage } from "./gradeCounting";
import { isTermGradeCategory } from "./gradeValues";
import type { ProposedGrade } from "./predictedGrades";

export type GradeRecord = SchoolRecord<Grade>;

export interface GradebookFilters {
  /** Every class when empty; likewise the others. */
  classId: string;
  subject: string;
  /** Inclusive bounds of the grade's day. */
  from: string;
  to: string;
}

export interface GradebookRow {
  pupil: Pupil;
  /** The pupil's grades of every category. */
  count: number;
  chains: readonly GradeChain<GradeRecord>[];
  /** Only of a single subject: an average across subjects would mean nothing. */
  average: GradeAverage | undefined;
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

/** One row for each pupil of the class; `grades` have passed the filters. */
export function gradebookRows(
  pupils: readonly Pupil[],
  grades: readonly GradeRecord[],
  { subject }: GradebookFilters,
  policy: GradeCorrectionPolicy,
): GradebookRow[] {
  const gradesOf = groupBy(grades, ({ studentId }) => studentId);
  return pupils.map((pupil) => {
    const own = gradesOf.get(pupil.id) ?? [];
    const current = own.filter((grade) => !isTermGradeCategory(grade.data.category));
    const counted = current.map(({ id, createdAt, data }) => ({ ...data, id, createdAt }));
    return {
      pupil,
      count: own.length,
      chains: gradeChains(current),
      average: subject ? weightedGradeAverage(counted, false, policy) : undefined,
      midyear: own.filter((grade) => grade.data.category === "Śródroczna"),
      annual: own.filter((grade) => grade.data.category === "Roczna"),
    };
  });
}

/** The predicted grades that stand in the table, by the pupil's id. */
export function predictedByPupil(
  proposed: readonly ProposedGrade[],
  { classId, subject }: GradebookFilters,
): ReadonlyMap<string, ProposedGrade[]> {
  return groupBy(
    proposed.filter(
      (grade) =>
        grade.status === "PUBLISHED" &&
        (!classId || grade.classId === classId) &&
        (!subject || grade.subject === subject),
    ),
    ({ studentId }) => studentId,
  );
}
