import { useMemo } from "react";
import { useUiText } from "../translation/useUiText";
import { searchIndex } from "./searchIndex";

/**
 * The texts of an entry that the user sees. Interface texts, such as a subject or a status, must go
 * through `inBothLanguages`: they are then found in Polish and in the current language.
 */
export type VisibleTexts<T> = (
  entry: T,
  inBothLanguages: (polish: string) => string,
) => readonly string[];

/**
 * The search of a list. Pass the same function `textsOf` at each render, since a new one prepares
 * all entries again.
 */
export function useSearch<T>(entries: readonly T[], textsOf: VisibleTexts<T>) {
  const uiText = useUiText();
  return useMemo(() => {
    const inBothLanguages = (polish: string) => `${polish} ${uiText(polish)}`;
    return searchIndex(entries, (entry) => textsOf(entry, inBothLanguages).join(" "));
  }, [entries, textsOf, uiText]);
}
