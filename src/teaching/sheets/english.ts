export const english: Record<string, string> = {
  "Karty odpowiedzi prowadzą nauczyciele": "Answer sheets are for teachers",
  "Wynik sprawdzianu zobaczysz w ocenach po zatwierdzeniu go przez nauczyciela.":
    "You will see the result of the test among the grades once the teacher has approved it.",

  // The list
  "VOVAZEZOZER · KARTY ODPOWIEDZI": "VOVAZEZOZER · ANSWER SHEETS",
  "Sprawdzian na papierze. Wynik ze zdjęcia.": "A test on paper. The result from a photo.",
  "Wydrukuj gotową kartkówkę lub sprawdzian z kartą odpowiedzi. Zrób zdjęcie wypełnionej karty — system odczyta zaznaczenia, policzy punkty i zaproponuje ocenę. Ocenę zawsze zatwierdzasz Ty, a zdjęcia nie są zapisywane.":
    "Print a ready-made test, short or long, with its answer sheet. Take a photo of a filled-in sheet: the system reads the answers, adds up the marks and proposes a grade. You always approve the grade yourself, and photos are not kept.",
  "Nowa karta odpowiedzi": "New answer sheet",
  "Jak to działa": "How it works",
  "1. Wydrukuj": "1. Print",
  "Arkusz z zadaniami i kartą odpowiedzi z kodem QR.":
    "The questions, and an answer sheet with a QR code.",
  "2. Sfotografuj": "2. Take a photo",
  "Całą kartę, z góry, z widocznymi czterema narożnikami.":
    "The whole sheet, from above, with its four corners in sight.",
  "3. Sprawdź": "3. Check",
  "Popraw niepewne odczyty i wpisz punkty za zadania otwarte.":
    "Correct doubtful readings and enter the marks for open questions.",
  "4. Zatwierdź": "4. Approve",
  "Ocena trafia do dziennika dopiero po Twoim potwierdzeniu.":
    "The grade reaches the gradebook only once you confirm it.",
  "Wszystkie moje klasy": "All my classes",
  "Nie masz jeszcze kart odpowiedzi": "You have no answer sheets yet",
  "Utwórz kartę z gotowego zestawu, z banku kartkówek lub z własnego materiału z pytaniami zamkniętymi.":
    "Make one from a ready-made test, from the test bank or from your own material with multiple-choice questions.",
  "Karta mieści do 40 zadań zamkniętych z odpowiedziami A–E. Pytania z 6 odpowiedziami sprawdzisz w wersji online. Odczyt działa bez sztucznej inteligencji: system rozpoznaje zamalowane kółka na zdjęciu.":
    "A sheet holds up to 40 multiple-choice questions with answers A to E. Questions with 6 answers belong to online tests. Reading works without artificial intelligence: the system recognises filled circles on the photo.",
  "{p0} · klasa {p1}": "{p0} · class {p1}",
  "{p0} zadań zamkniętych": "multiple-choice questions: {p0}",
  "{p0} otwartych": "open questions: {p0}",
  "{p0} ocen zatwierdzonych z {p1} sprawdzonych kart · {p2}":
    "Checked sheets with an approved grade: {p0} of {p1} · {p2}",
  "Sprawdzaj karty": "Check sheets",

  // One sheet
  "Wszystkie karty": "All sheets",
  "Wróć do listy": "Back to the list",
  "{p0} · KLASA {p1}": "{p0} · CLASS {p1}",
  KARTKÓWKA: "SHORT TEST",
  SPRAWDZIAN: "TEST",
  "Wariant {p0}": "Variant {p0}",
  "{p0} zadań otwartych": "open questions: {p0}",
  "wersja {p0}": "version {p0}",
  "wersja karty {p0}": "sheet version {p0}",
  Wydruk: "Printing",
  "Arkusz z kartą odpowiedzi": "Questions and answer sheet",
  "Karty dla klasy ({p0})": "Sheets for the class ({p0})",
  "Same zadania": "Questions only",
  "Wyniki CSV": "Results (CSV)",
  "Drukuj w skali 100% (bez dopasowania do strony). Uczeń wpisuje imię i nazwisko oraz zamalowuje swój numer z dziennika.":
    "Print at 100% (not fitted to the page). Pupils write their name and fill in their register number.",
  "Sprawdzanie kart": "Checking sheets",
  "Połóż kartę na płaskiej, jasnej powierzchni i zrób zdjęcie z góry tak, aby były widoczne wszystkie cztery czarne narożniki i kod QR.":
    "Lay the sheet on a flat, light surface and take the photo from above, with all four black corners and the QR code in sight.",
  "Sprawdź kartę ze zdjęcia": "Check a sheet from a photo",
  "Ocena została zapisana w dzienniku.": "The grade has been saved in the gradebook.",
  "Sprawdzone karty": "Checked sheets",
  "Wyniki sprawdzonych kart": "Results of the checked sheets",
  "Brak sprawdzonych kart": "No checked sheets",
  "Wyniki pojawią się tutaj po sfotografowaniu pierwszej karty.":
    "Results will appear here once you have taken a photo of the first sheet.",
  "Numer z karty": "Number on the sheet",
  Wynik: "Result",
  Propozycja: "Proposal",
  "nie przypisano": "not assigned",
  "{p0}/{p1} pkt · {p2}%": "{p0}/{p1} marks · {p2}%",
  "Otwórz kartę: {p0}": "Open the sheet: {p0}",
  "Do zatwierdzenia": "Awaiting approval",
  "Ocena zapisana": "Grade saved",
  "Klucz odpowiedzi (widoczny tylko dla nauczyciela)": "Answer key (only teachers see it)",
  "zadanie otwarte": "open question",
  "Materiał ma własną treść. Na karcie są tylko jego pytania zamknięte.":
    "The material has its own content. Only its multiple-choice questions are on the sheet.",
  "Materiał ma własną treść. Na karcie są tylko jego pytania zamknięte; pozostałe zadania: {p0} pkt wpisywane ręcznie.":
    "The material has its own content. Only its multiple-choice questions are on the sheet; the marks for its other questions, up to {p0}, are entered by hand.",

  // A new sheet
  "Wybierz zestaw z pytaniami zamkniętymi. System zapisze niezmienną kopię zadań i klucza odpowiedzi — późniejsze zmiany w materiale nie wpływają na wydrukowane karty.":
    "Choose a test with multiple-choice questions. The system keeps its own copy of the questions and the answer key, so later changes to the material do not affect printed sheets.",
  Szukaj: "Search",
  "Temat lub przedmiot": "Topic or subject",
  "Źródło zadań": "Where the questions come from",
  "Gotowe zestawy": "Ready-made tests",
  "Bank kartkówek i sprawdzianów": "Test bank",
  "Moje materiały": "My materials",
  "Zestawy do wyboru": "Tests to choose from",
  "· {p0} pytań": "· {p0} questions",
  "· 1 pytań": "· 1 question",
  "· {p0} na karcie": "· {p0} on the sheet",
  "Ten zestaw nie ma zadań zamkniętych — wydrukuj go jako zwykły materiał.":
    "This test has no multiple-choice questions. Print it as ordinary material.",
  "Ten zestaw ma ponad 40 zadań zamkniętych — podziel go na dwie części.":
    "This test has more than 40 multiple-choice questions. Divide it into two parts.",
  "Ten zestaw ma pytania z 6 odpowiedziami — użyj wersji online albo wydruku bez karty.":
    "This test has questions with 6 answers. Use it online, or print it without a sheet.",
  "Brak materiałów z pytaniami zamkniętymi dla tej klasy.":
    "There are no materials with multiple-choice questions for this class.",
  "Brak zestawów dla wybranych filtrów.": "No tests fit these filters.",
  "Pokaż więcej zestawów": "Show more tests",
  "Tytuł na wydruku": "Title on the printout",
  "Rodzaj oceny": "Kind of assessment",
  Wariant: "Variant",
  "B — inna kolejność pytań i odpowiedzi": "B — questions and answers in a different order",
  "Punkty za zadania otwarte (opcjonalnie)": "Marks for open questions (optional)",
  "np. 6": "e.g. 6",
  "Jeśli materiał ma zadania sprawdzane ręcznie, wpisz ich łączną liczbę punktów.":
    "If the material has questions that you mark by hand, enter all their marks together.",
  "Utwórz kartę odpowiedzi": "Create answer sheet",
  "Przygotowuję…": "Preparing…",

  // Taking photos
  "Zdjęcie karty odpowiedzi": "Photo of an answer sheet",
  "Cała karta w kadrze, widoczne cztery czarne narożniki.":
    "The whole sheet in the picture, its four black corners in sight.",
  "Zdjęcie z góry, bez cienia telefonu na karcie.":
    "From above, without the phone’s shadow on the sheet.",
  "Dobre światło, karta płasko na stole.": "Good light, the sheet flat on the table.",
  "Odczytuję zaznaczenia…": "Reading the answers…",
  "Zapisane oceny w tej serii: {p0}. Możesz sprawdzić następną kartę.":
    "Grades saved in this series: {p0}. You can check the next sheet.",
  "Zdjęcia do sprawdzenia: {p0}": "Photos to check: {p0}",
  "Każda karta przechodzi osobną weryfikację przed wpisaniem oceny.":
    "Each sheet is checked separately before its grade is entered.",
  "Zdjęcie jest przetwarzane tylko w pamięci serwera i nie jest zapisywane. Zapisujemy odczytane odpowiedzi, punkty i skrót kontrolny zdjęcia.":
    "The photo is processed only in the server’s memory and is not kept. We keep the answers that were read, the marks and a checksum of the photo.",
  "Odczytaj kolejną kartę": "Read the next sheet",
  "Pomiń zdjęcie": "Skip this photo",
  "Sprawdzam kartę…": "Checking the sheet…",
  "Zrób zdjęcie": "Take a photo",
  "Wybierz z galerii": "Choose from the gallery",
  "Wybierz zdjęcie karty": "Choose a photo of a sheet",
  "Dodaj serię zdjęć": "Add a series of photos",
  "Wybierz maksymalnie 8 zdjęć w jednej serii.": "Choose no more than 8 photos in one series.",
  "Zdjęcie jest zbyt duże. Zrób zdjęcie w mniejszej rozdzielczości.":
    "The photo is too large. Take it at a lower resolution.",
  "Nie udało się zrobić zdjęcia. Sprawdź uprawnienia aparatu w ustawieniach telefonu.":
    "The photo could not be taken. Check the camera’s permissions in your phone’s settings.",

  // The review
  "Sprawdź odczyt karty": "Check the reading",
  "Zdjęcie karty z oznaczeniami: {p0} dobrze, {p1} źle, {p2} do decyzji":
    "Photo of the checked sheet: {p0} right, {p1} wrong, {p2} to decide",
  "Podgląd zdjęcia jest dostępny tylko zaraz po sprawdzeniu karty.":
    "The photo can be seen only right after a sheet has been read.",
  dobrze: "right",
  źle: "wrong",
  brak: "none",
  "do decyzji": "undecided",
  "To zdjęcie było już sprawdzone. Pokazujemy zapisany wcześniej wynik.":
    "This photo has been read before. Here is the result as it was saved.",
  "Nie odczytano kodu QR. Upewnij się, że to karta tego arkusza.":
    "The QR code could not be read. Make sure that the sheet belongs to this test.",
  "Zdjęcie ma małą rozdzielczość. Przy wątpliwościach zrób zdjęcie z bliższej odległości.":
    "The photo has a low resolution. If in doubt, take it again from closer by.",
  "Karta jest mocno przekrzywiona. Sprawdź odczyt uważnie.":
    "The sheet is badly askew. Check the reading with care.",
  Procent: "Percentage",
  "Proponowana ocena": "Proposed grade",
  "Rozstrzygnij 1 odpowiedź oznaczoną znakiem zapytania.":
    "Settle 1 answer marked with a question mark.",
  "Rozstrzygnij {p0} odpowiedzi oznaczone znakiem zapytania.":
    "Settle {p0} answers marked with a question mark.",
  "Odpowiedzi z karty": "Answers on the sheet",
  "Zad.": "Question",
  Odczyt: "Read",
  Poprawna: "Right",
  "Ocena odpowiedzi": "Verdict",
  Pkt: "Marks",
  "Twoja decyzja": "Your decision",
  Odczytano: "Read",
  "Brak zaznaczenia": "Nothing ticked",
  "Kilka zaznaczeń": "Several ticked",
  "Niepewny odczyt": "Doubtful reading",
  Dobrze: "Right",
  Źle: "Wrong",
  "Brak odpowiedzi": "No answer",
  "Kilka zaznaczeń, 0 pkt": "Several answers ticked, 0 marks",
  "Wymaga Twojej decyzji": "Needs your decision",
  "Decyzja dla zadania {p0}": "Decision on question {p0}",
  "Jak odczytano": "As read",
  "Twoja poprawka: {p0}": "Your correction: {p0}",
  "Zadania sprawdzane przez Ciebie": "Questions that you mark",
  "Zadanie {p0}": "Question {p0}",
  "Pozostałe zadania": "Other questions",
  "(maks. {p0} pkt)": "(max. marks: {p0})",
  "Klucz nauczyciela": "Teacher’s key",
  "Wpisz punkty za wszystkie zadania otwarte (także 0), aby zapisać ocenę.":
    "To save the grade, enter marks for all open questions, even if they are 0.",
  "{p0}: wpisz od 0 do {p1} pkt.": "{p0}: enter 0 to {p1} marks.",
  "Uczeń i ocena": "Pupil and grade",
  "Nr {p0} · {p1} (numer z karty)": "No. {p0} · {p1} (number on the sheet)",
  "Numery według kolejności alfabetycznej nazwisk.":
    "Numbers follow the alphabetical order of surnames.",
  "Nie odczytano numeru z dziennika. Wybierz ucznia z listy.":
    "No register number was read. Choose the pupil from the list.",
  "Numer z karty: {p0} — {p1}. Sprawdź imię i nazwisko na karcie.":
    "Number on the sheet: {p0} — {p1}. Check the name on the sheet.",
  "Numer z karty: {p0} — brak takiego numeru w klasie.":
    "Number on the sheet: {p0} — nobody in the class has this number.",
  "Według aktualnej propozycji": "As currently proposed",
  "Informacja dla ucznia i rodzica": "Note for the pupil and parents",
  "Karta odpowiedzi: {p0}": "Answer sheet: {p0}",
  "Sprawdziłem odczyt karty i zatwierdzam ocenę {p0} dla wybranego ucznia.":
    "I have checked the reading and approve the grade {p0} for the chosen pupil.",
  "Ocenę z tego arkusza zatwierdza jego autor lub dyrekcja. Możesz zapisać poprawki odczytu.":
    "Grades from this sheet are approved by its author or the school’s leaders. You can save corrections to the reading.",
  "Ocena z tej karty jest już w dzienniku.":
    "The grade from this sheet is already in the gradebook.",
  "Następna karta": "Next sheet",
  "Zapisz poprawki": "Save corrections",
  "Poprawki zostały zapisane.": "The corrections have been saved.",
  "Zapisz ocenę": "Save the grade",
};
