/**
 * Maps Polish texts of the home page and its interactive example to English ones. The whole Polish
 * text is the key, so rewording it in a component means changing the key here too. Texts are keyed
 * as they are displayed: the teacher's three exercises have separate entries, because DemoScenario
 * splits them into paragraphs, while a sentence that is wrapped in the JSX is one key with single
 * spaces. {p0} and {p1} stand where DemoScenario inserts the step's number and the number of
 * steps, as in 1/4, so a translation must keep both.
 */
export const english: Record<string, string> = {
  // Example to walk through
  "Perspektywa przykładu": "Example for",
  "PRZYKŁADOWY SCENARIUSZ": "AN EXAMPLE",
  "Kliknij kolejne kroki, żeby poznać przebieg pracy.": "Go through the steps to see how it works.",
  "PRZYKŁAD · {p0}/{p1}": "EXAMPLE · {p0}/{p1}",
  Wstecz: "Back",
  "Kolejny krok": "Next step",
  "Zacznij od nowa": "Start again",
  "To interaktywna ilustracja z przygotowaną treścią. Nie uruchamia modelu AI i nie zapisuje danych szkoły.":
    "This is an interactive illustration with prepared content. It doesn’t run an AI model or save school data.",

  "Od rozdziału do materiału": "From a chapter to your own material",
  "Opisz potrzeby": "Say what you need",
  "Klasa 4 · matematyka · ułamki zwykłe": "Class 4 · maths · fractions",
  "„Potrzebuję karty pracy, quizu i pracy domowej. Na początek dodaj jeden prostszy przykład.”":
    "“I need a worksheet, a quiz and homework. Add a simpler example to begin with.”",
  "Wybierz szkic": "Choose a draft",
  "Karta pracy · wersja do sprawdzenia": "Worksheet · to be checked",
  "1. Pokoloruj trzy czwarte prostokąta z ośmiu pól.":
    "1. Colour in three quarters of a rectangle made of eight squares.",
  "2. Jaka część koła jest zamalowana?": "2. What fraction of the circle is shaded?",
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
  "Na liście są osoby przypisane do klasy. Przy zapisie system sprawdza, czy wybrana osoba nie ma wtedy lekcji i czy sala jest wolna.":
    "The list shows the teachers of this class. When you save, the system checks that the one you chose has no lesson then and that the room is free.",
  "Sprawdź zmianę": "Check the change",
  "Plan i frekwencja pozostają spójne": "Timetable and attendance still agree",
  "Jeśli lekcje się nakładają, najpierw wybierz inną osobę lub salę. Zmiany z kolizją nie da się zapisać.":
    "If lessons overlap, choose another person or room first. A change that clashes can’t be saved.",
  "Zapisz decyzję": "Save decision",
  "Właściwe dane dla właściwych osób": "The right information for the right people",
  "Zmieniona lekcja jest już w planie. Zastępujący nauczyciel otwiera na niej listę obecności.":
    "The changed lesson is in the timetable. The cover teacher takes the register there.",
  // Opening
  "Wspólna nauka uczniów z nauczycielką w nowoczesnej przestrzeni edukacyjnej":
    "Pupils learning together with their teacher in a modern classroom",
  "BLISKO · JASNO · RAZEM": "CLOSE · CLEAR · TOGETHER",
  "Szkoła bliżej ucznia.": "School, closer to pupils.",
  "Możliwości bliżej Ciebie.": "Possibilities, closer to you.",
  "Jedno miejsce dla ucznia, rodziny i całej szkoły.":
    "One place for pupils, families and the whole school.",
  "Dziennik, komunikacja, nauka ze wsparciem AI, przygotowanie lekcji i organizacja szkoły na jednej platformie Corvanta.":
    "Gradebook, messages, learning with AI support, lesson preparation and school administration, all on one Corvanta platform.",
  "Poznaj VovazEzozer": "Get to know VovazEzozer",
  "Zobacz, jak to działa": "See how it works",

  // Audiences and features
  "Ta sama szkoła. Różne potrzeby.": "One school. Different needs.",
  "Wybierz swoją rolę i zobacz, co się w niej przyda.":
    "Choose your role and see what there is for you.",
  "CODZIENNOŚĆ LEPIEJ POŁĄCZONA": "EVERYDAY SCHOOL LIFE, BETTER CONNECTED",
  "Od przygotowania lekcji do pierwszego „już rozumiem”.":
    "From planning a lesson to the first “now I get it”.",
  "Osiem funkcji na dobry początek. Pozostałe znajdziesz w katalogu.":
    "Eight features to start with. The rest are in the catalogue.",
  "Wszystkie możliwości": "Everything it can do",
  "PRAWDZIWE EKRANY": "REAL SCREENS",
  "Zobacz system z bliska.": "Take a closer look.",
  "To widoki działającej aplikacji, na komputerze i w telefonie.":
    "This is the app itself, on a computer and on a phone.",

  // AI
  "AI pomaga. Człowiek decyduje.": "AI helps. People decide.",
  "Od pomysłu do gotowego materiału prowadzą cztery kroki. Trzy z nich są Twoje.":
    "Four steps lead from an idea to finished material. Three of them are yours.",
  "Opisujesz cel i kontekst": "You describe the aim and the context",
  "AI przygotowuje szkic": "AI prepares a draft",
  "Sprawdzasz i dostosowujesz": "You check and adapt it",
  "Zatwierdzasz i korzystasz": "You approve and use it",
  "Nauczycielka i uczennica wspólnie rozwiązują zadanie z geometrii":
    "A teacher and a pupil working on a geometry problem together",
  "TECHNOLOGIA BLISKO CZŁOWIEKA": "TECHNOLOGY CLOSE TO PEOPLE",
  "Najlepszy wynik to uczeń, który rozumie i potrafi wytłumaczyć.":
    "The best result is a pupil who understands and can explain.",
  "Tutor pomaga pytaniami i wskazówkami. Nauczyciel sprawdza materiały, a szkoła ustala zasady dostępu do AI. Przygotowany materiał nigdy nie publikuje się sam i nie wystawia ocen.":
    "The tutor helps with questions and hints. Teachers check the materials, and the school sets the rules for AI. Nothing is published or graded automatically.",
  "Poznaj zasady odpowiedzialnego korzystania": "Read the rules of responsible use",

  // Offers and principles
  "Dla całej szkoły. Także dla Ciebie indywidualnie.": "For the whole school. And just for you.",
  "Nauczyciel i rodzina mogą zacząć sami, także wtedy, gdy szkoła nie korzysta z VovazEzozer.":
    "Teachers and families can start on their own, whether or not their school uses VovazEzozer.",
  "Jedna przestrzeń dla kadry, uczniów i rodzin. Moduły i tempo wdrożenia dobieramy do Twojej szkoły.":
    "One space for staff, pupils and families. We match the modules and the pace to your school.",
  "Własne materiały, bank pytań i wsparcie AI w indywidualnym pakiecie.":
    "Your own materials, question bank and AI support in an individual plan.",
  "Ćwiczenia, misje i pomoc w nauce w osobnej przestrzeni rodziny.":
    "Exercises, missions and help with learning in the family’s own space.",
  "Poznaj swoją ścieżkę": "See how to start",
  "Porównaj propozycje pakietów": "Compare the plans",
  "Technologia z zasadami.": "Technology with principles.",
  "Dostęp wynika z roli, publikację zatwierdza człowiek, a reguły ustala szkoła.":
    "Your role decides what you can see, a person approves what is published, and the school sets the rules.",
  "Role i powiązania": "Roles and links",
  "Decyzja nauczyciela": "The teacher’s decision",
  "Polityka szkoły": "The school’s policy",
  "Prywatność rozmowy": "Private conversations",
  "Etapowe wdrożenie": "Step-by-step rollout",
  "Zbudujmy dobry początek dla Twojej szkoły.": "Let’s make a good start for your school.",
};
