/** Between these two lies what a pupil's grades say. Worry goes by the higher figure, praise by the lower. */
export interface GradeRange {
  lower: number;
  higher: number;
}

/**
 * The gradebook's averages leave out grades with a plus or minus, so that of a 2 and a 3+ only the 2 is
 * seen. A verdict takes its figure both ways: without such grades, and with them.
 */
export function gradeRange(figure: (modifiers: boolean) => number | null): GradeRange | undefined {
  const known = [figure(false), figure(true)].filter((value) => value !== null);
  return known.length ? { lower: Math.min(...known), higher: Math.max(...known) } : undefined;
}
