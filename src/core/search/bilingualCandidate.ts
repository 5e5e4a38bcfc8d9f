import { searchCandidate } from "./scoreSearchMatch";

/**
 * Returns a function that rates how well a query matches an interface text, in Polish or in the
 * user's language. 0 means no match.
 */
export function bilingualCandidate(
  uiText: (polish: string) => string,
  title: string,
  description = "",
  moduleId = "",
): (foldedQuery: string) => number {
  const inPolish = searchCandidate(title, description, moduleId);
  const translated = uiText(title);
  if (translated === title) return inPolish;
  const inUserLanguage = searchCandidate(translated, uiText(description));
  return (foldedQuery) => Math.max(inPolish(foldedQuery), inUserLanguage(foldedQuery));
}
