/*
 * Lists the features of the site as short cards and derives from that list the type of their ids.
 * The array is the source for both: its entries are checked against FeatureCard, and FeatureId is
 * then read off their literal ids, so adding a card extends the type with no second list to
 * maintain. The ids also serve as keys in the detail objects for management, organisation, pupils
 * and teaching, and the Polish texts serve as keys in english.ts. Changing a string here can
 * therefore break a link elsewhere.
 */
import type { IconName } from "../../core/kit/iconRegistry";

/** What a card, a search result and the page title show of a feature. */
export interface FeatureCard {
  /** The last part of its page's address. */
  id: string;
  /**
   * Polish text that doubles as a translation key, so a change in punctuation counts as a new
   * title. "Plan lekcji i zastępstwa" finds "Timetable and cover" in english.ts only while both
   * spellings are identical.
   */
  title: string;
  /**
   * Limited to the names in IconName, so a misspelt icon fails to compile. It does not identify a
   * card: "ClipboardCheck" and "CalendarDays" are each used by two of them.
   */
  icon: IconName;
  /** The area of school life that it belongs to. */
  group: string;
  /**
   * Each intro in the array is also a key in english.ts, so edit the two together. The longer text
   * belongs in the detail objects, under the card's id.
   */
  intro: string;
}

/**
 * `as const` keeps each id as a literal type; without it the ids would widen to string and
 * FeatureId would accept any text. It also makes the array readonly, which is why the check is
 * against `readonly FeatureCard[]`: a readonly array does not fit a mutable one. `satisfies` then
 * verifies fields and icon names without widening the type. Ids must be unique, but the types do
 * not enforce it, since two equal literals merge into one. Cards of one group are not adjacent, so
 * select them by `group`, not by position.
 */
export const featureCards = [
  {
    id: "rozklady-lekcji",
    title: "Rozkład materiału połączony z lekcją",
    icon: "ListChecks",
    group: "Nauczanie",
    intro: "Rozkład z gotowych tematów. Każdy prowadzi prosto do materiałów na lekcję.",
  },
  {
    id: "rok-szkolny",
    title: "Zamknięcie roku i dokumenty",
    icon: "FolderLock",
    group: "Organizacja",
    intro: "Od opublikowanej klasyfikacji po archiwum roku, krok po kroku.",
  },
  {
    id: "sieci-szkol",
    title: "Sieci szkół i organ prowadzący",
    icon: "Network",
    group: "Zarządzanie",
    intro: "Wspólny obraz wielu szkół w liczbach zbiorczych, za zgodą każdej z nich.",
  },
  {
    id: "rozliczenia",
    title: "Pakiety, płatności i faktury",
    icon: "ReceiptText",
    group: "Zarządzanie",
    intro: "Pakiet opłacisz online, a ponowiona próba nie utworzy drugiego zamówienia.",
  },
  {
    id: "konsultacje",
    title: "Konsultacje rodzic–nauczyciel",
    icon: "CalendarDays",
    group: "Społeczność",
    intro: "Rodzic wybiera wolny termin i zapisuje go w kalendarzu. Bez telefonów.",
  },
  {
    id: "wycieczki-zgody",
    title: "Wycieczki i decyzje opiekunów",
    icon: "BusFront",
    group: "Organizacja",
    intro: "Zgoda dotyczy planu, który przeczytał rodzic. Nowy plan to nowe pytanie.",
  },
  {
    id: "generator-lekcji",
    title: "Pracownia AI nauczyciela",
    icon: "Sparkles",
    group: "Nauczanie",
    intro: "Opisz dział i klasę. Dostaniesz szkic, który sprawdzisz i poprawisz.",
  },
  {
    id: "bank-pytan",
    title: "Gotowe zestawy i własny bank pytań",
    icon: "FolderOpen",
    group: "Nauczanie",
    intro: "Zestawy z kluczem i punktacją, w wersjach A i B, obok Twoich własnych pytań.",
  },
  {
    id: "sprawdziany-online",
    title: "Sprawdziany online",
    icon: "ClipboardCheck",
    group: "Nauczanie",
    intro: "Sprawdzian, który pilnuje czasu i odpowiedzi. Ocenę wybiera nauczyciel.",
  },
  {
    id: "zadania-ocenianie",
    title: "Zadania i informacja zwrotna",
    icon: "ClipboardCheck",
    group: "Nauczanie",
    intro: "Termin, praca ucznia i komentarz nauczyciela zostają przy zadaniu.",
  },
  {
    id: "dziennik",
    title: "Dziennik i oceny",
    icon: "NotebookPen",
    group: "Organizacja",
    intro: "Temat lekcji zapisany od razu, a oceny całej klasy w jednej tabeli.",
  },
  {
    id: "plan-zastepstwa",
    title: "Plan lekcji i zastępstwa",
    icon: "CalendarDays",
    group: "Organizacja",
    intro: "Lekcje na całe tygodnie naprzód. Kolizje widać przed zapisaniem.",
  },
  {
    id: "frekwencja",
    title: "Frekwencja i usprawiedliwienia",
    icon: "UserRoundCog",
    group: "Organizacja",
    intro: "Cała klasa na jednej liście. Usprawiedliwienie rodzic wysyła z telefonu.",
  },
  {
    id: "ai-tutor",
    title: "AI Tutor — zrozum, potem rozwiąż",
    icon: "Bot",
    group: "Nauka ucznia",
    intro: "Zamiast wyniku uczeń dostaje pytanie, które prowadzi o krok dalej.",
  },
  {
    id: "sciezka-nauki",
    title: "Codzienna ścieżka nauki",
    icon: "Footprints",
    group: "Nauka ucznia",
    intro: "Kilka minut liczenia dziennie, na trzech poziomach i ze wskazówkami.",
  },
  {
    id: "veltaquest",
    title: "VeltaQuest — misje i odkrycia",
    icon: "Map",
    group: "Nauka ucznia",
    intro: "Mapa krain, w których każda misja jest zadaniem do przemyślenia.",
  },
  {
    id: "dazirodur",
    title: "DazirOdur — bezpieczne decyzje",
    icon: "ShieldCheck",
    group: "Nauka ucznia",
    intro: "Krótkie historie z sieci. Dziecko wybiera i widzi, co z tego wynika.",
  },
  {
    id: "komunikacja",
    title: "Komunikacja szkoła–dom",
    icon: "MessagesSquare",
    group: "Współpraca",
    intro: "Wiadomości i ogłoszenia w jednym miejscu. Widać, co już przeczytano.",
  },
  {
    id: "tablica-projekty",
    title: "Tablica, quizy i projekty",
    icon: "Presentation",
    group: "Współpraca",
    intro: "Materiał na dużym ekranie, quiz dla każdego i projekt całej klasy.",
  },
  {
    id: "raporty",
    title: "Raporty i obraz postępów",
    icon: "ChartNoAxesCombined",
    group: "Zarządzanie",
    intro: "Oceny, obecność i samodzielna nauka w jednym obrazie, bez rankingu uczniów.",
  },
  {
    id: "aplikacja-glos",
    title: "Aplikacja i polecenia głosowe",
    icon: "Mic",
    group: "Dostęp",
    intro: "Powiedz lub napisz, co otworzyć. Najpierw zobaczysz, co się stanie.",
  },
  {
    id: "uprawnienia",
    title: "Role, zgody i polityka AI",
    icon: "LockKeyhole",
    group: "Zarządzanie",
    intro: "Każdy widzi tylko to, do czego ma prawo. Zasady AI ustala szkoła.",
  },
  {
    id: "wdrozenie",
    title: "Wdrożenie i przenoszenie danych",
    icon: "Layers",
    group: "Zarządzanie",
    intro: "Listę uczniów sprawdzisz wiersz po wierszu, zanim cokolwiek zapiszesz.",
  },
  {
    id: "wsparcie-rodziny",
    title: "Dziesięć minut wspólnej nauki",
    icon: "HeartHandshake",
    group: "Współpraca",
    intro: "Pomysł na wspólną zabawę bez ekranu, dobrany do tego, co dziecko ćwiczy.",
  },
] as const satisfies readonly FeatureCard[];

/**
 * Indexing the tuple type with `number` gives the union of all card types, and `["id"]` then picks
 * their ids. "dziennik" is accepted, while a misspelling such as "dziennk" is a compile error.
 * Removing a card drops its id from the union, so code that still names it as a FeatureId stops
 * compiling. The type does not exist at run time: a string taken from a page address has to be
 * compared with the ids in `featureCards` before it is treated as one.
 */
export type FeatureId = (typeof featureCards)[number]["id"];
