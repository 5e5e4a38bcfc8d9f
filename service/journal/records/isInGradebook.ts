import type { Store } from "../../store/openStore";

/**
 * Whether the grade exists and is not deleted. After a deletion, the teacher can grade the same
 * work again.
 */
export function isInGradebook({ records }: Store, schoolId: string, gradeId: string): boolean {
  const grade = records.find(schoolId, gradeId);
  return grade !== undefined && !grade.archived;
}
