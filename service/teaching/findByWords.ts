import { foldQuery, foldSearchText } from "../../src/core/search/searchText";

/** A word without its ending: "ułamków" and "ułamki" begin alike. */
const stemOf = (word: string) => word.slice(0, Math.max(3, Math.ceil(word.length * 0.7)));

/**
 * The entries that hold every word of a query, in whatever grammatical form; those that hold the
 * words as they were typed come first, the others stay in their order.
 */
export function findByWords<Entry>(
  entries: readonly Entry[],
  query: string,
  textOf: (entry: Entry) => string,
): Entry[] {
  const typed = foldQuery(query).split(" ").filter(Boolean);
  // "o", "w" and "z" say nothing, unless someone has only begun to type.
  const words = typed.filter((word) => typed.length === 1 || !/^[a-z]$/.test(word));
  if (!words.length) return query.trim() ? [] : [...entries];
  const found = entries.flatMap((entry) => {
    const text = ` ${foldSearchText(textOf(entry))}`;
    if (!words.every((word) => text.includes(` ${stemOf(word)}`))) return [];
    return { entry, rank: words.every((word) => text.includes(` ${word}`)) ? 0 : 1 };
  });
  return found.sort((one, other) => one.rank - other.rank).map(({ entry }) => entry);
}

/** For a query that nothing fits: the entries with words that begin like its own, most of them first. */
export function findNearest<Entry>(
  entries: readonly Entry[],
  query: string,
  textOf: (entry: Entry) => string,
): Entry[] {
  const beginnings = foldQuery(query).match(/\b[a-z]{4}/g) ?? [];
  return entries
    .map((entry) => {
      const text = ` ${foldSearchText(textOf(entry))}`;
      return { entry, alike: beginnings.filter((one) => text.includes(` ${one}`)).length };
    })
    .filter(({ alike }) => alike > 0)
    .sort((one, other) => other.alike - one.alike)
    .map(({ entry }) => entry);
}
