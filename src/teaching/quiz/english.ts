export const english: Record<string, string> = {
  "Sprawdź, co już rozumiesz. Wynik to wskazówka do dalszej nauki.":
    "Check what you already understand. The result shows you what to learn next.",
  "Wybierz odpowiedź.": "Choose an answer.",
  "Oddaj quiz": "Hand in the quiz",
  "Oddaję…": "Handing in…",
  "Zapisano Twoją pracę": "Your work has been saved",
  " / {p0} punktów": " out of {p0}",
  "Porozmawiaj z nauczycielem o zadaniach, które sprawiły Ci trudność.":
    "Talk to your teacher about the questions that you found difficult.",
  "Wróć do materiałów": "Back to materials",
};
