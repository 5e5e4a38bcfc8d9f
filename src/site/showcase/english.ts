/**
 * Maps the Polish text of the showcase to English, with the Polish wording as the key. A `{p0}`
 * marks the place of an inserted value: `Telefon: ${onPhone.title}` matches "Telefon: {p0}". Text
 * that spans several lines in JSX is one line here, because JSX joins the lines with single
 * spaces. Text split by a tag has one entry for each piece, as with "Dobre narzędzia." and the
 * emphasised "Lepszy szkolny dzień.". Changing a Polish sentence means changing its key too, and
 * the compiler won't report a mismatch, since any string is accepted as a key.
 */
export const english: Record<string, string> = {
  // Devices
  "{p0} — ekran VovazEzozer na komputerze": "{p0}: VovazEzozer on a computer",
  "{p0} — ekran VovazEzozer w telefonie": "{p0}: VovazEzozer on a phone",
  "Komputer: {p0}": "Computer: {p0}",
  "Telefon: {p0}": "Phone: {p0}",
  "Ilustracja poglądowa i prawdziwe ekrany aplikacji VovazEzozer":
    "An illustration, with real screens of the VovazEzozer app",
  "Wybierz perspektywę": "Choose a point of view",
  "Ekrany: {p0}": "Screens: {p0}",
  "Pokaż na pierwszym planie widok komputera: {p0}": "Bring the computer to the front: {p0}",
  "Pokaż na pierwszym planie widok telefonu: {p0}": "Bring the phone to the front: {p0}",
  "Prawdziwe ekrany aplikacji VovazEzozer · przykładowa szkoła":
    "Real screens of the VovazEzozer app · example school",
  "Poznaj funkcję": "About this feature",

  // Teacher
  "Pulpit na dziś": "Today at a glance",
  "Dzisiejsze lekcje, prace do sprawdzenia, nieobecności i wiadomości.":
    "Today’s lessons, work to mark, absences and messages.",
  "Z planu prosto do obecności": "From timetable to register",
  "Postępy i stan klas": "How each class is doing",
  "Przygotowanie lekcji z AI": "Lesson planning with AI",
  "Pracownia lekcji": "Lesson workshop",
  "Wybierasz format, opisujesz pomysł i sprawdzasz materiał, zanim zobaczą go uczniowie.":
    "Choose a format, describe your idea and check the material before pupils see it.",
  "Sześć gotowych formatów": "Six formats to start from",
  "Trzy poziomy trudności z AI": "Three levels of difficulty with AI",
  "Nic nie publikuje się samo": "Nothing is published by itself",
  "Oceny z wagą, kategorią i informacją zwrotną, a obok klasyfikacja.":
    "Grades with weight, category and feedback, beside the mid-year and annual grades.",
  "Filtry klasy, przedmiotu i dat": "Filter by class, subject and date",
  "Pomocnicza średnia przedmiotu": "A working average per subject",
  "Historia każdego wpisu": "The history of every entry",
  "Praca na czas, odpowiedzi zapisywane na bieżąco, a o ocenie decydujesz Ty.":
    "Timed tests save each answer as it is given, and the grade is up to you.",
  "Stała treść i lista uczniów": "Fixed questions and pupil list",
  "Wyniki dopiero po udostępnieniu": "Results once you release them",
  "Eksport do pliku CSV": "Export as a CSV file",
  "Cykle lekcji, zastępstwa, wycieczki i terminy w jednym tygodniu.":
    "Lessons, cover, trips and deadlines in one week.",
  "Kontrola kolizji": "Clashes are caught",
  "Odwołania i zastępstwa": "Cancellations and cover",
  "Terminy szkoły obok lekcji": "School dates beside the lessons",

  // Pupil
  "Powitanie, dzisiejsze misje i krótki plan nauki.":
    "A welcome, today’s missions and a short plan for learning.",
  "Kroki planu z czasem": "Each step says how long it takes",
  "Nauka, misje, avatar i klasa": "Learning, missions, avatar, class",
  "Odznaki bez rankingów": "Badges, no league tables",
  "Pięć krain z misjami, a w każdej misji trzy zagadki.":
    "Five lands of missions, with three puzzles in each mission.",
  "Poziom i punkty doświadczenia": "Levels and experience points",
  "Wskazówka zamiast odpowiedzi": "A hint instead of the answer",
  "Misje o bezpieczeństwie w sieci": "Missions on staying safe online",
  "Tutor Velta": "Velta the tutor",
  "Tutor prowadzi pytaniami, a dostęp zależy od zgody opiekuna i zasad szkoły.":
    "The tutor leads with questions; access depends on a parent’s consent and the school’s rules.",
  "Bez gotowych odpowiedzi": "No ready-made answers",
  "Rozmowa pozostaje prywatna": "Conversations stay private",
  "Rodzic widzi same postępy": "Parents see progress only",
  "Krótkie ćwiczenia z działań, zegara i ułamków.":
    "Short exercises in arithmetic, telling the time and fractions.",
  "Wskazówka na każdym etapie": "A hint at every stage",
  "Trudność rośnie z uczniem": "Gets harder as pupils improve",
  "Działa także bez AI": "Works without AI, too",

  // Parent
  "Ten tydzień dziecka": "Your child’s week",
  "Oceny, obecność, zadania i krótkie podsumowanie.":
    "Grades, attendance, homework and a short summary.",
  "Przedmioty z ostatnich 7 dni": "Subjects over the last 7 days",
  "Pomysł na 10 minut bez ekranu": "Ten minutes away from screens",
  "Sprawy do Twojej decyzji": "What awaits your decision",
  "Rozmowy ze szkołą z potwierdzeniem przeczytania.":
    "Conversations with the school, with read receipts.",
  "Jeden wątek na jeden temat": "One thread for each topic",
  "Odpowiedź widać od razu": "Replies appear at once",
  "Ponowienie bez duplikatów": "Resending makes no duplicates",
  "Z telefonu prosisz o usprawiedliwienie i widzisz decyzję wychowawcy.":
    "From your phone, ask for an absence to be excused and see the form tutor’s decision.",
  "Powiadomienie o nieobecności": "An alert when your child is absent",
  "Wniosek z dniami i powodem": "A request with dates and reason",
  "Status każdego wniosku": "The status of every request",
  "Zgadzasz się na konkretną wersję planu wyjazdu, a każda decyzja zostaje w historii.":
    "You agree to one version of the plan, and every decision stays on record.",
  "Nowa wersja, nowa zgoda": "A new version, a new consent",
  "Powiadomienie z terminem decyzji": "An alert with the deadline",
  "Historia wszystkich decyzji": "A history of all decisions",

  // Head
  "Centrum szkoły": "School hub",
  "Liczba uczniów i nauczycieli, aktywność tygodnia oraz użycie modułów i AI.":
    "Pupils, teachers, the week’s activity, and how modules and AI are used.",
  "Zgłoszenia i sprawy w toku": "New and open requests",
  "Aktywność klas z 7 dni": "Class activity over 7 days",
  "Nauka bezpieczeństwa w sieci": "Learning to be safe online",
  "Ćwiczenia, oceny i frekwencja w jednym zestawieniu.":
    "Exercises, grades and attendance in one overview.",
  "Podsumowanie klasy z 30 dni": "A class’s last 30 days",
  "Powtórka dopasowana do klasy": "Revision to suit the class",
  "Raport w PDF": "A report as a PDF",
  "Klasyfikacja, decyzje o promocji, zamknięcie roku i przygotowanie nowego.":
    "Final grades, who moves up, closing one year and preparing the next.",
  "Archiwum i blokada dziennika": "An archive and locked records",
  "Korekta tylko z uzasadnieniem": "Corrections only with a reason",
  "Rejestr wydanych dokumentów": "A register of issued documents",

  // Administration
  Administracja: "Administration",
  "Role i klasy uczniów, rodziców i pracowników, PIN-y dla dzieci oraz import kont.":
    "Roles and classes of pupils, parents and staff, PINs for children, and account import.",
  "Powiązania rodzica z dzieckiem": "Parents linked to their children",
  "Import kont z podglądem": "Account import with a preview",
  "Drugi składnik logowania": "Two-step verification",
  "Firma, płatności i faktury": "Company, payments and invoices",
  "Dane sprzedawcy, Przelewy24, Stripe i Fakturownia, osobno do prób i do sprzedaży.":
    "Seller details, Przelewy24, Stripe and Fakturownia, with testing kept apart from real sales.",
  "Klucze szyfrowane na serwerze": "Keys encrypted on the server",
  "Faktury do opłaconych zamówień": "Invoices for paid orders",
  "Zakup dopiero po konfiguracji": "No sales until it is set up",
  "Klienci, subskrypcje i cenniki w jednym panelu operatora.":
    "Clients, subscriptions and price lists in the operator’s console.",
  "Zużycie AI w liczbach": "AI use in figures",
  "Limity i zasady AI klienta": "AI limits and rules per client",

  // A school day
  "MNIEJ SZUKANIA. WIĘCEJ WSPÓŁPRACY.": "LESS SEARCHING. MORE WORKING TOGETHER.",
  "Dobre narzędzia.": "Good tools.",
  "Lepszy szkolny dzień.": "A better school day.",
  "Przygotowanie lekcji, kontakt ze szkołą i samodzielna nauka spotykają się w jednym miejscu.":
    "Preparing lessons, keeping in touch with the school and learning on your own, all in one place.",
  "Przykłady codziennej pracy": "Examples of everyday work",
  "Poznaj możliwości": "See what it can do",
  "Ilustracja scenariusza": "An illustration of the example",
  "VovazEzozer · przykład pracy": "VovazEzozer · an example",
  "Twoja decyzja na każdym etapie": "Your decision at every step",
  "Widok ilustruje przebieg pracy. Powiadomienia systemowe w telefonie wymagają skonfigurowanej usługi i zgody urządzenia.":
    "This is an illustration of how it works. Notifications on a phone need the push service to be set up, and permission on the device.",
  "Od omawianego działu do Twojego materiału.": "From the unit you teach to your own material.",
  "Asystent przygotowuje propozycję z tego, co właśnie omawiasz. Karta ucznia i klucz odpowiedzi mają osobne miejsca, a o udostępnieniu decydujesz Ty.":
    "The assistant drafts material from what you are teaching now. The pupil’s sheet and the answer key have separate places, and you decide what is shared.",
  "Klasa 4 · ułamki zwykłe · 15 minut": "Class 4 · fractions · 15 minutes",
  "Wybierasz format i zakres": "You choose format and scope",
  "Oceniasz propozycję AI": "You judge what AI suggests",
  "Zapisujesz prywatny szkic": "You save a private draft",
  "Udostępniasz po zatwierdzeniu": "You share it once approved",
  "Szkolny kontakt": "In touch with school",
  "Rozmowa, do której łatwo wrócić.": "A conversation that is easy to come back to.",
  "Każda sprawa ma swój wątek z potwierdzeniem przeczytania. Piszesz do osób, które w szkole pracują z Twoim dzieckiem, i do dyrekcji.":
    "Each matter has its own thread, with read receipts. You write to the staff who work with your child, and to the school’s leaders.",
  "Konsultacja · plan dalszej nauki": "Parent–teacher meeting · what to learn next",
  "Wybierasz właściwego nauczyciela": "You choose the right teacher",
  "Ustalasz temat rozmowy": "You say what it is about",
  "Odpowiadasz w tym samym wątku": "You reply in the same thread",
  "Wracasz do ustaleń w dowolnej chwili": "You can look back at any time",
  "Nauka w Twoim tempie": "Learning at your own pace",
  "Zrozumienie zostaje na dłużej.": "What you understand stays with you.",
  "Tutor pyta i podpowiada, zamiast rozwiązywać za Ciebie. O dostępie decydują szkoła i Twój opiekun. Ćwiczenia z podpowiedziami działają także bez AI.":
    "The tutor asks questions and gives hints instead of solving it for you. Your school and your parent decide whether you can use it. Guided exercises work without AI, too.",
  "Nie rozumiem, od czego zacząć…": "I don’t know where to start…",
  "Mówisz, co jest trudne": "You say what is hard",
  "Otrzymujesz jedną wskazówkę": "You get one hint",
  "Próbujesz własnego rozwiązania": "You try your own solution",
  "Rozmawiasz o kolejnym kroku": "You talk about the next step",
};
