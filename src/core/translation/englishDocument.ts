import { type Catalogue, createTranslator } from "./createTranslator";
import { translateDocument } from "./translateDocument";
import { english } from "./translateText";

const toEnglish = createTranslator({}, {});

let shown: ReturnType<typeof translateDocument> | undefined;
let isCurrent = false;

/** Called by each part of the English texts when it has loaded. */
export function learn(polish: Catalogue, texts: Catalogue): void {
  toEnglish.learn(polish, texts);
  isCurrent = false;
}

/** Shows the document in English, with all texts loaded so far. */
export function showEnglish(): void {
  if (shown && isCurrent) return;
  isCurrent = true;
  if (shown) shown.refresh();
  else shown = translateDocument(toEnglish);
  english.setTranslator(toEnglish);
}

export function showPolish(): void {
  shown?.showPolish();
  shown = undefined;
}
