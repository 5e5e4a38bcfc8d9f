import type { Bootstrap } from "./bootstrap";

/** The user's classes of the current school year. A class without a year belongs to it. */
export const classesThisYear = ({
  classes,
  school: { settings },
}: Pick<Bootstrap, "classes" | "school">) =>
  classes.filter(({ year = settings.year }) => year === settings.year);
