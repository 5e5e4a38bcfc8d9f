export const english: Record<string, string> = {
  Anuluj: "Cancel",
  "Zapisuję…": "Saving…",
  "Ponów tę samą operację": "Try again",
  "Sprawdź zaznaczone pola formularza.": "Please check the marked fields.",
  "Sprawdź pole: {p0}.": "Please check: {p0}.",
  "Uzupełnij to pole.": "Fill in this field.",
  "Zaznacz to pole.": "Tick this box.",
  "Sprawdź adres e-mail.": "Check the e-mail address.",
  "Sprawdź adres strony.": "Check the web address.",
  "Liczba znaków: co najmniej {p0}.": "Write at least {p0} characters.",
  "Najmniejsza możliwa wartość to {p0}.": "The lowest possible value is {p0}.",
  "Największa możliwa wartość to {p0}.": "The highest possible value is {p0}.",
  "Sprawdź to pole.": "Check this field.",
  "Nie udało się tego wysłać. Treść czeka tam, gdzie ją wpisano.":
    "This could not be sent. What you wrote is waiting where you wrote it.",
};
