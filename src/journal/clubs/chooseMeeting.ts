import type { ClubOccurrence } from "./club";

/** The meeting to show: the one chosen while it is still there, else the latest one, else the first. */
export const chooseMeeting = (
  occurrences: readonly ClubOccurrence[],
  chosen: string,
  today: string,
): ClubOccurrence | undefined =>
  occurrences.find(({ day }) => day === chosen) ??
  occurrences.findLast(({ day }) => day <= today) ??
  occurrences[0];
