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
    const sought = foldQuery(query);
    return items.filter((_, index) => findWords(sought, texts[index] ?? "") !== "none");
  };
}
