import { type Pattern, patternFinder } from "./findPattern";
import { normalizeUiText } from "./normalizeUiText";
import { polishOrder } from "./polishOrder";

/** Key → text. Both languages share their keys. */
export type Catalogue = Readonly<Record<string, string>>;

const MAX_PATTERN_SOURCE = 16_000;
const DOT = " · ";
const placeholders = /\{p[0-5]\}/g;
const letter = /\p{L}/u;
const numberAndText = /^([+−±-]?\d[\d.,]*\s+)(\S.*)$/;

interface Translator {
  /** Turns a Polish text into English; one that it does not know comes back unchanged. */
  (text: string): string;
  /** Takes more of the two catalogues: the same keys from both. */
  learn: (polish: Catalogue, english: Catalogue) => void;
}

export function createTranslator(...first: [polish: Catalogue, english: Catalogue]): Translator {
  const keys = new Map<string, string>();
  const english: Record<string, string> = {};
  const patterns: Pattern[] = [];
  let findPattern: ReturnType<typeof patternFinder> | undefined;
  learn(...first);
  return Object.assign((text: string) => translate(text, 0), { learn });

  function learn(polish: Catalogue, texts: Catalogue): void {
    Object.assign(english, texts);
    for (const [key, text] of Object.entries(polish)) {
      const source = normalizeUiText(text);
      if (!keys.has(source)) patterns.push(...readPattern(key, source));
      keys.set(source, key);
    }
    // Many parts arrive together, and nobody asks before the last.
    findPattern = undefined;
  }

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
    findPattern ??= patternFinder(patterns.sort(inOrder));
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

/** The pattern of a text that has values, and words between them. */
function readPattern(key: string, text: string): Pattern[] {
  const names = text.match(placeholders) ?? [];
  const pieces = text.split(placeholders);
  return names.length && letter.test(pieces.join("")) ? [{ key, text, names, pieces }] : [];
}

/** Those with the most fixed text first, equal ones as the catalogue lists them. */
const inOrder = (one: Pattern, other: Pattern) =>
  weight(other) - weight(one) || polishOrder(one.text, other.text);

const weight = ({ pieces }: Pattern) => pieces.join("").length;
