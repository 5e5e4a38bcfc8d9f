export const english: Record<string, string> = {
  "Pracownia oceniania": "Marking workshop",
  "Pracownia nauczyciela": "For teachers",
  "Twoje oceny i informacje zwrotne znajdziesz w oddanych pracach.":
    "You will find your marks and feedback in your handed-in work.",
  "Każda praca zasługuje na uważną informację zwrotną.":
    "Every piece of work deserves thoughtful feedback.",
  "Zarządzaj zadaniami": "Manage assignments",
  "Wybierz zadanie": "Choose an assignment",
  oddanych: "handed in",
  sprawdzonych: "marked",
  oczekujących: "missing",
  "maks. pkt": "max. pts",
  "Polecenie i termin": "Instructions and due date",
  "Prace uczniów": "Pupils’ work",
  "Pokaż prace": "Show work",
  "Brak pracy": "No work",
  "Jeszcze nie oddano": "Not handed in yet",
  "Czeka na informację zwrotną": "Waiting for feedback",
  "{p0} / {p1} pkt": "{p0} / {p1} pts",
  Zobacz: "View",
  Sprawdź: "Mark",
  "Praca: {p0}": "Work: {p0}",
  "Otwórz do poprawy": "Reopen",
  "Punkty (0–{p0})": "Points (0–{p0})",
  "Co już się udało? Co warto poprawić? Jaki będzie następny krok?":
    "What went well? What could be better? What is the next step?",
  "Sprawdziłem/am pracę i zatwierdzam własną ocenę.":
    "I have read this work and confirm my own assessment.",
  "Zapisz ocenę pracy": "Save feedback",
  "Informacja zwrotna i punkty zapisane.": "Feedback and points saved.",
  "Praca ponownie otwarta.": "The work has been reopened.",
  "Kryteria z pomocą AI": "Criteria with the help of AI",
  "Przygotuj propozycję na podstawie treści zadania. Ta funkcja wysyła dostawcy AI polecenie zadania, bez prac i listy uczniów.":
    "Prepare a proposal based on the assignment. This sends the instructions to the AI provider, without any work or the list of pupils.",
  "Zaproponuj kryteria": "Suggest criteria",
  "Przygotowuję propozycję…": "Preparing a proposal…",
  "Propozycja robocza. Przeczytaj i dostosuj ją przed użyciem. Nie wystawia oceny.":
    "This is a draft. Read it and adapt it before you use it. It does not award a mark.",
  "Kopiuj / udostępnij kryteria": "Copy / share criteria",
  "Kryteria skopiowane.": "Criteria copied.",
  "Zaznacz i skopiuj kryteria z panelu.": "Select the criteria in the panel and copy them.",
};
