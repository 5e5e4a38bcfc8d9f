import { cutText } from "../../../core/text/cutText";
import { assistantLimits } from "../../protocol/limits";

/**
 * Removes code blocks and formatting, replaces URLs with the word "link", and shortens the text to
 * `maxLength`.
 */
export function cleanTextForSpeech(
  text: string,
  maxLength: number = assistantLimits.speech,
): string {
  const clean = text
    .replace(/```[\s\S]*?```/g, " ")
    .replace(/`([^`]*)`/g, "$1")
    .replace(/!\[[^\]]*\]\([^)]*\)/g, " ")
    .replace(/\[([^\]]*)\]\([^)]*\)/g, "$1")
    .replace(/https?:\/\/\S+/g, "link")
    // Headings, bullets and list numbers.
    .replace(/^[^\S\n]{0,3}(?:#{1,6}|[-*+]|\d+[.)])[^\S\n]+/gm, "")
    .replace(/(\*\*|__|~~|\*|_)(?!\s)([^*_~]*[^\s*_~])\1/g, "$2")
    .replace(/[ \t]+/g, " ")
    .replace(/\s*\n\s*/g, "\n")
    .trim();
  return clean.length > maxLength
    ? cutAfterSentence(cutText(clean, maxLength), maxLength / 2)
    : clean;
}

function cutAfterSentence(text: string, earliest: number): string {
  const end = [...text.matchAll(/[.!?](?= )|\n/g)].at(-1)?.index ?? -1;
  return (end > earliest ? text.slice(0, end + 1) : text).trim();
}

/** Undefined if there are no words to say. */
export function speakableSentence(sentence: string): string | undefined {
  const spoken = cleanTextForSpeech(sentence)
    .replace(/[*`~|#]+/g, " ")
    .replace(/\s+/g, " ")
    .trim();
  return /[\p{L}\d]/u.test(spoken) ? spoken : undefined;
}
