import type { Badge } from "../badges/badge";

const MOST_NEXT = 2;

/** All main badges, what else is earned, and the two that are nearest. */
export function badgesToShow(main: readonly Badge[], further: readonly Badge[]): Badge[] {
  const nearest = further
    .filter(({ earned, progress = 0 }) => !earned && progress > 0)
    .sort((one, other) => shareOf(other) - shareOf(one));
  return [...main, ...further.filter(({ earned }) => earned), ...nearest.slice(0, MOST_NEXT)];
}

/** A missing target, and one of 0, counts as 1. */
const shareOf = ({ progress = 0, target }: Badge) => progress / (target || 1);
