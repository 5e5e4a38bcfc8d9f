import { isObject } from "../../core/isObject";
import { cutText } from "../../core/text/cutText";
import { assistantLimits } from "../protocol/limits";

/** Describes where the user is: an object, or a function that is called before each question. */
export type PageContextProvider = object | (() => unknown) | null;

/** How much of the context to keep: the length of texts and lists, and the nesting depth. */
interface SizeLimits {
  text: number;
  list: number;
  depth: number;
}

const sizeLimits: readonly SizeLimits[] = [
  { text: 2000, list: 60, depth: 8 },
  { text: 400, list: 25, depth: 6 },
  { text: 120, list: 10, depth: 4 },
  { text: 40, list: 5, depth: 3 },
];
const excerptLimits: SizeLimits = { text: 200, list: 20, depth: 4 };
const MAX_NAME = 80;

/** Uses the page's address and title if the provider returns nothing useful. */
export async function collectPageContext(provider: PageContextProvider): Promise<object> {
  try {
    const context: unknown = typeof provider === "function" ? await provider() : provider;
    if (isObject(context)) return compactContext(context);
  } catch {
    // A failing provider must not block the question.
  }
  return compactContext({ route: location.pathname, title: document.title });
}

/** Shortens the page's context to what one question may contain. */
export function compactContext(value: unknown): object {
  const whole = isObject(value) ? value : { value };
  try {
    for (const level of sizeLimits) {
      const compact = compactValue(whole, level);
      if (isObject(compact) && lengthOf(compact) <= assistantLimits.context) return compact;
    }
  } catch {
    // A property may throw when it is read.
  }
  return excerptOf(whole);
}

/**
 * Returns the beginning of the value's JSON text. Its quotes are escaped when it is sent, which
 * makes it longer, so cut it in small steps until it fits.
 */
function excerptOf(value: object): object {
  const short = { truncated: true, excerpt: "" };
  try {
    short.excerpt = cutText(
      JSON.stringify(compactValue(value, excerptLimits)),
      assistantLimits.context - 40,
    );
  } catch {
    return short;
  }
  for (;;) {
    const excess = lengthOf(short) - assistantLimits.context;
    if (excess <= 0) return short;
    short.excerpt = cutText(short.excerpt, short.excerpt.length - Math.ceil(excess / 2));
  }
}

const lengthOf = (value: object) => JSON.stringify(value).length;

function compactValue(value: unknown, { text, list, depth }: SizeLimits): unknown {
  if (typeof value === "string") return value.length > text ? `${cutText(value, text)}…` : value;
  if (typeof value === "number") return Number.isFinite(value) ? value : null;
  if (typeof value === "boolean") return value;
  const inner = { text, list, depth: depth - 1 };
  if (Array.isArray(value)) {
    return depth > 0 ? value.slice(0, list).map((item) => compactValue(item, inner)) : "[…]";
  }
  if (!isObject(value)) return null;
  if (depth <= 0) return "{…}";
  return Object.fromEntries(
    Object.entries(value)
      .slice(0, 2 * list)
      .filter(([, member]) => !["function", "undefined", "symbol"].includes(typeof member))
      .map(([name, member]) => [cutText(name, MAX_NAME), compactValue(member, inner)]),
  );
}
