import { currentLocale, type Locale } from "../locale/locale";

let toEnglish: ((polish: string) => string) | undefined;

/** Called when the English texts have arrived, which happens only where English is shown. */
export function provideEnglish(translator: (polish: string) => string): void {
  toEnglish = translator;
}

/** The text in the given language; one without an English counterpart stays Polish. */
export function translateText(text: string, locale: Locale): string {
  return locale === "en" && toEnglish ? toEnglish(text) : text;
}

/** For texts that no element draws: file names, system notices, native dialogs. */
export const uiText = (text: string) => translateText(text, currentLocale());
