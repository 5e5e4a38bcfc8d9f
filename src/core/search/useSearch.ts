import { useMemo } from "react";
import { useUiText } from "../translation/useUiText";
import { searchIndex } from "./searchIndex";

/**
 * The texts of an entry that the user sees. Interface texts, such as a subject or a status, must go
 * through `word`: they are then found in Polish and in the current language.
 */
export type VisibleTexts<T> = (entry: T, word: (polish: string) => string) => readonly string[];

/**
 * The search of a list. Pass the same function `seen` at each render, since a new one prepares all
 * entries again.
 */
export function useSearch<T>(entries: readonly T[], seen: VisibleTexts<T>) {
  const uiText = useUiText();
  return useMemo(() => {
    const word = (polish: string) => `${polish} ${uiText(polish)}`;
    return searchIndex(entries, (entry) => seen(entry, word).join(" "));
  }, [entries, seen, uiText]);
}
