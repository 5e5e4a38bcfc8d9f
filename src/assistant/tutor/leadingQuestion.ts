import { splitSentences } from "../element/speech/splitSentences";

/** Parts an answer from the question that it ends with: that is what leads its reader on. */
export function leadingQuestion(text: string): { said: string; question: string } {
  const trimmed = text.trimEnd();
  const last = splitSentences(trimmed, true, Number.POSITIVE_INFINITY).sentences.at(-1) ?? "";
  // A smiley may follow the question.
  const isQuestion = last.endsWith("?") && trimmed.endsWith(last);
  // In "12 : 3" the colon divides numbers.
  const question = isQuestion ? last.replace(/^.*\p{L}:\s+/su, "") : "";
  return { said: trimmed.slice(0, trimmed.length - question.length).trimEnd(), question };
}
