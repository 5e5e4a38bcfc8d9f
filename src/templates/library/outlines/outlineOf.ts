/*
 * Turns a finished document into the same shape that readOutlines produces from a text file, so
 * the two can be compared directly. Facts come from the record's properties and blocks from its
 * parsed body. The wanted outline is consulted for just two things: whether the wording of the
 * legal note matters, and which texts to look for in each block. A wanted text that is not found
 * is left out of the result, which is how a difference shows up in the comparison.
 */
import { parseTemplateBlocks, splitTableRow } from "../../markup/parseTemplateBlocks";
import { placeholderNames } from "../../markup/placeholders";
import type { DocumentTemplate, TemplateField } from "../DocumentTemplate";
import { legalActs } from "../legalBasis";
import { commonTemplateFields } from "../templateFields";
import type { Outline } from "./readOutlines";

/**
 * Describes a document in the format of its expected outline, so that a test can compare the two.
 * Includes only those of the expected texts that the document contains.
 */
export function outlineOf(template: DocumentTemplate, wanted: Outline): Outline {
  // Only keywords gets a default here; legal may be undefined, which is why it is read with ?.
  // below.
  const { id, title, group, audience, legal, keywords = [], fields, body } = template;
  // Flags come out in the order of this list, whatever their order in the record, so an outline
  // has to name them in this order too.
  const flags = (["adjustToStatute", "confidential", "messageReady"] as const).filter(
    (flag) => template[flag],
  );
  // Some outlines only require that there is a note, whatever it says.
  const note = wanted.facts.includes("note") ? "note" : `note ${legal?.note}`;
  // The order of facts is part of the result. Lines for flags, laws and the note are left out when
  // there is nothing to tell, so a document without a note never shows the "note undefined" built
  // above.
  return {
    id,
    facts: [
      title,
      `group ${group}`,
      `audience ${audience.join(" ")}`,
      ...(flags.length ? [`flags ${flags.join(" ")}`] : []),
      ...(legal?.references ?? []).map(({ act, article }) => `law ${codeOf(act)} ${article}`),
      ...(legal?.note ? [note] : []),
      `keywords ${keywords.join(", ")}`,
      `fields ${fields.map(({ key }) => key).join(" ")}`,
      ...fields.filter((field) => !isCommon(field)).map(fieldLine),
    ],
    blocks: parseTemplateBlocks(body).map(({ kind, lines }, index) => {
      // Table rows are split so that a wanted text is compared with single cells and not with a
      // whole row.
      const parts = kind === "table" ? lines.flatMap(splitTableRow) : lines;
      // In a paragraph a wanted text may be part of a line, but it can't run across two lines. In
      // other blocks it must equal a whole line or cell: "Data" matches that header cell, "Dat"
      // does not.
      const has = (text: string) =>
        kind === "p" ? parts.some((part) => part.includes(text)) : parts.includes(text);
      // Blocks are paired with the wanted ones by position. An extra block still appears, with no
      // texts, and one inserted early shifts the pairing of those after it. Titles and headings
      // keep a bare kind, while a paragraph of two lines becomes p2.
      return {
        kind: kind === "title" || kind === "h" ? kind : `${kind}${lines.length}`,
        names: placeholderNames(lines.join()),
        texts: wanted.blocks[index]?.texts.filter(has) ?? [],
      };
    }),
  };
}

/**
 * Looks up the short code, such as PO, from the act stored in a reference. The first entry with
 * that act wins, and an unknown act gives undefined, which is then printed in the law line.
 */
const codeOf = (act: string) =>
  Object.entries(legalActs).find(([, entry]) => entry.act === act)?.[0];

/**
 * Compares by identity, so a field that merely looks like a common one is still described in full.
 */
const isCommon = (field: TemplateField) => Object.values(commonTemplateFields).includes(field);

/**
 * Puts everything about a field on one line, as an outline has one fact per line. A required
 * number field czas starts with "field czas number", and an optional one has "number?" instead.
 * Options, prefill, hint and max follow in this order, each with its own sign, and an empty value
 * or a max of 0 is left out.
 */
function fieldLine({ key, label, type, required, ...extras }: TemplateField): string {
  return [
    `field ${key} ${type}${required ? "" : "?"} ${label}`,
    ...(extras.options ? [`= ${extras.options.join(" | ")}`] : []),
    ...(extras.prefill ? [`< ${extras.prefill}`] : []),
    ...(extras.hint ? [`~ ${extras.hint}`] : []),
    ...(extras.max ? [`max ${extras.max}`] : []),
  ].join(" ");
}
