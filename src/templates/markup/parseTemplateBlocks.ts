type BlockKind = "title" | "h" | "li" | "check" | "right" | "sign" | "table" | "p";

export interface TemplateBlock {
  kind: BlockKind;
  lines: string[];
}

/** What a line begins with tells its kind; a table row keeps its first bar. */
const prefixes: readonly [prefix: string, kind: BlockKind][] = [
  ["# ", "title"],
  ["## ", "h"],
  ["- ", "li"],
  ["[ ] ", "check"],
  [">> ", "right"],
  ["::podpis ", "sign"],
  ["|", "table"],
];

/**
 * Reads the text of a document: a line for each paragraph line, list item, signature or table row.
 * Lines of one kind that follow one another make one block; a blank line ends it.
 */
export function parseTemplateBlocks(body: string): TemplateBlock[] {
  const blocks: TemplateBlock[] = [];
  let current: TemplateBlock | undefined;
  for (const source of body.split("\n")) {
    const line = source.trimEnd();
    if (!line) {
      current = undefined;
      continue;
    }
    const { kind, text } = readLine(line);
    if (current?.kind === kind && kind !== "title" && kind !== "h") {
      current.lines.push(text);
    } else {
      current = { kind, lines: [text] };
      blocks.push(current);
    }
  }
  return blocks;
}

function readLine(line: string): { kind: BlockKind; text: string } {
  const [prefix = "", kind = "p"] = prefixes.find(([prefix]) => line.startsWith(prefix)) ?? [];
  if (kind === "p" || kind === "table") return { kind, text: line };
  return { kind, text: line.slice(prefix.length).trim() };
}

export const splitTableRow = (row: string): string[] =>
  row
    .replace(/^\|/, "")
    .replace(/\|$/, "")
    .split("|")
    .map((cell) => cell.trim());
