import type { ClubOccurrence } from "./club";

/**
 * The meeting to show: the selected one if it still exists, else the latest up to today, else the
 * first.
 */
export const chooseMeeting = (
  occurrences: readonly ClubOccurrence[],
  chosen: string,
  today: string,
): ClubOccurrence | undefined =>
  occurrences.find(({ day }) => day === chosen) ??
  occurrences.findLast(({ day }) => day <= today) ??
  occurrences[0];
