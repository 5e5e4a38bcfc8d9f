import type { Page } from "@playwright/test";
import { pairFiles, readPairs } from "../tools/texts/readPairs";

const pairs = pairFiles().flatMap(readPairs);
const polishTexts = new Set(pairs.map(({ polish }) => polish));

const wordsOf = (text: string) => text.toLowerCase().match(/\p{L}{3,}/gu) ?? [];
const englishWords = new Set(pairs.flatMap(({ english }) => wordsOf(english)));
const polishWords = new Set(
  [...polishTexts, ...polishDates()].flatMap(wordsOf).filter((word) => !englishWords.has(word)),
);

/** Listens to the school's answers; call it before the page opens. */
export function listenToSchool(page: Page): () => Promise<Set<string>> {
  const answers: Promise<unknown>[] = [];
  page.on("response", (answer) => {
    // The live stream goes on as long as the page, and holds no texts.
    const isJson = answer.headers()["content-type"]?.includes("json");
    if (isJson) answers.push(answer.json().catch(() => undefined));
  });
  return async () => new Set((await Promise.all(answers)).flatMap(stringsOf));
}

/** A text of the page or the label of an element, and whether it is to stay as it was written. */
type Drawn = [text: string, isKept: boolean];

/** What the page shows, each text once and in its order. */
export const drawnTexts = (page: Page): Promise<Drawn[]> => page.evaluate(readPage);

/** Notes every text that the client paints, from its first picture on; answers what it has noted. */
export async function recordPaints(page: Page): Promise<() => Promise<Drawn[]>> {
  await page.addInitScript(`
    const read = ${readPage};
    const painted = new Map();
    const note = () => {
      if (document.querySelector("#root > *")) for (const [text, isKept] of read()) painted.set(text, isKept);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    window.painted = () => [...painted];
  `);
  return () => page.evaluate("painted()");
}

/**
 * The texts that are still Polish, wholly or in part. `written` is what the school and its people
 * have written: it is left aside, unless the product itself has such a text.
 */
export function leftInPolish(texts: Drawn[], written: Set<string>): string[] {
  const aside = [...written]
    .filter((text) => /\p{L}{3}/u.test(text) && !polishTexts.has(text))
    .sort((one, other) => other.length - one.length);
  const isPolish = (text: string) =>
    /[ąćęłńóśźż]/i.test(text) || wordsOf(text).some((word) => polishWords.has(word));
  return texts
    .filter(([text, isKept]) => !isKept && isPolish(text))
    .map(([text]) => text)
    .filter((text) => isPolish(aside.reduce((rest, known) => rest.replaceAll(known, ""), text)));
}

/** Runs in the page. */
function readPage(): Drawn[] {
  const found = new Map([[document.title, false]]);
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_ALL);
  while (walker.nextNode()) {
    const node = walker.currentNode;
    const element = node instanceof Element ? node : node.parentElement;
    const marked = element?.closest("[translate], script, style, textarea, code");
    const isKept = Boolean(marked) && marked?.getAttribute("translate") !== "yes";
    if (node instanceof Text) found.set(node.data.trim(), isKept);
    if (node instanceof Element) {
      for (const name of ["title", "aria-label", "placeholder", "alt"]) {
        found.set(node.getAttribute(name) ?? "", isKept);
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

/** The names of months and days, as dates are written. */
function polishDates(): string[] {
  const days = Array.from({ length: 12 }, (_, month) => new Date(2026, month, month + 1));
  return days.flatMap((day) =>
    (["long", "short"] as const).map((form) =>
      day.toLocaleDateString("pl-PL", { weekday: form, day: "numeric", month: form }),
    ),
  );
}
