import { useUiText } from "./useUiText";

/**
 * A Polish word with several meanings, of which English has to choose one: the `meaning` tells in
 * Polish which it is here, and has a text of its own in English.
 */
export function useUiWord(word: string, meaning: string): string {
  const said = useUiText()(meaning);
  return said === meaning ? word : said;
}

/** The day by which work is due; other days are called "Termin", too. */
export const useDueLabel = () => useUiWord("Termin", "Termin oddania");
