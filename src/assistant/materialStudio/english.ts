export const english: Record<string, string> = {
  "Co przygotujemy?": "What shall we prepare?",
  "Ty określasz kierunek. Velta proponuje treść.":
    "You set the direction. Velta suggests the content.",
  "Rodzaj materiału": "Type of material",
  "Jaki rozdział lub temat teraz omawiacie?": "Which chapter or topic are you working on?",
  "Np. klasa 4, ułamki zwykłe. Umiemy już skracać ułamki i porównywać je przy wspólnym mianowniku. Przygotuj kartkówkę z 8 zadań na 15 minut.":
    "For example: class 4, fractions. We can already simplify fractions and compare them with a common denominator. Prepare a 15-minute short test with 8 questions.",
  "{p0} · poziom {p1}": "{p0} · level {p1}",
  "Czas (minuty)": "Time (minutes)",
  "Liczba zadań": "Number of tasks",
  "Cele i umiejętności": "Aims and skills",
  "Co uczeń powinien zrozumieć lub potrafić po zajęciach?":
    "What should pupils understand or be able to do afterwards?",
  "Dopasowanie i źródła": "Adjustments and sources",
  "Potrzeby grupy": "Needs of the group",
  "Np. krótsze polecenia, większe odstępy, jedna instrukcja na raz. Nie wpisuj diagnoz ani danych osobowych uczniów.":
    "For example: shorter instructions, wider spacing, one instruction at a time. Don’t enter pupils’ diagnoses or personal details.",
  "Źródła z Twojej biblioteki (maksymalnie 5)": "Sources from your library (5 at most)",
  "Dodaj materiały w bibliotece lub dokumentach szkoły.":
    "Add materials to the library or to the school’s documents.",
  "Przygotuj propozycję z AI": "Prepare a draft with AI",
  "Velta przygotowuje materiał…": "Velta is preparing the material…",
  "Wynik trafia do biblioteki jako nieopublikowany materiał.":
    "The result goes to the library as unpublished material.",
  "Materiał zapisany do przeglądu.": "The material has been saved for you to review.",

  // Before a proposal
  "WIĘCEJ MIEJSCA NA TWÓJ POMYSŁ": "MORE ROOM FOR YOUR IDEA",
  "Dobry materiał": "Good material",
  "zaczyna się od Ciebie.": "begins with you.",
  "Opisz temat tak, jak opowiadasz o nim drugiemu nauczycielowi. Im więcej kontekstu, tym trafniejsza propozycja.":
    "Describe the topic as you would to another teacher. The more context you give, the better the draft fits.",
  "Ty decydujesz na każdym etapie": "You decide at every step",
  "Opisz temat": "Describe the topic",
  "Rozdział, cele, poziom i czas.": "Chapter, aims, level and time.",
  "Sprawdź propozycję": "Check the draft",
  "Edytuj zadania, klucz i punktację.": "Edit the tasks, the key and the marks.",
  "Zatwierdź materiał": "Approve the material",
  "Świadomie wybierz gotową wersję.": "Choose the final version yourself.",
  Udostępnij: "Share it",
  "PDF, tablica, quiz lub zadanie.": "PDF, whiteboard, quiz or homework.",

  // The proposal
  "Klucz odpowiedzi · tylko nauczyciel": "Answer key · teachers only",
  "Kryteria i wskazówki": "Criteria and notes",
  "Sprawdź, edytuj i zatwierdź": "Check, edit and approve",
};
