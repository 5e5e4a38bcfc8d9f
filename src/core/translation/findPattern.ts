/** A Polish text with values in it, such as "Strona {p0} z {p1}". */
export interface Pattern {
  key: string;
  text: string;
  /** `{p0}`, `{p1}`…, as they appear. */
  names: string[];
  /** The fixed text before, between and after the values. */
  pieces: string[];
}

interface Match {
  pattern: Pattern;
  /** What stands in the place of each name. */
  values: string[];
}

const EDGE = 3;

/**
 * Answers the operation that finds the first pattern that a text matches. A screen asks for
 * hundreds of texts that match none, so it looks only at patterns with the same beginning or end.
 */
export function patternFinder(patterns: readonly Pattern[]): (source: string) => Match | undefined {
  const places = new Map(patterns.map((pattern, place) => [pattern, place]));
  const byEdge = new Map<string, Pattern[]>();
  for (const pattern of patterns) {
    const edge = edgeOf(pattern);
    byEdge.set(edge, [...(byEdge.get(edge) ?? []), pattern]);
  }
  const placeOf = ({ pattern }: Match) => places.get(pattern) ?? 0;

  return (source) =>
    [`^${source.slice(0, EDGE)}`, `$${source.slice(-EDGE)}`, ""]
      .map((edge) => firstMatch(byEdge.get(edge) ?? [], source))
      .filter((match) => match !== undefined)
      .sort((one, other) => placeOf(one) - placeOf(other))[0];
}

function edgeOf({ pieces }: Pattern): string {
  const [first = ""] = pieces;
  const last = pieces.at(-1) ?? "";
  if (first.length >= EDGE) return `^${first.slice(0, EDGE)}`;
  return last.length >= EDGE ? `$${last.slice(-EDGE)}` : "";
}

function firstMatch(patterns: readonly Pattern[], source: string): Match | undefined {
  for (const pattern of patterns) {
    const values = captureValues(pattern.pieces, source);
    if (values) return { pattern, values };
  }
  return undefined;
}

/**
 * What stands in the source between the pieces, each value as short as the pieces after it allow.
 * Taking every piece where it first occurs answers the same as an expression with lazy groups, in
 * one pass however long the source is.
 */
function captureValues(pieces: readonly string[], source: string): string[] | undefined {
  const [first = "", ...later] = pieces;
  const last = later.pop() ?? "";
  const end = source.length - last.length;
  if (!source.startsWith(first) || !source.endsWith(last)) return undefined;

  const values: string[] = [];
  let from = first.length;
  for (const piece of later) {
    const at = source.indexOf(piece, from);
    if (at < 0) return undefined;
    values.push(source.slice(from, at));
    from = at + piece.length;
  }
  if (from > end) return undefined;
  values.push(source.slice(from, end));
  return values;
}
