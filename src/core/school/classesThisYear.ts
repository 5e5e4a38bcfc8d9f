import type { Bootstrap } from "./bootstrap";

/**
 * The user's classes of the current school year. A class without a year belongs to it. All classes
 * do if the school's settings name no year.
 */
export const classesThisYear = ({ classes, school }: Pick<Bootstrap, "classes" | "school">) => {
  const { year: currentYear } = school.settings;
  return classes.filter(({ year }) => !year || !currentYear || year === currentYear);
};
