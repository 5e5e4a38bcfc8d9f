import { describe, expect, it } from "vitest";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { legalBasis } from "../library/legalBasis";
import { markup } from "../library/markup";
import { optionalTemplateField, templateField } from "../library/templateFields";
import { documentOf } from "../testing/documentOf";
import { formatDocumentDate } from "./formatDocumentDate";
import { parseTemplateBlocks } from "./parseTemplateBlocks";
import { missingRequiredFields } from "./placeholders";
import { renderTemplateDocument } from "./renderTemplateDocument";
import { renderTemplateHtml, templateLegalFooterHtml } from "./renderTemplateHtml";
import { renderTemplateText } from "./renderTemplateText";
import { templateLegalLines } from "./templateLegalLines";

const letter = (body: string, more: Partial<DocumentTemplate> = {}) =>
  documentOf({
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

describe("blocks", () => {
  it.each([
    ["lines of one kind join until a blank line", "a\nb\n \nc", ["p: a/b", "p: c"]],
    ["headings stand alone", "# A\n# B\n## C\n## D", ["title: A", "title: B", "h: C", "h: D"]],
    ["a new kind begins a new block", "a\n- b\n- c\n\n- d", ["p: a", "li: b/c", "li: d"]],
    [
      "every kind has its mark",
      "[ ] a\n>> b\n::podpis c\n| d |",
      ["check: a", "right: b", "sign: c", "table: | d |"],
    ],
    ["a mark counts at the very start only", " - a\n-b\n::Podpis c", ["p:  - a/-b/::Podpis c"]],
    ["a mark without text is text", "- \n# ", ["p: -/#"]],
    ["lines may end as on any system", "# A\r\n\r\nb\r\n", ["title: A", "p: b"]],
  ])("%s", (_why, body, blocks) => {
    const read = parseTemplateBlocks(body).map(({ kind, lines }) => `${kind}: ${lines.join("/")}`);
    expect(read).toEqual(blocks);
  });
});

it.each([
  ["2026-11-06", "6 listopada 2026 r."],
  ["2028-02-29", "29 lutego 2028 r."],
  ["2026-02-30", "2026-02-30"],
  ["2026-13-01", "2026-13-01"],
  ["jutro", "jutro"],
])("writes the date %s as %s", (text, written) => expect(formatDocumentDate(text)).toBe(written));

describe("plain text", () => {
  const blank = "…………………………";

  it.each([
    ["an empty document", "", "ZGODA & ŻĄDANIE"],
    ["a title of its own, in capitals", "# Zgoda: {{uczen}}\na", "ZGODA: JAN ŻAK\n\na"],
    ["lists", "# A\n- b\n- c\n[ ] d", "A\n\n• b\n• c\n\n☐ d"],
    ["a signature", "# A\n::podpis {{uczen}}", `A\n\n${".".repeat(42)}\nJan Żak`],
    ["a table", "# A\n| b | c |\n|{{uczen}}||", "A\n\nb | c\nJan Żak | "],
    [
      "a date and a blank",
      "# A\n{{data}}, {{klasa}}, {{brak}}",
      `A\n\n1 września 2026 r., ${blank}, ${blank}`,
    ],
    [
      "a sign once, where a value ends as the text goes on",
      "# A\n{{data}}. {{termin}}. {{procent}}%. {{uczen}}. {{klasa}}.",
      `A\n\n1 września 2026 r. 5 maja br. 92%. Jan Żak. ${blank}.`,
    ],
    [
      "braces that are no field",
      "# A\n{{Uczen}} {{ uczen }} {uczen}",
      "A\n\n{{Uczen}} {{ uczen }} {uczen}",
    ],
  ])("writes %s", (_what, body, text) => {
    const values = {
      uczen: " Jan Żak ",
      data: "2026-09-01",
      klasa: "  ",
      termin: "5 maja br.",
      procent: "92%",
    };
    expect(renderTemplateText(letter(body), values)).toBe(text.trim());
  });

  it("leaves out lines of nothing but blank fields when it is to be sent", () => {
    const body = "- a\n{{opis}}\n- b\n\nOpis: {{opis}}\n{{opis}} {{klasa}}";
    const sent = (values: Record<string, string>) =>
      renderTemplateText(letter(body), values, { title: false, skipEmpty: true });
    expect(sent({})).toBe(`• a\n• b\n\nOpis: ${blank}`);
    expect(sent({ klasa: "4a" })).toBe(`• a\n• b\n\nOpis: ${blank}\n${blank} 4a`);
  });
});

describe("HTML", () => {
  it.each([
    ["paragraphs", "# A\nb\nc", "<h1>A</h1><p>b<br>c</p>"],
    ["the title, where the document has none", "## b", "<h1>Zgoda &amp; żądanie</h1><h2>b</h2>"],
    ["lines at the right", "# A\n>> b\n>> c", '<h1>A</h1><p class="vsdoc-right">b<br>c</p>'],
    [
      "a full stop once",
      "# A\n{{opis}}.",
      '<h1>A</h1><p><span class="vsdoc-value">x|y<br>z.</span></p>',
    ],
    [
      "a table, each value in its own cell",
      "# A\n| b |\n|{{opis}}|",
      '<h1>A</h1><table><thead><tr><th>b</th></tr></thead><tbody><tr><td><span class="vsdoc-value">x|y<br>z.</span></td></tr></tbody></table>',
    ],
  ])("draws %s", (_what, body, html) =>
    expect(renderTemplateHtml(letter(body), { opis: "x|y\nz." })).toBe(html),
  );
});

it.each(["$&", "$1 $`", "{{klasa}}", "<b>Jan</b>", "&amp;", "constructor"])(
  "prints the value %s as it was typed",
  (typed) => {
    const template = letter("Uczeń: {{uczen}}");
    const values = { uczen: typed, klasa: "4a" };
    expect(renderTemplateText(template, values, { title: false })).toBe(`Uczeń: ${typed}`);
    const shown = typed.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");
    expect(renderTemplateDocument(template, values)).toContain(
      `<p>Uczeń: <span class="vsdoc-value">${shown}</span></p>`,
    );
  },
);

it("prints at most 6000 characters of a value, and none of them half", () => {
  const text = renderTemplateText(
    letter("{{opis}}"),
    { opis: `  ${"a".repeat(5999)}🎒b` },
    { title: false },
  );
  expect(text).toBe("a".repeat(5999));
});

it("names the required fields that are blank, in their order", () => {
  expect(missingRequiredFields(letter(""), { klasa: "4a", uczen: " " })).toEqual(["uczen", "data"]);
});

it("ends with the legal basis, its note, the day of the check and the school's own rules", () => {
  const legal = legalBasis("Uwaga.", ["PO", "art. 1"], ["PO", "art. 2 i < 3"]);
  const act =
    "Ustawa z dnia 14 grudnia 2016 r. – Prawo oświatowe (Dz.U. z 2026 r. poz. 820 ze zm.)";
  expect(legal.references[0]?.url).toMatch(/^https:.*\?id=WDU20260000820$/);
  expect(templateLegalLines(letter("", { legal, adjustToStatute: true }))).toEqual([
    `Podstawa prawna: ${act}, art. 1; ${act}, art. 2 i < 3.`,
    "Uwaga.",
    "Stan prawny sprawdzony: 6 listopada 2026 r. Przed użyciem sprawdź aktualne brzmienie przepisów.",
    "Wzór należy dostosować do statutu i procedur szkoły.",
  ]);
  expect(templateLegalFooterHtml(letter("", { legal }))).toContain("art. 2 i &lt; 3.</p>");
  expect(templateLegalFooterHtml(letter(""))).toBe("");
});

it("saves a document that is one line and complete by itself", () => {
  const file = renderTemplateDocument(letter("a", { adjustToStatute: true }), {});
  expect(file).toMatch(/^<!doctype html><html lang="pl">.*<\/article><\/body><\/html>$/);
  expect(file).toContain("<title>Zgoda &amp; żądanie</title><style>@page { size: A4;");
  expect(file).toContain(".vsdoc-legal {");
});

it("lets authors indent a text and break its long lines", () => {
  const signature = markup`::podpis {{uczen}}`;
  const lines = "- a\n- b";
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
