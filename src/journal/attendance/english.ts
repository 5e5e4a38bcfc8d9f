export const english: Record<string, string> = {
  "Sprawdź obecność": "Take the register",
  "Jedna lista. Cała klasa. Każda zmiana zapisana w historii.":
    "One list. The whole class. Every change kept in the history.",
  "Dane zostały zmienione w innej karcie. Twoje niezapisane zmiany są zachowane.":
    "The data has been changed in another tab. Your unsaved changes are still here.",
  "Wczytaj aktualną listę": "Load the current list",
  "Wybierz lekcję": "Choose a lesson",
  // The first letters of the English choices.
  "Klawisze O, N, S, U i Z ustawiają obecność, a Enter przechodzi do następnego pola.":
    "Keys P, A, L, E and R mark a pupil, and Enter moves to the next field.",
  "Spóźnienie (min)": "Late by (min)",
  min: "min",
  "Obecność: {p0}": "Attendance: {p0}",
  "Minuty: {p0}": "Minutes late: {p0}",
  "Opis zapisu": "Note for the history",
  "opis zapisu": "note for the history",
  "Zapisz obecność": "Save the register",
  "Obecność całej klasy zapisana.": "The register of the whole class has been saved.",
  "Brak uczniów na liście": "No pupils on the list",
  "Wybierz lekcję klasy z przypisanymi uczniami.":
    "Choose a lesson of a class that has pupils assigned to it.",
};
