import { createSearchScorer } from "./scoreSearchMatch";

/**
 * Returns a function that rates how well a query matches an interface text, in Polish or in the
 * user's language. 0 means no match.
 */
export function createBilingualSearchScorer(
  uiText: (polish: string) => string,
  title: string,
  description = "",
  moduleId = "",
): (foldedQuery: string) => number {
  const inPolish = createSearchScorer(title, description, moduleId);
  const translated = uiText(title);
  if (translated === title) return inPolish;
  const inUserLanguage = createSearchScorer(translated, uiText(description));
  return (foldedQuery) => Math.max(inPolish(foldedQuery), inUserLanguage(foldedQuery));
}
