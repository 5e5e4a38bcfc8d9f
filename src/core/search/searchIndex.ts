import { withIsoDays } from "../time/dates";
import { findWords, foldQuery, foldSearchText } from "./searchText";

/**
 * Prepares a list for many searches, with the same results as `matchesSearchText` except for dates.
 * It folds the texts only once, not for each typed letter, so it is fast with thousands of entries.
 */
export function searchIndex<T>(
  items: readonly T[],
  textOf: (item: T) => string,
): (query: string) => readonly T[] {
  const texts = items.map((item) => foldSearchText(textOf(item)));
  return (query) => {
    const foldedQuery = foldQuery(withIsoDays(query));
    // The digits of a date also appear in many other numbers, so dates must match exactly.
    const days = foldedQuery.match(/\b\d{4} \d\d \d\d\b/g) ?? [];
    return items.filter((_, index) => {
      const text = texts[index] ?? "";
      return findWords(foldedQuery, text) !== "none" && days.every((day) => text.includes(day));
    });
  };
}
