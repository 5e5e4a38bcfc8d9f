import { formatDay } from "../time/dates";
import { fieldNamed, fieldValue, isField } from "./fieldValue";

export type ClashSide = "mine" | "theirs";

/** A field that the user and someone else have both changed since the school's last common state. */
export interface Clash extends Record<ClashSide, string> {
  name: string;
  /** What the form calls the field. */
  label: string;
  /** The other's value in the words of the form; empty where only the form itself can show it. */
  told: string;
  /** What the user has decided for; until then the form shows `mine`. */
  chosen?: ClashSide;
}

export const isUndecided = ({ chosen }: Clash) => !chosen;

/** The clash that there would be if the field held something else than the school does. */
export function clashOf(form: HTMLFormElement, name: string, mine: string): Clash | undefined {
  const theirs = fieldValue(form, name);
  if (theirs === undefined) return undefined;
  const found = fieldNamed(form, name);
  const field = found instanceof RadioNodeList ? found[0] : found;
  return { name, label: labelOf(field), told: told(field, theirs), mine, theirs };
}

function labelOf(field: unknown): string {
  if (!isField(field)) return "";
  return field.getAttribute("aria-label") ?? field.labels?.[0]?.textContent ?? "";
}

function told(field: unknown, value: string): string {
  if (field instanceof HTMLSelectElement) return field.selectedOptions[0]?.text ?? value;
  const type = field instanceof HTMLInputElement ? field.type : "";
  if (type === "checkbox") return value === "true" ? "Tak" : "Nie";
  return type === "date" && value ? formatDay(value) : value;
}
