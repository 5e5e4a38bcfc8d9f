export const english: Record<string, string> = {
  "CYKL PRACY SZKOŁY": "THE SCHOOL’S YEAR",
  "Rok szkolny i dokumenty": "School year and documents",
  "Klasyfikacja, ręczne decyzje, zamknięcie i ciągłość kolejnego roku.":
    "Final grades, promotion, closing the year and setting up the next one.",
  "Dodaj rok": "Add a year",
  "Odpowiedzialne zamknięcie": "Closing with care",
  "Zamknięcie utrwala pakiet z sumą kontrolną i blokuje zmiany w dzienniku tego roku. Kontrolowane otwarcie korekty zachowuje poprzednie archiwa. Rejestr dokumentów potwierdza wydanie przez szkołę; nie zastępuje urzędowego wzoru, podpisów i obowiązkowej archiwizacji.":
    "Closing a year saves a package with a checksum and locks that year’s records. Reopening it for a correction keeps the earlier archives. The register confirms what the school has issued; it does not replace the official form, its signatures or the archives that the law requires.",
  "Wybierz rok": "Choose a year",
  "{p0} · Zamknięty": "{p0} · Closed",
  "{p0} · Otwarty": "{p0} · Open",
  "Rok nie został jeszcze dodany": "No year has been added yet",
  "Dodaj rok zgodny z klasami szkoły.": "Add the year that the school’s classes belong to.",
  "Dyrekcja udostępni informacje po przygotowaniu roku.":
    "The school’s leaders will share information once the year has been set up.",
  "Operacja zapisana w historii szkoły.": "Saved in the school’s history.",
  "Twoja część klasyfikacji": "Your part in the final grades",
  "Oceny końcowe uzupełniasz i potwierdzasz w zestawieniach klasyfikacji. Dyrekcja weryfikuje pełny rok i podejmuje decyzję o zamknięciu.":
    "You enter and confirm final grades in the final grade summaries. The school’s leaders check the whole year and decide when to close it.",
  "Otwórz klasyfikację": "Open final grade summaries",

  "Decyzje do uzupełnienia": "Decisions to make",
  Archiwa: "Archives",
  "Obszar roku": "Part of the year",
  "Gotowość i decyzje": "Readiness and decisions",
  "Rejestr dokumentów": "Document register",
  "Zamknięcie i archiwum": "Closing and archive",
  "Kolejny rok": "Next year",

  "Publikacje roczne klas": "Annual grades by class",
  Gotowość: "Readiness",
  "Sprawdzona publikacja": "Checked and published",
  "Klasyfikacja roczna klasy {p0}": "Annual grades of class {p0}",
  "Otwórz zestawienia": "Open the summaries",
  "Wybierz publikację roczną": "Choose published grades",
  "{p0} · Opublikowana": "{p0} · Published",
  "{p0} · W korekcie": "{p0} · Being corrected",
  "Brak zestawienia rocznego": "No annual summary",
  "Zestawienie w przygotowaniu": "Summary in preparation",
  "Publikacja do wyboru": "Published grades to be chosen",
  "Publikacja w korekcie": "Grades being corrected",
  "Publikacja bez całej klasy": "Some pupils are missing from the published grades",

  "Ręczne decyzje o promocji i ukończeniu": "Moving up and finishing school",
  "System nie wylicza promocji ze średniej ani z AI. Każdy wpis wymaga uzasadnienia uprawnionej osoby.":
    "Neither an average nor AI decides who moves up. An authorised person makes each decision and gives the reason.",
  "Promocja do następnej klasy": "Moves up a year",
  "Powtarzanie klasy": "Repeats the year",
  "Ukończenie szkoły": "Finishes school",
  "Decyzja odroczona": "Decision postponed",
  "Decyzje o uczniach": "Decisions about pupils",
  "Nie wprowadzono": "Not decided",
  "wymaga ponownego potwierdzenia": "to be confirmed again",
  "Uzupełnij: {p0}": "Fill in: {p0}",
  Uzupełnij: "Fill in",

  "Rejestr wydanych świadectw i dokumentów": "Register of issued certificates and documents",
  "Rejestruj dokumenty, których właściwy wzór, dane i podpisy zweryfikowała szkoła.":
    "Enter documents once the school has checked their form, details and signatures.",
  "Zarejestruj wydanie": "Register a document",
  "Wydanie rejestruje się po zamknięciu roku.": "Documents are registered once the year is closed.",
  "Numer / wzór": "Number / form",
  "Unieważnij wpis": "Void entry",
  Wydany: "Issued",
  Unieważniony: "Voided",

  "Rok zamknięty": "Year closed",
  "Przygotowanie zamknięcia": "Getting ready to close",
  "Sprawdź wszystkie klasyfikacje, skład klas i ręczne decyzje. Pakiet utrwala dziennik, frekwencję, oceny i publikacje. Nie usuwa kont ani danych.":
    "Check all final grades, the classes’ pupils and the decisions. The package keeps the lesson log, attendance, grades and published summaries. It doesn’t remove any accounts or data.",
  "Sprawdź i zamknij rok": "Check and close the year",
  "Otwórz korektę z uzasadnieniem": "Reopen for a correction",
  "Zamknięcie jest zablokowane do uzupełnienia publikacji i decyzji.":
    "The year can be closed once all final grades are published and all decisions made.",
  "Pakiet {p0} · {p1}": "Package {p0} · {p1}",
  "Pobierz pakiet": "Download package",

  "Przygotuj kolejny rok": "Prepare the next year",
  "Weryfikujesz skład nowych klas, poziom i wychowawcę. Konta i relacje rodzic–dziecko pozostają te same; stare klasy i oceny są zachowane. Żadna decyzja nie powstaje automatycznie. Uczniów powtarzających klasę przypisz do odpowiedniego poziomu.":
    "You check each new class: its pupils, level and form tutor. Accounts and the links between parents and children stay as they are; old classes and grades are kept. Nothing is decided automatically. Place pupils who repeat a year at the right level.",
  "Zweryfikuj poziomy i decyzje ukończenia szkoły.":
    "Check the levels, and who finishes the school.",
  "Nazwa klasy": "Class name",
  "Uczniowie (wielokrotny wybór)": "Pupils (choose any number)",
  "Usuń klasę z planu": "Remove class from the plan",
  "Dodaj klasę do planu": "Add a class to the plan",
  "Uczniowie bez klasy w nowym roku": "Pupils without a class in the new year",
  "Do istniejącej klasy dodasz ich na ekranie „Konta i uprawnienia”.":
    "You can add them to an existing class in “Accounts and access”.",
  "Ustaw ten rok jako bieżący w ustawieniach szkoły":
    "Make this the current year in the school’s settings",
  "Zweryfikowano ręczne decyzje, przydział każdego ucznia i wychowawców. Utwórz wskazane klasy.":
    "The decisions, each pupil’s place and the form tutors have been checked. Create these classes.",
  "Zatwierdź przygotowanie kolejnego roku": "Approve the plan for the next year",
  "Wpisz rok tak: 2026/2027.": "Write the year like this: 2026/2027.",

  "Dodaj rok szkolny": "Add a school year",
  "Decyzja szkoły": "The school’s decision",
  "Zamknięcie roku": "Closing the year",
  "Kontrolowana korekta": "Reopening for a correction",
  "Rejestr wydania dokumentu": "Register an issued document",
  "Unieważnienie wpisu": "Voiding an entry",
  "Potwierdź operację": "Confirm",
  "Uzasadnienie / podstawa": "Reason / grounds",
  "Rok w formacie 2026/2027": "Year, such as 2026/2027",
  "Utrwalasz wszystkie wskazane publikacje, decyzje i wpisy. Zmiany w dokumentacji tego roku zostaną zablokowane. Ponowne otwarcie pozostawi ślad i zachowa ten pakiet.":
    "This locks in all the grades, decisions and entries shown. This year’s records can no longer be changed. Reopening the year later is recorded and keeps this package.",
  "Numer / odniesienie uchwały rady": "Number or reference of the teachers’ council resolution",
  "Zweryfikowano skład, klasyfikację i ręczne decyzje; zatwierdzam zamknięcie.":
    "The classes, final grades and decisions have been checked; I approve the closing.",
  "Poprzednie pakiety i rejestr dokumentów pozostaną w historii. Korektę opublikuj w klasyfikacji i zamknij rok ponownie po weryfikacji.":
    "Earlier packages and the document register stay in the history. Publish the correction in the final grades, check it, and close the year again.",
  "Unikalny numer dokumentu": "Unique document number",
  "Symbol właściwego wzoru": "Code of the official form",
  "Wzór zweryfikowany przez szkołę": "The form that the school has checked",
  "Data wydania": "Date of issue",
  "Odniesienie do podpisanego oryginału": "Reference of the signed original",
  "Szkoła potwierdziła właściwy wzór, kompletność danych i wymagane podpisy oryginału. To rejestr wydania; system nie podpisuje automatycznie dokumentu.":
    "The school has confirmed the right form, complete details and the required signatures of the original. This is a register of what was issued; nothing is signed automatically.",

  "Dokumenty Twojej rodziny": "Your family’s documents",
  "Pobierz informację roczną PDF": "Download annual report (PDF)",
  "Dokument ucznia": "A pupil’s document",
  "Szkoła nie zarejestrowała jeszcze dokumentu dla Twojego konta lub powiązanych dzieci.":
    "The school has not yet registered a document for your account or your children.",
  "Oryginał dokumentu i sposób odbioru potwierdza szkoła. Ocenę roczną zobaczysz w opublikowanej klasyfikacji.":
    "The school will tell you how to collect the original. You can see annual grades in the published final grades.",
};
