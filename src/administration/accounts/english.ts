export const english: Record<string, string> = {
  "{p0} Poprzedni PIN mógł już przestać działać.": "{p0} The previous PIN may no longer work.",
  // Classes
  "Każdy uczeń to nowa historia odkrywania.": "Every pupil is a new story of discovery.",
  "Dodaj klasę": "Add a class",
  "Pierwsza klasa przed Wami": "Time to create your first class",
  "Utwórz klasę i przypisz do niej nauczyciela oraz uczniów.":
    "Create a class, then give it a teacher and pupils.",
  "Ta klasa czeka na uczniów": "This class is waiting for its pupils",
  "Dodaj ich konta pojedynczo albo wczytaj całą listę z pliku.":
    "Add their accounts one by one, or import the whole list from a file.",
  "Uczniów przypisuje do klas dyrekcja szkoły.": "The school’s leaders assign pupils to classes.",
  "Konto ucznia": "Pupil account",
  "Do klas przypisuje dyrekcja szkoły.": "The school’s leaders assign people to classes.",
  "Najpierw dodaj konta nauczycieli. Wychowawcę zmienisz dopiero w nowym roku szkolnym.":
    "Add the teachers’ accounts first. You can’t change the form tutor before the next school year.",
  "Nowa klasa": "New class",
  "Np. 2A": "E.g. 2A",
  "Utwórz klasę": "Create the class",
  "Klasa została utworzona.": "The class has been created.",

  // Accounts
  "Kontroluj dostęp do klas i powiązania z dziećmi.":
    "Decide who can see which classes, and link parents with their children.",
  "Dodaj konto": "Add an account",
  "Szukaj kont": "Search accounts",
  "Imię, nazwisko lub e-mail…": "Name or e-mail…",
  "Nikt nie ma takiego nazwiska ani adresu.": "Nobody has that name or address.",
  Konta: "Accounts",
  kont: "accounts",
  "1 kont": "1 account",
  Osoba: "Person",
  Dostęp: "Access",
  "Dostęp: {p0}": "Access: {p0}",
  "Nowe konto szkolne": "New school account",
  "Konto aktywne": "Active account",
  "Hasło początkowe": "Initial password",
  "Rok urodzenia": "Year of birth",
  "Używany wyłącznie do polityki wieku AI.": "Used only for the AI age policy.",
  "Przypisane klasy": "Assigned classes",
  "Dzieci powiązane z rodzicem": "Children linked to the parent",
  "Zapisz konto": "Save the account",
  "Dane konta zapisane.": "Account details saved.",

  // The login card
  "Karta logowania": "Sign-in card",
  "Karta logowania · {p0}": "Sign-in card · {p0}",
  "Kod QR otwierający logowanie ucznia": "QR code that opens the pupil’s sign-in",
  "Kod szkoły:": "School code:",
  "Przekaż kartę wyłącznie uczniowi lub jego opiekunowi. Nowy PIN zastąpił poprzedni.":
    "Give the card only to the pupil or their guardian. The new PIN has replaced the previous one.",
  "Otwórz logowanie ucznia": "Open the pupil’s sign-in",
};
