import { cutText } from "../../core/text/cutText";
import { ownEntry } from "../../core/text/ownEntry";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { formatDocumentDate } from "./formatDocumentDate";

/** What the user typed, by field key. */
export type TemplateValues = Readonly<Record<string, string>>;

/**
 * `{{uczen}}` is replaced by the value of the field `uczen`. Also matches a full stop or a percent
 * sign after it.
 */
const placeholderPattern = /\{\{([a-z][a-z0-9_]*)\}\}([.%]?)/g;

/** Printed if there is no value, as a place to write by hand. */
export const blankMark = "…".repeat(10);

const maxFieldValueLength = 6000;

export const placeholderNames = (line: string): string[] => [
  ...new Set(Array.from(line.matchAll(placeholderPattern), ([, name = ""]) => name)),
];

/**
 * Replaces every placeholder with its printed value. Placeholders inside a value are not replaced.
 * If a value ends with the sign that follows it, such as "r." before a full stop, the sign is not
 * doubled.
 */
export const fillPlaceholders = (
  line: string,
  read: (name: string) => string,
  print = (value: string) => value,
): string =>
  line.replace(placeholderPattern, (_, name, next) => {
    const value = read(name);
    return print(value) + (value.endsWith(next) ? "" : next);
  });

/** What a document prints for a field; empty if the field is. */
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
