/*
 * Checks the Polish texts found in the sources against the translation pairs, in both directions.
 * The texts of all sources are first flattened into one list with their locations. Those that
 * users see must have English, while hidden ones still count as use of a pair. Further checks look
 * at the pairs alone, and faults that findTexts noticed in screens are passed on. Checks without
 * findings are dropped, so an empty result means that everything fits.
 */
import { betterWord } from "./betterWord";
import type { Findings } from "./findTexts";
import type { Pair } from "./readPairs";
import { separateParts, usedTexts } from "./textParts";
import { hasWords } from "./textUsage";

interface Source extends Findings {
  file: string;
  /** Whether users see its texts. Other sources only show that a translation is still in use. */
  isScreen: boolean;
}

interface Problem {
  title: string;
  lines: string[];
}

/**
 * Compares the texts in the sources with their translations. Each problem names its file and line.
 */
export function compareTexts(sources: readonly Source[], pairs: readonly Pair[]): Problem[] {
  // The first English text for a Polish one wins. A later pair with different English then differs
  // from this map and is reported below, while an exact repetition passes.
  const english = new Map<string, string>();
  for (const pair of pairs) if (!english.has(pair.polish)) english.set(pair.polish, pair.english);

  const texts = sources.flatMap(({ file, isScreen, texts }) =>
    texts.map(({ text, line, shown }) => ({
      text,
      shown: shown && isScreen,
      location: `${file}:${line}`,
    })),
  );
  // Hidden texts and those of other sources are included on purpose: without them, translations of
  // texts that come from data would be reported as unused.
  const used = new Set(texts.flatMap(({ text }) => usedTexts(text)));

  return [
    {
      title: `Polish without English. Add both texts to the nearest english.ts. If a text must stay Polish, put it
into an element with translate="no", or after a comment "untranslated: <reason>".`,
      lines: texts
        .filter(({ shown, text }) => shown && !isTranslated(text))
        .map(({ location, text }) => `${location}  ${text}`),
    },
    {
      title: "English for a Polish text that no source contains:",
      lines: pairs.filter(({ polish }) => !used.has(polish)).map(locationOf),
    },
    {
      title: "Polish texts with two different English texts:",
      lines: pairs.filter((pair) => english.get(pair.polish) !== pair.english).map(locationOf),
    },
    {
      title: "English words that the product does not use:",
      lines: pairs.flatMap((pair) => {
        // Gives one suggestion per pair, so a second unwanted word shows up after the first is
        // corrected.
        const better = betterWord(pair.english);
        return better ? [`${locationOf(pair)}  → ${better}`] : [];
      }),
    },
    {
      title: "English with other values than the Polish:",
      lines: pairs
        .filter((pair) => valuesOf(pair.polish) !== valuesOf(pair.english))
        .map(locationOf),
    },
    {
      title: "Patterns with so few words that they would match other texts:",
      lines: pairs.filter(({ polish }) => isVague(polish)).map(locationOf),
    },
    {
      title: "Sentences that cannot be translated as they are written:",
      lines: sources.flatMap(({ file, isScreen, faults }) =>
        isScreen ? faults.map(({ line, message }) => `${file}:${line}  ${message}`) : [],
      ),
    },
  ].filter(({ lines }) => lines.length);

  // A text passes if it has no words, has its own English, or consists of parts that all pass by
  // the same rule. The length check matters because `every` is true for an empty list, which would
  // let an untranslated text through.
  function isTranslated(text: string): boolean {
    if (!hasWords(text) || english.has(text)) return true;
    const parts = separateParts(text);
    return parts.length > 0 && parts.every(isTranslated);
  }
}

/**
 * Sorted, because English may put the values in another order: "{p0} z {p1}" and "{p1} of {p0}"
 * both give "{p0}{p1}". A value used twice must appear twice in both.
 */
const valuesOf = (text: string) => (text.match(/\{p\d+\}/g) ?? []).sort().join("");

/**
 * Counts the letters outside the values: "{p0} z {p1}" leaves one and is vague, "Masz {p0} ocen"
 * leaves eight. A text without values is not vague, however short.
 */
const isVague = (text: string) =>
  text.includes("{p") && (text.replace(/\{p\d+\}/g, "").match(/\p{L}/gu) ?? []).length < 3;

const locationOf = ({ file, line, polish }: Pair) => `${file}:${line}  ${polish}`;
