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
    const said = meaning && uiText(meaning);
    return !said || said === meaning ? word : said;
  };
}

export const useUiWord = (word: string, meaning: string) => useUiWords({ [word]: meaning })(word);

/** The date by which work is due; other dates are called "Termin", too. */
export const useDueLabel = () => useUiWord("Termin", "Termin oddania");

/** A type of material; a school subject is called "Historia", too. */
export const useMaterialType = () => useUiWords({ Historia: "Historia do przeczytania" });
