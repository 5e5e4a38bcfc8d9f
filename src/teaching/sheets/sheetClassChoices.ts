import type { Bootstrap, SchoolClass } from "../../core/school/bootstrap";

/**
 * The classes for which the user may create answer sheets: teachers for their own, heads for all.
 */
export const sheetClassChoices = ({
  user,
  classes,
}: Pick<Bootstrap, "classes"> & {
  user: Pick<Bootstrap["user"], "role" | "classIds">;
}): SchoolClass[] =>
  user.role === "TEACHER" ? classes.filter(({ id }) => user.classIds.includes(id)) : classes;
