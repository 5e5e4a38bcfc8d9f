export const english: Record<string, string> = {
  "Twój warsztat premium": "Your premium workshop",
  "Buduj zestawy i dopracowuj własne materiały.":
    "Build lesson bundles and improve your own materials.",
  "Tryb warsztatu": "Workshop mode",
  "Pakiet do lekcji": "Lesson bundle",
  "Popraw z moimi uwagami": "Improve with my comments",

  // A bundle
  "Temat lub rozdział": "Topic or chapter",
  "Czego dotyczy lekcja? Co uczniowie już umieją?":
    "What is the lesson about? What can pupils already do?",
  "Czas lekcji": "Lesson time",
  "Elementy pakietu": "Parts of the bundle",
  "Każdy element to osobna operacja AI ({p0} łącznie). Pakiet korzysta ze wspólnego opisu; sprawdź spójność propozycji przed lekcją.":
    "Each part is a separate AI operation ({p0} in all). They share one description; check that they fit together before the lesson.",
  Cele: "Aims",
  "Dopasowanie do grupy": "Adjustments for the group",
  "Np. krótkie polecenia i ćwiczenie bez ekranu. Bez danych osobowych.":
    "For example: short instructions and an exercise without a screen. No personal details.",
  "Nie wiemy, czy ostatni element powstał. Dokończ pakiet: najpierw to sprawdzimy, a nic nie powstanie drugi raz.":
    "We don’t know whether the last part was made. Finish the bundle: we’ll check first, and nothing will be made twice.",
  "Przygotuj wybrany pakiet": "Prepare this bundle",
  "Dokończ pakiet": "Finish the bundle",
  "Przygotowano {p0} · pracuję…": "{p0} ready · working…",
  "Zatrzymaj pozostałe elementy": "Stop the remaining parts",
  "Zatrzymano kolejkę. Bieżąca propozycja może jeszcze zostać zapisana.":
    "The queue has been stopped. The current draft may still be saved.",
  "{p0} Zapisane propozycje pozostają w bibliotece. Kolejne nie zostały uruchomione.":
    "{p0} Saved drafts stay in the library. The remaining ones were not started.",

  // A better version
  "Materiał do poprawy": "Material to improve",
  "Wybierz z biblioteki": "Choose from the library",
  "Twoje uwagi": "Your comments",
  "Zachowaj temat, ale skróć polecenia. Dodaj dwa zadania praktyczne i dokładniejsze kryteria oceniania. Zrób wariant dla uczniów potrzebujących więcej ćwiczeń.":
    "Keep the topic but shorten the instructions. Add two practical tasks and more precise marking criteria. Make a version for pupils who need more practice.",
  "Docelowy poziom": "Target level",
  "Powstanie nowy szkic. Dotychczasowy materiał i jego historia pozostaną zachowane.":
    "This makes a new draft. The existing material and its history stay as they are.",
  "Przygotuj poprawioną propozycję": "Prepare an improved draft",

  // The side
  "TWOJA KOLEJ, TWOJA DECYZJA": "YOUR TURN, YOUR DECISION",
  "Od pomysłu do gotowej lekcji": "From an idea to a finished lesson",
  "Każdy materiał ma osobny arkusz ucznia, klucz odpowiedzi i kryteria. Przejrzyj treść, popraw szczegóły i zatwierdź ją w bibliotece.":
    "Each material has its own pupils’ sheet, answer key and criteria. Read it through, improve the details and approve it in the library.",
  "Wspólny temat i cele pakietu": "One topic and shared aims",
  "Dopasowanie trudności": "The right difficulty",
  "Ćwiczenia bez ekranu": "Exercises without a screen",
  "Klucz widoczny tylko dla kadry": "A key that only staff can see",
  "Ręczne zatwierdzenie i publikacja": "You approve and publish it yourself",
  "Otwórz do przeglądu": "Open for review",
};
