export interface XmlElement {
  name: string;
  attributes?: Record<string, unknown>;
  text?: string;
  children?: readonly XmlElement[];
}

interface XmlDocument extends Omit<XmlElement, "text" | "children"> {
  /** Each has a name, and children that may be too many to be composed at once. */
  sections: readonly (readonly [name: string, children: Iterable<XmlElement>])[];
}

/**
 * Writes an XML document with each element on a separate line, so that people can read it. Returns
 * each of these elements as a separate text.
 */
export function* writeXml({ name, attributes, sections }: XmlDocument): Generator<string> {
  yield `<?xml version="1.0" encoding="UTF-8"?>\n${startTag({ name, attributes })}>\n`;
  for (const [section, children] of sections) {
    yield ` <${section}>\n`;
    for (const child of children) yield writeElement(child, "  ");
    yield ` </${section}>\n`;
  }
  yield `</${name}>\n`;
}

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

export function writeElement(element: XmlElement, indent = ""): string {
  const { name, text, children = [] } = element;
  const start = indent + startTag(element);
  if (text) return `${start}>${escapeXml(text)}</${name}>\n`;
  if (!children.length) return `${start}/>\n`;
  const inside = children.map((child) => writeElement(child, `${indent} `)).join("");
  return `${start}>\n${inside}${indent}</${name}>\n`;
}

/** Leaves out the closing bracket. */
function startTag({ name, attributes = {} }: XmlElement): string {
  const texts = Object.entries(attributes).map(([key, value]) => ` ${key}="${escapeXml(value)}"`);
  return `<${name}${texts.join("")}`;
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
