import { schoolYearOf, warsawToday } from "../time/dates";
import type { Bootstrap } from "./bootstrap";

type SchoolClasses = Pick<Bootstrap, "classes" | "school">;

/**
 * The user's classes of the current school year. A class without a year belongs to it. All classes
 * do if the school's settings name no year.
 */
export const classesThisYear = (
  { classes, school }: SchoolClasses,
  currentYear = school.settings.year,
) => classes.filter(({ year }) => !year || !currentYear || year === currentYear);

/**
 * The classes of earlier school years. None if the given one has no classes yet. Later classes may
 * already be in use although nobody has changed the settings.
 */
export function earlierClassIds(b: SchoolClasses, given = b.school.settings.year): string[] {
  if (!classesThisYear(b, given).length) return [];
  return b.classes.flatMap(({ id, year }) => (year && year < given ? [id] : []));
}

/** The year of the newest records. In summer, the settings may already name the next one. */
export const yearOfRecords = ({ school }: SchoolClasses) =>
  [schoolYearOf(warsawToday()), school.settings.year].sort()[0] ?? "";
