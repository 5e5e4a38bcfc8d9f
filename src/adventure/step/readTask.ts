const signs = "[×÷:−+=]";
// untranslated: abbreviations of both languages.
const units = "(?:zł|km|cm|kg|g|pkt|min|points|minutes)";
const beforeSign = new RegExp(`(?<=\\d) (?=${signs}|${units}(?!\\p{L}))`, "gu");
const afterSign = new RegExp(`(?<=${signs}) (?=\\d)`, "g");

/** The last sentence is the question. Neither a sum nor a number and its unit break over two lines. */
export function readTask(text: string): { story: string; question: string } {
  const whole = text.replace(beforeSign, "\u00a0").replace(afterSign, "\u00a0");
  const [, story = "", question = whole] = whole.match(/^(.*[.!?]”?)\s+([^\p{Ll}—].*)$/su) ?? [];
  return { story, question };
}
