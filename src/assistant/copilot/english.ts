export const english: Record<string, string> = {
  "Ktoś w międzyczasie zmienił lub usunął ten szkic w bibliotece. Twój tekst jest tu bezpieczny. Możesz zapisać go jako kopię.":
    "Someone has changed or removed this draft in the library in the meantime. Your text is safe here. You can save it as a copy.",
  "Zapisz jako kopię": "Save as a copy",
  "Asystent jest wyłączony. Możesz przygotować materiał samodzielnie.":
    "The assistant is switched off. You can write the material yourself.",
  "Propozycja jest niekompletna. Zmniejsz liczbę zadań i spróbuj ponownie.":
    "The draft is incomplete. Ask for fewer tasks and try again.",
  "Przygotowywanie zostało przerwane. Twój wcześniejszy szkic pozostał bez zmian.":
    "Preparation was stopped. Your earlier draft is unchanged.",

  // The brief
  "ASYSTENT NAUCZYCIELA": "TEACHER’S ASSISTANT",
  "Twój temat.": "Your topic.",
  "Pierwsza propozycja od Velty.": "A first draft from Velta.",
  "Wskaż dział i zakres. Potem popraw treść, sprawdź zadania i zapisz własny materiał.":
    "Say what it is about. Then edit the text, check the tasks and save your own material.",
  "Tryb przygotowania": "How to prepare it",
  "Kompletny pakiet materiału": "Complete package",
  "Konsultacja z Tavenor": "Ask Tavenor",
  Format: "Format",
  "Rozdział, temat i Twoje wskazówki": "Chapter, topic and your notes",
  "Np. ułamki zwykłe: porównywanie i skracanie. Uwzględnij dwa zadania z życia codziennego.":
    "For example: fractions, comparing and simplifying. Include two tasks from everyday life.",
  "Klasa materiału": "Class for the material",
  "Liczba zadań / etapów": "Tasks / stages",
  "Czas w minutach": "Minutes",
  "Cele i zakres umiejętności": "Aims and skills",
  "Co uczniowie mają umieć po lekcji?": "What should pupils be able to do after the lesson?",
  "Dostosowania i sposób prowadzenia": "Adjustments and teaching style",
  "Np. krótkie polecenia, większa czcionka, ćwiczenie offline; bez danych konkretnych dzieci.":
    "For example: short instructions, larger print, an offline exercise; nothing about individual children.",
  "Dostawca:": "Provider:",
  "Pakiet obejmuje arkusz, klucz, punktację i wskazówki.":
    "The package has a worksheet, an answer key, a mark scheme and teaching notes.",
  "Kompletne generowanie oczekuje na dostępnego dostawcę materiałów. Administrator konfiguruje połączenie w ustawieniach AI.":
    "Complete packages are waiting for an available provider. An administrator sets up the connection in the AI settings.",
  "Nie wpisuj nazwisk, ocen ani diagnoz uczniów. Wysyłasz temat i poziom klasy.":
    "Don’t enter pupils’ names, grades or diagnoses. Only the topic and the class level are sent.",
  "Przygotuj z Tavenor": "Prepare with Tavenor",
  "Przygotuj kompletny pakiet": "Prepare a complete package",
  "Sprawdź dostępność AI": "Check whether AI is available",
  "Wybierz gotowy zestaw bez AI": "Choose a ready-made test without AI",
  "AI nigdy nie udostępnia tego materiału uczniom. Edytor działa także bez AI.":
    "AI never shares this with pupils. The editor works without AI too.",

  // The editor
  "TWOJA PRACOWNIA": "YOUR WORKSHOP",
  "Sprawdź. Dopasuj. Zapisz.": "Check. Adapt. Save.",
  "Propozycja lokalnego asystenta AI": "Draft by the local AI assistant",
  "Pomocna propozycja": "Helpful draft",
  "Propozycja do poprawy": "Draft needs work",
  "+ Pomocna": "+ Helpful",
  "Arkusz ucznia · bez rozwiązań": "Pupils’ sheet · without solutions",
  "Tutaj pojawi się propozycja. Możesz również napisać cały materiał samodzielnie.":
    "The draft will appear here. You can also write everything yourself.",
  "Klucz odpowiedzi · wyłącznie dla nauczyciela": "Answer key · teachers only",
  "Klucz odpowiedzi": "Answer key",
  "Sprawdź rozwiązania i punktację. Możesz je poprawić lub uzupełnić. Usuń odpowiedzi z arkusza ucznia, jeśli AI je tam umieściło.":
    "Check the solutions and marks. You can correct or complete them. Remove any answers that AI has put on the pupils’ sheet.",
  "Punktacja i kryteria · tylko nauczyciel": "Marks and criteria · teachers only",
  "Kryteria oceniania": "Marking criteria",
  "Wskazówki do prowadzenia lekcji": "Teaching notes",
  "pytań interaktywnych. Edycja opcji i kluczy będzie dostępna w bibliotece.":
    "interactive questions. You can edit their options and answers in the library.",
  "Propozycja jest już zachowana jako prywatny szkic AI. Uczniowie nie mają do niej dostępu. Po sprawdzeniu zapisz poprawki i przejdź do publikacji w bibliotece.":
    "This is already kept as a private AI draft. Pupils can’t see it. Once you’ve checked it, save your changes and publish it from the library.",
  "Utwórz kopię dla innej klasy": "Make a copy for another class",
  "Sprawdziłem poprawność, dopasowanie do klasy i brak odpowiedzi w arkuszu ucznia.":
    "I have checked that it is correct, suits the class and doesn’t show answers on the pupils’ sheet.",
  "Zapisz prywatny szkic": "Save private draft",
  "Udostępnienie, PDF i tablica są dostępne z biblioteki po Twoim zatwierdzeniu.":
    "Sharing, PDF and the whiteboard are in the library once you’ve approved it.",
  "Zapisano prywatny szkic.": "A private draft has been saved.",
  "Dziękujemy za ocenę odpowiedzi.": "Thank you for rating the answer.",
};
