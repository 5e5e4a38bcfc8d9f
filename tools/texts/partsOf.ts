/** The parts that the client translates one by one where the whole has no English. */
export function partsOf(text: string): string[] {
  if (text.includes(" · ")) return text.split(" · ").map(renumbered);
  const [, rest] = text.match(/^(?:\{p0\}|[+−±-]?\d[\d.,]*) (.+)$/) ?? [];
  return rest && !rest.includes("{p") ? [rest] : [];
}

/** All that a source says with a text. A label may stand inside a sentence too, with a small first letter. */
export const saidWith = (text: string): string[] => [text.toLowerCase(), ...withParts(text)];

const withParts = (text: string): string[] => [
  text,
  ...withOne(text),
  ...partsOf(text).flatMap(withParts),
];

/** Where Polish has one form for every count, English has a text of its own for one: "1 pkt". */
const withOne = (text: string): string[] =>
  /^(· )?\{p0\} [^{]+$/.test(text) ? [text.replace("{p0}", "1")] : [];

/** Values count from `{p0}` in every text. */
function renumbered(text: string): string {
  let next = 0;
  return text.replace(/\{p\d+\}/g, () => `{p${next++}}`);
}
