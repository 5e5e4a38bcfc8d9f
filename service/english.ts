/** English for the server's own sentences, whose Polish is in the code. */
export const english: Record<string, string> = {
  // All requests
  "Nie ma takiego adresu.": "This address doesn’t exist.",
  "Nie ma takiego rodzaju wpisów.": "This kind of entry doesn’t exist.",
  "Nie ma takiego artykułu.": "This article doesn’t exist.",
  "Nie znaleziono. Mogło zostać usunięte lub nie masz dostępu.":
    "Not found. It may have been removed, or you may not have access.",
  "Nie masz uprawnień do tej czynności.": "You don’t have permission to do this.",
  "Ktoś zmienił ten wpis w międzyczasie. Odśwież go i spróbuj ponownie.":
    "Someone has changed this entry in the meantime. Refresh it and try again.",
  "Nie udało się odczytać wysłanych danych. Spróbuj ponownie.":
    "What you sent couldn’t be read. Please try again.",
  "Przesłane dane są za duże. Limit to {p0}.": "That is too large. The limit is {p0}.",
  "Ta operacja została już zapisana z inną treścią. Odśwież widok, aby zobaczyć wynik.":
    "This has already been saved with different content. Refresh to see the result.",
  "Coś poszło nie tak po stronie szkoły. Spróbuj ponownie.":
    "Something went wrong at the school’s end. Please try again.",
  "Nie udało się potwierdzić, że to Twoja czynność. Odśwież stronę i spróbuj ponownie.":
    "We couldn’t confirm that this was you. Refresh the page and try again.",
  "Sesja wygasła. Zaloguj się ponownie.": "Your session has expired. Please sign in again.",

  // Fields
  "Nie wszystkie dane są prawidłowe. Popraw je i spróbuj ponownie.":
    "Some of the details are not valid. Correct them and try again.",
  "Uzupełnij to pole.": "Fill in this field.",
  "Nieprawidłowa wartość.": "This value is not valid.",
  "Nieprawidłowa data": "This date is not valid",
  "Wybierz jedną z podanych wartości.": "Choose one of the values offered.",
  "Tego pola nie można zapisać.": "This field cannot be saved.",
  "Podaj liczbę.": "Enter a number.",
  "Podaj liczbę całkowitą.": "Enter a whole number.",
  "Podaj liczbę nie mniejszą niż {p0}.": "Enter {p0} or more.",
  "Podaj liczbę nie większą niż {p0}.": "Enter {p0} or less.",
  "Najmniejsza liczba znaków to {p0}.": "Use at least {p0} characters.",
  "Tekst może mieć najwyżej {p0} znaków.": "Use {p0} characters or fewer.",
  "Liczba pozycji musi wynosić co najmniej {p0}.": "The smallest number of items is {p0}.",
  "Liczba pozycji może wynosić najwyżej {p0}.": "The largest number of items is {p0}.",

  // Signing in
  "Nieprawidłowy kod szkoły, e-mail lub hasło.": "Wrong school code, e-mail or password.",
  "Nieprawidłowy kod szkoły, kod ucznia lub PIN.": "Wrong school code, pupil code or PIN.",
  "Nieprawidłowe hasło.": "Wrong password.",
  "Nieprawidłowe hasło lub PIN.": "Wrong password or PIN.",
  "Na to konto wchodzisz kodem PIN. Nowy PIN wyda Ci szkoła.":
    "You sign in to this account with a PIN. The school can give you a new one.",
  "Zbyt wiele nieudanych prób. Odczekaj kwadrans i spróbuj ponownie.":
    "Too many failed attempts. Wait a quarter of an hour and try again.",
  "Potwierdź logowanie kodem jednorazowym.": "Confirm your sign-in with a one-time code.",
  "To konto ma już aplikację uwierzytelniającą. Wpisz kod, który pokazuje.":
    "This account already has an authenticator app. Enter the code that it shows.",
  "Najpierw skonfiguruj aplikację uwierzytelniającą.": "Set up an authenticator app first.",
  "Kod jest nieprawidłowy lub został już użyty. Wpisz aktualny kod z aplikacji.":
    "The code is wrong or has already been used. Enter the current code from the app.",
  "Jeśli takie konto istnieje, wysłaliśmy na jego adres link ważny przez godzinę.":
    "If that account exists, we have sent it a link that is valid for one hour.",
  "Nowe hasło do VovazEzozer": "A new password for VovazEzozer",
  "Ktoś poprosił o nowe hasło do tego konta. Aby je ustawić, otwórz link:":
    "Someone asked for a new password for this account. To set it, open the link:",
  "Link działa raz, przez godzinę. Jeśli to nie Ty, zignoruj tę wiadomość: hasło się nie zmieni.":
    "The link works once, for an hour. If this wasn’t you, ignore this message: your password won’t change.",
  "Podaj nowe hasło.": "Enter a new password.",
  "Ten link wygasł lub został już użyty. Jeśli przed chwilą ustawiono nowe hasło, zaloguj się nim. W innym razie poproś o nowy link na stronie logowania.":
    "This link has expired or has already been used. If you have just set a new password, sign in with it. Otherwise ask for a new link on the sign-in page.",
  "Ten link wygasł lub został już użyty. Poproś o nowy na stronie logowania.":
    "This link has expired or has already been used. Ask for a new one on the sign-in page.",

  // Attendance
  "Ktoś zapisał już obecność na tej lekcji. Wczytaj aktualną listę i sprawdź ją.":
    "Someone has already taken the register for this lesson. Load the current list and check it.",
  "Ten uczeń ma już wpis na tej lekcji. Otwórz go i popraw.":
    "This pupil already has an entry for this lesson. Open that entry and correct it.",
  "Lista nie zgadza się z uczniami tej klasy.": "The list does not match the pupils in this class.",

  // The timetable
  "Wybierz zakres do {p0} dni.": "Choose a range of up to {p0} days.",
  "Koniec musi być późniejszy niż początek.": "The end must be later than the start.",
  "Plan zmienił się od podglądu. Sprawdź podgląd ponownie.":
    "The timetable has changed since the preview. Check the preview again.",
  "Ta lekcja ma już zmianę. Odśwież plan i popraw ją.":
    "This lesson already has a change. Refresh the timetable and edit it.",

  // Talks with families
  "Ten czas już minął. Wybierz późniejszy początek.":
    "This time has already passed. Choose a later start.",
  "Masz już w tym czasie inny termin konsultacji.":
    "You already have another meeting slot at this time.",
  "Ta rozmowa jest już zarezerwowana dla Twojej rodziny.":
    "This meeting is already booked for your family.",
  "Ten termin nie jest już wolny. Zamknij to okno i wybierz inny.":
    "This slot is no longer free. Close this window and choose another one.",
  "Tej rezerwacji nie można już odwołać.": "This booking can no longer be cancelled.",
  "To spotkanie zostało już zakończone lub odwołane.":
    "This meeting has already been completed or cancelled.",
  "To spotkanie jeszcze się nie zaczęło.": "This meeting has not started yet.",
  "Konsultacja: {p0}": "Parent meeting: {p0}",

  // Clubs
  "Okres zajęć nie może kończyć się przed pierwszym dniem.":
    "The last day cannot come before the first.",
  "W tym okresie nie ma żadnego spotkania. Sprawdź dni i dzień tygodnia.":
    "There is no session between these dates. Check the dates and the weekday.",
  "Wybierz prowadzącego z listy.": "Choose a leader from the list.",
  "Wybierz przynajmniej jedną ze swoich klas.": "Choose at least one of your classes.",
  "Te zajęcia są dla innych klas.": "This club is for other classes.",
  "Zapisy na te zajęcia są zamknięte.": "This club is closed to new members.",
  "Podaj powód odwołania.": "Give the reason for cancelling.",
  "Zajęcia są już w innym stanie. Odśwież szczegóły.":
    "The club’s status has already changed. Refresh the details.",
  "W tym dniu nie ma spotkania tych zajęć.": "This club does not meet on that day.",
  "Tego terminu nie można już zmienić.": "This session can no longer be changed.",
  "Ten termin nie jest dostępny do zapisu obecności.":
    "Attendance cannot be recorded for this session.",
  "Lista nie zgadza się z uczestnikami zajęć.": "The list does not match the club’s members.",
  "Ktoś zapisał w tym czasie inną obecność. Sprawdź listę i zapisz ją ponownie.":
    "Someone has recorded different attendance in the meantime. Check the list and save it again.",

  // Messages and notifications
  "Te ustawienia zmieniono w międzyczasie, na przykład na innym urządzeniu.":
    "These settings have been changed meanwhile, perhaps on another device.",
  "Do tej osoby nie możesz teraz napisać wiadomości bezpośredniej.":
    "You cannot send this person a direct message at the moment.",
  "Ta szkoła działa na Twoim komputerze i nie wysyła powiadomień na telefon.":
    "This school runs on your computer and doesn’t send notifications to phones.",
  "W tej grupie nikogo nie ma.": "There is nobody in this group.",
  "Jedna wiadomość dotrze najwyżej do {p0} osób.": "One message can reach {p0} people at most.",
  "To ogłoszenie nie prosi Cię o potwierdzenie.":
    "This announcement does not ask you to confirm it.",

  // What notifications say
  "Nowa ocena {p0}": "New grade {p0}",
  "Zmieniona ocena: {p0}": "Grade changed: {p0}",
  "Wycofana ocena": "Grade withdrawn",
  "Ocena przewidywana: {p0}": "Predicted grade: {p0}",
  "Zmieniona ocena przewidywana: {p0}": "Predicted grade changed: {p0}",
  "Wycofana ocena przewidywana": "Predicted grade withdrawn",
  "Nieobecność na lekcji": "Absent from a lesson",
  "Spóźnienie na lekcję": "Late for a lesson",
  "Zmieniona frekwencja": "Attendance changed",
  "Wycofany wpis frekwencji": "Attendance entry withdrawn",
  "Nowa pochwała": "New praise",
  "Nowa informacja od nauczyciela": "New note from a teacher",
  "Nowa uwaga": "New concern",
  "Nowy wniosek o usprawiedliwienie": "New absence note",
  "Usprawiedliwienie przyjęte": "Absence excused",
  "Usprawiedliwienie odrzucone": "Absence not excused",
  "Nowe zadanie na {p0}": "New assignment due {p0}",
  "Nowy termin zadania: {p0}": "New due date for an assignment: {p0}",
  "Wycofane zadanie": "Assignment withdrawn",
  "Prace do sprawdzenia": "Work to mark",
  "Praca została sprawdzona": "Work has been marked",
  "Zobacz punkty i przeczytaj informację zwrotną.": "See the marks and read the feedback.",
  "Nowy materiał": "New material",
  "Nowy projekt": "New project",
  "Nowy termin w kalendarzu": "New date in the calendar",
  "Zmiana w kalendarzu": "Change in the calendar",
  "Odwołane wydarzenie": "Event cancelled",
  "Nowa wycieczka": "New trip",
  "Zdecyduj o wycieczce do {p0}": "Decide about the trip by {p0}",
  "Zmiana wycieczki": "Trip changed",
  "Potwierdź ponownie zgodę na wycieczkę": "Confirm your consent to the trip again",
  "Odwołana wycieczka": "Trip cancelled",
  "Zgoda na wycieczkę udzielona": "Consent to the trip given",
  "Brak zgody na wycieczkę": "No consent to the trip",
  "sala {p0}": "room {p0}",
  "Nowe lekcje w planie": "New lessons in the timetable",
  "Zmiana planu lekcji": "Timetable change",
  Zastępstwo: "Cover lesson",
  "Odwołana lekcja": "Lesson cancelled",
  "Lekcja jednak zgodnie z planem": "The lesson is going ahead after all",
  "Nowy dyżur": "New duty",
  "Nowe terminy konsultacji": "New parent meeting slots",
  "Zarezerwowana konsultacja": "Parent meeting booked",
  "Odwołana rezerwacja konsultacji": "Parent meeting booking cancelled",
  "Odwołana konsultacja": "Parent meeting cancelled",
  "Nowe zgłoszenie do pomocy": "New request for help",
  "Zgłoszenie w toku": "Request in progress",
  "Zgłoszenie rozwiązane": "Request resolved",
  "Nowe zgłoszenie bezpieczeństwa": "New safeguarding report",
  "Ktoś prosi o rozmowę. Otwórz zgłoszenie i zdecyduj, kto się nim zajmie.":
    "Someone would like to talk. Open the report and decide who will look into it.",
  "Szkoła nie wskazała jeszcze osoby, która odbiera zgłoszenia. Porozmawiaj z zaufanym dorosłym.":
    "The school has not named anyone yet who receives reports. Talk to an adult you trust.",
  "Szkoła zajmuje się Twoją sprawą": "The school is looking into your report",
  "Szkoła zakończyła Twoją sprawę": "The school has closed your report",
  "Rok szkolny zamknięty": "School year closed",
  "{p0} · Dziennik nie przyjmuje już zmian.": "{p0} · No more changes can be made to the records.",
  "Informacja roczna do pobrania": "Annual report ready to download",
  "Korekta roku szkolnego": "School year open for correction",
  "Szkoła wydała dokument": "The school has issued a document",
  "Szkoła unieważniła dokument": "The school has voided a document",
  "Wychowawstwo klasy {p0}": "You will be form tutor of class {p0}",
  "Rok szkolny {p0}": "School year {p0}",
  "Nowe zadanie organizacyjne": "New school task",
  "Nowy termin zadania organizacyjnego": "New due date for a school task",
  "Zadanie przejmuje ktoś inny": "Someone else is taking over your task",
  "Zadanie organizacyjne wraca do zrobienia": "School task to do again",
  "Zadanie organizacyjne w realizacji": "School task in progress",
  "Zadanie organizacyjne wykonane": "School task done",
  "Zadanie organizacyjne anulowane": "School task cancelled",
  "Jutro termin zadania organizacyjnego": "School task due tomorrow",

  "Prośba o udział w zajęciach": "Request to join a club",
  "Zapis na zajęcia dodatkowe": "Place in a club",
  "Miejsce na liście rezerwowej zajęć": "Place on a club’s waiting list",
  "Zwolniło się miejsce na zajęciach": "A place in a club is free: it is yours",
  "Odrzucona prośba o udział w zajęciach": "Request to join a club declined",
  "Wycofana prośba o udział w zajęciach": "Request to join a club withdrawn",
  "Koniec udziału w zajęciach": "No longer in a club",
  "Prowadzisz zajęcia dodatkowe": "You lead a club",
  "Zmiana w zajęciach dodatkowych": "Change to a club",
  "Odwołane zajęcia dodatkowe": "Club cancelled",
  "Wznowione zajęcia dodatkowe": "Club running again",
  "Odwołany termin zajęć": "Club session cancelled",
  "Termin zajęć jednak się odbędzie": "The club session is going ahead after all",
  "Nieobecność na zajęciach dodatkowych": "Absent from a club",

  // School records
  "Wybierz klasę z listy.": "Choose a class from the list.",
  "Wybierz ucznia tej klasy.": "Choose a pupil in this class.",
  "Wybierz wpis tej samej klasy.": "Choose an entry from the same class.",
  "Wybierz nauczyciela z listy.": "Choose a teacher from the list.",
  "Ten wpis został już rozpatrzony i nie można go zmienić.":
    "A decision has already been made on this entry. It can no longer be changed.",
  "Ten wpis jest już w innym stanie. Odśwież listę.":
    "This entry’s status has already changed. Refresh the list.",
  "Napisz informację zwrotną dla ucznia.": "Write feedback for the pupil.",
  "Podaj liczbę punktów.": "Enter the number of marks.",
  "To zadanie ma najwyżej {p0} pkt.": "Marks for this assignment: {p0} at most.",
  "Opisz podjęte działania.": "Describe what has been done.",
  "O usprawiedliwieniu decyduje wychowawca klasy lub dyrekcja.":
    "Only the form tutor or the school’s leaders can excuse an absence.",
  "Wybierz ocenę z listy dla tego przedmiotu.": "Choose a grade from this subject’s list.",
  "Zadanie jest już w innym stanie. Odśwież szczegóły.":
    "The task’s status has already changed. Refresh the details.",
  "Wybierz pracownika z listy.": "Choose a member of staff from the list.",
  "Termin nie może być wcześniejszy niż dzisiaj.": "The due date cannot be earlier than today.",
  "Odpowiedzi muszą być różne.": "The answers must differ from each other.",
  "Wybierz poprawną odpowiedź": "Choose the correct answer",
  "Wybierz poprawną odpowiedź z co najmniej dwóch opcji.":
    "Choose the correct answer from at least two options.",
  "Pytanie otwarte ma opis rozwiązania bez opcji wyboru.":
    "An open question has a solution and no options.",
  "Pytania muszą mieć różne identyfikatory": "Each question needs its own ID",
  "Koniec nieobecności nie może poprzedzać jej początku.":
    "An absence cannot end before it starts.",
  "Termin zgody nie może być późniejszy niż rozpoczęcie.":
    "The deadline for consent cannot be later than the start.",
  "Powrót nie może poprzedzać wyjazdu.": "The return cannot be before the departure.",
  "Powrót musi być po wyjeździe.": "The return must be after the departure.",
  "Zgody na udział są dostępne dla wycieczek.": "Consent can only be asked for trips.",

  // Final grades
  "Każdy przedmiot zestawienia musi mieć inną nazwę.": "Each subject needs a different name.",
  "Podaj dwa kolejne lata, na przykład 2026/2027.":
    "Enter two consecutive years, such as 2026/2027.",
  "Okres musi mieścić się w roku szkolnym.": "The period must lie within the school year.",
  "Okres nie może kończyć się przed swoim początkiem.": "The period cannot end before it begins.",
  "Podaj odniesienie do zatwierdzenia przez szkołę.":
    "Say where the school’s approval is recorded.",
  "Ta klasa należy do innego roku szkolnego.": "This class belongs to another school year.",
  "Wybierz nauczyciela tej klasy.": "Choose a teacher of this class.",
  "Ocenę wpisuje nauczyciel wskazany przy przedmiocie.":
    "Only the teacher named for the subject can enter its grades.",
  "Arkusz jest już przekazany do zatwierdzenia i nie przyjmuje zmian.":
    "The sheet has been submitted for approval and can’t be changed any more.",
  "Zestawienie jest już na innym etapie. Odśwież dane.":
    "The summary is already at another stage. Refresh the page.",
  "Skład i przydziały zmienisz tylko w przygotowaniu.":
    "Pupils and teachers can only be changed during preparation.",
  "Liczba brakujących potwierdzeń: {p0}.": "Entries still to be confirmed: {p0}.",
  "Zestawienie nie ma uczniów. Pobierz aktualny skład klasy.":
    "The summary has no pupils. Update it to the current class list.",
  "Wpisz oceny klasyfikacyjne": "Enter your final grades",
  "Komplet potwierdzonych ocen": "All grades are confirmed",
  "Zestawienie do zatwierdzenia": "Final grades to approve",
  "Zestawienie wróciło do przygotowania": "Final grades returned for changes",
  "Potwierdź oceny ponownie": "Please confirm your grades again",
  "Wyniki klasyfikacji": "Final grades are out",
  "Poprawione wyniki klasyfikacji": "Final grades have been corrected",

  // School trips
  "Organizator nie zbiera zgód przez aplikację.":
    "The organiser does not collect consents through the app.",
  "Szkoła zmieniła informacje o wycieczce. Przeczytaj je i zdecyduj ponownie.":
    "The school has changed the details of the trip. Read them and decide again.",
  "W sprawie tego dziecka zapisano już nowszą decyzję. Sprawdź ją i zdecyduj ponownie.":
    "A newer decision has already been saved for this child. Check it and decide again.",
  "Wycieczka już się rozpoczęła. Skontaktuj się ze szkołą.":
    "The trip has already begun. Please contact the school.",
  "Termin odpowiedzi już minął. Zapytaj organizatora, czy dziecko może jeszcze dołączyć.":
    "The deadline has passed. Ask the organiser whether your child can still join.",
  Uczeń: "Pupil",
  Zgoda: "Consent",
  Opiekun: "Guardian",
  "Data decyzji": "Decided on",
  "Oczekuje na decyzję": "Waiting for a decision",
  "Zgoda udzielona": "Consent given",
  "Brak zgody": "No consent",
  "Przeczytaj zmiany i potwierdź ponownie": "Read the changes and confirm again",

  "Usuń powtórzone tematy rozkładu.": "Remove the topics that are listed twice.",

  // The school year
  "Rok szkolny {p0} jest właśnie zamykany. Spróbuj ponownie za kilka minut.":
    "School year {p0} is being closed. Try again in a few minutes.",
  "Rok szkolny {p0} jest zamknięty. Aby coś w nim poprawić, dyrekcja musi otworzyć korektę.":
    "The school year {p0} is closed. To correct anything in it, the school’s leaders have to reopen it.",
  "Ten rok jest zamknięty. Najpierw otwórz korektę.":
    "This year is closed. Open it for correction first.",
  "Najpierw zamknij ten rok.": "Close this year first.",
  "Rok szkolny {p0} jest już na liście.": "The school year {p0} is already on the list.",
  "Wybierz opublikowane zestawienie roczne tej klasy.":
    "Choose a published annual summary for this class.",
  "Rok nie jest jeszcze kompletny. Sprawdź publikacje klas i decyzje.":
    "The year is not complete yet. Check the classes’ published grades and the decisions.",
  "Wybierz ucznia z listy.": "Choose a pupil from the list.",
  "Ten numer dokumentu jest już w rejestrze.": "This document number is already in the register.",
  "Podaj rok szkolny, który następuje po zamkniętym.":
    "Enter a school year that comes after the closed one.",
  "Rok {p0} ma już klasę {p1}.": "The year {p0} already has a class {p1}.",
  "Wybierz uczniów z promocją lub powtarzających klasę.":
    "Choose pupils who move up or repeat the year.",
  "{p0} ma już w roku {p1} klasę {p2}.": "{p0} is already in class {p2} for {p1}.",

  // Boards and quizzes
  "Na tablicy można pokazać tylko zatwierdzony materiał.":
    "Only approved material can be shown on the whiteboard.",
  "Ta tablica nie ma tylu slajdów.": "This whiteboard doesn’t have that many slides.",
  "Ta tablica jest już zamknięta. Uruchom ją ponownie.":
    "This whiteboard is closed. Start it again.",
  "Ta tablica jest już zamknięta.": "This whiteboard is closed.",
  "Ten link nie otwiera żadnej tablicy. Poproś o nowy.":
    "This link doesn’t open a whiteboard. Ask for a new one.",
  "Nie znaleziono quizu. Mógł zostać zmieniony lub wycofany.":
    "Quiz not found. It may have been changed or withdrawn.",
  "Nauczyciel zmienił pytania tego quizu. Sprawdź odpowiedzi i oddaj go jeszcze raz.":
    "The teacher has changed the questions of this quiz. Check your answers and hand it in again.",

  // Ready sets and the question bank
  "Nie ma takiego zestawu. Poszukaj go w bibliotece.":
    "This test isn’t there any more. Look for it in the library.",
  "Ten zestaw ma już nowszą treść. Otwórz go jeszcze raz.":
    "This test has been updated. Open it again.",
  "Ten materiał nie jest zatwierdzony albo nie ma już pytań. Wybierz inny.":
    "This material is not approved or no longer has any questions. Choose something else.",
  "Pytanie {p0} ma powtórzone odpowiedzi. Popraw je najpierw w materiale.":
    "Question {p0} has the same answer twice. Correct it in the material first.",
  "Wybierz pytania z jednego przedmiotu.": "Choose questions from one subject.",
  "Ten zestaw jest za długi. Wybierz mniej pytań.":
    "This test is too long. Choose fewer questions.",

  // Answer sheets
  "Nie ma takiej karty odpowiedzi. Wybierz ją z listy.":
    "This answer sheet isn’t there any more. Choose one from the list.",
  "Ten materiał należy do innej klasy.": "This material belongs to another class.",
  "Ten zestaw nie mieści się na karcie: potrzeba od 1 do 40 zadań zamkniętych, każde z najwyżej 5 odpowiedziami.":
    "This test doesn’t fit on a sheet: it takes 1 to 40 multiple-choice questions, each with no more than 5 answers.",
  "Ten zestaw ma już nowszą treść. Wybierz go jeszcze raz.":
    "This test has been updated. Choose it again.",
  "Punkty za zadania otwarte wpisz samą liczbą, na przykład 6 albo 6,5.":
    "Enter the marks for open questions as a number alone, such as 6 or 6.5.",
  "To nie jest zdjęcie karty. Wybierz plik JPG, PNG lub WebP.":
    "This isn’t a photo of an answer sheet. Choose a JPG, PNG or WebP file.",
  "Ocenę z tego arkusza zatwierdza jego autor lub dyrekcja.":
    "Grades from this sheet are approved by its author or the school’s leaders.",
  "Ta karta nie ma takiej odpowiedzi.": "That answer is not on this sheet.",
  "Zadanie {p0}: wpisz od 0 do {p1} pkt.": "Question {p0}: enter 0 to {p1} marks.",
  "Pozostałe zadania: wpisz od 0 do {p0} pkt.": "Other questions: enter 0 to {p0} marks.",
  "Najpierw rozstrzygnij wszystkie odpowiedzi i wpisz punkty za zadania otwarte.":
    "First settle every doubtful answer and enter the marks for the open questions.",
  "Ocena z tej karty jest już w dzienniku.":
    "The grade from this sheet is already in the gradebook.",
  "Ten uczeń ma już w dzienniku ocenę z tego sprawdzianu. Sprawdź, czyja to karta; ocenę z poprawy dodaj w dzienniku ocen.":
    "This pupil already has a grade from this test in the gradebook. Check whose sheet it is; add a resit grade in the gradebook.",
  "Numer z karty": "Number on the sheet",
  "nie przypisano": "not assigned",
  Procent: "Percentage",
  Propozycja: "Proposal",
  "Ocena zapisana": "Grade saved",
  "Do zatwierdzenia": "Awaiting approval",

  // Lesson library
  "Nie ma takiego tematu. Poszukaj go w bibliotece.":
    "This topic isn’t there any more. Look for it in the library.",
  "Wybierz tematy jednego przedmiotu z biblioteki.": "Choose topics from one subject.",
  "Nie uczysz w tej klasie. Lekcję innego nauczyciela dodasz w Dzienniku lekcyjnym.":
    "You don’t teach this class. Add another teacher’s lesson in the Lesson log.",
  "Wybierz klasę na poziomie tego scenariusza.": "Choose a class at the level of this lesson plan.",
  "Klasa ma wtedy lekcję: {p0}, {p1}–{p2}. Ta sama godzina jest wolna {p3}.":
    "The class has a lesson then: {p0}, {p1}–{p2}. The same hour is free on {p3}.",
  "Prowadzisz wtedy lekcję: {p0}, {p1}–{p2}. Ta sama godzina jest wolna {p3}.":
    "You teach another lesson then: {p0}, {p1}–{p2}. The same hour is free on {p3}.",
  "Ta sala jest wtedy zajęta: {p0}, {p1}–{p2}. Ta sama godzina jest wolna {p3}.":
    "The room is taken then: {p0}, {p1}–{p2}. The same hour is free on {p3}.",
  "Ta sala jest wtedy zajęta: {p0}, {p1}–{p2}. Wybierz inną.":
    "The room is taken then: {p0}, {p1}–{p2}. Choose another.",
  "Prowadzący musi mieć dostęp do klasy. Przypisania zmienisz w panelu kont i uprawnień.":
    "The teacher needs access to the class. You can change assignments under Accounts and access.",
  "Ten nauczyciel ma wtedy lekcję: {p0}, {p1}–{p2}. Wybierz inną osobę.":
    "This teacher has a lesson then: {p0}, {p1}–{p2}. Choose somebody else.",

  // Online exams
  "Te zadania są teraz w sprawdzianie. Materiał wróci, gdy nauczyciel udostępni wyniki.":
    "These questions are being used in a test. The material will be back when the teacher releases the results.",
  "Nowy sprawdzian online": "New online test",
  "Odwołany sprawdzian online": "Online test cancelled",
  "Wyniki sprawdzianu online": "Results of an online test",
  "Wybierz zatwierdzony materiał klasy.": "Choose a class’s approved material.",
  "Ten materiał nie ma pytań wyboru.": "This material has no multiple-choice questions.",
  "Koniec dostępności musi być późniejszy niż początek.":
    "The closing time must be later than the opening time.",
  "Ten czas już minął. Wybierz późniejszy koniec.":
    "That time has already passed. Choose a later end.",
  "Ta klasa nie ma jeszcze uczniów.": "This class has no pupils yet.",
  "Tego sprawdzianu nie można teraz rozpocząć. Sprawdź, kiedy jest dostępny.":
    "This test can’t be started now. Check when it is available.",
  "Ta praca została zapisana w innej karcie lub na innym urządzeniu.":
    "This work has been saved in another tab or on another device.",
  "Tych odpowiedzi nie ma w tym sprawdzianie.": "These answers don’t belong to this test.",
  "Ten sprawdzian jest już zakończony.": "This test has already ended.",
  "Wyniki tego sprawdzianu są już udostępnione.":
    "The results of this test have already been released.",
  "Ten sprawdzian jest już odwołany.": "This test has already been cancelled.",
  "Wyniki można udostępnić dopiero po zakończeniu sprawdzianu.":
    "Results can only be released after the test has ended.",
  "Ostatnie prace jeszcze się zapisują. Spróbuj ponownie za minutę.":
    "Some work is still being saved. Try again in a minute.",
  "Ten uczeń nie oddał pracy, więc nie ma czego ocenić.":
    "This pupil hasn’t handed in any work, so there is nothing to grade.",
  "Najpierw udostępnij wyniki sprawdzianu.": "Release the results of the test first.",
  "Ocena tej pracy jest już w dzienniku.": "The grade for this work is already in the gradebook.",
  "Ten adres e-mail ma tu już konto.": "This e-mail address already has an account here.",
  Praca: "Work",
  Punkty: "Marks",
  Maksimum: "Maximum",
  Wynik: "Result",
  "Propozycja oceny": "Proposed grade",
  Ocena: "Grade",
  "W trakcie": "In progress",
  Oddano: "Handed in",
  "Nie rozpoczęto": "Not started",
};
