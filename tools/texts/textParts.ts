/** The parts that the client translates separately if the whole text has no translation. */
export function separateParts(text: string): string[] {
  if (text.includes(" · ")) return text.split(" · ").map(renumberPlaceholders);
  const [, rest] = text.match(/^(?:\{p0\}|[+−±-]?\d[\d.,]*) (.+)$/) ?? [];
  return rest && !rest.includes("{p") ? [rest] : [];
}

/**
 * All texts that count as used if a source contains this one. A label may also be part of a
 * sentence, in lower case.
 */
export const usedTexts = (text: string): string[] => [text.toLowerCase(), ...withParts(text)];

const withParts = (text: string): string[] => [
  text,
  ...withOne(text),
  ...separateParts(text).flatMap(withParts),
];

/**
 * If Polish has one form for every number, English needs a separate text for the number 1, such as
 * for "1 pkt".
 */
const withOne = (text: string): string[] =>
  /^(· )?\{p0\} [^{]+$/.test(text) ? [text.replace("{p0}", "1")] : [];

/** The placeholders of every text start at `{p0}`, so those of a part need new numbers. */
function renumberPlaceholders(text: string): string {
  let next = 0;
  return text.replace(/\{p\d+\}/g, () => `{p${next++}}`);
}
