import { searchCandidate } from "./scoreSearchMatch";

/** Prepares an interface text for searches in Polish and in the user's language. */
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
