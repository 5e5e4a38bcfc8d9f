import type { Badge } from "../../adventure/badges/badge";

const SHOWN = 4;

/** The badges that the child has, then those that are nearest. */
export function recentBadges(badges: readonly Badge[], more: readonly Badge[] = []): Badge[] {
  const all = [...badges, ...more];
  const ahead = all
    .filter(({ earned }) => !earned)
    .sort((one, other) => shareOf(other) - shareOf(one));
  return [...all.filter(({ earned }) => earned), ...ahead].slice(0, SHOWN);
}

/** A missing target, and one of 0, counts as 1. */
const shareOf = ({ progress = 0, target }: Badge) => progress / (target || 1);
