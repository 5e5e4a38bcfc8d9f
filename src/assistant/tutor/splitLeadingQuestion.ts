import { splitSentences } from "../element/speech/splitSentences";

/** Separates a response from the question at its end, which leads the pupil on. */
export function splitLeadingQuestion(text: string): { statement: string; question: string } {
  const trimmed = text.trimEnd();
  const last = splitSentences(trimmed, true, Number.POSITIVE_INFINITY).sentences.at(-1) ?? "";
  // If an emoji follows the question, the response is not split.
  const isQuestion = last.endsWith("?") && trimmed.endsWith(last);
  // In "12 : 3" the colon is a division sign.
  const question = isQuestion ? last.replace(/^.*\p{L}:\s+/su, "") : "";
  const statement = trimmed.slice(0, trimmed.length - question.length).trimEnd();
  return { statement, question };
}
