import type { Badge } from "./badge";

/** The share of the medal's ring that is filled, from 0 to 1. */
export function badgeShare({ earned, progress = 0, target }: Badge) {
  if (earned) return 1;
  return target ? Math.min(1, progress / target) : 0;
}

/** The earned ones as they came, then those that are nearest to being earned. */
export function earnedFirst(badges: readonly Badge[]): Badge[] {
  const share = ({ progress = 0, target }: Badge) => progress / (target || 1);
  return [
    ...badges.filter(({ earned }) => earned),
    ...badges.filter(({ earned }) => !earned).sort((one, other) => share(other) - share(one)),
  ];
}

/** What a screen reader says: the raw count, even beyond the target. */
export function badgeName({ title, earned, progress = 0, target, hint }: Badge) {
  // Whole sentences with and without a hint: only those have an English form.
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

/** The line under the title. */
export function badgeLine({ earned, progress = 0, target, hint }: Badge) {
  if (earned) return "Zdobyta!";
  return target ? `${Math.min(progress, target)} / ${target}` : hint;
}
