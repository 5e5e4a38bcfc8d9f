import type { Badge } from "./badge";

/** The filled share of the medal's ring, from 0 to 1. */
export function badgeShare({ earned, progress = 0, target }: Badge) {
  if (earned) return 1;
  return target ? Math.min(1, progress / target) : 0;
}

/** Earned badges first, in their order, then the others by progress. */
export function sortByProgress(badges: readonly Badge[]): Badge[] {
  const share = ({ progress = 0, target }: Badge) => progress / (target || 1);
  return [
    ...badges.filter(({ earned }) => earned),
    ...badges.filter(({ earned }) => !earned).sort((one, other) => share(other) - share(one)),
  ];
}

/** The name for screen readers, with the real count even if it is above the target. */
export function badgeName({ title, earned, progress = 0, target, hint }: Badge) {
  // Whole sentences in both cases, since only those have translations.
  if (!hint) {
    if (earned) return `Odznaka ${title}: zdobyta. `;
    return target
      ? `Odznaka ${title}: postęp ${progress} z ${target}. `
      : `Odznaka ${title}: przed Tobą. `;
  }
  if (earned) return `Odznaka ${title}: zdobyta. ${hint}`;
  return target
    ? `Odznaka ${title}: postęp ${progress} z ${target}. ${hint}`
    : `Odznaka ${title}: przed Tobą. ${hint}`;
}

/** The text below the title. */
export function badgeLine({ earned, progress = 0, target, hint }: Badge) {
  if (earned) return "Zdobyta!";
  return target ? `${Math.min(progress, target)} / ${target}` : hint;
}
