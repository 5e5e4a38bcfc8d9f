/** The parts that the client translates one by one where the whole has no English. */
export function partsOf(text: string): string[] {
  if (text.includes(" · ")) return text.split(" · ").map(renumbered);
  const [, rest] = text.match(/^(?:\{p0\}|[+−±-]?\d[\d.,]*) (.+)$/) ?? [];
  return rest && !rest.includes("{p") ? [rest] : [];
}

/** All that a source says with a text. A label may stand inside a sentence too, with a small first letter. */
export const saidWith = (text: string): string[] => [text.toLowerCase(), ...withParts(text)];

const withParts = (text: string): string[] => [text, ...partsOf(text).flatMap(withParts)];

/** Values count from `{p0}` in every text. */
function renumbered(text: string): string {
  let next = 0;
  return text.replace(/\{p\d+\}/g, () => `{p${next++}}`);
}
