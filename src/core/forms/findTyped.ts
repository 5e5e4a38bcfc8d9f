import { foldLetters } from "../search/searchText";

/** Browsers start a new search after this pause, in milliseconds. */
const TYPING_PAUSE = 1000;

/** Remembers what the user types into a list, until they pause. */
export class TypedText {
  #text = "";
  #time = Number.NEGATIVE_INFINITY;

  /** What the user had typed before this key. */
  before({ timeStamp }: Pick<Event, "timeStamp">): string {
    return timeStamp - this.#time < TYPING_PAUSE ? this.#text : "";
  }

  keep(text: string, { timeStamp }: Pick<Event, "timeStamp">): void {
    this.#text = text;
    this.#time = timeStamp;
  }
}

/**
 * Whether the key types a character. Only Polish letters are typed with Alt, or with AltGr, which
 * Windows reports as Ctrl and Alt. On a Ukrainian keyboard, Ctrl+R is "Ctrl+к".
 */
export const isCharacter = ({
  key,
  ctrlKey,
  altKey,
  metaKey,
}: Pick<KeyboardEvent, "key" | "ctrlKey" | "altKey" | "metaKey">): boolean =>
  key.length === 1 && !metaKey && (altKey ? /[ąćęłńóśźż]/i.test(key) : !ctrlKey);

/**
 * The index of the option that the user is typing, or -1. If several fit equally well, it is the
 * selected one or the next after it.
 */
export function findTyped(labels: readonly string[], typed: string, selected: number): number {
  const text = fold(typed);
  const [letter = ""] = text;
  const found = findBest(labels, text, text.length > 1 ? selected : selected + 1);
  // As in browsers, repeating a letter goes on to the next option that starts with it.
  const isRepeated = text.length > 1 && text === letter.repeat(text.length);
  return found < 0 && isRepeated ? findBest(labels, letter, selected + 1) : found;
}

/** Whether a whole name is typed, in any order: "Sójka Klara" for "Klara Sójka · 5a". */
export function isWholeName(label: string, typed: string): boolean {
  const [name = ""] = fold(label).split(" · ");
  const words = fold(typed).split(" ");
  return name.split(" ").every((word) => words.includes(word));
}

function findBest(labels: readonly string[], text: string, start: number): number {
  let best = -1;
  let bestFit = 0;
  for (let offset = 0; offset < labels.length; offset += 1) {
    const index = (Math.max(start, 0) + offset) % labels.length;
    const found = scoreFit(fold(labels[index] ?? ""), text);
    if (found > bestFit) [best, bestFit] = [index, found];
  }
  return best;
}

/** How well a folded text fits a label. A surname is often not the first word of a name. */
function scoreFit(label: string, text: string): number {
  // "5a" comes before "5a · 2027/2028", wherever the search starts.
  if (label === text) return 6;
  // "4 (propozycja)" is a 4, and "Anna Nowak · 5a" comes before "Anna Nowak Lis · 5a".
  if (label.replace(/ [(·].*/, "") === text) return 5;
  // One letter goes on through all options that start with it, also after "W realizacji".
  if (label.startsWith(text)) return label[text.length] === " " && text.length > 1 ? 4 : 3;
  // One letter means the start: in a list of lessons, "n" must not choose "8:00 · 5a · Na wsi".
  if (text.length < 2) return 0;
  const words = text.split(" ").filter(Boolean);
  const inLabel = ` ${label} ${label.replace(/[^\p{L}\d]+/gu, " ")} `;
  if (words.every((word) => inLabel.includes(` ${word} `))) return 2;
  return words.every((word) => inLabel.includes(` ${word}`)) ? 1 : 0;
}

/** Keyboards have no key for the minus sign of a "5−". */
const fold = (text: string) => foldLetters(text).replace("−", "-");
