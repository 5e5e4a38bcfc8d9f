import type { Choice } from "../../core/forms/Options";
import type { SchoolClass } from "../../core/school/bootstrap";

/** One choice for each class. The label shows its level, because each topic suits certain levels. */
export const classAndLevelChoices = (classes: readonly SchoolClass[]): Choice[] =>
  classes.map(({ id, name, grade }) => ({ value: id, label: `${name} · poziom ${grade}` }));
