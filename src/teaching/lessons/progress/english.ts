/**
 * Maps the Polish texts about picking topics, saving a scheme of work and following what has been
 * taught to their English wording. A key has to equal the Polish text letter for letter, with its
 * punctuation and capitals; the type accepts any string as a key, so the compiler does not notice
 * a misspelt one. The mark {p0} stands for an inserted value and has to stay in the English text
 * too. Different keys may share a translation: two Polish forms both become “Taught”. The limits
 * 100 and 1000 are plain words in these texts, so a changed limit needs a new key and a new
 * translation.
 */
export const english: Record<string, string> = {
  "Zaznacz tematy z listy, aby ułożyć własny rozkład materiału.":
    "Tick topics in the list to make your own scheme of work.",
  "Wybrane tematy": "Topics picked",
  "Utwórz rozkład": "Make a scheme of work",
  "Wyczyść wybór": "Clear",

  "Rozkład z wybranych tematów": "A scheme of work from your topics",
  "Nazwa rozkładu": "Name of the scheme",
  "Ustal kolejność i wymagania dla swojej klasy. Zapis nie tworzy terminów zajęć ani nie potwierdza realizacji. Godziny w rozkładzie zatwierdzasz osobno; powiązane zrealizowane tematy wynikają z wpisów w dzienniku.":
    "Set the order and the requirements for your class. Saving does not schedule lessons or mark them as taught. You confirm the scheme’s hours separately; topics count as taught once they are in the lesson log.",
  "Przenieś wyżej: {p0}": "Move up: {p0}",
  "Przenieś niżej: {p0}": "Move down: {p0}",
  "Zapisz rozkład": "Save the scheme",
  "Rozkład materiału został zapisany.": "The scheme of work has been saved.",
  "Zapisano rozkład w dokumentacji klasy.": "The scheme is now among the class’s records.",
  "Otwórz rozkład": "Open the scheme",

  "OD SCENARIUSZA DO LEKCJI": "FROM PLAN TO LESSON",
  "Realizacja tematów biblioteki": "Library topics in the lesson log",
  "Otwórz plan lekcji": "Open the timetable",
  "Wpisy dotyczą wybranej klasy i przedmiotu. Realizację potwierdza nauczyciel w dzienniku; zestawienie obejmuje lekcje dodane z biblioteki.":
    "For the chosen class and subject. Teachers confirm lessons in the lesson log; only lessons that came from the library are counted.",
  "Do realizacji": "To be taught",
  Zrealizowane: "Taught",
  Zrealizowana: "Taught",
  "Różne zrealizowane tematy": "Different topics taught",
  "Tematy z potwierdzoną lekcją": "Topics with a confirmed lesson",
  "Godziny potwierdzone w rozkładzie": "Hours confirmed in the scheme",
  "Pokazano 100 najnowszych rozkładów. Pozostałe otworzysz w module Rozkłady materiału.":
    "These are the 100 newest schemes. Open the others under Schemes of work.",
  "Otwórz temat i wybierz „Zaplanuj w dzienniku”, aby rozpocząć swój rozkład materiału.":
    "Open a topic and choose “Plan in the lesson log” to begin.",
  "Wpis w dzienniku": "Entry in the lesson log",
  "Widok ograniczony do 1000 najnowszych wpisów.": "Only the 1000 newest entries are shown.",
  "Pełna historia wpisów jest dostępna w dzienniku.": "The lesson log has all the entries.",
  "To zestawienie nie potwierdza pokrycia całego programu nauczania.":
    "This list does not confirm that the whole curriculum has been covered.",
};
