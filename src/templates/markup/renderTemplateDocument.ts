import type { DocumentTemplate } from "../library/DocumentTemplate";
import sheetStyle from "./document.css?raw";
import type { TemplateValues } from "./placeholders";
import {
  escapeDocumentHtml,
  renderTemplateHtml,
  templateLegalFooterHtml,
} from "./renderTemplateHtml";

const pageStyle = `
  @page { size: A4; margin: 12mm 14mm; }
  body { margin: 0; background: #fff; color: #111827; }
  .vsdoc { max-width: 180mm; margin: 14mm auto; }
  @media print { .vsdoc { margin-block: 0; } }`;

const style = `${pageStyle} ${sheetStyle.replace(/\/\*.*?\*\//gs, "")}`.replace(/\s+/g, " ").trim();

/** The filled document as a file of its own, which any browser opens and prints on A4. */
export const renderTemplateDocument = (
  template: DocumentTemplate,
  values: TemplateValues,
): string =>
  [
    '<!doctype html><html lang="pl"><head><meta charset="utf-8">',
    '<meta name="viewport" content="width=device-width,initial-scale=1">',
    `<title>${escapeDocumentHtml(template.title)}</title><style>${style}</style></head>`,
    `<body><article class="vsdoc">${renderTemplateHtml(template, values)}`,
    `${templateLegalFooterHtml(template)}</article></body></html>`,
  ].join("");
