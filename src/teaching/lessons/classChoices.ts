import type { Choice } from "../../core/forms/Options";
import type { SchoolClass } from "../../core/school/bootstrap";

/**
 * The classes as choices. Each label has the class level, which decides which topics suit the
 * class.
 */
export const classChoices = (classes: readonly SchoolClass[]): Choice[] =>
  classes.map(({ id, name, grade }) => ({ value: id, label: `${name} · poziom ${grade}` }));
