import { cutText } from "../../core/text/cutText";
import { ownEntry } from "../../core/text/ownEntry";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { formatDocumentDate } from "./formatDocumentDate";

/** What the user typed, by the fields' keys. */
export type TemplateValues = Readonly<Record<string, string>>;

/** `{{uczen}}` stands for the value of the field `uczen`. */
const placeholderPattern = /\{\{([a-z][a-z0-9_]*)\}\}/g;

/** Printed where there is no value: a place to write by hand. */
export const blankMark = "…".repeat(10);

const maxFieldValueLength = 6000;

export const placeholderNames = (line: string): string[] => [
  ...new Set(Array.from(line.matchAll(placeholderPattern), ([, name = ""]) => name)),
];

/** Puts something in the place of every placeholder. What it puts there is not read again. */
export const fillPlaceholders = (line: string, fill: (name: string) => string): string =>
  line.replace(placeholderPattern, (_, name) => fill(name));

/** What a document prints for a field; nothing when the field is blank. */
export function placeholderValue(
  { fields }: DocumentTemplate,
  values: TemplateValues,
  name: string,
): string {
  const value = cutText((ownEntry(values, name) ?? "").trim(), maxFieldValueLength);
  const isDate = fields.some(({ key, type }) => key === name && type === "date");
  return isDate ? formatDocumentDate(value) : value;
}

export const missingRequiredFields = (
  { fields }: DocumentTemplate,
  values: TemplateValues,
): string[] =>
  fields
    .filter(({ key, required }) => required && !(ownEntry(values, key) ?? "").trim())
    .map(({ key }) => key);
