import * as screens from "virtual:catalogues";
import { type Catalogue, createTranslator } from "./createTranslator";
import { translateDocument } from "./translateDocument";
import { english } from "./translateText";

/** The texts of a part of the product in both languages. */
export interface Catalogues {
  polishCatalogue: Catalogue;
  englishCatalogue: Catalogue;
}

/** Shows the document in English; answers the operation that puts the Polish back. */
export function showEnglish(parts: readonly Catalogues[]): () => void {
  const all = [screens, ...parts];
  const toEnglish = createTranslator(
    Object.assign({}, ...all.map(({ polishCatalogue }) => polishCatalogue)),
    Object.assign({}, ...all.map(({ englishCatalogue }) => englishCatalogue)),
  );
  english.provide(toEnglish);
  return translateDocument(toEnglish);
}
