const signs = "[×÷:−+=]";
// untranslated: abbreviations of both languages.
const units = "(?:zł|km|cm|kg|g|pkt|min|points|minutes)";
const beforeSign = new RegExp(`(?<=\\d) (?=${signs}|${units}(?!\\p{L}))`, "gu");
const afterSign = new RegExp(`(?<=${signs}) (?=\\d)`, "g");

/**
 * Splits a task into its story and its question, which is the last sentence. Adds non-breaking
 * spaces, so that a calculation or a number with its unit stays on one line.
 */
export function splitTask(text: string): { story: string; question: string } {
  const whole = text.replace(beforeSign, "\u00a0").replace(afterSign, "\u00a0");
  // After a quotation, a lower-case letter or a dash continues the same sentence.
  const [, story = "", question = whole] = whole.match(/^(.*[.!?]”?)\s+([^\p{Ll}—].*)$/su) ?? [];
  return { story, question };
}
