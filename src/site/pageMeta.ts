import type { publicPages } from "../core/addresses";
import type { Locale } from "../core/locale/locale";
import { ownEntry } from "../core/text/ownEntry";
import { translateText } from "../core/translation/translateText";

type PageMeta = readonly [title: string, description: string];

/** How the pages of the public site present themselves to browsers and search engines. */
export const pageMeta: Record<(typeof publicPages)[number], PageMeta> = {
  "/regulamin": [
    "Regulamin VovazEzozer",
    "Zasady kont, abonamentów, korzystania z AI i odpowiedzialności za dane szkolne.",
  ],
  "/prywatnosc": [
    "Polityka prywatności VovazEzozer",
    "Administratorzy danych, cele, uprawnienia, dostawcy i prawa osób, których dane dotyczą.",
  ],
  "/cookies": [
    "Cookies i pamięć urządzenia",
    "Niezbędny plik cookie do logowania, ustawienia interfejsu i kontrola na Twoim urządzeniu.",
  ],
  "/odstapienie": [
    "Odstąpienie i reklamacje",
    "Jak odstąpić od umowy, złożyć reklamację i zatrzymać odnowienie abonamentu.",
  ],
};

export const unknownPageMeta: PageMeta = [
  "Nie znaleziono strony · VovazEzozer",
  "Wróć do możliwości platformy VovazEzozer.",
];

export function findPageMeta(path: string, locale: Locale = "pl"): PageMeta | undefined {
  const found = ownEntry(pageMeta, path);
  return found && [translateText(found[0], locale), translateText(found[1], locale)];
}
