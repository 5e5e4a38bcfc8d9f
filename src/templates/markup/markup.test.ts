/*
 * Checks the path from a template body to a finished document: markup tidies the literal, the
 * parser splits it into blocks, placeholders receive their values, and the result is rendered as
 * plain text or HTML. Most cases are tables of input and exact expected output, so they also serve
 * as a reference for the body syntax. The remaining tests cover date formatting, missing required
 * fields and the legal footer. The templates under test come from one small helper, and each test
 * varies only the body, the values or a few properties.
 */
import { describe, expect, it } from "vitest";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { legalBasis } from "../library/legalBasis";
import { markup } from "../library/markup";
import { optionalTemplateField, templateField } from "../library/templateFields";
import { templateWith } from "../testing/templateWith";
import { formatDocumentDate } from "./formatDocumentDate";
import { parseTemplateBlocks } from "./parseTemplateBlocks";
import { missingRequiredFields } from "./placeholders";
import { renderTemplateDocument } from "./renderTemplateDocument";
import { renderTemplateHtml, templateLegalFooterHtml } from "./renderTemplateHtml";
import { renderTemplateText } from "./renderTemplateText";
import { templateLegalLines } from "./templateLegalLines";

/**
 * Builds a template with three required fields and one optional one. The title contains "&" and
 * lower-case letters, so it shows both the escaping in HTML and the capitals in plain text.
 * Properties in "more" are spread last and replace the defaults.
 */
const letter = (body: string, more: Partial<DocumentTemplate> = {}) =>
  templateWith({
    title: "Zgoda & żądanie",
    fields: [
      templateField("uczen", "Uczeń"),
      templateField("klasa", "Klasa"),
      templateField("data", "Data", "date"),
      optionalTemplateField("opis", "Opis", "textarea"),
    ],
    body,
    ...more,
  });

describe("parsing into blocks", () => {
  // Each row holds a description, a body and the expected blocks. Two edge cases matter when
  // changing the parser: a line with just a space counts as blank and ends a block, and a prefix
  // with nothing after it, such as "- ", stays ordinary text.
  it.each([
    ["joins consecutive lines of one kind until a blank line", "a\nb\n \nc", ["p: a/b", "p: c"]],
    [
      "gives each heading its own block",
      "# A\n# B\n## C\n## D",
      ["title: A", "title: B", "h: C", "h: D"],
    ],
    [
      "starts a new block for another kind of line",
      "a\n- b\n- c\n\n- d",
      ["p: a", "li: b/c", "li: d"],
    ],
    [
      "recognises each kind by its prefix",
      "[ ] a\n>> b\n::podpis c\n| d |",
      ["check: a", "right: b", "sign: c", "table: | d |"],
    ],
    [
      "recognises a prefix only at the very start of a line",
      " - a\n-b\n::Podpis c",
      ["p:  - a/-b/::Podpis c"],
    ],
    ["treats a prefix without text as text", "- \n# ", ["p: -/#"]],
    ["accepts Windows line endings", "# A\r\n\r\nb\r\n", ["title: A", "p: b"]],
  ])("%s", (_why, body, blocks) => {
    // Flattens a block to one string, so "p: a/b" stands for a single paragraph block with the two
    // lines a and b.
    const parsed = parseTemplateBlocks(body).map(
      ({ kind, lines }) => `${kind}: ${lines.join("/")}`,
    );
    expect(parsed).toEqual(blocks);
  });
});

// Text that is not a real date must come back unchanged. In 2028 February has 29 days, so the 29th
// is accepted, while in 2026 it has 28 and the 30th is refused. Month 13 looks up index 12 in a
// list of 12 names and finds none.
it.each([
  ["2026-11-06", "6 listopada 2026 r."],
  ["2028-02-29", "29 lutego 2028 r."],
  ["2026-02-30", "2026-02-30"],
  ["2026-13-01", "2026-13-01"],
  ["jutro", "jutro"],
])("formats the date %s as %s", (text, written) => expect(formatDocumentDate(text)).toBe(written));

describe("plain text", () => {
  // What an empty or unknown placeholder prints. It is made of ellipsis characters and not full
  // stops, so a full stop that follows it in the body is kept.
  const blank = "…………………………";

  // The case with the percent sign shows that just the repeated character is dropped: "92%"
  // followed by "%." gives "92%." and keeps the full stop. A placeholder is recognised only in its
  // exact form, so a capital letter, inner spaces or single braces leave the text as it is.
  it.each([
    ["an empty document", "", "ZGODA & ŻĄDANIE"],
    ["the document's own title in capitals", "# Zgoda: {{uczen}}\na", "ZGODA: JAN ŻAK\n\na"],
    ["lists", "# A\n- b\n- c\n[ ] d", "A\n\n• b\n• c\n\n☐ d"],
    ["a signature", "# A\n::podpis {{uczen}}", `A\n\n${".".repeat(42)}\nJan Żak`],
    ["a table", "# A\n| b | c |\n|{{uczen}}||", "A\n\nb | c\nJan Żak | "],
    [
      "a date and a blank",
      "# A\n{{data}}, {{klasa}}, {{brak}}",
      `A\n\n1 września 2026 r., ${blank}, ${blank}`,
    ],
    [
      "a full stop or percent sign only once if the value already ends with it",
      "# A\n{{data}}. {{termin}}. {{procent}}%. {{uczen}}. {{klasa}}.",
      `A\n\n1 września 2026 r. 5 maja br. 92%. Jan Żak. ${blank}.`,
    ],
    [
      "braces that are not a placeholder unchanged",
      "# A\n{{Uczen}} {{ uczen }} {uczen}",
      "A\n\n{{Uczen}} {{ uczen }} {uczen}",
    ],
  ])("writes %s", (_what, body, text) => {
    // The spaces around the name are trimmed in the output, and the class made only of spaces
    // counts as empty. "termin" and "procent" are not fields of the template, yet their values are
    // printed, while "brak" has no value and becomes a blank.
    const values = {
      uczen: " Jan Żak ",
      data: "2026-09-01",
      klasa: "  ",
      termin: "5 maja br.",
      procent: "92%",
    };
    // The expected text is trimmed because the table row ends with an empty cell: "| " in the
    // table above is compared as "|", so the rendered text must not end in a space.
    expect(renderTemplateText(letter(body), values)).toBe(text.trim());
  });

  it("leaves out lines that contain only empty fields if asked to", () => {
    // Covers three kinds of line: a field alone between two list items, a field after fixed text,
    // and two fields with only a space between them.
    const body = "- a\n{{opis}}\n- b\n\nOpis: {{opis}}\n{{opis}} {{klasa}}";
    const sent = (values: Record<string, string>) =>
      renderTemplateText(letter(body), values, { title: false, skipEmpty: true });
    // Dropping the empty line between the items leaves one list instead of two. "Opis:" keeps its
    // line and gets a blank, because it has text of its own, and the last line goes because both
    // of its fields are empty.
    expect(sent({})).toBe(`• a\n• b\n\nOpis: ${blank}`);
    // One filled field is enough to keep the last line, and the empty field beside it then prints
    // as a blank.
    expect(sent({ klasa: "4a" })).toBe(`• a\n• b\n\nOpis: ${blank}\n${blank} 4a`);
  });
});

// The value "x|y\nz." is chosen for what it could upset: its "|" must not split a table cell, its
// line break becomes <br> inside the same cell, and its final full stop absorbs the one in the
// body. Values are wrapped in a span, while the fixed text of the body is not.
describe("HTML", () => {
  it.each([
    ["paragraphs", "# A\nb\nc", "<h1>A</h1><p>b<br>c</p>"],
    ["the template's title if the text has none", "## b", "<h1>Zgoda &amp; żądanie</h1><h2>b</h2>"],
    ["right-aligned lines", "# A\n>> b\n>> c", '<h1>A</h1><p class="vsdoc-right">b<br>c</p>'],
    [
      "a full stop only once if the value already ends with it",
      "# A\n{{opis}}.",
      '<h1>A</h1><p><span class="vsdoc-value">x|y<br>z.</span></p>',
    ],
    [
      "a table, each value in its own cell",
      "# A\n| b |\n|{{opis}}|",
      '<h1>A</h1><table><thead><tr><th>b</th></tr></thead><tbody><tr><td><span class="vsdoc-value">x|y<br>z.</span></td></tr></tbody></table>',
    ],
  ])("renders %s", (_what, body, html) =>
    expect(renderTemplateHtml(letter(body), { opis: "x|y\nz." })).toBe(html),
  );
});

// These values have a special meaning somewhere along the way. "$&" and "$`" are patterns in the
// replacement string of String.replace, "{{klasa}}" looks like a placeholder, and "constructor" is
// a property that every plain object inherits.
it.each(["$&", "$1 $`", "{{klasa}}", "<b>Jan</b>", "&amp;", "constructor"])(
  "prints the value %s as it was typed",
  (typed) => {
    const template = letter("Uczeń: {{uczen}}");
    // The class is filled in on purpose of the "{{klasa}}" case: if inserted values were scanned
    // again for placeholders, "4a" would appear instead of the typed text.
    const values = { uczen: typed, klasa: "4a" };
    expect(renderTemplateText(template, values, { title: false })).toBe(`Uczeń: ${typed}`);
    // The ampersand has to be replaced first. Otherwise the "&" of a fresh "&lt;" would be escaped
    // again and give "&amp;lt;".
    const shown = typed.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");
    expect(renderTemplateDocument(template, values)).toContain(
      `<p>Uczeń: <span class="vsdoc-value">${shown}</span></p>`,
    );
  },
);

it("prints at most 6000 characters of a value and never half an emoji", () => {
  // The emoji takes two UTF-16 units, so the trimmed value is 5999 + 2 + 1 = 6002 units long and a
  // plain cut at 6000 would keep half of the emoji.
  const text = renderTemplateText(
    letter("{{opis}}"),
    { opis: `  ${"a".repeat(5999)}🎒b` },
    { title: false },
  );
  // The incomplete emoji is dropped whole, which leaves 5999 letters. It also shows that the value
  // is trimmed before it is cut: if the two leading spaces counted towards the limit, only 5998
  // letters would remain.
  expect(text).toBe("a".repeat(5999));
});

it("lists the empty required fields in the order of the form", () => {
  // The order follows the template's fields and not the keys of the values. "uczen" holds only a
  // space and counts as empty, "data" is absent, "klasa" is filled and "opis" is optional.
  expect(missingRequiredFields(letter(""), { klasa: "4a", uczen: " " })).toEqual(["uczen", "data"]);
});

it("lists the legal basis, its note, the date of the last check and the hint on the statute", () => {
  // The first argument is the note, and each pair after it is an act's key with the provision
  // cited. The "<" in the second provision is there for the HTML check further down.
  const legal = legalBasis("Uwaga.", ["PO", "art. 1"], ["PO", "art. 2 i < 3"]);
  const act =
    "Ustawa z dnia 14 grudnia 2016 r. – Prawo oświatowe (Dz.U. z 2026 r. poz. 820 ze zm.)";
  // The address carries the year 2026 and the position 820 from the act's title, the position
  // padded with zeros to seven digits.
  expect(legal.references[0]?.url).toMatch(/^https:.*\?id=WDU20260000820$/);
  // The order of the lines is part of the check. References are joined with semicolons even when
  // they cite the same act, and the note follows them without a label.
  expect(templateLegalLines(letter("", { legal, adjustToStatute: true }))).toEqual([
    `Podstawa prawna: ${act}, art. 1; ${act}, art. 2 i < 3.`,
    "Uwaga.",
    "Stan prawny sprawdzony: 6 listopada 2026 r. Przed użyciem sprawdź aktualne brzmienie przepisów.",
    "Wzór należy dostosować do statutu i procedur szkoły.",
  ]);
  // The plain lines keep "<" as it is, and escaping happens only when the footer is turned into
  // HTML.
  expect(templateLegalFooterHtml(letter("", { legal }))).toContain("art. 2 i &lt; 3.</p>");
  // Without a legal basis or the statute hint the footer is an empty string, not an empty element.
  expect(templateLegalFooterHtml(letter(""))).toBe("");
});

it("renders a complete HTML file with its styles, in one line", () => {
  const file = renderTemplateDocument(letter("a", { adjustToStatute: true }), {});
  // A dot in a regular expression does not match a line break, so this match also proves that the
  // file is a single line.
  expect(file).toMatch(/^<!doctype html><html lang="pl">.*<\/article><\/body><\/html>$/);
  expect(file).toContain("<title>Zgoda &amp; żądanie</title><style>@page { size: A4;");
  expect(file).toContain(".vsdoc-legal {");
});

// Four rules meet in this one literal: the common indentation goes, a deeper line joins the one
// above with a single space, blank lines inside the text stay, and those at both ends are removed.
it("removes the indentation of a template literal and joins continued lines", () => {
  const signature = markup`::podpis {{uczen}}`;
  // The second line of this value starts at column zero. It must neither count as the common
  // indentation of the literal nor be joined to the line above it.
  const lines = "- a\n- b";
  // "$&" is inserted as typed, so a value must not pass through a replacement string where it
  // would stand for the matched text.
  expect(markup`
    # Zgoda

    Zgadzam się na udział {{uczen}}
      w wycieczce
      ${"$&"}.
    ${lines}

    ${signature}
  `).toBe(
    "# Zgoda\n\nZgadzam się na udział {{uczen}} w wycieczce $&.\n- a\n- b\n\n::podpis {{uczen}}",
  );
});
