/*
 * Checks how Polish text is split into sentences for reading aloud, and how a long text is
 * shortened. Most cases go through `said`, which pushes pieces into a sentence feed and separates
 * what came out before `end` from what came out after it. This shows both that the sentences are
 * right and that they are ready early enough. The last test calls `cleanTextForSpeech` directly.
 */
import { expect, it } from "vitest";
import { cleanTextForSpeech } from "./cleanTextForSpeech";
import { createSentenceFeed } from "./sentenceFeed";

/**
 * The sentences that are spoken while a response arrives, and those that follow once it is
 * complete.
 */
function said(...pieces: string[]) {
  const sentences: string[] = [];
  const feed = createSentenceFeed((sentence) => sentences.push(sentence));
  for (const piece of pieces) feed.push(piece);
  // Must be counted before `end`, which releases the text that was still held back.
  const early = sentences.length;
  feed.end();
  return { early: sentences.slice(0, early), late: sentences.slice(early) };
}

it.each<[string, string, string[]]>([
  ["two sentences", "To jest ułamek. Podziel go.", ["To jest ułamek.", "Podziel go."]],
  ["an abbreviation", "Jedź np. Krakowem.", ["Jedź np. Krakowem."]],
  ["a year before a number", "Od 1999 r. 3 lata.", ["Od 1999 r. 3 lata."]],
  [
    "a year before a sentence",
    "Było to w 1999 r. Potem minął rok.",
    ["Było to w 1999 r.", "Potem minął rok."],
  ],
  ["initials", "Pisał J. R. Kowal.", ["Pisał J. R. Kowal."]],
  ["numbered items", "1. Weź kartkę.\n2. Zegnij.", ["Weź kartkę.", "Zegnij."]],
  ["a number that ends a sentence", "Wynik to 12. Brawo.", ["Wynik to 12.", "Brawo."]],
  [
    "a quoted question",
    "„Idziesz?” – pyta Ola. „Tak!” Poszli.",
    ["„Idziesz?” – pyta Ola.", "„Tak!”", "Poszli."],
  ],
  ["a question", "Ile to? no właśnie", ["Ile to?", "no właśnie"]],
  ["an ellipsis", "Hm... może. Hm… Nie.", ["Hm... może.", "Hm…", "Nie."]],
  ["a decimal number", "Liczba 3.14 to pi.", ["Liczba 3.14 to pi."]],
  ["a code block", "Napisz tak: ```print(1)``` Gotowe. ```print(", ["Napisz tak:", "Gotowe."]],
  [
    "formatting",
    "## **Ważne**\n---\n- `a` i [opis](https://x.example)\n![mapa](m.png)\nhttps://x.example/a",
    ["Ważne", "a i opis", "link"],
  ],
])("finds the sentences to read aloud in a text with %s", (_what, text, expected) => {
  const { early, late } = said(text);
  expect([...early, ...late]).toEqual(expected);
  // Spreading the string pushes one character at a time, so every mark is at some moment the last
  // one known. The sentences must not depend on where the pieces are divided.
  const pieces = said(...text);
  expect([...pieces.early, ...pieces.late], "letter by letter").toEqual(expected);
});

// The stop after "ułamek" counts only once the capital "P" has arrived. "Podziel" has no stop, so
// it waits for `end`.
it("speaks a sentence as soon as the next one has begun", () =>
  expect(said("To jest np", ". ułamek. P", "odziel")).toEqual({
    early: ["To jest np. ułamek."],
    late: ["Podziel"],
  }));

it("splits a very long sentence at its commas", () => {
  // 52 × 23 characters and an emoji of two UTF-16 units make 1198, with no full stop anywhere.
  // Only the length can force a split.
  const text = `${"jeden dwa trzy, cztery ".repeat(52)}🎈`;
  const { early, late } = said(text);
  const parts = [...early, ...late];
  expect(early.length).toBeGreaterThan(1);
  expect(parts.every((part) => part.length <= 500)).toBe(true);
  expect(parts.slice(0, -1).every((part) => part.endsWith(","))).toBe(true);
  // A cut removes just the blank after a comma, so joining with blanks must restore the text,
  // emoji included.
  expect(parts.join(" ")).toBe(text);
});

it("cuts a long text after a whole sentence, if that keeps at least half of it", () => {
  // The first sentence has 16 characters, more than half of 25, so the cut falls after it.
  expect(cleanTextForSpeech("Pierwsze zdanie. Drugie zdanie.", 25)).toBe("Pierwsze zdanie.");
  // "Raz." has only 4 of 20 characters, so the text is cut at exactly 20, inside a word.
  expect(cleanTextForSpeech("Raz. Drugie długie zdanie.", 20)).toBe("Raz. Drugie długie z");
});
