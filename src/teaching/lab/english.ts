export const english: Record<string, string> = {
  "Pracownia materiałów jest przeznaczona dla nauczycieli.": "The lesson workshop is for teachers.",
  "OD POMYSŁU DO TWOJEJ LEKCJI": "FROM AN IDEA TO YOUR LESSON",
  "Twórz samodzielnie lub przekaż wybrany kierunek do studia AI.":
    "Write it yourself, or hand your idea to the AI studio.",
  "Moja biblioteka": "My library",

  Kroki: "Steps",
  "Wybierz format": "Choose a format",
  "Dodaj swój pomysł": "Add your idea",
  "Sprawdź i zapisz": "Check and save",

  // Formats
  Wybrano: "Chosen",
  "Lekcja pełna odkryć": "A lesson full of discoveries",
  "Cele, aktywność, ćwiczenie i refleksja.": "Aims, an activity, practice and a look back.",
  "Czytelne polecenia i miejsce na własny sposób.":
    "Clear tasks, and room for pupils’ own ways of solving them.",
  "Kartkówka z pomysłem": "A short test with a twist",
  "Krótkie zadania i kryteria ustalone przez Ciebie.": "Short tasks, marked by your own criteria.",
  "Zadanie domowe": "Homework",
  "Cel, czas i wskazówka pomagająca zacząć.": "An aim, a time and a hint to begin with.",
  "Opowieść na tablicę": "A story for the whiteboard",
  "Zbuduj prezentację z pytaniami dla klasy.": "Build a presentation with questions for the class.",
  "Uczymy się bez ekranu": "Learning without a screen",
  "Doświadczenie, współpraca i refleksja.": "An experiment, teamwork and a look back.",
  "Szablon porządkuje materiał. Treść i decyzje należą do Ciebie.":
    "The format only gives your material a structure. What it says is up to you.",
  "Dalej: mój pomysł": "Next: my idea",

  // Their parts
  "Cel lekcji i kryteria sukcesu": "Aim of the lesson and success criteria",
  "Pytanie na początek": "A question to begin with",
  "Odkrywamy na przykładzie": "Discovering with an example",
  "Ćwiczymy samodzielnie": "Practising on our own",
  "Aktywność bez ekranu": "An activity without a screen",
  "Sprawdzamy zrozumienie": "Checking what we understand",
  "Przeczytaj i zastanów się": "Read and think",
  "Pierwsza próba": "First try",
  "Pokaż swój sposób": "Show your way",
  "Sprawdź na innym przykładzie": "Check it with another example",
  "Co było dla Ciebie najważniejsze?": "What mattered most to you?",
  "Instrukcja dla ucznia": "Instructions for pupils",
  "Zadanie 1 · rozumienie": "Task 1 · understanding",
  "Zadanie 2 · zastosowanie": "Task 2 · using it",
  "Zadanie 3 · wyjaśnij swój sposób": "Task 3 · explain your way",
  "Co ćwiczymy?": "What do we practise?",
  "Twoje zadanie": "Your task",
  "Od czego możesz zacząć?": "Where could you begin?",
  "Jak sprawdzisz swoją pracę?": "How will you check your work?",
  "Slajd 1 · zaciekawienie": "Slide 1 · something curious",
  "Slajd 2 · wyjaśnienie": "Slide 2 · explanation",
  "Slajd 3 · wspólny przykład": "Slide 3 · an example for all",
  "Slajd 4 · spróbuj sam": "Slide 4 · try it yourself",
  "Slajd 5 · podsumowanie": "Slide 5 · summary",
  "Przygotuj materiały": "Get your things ready",
  "Zadanie w parze lub grupie": "A task for a pair or a group",
  "Obserwuj i porównuj": "Watch and compare",
  "Podziel się odkryciem": "Share what you found",

  // The idea
  "Tytuł materiału": "Title of the material",
  "Np. Ułamki w codziennym życiu": "For example: Fractions in everyday life",
  "Wpisz własne polecenie, pytanie lub opis aktywności…":
    "Write your own task, question or activity…",
  "Klucz i wskazówki · tylko nauczyciel": "Answers and hints · teachers only",
  "Uzupełnij tytuł, klasę i wszystkie części.": "Fill in the title, the class and every part.",
  "Sprawdź materiał": "Check the material",

  // The check
  "PODGLĄD TREŚCI UCZNIA": "WHAT PUPILS WILL SEE",
  "Materiał nie zostanie opublikowany. Klucz pozostaje dostępny wyłącznie nauczycielowi.":
    "Nothing is published. The answers stay with the teacher.",
  "Wróć do edycji": "Back to editing",
  "Zapisz szkic": "Save draft",
  "Zapisano prywatny szkic w bibliotece.": "A private draft has been saved in your library.",

  // The assistant
  "Pomysł jest Twój.": "The idea is yours.",
  "Możesz poprosić o wsparcie.": "You can ask for support.",
  "AI może przygotować propozycję na podstawie wybranego formatu i tematu. Zawsze sprawdzasz wynik przed publikacją.":
    "AI can prepare a draft from your format and topic. You always check it before it is published.",
  "Otwórz ten pomysł w AI": "Open this idea in AI",
  "Generowanie uruchomisz w kolejnym formularzu.": "You start it in the next form.",
  "Generowanie będzie dostępne po skonfigurowaniu klucza AI.":
    "This will be available once an AI key has been set up.",
  "Ty prowadzisz lekcję": "You lead the lesson",
  "Wybór formatu i zapis szkicu działają bez klucza AI. Żadna ocena ani publikacja nie jest automatyczna.":
    "Formats and drafts work without an AI key. Nothing is graded or published automatically.",
};
