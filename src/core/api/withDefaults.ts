import { isObject } from "../isObject";

/**
 * The parts of a response that a screen relies on. Where a value is one of a few fixed texts, its
 * default may be any text, such as an empty one.
 */
type Outline<T> = T extends readonly (infer Entry)[]
  ? readonly Outline<Entry>[]
  : T extends object
    ? { [Key in keyof T]?: Outline<T[Key]> }
    : T extends string
      ? string
      : T;

/**
 * Returns the response with defaults for missing keys and for values of the wrong type. For a list,
 * the outline has one entry, which is the default for every entry. Null in the outline accepts any
 * value.
 */
export const withDefaults = <T>(outline: Outline<T>, response: T): T =>
  fill(outline, response) as T;

function fill(outline: unknown, value: unknown): unknown {
  if (Array.isArray(outline)) {
    const entries = Array.isArray(value) ? value : [];
    const [first] = outline;
    // Drop entries of the wrong type: nothing of them can be shown.
    return entries
      .filter((entry) => first === null || (entry !== null && typeof entry === typeof first))
      .map((entry) => fill(first, entry));
  }
  if (isObject(outline)) {
    const known = isObject(value) ? value : {};
    const own = Object.entries(outline).map(([key, part]) => [key, fill(part, known[key])]);
    return { ...known, ...Object.fromEntries(own) };
  }
  if (outline === null) return value ?? null;
  return typeof value === typeof outline ? value : outline;
}
