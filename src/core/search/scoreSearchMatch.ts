import { ownEntry } from "../text/ownEntry";
import { searchKeywords } from "./searchKeywords";
import { findWords, foldQuery, foldSearchText } from "./searchText";

/**
 * How well a query fits a candidate, from 120 (its very title) to 0 (not at all); an empty query
 * fits everything with 1. Titles are compared in Polish, whatever the interface language.
 */
export function scoreSearchMatch(
  query: string,
  title: string,
  description = "",
  moduleId = "",
): number {
  const sought = foldQuery(query);
  if (!sought) return 1;
  const name = foldSearchText(title);
  if (name === sought) return 120;
  if (name.startsWith(sought)) return 100;
  if (name.includes(sought)) return 90;
  const keywords = foldSearchText((ownEntry(searchKeywords, moduleId) ?? []).join(" "));
  if (keywords.includes(sought)) return 80;
  const whole = `${name} ${keywords} ${foldSearchText(description)}`;
  return { all: 60, nearly: 30, none: 0 }[findWords(sought, whole)];
}
