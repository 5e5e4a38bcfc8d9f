export interface XmlElement {
  name: string;
  attributes?: Record<string, unknown>;
  text?: string;
  children?: readonly XmlElement[];
}

/** Writes an XML document with each element on a separate line, so that people can read it. */
export const writeXml = (root: XmlElement): string =>
  `<?xml version="1.0" encoding="UTF-8"?>\n${write(root, "")}`;

/**
 * Converts any data to an element. Object keys become element names, and list entries are `item`.
 */
export function xmlValue(name: string, value: unknown): XmlElement {
  if (typeof value !== "object" || value === null) return { name, text: String(value ?? "") };
  const children = Array.isArray(value)
    ? value.map((part) => xmlValue("item", part))
    : Object.entries(value).map(([key, part]) =>
        // Keys can contain users' text, which may not be a valid element name.
        /^[a-z]\w*$/i.test(key)
          ? xmlValue(key, part)
          : { ...xmlValue("item", part), attributes: { key } },
      );
  return { name, children };
}

function write({ name, attributes = {}, text, children = [] }: XmlElement, indent: string): string {
  const head = Object.entries(attributes).map(([key, value]) => ` ${key}="${escapeXml(value)}"`);
  const start = `${indent}<${name}${head.join("")}`;
  if (text) return `${start}>${escapeXml(text)}</${name}>\n`;
  if (!children.length) return `${start}/>\n`;
  const inside = children.map((child) => write(child, `${indent} `)).join("");
  return `${start}>\n${inside}${indent}</${name}>\n`;
}

const marks: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;" };

/** Line breaks are escaped, since XML attributes would lose them otherwise. */
const escapeXml = (value: unknown): string =>
  String(value ?? "")
    .toWellFormed()
    // biome-ignore lint/suspicious/noControlCharactersInRegex: no XML may hold these.
    .replace(/[\0-\x08\v\f\x0E-\x1F\uFFFE\uFFFF]/g, "\uFFFD")
    .replace(/[&<>"]/g, (mark) => marks[mark] ?? mark)
    .replace(/[\t\n\r]/g, (mark) => `&#${mark.charCodeAt(0)};`);
