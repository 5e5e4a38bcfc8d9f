import { splitSentences } from "../floatingAssistant/speech/splitSentences";

/** Separates an AI answer from the question to the pupil at its end. */
export function splitClosingQuestion(text: string): { statement: string; question: string } {
  const trimmed = text.trimEnd();
  const last = splitSentences(trimmed, true, Number.POSITIVE_INFINITY).sentences.at(-1) ?? "";
  // If an emoji follows the question, the answer is not split.
  const isQuestion = last.endsWith("?") && trimmed.endsWith(last);
  // "Pomyśl:" before a question is not part of it, but in "12 : 3" the colon is a division sign.
  const question = isQuestion ? last.replace(/^.*\p{L}:\s+/su, "") : "";
  const statement = trimmed.slice(0, trimmed.length - question.length).trimEnd();
  return { statement, question };
}
