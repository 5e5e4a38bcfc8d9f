import type { SchoolRecord } from "../../journal/records/schoolRecord";

/** How many of the lessons a pupil was there for, coming late included; no share without lessons. */
export function presence(attendance: readonly SchoolRecord[]): { present: number; share?: number } {
  const present = attendance.filter(
    ({ data }) => data.status === "Obecny" || data.status === "Spóźniony",
  ).length;
  if (!attendance.length) return { present };
  return { present, share: Math.round((present / attendance.length) * 100) };
}
