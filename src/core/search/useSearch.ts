import { useMemo } from "react";
import { useUiText } from "../translation/useUiText";
import { searchIndex } from "./searchIndex";

/**
 * The texts of an entry that its reader sees. Those of the interface, such as a subject or a state,
 * go through `word`: they are then found in Polish and in the language shown.
 */
export type SeenTexts<T> = (entry: T, word: (polish: string) => string) => readonly string[];

/**
 * The search of a list. `seen` has to stay the same function for as long as it answers the same,
 * since thousands of entries are prepared anew with each new one.
 */
export function useSearch<T>(entries: readonly T[], seen: SeenTexts<T>) {
  const uiText = useUiText();
  return useMemo(() => {
    const word = (polish: string) => `${polish} ${uiText(polish)}`;
    return searchIndex(entries, (entry) => seen(entry, word).join(" "));
  }, [entries, seen, uiText]);
}
