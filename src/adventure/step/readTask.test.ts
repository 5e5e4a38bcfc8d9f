/*
 * Checks where a task is cut into story and question, and which spaces become no-break spaces.
 * Each row gives a label for the test name, the input, and the expected story and question.
 */
import { expect, it } from "vitest";
import { readTask } from "./readTask";

// An underscore in the expected texts stands for a no-break space, which would look like a plain
// space here. The third row needs the cut at the last sentence, not after “Friday!”. In the
// fourth, the dash after the closing quotation mark prevents a cut, so the story stays empty.
it.each([
  ["a question alone", "Co powinna zrobić Lena?", "", "Co powinna zrobić Lena?"],
  [
    "a story before it",
    "Bilet kosztuje 4 zł. Liczba osób: 15. Ile to 4 × 15?",
    "Bilet kosztuje 4_zł. Liczba osób:_15.",
    "Ile to 4_×_15?",
  ],
  [
    "somebody's words before it",
    "“It’s Friday!” Wiktor dances. Amina asks: “Who says so?” What do you say?",
    "“It’s Friday!” Wiktor dances. Amina asks: “Who says so?”",
    "What do you say?",
  ],
  ["somebody's words inside", "Po co „Tak!” — woła Ola?", "", "Po co „Tak!” — woła Ola?"],
  ["words that begin like a unit", "Masz 4 kilometry?", "", "Masz 4 kilometry?"],
  ["an ellipsis inside", "Więc… ile to 12 : 3?", "", "Więc… ile to 12_:_3?"],
])("reads %s", (_what, text, story, question) => {
  const read = readTask(text);
  // Turns the underscores into real no-break spaces before comparing, so "4_zł" matches only if
  // the space in "4 zł" was replaced. Story and question are compared together, so a failure shows
  // both halves.
  expect([read.story, read.question]).toEqual(
    [story, question].map((part) => part.replaceAll("_", "\u00a0")),
  );
});
