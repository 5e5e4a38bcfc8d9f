import sheetStyle from "./document.css?raw";
import { escapeDocumentHtml } from "./escapeDocumentHtml";

const pageStyle = `
  @page { size: A4; margin: 12mm 14mm; }
  body { margin: 0; background: #fff; color: #111827; }
  .vsdoc { max-width: 180mm; margin: 14mm auto; }
  @media print { .vsdoc { margin-block: 0; } }`;

/**
 * A document as a file of its own that any browser can open and print on A4. `ownStyle` is added to
 * the common style.
 */
export function documentFile(title: string, content: string, ownStyle = ""): string {
  const style = `${pageStyle} ${sheetStyle} ${ownStyle}`.replace(/\/\*.*?\*\//gs, "");
  return [
    '<!doctype html><html lang="pl"><head><meta charset="utf-8">',
    '<meta name="viewport" content="width=device-width,initial-scale=1">',
    `<title>${escapeDocumentHtml(title)}</title>`,
    `<style>${style.replace(/\s+/g, " ").trim()}</style></head>`,
    `<body><article class="vsdoc">${content}</article></body></html>`,
  ].join("");
}
