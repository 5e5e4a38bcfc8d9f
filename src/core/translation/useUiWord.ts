import { ownEntry } from "../text/ownEntry";
import { useUiText } from "./useUiText";

/**
 * For Polish words with several meanings, of which English has to choose one: `meanings` tells in
 * Polish which it is here, and each meaning has a text of its own in English. Other words stay as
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

/** The day by which work is due; other days are called "Termin", too. */
export const useDueLabel = () => useUiWord("Termin", "Termin oddania");

/** A kind of material; a school subject is called "Historia", too. */
export const useMaterialType = () => useUiWords({ Historia: "Historia do przeczytania" });
