export const english: Record<string, string> = {
  "Gotowe zestawy": "Ready-made tests",
  "Moje pytania": "My questions",
  "Wybór biblioteki": "Which library",
  "Warsztat nauczyciela": "Teacher’s workshop",

  // Ready sets
  "VOVAZEZOZER · GOTOWE DO DOPASOWANIA": "VOVAZEZOZER · READY TO MAKE YOUR OWN",
  "Dobra lekcja zaczyna się": "A good lesson begins",
  "od dobrego materiału.": "with good material.",
  "Wybierz gotową kartkówkę lub sprawdzian. Dopasuj do klasy, sprawdź treść i wykorzystaj na papierze, tablicy albo jako zadanie.":
    "Choose a ready-made test, short or long. Adapt it to your class, check it and use it on paper, on the whiteboard or as homework.",
  "Zakres biblioteki": "Size of the library",
  zestawów: "tests",
  tematów: "topics",
  dziedzin: "subjects",
  "Gotowe materiały bez AI": "Ready-made materials, no AI involved",
  "Autorskie zestawy, scenariusze lekcji i adaptacje ZPE z podanym autorstwem. Twój własny temat? Otwórz pracownię AI.":
    "Our own tests, lesson plans and ZPE adaptations with their authors named. Want a different topic? Open the AI studio.",
  "Generuj osobno z AI": "Make one with AI",

  "Filtry biblioteki": "Filters of the library",
  "Szukaj tematu lub umiejętności": "Search for a topic or skill",
  "np. ułamki, Present Simple, algorytmy": "e.g. fractions, Present Simple, algorithms",
  "Moja klasa": "My class",
  "Bez wyboru klasy": "No class chosen",
  "{p0} · poziom {p1}": "{p0} · level {p1}",
  "Wszystkie dziedziny": "All subjects",
  "Poziom klasy": "Class level",
  Trudność: "Difficulty",
  "Wszystkie poziomy": "All levels",
  "Oba rodzaje": "Both kinds",
  Pochodzenie: "Origin",
  "Wszystkie źródła": "All sources",
  "Autorskie VovazEzozer": "Made by VovazEzozer",
  "Adaptacje ZPE · CC BY": "ZPE adaptations · CC BY",
  "Egzamin ósmoklasisty": "Class 8 exam",
  "Wyczyść filtry": "Clear filters",

  "Znajdź zestaw dla swojej klasy": "Find a test for your class",
  "Wyszukuję…": "Searching…",
  wynik: "result",
  wyniki: "results",
  wyników: "results",
  "Nie znaleziono zestawu": "No test found",
  "Zmień filtry lub opisz własny temat w pracowni AI. Biblioteka nie obejmuje wszystkich tematów podstawy programowej.":
    "Change the filters or describe your own topic in the AI studio. The library does not cover the whole core curriculum.",
  "Klasy są wskazówką doboru, a nie certyfikacją zgodności z całą podstawą programową. Kartkówka ma 4–5 pytań wybranego poziomu; sprawdzian ma od 12 do 20 pytań z trzech poziomów, a w zestawach z banku tematów składa się z innych pytań niż kartkówki. Materiały wymagają dopasowania przez nauczyciela.":
    "Classes are a guide, not a promise that the whole core curriculum is covered. A short test has 4–5 questions of one level; a test has 12 to 20 of all three levels. Tests from the topic bank don’t repeat any question from the short tests. Always adapt the material to your class.",
  zadań: "questions",
  "1 zadań": "1 question",
  "Poziom:": "Level:",
  "ZPE · CC BY 3.0": "ZPE · CC BY 3.0",
  "Materiał autorski": "Our own material",
  Podgląd: "Preview",
  "Otwórz zestaw": "Open the test",

  // One of them
  "Widok materiału": "View of the material",
  "Zestaw zadań": "Questions",
  "Scenariusz lekcji": "Lesson plan",
  Wariant: "Variant",
  "Pokaż klucz nauczyciela": "Show the teacher’s key",
  "Pokaż arkusz ucznia": "Show the pupils’ sheet",
  "ARKUSZ UCZNIA": "PUPILS’ SHEET",
  "WYŁĄCZNIE DLA KADRY": "FOR STAFF ONLY",
  "Punktacja i wskazówki": "Marking and hints",
  "Warunki licencji": "Terms of the licence",
  "Materiał autorski Corvanta VovazEzozer.": "Made by Corvanta VovazEzozer.",
  "Klasa, dla której przygotujesz szkic": "Class that the draft is for",
  "Użyj i edytuj w mojej klasie": "Use and edit in my class",
  "Powstaje niezależny prywatny szkic. Sprawdź treść i klucz, potem zatwierdź publikację w materiałach. Wariant B zmienia kolejność; pytania pozostają te same.":
    "This makes your own private draft. Check the text and the key, then approve it among your materials. Variant B changes the order; the questions stay the same.",
  "{p0} Ponów zapis, aby odzyskać ten sam szkic.": "{p0} Save again to get the same draft.",
  "Gotowy zestaw zapisany jako prywatny szkic.": "The test is saved as a private draft.",
  "{p0} · gotowy plan lekcji do dopasowania": "{p0} · a ready-made lesson plan to adapt",
  "Zadaj pracę domową": "Set homework",
  "Scenariusz nie zawiera klucza odpowiedzi. Pytania z kluczem znajdziesz w zakładce „Zestaw zadań”.":
    "The lesson plan doesn’t include an answer key. You’ll find the questions and their key under “Questions”.",

  // Own questions
  "Twoje sprawdzone pytania. Nowe zestawy w kilka kroków.":
    "Your tried and tested questions. New tests in a few steps.",
  "Jako dyrekcja widzisz pytania wszystkich nauczycieli szkoły. Nauczyciel widzi i edytuje tylko własne pytania.":
    "As a school leader you see all teachers’ questions. Teachers see and edit only their own.",
  "Twoje pytania widzisz tylko Ty i dyrekcja szkoły.":
    "Only you and the school’s leaders see your questions.",
  "Z materiału": "From a material",
  "Nowe pytanie": "New question",
  "Od pomysłu do gotowego sprawdzianu": "From an idea to a finished test",
  "Przygotuj pytania samodzielnie lub z Velta AI, sprawdź je i zapisz w bibliotece. Ty wybierasz, co trafi do uczniów.":
    "Write questions yourself or with Velta AI, check them and keep them here. You choose what reaches your pupils.",
  "Pracuj z AI": "Work with AI",
  "Szukaj pytania lub działu": "Search for a question or unit",
  "np. ułamki, energia, czytanie": "e.g. fractions, energy, reading",
  "Ułóż zestaw · {p0}": "Put a test together · {p0}",
  "Zacznij od dobrego pytania": "Begin with a good question",
  "Dodaj własne lub zaimportuj pytania z zatwierdzonego quizu AI.":
    "Add your own, or import those of an approved AI quiz.",
  "Wybierz pytanie: {p0}": "Choose the question: {p0}",
  "Rozwiązanie nauczyciela": "Teacher’s solution",
  "Edytuj pytanie": "Edit question",
  "Autor:": "Author:",
  "inny pracownik szkoły": "another member of staff",

  // Their editor
  "Zapisz pytanie": "Save question",
  "Klasa biblioteki": "Class library",
  "Dział / temat": "Unit / topic",
  Wybór: "Multiple choice",
  Punkty: "Marks",
  "Odpowiedzi — każda w osobnym wierszu": "Answers — each on a separate line",
  "Numer poprawnej odpowiedzi (1–6)": "Number of the right answer (1–6)",
  "Rozwiązanie i sposób oceniania (tylko nauczyciel)": "Solution and how to mark it (teacher only)",
  Tagi: "Tags",
  "Pytanie zapisane.": "Question saved.",

  // From a material
  "Import pytań z materiału": "Import questions from a material",
  "Wybierz zatwierdzony materiał zawierający pytania quizowe. Import tworzy niezależne kopie pytań.":
    "Choose an approved material with quiz questions. The imported questions are separate copies.",
  "Wybierz materiał": "Choose a material",
  "Importuj pytania": "Import questions",
  "Pytania dodane do banku.": "Questions added to the bank.",

  // To a test
  "Ułóż zestaw z banku": "Put a test together",
  pytanie: "question",
  pytania: "questions",
  pytań: "questions",
  Warianty: "Variants",
  "A i B — różna kolejność": "A and B — different order",
  "Tylko A": "Only A",
  "A i B korzystają z tych samych pytań, ze zmienioną kolejnością. Pytania otwarte znajdą się na karcie i PDF; quiz interaktywny zawiera wyłącznie pytania wyboru.":
    "A and B have the same questions in a different order. Open questions appear on the sheet and in the PDF; the interactive quiz has multiple-choice questions only.",
  "Przygotuj szkice": "Prepare the drafts",
  "Zestawy gotowe do sprawdzenia.": "The tests are ready to be checked.",
  "Zestawy zapisane jako szkice": "Tests saved as drafts",
  "Sprawdź klucz, popraw treść i przejdź przez zatwierdzenie w bibliotece materiałów.":
    "Check the key, correct the text and have them approved in the library of materials.",
  "PDF A": "PDF A",
  "PDF B": "PDF B",
  "Otwórz materiały": "Open materials",
};
