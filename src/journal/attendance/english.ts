export const english: Record<string, string> = {
  "Sprawdź obecność": "Take the register",
  "Jedna lista. Cała klasa. Każda zmiana zapisana w historii.":
    "One list. The whole class. Every change kept on record.",
  "Dane zostały zmienione w innej karcie. Twoje niezapisane zmiany są zachowane.":
    "This list has been changed elsewhere. Your unsaved changes are still here.",
  "Wczytaj aktualną listę": "Load the latest list",
  "To lista z innej lekcji. Teraz trwa:": "This list belongs to another lesson. On now:",
  "Wybierz lekcję": "Choose a lesson",
  // The keys are the first letters of the English choices. Two begin with E: "Excused", "Exempt".
  "Klawisze O, N, S, U i Z ustawiają obecność, a Enter przechodzi do następnego pola.":
    "Press P, A, L or E to mark a pupil (E again for Exempt), and Enter to go to the next field.",
  "Spóźnienie (min)": "Minutes late",
  min: "min",
  "Obecność: {p0}": "Attendance: {p0}",
  "Minuty: {p0}": "Minutes late: {p0}",
  "Opis zapisu": "Note for the record",
  "opis zapisu": "note for the record",
  "Zapisz obecność": "Save the register",
  "Obecność całej klasy zapisana.": "The whole class’s register has been saved.",
  "Brak uczniów na liście": "No pupils on this list",
  "Wybierz lekcję klasy z przypisanymi uczniami.": "Choose a lesson of a class that has pupils.",
};
