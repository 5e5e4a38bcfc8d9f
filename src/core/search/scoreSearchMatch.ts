import { ownEntry } from "../text/ownEntry";
import { searchKeywords } from "./searchKeywords";
import { findWords, foldQuery, foldSearchText } from "./searchText";

const scores = { all: 60, nearly: 30, none: 0 };

/**
 * Prepares a candidate for many queries: it answers how well a folded one fits, from 120 (its very
 * title) to 0 (not at all). An empty query fits everything with 1. Titles are compared in Polish,
 * whatever the interface language.
 */
export function searchCandidate(
  title: string,
  description = "",
  moduleId = "",
): (sought: string) => number {
  const name = foldSearchText(title);
  const keywords = foldSearchText((ownEntry(searchKeywords, moduleId) ?? []).join(" "));
  const whole = `${name} ${keywords} ${foldSearchText(description)}`;
  return (sought) => {
    if (!sought) return 1;
    if (name === sought) return 120;
    if (name.startsWith(sought)) return 100;
    if (name.includes(sought)) return 90;
    return keywords.includes(sought) ? 80 : scores[findWords(sought, whole)];
  };
}

/** How well a query fits a candidate that is asked once. */
export const scoreSearchMatch = (query: string, ...candidate: Parameters<typeof searchCandidate>) =>
  searchCandidate(...candidate)(foldQuery(query));
