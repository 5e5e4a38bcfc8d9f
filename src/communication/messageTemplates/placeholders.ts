import { ownEntry } from "../../core/text/ownEntry";

const placeholder = /\{([a-z]+)\}(\.?)/g;

/** The placeholders in a text, each once. They are written in braces. */
export const placeholdersIn = (text: string): string[] => [
  ...new Set(Array.from(text.matchAll(placeholder), ([, key = ""]) => key)),
];

/**
 * Replaces the placeholders with their values. A placeholder without a value stays. If a value ends
 * with a full stop, the template's own one is left out.
 */
export function fillTemplate(text: string, values: Readonly<Record<string, string>>): string {
  return text.replace(placeholder, (match, key: string, stop: string) => {
    const value = ownEntry(values, key);
    if (!value?.trim()) return match;
    return value.endsWith(stop) ? value : value + stop;
  });
}
