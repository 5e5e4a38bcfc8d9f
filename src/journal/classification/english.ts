export const english: Record<string, string> = {
  // The screen
  "DECYZJE NAUCZYCIELA · CZYTELNA INFORMACJA DLA RODZINY": "TEACHERS DECIDE · FAMILIES SEE CLEARLY",
  "Oceny śródroczne i roczne, ręczne potwierdzenie oraz historia publikacji.":
    "Mid-year and annual grades, confirmed by hand, with every published version.",
  "Klasyfikację prowadzi szkoła": "Only schools give final grades",
  "W przestrzeni indywidualnej korzystaj z własnych materiałów, ćwiczeń i podsumowań nauki.":
    "In your own space you have your materials, exercises and learning summaries.",
  "Nowe zestawienie": "New summary",
  "Wybrane zestawienie": "Chosen summary",
  "Zestawienia klas": "Class summaries",
  "Nie ma jeszcze zestawień": "No summaries yet",
  "Dyrekcja tworzy okres, przedmioty i przydziały.":
    "The school’s leaders set the period, the subjects and who teaches them.",
  "Twoja szkoła udostępni tu zatwierdzone zestawienie.":
    "Your school will share the approved grades here.",
  "Od ocen do rozmowy o postępach": "From grades to a conversation about progress",
  "Najpierw dyrekcja wybiera skład klasy i nauczycieli przedmiotów. Każdy nauczyciel wpisuje i potwierdza własne oceny. Po sprawdzeniu kompletności dyrekcja publikuje zestawienie rodzinom.":
    "First the school’s leaders choose the class and the teacher of each subject. Every teacher enters and confirms their own grades. Once nothing is missing, the leaders publish the summary to families.",
  "Wybierz opublikowane zestawienie. Zobaczysz wyłącznie swoje oceny lub oceny dzieci powiązanych z Twoim kontem.":
    "Choose a published summary. You will only see your own grades, or those of the children linked to your account.",
  "Oceny nie są wyliczane automatycznie ze średniej ani ustalane przez AI.":
    "Grades are never worked out from an average or set by AI.",
  "{p0} potwierdzonych z {p1} wpisów · {p2} uczniów":
    "Entries confirmed: {p0} of {p1} · pupils: {p2}",
  "Odśwież dane": "Refresh",

  // States and steps
  "W przygotowaniu": "In preparation",
  "Do zatwierdzenia": "Awaiting approval",
  Opublikowane: "Published",
  "Skład i przydziały": "Pupils and teachers",
  "Przekaż do zatwierdzenia": "Send for approval",
  "Zwróć do przygotowania": "Return for changes",
  "Zatwierdź i opublikuj": "Approve and publish",
  "Otwórz korektę zestawienia": "Open for correction",

  // The sheet
  "Arkusz roboczy": "Working sheet",
  "Ocenę wpisuje nauczyciel wskazany przy przedmiocie. Publikacja wymaga potwierdzenia każdego wpisu i decyzji dyrekcji.":
    "Each grade is entered by the teacher named under the subject. Publishing needs every entry confirmed and a decision by the school’s leaders.",
  "Nauczyciel archiwalny": "Former teacher",
  "W zestawieniu nie ma nowych uczniów klasy": "New pupils of the class who aren’t in this summary",
  "Ocena: {p0}, {p1}": "Grade: {p0}, {p1}",
  "Wpisz ocenę": "Enter grade",
  "Brak wpisu": "No entry",
  "Szkic oceny": "Draft",
  Potwierdzona: "Confirmed",
  "Potwierdzona przez nauczyciela": "Confirmed by the teacher",
  Niepotwierdzona: "Not confirmed",
  "Czytaj pełny opis": "Read in full",

  // Entries
  "Ocena 1–6": "Grade 1–6",
  "Ocena opisowa": "Descriptive assessment",
  "Ocena zachowania": "Behaviour grade",
  Nieklasyfikowany: "No grade",
  "Rodzaj wpisu": "Type of entry",
  "Opis / podstawa decyzji": "Description or grounds for the decision",
  "Potwierdzam wpis jako nauczyciel tego przedmiotu":
    "I confirm this entry as the teacher of the subject",

  // Decisions
  "Przekazanie do zatwierdzenia": "Send for approval",
  "Sprawdzamy potwierdzenie wszystkich ocen. W tym etapie arkusz nie przyjmuje zmian nauczycieli.":
    "We check that every grade is confirmed. At this stage teachers can no longer change the sheet.",
  "Publikacja dla uczniów i rodziców": "Publish to pupils and parents",
  "Publikacja utworzy zachowaną wersję zestawienia i powiadomi powiązane rodziny. Nie zmieni ocen automatycznie.":
    "Publishing keeps this version of the summary for good and notifies the families. It doesn’t change any grades.",
  "Powrót do przygotowania": "Return for changes",
  "Poprzednie publikacje pozostaną w historii. Nowe zmiany będą widoczne rodzinom dopiero po ponownym zatwierdzeniu i publikacji.":
    "Earlier versions stay in the history. Families will only see new changes once they are approved and published again.",
  "Odniesienie do zatwierdzenia przez szkołę / protokołu rady":
    "Reference to the school’s approval or the teachers’ council minutes",

  // Setting up
  "Nowe zestawienie klasyfikacji": "New final grade summary",
  "Okres od": "Period from",
  "Okres do": "Period to",
  "Przedmioty i odpowiedzialni nauczyciele": "Subjects and their teachers",
  "Skład uczniów zostanie zapisany z bieżącej klasy. Dobierz formy ocen do etapu edukacji i zasad szkoły.":
    "The pupils are taken from the class as it is now. Choose how each subject is graded to suit the age group and your school’s rules.",
  "Przedmiot / obszar": "Subject or area",
  "Wybierz nauczyciela": "Choose a teacher",
  "Forma oceny": "How it is graded",
  "Usuń przedmiot {p0}": "Remove subject {p0}",
  "Dodaj przedmiot lub zachowanie": "Add a subject or behaviour",
  "Skład i przydziały zestawienia": "Pupils and teachers in this summary",
  "Pobierz aktualny skład klasy": "Update to the current class list",
  "Zmiana przydziałów lub składu cofnie potwierdzenia ocen. Nauczyciele sprawdzą je ponownie. Poprzednie publikacje pozostają zachowane.":
    "Changing teachers or pupils withdraws all confirmations. Teachers will check their grades again. Published versions stay as they are.",

  // Writing
  Zapisz: "Save",
  "Potwierdzenie zapisu mogło nie dotrzeć. Ponowienie użyje tej samej operacji.":
    "The confirmation may have been lost. Trying again repeats the same operation.",
  "Najpierw ponów tę samą operację, aby sprawdzić jej potwierdzenie.":
    "Try the same operation again first, to find out whether it was saved.",

  // Published versions
  "Opublikowane wersje": "Published versions",
  "Zestawienie informuje o zatwierdzonych wpisach szkoły. Nie zastępuje świadectwa ani urzędowego arkusza ocen.":
    "This summary tells you what the school has approved. It does not replace a school certificate or the official grade sheet.",
  "Nie opublikowano jeszcze żadnej wersji.": "Nothing has been published yet.",
  "Podstawa publikacji:": "Published on the basis of:",
  "Pobierz zestawienie JSON": "Download summary (JSON)",
  "SHA-256 treści zestawienia (snapshot):": "SHA-256 of the summary (snapshot):",
};
