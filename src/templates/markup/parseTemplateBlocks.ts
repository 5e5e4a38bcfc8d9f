type BlockKind = "title" | "h" | "li" | "check" | "right" | "sign" | "table" | "p";

export interface TemplateBlock {
  kind: BlockKind;
  lines: string[];
}

/** A line's prefix decides its kind and is then removed; only a table row keeps its first `|`. */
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
 * Parses the text of a document. Consecutive lines of one kind form a block, which ends at a blank
 * line. Each heading is a block of its own.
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
