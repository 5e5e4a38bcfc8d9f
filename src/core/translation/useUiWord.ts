import { ownEntry } from "../text/ownEntry";
import { useUiText } from "./useUiText";

/**
 * For Polish words with several meanings that are different words in English. `meanings` maps the
 * word to a Polish text that names the meaning and has its own translation. Other words stay as
 * they are.
 */
export function useUiWords(meanings: Readonly<Record<string, string>>): (word: string) => string {
  const uiText = useUiText();
  return (word) => {
    const meaning = ownEntry(meanings, word);
    const english = meaning && uiText(meaning);
    return !english || english === meaning ? word : english;
  };
}

export const useUiWord = (word: string, meaning: string) => useUiWords({ [word]: meaning })(word);

/** The label "Termin" for the date by which work is due, which is "Due date" in English. */
export const useDueLabel = () => useUiWord("Termin", "Termin oddania");

/** Returns the label for a type of material: "Historia" is a story there, and not the subject. */
export const useMaterialTypeLabel = () => useUiWords({ Historia: "Historia do przeczytania" });
