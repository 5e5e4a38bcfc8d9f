import { betterWord } from "./betterWord";
import type { Findings } from "./findTexts";
import { partsOf, saidWith } from "./partsOf";
import { hasWords } from "./places";
import type { Pair } from "./readPairs";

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
  const english = new Map<string, string>();
  for (const pair of pairs) if (!english.has(pair.polish)) english.set(pair.polish, pair.english);

  const texts = sources.flatMap(({ file, isScreen, texts }) =>
    texts.map(({ text, line, shown }) => ({
      text,
      shown: shown && isScreen,
      at: `${file}:${line}`,
    })),
  );
  const said = new Set(texts.flatMap(({ text }) => saidWith(text)));

  return [
    {
      title: `Polish without English. Write the pair into the nearest english.ts. What must stay Polish stands
in an element with translate="no", or after a comment "untranslated: <reason>".`,
      lines: texts
        .filter(({ shown, text }) => shown && !isKnown(text))
        .map(({ at, text }) => `${at}  ${text}`),
    },
    {
      title: "English that no source needs any more:",
      lines: pairs.filter(({ polish }) => !said.has(polish)).map(place),
    },
    {
      title: "Two English texts for one Polish; the product says one thing in one way:",
      lines: pairs.filter((pair) => english.get(pair.polish) !== pair.english).map(place),
    },
    {
      title: "English words that the product does not use:",
      lines: pairs.flatMap((pair) => {
        const better = betterWord(pair.english);
        return better ? [`${place(pair)}  → ${better}`] : [];
      }),
    },
    {
      title: "English whose values differ from the Polish:",
      lines: pairs.filter((pair) => valuesOf(pair.polish) !== valuesOf(pair.english)).map(place),
    },
    {
      title: "Pairs with so few words of their own that they would match other texts:",
      lines: pairs.filter(({ polish }) => isVague(polish)).map(place),
    },
    {
      title: "Sentences that cannot be translated as they are written:",
      lines: sources.flatMap(({ file, isScreen, faults }) =>
        isScreen ? faults.map(({ line, message }) => `${file}:${line}  ${message}`) : [],
      ),
    },
  ].filter(({ lines }) => lines.length);

  function isKnown(text: string): boolean {
    if (!hasWords(text) || english.has(text)) return true;
    const parts = partsOf(text);
    return parts.length > 0 && parts.every(isKnown);
  }
}

const valuesOf = (text: string) => (text.match(/\{p\d+\}/g) ?? []).sort().join("");

const isVague = (text: string) =>
  text.includes("{p") && (text.replace(/\{p\d+\}/g, "").match(/\p{L}/gu) ?? []).length < 3;

const place = ({ file, line, polish }: Pair) => `${file}:${line}  ${polish}`;
