import { createPatternFinder } from "./createPatternFinder";
import { normalizeUiText } from "./normalizeUiText";

/** Texts by key. Both languages have the same keys. */
export type Catalogue = Readonly<Record<string, string>>;

const MAX_PATTERN_SOURCE = 16_000;
const DOT = " · ";
const placeholders = /\{p[0-5]\}/g;
const letter = /\p{L}/u;
const sentenceEnds = /[.!?] (?=\p{Lu})/gu;
const numberAndText = /^([+−±-]?\d[\d.,]*\s+)(\S.*)$/;

interface Translator {
  /** Translates a Polish text to English; an unknown one comes back unchanged. */
  (text: string): string;
  /** Adds texts to both catalogues, with the same keys. */
  addTexts: (polish: Catalogue, english: Catalogue) => void;
}

export function createTranslator(...first: [polish: Catalogue, english: Catalogue]): Translator {
  /** The keys of the Polish texts. */
  const keyByText = new Map<string, string>();
  const english: Record<string, string> = {};
  const patterns = createPatternFinder();
  addTexts(...first);
  return Object.assign((text: string) => translate(text, 0), { addTexts });

  function addTexts(polish: Catalogue, englishTexts: Catalogue): void {
    Object.assign(english, englishTexts);
    for (const [key, text] of Object.entries(polish)) {
      const source = normalizeUiText(text);
      if (!keyByText.has(source)) addPattern(key, source);
      keyByText.set(source, key);
    }
  }

  function addPattern(key: string, text: string): void {
    const names = text.match(placeholders) ?? [];
    const pieces = text.split(placeholders);
    const fixed = pieces.join("");
    if (names.length && letter.test(fixed)) {
      patterns.add({ key, text, names, pieces, weight: fixed.length });
    }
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
    const key = keyByText.get(source);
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
    const joined = fromTwoTexts(source);
    if (joined !== undefined) return joined;
    const [, number, rest = ""] = source.match(numberAndText) ?? [];
    const noun = english[keyByText.get(rest) ?? ""];
    return noun && number + noun;
  }

  /** Some errors are followed by what the user can do. */
  function fromTwoTexts(source: string): string | undefined {
    for (const { index } of source.matchAll(sentenceEnds)) {
      const first = exact(source.slice(0, index + 1));
      const second = first && exact(source.slice(index + 2));
      if (second) return `${first} ${second}`;
    }
    return undefined;
  }

  function fromPattern(source: string): string | undefined {
    // Every pattern contains a letter, so grades, dates and amounts can be skipped.
    if (source.length > MAX_PATTERN_SOURCE || !letter.test(source)) return undefined;
    const match = patterns.find(source);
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
