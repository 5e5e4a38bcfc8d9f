import type { Badge } from "../badges/badge";
import { sortByProgress } from "../badges/badgeProgress";

const MAX_IN_PROGRESS = 2;

/** All main badges, every other earned one, and the two with the most progress. */
export function badgesToShow(main: readonly Badge[], further: readonly Badge[]): Badge[] {
  const earned = further.filter((badge) => badge.earned);
  const begun = further.filter((badge) => !badge.earned && (badge.progress ?? 0) > 0);
  return [...main, ...earned, ...sortByProgress(begun).slice(0, MAX_IN_PROGRESS)];
}
