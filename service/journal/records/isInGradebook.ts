import type { Store } from "../../store/openStore";

/** Whether a grade still counts; one that was deleted leaves room for another. */
export function isInGradebook({ records }: Store, schoolId: string, gradeId: string): boolean {
  const grade = records.find(schoolId, gradeId);
  return grade !== undefined && !grade.archived;
}
