/**
 * Maps Polish interface text to English, with the whole Polish sentence as the key. A lookup
 * succeeds only on an exact match, including dashes, the ellipsis and the final full stop, so
 * rewording a title or intro in featureCards.ts means changing its key here too. For example, the
 * card title "Dziennik i oceny" yields "Lesson log and grades". Because of the Record<string,
 * string> type, a misspelt key still compiles, and at run time an unknown one yields undefined.
 * Values need not be literal: the search hint offers different example words in English.
 */
export const english: Record<string, string> = {
  // Around the catalogue
  Funkcje: "Features",
  "KATALOG MOŻLIWOŚCI": "ALL FEATURES",
  "Twój szkolny dzień.": "Your school day.",
  "Połączony w całość.": "Joined up.",
  "Sprawdź, co robi każda funkcja i kiedy możesz z niej korzystać.":
    "See what each feature does and when you can use it.",
  "Szukaj funkcji": "Search features",
  "np. sprawdzian, oceny, głos…": "e.g. online, AI, quiz…",
  "funkcji pasuje do wyboru": "matching your choice",
  "Lista funkcji": "List of features",
  "Nie znaleziono funkcji. Zmień hasło lub wybierz wszystkie obszary.":
    "No features found. Change your search or choose all areas.",

  // A feature
  "Jak z tego korzystasz?": "How do you use it?",
  "Jasne zasady": "Clear rules",
  "Dostępność funkcji": "Availability",
  "Zobacz podczas prezentacji": "See it in a demo",
  "Poznaj swoją perspektywę": "See it from your side",

  // Areas
  Nauczanie: "Teaching",
  Organizacja: "Organisation",
  Społeczność: "Community",
  "Nauka ucznia": "Learning",
  Współpraca: "Working together",
  Dostęp: "Access",

  // Cards
  "Rozkład materiału połączony z lekcją": "Schemes of work linked to lessons",
  "Rozkład z gotowych tematów. Każdy prowadzi prosto do materiałów na lekcję.":
    "A scheme built from ready-made topics, each leading to its lesson materials.",
  "Zamknięcie roku i dokumenty": "End of year and documents",
  "Od opublikowanej klasyfikacji po archiwum roku, krok po kroku.":
    "From published final grades to the year’s archive, step by step.",
  "Sieci szkół i organ prowadzący": "School networks and authorities",
  "Wspólny obraz wielu szkół w liczbach zbiorczych, za zgodą każdej z nich.":
    "Many schools in one picture: totals only, and only with each school’s consent.",
  "Pakiety, płatności i faktury": "Plans, payments and invoices",
  "Pakiet opłacisz online, a ponowiona próba nie utworzy drugiego zamówienia.":
    "Pay for a plan online. Trying again never creates a second order.",
  "Konsultacje rodzic–nauczyciel": "Parent–teacher meetings",
  "Rodzic wybiera wolny termin i zapisuje go w kalendarzu. Bez telefonów.":
    "Parents pick a free slot and save it to their calendar. No phone calls.",
  "Wycieczki i decyzje opiekunów": "Trips and parents’ decisions",
  "Zgoda dotyczy planu, który przeczytał rodzic. Nowy plan to nowe pytanie.":
    "Parents agree to the plan they have read. If it changes, they are asked again.",
  "Pracownia AI nauczyciela": "AI studio for teachers",
  "Opisz dział i klasę. Dostaniesz szkic, który sprawdzisz i poprawisz.":
    "Describe the unit and the class. You get a draft to check and improve.",
  "Gotowe zestawy i własny bank pytań": "Ready-made tests and your own question bank",
  "Zestawy z kluczem i punktacją, w wersjach A i B, obok Twoich własnych pytań.":
    "Tests with answers and marks, in versions A and B, beside your own questions.",
  "Sprawdzian, który pilnuje czasu i odpowiedzi. Ocenę wybiera nauczyciel.":
    "A test that keeps the time and the answers. The teacher chooses the grade.",
  "Zadania i informacja zwrotna": "Assignments and feedback",
  "Termin, praca ucznia i komentarz nauczyciela zostają przy zadaniu.":
    "The deadline, the pupil’s work and the teacher’s comment stay together.",
  "Dziennik i oceny": "Lesson log and grades",
  "Temat lekcji zapisany od razu, a oceny całej klasy w jednej tabeli.":
    "Lesson topics noted on the spot, and a whole class’s grades in one table.",
  "Plan lekcji i zastępstwa": "Timetable and cover",
  "Lekcje na całe tygodnie naprzód. Kolizje widać przed zapisaniem.":
    "Lessons planned weeks ahead, with clashes shown before you save.",
  "Frekwencja i usprawiedliwienia": "Attendance and absence notes",
  "Cała klasa na jednej liście. Usprawiedliwienie rodzic wysyła z telefonu.":
    "The whole class on one list, and absence notes from a parent’s phone.",
  "AI Tutor — zrozum, potem rozwiąż": "AI Tutor — understand first, then solve",
  "Zamiast wyniku uczeń dostaje pytanie, które prowadzi o krok dalej.":
    "Instead of the answer, pupils get a question that takes them one step on.",
  "Codzienna ścieżka nauki": "Daily learning",
  "Kilka minut liczenia dziennie, na trzech poziomach i ze wskazówkami.":
    "A few minutes of arithmetic a day, on three levels and with hints.",
  "VeltaQuest — misje i odkrycia": "VeltaQuest — missions and discoveries",
  "Mapa krain, w których każda misja jest zadaniem do przemyślenia.":
    "A map of lands where every mission is a problem worth thinking about.",
  "DazirOdur — bezpieczne decyzje": "DazirOdur — safe choices",
  "Krótkie historie z sieci. Dziecko wybiera i widzi, co z tego wynika.":
    "Short stories from online life. Children choose and see what comes of it.",
  "Komunikacja szkoła–dom": "School and home in touch",
  "Wiadomości i ogłoszenia w jednym miejscu. Widać, co już przeczytano.":
    "Messages and announcements in one place, and you can see what has been read.",
  "Tablica, quizy i projekty": "Whiteboard, quizzes and projects",
  "Materiał na dużym ekranie, quiz dla każdego i projekt całej klasy.":
    "Slides on the big screen, a quiz for everyone and a project for the class.",
  "Raporty i obraz postępów": "Reports and progress",
  "Oceny, obecność i samodzielna nauka w jednym obrazie, bez rankingu uczniów.":
    "Grades, attendance and independent practice in one picture, without ranking pupils.",
  "Aplikacja i polecenia głosowe": "The app and voice commands",
  "Powiedz lub napisz, co otworzyć. Najpierw zobaczysz, co się stanie.":
    "Say or type what to open. You see what will happen before it does.",
  "Role, zgody i polityka AI": "Roles, consents and AI policy",
  "Każdy widzi tylko to, do czego ma prawo. Zasady AI ustala szkoła.":
    "People see only what they are allowed to see. The school sets the rules for AI.",
  "Wdrożenie i przenoszenie danych": "Getting started and moving data",
  "Listę uczniów sprawdzisz wiersz po wierszu, zanim cokolwiek zapiszesz.":
    "Check the list of pupils line by line before anything is saved.",
  "Dziesięć minut wspólnej nauki": "Ten minutes of learning together",
  "Pomysł na wspólną zabawę bez ekranu, dobrany do tego, co dziecko ćwiczy.":
    "An idea for time together without a screen, matched to what your child practises.",
};
