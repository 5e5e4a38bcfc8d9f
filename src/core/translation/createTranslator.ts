import { normalizeUiText } from "./normalizeUiText";

/** Key → text. Both languages share their keys. */
export type Catalogue = Readonly<Record<string, string>>;

/** A Polish text with values in it, such as "Strona {p0} z {p1}". */
interface Pattern {
  key: string;
  /** `{p0}`, `{p1}`…, as they appear. */
  names: string[];
  /** The fixed text before, between and after the values. */
  pieces: string[];
  /** The length of all pieces. */
  weight: number;
}

const MAX_PATTERN_SOURCE = 16_000;
const DOT = " · ";
const placeholders = /\{p[0-5]\}/g;
const letter = /\p{L}/u;
const numberAndText = /^([+−±-]?\d[\d.,]*\s+)(\S.*)$/;

/** Answers the operation that turns a Polish text into English, or back unchanged if it knows none. */
export function createTranslator(polish: Catalogue, english: Catalogue) {
  const keys = new Map(Object.entries(polish).map(([key, text]) => [normalizeUiText(text), key]));
  const patterns = Object.entries(polish)
    .map(([key, text]) => readPattern(key, text))
    .filter((pattern) => letter.test(pattern.pieces.join("")) && pattern.names.length > 0)
    .sort((one, other) => other.weight - one.weight);

  const patternsByStart = new Map<string, Pattern[]>();

  function translate(text: string, depth = 0): string {
    const source = normalizeUiText(text);
    if (!source) return text;
    const result = exact(source) ?? (depth < 2 ? composed(source, depth) : undefined);
    if (result === undefined) return text;
    const [before = ""] = text.match(/^\s+/) ?? [];
    const [after = ""] = text.match(/\s+$/) ?? [];
    return before + result + after;
  }

  function exact(source: string): string | undefined {
    const key = keys.get(source);
    return key && englishOf(key, "catalogue");
  }

  function composed(source: string, depth: number): string | undefined {
    const filled = fromPattern(source);
    if (filled !== undefined) return filled;
    if (source.includes(DOT)) {
      const parts = source.split(DOT);
      const translated = parts.map((part) => translate(part, depth + 1));
      return translated.some((part, index) => part !== parts[index])
        ? translated.join(DOT)
        : undefined;
    }
    const [, number, rest = ""] = source.match(numberAndText) ?? [];
    const noun = english[keys.get(rest) ?? ""];
    return noun && number + noun;
  }

  function fromPattern(source: string): string | undefined {
    // Every pattern has a letter: grades, dates and amounts need not try them all.
    if (source.length > MAX_PATTERN_SOURCE || !letter.test(source)) return undefined;
    for (const pattern of patternsFor(source[0] ?? "")) {
      if (pattern.weight > source.length) continue;
      const values = captureValues(pattern.pieces, source);
      if (!values) continue;
      return englishOf(pattern.key, "template").replace(placeholders, (name) => {
        const value = values[pattern.names.indexOf(name)] ?? name;
        return exact(normalizeUiText(value)) ?? value;
      });
    }
    return undefined;
  }

  /** The patterns that a text with this first letter can match, in their order. */
  function patternsFor(start: string): Pattern[] {
    let found = patternsByStart.get(start);
    if (!found) {
      found = patterns.filter(({ pieces }) => !pieces[0] || pieces[0].startsWith(start));
      patternsByStart.set(start, found);
    }
    return found;
  }

  function englishOf(key: string, what: "catalogue" | "template"): string {
    const text = english[key];
    if (text === undefined) throw new Error(`Translation ${what} incomplete: ${key}`);
    return text;
  }

  return (text: string) => translate(text);
}

function readPattern(key: string, text: string): Pattern {
  const pieces = normalizeUiText(text).split(placeholders);
  return {
    key,
    names: text.match(placeholders) ?? [],
    pieces,
    weight: pieces.join("").length,
  };
}

/**
 * What stands in the source between the pieces, each value as short as the pieces after it allow.
 * Taking every piece where it first occurs answers the same as an expression with lazy groups, in
 * one pass however long the source is.
 */
function captureValues(pieces: string[], source: string): string[] | undefined {
  const [first = "", ...later] = pieces;
  const last = later.pop() ?? "";
  const end = source.length - last.length;
  if (!source.startsWith(first) || !source.endsWith(last)) return undefined;

  const values: string[] = [];
  let from = first.length;
  for (const piece of later) {
    const at = source.indexOf(piece, from);
    if (at < 0) return undefined;
    values.push(source.slice(from, at));
    from = at + piece.length;
  }
  if (from > end) return undefined;
  values.push(source.slice(from, end));
  return values;
}
