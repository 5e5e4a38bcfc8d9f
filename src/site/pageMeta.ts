/*
 * Finds the title and description of a public page from its path. Fixed pages come from a table,
 * while the pages of single audiences and features take their texts from the same cards that list
 * them, so a new card gets its metadata without a change here. The texts are stored in Polish and
 * translated at lookup. A path that matches none of the three sources gives undefined, and the
 * caller chooses what to show instead.
 */
import type { Locale } from "../core/locale/locale";
import { ownEntry } from "../core/text/ownEntry";
import { translateText } from "../core/translation/translateText";
import { audienceCards } from "./audiences/audienceCards";
import { featureCards } from "./features/featureCards";

type PageMeta = readonly [title: string, description: string];

/** The titles and descriptions of the public pages for browsers and search engines. */
export const pageMeta: Record<string, PageMeta> = {
  "/pobierz": [
    "Pobierz VovazEzozer na Androida",
    "Podpisany instalator na telefon i dostęp przez przeglądarkę na każdym urządzeniu.",
  ],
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
  "/": [
    "VovazEzozer — szkoła bliżej ucznia",
    "Platforma Corvanta dla szkoły, nauczyciela, rodzica i ucznia: dziennik, plan lekcji, materiały z AI, tutor i komunikacja w jednym miejscu.",
  ],
  "/dla-kogo": [
    "VovazEzozer dla Ciebie",
    "Zobacz VovazEzozer oczami ucznia, nauczyciela, rodzica, dyrektora, szkoły, samorządu i instytucji edukacyjnej.",
  ],
  "/funkcje": [
    "Możliwości VovazEzozer",
    "Dziennik, AI nauczyciela, bank pytań, nauka krok po kroku, frekwencja i kontrola dostępu.",
  ],
  "/cennik": ["Pakiety VovazEzozer", "Pakiety dla szkół, indywidualnych nauczycieli i rodzin."],
  "/kontakt": [
    "Porozmawiajmy o VovazEzozer",
    "Umów prezentację albo rozmowę o pilotażu w szkole lub indywidualnie.",
  ],
  "/opinie": ["Opinie o VovazEzozer", "Sprawdzone opinie rodziców i nauczycieli."],
  "/bezpieczenstwo": [
    "Odpowiedzialne AI i dostęp do danych",
    "Role, zgody, kontrola publikacji i zasady pilotażu.",
  ],
  "/wdrozenie": ["Jak wdrażamy VovazEzozer", "Etapy od rozpoznania potrzeb po pilotaż i odbiór."],
  "/o-nas": [
    "Corvanta tworzy VovazEzozer",
    "Nasze zasady: samodzielność ucznia, kontrola nauczyciela oraz szkoła i rodzina razem.",
  ],
  "/baza-wiedzy": [
    "Wiedza i inspiracje VovazEzozer",
    "Praktyczne przewodniki i odpowiedzialna praca z AI.",
  ],
  "/jak-to-dziala": [
    "Zobacz, jak działa VovazEzozer",
    "Interaktywne przykłady nauczania, nauki i organizacji szkoły.",
  ],
  "/aplikacja": [
    "VovazEzozer na komputerze i telefonie",
    "Jedno konto i widok dopasowany do roli: aplikacja na Androida, strona na każdy ekran i polecenia głosowe.",
  ],
};

/**
 * `findPageMeta` does not return this pair; it returns undefined and leaves the fallback to its
 * caller. The texts are therefore still Polish here and have not passed through `translateText`.
 */
export const unknownPageMeta: PageMeta = [
  "Nie znaleziono strony · VovazEzozer",
  "Wróć do możliwości platformy VovazEzozer.",
];

/**
 * The title and description of a path without its language prefix; undefined if there is no such
 * page. Only exact paths match: `/cennik/` shows the prices, but with the title of an unknown page.
 */
export function findPageMeta(path: string, locale: Locale = "pl"): PageMeta | undefined {
  // Binds the locale once, so that the three kinds of page below translate in the same way.
  const translate = (text: string) => translateText(text, locale);
  // The table is typed as having an entry for every string, so the type alone would not warn about
  // an unknown path. The result has to be tested before its two texts are read.
  const page = ownEntry(pageMeta, path);
  if (page) return [translate(page[0]), translate(page[1])];

  // The whole path must equal the prefix plus the card's id: an id of `abc` matches `/dla/abc`,
  // but not `/dla/abc/` or `/dla/abc/more`. The overview page `/dla-kogo` does not get this far,
  // because the table has it.
  const audience = audienceCards.find(({ id }) => path === `/dla/${id}`);
  // The product name is joined on after translation. The text to translate is thus the card's own
  // title, the same one the card holds, and needs no second entry with the suffix.
  if (audience) return [`${translate(audience.title)} · VovazEzozer`, translate(audience.lead)];

  const feature = featureCards.find(({ id }) => path === `/funkcje/${id}`);
  // If no feature matches, `find` gives undefined and `&&` passes it on as the "no such page"
  // result.
  return feature && [`${translate(feature.title)} · VovazEzozer`, translate(feature.intro)];
}
