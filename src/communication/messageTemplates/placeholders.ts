import { ownEntry } from "../../core/text/ownEntry";

const placeholder = /\{([a-z]+)\}(\.?)/g;

/** The keys that stand in braces in a text, each once. */
export const placeholdersIn = (text: string): string[] => [
  ...new Set(Array.from(text.matchAll(placeholder), ([, key = ""]) => key)),
];

/**
 * Puts the values into a text as they were typed; a placeholder without one stays. A value that ends
 * with a full stop is not given a second one.
 */
export function fillTemplate(text: string, values: Readonly<Record<string, string>>): string {
  return text.replace(placeholder, (braces, key: string, stop: string) => {
    const value = ownEntry(values, key);
    if (!value?.trim()) return braces;
    return value.endsWith(stop) ? value : value + stop;
  });
}
