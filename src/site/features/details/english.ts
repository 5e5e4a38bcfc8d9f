export const english: Record<string, string> = {
  // Teaching
  "Nauczyciel zaznacza gotowe tematy swojego przedmiotu i układa je w kolejności dla klasy. W rozkładzie zostają cele i liczba godzin, a każdy temat prowadzi do materiałów w bibliotece, zwykle ze scenariuszem lekcji. Zestawienie pokazuje, ile tematów ma już potwierdzoną lekcję w dzienniku.":
    "Teachers tick ready-made topics for their subject and put them in order for a class. The scheme of work keeps the aims and the number of hours, and each topic leads to its materials in the library, usually with a lesson plan. A summary shows how many topics already have a confirmed lesson in the lesson log.",
  "Wybierasz klasę i przedmiot, a potem zaznaczasz tematy.":
    "Choose a class and a subject, then tick the topics.",
  "Ustalasz ich kolejność, cele i liczbę godzin.":
    "Set their order, the aims and the number of hours.",
  "Planujesz temat w dzienniku razem ze scenariuszem lekcji.":
    "Schedule a topic in the lesson log, together with its lesson plan.",
  "Po zajęciach zaznaczasz, że lekcja się odbyła.": "After class, mark the lesson as taught.",
  "Sam rozkład nie tworzy lekcji i niczego nie potwierdza: realizację i godziny zatwierdza nauczyciel. Przy planowaniu lekcji z biblioteki system sprawdza, czy klasa, sala i prowadzący są wolni.":
    "A scheme doesn’t create lessons or confirm anything by itself: the teacher confirms what was taught and the hours. When you schedule a lesson from the library, the system checks that the class, the room and the teacher are free.",
  "Biblioteka nie obejmuje całego programu nauczania, dlatego rozkład możesz też napisać od początku. Powstaje bez AI, w przeglądarce albo w aplikacji na Androida.":
    "The library doesn’t cover the whole curriculum, so you can also write a scheme from scratch. It doesn’t need AI, and you can write it in the browser or in the Android app.",
  "Nauczyciel podaje rozdział, cele, czas i poziom klasy, a AI proponuje kartkówkę, kartę pracy, scenariusz albo prezentację. Arkusz ucznia, klucz i punktacja są osobno, więc każdą część można poprawić. Propozycja trafia do biblioteki jako szkic, którego uczniowie nie widzą.":
    "The teacher gives the chapter, the aims, the time and the level of the class, and AI suggests a short test, a worksheet, a lesson plan or a presentation. The pupil’s sheet, the answers and the marks are kept apart, so each can be corrected. The proposal goes to the library as a draft that pupils don’t see.",
  "Opisujesz temat tak, jak koleżance z pokoju nauczycielskiego.":
    "Describe the topic as you would to a colleague in the staff room.",
  "Wybierasz rodzaj materiału, liczbę zadań i poziom.":
    "Choose the kind of material, the number of tasks and the level.",
  "Sprawdzasz zadania i klucz, poprawiasz, co trzeba.":
    "Check the tasks and the answers, and correct what needs it.",
  "Zatwierdzasz materiał i decydujesz, kiedy zobaczy go klasa.":
    "Approve the material and decide when the class will see it.",
  "AI może się pomylić i niczego nie publikuje. Uczniowie zobaczą tylko to, co nauczyciel sprawdzi i udostępni. Do opisu nie wpisuj nazwisk, ocen ani diagnoz uczniów.":
    "AI can be wrong, and it never publishes anything. Pupils only see what the teacher has checked and shared. Leave pupils’ names, grades and diagnoses out of the description.",
  "Na komputerze i w telefonie, gdy w szkole jest włączone AI. Edytor i gotowe zestawy działają także bez niego.":
    "On a computer and on a phone, once AI is switched on at the school. The editor and the ready-made tests work without it, too.",
  "Kartkówkę lub sprawdzian znajdziesz według przedmiotu, klasy i trudności. Każdy gotowy zestaw ma klucz odpowiedzi, punktację i warianty A i B. Obok powstaje Twój własny bank: pytania, które się sprawdziły i z których ułożysz następną pracę.":
    "Find a short test or a longer one by subject, year group and difficulty. Every ready-made test has answers, marks and versions A and B. Your own bank grows beside them: questions that have worked well, ready for your next test.",
  "Szukasz zestawu według przedmiotu, poziomu i rodzaju pracy.":
    "Look for a test by subject, level and kind.",
  "Przeglądasz arkusz ucznia i klucz nauczyciela.":
    "Look through the pupil’s sheet and the teacher’s answers.",
  "Kopiujesz zestaw do swojej klasy i zmieniasz go po swojemu.":
    "Copy the test to your class and change it as you like.",
  "Po zatwierdzeniu drukujesz go, pokazujesz na tablicy albo zadajesz.":
    "Once you’ve approved it, print it, show it on the board or set it as homework.",
  "Kopia jest Twoja, a oryginał zostaje bez zmian. Warianty A i B mają te same pytania w innej kolejności. Własne pytania widzisz tylko Ty i dyrekcja szkoły.":
    "The copy is yours, and the original stays as it was. Versions A and B have the same questions in a different order. Only you and the school’s leaders see your own questions.",
  "Gotowe zestawy obejmują wybrane tematy, a nie cały program nauczania. Działają bez AI, na komputerze i w telefonie.":
    "The ready-made tests cover selected topics, not the whole curriculum. They work without AI, on a computer and on a phone.",
  "Nauczyciel wybiera zatwierdzony materiał i ustala, kiedy klasa może go rozwiązać. Odpowiedzi zapisują się na bieżąco, a czas liczy serwer, więc odświeżenie strony go nie cofnie. Punkty liczą się same, lecz uczniowie i rodzice widzą je dopiero wtedy, gdy nauczyciel udostępni wyniki.":
    "The teacher builds the test from approved material and sets when the class can take it. Answers are saved as pupils go, and the server keeps the time, so reloading the page won’t turn it back. Marks are added up automatically, but pupils and parents only see them once the teacher releases the results.",
  "Wybierasz materiał, godziny otwarcia i czas na rozwiązanie.":
    "Choose the material, when the test is open and how long pupils have.",
  "Uczniowie zaczynają w tym oknie i widzą, ile czasu zostało.":
    "Pupils start within those hours and see how much time is left.",
  "Przeglądasz punkty i udostępniasz wyniki klasie.":
    "Look through the marks and share the results with the class.",
  "Jeśli chcesz, wybierasz ocenę, która trafi do dziennika.":
    "If you like, choose a grade to go into the gradebook.",
  "Skala szkoły podpowiada stopień, ale wybiera go nauczyciel. Pytania zostają zapisane w chwili planowania, więc późniejsza poprawka materiału nie zmienia sprawdzianu.":
    "The school’s grade scale makes a suggestion, and the teacher chooses. The questions are fixed when the test is planned, so later changes to the material don’t touch it.",
  "Na komputerze, tablecie i w telefonie, bez AI. Potrzebne jest połączenie z internetem. Online rozwiązuje się pytania wyboru, a zadania otwarte sprawdzasz osobno.":
    "On a computer, a tablet or a phone, without AI. An internet connection is needed. Pupils answer multiple-choice questions online, and you mark open ones separately.",
  "Uczeń czyta polecenie, oddaje odpowiedź, a po sprawdzeniu wraca do komentarza. Nauczyciel ma przed sobą całą klasę: widzi, kto oddał pracę, kto czeka na informację zwrotną, a od kogo pracy jeszcze nie ma. Termin widzą też rodzice.":
    "Pupils read the task, hand in an answer and come back to the teacher’s comment. Teachers have the whole class in front of them: who has handed in their work, who is waiting for feedback and whose work is still missing. Parents see the deadline, too.",
  "Zapisujesz polecenie, termin i liczbę punktów.":
    "Write the task, the deadline and the number of marks.",
  "Uczeń pisze odpowiedź i oddaje ją w aplikacji.":
    "Pupils write their answer and hand it in within the app.",
  "Przyznajesz punkty i piszesz, co się udało, a co poprawić.":
    "Give marks, and say what went well and what to improve.",
  "Jeśli praca tego potrzebuje, otwierasz ją ponownie do poprawy.":
    "If the work needs it, reopen it for another try.",
  "Prace czyta i punktuje nauczyciel. AI może najwyżej zaproponować kryteria na podstawie polecenia. Punkty same nie zamieniają się w ocenę w dzienniku.":
    "It is the teacher who reads the work and marks it. At most, AI suggests criteria based on the task. Marks don’t turn into a grade in the gradebook by themselves.",
  "Odpowiedź ma postać tekstu, a rysunek czy model uczeń pokazuje na lekcji. Prace oddaje się i sprawdza w przeglądarce albo w aplikacji na Androida, także bez AI.":
    "Answers are text; a drawing or a model is for showing in class. Work is handed in and marked in the browser or in the Android app, with or without AI.",

  // Organisation
  "Dyrekcja widzi, które klasy mają opublikowaną klasyfikację roczną i którym uczniom brakuje decyzji o promocji. Gdy wszystko jest gotowe, zamknięcie roku zapisuje dziennik, frekwencję, oceny i decyzje w jednym pakiecie z sumą kontrolną. Wydane świadectwa szkoła wpisuje do rejestru.":
    "School leaders see which classes have published their final grades and which pupils still need a decision on moving up a year. When everything is ready, closing the year saves the lesson log, attendance, grades and decisions in one package with a checksum. The school enters the certificates it has issued in a register.",
  "Wskazujesz opublikowaną klasyfikację roczną każdej klasy.":
    "Pick the published final grades of each class.",
  "Wpisujesz decyzję o promocji każdego ucznia i jej uzasadnienie.":
    "Enter the decision on each pupil and the reason for it.",
  "Zamykasz rok i pobierasz pakiet archiwalny.": "Close the year and download its archive.",
  "Rejestrujesz wydane dokumenty i układasz klasy na nowy rok.":
    "Register the documents you issue and plan the new year’s classes.",
  "O promocji decyduje człowiek, nigdy średnia ani AI. Zamknięcie blokuje dziennik tego roku. Korektę może otworzyć tylko dyrekcja, podając powód, a wcześniejsze pakiety pozostają nienaruszone.":
    "People decide who moves up, never an average and never AI. Closing locks that year’s records. Only the school’s leaders can open a correction, giving a reason, and earlier packages stay untouched.",
  "Działa bez AI, najwygodniej na komputerze. Pakiet i rejestr nie zastępują urzędowych druków, podpisów ani archiwizacji wymaganej przepisami.":
    "Works without AI, best on a computer. The package and the register don’t replace official forms, signatures or the archiving required by law.",
  "Organizator opisuje plan, koszt i termin odpowiedzi. Opiekun wyraża zgodę albo odmawia, osobno dla każdego dziecka. Gdy plan się zmieni, powstaje nowa wersja i wcześniejsze zgody trzeba potwierdzić jeszcze raz. Nauczyciel cały czas widzi, na czyją decyzję czeka.":
    "The organiser describes the plan, the cost and when to reply by. Parents say yes or no, separately for each child. When the plan changes, it becomes a new version, and those who had agreed are asked to confirm. Teachers can always see whose decision they are waiting for.",
  "Organizator zapisuje plan wyjazdu i wybiera klasę.":
    "The organiser saves the plan and chooses the class.",
  "Rodzic czyta plan i warunki, a potem podejmuje decyzję.":
    "Parents read the plan and the conditions, then decide.",
  "Gdy plan się zmieni, rodzic potwierdza zgodę jeszcze raz.":
    "If the plan changes, parents confirm their consent again.",
  "Przed wyjazdem organizator pobiera listę uczestników w pliku CSV.":
    "Before the trip, the organiser downloads the list of participants as a CSV file.",
  "Brak odpowiedzi nie oznacza zgody. Zgodę można wycofać aż do wyjazdu, a historia pokazuje, której wersji planu dotyczyła każda decyzja.":
    "Silence doesn’t mean yes. Consent can be withdrawn until the trip sets off, and the history shows which version of the plan each decision was about.",
  "Rodzic odpowie z telefonu albo komputera, bez AI. Aplikacja nie przyjmuje wpłat za wyjazd: sposób rozliczenia ustala szkoła.":
    "Parents can answer from a phone or a computer, without AI. The app doesn’t take payments for trips: the school decides how they are paid for.",
  "Nauczyciel zapisuje temat lekcji i oceny z krótkim komentarzem. Jedna tabela zbiera oceny bieżące, przewidywane i końcowe całej klasy, dla wybranego przedmiotu i okresu. Uczeń widzi swoje oceny, a rodzic oceny swoich dzieci, razem z wagą i informacją zwrotną.":
    "Teachers record the topic of the lesson and grades with a short comment. One table brings together a whole class’s current, predicted and final grades for the subject and period you choose. Pupils see their own grades and parents see their children’s, with the weight and the feedback.",
  "Wybierasz klasę, przedmiot i okres.": "Choose a class, a subject and a period.",
  "Dodajesz ocenę, jej wagę i krótką informację zwrotną.":
    "Add a grade, its weight and a few words of feedback.",
  "Poprawę łączysz z oceną, której dotyczy.": "Link a resit to the original grade.",
  "Rodzic potwierdza, że zna ocenę przewidywaną.":
    "Parents confirm that they have seen a predicted grade.",
  "Średnia tylko pomaga, a ocenę końcową wystawia nauczyciel. Każda zmiana wpisu zostaje w historii razem z autorem i datą.":
    "The average is only a guide: final grades are set by teachers. Every change to an entry stays in its history, with its author and date.",
  "Zanim VovazEzozer zastąpi obecny dziennik elektroniczny szkoły, trzeba sprawdzić jej procedury, dokumenty i przeniesienie danych. Oceny i tematy wpiszesz na komputerze lub w telefonie, bez AI.":
    "Before VovazEzozer replaces a school’s current e-register, the school’s procedures, documents and data transfer need to be checked. Enter grades and topics on a computer or on a phone, without AI.",
  "Powtarzające się lekcje planujesz w jednym formularzu, z pominięciem świąt i wyjazdów. Zanim je zapiszesz, zobaczysz dni, w których klasa, nauczyciel lub sala są zajęte. Zastępstwo, inna sala albo odwołana lekcja od razu pojawiają się w planie tygodnia uczniów, rodziców i nauczycieli.":
    "Plan recurring lessons in a single form, leaving out holidays and trips. Before you save, you see the days when the class, the teacher or the room is taken. Cover, a change of room or a cancelled lesson appears at once in the weekly timetable of pupils, parents and teachers.",
  "Podajesz dni tygodnia, godziny i okres do 90 dni.":
    "Give the weekdays, the times and a period of up to 90 days.",
  "W podglądzie pomijasz dni wolne i te z kolizją.":
    "In the preview, skip holidays and days with a clash.",
  "Zapisujesz wszystkie lekcje naraz.": "Save all the lessons at once.",
  "Gdy ktoś zachoruje, dyrekcja wyznacza zastępstwo lub odwołuje lekcję.":
    "When somebody is ill, the school’s leaders arrange cover or cancel the lesson.",
  "System nie układa planu za szkołę. Pokazuje kolizje i nie zapisze cyklu, który je ma, a wybór zostawia ludziom.":
    "The system doesn’t make the timetable for you. It shows clashes, won’t save a series that has any, and leaves the choice to people.",
  "System szuka kolizji wśród lekcji zapisanych w VovazEzozer, bez AI. Plan otworzysz w przeglądarce i w aplikacji na Androida.":
    "The system looks for clashes among the lessons saved in VovazEzozer, without AI. Open the timetable in the browser or in the Android app.",
  "Na lekcji nauczyciel zaznacza obecność całej klasy i zapisuje ją jednym przyciskiem. Rodzic widzi nieobecność dziecka i prosi o usprawiedliwienie wybranych dni. Wniosek przyjmuje lub odrzuca wychowawca albo dyrekcja, a rodzic dostaje odpowiedź.":
    "In class, the teacher marks everybody’s attendance on one list and saves it at the press of a button. Parents see their child’s absence and ask for the days to be excused. The form tutor or the school’s leaders accept or decline, and the parent gets an answer.",
  "Otwierasz lekcję i zaznaczasz, kogo na niej nie ma.":
    "Open the lesson and mark who isn’t there.",
  "Zapisujesz listę całej klasy.": "Save the list for the whole class.",
  "Rodzic wskazuje dni i podaje powód nieobecności.":
    "Parents pick the days and give the reason for the absence.",
  "Wychowawca czyta wniosek i podejmuje decyzję.": "The form tutor reads the note and decides.",
  "O każdym wniosku decyduje człowiek. Przyjęcie zmienia tylko nieobecności tego ucznia w podanych dniach, a spóźnienia i zwolnienia zostawia bez zmian.":
    "A person decides on every absence note. Accepting one only changes this pupil’s absences on the days given; lateness and exemptions stay as they are.",
  "Na komputerze listę wypełnisz z samej klawiatury, na telefonie dotykiem. Działa bez AI, wymaga połączenia z internetem.":
    "On a computer you can fill in the list from the keyboard alone, on a phone by touch. Works without AI and needs an internet connection.",

  // Management
  "Organ prowadzący widzi w jednej tabeli liczbę uczniów, nauczycieli i klas oraz frekwencję z bieżącego miesiąca. Dane szkoły pojawiają się dopiero wtedy, gdy jej dyrekcja przyjmie zaproszenie. Może się też w każdej chwili wycofać, a wtedy liczby znikają z tabeli.":
    "A school authority sees the number of pupils, teachers and classes, and this month’s attendance, in one table. A school’s figures only appear once its leaders have accepted the invitation. They can withdraw at any time, and the figures then disappear from the table.",
  "Administrator platformy tworzy organizację i zaprasza szkołę.":
    "The platform’s administrator sets up the organisation and invites the school.",
  "Dyrekcja czyta, na jakiej podstawie ma udostępnić dane.":
    "The school’s leaders read on what basis the data would be shared.",
  "Włącza udostępnianie albo odmawia i zapisuje powód.":
    "They switch sharing on or decline, and record the reason.",
  "Organ prowadzący porównuje szkoły i pobiera dane w pliku CSV.":
    "The school authority compares schools and downloads the data as a CSV file.",
  "Sieć nie daje wglądu w dzienniki, rozmowy ani dokumentację specjalistów. Gdy wpisów jest zbyt mało, frekwencja pozostaje ukryta, żeby nikogo nie dało się rozpoznać.":
    "A network doesn’t give access to gradebooks, conversations or specialists’ notes. Where there are too few entries, attendance stays hidden so that nobody can be recognised.",
  "W przeglądarce, dla dyrekcji i osób, którym administrator platformy nadał imienny dostęp. Podstawę prawną udostępnienia danych ustalają szkoła i jej organ prowadzący.":
    "In the browser, for school leaders and for people whom the platform’s administrator has given access by name. The school and its authority settle the legal basis for sharing.",
  "Wybierasz pakiet na miesiąc albo rok i płacisz na stronie operatora: Stripe odnawia abonament, Przelewy24 przyjmuje jedną wpłatę za jeden okres. Zamówienie ma numer, stan i potwierdzenie do pobrania. Fakturę do opłaconego zamówienia sprzedawca wystawia w Fakturowni.":
    "Choose a plan for a month or a year and pay on the payment provider’s page: Stripe renews the subscription, Przelewy24 takes one payment for one period. Each order has a number, a status and a receipt to download. For a paid order, the seller issues an invoice through Fakturownia.",
  "Zapisujesz dane odbiorcy.": "Save the buyer’s details.",
  "Wybierasz pakiet, okres i sposób płatności.": "Choose a plan, a period and a payment method.",
  "Płacisz na stronie operatora płatności.": "Pay on the payment provider’s page.",
  "Sprawdzasz, do kiedy pakiet jest opłacony, i pobierasz potwierdzenie.":
    "Check how long the plan is paid for, and download the receipt.",
  "Powrót ze strony operatora nie jest jeszcze dowodem zapłaty: stan zmienia się po jej potwierdzeniu. Ponowiona próba wraca do tego samego zamówienia i nie tworzy drugiego.":
    "Coming back from the provider’s page is not yet proof of payment: the status changes once the provider has confirmed it. Trying again returns to the same order and doesn’t create a second one.",
  "Pakiet kupisz w przeglądarce, a w aplikacji na telefon sprawdzisz zamówienia. Płatności i faktury działają, gdy sprzedawca połączy i włączy swoje konta u dostawców.":
    "Buy a plan in the browser and check your orders in the phone app. Payments and invoices work once the seller has connected and switched on accounts with the providers.",
  "Rodzic widzi tydzień swojego dziecka, nauczyciel postępy klas, a dyrekcja liczby całej szkoły. Raport rozwoju ucznia łączy oceny, frekwencję, oddane prace i samodzielne ćwiczenia. Pokazuje mocne strony i następny mały krok, a na zebranie można go zabrać jako PDF.":
    "Parents see their child’s week, teachers the progress of their classes, and school leaders the figures for the whole school. A pupil’s progress report brings together grades, attendance, work handed in and independent practice. It shows strengths and the next small step, and comes as a PDF for parents’ evening.",
  "Wybierasz ucznia i okres, od 4 do 20 tygodni.": "Choose a pupil and a period of 4 to 20 weeks.",
  "Sprawdzasz, co się zmieniło w ocenach i frekwencji.":
    "See what has changed in grades and attendance.",
  "Czytasz o mocnych stronach i następnym kroku.": "Read about strengths and the next step.",
  "Pobierasz raport i rozmawiasz o nim z uczniem lub rodzicem.":
    "Download the report and talk it over with the pupil or a parent.",
  "Raport nie stawia diagnoz i nie porównuje dzieci ze sobą. Osobna lista podpowiada nauczycielowi, komu warto pomóc: według stałych reguł, bez AI. Rozmowy z tutorem i notatki specjalistów pozostają poza raportem.":
    "The report doesn’t make diagnoses or compare children. A separate list shows teachers which pupils could use some help, by fixed rules and without AI. Conversations with the tutor and specialists’ notes stay out of the report.",
  "Obraz powstaje z wpisów w VovazEzozer, więc nie obejmuje nauki poza nim. Raporty otworzysz w przeglądarce i w aplikacji na Androida.":
    "The picture is drawn from entries in VovazEzozer, so it doesn’t include learning elsewhere. Open reports in the browser or in the Android app.",
  "Rola, przypisana klasa i powiązanie z dzieckiem decydują, co zobaczy dana osoba. Dyrekcja osobno włącza rozmowę z AI, głos i analizę zdjęć, także dla poszczególnych grup wieku. Na każdą z tych funkcji musi się też zgodzić rodzic ucznia, który może potem zgodę wycofać.":
    "A person’s role, their classes and their link to a child decide what they see. School leaders switch on AI conversations, voice and photo analysis one by one, and can do so for each age group. A pupil’s parent has to agree to each of them, too, and can withdraw consent.",
  "Dodajesz konto i wybierasz jego rolę.": "Add an account and choose its role.",
  "Przypisujesz klasy albo łączysz rodzica z dzieckiem.":
    "Assign classes, or link a parent to a child.",
  "Ustalasz, z czego i od jakiego wieku uczniowie mogą korzystać.":
    "Decide what pupils may use, and from what age.",
  "W historii zmian sprawdzasz, kto i kiedy coś zmienił.":
    "In the change history, see who changed something and when.",
  "Uprawnienia sprawdza serwer, a nie tylko widok na ekranie. Administrator szkoły i organ prowadzący potwierdzają logowanie drugim składnikiem. Historii zmian nie da się edytować.":
    "The server checks permissions, not just the view on the screen. School administrators and school authorities use two-step verification to sign in. The change history can’t be edited.",
  "Zasady ustala dyrekcja, na komputerze lub w telefonie. Uczeń nie skorzysta z AI, dopóki szkoła nie potwierdzi zasad, a rodzic nie wyrazi zgody.":
    "School leaders set the rules, on a computer or on a phone. Pupils can’t use AI until the school has confirmed the rules and a parent has agreed.",
  "Uczniów i rodziców przenosisz z pliku CSV. Podgląd pokazuje każdy wiersz z uwagami, a zapisać można tylko listę bez błędów. Nowe osoby dostają własne dane do logowania. Dziennik, konta i klasy szkoła pobierze, kiedy zechce, w archiwum XML.":
    "Bring in pupils and parents from a CSV file. The preview shows every line with its problems, and only a list without errors can be saved. New people get their own sign-in details. The school can download its records, accounts and classes as an XML archive whenever it likes.",
  "Ustalamy zakres pilotażu i klasy, które zaczną.":
    "Together we agree on the scope of a pilot and the classes to start with.",
  "Dodajesz te klasy i wczytujesz listę uczniów z opiekunami.":
    "Add those classes and load the list of pupils and parents.",
  "Poprawiasz wskazane wiersze i zatwierdzasz import.":
    "Correct the lines it points out and confirm the import.",
  "Po pilotażu szkoła decyduje, czy i kiedy dołączą następne klasy.":
    "After the pilot, the school decides whether and when more classes join.",
  "Podgląd niczego nie zapisuje, a istniejące konta zachowują swoje hasła. W archiwum nie ma haseł, kluczy API ani rozmów z tutorem.":
    "The preview saves nothing, and existing accounts keep their passwords. The archive contains no passwords, API keys or conversations with the tutor.",
  "W przeglądarce, bez AI. Przed pracą na prawdziwych danych potrzebne są umowy i odbiór przez szkołę. Archiwum nie jest gotowym importem do innych dzienników.":
    "In the browser, without AI. Before you work with real data, agreements and the school’s acceptance are needed. The archive is not a ready-made import for other e-registers.",

  // Pupils
  "Uczeń pisze, co sprawia mu trudność, a Velta pyta, tłumaczy i podsuwa pierwszy krok. Wynik zostaje do samodzielnego odkrycia. Za zgodą szkoły i rodzica można też zadać pytanie głosem albo pokazać zdjęcie zadania. Do rozmowy o zadaniu można później wrócić.":
    "Pupils write what they find hard, and Velta asks, explains and suggests a first step. The answer is left for them to discover. If the school and a parent agree, they can also ask out loud or show a photo of the task. They can come back to a conversation about a task later.",
  "Uczeń opisuje zadanie i miejsce, w którym utknął.":
    "Pupils describe the task and where they got stuck.",
  "Odpowiada na krótkie pytanie i robi pierwszy krok.":
    "They answer a short question and take the first step.",
  "Jeśli trzeba, prosi o następną wskazówkę.": "If they need it, they ask for another hint.",
  "Ważne rzeczy sprawdza potem z nauczycielem.":
    "Later, they check anything important with a teacher.",
  "Rodzice i nauczyciele nie czytają tych rozmów. AI może się pomylić, o czym uczeń dowiaduje się od razu. Gdy dziecko pisze, że dzieje mu się coś złego, zobaczy, jak poprosić o pomoc dorosłego.":
    "Parents and teachers don’t read these conversations. AI can be wrong, and pupils are told so from the start. A child who writes that something bad is happening is shown how to ask an adult for help.",
  "Tutor odpowiada w przeglądarce i w aplikacji na Androida, gdy szkoła włączy AI, a rodzic wyrazi zgodę. Szkoła może go wyłączyć w wybranych grupach wieku.":
    "The tutor answers in the browser and in the Android app, once the school has switched on AI and a parent has agreed. The school can switch it off for chosen age groups.",
  "Dodawanie, odejmowanie, mnożenie i dzielenie, a do tego zegar i ułamki. Każde ćwiczenie ma trzy etapy: pomysł, krok pośredni i wynik. Po trzech rozwiązanych bez pomocy rośnie poziom. Przerwane zadanie czeka tam, gdzie uczeń je zostawił.":
    "Adding, subtracting, multiplying and dividing, plus clocks and fractions. Every exercise has three stages: an idea, a step on the way and the answer. After three solved without help, the level goes up. An unfinished exercise waits where the pupil left it.",
  "Uczeń wybiera, co dziś poćwiczy.": "Pupils choose what to practise today.",
  "Zastanawia się, od czego wygodnie zacząć.": "They think about a handy way to begin.",
  "Liczy krok po kroku, a w razie potrzeby prosi o wskazówkę.":
    "They work it out step by step, and ask for a hint if they need one.",
  "Kończy ćwiczenie i widzi, ile ma ich już za sobą.":
    "They finish and see how many exercises they have done.",
  "Wskazówka nie odbiera postępów, a wynik nie jest oceną szkolną. Rodzic widzi, co ćwiczyło dziecko, a nauczyciel, z czym klasa radzi sobie samodzielnie.":
    "Nobody loses progress by asking for a hint, and the result is not a school grade. Parents see what their child has practised, and teachers what the class can do on its own.",
  "Ćwiczenia powstają bez AI, więc nie potrzebują klucza ani ustawień dostawcy. Uczeń rozwiąże je na komputerze i w telefonie.":
    "The exercises are made without AI, so you don’t need a provider’s key or settings. Pupils can do them on a computer or on a phone.",
  "Pięć krain prowadzi przez liczby, słowa, wiedzę o świecie, AI i bezpieczeństwo w sieci. Misja to krótka wyprawa z trzema zagadkami, a misje dla klasy ucznia są na początku. Za ukończenie każdej uczeń dostaje punkty doświadczenia, a odznaki doceniają wysiłek i wytrwałość.":
    "Five lands lead through numbers, words, knowledge of the world, AI and staying safe online. A mission is a short adventure with three puzzles, and those for the pupil’s own year group come first. Finishing one earns experience points, and badges reward effort and perseverance.",
  "Uczeń wybiera krainę na mapie.": "Pupils choose a land on the map.",
  "Otwiera misję i rozwiązuje trzy zagadki.": "They open a mission and solve its three puzzles.",
  "Po pomyłce dostaje wskazówkę i próbuje dalej.": "After a mistake they get a hint and try again.",
  "Zbiera punkty i rusza do następnej misji.":
    "They collect points and set off on the next mission.",
  "Nie ma rankingu ani zakupów za prawdziwe pieniądze. Ukończenie misji zapisuje serwer, a punkty za każdą z nich przyznaje tylko raz.":
    "There is no leaderboard and nothing to buy with real money. The server records each finished mission and gives its points only once.",
  "Misje uzupełniają naukę i nie wpływają na oceny. Działają bez AI, w przeglądarce i w aplikacji na Androida.":
    "Missions add to learning and don’t affect grades. They work without AI, in the browser and in the Android app.",
  "Fałszywa promocja, prośba o kod z SMS-a, przykry komentarz: każda historia stawia ucznia przed wyborem i wyjaśnia, co z niego wynika. Obok można wkleić podejrzaną wiadomość i sprawdzić, co w niej ostrzega. Jej treść nie opuszcza urządzenia.":
    "An offer too good to be true, a request for a code from a text message, a hurtful comment: each story gives pupils a choice and explains what comes of it. Next to the stories, they can paste a suspicious message and see its warning signs. The text never leaves the device.",
  "Uczeń wybiera temat, na przykład hasła albo nieznajomych w sieci.":
    "Pupils choose a topic, such as passwords or strangers online.",
  "Czyta krótką historię o życiu w sieci.": "They read a short story about life online.",
  "Decyduje, co zrobią jej bohaterowie.": "They decide what its characters will do.",
  "Dowiaduje się, dlaczego ten wybór pomaga albo szkodzi.":
    "They find out why that choice helps or harms.",
  "Wybory w historiach nie służą do oceniania dziecka. Brak ostrzeżeń nie dowodzi, że wiadomość jest bezpieczna, dlatego w razie wątpliwości warto pokazać ją dorosłemu.":
    "Choices in the stories are not used to judge a child. A message without warning signs isn’t always safe, so when in doubt it’s worth showing it to an adult.",
  "W niebezpieczeństwie ćwiczenie nie zastąpi rozmowy z dorosłym ani numeru 112. Historie działają bez AI, na komputerze i w telefonie.":
    "In an emergency, an exercise doesn’t replace talking to an adult or calling 112. The stories work without AI, on a computer and on a phone.",

  // School and home
  "Nauczyciel udostępnia klasie terminy rozmów, w szkole lub online. Rodzic rezerwuje wolną godzinę dla swojego dziecka i może dopisać, o czym chce porozmawiać. Obie strony dostają powiadomienie, także wtedy, gdy spotkanie zostanie odwołane.":
    "Teachers offer a class times to talk, at school or online. Parents book a free slot for their own child and can add what they would like to talk about. Both sides are notified, and told again if the meeting is cancelled.",
  "Nauczyciel dodaje termin i miejsce rozmowy.": "The teacher adds a time and a place.",
  "Rodzic wybiera wolną godzinę i dziecko, o którym chce porozmawiać.":
    "Parents choose a free slot and the child they want to talk about.",
  "Zapisuje spotkanie w swoim kalendarzu.": "They save the meeting to their calendar.",
  "Po rozmowie nauczyciel oznacza ją jako zakończoną.":
    "Afterwards, the teacher marks the meeting as finished.",
  "Jeden termin należy do jednej rodziny. Temat rozmowy znają tylko rodzice, nauczyciel i dyrekcja. Spotkanie nie wpływa na oceny ani frekwencję.":
    "Each slot belongs to one family. Only the parents, the teacher and the school’s leaders know what the meeting is about. It has no effect on grades or attendance.",
  "VovazEzozer nie prowadzi rozmów wideo: link do spotkania online podaje nauczyciel. Termin zarezerwujesz na komputerze lub w telefonie, bez AI.":
    "VovazEzozer doesn’t have built-in video calls: the teacher provides the link to an online meeting. Book a slot on a computer or on a phone, without AI.",
  "Nauczyciel pisze do rodzica, ucznia albo całej klasy, a odpowiedzi wracają w osobnych rozmowach. Przy ważnym ogłoszeniu może poprosić o potwierdzenie i sprawdzić, kogo jeszcze brakuje. Na częste sprawy czekają gotowe szablony.":
    "Teachers write to a parent, a pupil or a whole class, and replies come back in separate conversations. With an important announcement they can ask people to confirm that they have read it, and see who hasn’t yet. Templates are ready for everyday matters.",
  "Wybierasz osobę albo grupę z listy swoich kontaktów.":
    "Choose a person or a group from your contacts.",
  "Piszesz od początku lub zaczynasz od szablonu.": "Write from scratch or start from a template.",
  "Czytasz wiadomość jeszcze raz i wysyłasz.": "Read the message once more and send it.",
  "Odpowiedź znajdziesz w tej samej rozmowie.": "You’ll find the reply in the same conversation.",
  "Kontakty zależą od roli: rodzice piszą do pracowników szkoły, nie do innych rodzin. Polecenie głosowe otworzy wiadomości, ale żadnej nie wyśle.":
    "Contacts depend on the role: parents write to school staff, not to other families. A voice command opens messages but never sends one.",
  "Piszesz w przeglądarce albo w aplikacji na Androida, bez AI. Powiadomienia na telefonie wymagają zgody na urządzeniu i konfiguracji usługi.":
    "Write in the browser or in the Android app, without AI. Notifications on a phone need permission on the device and a configured service.",
  "Zatwierdzony materiał otwierasz na ekranie w klasie, a slajdy zmieniasz z telefonu lub komputera. Z jego pytań wyboru powstaje quiz, który każdy uczeń rozwiązuje u siebie. Projekt klasowy ma role, etapy i termin, a uczniowie dopisują, co już zrobili.":
    "Open approved material on the classroom screen and change the slides from a phone or a computer. Its multiple-choice questions become a quiz that pupils take on their own devices. A class project has roles, stages and a deadline, and pupils add what they have done.",
  "Uruchamiasz tablicę z zatwierdzonego materiału.": "Start the board from approved material.",
  "Otwierasz jej link na dużym ekranie i zmieniasz slajdy.":
    "Open its link on the big screen and change the slides.",
  "Publikujesz materiał, a klasa rozwiązuje quiz.":
    "Publish the material, and the class takes the quiz.",
  "Przy większym temacie zakładasz projekt i dzielisz role.":
    "For a larger topic, start a project and share out the roles.",
  "Tablica pokazuje wyłącznie treść dla ucznia, nigdy klucz odpowiedzi. Jej link wygasa po 8 godzinach albo wcześniej, gdy ją zamkniesz. Wynik quizu nie staje się oceną.":
    "The board only shows what is meant for pupils, never the answers. Its link expires after 8 hours, or sooner if you close the board. A quiz result doesn’t become a grade.",
  "Na ekranie w klasie wystarczy przeglądarka z internetem. Działa bez AI, także z materiałem napisanym w całości przez Ciebie.":
    "All the classroom screen needs is a browser and the internet. It works without AI, and with material that you have written entirely yourself.",
  "To samo konto działa w przeglądarce i w aplikacji na Androida. „Co mam dziś?” albo „Otwórz frekwencję” prowadzi prosto do właściwego ekranu. Gdy nauczyciel powie „Przygotuj kartkówkę dla klasy 4a”, formularz otworzy się z wybraną klasą i rodzajem pracy.":
    "The same account works in the browser and in the Android app. “What do I have today?” or “Open attendance” leads straight to the right screen. When a teacher says “Prepare a short test for class 4A”, the form opens with the class and the kind of test already chosen.",
  "Mówisz albo piszesz, czego potrzebujesz.": "Say or type what you need.",
  "Czytasz, jak VovazEzozer rozumie polecenie.": "Read how VovazEzozer understands the command.",
  "Poprawiasz je albo naciskasz „Wykonaj”.": "Correct it, or press “Go”.",
  "Na otwartym ekranie decydujesz, co dalej.":
    "On the screen that opens, you decide what happens next.",
  "Polecenie niczego nie wysyła, nie publikuje i nie usuwa. Mikrofon działa dopiero po naciśnięciu przycisku, a nagrań ani historii poleceń nie zapisujemy.":
    "A command never sends, publishes or deletes anything. The microphone only works after you press the button, and we keep neither recordings nor a history of commands.",
  "Polecenie głosowe wydasz w aplikacji na telefonie, który rozpoznaje polską mowę, a w przeglądarce je wpiszesz. Głos może wyłączyć szkoła.":
    "Speak commands in the app on a phone that recognises Polish speech; in the browser, type them. The school can switch voice off.",
  "Rodzic widzi, co dziecko ostatnio ćwiczyło i ile zadań rozwiązało bez podpowiedzi. Do każdej umiejętności dostaje krótką zabawę z tym, co jest w domu: guzikami, zegarem albo jabłkiem do podziału. Nie trzeba znać programu ani niczego drukować.":
    "Parents see what their child has been practising and how many exercises they solved without hints. With every skill comes a short activity with things from around the house: buttons, a clock or an apple to share. There is no need to know the curriculum or print anything.",
  "Wybierasz dziecko i sprawdzasz, co ostatnio ćwiczyło.":
    "Choose a child and see what they have been practising.",
  "Czytasz pomysł na dziesięć minut bez ekranu.": "Read an idea for ten minutes without a screen.",
  "Bawicie się razem, a potem zamieniacie rolami.": "Play together, then swap roles.",
  "Na koniec pytasz, skąd wiadomo, że wynik się zgadza.":
    "At the end, ask how you can tell that the answer is right.",
  "Rodzic widzi postępy, nigdy treść rozmów dziecka z tutorem. Wspólna zabawa nie wpływa na oceny i nikogo z nikim nie porównuje.":
    "Parents see progress, never what their child says to the tutor. Playing together has no effect on grades, and nobody is compared.",
  "Gotowe pomysły działają bez AI, w przeglądarce i w aplikacji na Androida. Podsumowanie przygotowane przez AI jest dodatkiem, który włącza szkoła.":
    "The ready-made ideas work without AI, in the browser and in the Android app. A summary written by AI is an extra that the school switches on.",
};
