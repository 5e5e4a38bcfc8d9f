import { useMemo } from "react";
import { useUiText } from "../translation/useUiText";
import { searchIndex } from "./searchIndex";

/**
 * The texts of an entry that the user sees. Interface texts, such as a subject or a status, must go
 * through `word`: they are then found in Polish and in the current language.
 */
export type SeenTexts<T> = (entry: T, word: (polish: string) => string) => readonly string[];

/**
 * The search of a list. Keep `seen` the same function while it returns the same texts: each new one
 * makes thousands of entries be prepared again.
 */
export function useSearch<T>(entries: readonly T[], seen: SeenTexts<T>) {
  const uiText = useUiText();
  return useMemo(() => {
    const word = (polish: string) => `${polish} ${uiText(polish)}`;
    return searchIndex(entries, (entry) => seen(entry, word).join(" "));
  }, [entries, seen, uiText]);
}
