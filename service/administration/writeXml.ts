export interface XmlElement {
  name: string;
  attributes?: Record<string, unknown>;
  text?: string;
  children?: readonly XmlElement[];
}

/** A document with one element in each line, so that people can read it, too. */
export const writeXml = (root: XmlElement): string =>
  `<?xml version="1.0" encoding="UTF-8"?>\n${write(root, "")}`;

/** Any data as an element: the parts of an object by their keys, those of a list as `item`. */
export function xmlValue(name: string, value: unknown): XmlElement {
  if (typeof value !== "object" || value === null) return { name, text: String(value ?? "") };
  const children = Array.isArray(value)
    ? value.map((part) => xmlValue("item", part))
    : Object.entries(value).map(([key, part]) =>
        // What people wrote may be a key, and is no name of an element.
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

/** Line breaks are written as numbers, or an attribute would lose them. */
const escapeXml = (value: unknown): string =>
  String(value ?? "")
    .toWellFormed()
    // biome-ignore lint/suspicious/noControlCharactersInRegex: no XML may hold these.
    .replace(/[\0-\x08\v\f\x0E-\x1F\uFFFE\uFFFF]/g, "\uFFFD")
    .replace(/[&<>"]/g, (mark) => marks[mark] ?? mark)
    .replace(/[\t\n\r]/g, (mark) => `&#${mark.charCodeAt(0)};`);
