/*
 * Turns a template's body and the typed values into an HTML fragment. The body is parsed into
 * blocks, then each line is escaped, filled and wrapped in the tags of its block's kind. The legal
 * footer is built apart from the body, so a caller that wants both has to join them.
 */
import { escapeDocumentHtml } from "../../core/documents/escapeDocumentHtml";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { parseTemplateBlocks, splitTableRow, type TemplateBlock } from "./parseTemplateBlocks";
import { blankMark, fillPlaceholders, placeholderValue, type TemplateValues } from "./placeholders";
import { templateLegalLines } from "./templateLegalLines";

/** The filled document as HTML, for the preview, the printer and the saved file. */
export function renderTemplateHtml(template: DocumentTemplate, values: TemplateValues): string {
  const read = (name: string) => placeholderValue(template, values, name);
  // Line breaks become `<br>` only after the escape, which would otherwise turn the tag into
  // visible text.
  const print = (value: string) =>
    value
      ? `<span class="vsdoc-value">${escapeDocumentHtml(value).replaceAll("\n", "<br>")}</span>`
      : `<span class="vsdoc-blank">${blankMark}</span>`;
  // The text is escaped before it is filled, because `print` returns markup that must stay as it
  // is. The typed values are therefore escaped in `print`.
  const fill = (text: string) => fillPlaceholders(escapeDocumentHtml(text), read, print);
  const blocks = parseTemplateBlocks(template.body);
  // A title in the body takes the place of the template's own, so the document does not start with
  // two `<h1>`.
  const hasTitle = blocks.some(({ kind }) => kind === "title");
  return [
    hasTitle ? "" : `<h1>${escapeDocumentHtml(template.title)}</h1>`,
    ...blocks.map((block) => blockHtml(block, fill)),
  ].join("");
}

function blockHtml({ kind, lines }: TemplateBlock, fill: (text: string) => string): string {
  const each = (wrap: (html: string) => string) => lines.map((line) => wrap(fill(line))).join("");
  switch (kind) {
    case "title":
      return each((html) => `<h1>${html}</h1>`);
    case "h":
      return each((html) => `<h2>${html}</h2>`);
    case "li":
      return `<ul>${each((html) => `<li>${html}</li>`)}</ul>`;
    case "check": {
      const box = '<span class="vsdoc-box" aria-hidden="true">☐</span>';
      return `<ul class="vsdoc-check">${each((html) => `<li>${box} ${html}</li>`)}</ul>`;
    }
    case "right":
      return `<p class="vsdoc-right">${lines.map(fill).join("<br>")}</p>`;
    case "sign": {
      const signature = (html: string) =>
        `<div class="vsdoc-sign"><span class="vsdoc-line"></span><span>${html}</span></div>`;
      return `<div class="vsdoc-signatures">${each(signature)}</div>`;
    }
    case "table": {
      // The first row of the block becomes the head. Each row is split before its cells are
      // filled, so a `|` inside a typed value cannot add a column.
      const [head = "", ...rows] = lines.map((line, index) => {
        const tag = index ? "td" : "th";
        const cells = splitTableRow(line).map((cell) => `<${tag}>${fill(cell)}</${tag}>`);
        return `<tr>${cells.join("")}</tr>`;
      });
      return `<table><thead>${head}</thead><tbody>${rows.join("")}</tbody></table>`;
    }
    case "p":
      return `<p>${lines.map(fill).join("<br>")}</p>`;
  }
}

export function templateLegalFooterHtml(template: DocumentTemplate): string {
  const lines = templateLegalLines(template).map((line) => `<p>${escapeDocumentHtml(line)}</p>`);
  return lines.length ? `<footer class="vsdoc-legal">${lines.join("")}</footer>` : "";
}
