/*
 * Builds the plain-text version of a filled template. Lines are first dropped if the caller asks
 * for it, then parsed into blocks, filled, and given the marks of their kind.
 */
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { parseTemplateBlocks, splitTableRow, type TemplateBlock } from "./parseTemplateBlocks";
import {
  blankMark,
  fillPlaceholders,
  placeholderNames,
  placeholderValue,
  type TemplateValues,
} from "./placeholders";

interface TextOptions {
  /** Whether a document without its own heading starts with the template's title. */
  title?: boolean;
  /** Whether to leave out lines that contain only empty fields. */
  skipEmpty?: boolean;
}

const signatureLine = ".".repeat(42);
const inCapitals = (text: string) => text.toLocaleUpperCase("pl");

/** The filled document as plain text, for the clipboard and for messages. */
export function renderTemplateText(
  template: DocumentTemplate,
  values: TemplateValues,
  { title = true, skipEmpty = false }: TextOptions = {},
): string {
  const read = (name: string) => placeholderValue(template, values, name);
  const fill = (line: string) => fillPlaceholders(line, read, (value) => value || blankMark);
  // The line must hold nothing but placeholders, all without a value. With `a` and `b` empty,
  // `{{a}} {{b}}` goes, but `Klasa: {{a}}` stays because of its label. Blank lines stay too, since
  // they separate the blocks.
  const isEmptied = (line: string) =>
    line.trim() !== "" &&
    fillPlaceholders(line, () => "").trim() === "" &&
    !placeholderNames(line).some(read);

  const lines = template.body.split("\n");
  const body = skipEmpty ? lines.filter((line) => !isEmptied(line)) : lines;
  const blocks = parseTemplateBlocks(body.join("\n"));
  const hasTitle = blocks.some(({ kind }) => kind === "title");
  // An empty string after each block makes a blank line. Signatures add another before them, so
  // longer runs of line breaks are cut to two at the end.
  return [
    ...(title && !hasTitle ? [inCapitals(template.title), ""] : []),
    ...blocks.flatMap(({ kind, lines }) => [
      ...lines.flatMap((line) => textLines(kind, fill(line))),
      "",
    ]),
  ]
    .join("\n")
    .replace(/\n{3,}/g, "\n\n")
    .trim();
}

/**
 * Expects a line that is already filled. A signature `Dyrektor` becomes a blank line, the dots,
 * and `Dyrektor` below them.
 */
function textLines(kind: TemplateBlock["kind"], line: string): string[] {
  switch (kind) {
    case "title":
      return [inCapitals(line)];
    case "li":
      return [`• ${line}`];
    case "check":
      return [`☐ ${line}`];
    case "sign":
      return ["", signatureLine, line];
    case "table":
      return [splitTableRow(line).join(" | ")];
    default:
      return [line];
  }
}
