/**
 * Maps the Polish texts of the exam screens to English, with the Polish text itself as the key. A
 * key must match its text to the letter, so rewording a screen means changing the key too. Text
 * that spans several lines in JSX is one line with single spaces here. Placeholders such as {p0}
 * stand where the screen inserts a value: the label for removing row 3 corresponds to "Usuń próg w
 * wierszu {p0}". Each translation must keep the placeholders of its key, though the words around
 * them may move. Some keys are only pieces of a sentence, with their leading dot or closing colon.
 */
export const english: Record<string, string> = {
  // States
  Zaplanowany: "Planned",
  Otwarty: "Open",
  "Czas minął": "Time is up",

  // The list
  "VOVAZEZOZER · SPRAWDZIANY ONLINE": "VOVAZEZOZER · ONLINE TESTS",
  "Sprawdzaj wiedzę. Wspieraj rozwój.": "See what they know. Help them grow.",
  "Zatwierdzony materiał, określony czas i zamrożony zestaw. Wyniki udostępniasz sam, a o ocenie zawsze decydujesz Ty.":
    "Approved material, a fixed time and questions that no longer change. You release the results yourself, and the grade is always your decision.",
  "Wynik z kontekstem. Wsparcie bez presji.": "Results in context. Support without pressure.",
  "Zobacz terminy i wyniki udostępnione przez nauczyciela dla Twoich dzieci.":
    "See the dates, and the results that the teacher has released for your children.",
  "Twój sprawdzian. Twój sposób myślenia.": "Your test. Your way of thinking.",
  "Przeczytaj instrukcję, zapisz odpowiedzi i oddaj pracę w wyznaczonym czasie. AI nie rozwiązuje tego sprawdzianu za Ciebie.":
    "Read the instructions, save your answers and hand in your work on time. AI doesn’t solve this test for you.",
  "Zaplanuj sprawdzian": "Plan a test",
  "Sprawdzian online obejmuje część z pytaniami wyboru. Pytania otwarte pozostają w materiale/PDF do ręcznego oceniania. Automatyczna punktacja nie jest automatyczną oceną szkolną. Potrzebne jest połączenie z internetem.":
    "An online test covers the multiple-choice part. Open questions stay in the material or PDF to be marked by hand. Automatic marks are not an automatic school grade. An internet connection is needed.",
  Sprawdziany: "Tests",
  "Teraz otwarte": "Open now",
  "Przed Tobą": "Coming up",
  "Udostępnione wyniki": "Results released",
  "Widok sprawdzianów": "View of tests",
  "Nadchodzące i otwarte": "Upcoming and open",
  Zakończone: "Finished",
  "Skala ocen": "Grade scale",
  "Gotowe materiały": "Ready-made materials",
  "Lista obejmuje 200 ostatnich sprawdzianów.": "The list holds the 200 most recent tests.",
  "Tu pojawią się sprawdziany online": "Online tests will appear here",
  "Zatwierdź materiał zawierający pytania wyboru, a następnie zaplanuj sesję dla klasy.":
    "Approve a material with multiple-choice questions, then plan a session for the class.",
  "Nauczyciel udostępni termin i instrukcję w tym miejscu.":
    "The teacher will share the date and instructions here.",
  "Pokaż wszystkie": "Show all",
  "Zobacz podsumowanie": "See summary",
  "Otwórz sprawdzian": "Open test",
  "{p0} min od rozpoczęcia": "{p0} min from the start",
  "pytań wyboru": "multiple-choice questions",
  "1 pytań wyboru": "1 multiple-choice question",
  "prac oddanych": "handed in",
  "Jeszcze nierozpoczęty": "Not started yet",
  Rozpoczęty: "Started",
  "{p0}/{p1} pkt": "{p0}/{p1} marks",
  "Oddano · wynik czeka na nauczyciela": "Handed in · result not released yet",

  // Planning
  "Zaplanuj sprawdzian online": "Plan an online test",
  "Zaplanuj dla klasy": "Plan for the class",
  "System zapisze niezależną kopię pytań i listę obecnych uczniów klasy. Późniejsza edycja materiału nie zmienia trwającego testu.":
    "The system saves its own copy of the questions and of the current class list. Editing the material later doesn’t change the test.",
  "Brak zatwierdzonego materiału z pytaniami wyboru. Przygotuj i zatwierdź go w bibliotece.":
    "There is no approved material with multiple-choice questions. Prepare and approve one in the library.",
  "Zatwierdzone materiały z pytaniami wyboru są z poprzednich lat. Przygotuj nowy dla obecnej klasy.":
    "The approved materials with multiple-choice questions are from earlier years. Prepare a new one for a current class.",
  "{p0} pytań wyboru · {p1} pkt. Zadania otwarte nie wchodzą do tej punktacji.":
    "Multiple-choice questions: {p0} · marks: {p1}. Open questions don’t count towards these marks.",
  "Kategoria w dzienniku:": "Category in the gradebook:",
  "Klasa: {p0}": "Class: {p0}",
  "Klasa {p0} może już przeczytać te zadania, bo materiał jest opublikowany. Od początku sprawdzianu do udostępnienia wyników nie otworzy ani materiału, ani quizu.":
    "Class {p0} can read these questions already, since the material is published. From the start of the test until the results are released it can open neither the material nor the quiz.",
  "Zatwierdzony materiał": "Approved material",
  "Dostępny od": "Available from",
  "Dostępny do": "Available until",
  "Czas od rozpoczęcia (min)": "Time limit from the start (min)",
  "Daty wpisujesz w lokalnej strefie urządzenia. Podsumowanie pokaże czas Europe/Warsaw. Czas ucznia kończy się najpóźniej wraz z oknem dostępności. Lista uczestników zostaje zamrożona; nowy uczeń wymaga nowej sesji.":
    "You enter dates in your device’s time zone. The summary shows Europe/Warsaw time. A pupil’s time ends with the availability window at the latest. The list of participants is frozen; a new pupil needs a new session.",

  // One exam
  "Wszystkie sprawdziany": "All tests",
  "maks. {p0} min": "max. {p0} min",
  "Autorzy i źródła materiału": "Authors and sources of the material",
  "Decyzje nauczyciela": "The teacher’s decisions",
  "Udostępnij wynik dopiero po zakończeniu. Punkty dotyczą części wyboru; ocenę zatwierdzasz osobno.":
    "Release the results once the test is over. The marks cover the multiple-choice part; you approve grades separately.",
  "Raport CSV": "CSV report",
  "Zakończ sprawdzian": "End the test",
  Odwołaj: "Cancel the test",
  "Odwołaj sprawdzian": "Cancel the test",
  "Udostępnij wyniki": "Release results",
  "Bieżące prace zostaną zamknięte z odpowiedziami zapisanymi na serwerze.":
    "Work in progress will be closed with the answers saved on the server.",
  "Wyniki pozostaną prywatne do Twojej decyzji.": "Results stay private until you decide.",
  "Wyniki staną się widoczne dla uczniów i ich rodziców.":
    "Pupils and their parents will see the results.",
  "Uczniowie i rodzice otrzymają informację o odwołaniu. Historia prac pozostaje zachowana.":
    "Pupils and parents will be told that it is cancelled. The history of the work is kept.",
  "Informacja do historii decyzji": "Note for the history of decisions",
  "Prace uczniów": "Pupils’ work",
  Punkty: "Marks",
  "Propozycja oceny": "Proposed grade",
  "Propozycja według skali ocen szkoły. Ocenę zatwierdza nauczyciel.":
    "Proposed by the school’s grade scale. The teacher approves the grade.",
  "Nie rozpoczęto": "Not started",
  Oddano: "Handed in",
  "W trakcie / czas upłynął": "In progress / time is up",
  "Wpisana do dziennika": "In the gradebook",
  "Zatwierdź ocenę": "Approve grade",
  "Po decyzji nauczyciela": "After the teacher’s decision",
  "Podgląd zamrożonego zestawu": "Preview of the questions",
  "Zadanie {p0}:": "Question {p0}:",
  "· poprawna odpowiedź": "· right answer",
  "Odpowiedzi uczniów": "Pupils’ answers",
  "brak odpowiedzi": "no answer",

  // What families see of it
  "Sprawdzian został odwołany": "The test has been cancelled",
  "Wyniki udostępnione przez nauczyciela": "Results released by the teacher",
  "Praca oddana": "Work handed in",
  "Przygotuj się do sprawdzianu": "Get ready for the test",
  "Brak oddanej pracy": "No work handed in",
  "{p0}/{p1} pkt (część wyboru)": "{p0}/{p1} marks (multiple-choice part)",
  "Wynik zostanie pokazany po decyzji nauczyciela.":
    "You will see the result once the teacher releases it.",
  "Zobacz ocenę": "See the grade",
  "Praca została zamknięta, zanim dotarły ostatnie odpowiedzi z tego ekranu. Punktowane są te, które były już zapisane.":
    "The work was closed before the last answers from this screen arrived. Those that had been saved count.",
  "Sprawdzian rozpoczęty": "The test has started",
  "Rozpocznij sprawdzian": "Start the test",
  "Po rozpoczęciu czas biegnie także poza tym ekranem. Odpowiedzi są zapisywane online; monitoruj potwierdzenie zapisu.":
    "Once you start, time runs on even when you leave this screen. Answers are saved online; watch for the confirmation.",
  "Rozpoczęcie sprawdzianu": "Starting the test",
  "Masz maksymalnie {p0} minut, do końca okna dostępności. Licznik jest ustalany przez serwer. Sprawdź połączenie z internetem.":
    "You have up to {p0} minutes, or until the test closes. The time is kept by the server. Check your internet connection.",
  "Potwierdzam i zaczynam": "Confirm and start",
  "Rozpoczynam…": "Starting…",

  // Writing it
  "Zapis potwierdzony": "Saved",
  "Czekam na zapis": "Waiting to save",
  "Zapis wymaga ponowienia": "Save again",
  "Zapis zatrzymany": "Saving stopped",
  "Praca zamknięta": "Work closed",
  odpowiedzi: "answered",
  "Pozostały czas": "Time left",
  "{p0} Twoje niezapisane odpowiedzi są zachowane na tym ekranie. Ponów tę samą próbę.":
    "{p0} Your unsaved answers are kept on this screen. Please try again.",
  "Ta praca została zapisana w innej karcie lub na innym urządzeniu, więc ten ekran nic już nie zapisuje. Wczytaj zapis serwera, aby zobaczyć aktualną pracę.":
    "This work has been saved in another tab or on another device, so this screen no longer saves anything. Load the server’s copy to see the work as it is now.",
  "Ponów zapis odpowiedzi": "Save answers again",
  "Wczytaj zapis serwera": "Load the server’s copy",
  "· zadanie {p0} w arkuszu": "· question {p0} on the sheet",
  "Sprawdź odpowiedzi przed oddaniem. Po upływie czasu punktowane będą odpowiedzi zapisane na serwerze. Niezapisana odpowiedź nie otrzyma punktów.":
    "Check your answers before you hand in. When time is up, the answers saved on the server count. An unsaved answer gets no marks.",
  "Zapisz teraz": "Save now",
  "Oddaj sprawdzian": "Hand in the test",
  "Odpowiedzi: {p0}.": "Answers: {p0}.",
  "Pozostały pytania bez odpowiedzi.": "Some questions are still unanswered.",
  "Po oddaniu nie możesz edytować pracy.": "You can’t change your work after handing it in.",
  "Potwierdzam oddanie": "Hand in now",
  "Wczytać zapis serwera?": "Load the server’s copy?",
  "Niezapisane odpowiedzi z tego ekranu zostaną zastąpione.":
    "Unsaved answers on this screen will be replaced.",

  // The grade
  "Zatwierdź ocenę szkolną": "Approve a school grade",
  "Zatwierdzam wpis do dziennika": "Put it in the gradebook",
  "Ocena zatwierdzona i zapisana w dzienniku.": "Grade approved and saved in the gradebook.",
  "· {p0}/{p1} pkt.": "· {p0}/{p1} marks.",
  "Sam wybierz ocenę zgodnie z zasadami szkoły, uwzględniając pozostałe części pracy.":
    "Choose the grade yourself by the school’s rules, with the other parts of the work in mind.",
  "Propozycja według {p0}: {p1} ({p2} punktów z części wyboru). To podpowiedź — ocenę wybierasz i zatwierdzasz Ty.":
    "Proposed by {p0}: {p1} ({p2} of the marks for the multiple-choice part). This is only a suggestion: you choose and approve the grade.",
  "skali ocen szkoły": "the school’s grade scale",
  "domyślnej skali ocen": "the default grade scale",
  "{p0} (propozycja)": "{p0} (proposed)",
  "Progi skali ocen": "Thresholds of the grade scale",
  od: "from",

  // The grade scale
  "Skala proponowanych ocen": "Scale for proposed grades",
  "Według tej skali system proponuje ocenę z procentu zdobytych punktów. Propozycja nigdy nie trafia do dziennika sama — nauczyciel zawsze wybiera i zatwierdza ocenę.":
    "The system uses this scale to propose a grade from the percentage of marks. A proposal never goes into the gradebook by itself: the teacher always chooses and approves the grade.",
  "Szkoła korzysta z własnej skali.": "The school uses its own scale.",
  "Obowiązuje domyślna skala ocen.": "The default grade scale applies.",
  "Najniższy próg musi wynosić 0%, a wyższy próg daje wyższą ocenę.":
    "The lowest threshold must be 0%, and a higher threshold gives a higher grade.",
  "Od (% punktów)": "From (% of marks)",
  "Usuń próg": "Remove threshold",
  "Próg procentowy w wierszu {p0}": "Percentage in row {p0}",
  "Ocena w wierszu {p0}": "Grade in row {p0}",
  "Usuń próg w wierszu {p0}": "Remove the threshold in row {p0}",
  "Dodaj próg": "Add threshold",
  "Przywróć domyślną skalę": "Return to the default scale",
  "Zapisz skalę": "Save scale",
  "Skala ocen została zapisana.": "The grade scale has been saved.",
  "Przywrócono domyślną skalę ocen.": "The default grade scale applies again.",
  "Każdy próg procentowy może wystąpić tylko raz.": "Each percentage can be used only once.",
  "Najniższy próg skali musi wynosić 0%.": "The lowest threshold of the scale must be 0%.",
  "Nie łącz ocen szkolnych z zaliczeniem w jednej skali.":
    "Don’t mix school grades with pass and fail in one scale.",
  "Wyższy próg musi dawać wyższą ocenę.": "A higher threshold must give a higher grade.",
  "Każdy próg musi mieć wartość od 0 do 100% i jedną z dostępnych ocen.":
    "Each threshold must be from 0 to 100% and have one of the grades offered.",
};
