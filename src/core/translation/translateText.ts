import { Listeners } from "../Listeners";
import { currentLocale, type Locale } from "../locale/locale";

type Translator = (polish: string) => string;

let toEnglish: Translator | undefined;
const listeners = new Listeners();

let arrivals = 0;

export const english = {
  /** Called whenever English texts have arrived, which happens only where English is shown. */
  provide(translator: Translator): void {
    toEnglish = translator;
    arrivals += 1;
    listeners.notify();
  },
  arrivals: () => arrivals,
  follow: listeners.listen,
};

/** The text in the given language; one without an English counterpart stays Polish. */
export function translateText(text: string, locale: Locale): string {
  return locale === "en" && toEnglish ? toEnglish(text) : text;
}

/** For texts that no element draws: file names, system notices, native dialogs. */
export const uiText = (text: string) => translateText(text, currentLocale());
