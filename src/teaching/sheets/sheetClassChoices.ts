import type { Bootstrap, SchoolClass } from "../../core/school/bootstrap";

/** The classes for which a user may make answer sheets: teachers their own, leaders all. */
export const sheetClassChoices = ({
  user,
  classes,
}: Pick<Bootstrap, "classes"> & {
  user: Pick<Bootstrap["user"], "role" | "classIds">;
}): SchoolClass[] =>
  user.role === "TEACHER" ? classes.filter(({ id }) => user.classIds.includes(id)) : classes;
