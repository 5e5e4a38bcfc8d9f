/**
 * What a screen relies on in an answer: all of it, or as much as would break the screen. An empty
 * text may stand for a missing one of any kind.
 */
type Outline<T> = T extends readonly (infer Entry)[]
  ? readonly Outline<Entry>[]
  : T extends object
    ? { [Key in keyof T]?: Outline<T[Key]> }
    : T extends string
      ? string
      : T;

type Fields = Readonly<Record<string, unknown>>;

const isFields = (value: unknown): value is Fields =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/**
 * An answer with all that its screen relies on: what the school has left out, or sent as something
 * else, is taken from the outline. The one entry of a list in the outline is that of each entry;
 * where the outline says null, anything may stand.
 */
export const filled = <T>(outline: Outline<T>, answer: T): T => fill(outline, answer) as T;

function fill(outline: unknown, answer: unknown): unknown {
  if (Array.isArray(outline)) {
    const entries = Array.isArray(answer) ? answer : [];
    const [first] = outline;
    // An entry of another form has nothing to show.
    return entries
      .filter((entry) => first === null || (entry !== null && typeof entry === typeof first))
      .map((entry) => fill(first, entry));
  }
  if (isFields(outline)) {
    const known = isFields(answer) ? answer : {};
    const own = Object.entries(outline).map(([key, part]) => [key, fill(part, known[key])]);
    return { ...known, ...Object.fromEntries(own) };
  }
  if (outline === null) return answer ?? null;
  return typeof answer === typeof outline ? answer : outline;
}
