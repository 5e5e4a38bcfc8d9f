/**
 * Maps the assistant's Polish texts for the user to their English versions. The key is the whole
 * Polish text, so it must equal the text in the code to the last full stop: rewording a message
 * there without changing the key here leaves that message without a translation, and the type, a
 * plain record of strings, doesn't reveal it. The {p0} marks a value that the code inserts. With a
 * note limit of 500 the finished text says "najwyżej 500 znaków", so a plain lookup of that text
 * doesn't find the entry with {p0}. A translation must keep the mark for the number to have a
 * place.
 */
export const english: Record<string, string> = {
  "Asystent jest teraz zajęty, spróbuj za chwilę.":
    "The assistant is busy right now. Please try again in a moment.",
  "Asystent jest chwilowo niedostępny.": "The assistant is unavailable at the moment.",
  "Wykorzystano limit asystenta.": "The assistant’s limit has been used up.",
  "Asystent nie odpowiedział na czas. Spróbuj ponownie.":
    "The assistant didn’t answer in time. Please try again.",
  "Zaloguj się, aby korzystać z asystenta.": "Sign in to use the assistant.",
  "Brak dostępu do asystenta z tej strony.": "The assistant can’t be used from this page.",
  "Zbyt wiele zapytań. Odczekaj chwilę i spróbuj ponownie.":
    "Too many questions at once. Wait a moment and try again.",
  "Nie udało się przetworzyć wiadomości. Sprawdź jej treść i spróbuj ponownie.":
    "Your message couldn’t be processed. Check it and try again.",
  "Przesłane dane są zbyt duże.": "What you sent is too large.",
  "Funkcje głosowe są wyłączone w tej aplikacji.": "Voice is switched off in this application.",
  "Brak połączenia z asystentem. Sprawdź internet i spróbuj ponownie.":
    "The assistant can’t be reached. Check your internet connection and try again.",
  "Połączenie z asystentem zostało przerwane.": "The connection to the assistant was lost.",
  "Przerwano.": "Stopped.",
  "Asystent AI jest wyłączony w tej aplikacji.":
    "The AI assistant is switched off in this application.",
  "Dziękujemy za opinię.": "Thank you for your feedback.",
  "Zgłoszenie wysłane. Dziękujemy!": "Your report has been sent. Thank you!",
  "Aby wysłać zgłoszenie, zaznacz zgodę na przekazanie pytania i odpowiedzi administratorowi.":
    "To send the report, agree to share the question and the answer with the administrator.",
  "Oceny odpowiedzi są wyłączone w tej aplikacji.":
    "Rating answers is switched off in this application.",
  "Zgłoszenia problemów są wyłączone w tej aplikacji.":
    "Reporting problems is switched off in this application.",
  "Tej odpowiedzi nie można już ocenić ani zgłosić.":
    "This answer can no longer be rated or reported.",
  "Nie udało się zapisać opinii. Sprawdź dane i spróbuj ponownie.":
    "Your feedback couldn’t be saved. Check it and try again.",
  "Wystąpił błąd asystenta. Spróbuj ponownie.":
    "The assistant ran into an error. Please try again.",
  "Nieprawidłowy identyfikator odpowiedzi.": "The answer’s identifier is not valid.",
  "Nieprawidłowe zapytanie.": "The request is not valid.",
  "Ocena musi mieć wartość 1 albo -1.": "A rating must be 1 or -1.",
  "Nieprawidłowy rodzaj zgłoszenia.": "The kind of report is not valid.",
  "Opis może mieć najwyżej {p0} znaków.": "The description can have {p0} characters at most.",
  "Odpowiedź wygenerowana w chmurze": "This answer was generated in the cloud",
  "Odpowiedź wygenerowana w chmurze (OpenAI)": "This answer was generated in the cloud (OpenAI)",
  "Odpowiedź wygenerowana w chmurze (Claude)": "This answer was generated in the cloud (Claude)",
};
