import { schoolYearOf, warsawToday } from "../time/dates";
import type { Bootstrap, SchoolClass } from "./bootstrap";

type SchoolClasses = Pick<Bootstrap, "classes" | "school">;

const yearOf = ({ school }: SchoolClasses, { year }: SchoolClass) => year || school.settings.year;

/**
 * The user's classes of the current school year. A class without a year belongs to it. All classes
 * do if the school's settings name no year.
 */
export const classesThisYear = (b: SchoolClasses, currentYear = b.school.settings.year) =>
  b.classes.filter((one) => !currentYear || yearOf(b, one) === currentYear);

/** The classes of earlier school years than this one, or none if it has no classes yet. */
export function earlierClassIds(b: SchoolClasses, than: string): string[] {
  if (!classesThisYear(b, than).length) return [];
  return b.classes.flatMap((one) => (yearOf(b, one) < than ? [one.id] : []));
}

/**
 * The school year for which staff prepare. In summer, the settings may already name the next one; in
 * September, nobody may have changed them yet.
 */
export const newestYear = ({ school }: Pick<Bootstrap, "school">, today = warsawToday()): string =>
  [schoolYearOf(today), school.settings.year].sort().at(-1) ?? "";
