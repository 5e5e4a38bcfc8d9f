import { cutText } from "../../core/text/cutText";
import { ownEntry } from "../../core/text/ownEntry";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { formatDocumentDate } from "./formatDocumentDate";

/** What the user typed, by the fields' keys. */
export type TemplateValues = Readonly<Record<string, string>>;

/** `{{uczen}}` stands for the value of the field `uczen`; a full stop or a percent sign may follow. */
const placeholderPattern = /\{\{([a-z][a-z0-9_]*)\}\}([.%]?)/g;

/** Printed where there is no value: a place to write by hand. */
export const blankMark = "…".repeat(10);

const maxFieldValueLength = 6000;

export const placeholderNames = (line: string): string[] => [
  ...new Set(Array.from(line.matchAll(placeholderPattern), ([, name = ""]) => name)),
];

/**
 * Puts the value of every placeholder in its place, in the way it is printed there. What it puts
 * there is not read again. A value that ends as the text goes on, as "r." does before a full stop,
 * doesn't double the sign.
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
