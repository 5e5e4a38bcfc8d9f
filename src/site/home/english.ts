export const english: Record<string, string> = {
  // Example to walk through
  "Perspektywa przykładu": "Whose example",
  "PRZYKŁADOWY SCENARIUSZ": "AN EXAMPLE",
  "Kliknij kolejne kroki, żeby poznać przebieg pracy.": "Go through the steps to see how it works.",
  "PRZYKŁAD · {p0}/{p1}": "EXAMPLE · {p0}/{p1}",
  Wstecz: "Back",
  "Kolejny krok": "Next step",
  "Zacznij od nowa": "Start again",
  "To interaktywna ilustracja z przygotowaną treścią. Nie uruchamia modelu AI i nie zapisuje danych szkoły.":
    "This is an interactive illustration with prepared content. It runs no AI model and saves no school data.",

  "Od rozdziału do materiału": "From a chapter to your material",
  "Opisz potrzeby": "Say what you need",
  "Klasa 4 · matematyka · ułamki zwykłe": "Class 4 · maths · fractions",
  "„Potrzebuję karty pracy, quizu i pracy domowej. Na początek dodaj jeden prostszy przykład.”":
    "“I need a worksheet, a quiz and homework. Add a simpler example to begin with.”",
  "Wybierz szkic": "Choose a draft",
  "Karta pracy · wersja do sprawdzenia": "Worksheet · to be checked",
  "1. Pokoloruj trzy czwarte prostokąta z ośmiu pól.":
    "1. Colour three quarters of a rectangle with eight squares.",
  "2. Jaka część koła jest zamalowana?": "2. How much of the circle is filled?",
  "3. Co jest większe: jedna trzecia czy jedna czwarta?":
    "3. Which is larger: a third or a quarter?",
  "Sprawdź i popraw": "Check and improve",
  "Twoja decyzja przed publikacją": "You decide before it is published",
  "Uzupełnij polecenie, sprawdź klucz odpowiedzi i poziom trudności. Na koniec zapisz poprawki.":
    "Complete the instructions, check the answers and the level. Then save your changes.",
  "Udostępnij klasie": "Share it with the class",
  "Materiał zatwierdzony przez nauczyciela": "Approved by the teacher",
  "W aplikacji wybierasz klasę i termin. Uczeń dostaje zadanie, a Ty możesz sprawdzić jego odpowiedź.":
    "In the app you choose the class and the date. Pupils get the task, and you can check their answers.",

  "Do odpowiedzi krok po kroku": "Step by step to the answer",
  "Zadaj pytanie": "Ask",
  "Jak obliczyć 24 × 6?": "How do I work out 24 × 6?",
  "„Nie wiem, od czego zacząć.”": "“I don’t know where to start.”",
  Zauważ: "Notice",
  "Co wiesz o liczbie 24?": "What do you know about 24?",
  "Spróbuj rozłożyć ją na dziesiątki i jedności. Ile czego wychodzi?":
    "Try splitting it into tens and ones. How many of each are there?",
  Spróbuj: "Try",
  "Policz każdą część osobno": "Work out each part",
  "Zacznij od 20 × 6. Potem zastanów się, ile to 4 × 6.":
    "Begin with 20 × 6. Then think about 4 × 6.",
  Wyjaśnij: "Explain",
  "Teraz połącz swój pomysł": "Now put your idea together",
  "Dodaj obie części i powiedz własnymi słowami, dlaczego ten sposób działa.":
    "Add both parts and say in your own words why this works.",

  "Zmiana w planie z kontrolą": "A timetable change, checked",
  "Wybierz zajęcia": "Choose the lesson",
  "Matematyka · klasa 4A · poniedziałek": "Maths · class 4A · Monday",
  "Nauczycielka zgłosiła nieobecność. Otwórz jej lekcję w planie tygodnia.":
    "A teacher has said that she will be away. Open her lesson in the weekly timetable.",
  "Ustal zastępstwo": "Arrange cover",
  "Uprawniony nauczyciel i dostępna sala": "The right teacher and a free room",
  "Na liście są osoby przypisane do klasy. System sprawdza, czy mają wtedy wolne i czy sala nie jest zajęta.":
    "The list holds the teachers of this class. The system checks that they are free then, and the room too.",
  "Sprawdź zmianę": "Check the change",
  "Plan i frekwencja pozostają spójne": "Timetable and attendance still agree",
  "Jeśli lekcje się nakładają, najpierw wybierz inną osobę lub salę. Zmiany z kolizją nie da się zapisać.":
    "If lessons overlap, choose another person or room first. A change that clashes can’t be saved.",
  "Zapisz decyzję": "Save decision",
  "Właściwe dane dla właściwych osób": "The right information for the right people",
  "Zmieniona lekcja jest już w planie. Zastępujący nauczyciel otwiera na niej listę obecności.":
    "The changed lesson is in the timetable. The covering teacher takes the register there.",
};
