import { readFileSync } from "node:fs";
import type { TemplateCategoryId } from "../../templateCategories";

/** What a document must contain, however its sentences are worded. */
export interface Outline {
  id: string;
  /** Everything except the body, one fact in each line. The first is the title. */
  facts: string[];
  blocks: OutlineBlock[];
}

export interface OutlineBlock {
  /** The kind of block and its number of lines, such as `p2`. */
  kind: string;
  /** The fields that the block prints. */
  names: string[];
  /** Texts that the block must contain word for word. */
  texts: string[];
}

const isFact = /^(group|audience|flags|law|note|keywords|fields?)\b/;

export function readOutlines(category: TemplateCategoryId): Outline[] {
  const source = readFileSync(`${import.meta.dirname}/${category}.txt`, "utf8");
  return source
    .trim()
    .split("\n\n")
    .map((outline) => {
      const [name = "", ...lines] = outline.split("\n").map((line) => line.trim());
      const [id = "", title = ""] = name.split(/: (.*)/);
      return {
        id,
        facts: [title, ...lines.filter((line) => isFact.test(line))],
        blocks: lines.filter((line) => !isFact.test(line)).map(readBlock),
      };
    });
}

/**
 * For example `p2 szkola numer "Znak sprawy: {{numer}}"`. Names are left out if the texts contain
 * them all.
 */
function readBlock(line: string): OutlineBlock {
  const texts = Array.from(line.matchAll(/"([^"]*)"/g), ([, text = ""]) => text);
  const [kind = "", ...names] = line
    .replace(/"[^"]*"/g, "")
    .trim()
    .split(/ +/);
  const held = Array.from(texts.join().matchAll(/\{\{(\w+)\}\}/g), ([, name = ""]) => name);
  return { kind, names: names.length ? names : held, texts };
}
