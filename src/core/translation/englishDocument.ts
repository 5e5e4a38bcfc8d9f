import { englishCatalogue, polishCatalogue } from "virtual:catalogues";
import { createTranslator } from "./createTranslator";
import { translateDocument } from "./translateDocument";
import { english } from "./translateText";

const toEnglish = createTranslator(polishCatalogue, englishCatalogue);
english.provide(toEnglish);

/** Shows the document in English; answers the operation that puts the Polish back. */
export const showEnglish = () => translateDocument(toEnglish);
