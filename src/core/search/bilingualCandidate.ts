import { searchCandidate } from "./scoreSearchMatch";

/** Prepares an interface text for searches: in Polish and in the language that the user sees. */
export function bilingualCandidate(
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
