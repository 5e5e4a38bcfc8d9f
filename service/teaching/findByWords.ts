import { foldQuery, foldSearchText } from "../../src/core/search/searchText";

/** Removes the ending of a word, so that "ułamków" also finds "ułamki". */
const stemOf = (word: string) => word.slice(0, Math.max(3, Math.ceil(word.length * 0.7)));

/**
 * Finds the entries that contain every word of the query in any grammatical form. Those with the
 * exact words come first. Otherwise, the order stays.
 */
export function findByWords<Entry>(
  entries: readonly Entry[],
  query: string,
  textOf: (entry: Entry) => string,
): Entry[] {
  const typed = foldQuery(query).split(" ").filter(Boolean);
  // Ignore single letters such as "o", "w" and "z", unless the query is one letter only.
  const words = typed.filter((word) => typed.length === 1 || !/^[a-z]$/.test(word));
  if (!words.length) return query.trim() ? [] : [...entries];
  const found = entries.flatMap((entry) => {
    const text = ` ${foldSearchText(textOf(entry))}`;
    if (!words.every((word) => text.includes(` ${stemOf(word)}`))) return [];
    return { entry, rank: words.every((word) => text.includes(` ${word}`)) ? 0 : 1 };
  });
  return found.sort((one, other) => one.rank - other.rank).map(({ entry }) => entry);
}

/** Half of the word, so that "ułamków" is similar to "ułamek", but "równoległe" not to "równa". */
const beginningOf = (word: string) => word.slice(0, Math.max(4, Math.ceil(word.length / 2)));

/**
 * For a query without results: finds entries with words that begin like those of the query, best
 * matches first.
 */
export function findNearest<Entry>(
  entries: readonly Entry[],
  query: string,
  textOf: (entry: Entry) => string,
): Entry[] {
  const beginnings = (foldQuery(query).match(/\b[a-z]{4,}/g) ?? []).map(beginningOf);
  return entries
    .map((entry) => {
      const text = ` ${foldSearchText(textOf(entry))}`;
      return { entry, matchCount: beginnings.filter((one) => text.includes(` ${one}`)).length };
    })
    .filter(({ matchCount }) => matchCount > 0)
    .sort((one, other) => other.matchCount - one.matchCount)
    .map(({ entry }) => entry);
}
