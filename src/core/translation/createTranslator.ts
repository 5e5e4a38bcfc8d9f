import { type Pattern, patternFinder } from "./findPattern";
import { normalizeUiText } from "./normalizeUiText";

/** Key → text. Both languages share their keys. */
export type Catalogue = Readonly<Record<string, string>>;

const MAX_PATTERN_SOURCE = 16_000;
const DOT = " · ";
const placeholders = /\{p[0-5]\}/g;
const letter = /\p{L}/u;
const numberAndText = /^([+−±-]?\d[\d.,]*\s+)(\S.*)$/;

/** Answers the operation that turns a Polish text into English, or back unchanged if it knows none. */
export function createTranslator(polish: Catalogue, english: Catalogue): (text: string) => string {
  const keys = new Map(Object.entries(polish).map(([key, text]) => [normalizeUiText(text), key]));
  const findPattern = patternFinder(readPatterns(polish));
  return (text) => translate(text, 0);

  function translate(text: string, depth: number): string {
    const source = normalizeUiText(text);
    if (!source) return text;
    const result = exact(source) ?? (depth < 2 ? composed(source, depth) : undefined);
    if (result === undefined) return text;
    if (source === text) return result;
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
    // Every pattern has a letter: grades, dates and amounts match none.
    if (source.length > MAX_PATTERN_SOURCE || !letter.test(source)) return undefined;
    const match = findPattern(source);
    if (!match) return undefined;
    const { pattern, values } = match;
    return englishOf(pattern.key, "template").replace(placeholders, (name) => {
      const value = values[pattern.names.indexOf(name)] ?? name;
      return exact(normalizeUiText(value)) ?? value;
    });
  }

  function englishOf(key: string, what: "catalogue" | "template"): string {
    const text = english[key];
    if (text === undefined) throw new Error(`Translation ${what} incomplete: ${key}`);
    return text;
  }
}

/** The texts with values, those with the most fixed text first. */
function readPatterns(polish: Catalogue): Pattern[] {
  const weight = ({ pieces }: Pattern) => pieces.join("").length;
  return Object.entries(polish)
    .map(([key, text]) => ({
      key,
      names: text.match(placeholders) ?? [],
      pieces: normalizeUiText(text).split(placeholders),
    }))
    .filter(({ names, pieces }) => names.length > 0 && letter.test(pieces.join("")))
    .sort((one, other) => weight(other) - weight(one));
}
