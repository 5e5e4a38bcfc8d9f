import type { Choice } from "../../core/forms/Options";
import type { SchoolClass } from "../../core/school/bootstrap";

/** One choice for each class. The label shows its level, since a topic suits only some levels. */
export const classAndLevelChoices = (classes: readonly SchoolClass[]): Choice[] =>
  classes.map(({ id, name, grade }) => ({ value: id, label: `${name} · poziom ${grade}` }));
