/*
 * Supplies the questions that FaqSection shows when a page passes none of its own. That component
 * imports this list, while the import here is type-only and disappears at compile time, so the two
 * modules form no cycle at run time.
 */
import type { FaqItem } from "./FaqSection";

/**
 * Both the questions and the answers are also keys in english.ts, so a new wording has to be
 * copied there too. Keep each question unique, since it identifies its entry on the page.
 */
export const generalFaq: readonly FaqItem[] = [
  [
    "Czym jest VovazEzozer?",
    "To platforma Corvanta, która łączy organizację szkoły, komunikację, materiały do lekcji i naukę krok po kroku. Działa w przeglądarce i w aplikacji na Androida. Podczas prezentacji pokazujemy ją na przykładowej szkole.",
  ],
  [
    "Czy mogę korzystać indywidualnie, bez szkoły?",
    "Tak. Osobno przygotowaliśmy ofertę dla szkół, dla nauczycieli i dla rodzin. Własna przestrzeń nie daje jednak wglądu w dane żadnej szkoły: do tego potrzebne jest konto w tej szkole.",
  ],
  [
    "Czy AI już działa?",
    "Ekrany i przebieg pracy są gotowe. Zanim model zacznie odpowiadać, trzeba wybrać dostawcę, limity i zasady szkoły. Własne materiały, dziennik i gotowe ćwiczenia działają bez AI.",
  ],
  [
    "Jak mogę zobaczyć system?",
    "Wyślij prośbę o prezentację i napisz, kim jesteś i czego potrzebujesz. Jeśli masz już konto, po prostu się zaloguj. Aplikacja na Androida ma stronę pobierania, na której widać, czy jest już dostępna.",
  ],
  [
    "Czy od razu zastąpi nasz dziennik elektroniczny?",
    "Nie od razu. Pełna zamiana wymaga przejrzenia procedur szkoły, dokumentów i sposobu przeniesienia danych, a na końcu odbioru. Dlatego zaczynamy od uzgodnionego pilotażu.",
  ],
];
