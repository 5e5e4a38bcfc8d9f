import { parseTemplateBlocks, splitTableRow } from "../../markup/parseTemplateBlocks";
import { fillPlaceholders, placeholderNames } from "../../markup/placeholders";
import type { DocumentTemplate } from "../DocumentTemplate";

/** Lists mistakes that no document may have, each with the document's id. */
export function mistakesIn({ id, fields, body }: DocumentTemplate): string[] {
  const keys = fields.map(({ key }) => key);
  const printed = placeholderNames(body);
  const tables = parseTemplateBlocks(body).filter(({ kind }) => kind === "table");
  const text = fillPlaceholders(body, () => "X");
  return [
    ...keys.filter((key) => !printed.includes(key)).map((key) => `never prints ${key}`),
    ...printed.filter((key) => !keys.includes(key)).map((key) => `has no field ${key}`),
    ...keys.filter((key, index) => keys.indexOf(key) < index).map((key) => `asks twice for ${key}`),
    ...tables
      .filter(({ lines }) => new Set(lines.map((line) => splitTableRow(line).length)).size > 1)
      .map(({ lines }) => `has rows of different widths under ${lines[0]}`),
    // Stray braces and quotes, a hyphen instead of a dash, and extra blanks or full stops.
    ...(text.match(/.*([{}"\\]|\S {2}| - |\.\.| [,.;:]).*/g) ?? []).map((line) => `says ${line}`),
  ].map((mistake) => `${id} ${mistake}`);
}
