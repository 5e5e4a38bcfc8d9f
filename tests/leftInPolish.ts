import type { Page } from "@playwright/test";
import { pairFiles, readPairs } from "../tools/texts/readPairs";

const pairs = pairFiles().flatMap(readPairs);
const polishTexts = new Set(pairs.map(({ polish }) => polish));

/** A Polish date such as "24.12". English texts name the month instead. */
const polishDay = /(?<!\d)[0-3]\d\.(0[1-9]|1[0-2])(\.\d{4}|, \d\d:\d\d|$)/;

const wordsOf = (text: string) => text.toLowerCase().match(/\p{L}{3,}/gu) ?? [];
const englishWords = new Set(pairs.flatMap(({ english }) => wordsOf(english)));
const polishWords = new Set(
  [...polishTexts, ...polishDates()].flatMap(wordsOf).filter((word) => !englishWords.has(word)),
);

/** Collects the texts of the server's responses. Call it before the page opens. */
export function collectServerTexts(page: Page): () => Promise<Set<string>> {
  const responses: Promise<unknown>[] = [];
  page.on("response", (response) => {
    // The live stream never ends, and contains no texts.
    const isJson = response.headers()["content-type"]?.includes("json");
    if (isJson) responses.push(response.json().catch(() => undefined));
  });
  return async () => new Set((await Promise.all(responses)).flatMap(stringsOf));
}

/** A text of the page or the label of an element, and whether it must not be translated. */
type RenderedText = [text: string, isExempt: boolean];

/** All texts that the page shows, each once and in order. */
export const renderedTexts = (page: Page): Promise<RenderedText[]> => page.evaluate(readPage);

/**
 * Records every text that the client paints, from the first paint on. Returns a function that reads
 * the record.
 */
export async function recordPaints(page: Page): Promise<() => Promise<RenderedText[]>> {
  await page.addInitScript(`
    const read = ${readPage};
    const painted = new Map();
    const recordTexts = () => {
      if (document.querySelector("#root > *")) for (const [text, isExempt] of read()) painted.set(text, isExempt);
      requestAnimationFrame(recordTexts);
    };
    requestAnimationFrame(recordTexts);
    window.painted = () => [...painted];
  `);
  return () => page.evaluate("painted()");
}

/**
 * Returns the texts that are still fully or partly in Polish. Texts from the server and
 * its users are skipped, unless the product itself has the same text.
 */
export function leftInPolish(texts: RenderedText[], serverTexts: Set<string>): string[] {
  // The longest come first, since a text may contain another.
  const skippedTexts = [...serverTexts]
    .filter((text) => /\p{L}{3}/u.test(text) && !polishTexts.has(text))
    .sort((one, other) => other.length - one.length);
  const isPolish = (text: string) =>
    /[ąćęłńóśźż]/i.test(text) ||
    polishDay.test(text) ||
    wordsOf(text).some((word) => polishWords.has(word));
  return texts
    .filter(([text, isExempt]) => !isExempt && isPolish(text))
    .map(([text]) => text)
    .filter((text) =>
      isPolish(skippedTexts.reduce((rest, known) => rest.replaceAll(known, ""), text)),
    );
}

/** Runs in the page. */
function readPage(): RenderedText[] {
  const found = new Map([[document.title, false]]);
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_ALL);
  while (walker.nextNode()) {
    const node = walker.currentNode;
    const element = node instanceof Element ? node : node.parentElement;
    const marked = element?.closest("[translate], script, style, textarea, code");
    const isExempt = Boolean(marked) && marked?.getAttribute("translate") !== "yes";
    if (node instanceof Text) found.set(node.data.trim(), isExempt);
    if (node instanceof Element) {
      for (const name of ["title", "aria-label", "placeholder", "alt"]) {
        found.set(node.getAttribute(name) ?? "", isExempt);
      }
    }
  }
  found.delete("");
  return [...found];
}

function stringsOf(value: unknown): string[] {
  if (typeof value === "string") return [value];
  return value && typeof value === "object" ? Object.values(value).flatMap(stringsOf) : [];
}

/** Dates that contain the Polish names of all months and weekdays. */
function polishDates(): string[] {
  const days = Array.from({ length: 12 }, (_, month) => new Date(2026, month, 1));
  return days.flatMap((day) =>
    (["long", "short"] as const).map((form) =>
      day.toLocaleDateString("pl-PL", { weekday: form, day: "numeric", month: form }),
    ),
  );
}
