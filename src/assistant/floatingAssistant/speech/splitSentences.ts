import { cutText } from "../../../core/text/cutText";
import { finalAbbreviations, innerAbbreviations } from "./abbreviations";

interface FoundSentences {
  sentences: string[];
  /** The length of the text that was split. Split the rest again once more text has arrived. */
  consumed: number;
}

const hasWords = (text: string) => /[\p{L}\d]/u.test(text);

/** Code is not read aloud. An unfinished code block holds back everything after it. */
export function splitOutsideCodeBlocks(
  text: string,
  isFinal: boolean,
  maxLength: number,
): FoundSentences {
  const fence = "```";
  const sentences: string[] = [];
  let at = 0;
  for (;;) {
    const open = text.indexOf(fence, at);
    const found = splitSentences(
      text.slice(at, open < 0 ? undefined : open),
      isFinal || open >= 0,
      maxLength,
    );
    sentences.push(...found.sentences);
    if (open < 0) return { sentences, consumed: at + found.consumed };
    const close = text.indexOf(fence, open + fence.length);
    if (close < 0) return { sentences, consumed: isFinal ? text.length : open };
    at = close + fence.length;
  }
}

/** Finds the sentences in a Polish text that may still continue. */
export function splitSentences(text: string, isFinal: boolean, maxLength: number): FoundSentences {
  const sentences: string[] = [];
  let start = 0;
  const emit = (end: number) => {
    sentences.push(...splitLongSentence(text.slice(start, end).trim(), maxLength).filter(hasWords));
    start = end;
  };

  for (const { 0: mark, 1: stops, 2: closers = "", index } of text.matchAll(
    /\n|([.!?…]+)(["”»'’)\]}*_`~]*)/g,
  )) {
    const end = index + mark.length;
    const isEnd = stops ? endsSentence(text, start, index, stops, closers) : true;
    if (isEnd === undefined) break;
    if (isEnd) emit(end);
  }
  if (isFinal) emit(text.length);
  while (text.length - start >= maxLength)
    emit(start + softBreakIndex(text.slice(start), maxLength));
  return { sentences, consumed: start };
}

/** Returns undefined if this depends on text that has not arrived yet. */
function endsSentence(
  text: string,
  start: number,
  index: number,
  stops: string,
  closers: string,
): boolean | undefined {
  const end = index + stops.length + closers.length;
  if (end === text.length) return undefined;
  if (/\S/.test(text.charAt(end))) return false;
  const next = lookAhead(text, end);
  if (/[!?]/.test(stops)) {
    if (!/["”»'’]/.test(closers)) return true;
    return next === "end" ? undefined : next !== "lower";
  }
  if (next === "end") return undefined;
  if (next === "newline") return true;
  if (next === "lower") return false;
  if (stops !== ".") return true;
  const kind = classifyAbbreviation(text.slice(start, index));
  return kind === "word" || (kind === "final" && next !== "digit");
}

type Next = "newline" | "end" | "lower" | "digit" | "other";

/** The kind of character with which the next words begin, without the marks before them. */
function lookAhead(text: string, from: number): Next {
  const skip = /[\s—–\-„“"«»([{'‘’*_`~#>]*/y;
  skip.lastIndex = from;
  const skipped = skip.exec(text)?.[0] ?? "";
  if (skipped.includes("\n")) return "newline";
  const next = text.charAt(from + skipped.length);
  if (!next) return "end";
  if (/\d/.test(next)) return "digit";
  return next === next.toUpperCase() ? "other" : "lower";
}

/**
 * The kind of the last word before a full stop: a normal word, the number of a list item
 * (`marker`), or an abbreviation. A sentence never ends after an `inner` one, but may end after a
 * `final` one.
 */
function classifyAbbreviation(sentence: string): "word" | "marker" | "inner" | "final" {
  const token = (/[\p{L}\d.]*$/u.exec(sentence)?.[0] ?? "").replace(/^\.+/, "");
  // A number without other text is the number of a list item.
  if (/^\d{1,3}$/.test(token)) return sentence.trim() === token ? "marker" : "word";
  // Check for initials first: in lower case, "R" and "W" are in `finalAbbreviations`.
  if (/^\p{Lu}(\.\p{L})*$/u.test(token)) return "inner";
  const lower = token.toLowerCase();
  if (innerAbbreviations.has(lower)) return "inner";
  if (finalAbbreviations.has(lower)) return "final";
  return /^\p{L}(\.\p{L})*$/u.test(token) ? "final" : "word";
}

function splitLongSentence(sentence: string, maxLength: number): string[] {
  const parts: string[] = [];
  let rest = sentence;
  while (rest.length > maxLength) {
    const end = softBreakIndex(rest, maxLength);
    parts.push(rest.slice(0, end).trim());
    rest = rest.slice(end).trim();
  }
  return rest ? [...parts, rest] : parts;
}

/** The place for a natural pause, but not so early that only a word or two would be spoken. */
function softBreakIndex(text: string, maxLength: number): number {
  const head = cutText(text, maxLength);
  const third = Math.floor(maxLength / 3);
  const pause = [...head.matchAll(/[,;:–—)](?=\s)/g)].at(-1)?.index ?? -1;
  if (pause >= third) return pause + 1;
  const blank = head.lastIndexOf(" ");
  return blank > 0 && blank >= third ? blank : head.length;
}
