import { type Catalogue, createTranslator } from "./createTranslator";
import { translateDocument } from "./translateDocument";
import { englishTranslator } from "./translateText";

const toEnglish = createTranslator({}, {});

let shown: ReturnType<typeof translateDocument> | undefined;
/** Whether the document is translated with all texts loaded so far. */
let isCurrent = false;

/** Called by each part of the English texts when it has loaded. */
export function addTexts(polish: Catalogue, english: Catalogue): void {
  toEnglish.addTexts(polish, english);
  isCurrent = false;
}

/** Shows the document in English, with all texts loaded so far. */
export function showEnglish(): void {
  if (shown && isCurrent) return;
  isCurrent = true;
  if (shown) shown.refresh();
  else shown = translateDocument(toEnglish);
  englishTranslator.setTranslator(toEnglish);
}

export function showPolish(): void {
  shown?.showPolish();
  shown = undefined;
}
