export const english: Record<string, string> = {
  "Sprawdź dane przed zapisaniem. Istniejące konta zachowują swoje hasła.":
    "Check the data before you save it. Existing accounts keep their passwords.",
  "Import uczniów i opiekunów": "Import pupils and guardians",
  "CSV w kodowaniu UTF-8. Nagłówki:": "CSV encoded as UTF-8. Headings:",
  ". Nazwy klas muszą już istnieć w Twojej szkole. Podaj najpierw imię, potem nazwisko.":
    ". The class names must already exist at your school. Put first names before surnames.",
  "Plik CSV": "CSV file",
  Separator: "Separator",
  Średnik: "Semicolon",
  Przecinek: "Comma",
  Tabulator: "Tab",
  "Treść CSV": "CSV text",
  "Do poprawy": "To correct",
  "Sprawdź przed importem": "Check before the import",
  "Maksymalny rozmiar to 500 KB.": "The largest size is 500 KB.",

  "Zatwierdź import": "Confirm the import",
  "Importuję…": "Importing…",
  Wiersz: "Line",
  Opiekun: "Guardian",
  Kontrola: "Check",
  Gotowy: "Ready",

  "Import zakończony": "Import finished",
  "Zaimportowano {p0} uczniów.": "Pupils imported: {p0}.",
  "Pobierz początkowe dostępy i przekaż każdej osobie prywatnie. Jeśli potwierdzenie importu nie dotarło, ponów zatwierdzenie tego samego podglądu — przez 30 minut od jego przygotowania odzyskasz te same dane bez tworzenia kolejnych kont. Nie udostępniaj całego pliku rodzicom ani uczniom.":
    "Download the initial sign-in details and hand them to each person privately. If the confirmation of the import did not arrive, confirm the same preview again: for 30 minutes after it was prepared you get the same details back, and no further accounts are created. Do not share the whole file with parents or pupils.",
  "Zanim uczniowie będą mogli korzystać z AI, szkoła musi potwierdzić swoje zasady na ekranie „Velta AI” i wpisać ich lata urodzenia na ekranie „Konta i uprawnienia”.":
    "Before pupils can use AI, the school must confirm its rules in “Velta AI” and enter their years of birth in “Accounts and access”.",
  "Pobierz prywatne dane dostępowe": "Download the private sign-in details",
  "nowych kont.": "new accounts.",
  "1 nowych kont.": "1 new account.",
  "Początkowe hasła są tylko tutaj": "The initial passwords are only here",
  "Nikt nie odczyta ich drugi raz. Najpierw pobierz prywatne dane dostępowe.":
    "Nobody can read them again. Download the private sign-in details first.",
  "Porzuć hasła": "Leave without the passwords",
  Zostań: "Stay",
  "Nie wiadomo, czy import się udał": "We can’t tell yet whether the import worked",
  "Zatwierdź ten sam podgląd jeszcze raz. Bez niego początkowe hasła przepadną.":
    "Confirm the same preview once more. Without it the initial passwords will be lost.",
  "Porzuć podgląd": "Leave without the preview",

  "Eksport szkoły": "Export the school’s data",
  "Archiwum XML zawiera wpisy dziennika, konta, klasy, powiązania i historię zmian. Nie zawiera haseł, kluczy API ani rozmów z tutorem.":
    "The XML archive holds school records, accounts, classes, the links between people and the history of changes. It doesn’t hold passwords, API keys or conversations with the tutor.",
  "Pobierz archiwum XML": "Download the XML archive",
  "Pobierz raport PDF": "Download the PDF report",
  "Format VovazEzozer XML v1 służy do przenoszenia i archiwizacji danych. To nie jest podpisane kwalifikowanym podpisem archiwum roku szkolnego ani gotowy import do innych dzienników.":
    "The VovazEzozer XML v1 format is for moving and archiving data. It is neither a school-year archive with a qualified signature nor a ready-made import for other e-registers.",
};
