import { polishOrder } from "../text/polishOrder";

/** A Polish text with placeholders, such as "Strona {p0} z {p1}". */
interface Pattern {
  key: string;
  text: string;
  /** `{p0}`, `{p1}`…, in their order in the text. */
  names: string[];
  /** The fixed text before, between and after the placeholders. */
  pieces: string[];
  /** The length of the fixed text. */
  weight: number;
}

interface Match {
  pattern: Pattern;
  /** The values of the placeholders. */
  values: string[];
}

/** Patterns are grouped by this many letters at their beginning or end. */
const EDGE_LENGTH = 3;

/**
 * Finds the matching pattern with the most fixed text; of equal ones, the alphabetically first. A
 * screen looks up hundreds of texts that match none, so patterns with another beginning or end
 * are not tried.
 */
export function createPatternFinder() {
  const byEdge = new Map<string, Pattern[]>();
  return {
    add(pattern: Pattern): void {
      const edge = edgeOf(pattern);
      const others = byEdge.get(edge);
      if (others) others.push(pattern);
      else byEdge.set(edge, [pattern]);
    },
    find(source: string): Match | undefined {
      let best: Match | undefined;
      for (const edge of [
        `^${source.slice(0, EDGE_LENGTH)}`,
        `$${source.slice(-EDGE_LENGTH)}`,
        "",
      ]) {
        for (const pattern of byEdge.get(edge) ?? []) {
          const values = captureValues(pattern.pieces, source);
          if (values && (!best || isBefore(pattern, best.pattern))) best = { pattern, values };
        }
      }
      return best;
    },
  };
}

function isBefore(one: Pattern, other: Pattern): boolean {
  if (one.weight !== other.weight) return one.weight > other.weight;
  return polishOrder(one.text, other.text) < 0;
}

function edgeOf({ pieces }: Pattern): string {
  const [first = ""] = pieces;
  const last = pieces.at(-1) ?? "";
  if (first.length >= EDGE_LENGTH) return `^${first.slice(0, EDGE_LENGTH)}`;
  return last.length >= EDGE_LENGTH ? `$${last.slice(-EDGE_LENGTH)}` : "";
}

/**
 * The text between the fixed pieces, each value as short as possible. Taking each piece at its
 * first occurrence gives the same result as a regular expression with lazy groups, in one pass.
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
