/**
 * 1 to 8: the primary school. 9 to 12: the secondary school. 13: the fifth year of a technical
 * school.
 */
export const schoolLevels = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13] as const;

export const isSchoolLevel = (value: unknown): value is number =>
  schoolLevels.some((level) => level === value);

export function schoolLevelName(level: number): string {
  if (level === 13) return "Technikum · klasa V";
  return level > 8 ? `Ponadpodstawowa · rok ${level - 8}` : `Podstawowa · klasa ${level}`;
}

/** A short name: "SP 5", or "PP 1" for the first year after the primary school. */
// untranslated: abbreviations of Polish school types.
export const shortLevelName = (level: number): string =>
  level > 8 ? `PP ${level - 8}` : `SP ${level}`;
