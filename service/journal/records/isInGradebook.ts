import type { Store } from "../../store/openStore";

/**
 * Whether the grade exists and is not deleted. After a deletion, another grade can take its place.
 */
export function isInGradebook({ records }: Store, schoolId: string, gradeId: string): boolean {
  const grade = records.find(schoolId, gradeId);
  return grade !== undefined && !grade.archived;
}
