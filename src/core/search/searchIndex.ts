import { withIsoDays } from "../time/dates";
import { findWords, foldQuery, foldSearchText } from "./searchText";

/**
 * Prepares a list for many queries, each answered as `matchesSearchText` would. Texts are folded
 * once and not on every key, so that thousands of entries keep up with the typing.
 */
export function searchIndex<T>(
  items: readonly T[],
  textOf: (item: T) => string,
): (query: string) => readonly T[] {
  const texts = items.map((item) => foldSearchText(textOf(item)));
  return (query) => {
    const sought = foldQuery(withIsoDays(query));
    // The numbers of a day are found in many others.
    const days = sought.match(/\b\d{4} \d\d \d\d\b/g) ?? [];
    return items.filter((_, index) => {
      const text = texts[index] ?? "";
      return findWords(sought, text) !== "none" && days.every((day) => text.includes(day));
    });
  };
}
