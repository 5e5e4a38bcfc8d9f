import { searchCandidate } from "./scoreSearchMatch";

/**
 * Prepares what the interface names: it is found as in Polish, and as well by the words that its
 * reader sees in another language.
 */
export function seenCandidate(
  uiText: (polish: string) => string,
  title: string,
  description = "",
  moduleId = "",
): (sought: string) => number {
  const inPolish = searchCandidate(title, description, moduleId);
  const seen = uiText(title);
  if (seen === title) return inPolish;
  const asSeen = searchCandidate(seen, uiText(description));
  return (sought) => Math.max(inPolish(sought), asSeen(sought));
}
