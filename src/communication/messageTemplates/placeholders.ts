import { ownEntry } from "../../core/text/ownEntry";

const placeholder = /\{([a-z]+)\}(\.?)/g;

/** The placeholders in a text, each once. They are written in braces. */
export const placeholdersIn = (text: string): string[] => [
  ...new Set(Array.from(text.matchAll(placeholder), ([, key = ""]) => key)),
];

/**
 * Fills in the values as the user typed them. A placeholder without a value stays. If a value ends
 * with a full stop, the template's own one is left out.
 */
export function fillTemplate(text: string, values: Readonly<Record<string, string>>): string {
  return text.replace(placeholder, (braces, key: string, stop: string) => {
    const value = ownEntry(values, key);
    if (!value?.trim()) return braces;
    return value.endsWith(stop) ? value : value + stop;
  });
}
