import type { SchoolRecord } from "../../journal/records/schoolRecord";

/**
 * The number and percentage of lessons that a pupil attended, including late arrivals. `share` is
 * undefined without lessons.
 */
export function countPresence(attendance: readonly SchoolRecord[]): {
  present: number;
  share?: number;
} {
  const present = attendance.filter(
    ({ data }) => data.status === "Obecny" || data.status === "Spóźniony",
  ).length;
  if (!attendance.length) return { present };
  return { present, share: Math.round((present / attendance.length) * 100) };
}
