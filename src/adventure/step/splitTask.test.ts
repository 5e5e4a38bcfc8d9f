/*
 * Pins down how a task's text is divided into a story and a final question, with an empty story
 * when there is nothing to divide. The same rows also fix which spaces must not break over two
 * lines.
 */
import { expect, it } from "vitest";
import { splitTask } from "./splitTask";

// Expected texts write a no-break space as an underscore, to make it visible. The rows cover both
// sides of each rule: "4 × 15" is held together while "4 kilometry" keeps its plain space, and a
// quotation ends the story in one row but belongs to the question in another.
it.each([
  ["only a question", "Co powinna zrobić Lena?", "", "Co powinna zrobić Lena?"],
  [
    "a story before the question",
    "Bilet kosztuje 4 zł. Liczba osób: 15. Ile to 4 × 15?",
    "Bilet kosztuje 4_zł. Liczba osób:_15.",
    "Ile to 4_×_15?",
  ],
  [
    "a quotation before the question",
    "“It’s Friday!” Wiktor dances. Amina asks: “Who says so?” What do you say?",
    "“It’s Friday!” Wiktor dances. Amina asks: “Who says so?”",
    "What do you say?",
  ],
  ["a quotation inside the question", "Po co „Tak!” — woła Ola?", "", "Po co „Tak!” — woła Ola?"],
  ["a word that begins like a unit", "Masz 4 kilometry?", "", "Masz 4 kilometry?"],
  ["an ellipsis inside the question", "Więc… ile to 12 : 3?", "", "Więc… ile to 12_:_3?"],
])("splits a task with %s", (_what, text, story, question) => {
  const result = splitTask(text);
  // The underscores are replaced only in the expected values, so the input must not rely on them.
  // A plain space left in "12 : 3" would fail here, although it looks the same in print.
  expect([result.story, result.question]).toEqual(
    [story, question].map((part) => part.replaceAll("_", "\u00a0")),
  );
});
