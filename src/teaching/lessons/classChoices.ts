import type { Choice } from "../../core/forms/Options";
import type { SchoolClass } from "../../core/school/bootstrap";

/** Classes as the library offers them: their level tells which topics suit them. */
export const classChoices = (classes: readonly SchoolClass[]): Choice[] =>
  classes.map(({ id, name, grade }) => ({ value: id, label: `${name} · poziom ${grade}` }));
