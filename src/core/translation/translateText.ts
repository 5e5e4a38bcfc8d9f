import { Listeners } from "../Listeners";
import { currentLocale, type Locale } from "../locale/locale";

type Translator = (polish: string) => string;

let toEnglish: Translator | undefined;
const listeners = new Listeners();

/** Changes when more English texts have loaded. */
let version = 0;

export const englishTranslator = {
  /** Called when English texts have loaded, which happens only in the English interface. */
  setTranslator(translator: Translator): void {
    toEnglish = translator;
    version += 1;
    listeners.notify();
  },
  version: () => version,
  subscribe: listeners.listen,
};

/** The text in the given language; Polish if there is no translation. */
export function translateText(text: string, locale: Locale): string {
  return locale === "en" && toEnglish ? toEnglish(text) : text;
}

/** For texts outside the document: file names, system notifications, native dialogs. */
export const uiText = (text: string) => translateText(text, currentLocale());
