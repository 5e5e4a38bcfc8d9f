import { formatDay } from "../time/dates";
import { fieldNamed, fieldValue, isField } from "./fieldValue";

export type ConflictSide = "mine" | "theirs";

/** A field that the user and someone else have both changed since the same saved state. */
export interface Conflict extends Record<ConflictSide, string> {
  name: string;
  /** The field's label. */
  label: string;
  /**
   * The other person's value as the form would show it. Empty for a value without a browser field,
   * such as a list of questions.
   */
  theirText: string;
  /** The user's decision; until then the form shows `mine`. */
  chosen?: ConflictSide;
}

export const isUndecided = ({ chosen }: Conflict) => !chosen;

/** The conflict between the user's value and the field's current one, which someone else saved. */
export function conflictOf(
  form: HTMLFormElement,
  name: string,
  mine: string,
): Conflict | undefined {
  const theirs = fieldValue(form, name);
  if (theirs === undefined) return undefined;
  const found = fieldNamed(form, name);
  const field = found instanceof RadioNodeList ? found[0] : found;
  return { name, label: labelOf(field), theirText: displayText(field, theirs), mine, theirs };
}

function labelOf(field: unknown): string {
  if (!isField(field)) return "";
  // The label of a radio button names one choice only.
  const legend =
    field.type === "radio" && field.closest("fieldset")?.querySelector(":scope > legend");
  if (legend) return legend.textContent;
  return field.getAttribute("aria-label") ?? field.labels?.[0]?.textContent ?? "";
}

function displayText(field: unknown, value: string): string {
  if (field instanceof HTMLSelectElement) return field.selectedOptions[0]?.text ?? value;
  const type = field instanceof HTMLInputElement ? field.type : "";
  if (type === "checkbox") return value === "true" ? "Tak" : "Nie";
  return type === "date" && value ? formatDay(value) : value;
}
