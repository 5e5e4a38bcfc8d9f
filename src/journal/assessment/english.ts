export const english: Record<string, string> = {
  "Pracownia oceniania": "Marking",
  "Pracownia nauczyciela": "For teachers",
  "Twoje oceny i informacje zwrotne znajdziesz w oddanych pracach.":
    "You will find your grades and feedback in your handed-in work.",
  "Każda praca zasługuje na uważną informację zwrotną.":
    "Every piece of work deserves thoughtful feedback.",
  "Zarządzaj zadaniami": "Manage assignments",
  "Wybierz zadanie": "Choose an assignment",
  oddanych: "handed in",
  sprawdzonych: "marked",
  oczekujących: "not in yet",
  "maks. pkt": "max. marks",
  "Polecenie i termin": "Instructions and due date",
  "Prace uczniów": "Pupils’ work",
  "Pokaż prace": "Show work",
  "Brak pracy": "Not handed in",
  "Jeszcze nie oddano": "Not handed in yet",
  "Czeka na informację zwrotną": "Waiting for feedback",
  "{p0} / {p1} pkt": "{p0} / {p1} marks",
  Zobacz: "View",
  Sprawdź: "Mark",
  "Praca: {p0}": "Work by {p0}",
  "Otwórz do poprawy": "Reopen",
  "Punkty (0–{p0})": "Marks (0–{p0})",
  "Co już się udało? Co warto poprawić? Jaki będzie następny krok?":
    "What went well? What could be better? What is the next step?",
  "Sprawdziłem/am pracę i zatwierdzam własną ocenę.":
    "I have read this work, and the mark is my own.",
  "Zapisz ocenę pracy": "Save feedback",
  "Informacja zwrotna i punkty zapisane.": "Feedback and marks saved.",
  "Praca ponownie otwarta.": "The work has been reopened.",
  "Kryteria z pomocą AI": "Marking criteria with AI",
  "Przygotuj propozycję na podstawie treści zadania. Ta funkcja wysyła dostawcy AI polecenie zadania, bez prac i listy uczniów.":
    "Get a draft based on the assignment. Only its instructions are sent to the AI provider, never pupils’ work or the class list.",
  "Zaproponuj kryteria": "Suggest criteria",
  "Przygotowuję propozycję…": "Preparing a draft…",
  "Propozycja robocza. Przeczytaj i dostosuj ją przed użyciem. Nie wystawia oceny.":
    "This is a draft. Read it and adapt it before you use it. It does not give a grade.",
  "Kopiuj / udostępnij kryteria": "Copy / share criteria",
  "Kryteria skopiowane.": "Criteria copied.",
  "Zaznacz i skopiuj kryteria z panelu.": "Select the criteria in the panel and copy them.",
};
