/** The range of a pupil's average. Warnings use the higher value, praise the lower one. */
export interface GradeRange {
  lower: number;
  higher: number;
}

/**
 * The gradebook's averages ignore grades with a plus or minus: of a 2 and a 3+, only the 2 counts.
 * So this calculates the value both ways, without such grades and with them.
 */
export function gradeRange(
  calculate: (withModifiers: boolean) => number | null,
): GradeRange | undefined {
  const known = [calculate(false), calculate(true)].filter((value) => value !== null);
  return known.length ? { lower: Math.min(...known), higher: Math.max(...known) } : undefined;
}
