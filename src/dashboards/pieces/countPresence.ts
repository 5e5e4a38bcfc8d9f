import type { SchoolRecord } from "../../journal/records/schoolRecord";

/**
 * The number and percentage of attendance entries with a pupil who was present or late. `share` is
 * undefined without entries.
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
