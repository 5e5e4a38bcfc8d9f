export const english: Record<string, string> = {
  "Nieobecność, wniosek rodzica i decyzja wychowawcy — w jednym miejscu.":
    "The absence, the parent’s note and the form tutor’s decision in one place.",
  "Nie znaleziono nieobecności z dnia {p0}. Wybierz nieobecność z listy.":
    "No absence found for {p0}. Choose one from the list.",
  "Wniosek o usprawiedliwienie z dnia {p0} już czeka na decyzję.":
    "The absence note for {p0} is already waiting for a decision.",

  "Nieusprawiedliwione nieobecności": "Unexcused absences",
  "i jeszcze {p0} {p1} tego dnia": "and {p0} more {p1} that day",
  lekcja: "lesson",
  lekcje: "lessons",
  lekcji: "lessons",
  "Złóż wniosek": "Send a note",
  "Brak nieusprawiedliwionych wpisów": "No unexcused absences",
  "Lista uwzględnia aktualną frekwencję w Twoim zakresie dostępu.":
    "Based on the attendance that you can see.",
  "Strony nieobecności": "Pages of absences",

  "Wnioski i decyzje": "Notes and decisions",
  "Rozpatrz wniosek": "Decide",
  "Brak wniosków": "No notes",
  "Wybierz nieobecność obok, aby przygotować wniosek.":
    "Choose an absence from the list to write a note.",
  "Strony wniosków": "Pages of notes",

  "Wniosek o usprawiedliwienie": "Absence note",
  Uzasadnienie: "Reason",
  "Wyślij wniosek": "Send the note",
  "Wniosek przekazany do rozpatrzenia.": "The note has been sent to the school.",

  "Decyzja wychowawcy": "Form tutor’s decision",
  "Przyjmij usprawiedliwienie": "Excuse the absence",
  "Odrzuć wniosek": "Turn the note down",
  "Informacja dla rodzica": "Message to the parent",
  "Przyjęcie zmieni wyłącznie wpisy „Nieobecny” tego ucznia w tej klasie i wskazanym zakresie dat. Pozostałe wpisy frekwencji pozostaną bez zmian.":
    "Excusing changes only this pupil’s “Absent” entries in this class and between these dates. All other attendance stays as it is.",
  "Zatwierdź decyzję": "Confirm the decision",
  "Decyzja zapisana.": "Decision saved.",
  "Decyzja zapisana. Frekwencja została zaktualizowana.":
    "Decision saved. The attendance has been updated.",
};
