import type { Choice } from "../../core/forms/Options";
import type { SchoolClass } from "../../core/school/bootstrap";

/** The user's classes, each with the level that its lessons are for. */
export const classChoices = (classes: readonly SchoolClass[]): Choice[] =>
  classes.map(({ id, name, grade }) => ({ value: id, label: `${name} · poziom ${grade}` }));
