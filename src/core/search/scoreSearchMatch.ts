import { ownEntry } from "../text/ownEntry";
import { searchKeywords } from "./searchKeywords";
import { findWords, foldQuery, foldSearchText } from "./searchText";

const scores = { all: 60, nearly: 30, none: 0 };

/**
 * Prepares one entry for many searches. The returned function rates a query, prepared by
 * `foldQuery`, from 120 (the exact title) to 0 (no match); an empty query gets 1. The title is
 * compared as given; for both languages, use `createBilingualSearchScorer`.
 */
export function createSearchScorer(
  title: string,
  description = "",
  moduleId = "",
): (foldedQuery: string) => number {
  const name = foldSearchText(title);
  const keywords = foldSearchText((ownEntry(searchKeywords, moduleId) ?? []).join(" "));
  const whole = `${name} ${keywords} ${foldSearchText(description)}`;
  return (foldedQuery) => {
    if (!foldedQuery) return 1;
    if (name === foldedQuery) return 120;
    if (name.startsWith(foldedQuery)) return 100;
    if (name.includes(foldedQuery)) return 90;
    return keywords.includes(foldedQuery) ? 80 : scores[findWords(foldedQuery, whole)];
  };
}

/** Rates an entry for a single search. */
export const scoreSearchMatch = (query: string, ...entry: Parameters<typeof createSearchScorer>) =>
  createSearchScorer(...entry)(foldQuery(query));
