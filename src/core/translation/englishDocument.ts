import { type Catalogue, createTranslator } from "./createTranslator";
import { translateDocument } from "./translateDocument";
import { english } from "./translateText";

const toEnglish = createTranslator({}, {});

let shown: ReturnType<typeof translateDocument> | undefined;
let isCurrent = false;

/** Called by every part of the English texts as it arrives. */
export function learn(polish: Catalogue, texts: Catalogue): void {
  toEnglish.learn(polish, texts);
  isCurrent = false;
}

/** Shows the document in English, with all that has arrived. */
export function showEnglish(): void {
  if (shown && isCurrent) return;
  isCurrent = true;
  if (shown) shown.drawAgain();
  else shown = translateDocument(toEnglish);
  english.provide(toEnglish);
}

export function showPolish(): void {
  shown?.showPolish();
  shown = undefined;
}
