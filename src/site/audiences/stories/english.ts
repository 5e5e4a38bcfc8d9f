/**
 * Pairs the Polish texts of the audience stories with their English wording, one group per
 * audience. Within a group the entries follow the page: heading, introduction, the day, the
 * example, benefits, questions, limits and the call to action. Lookup goes by the whole Polish
 * text, so order is only for the reader, but an edited sentence needs its key edited too. A text
 * shared by two audiences has one entry, so changing it affects both. Calls to action end without
 * a full stop on both sides, because RolePage adds one: "Explore ways to learn" becomes "Explore
 * ways to learn."
 */
export const english: Record<string, string> = {
  // Pupils
  "Twój pomysł. Twoje odkrycie.": "Your idea. Your discovery.",
  "Twoja supermoc.": "Your superpower.",
  "Na starcie czeka plan na dziś, najwyżej pięć kroków. Ćwiczysz działania, zegar i ułamki, przechodzisz misje na mapie VeltaQuest i oddajesz zadania nauczycielom. Gdy utkniesz, prosisz o wskazówkę. Odznaki dostajesz za wysiłek, a nie za miejsce w rankingu.":
    "Your day starts with a plan of five steps at most. You practise arithmetic, telling the time and fractions, go on missions across the VeltaQuest map and hand in work to your teachers. When you’re stuck, you ask for a hint. Badges are for effort, never for a place in a ranking.",
  "Na początek": "To begin",
  "Wiesz, od czego zacząć.": "You know where to start.",
  "Plan łączy zadania ze szkoły, powtórkę i misję. Przy każdym kroku widzisz, ile minut zajmie.":
    "Your plan brings together schoolwork, some revision and a mission. Each step says how many minutes it takes.",
  "Podczas nauki": "Along the way",
  "Prosisz o podpowiedź, kiedy chcesz.": "You ask for a hint when you want one.",
  "Ćwiczenie ma trzy małe etapy. Wskazówka pomaga ruszyć dalej, a wynik liczysz po swojemu.":
    "An exercise has three small stages. A hint gets you moving again, and you work out the answer your own way.",
  "Po ćwiczeniu": "Afterwards",
  "Kolejny poziom przychodzi sam.": "The next level comes by itself.",
  "Po trzech ćwiczeniach rozwiązanych samodzielnie dostajesz trudniejsze. Przerwa w nauce nie zabiera odznak.":
    "After three exercises solved on your own you get a harder one. Taking a break doesn’t cost you any badges.",
  "Trzy wskazówki do 7 × 8": "Three hints for 7 × 8",
  "„Nie pamiętam, ile to 7 × 8, a w zadaniu jest właśnie to.”":
    "“I can’t remember what 7 × 8 is, and that’s exactly what the question needs.”",
  "Narysuj siedem rzędów po osiem kropek i zapisz ten rysunek dodawaniem.":
    "Draw seven rows of eight dots and write your drawing down as an addition.",
  "Poszukaj łatwiejszego działania tuż obok, na przykład 5 × 8.":
    "Look for an easier one close by, such as 5 × 8.",
  "Sprawdź, ilu rzędów tam brakuje, i dolicz je po swojemu.":
    "See how many rows are missing there, and add them your own way.",
  "Własne rozwiązanie": "Your own solution",
  "Velta pyta i podpowiada, a do wyniku dochodzisz bez gotowca.":
    "Velta asks questions and gives hints. Getting to the answer is up to you.",
  "Błąd nic nie kosztuje": "Mistakes cost nothing",
  "Za codzienne ćwiczenia nikt nie stawia ocen, a próba z podpowiedzią też się liczy.":
    "Nobody grades your daily learning, and a try with a hint counts too.",
  "Pięć krain do wyboru": "Five lands to choose from",
  "Na mapie misji decydujesz, czy dziś liczysz, czytasz, czy tropisz fałszywe wiadomości.":
    "On the mission map you decide whether today is for numbers, for reading or for spotting fake messages.",
  "Skąd wezmę konto?": "How do I get an account?",
  "Zakłada je szkoła. Dostaniesz kartę z kodem QR i PIN-em albo adres e-mail i hasło do logowania. Jeśli Twoja szkoła nie używa VovazEzozer, konto może Ci założyć rodzic we własnej przestrzeni rodziny.":
    "Your school sets it up. You get a card with a QR code and a PIN, or an e-mail address and a password to sign in with. If your school doesn’t use VovazEzozer, a parent can open an account for you in a family space.",
  "Czy Velta odrobi za mnie lekcje?": "Will Velta do my homework?",
  "Nie. Zada pytanie, pokaże łatwiejszy przykład i poczeka na Twój pomysł. AI czasem się myli, więc jeśli coś się nie zgadza, zapytaj nauczyciela.":
    "No. It asks a question, shows an easier example and waits for your idea. AI is sometimes wrong, so if something doesn’t add up, ask your teacher.",
  "Czy na lekcji potrzebuję telefonu?": "Do I need a phone in class?",
  "Nie. Wszystko otworzysz w przeglądarce na szkolnym komputerze, a kartkówkę nauczyciel może dać na papierze. O telefonach w klasie decyduje szkoła.":
    "No. Everything opens in a browser on a school computer, and your teacher can give a short test on paper. Phones in class are for the school to decide.",
  "Kto widzi moje wyniki?": "Who can see my results?",
  "Ty, Twoi rodzice, nauczyciele i specjaliści Twojej klasy oraz dyrekcja i administrator szkoły. Inni uczniowie ich nie widzą. Rozmów z Veltą nie czytają ani rodzice, ani nauczyciele. Szkoła zobaczy tylko taką odpowiedź Velty, którą jej zgłosisz.":
    "You, your parents, the teachers and specialists of your class, and the school’s leaders and administrator. Other pupils can’t. Neither parents nor teachers read your conversations with Velta. The school only sees an answer from Velta if you report it.",
  "Co działa bez AI?": "What works without AI?",
  "Codzienna nauka, misje, zadania, sprawdziany i plan lekcji. Na rozmowy z Veltą musi się zgodzić szkoła i Twój rodzic lub opiekun.":
    "Daily learning, missions, assignments, tests and your timetable. To talk to Velta you need your school’s permission and that of a parent or guardian.",
  "O tym, z czego korzystasz, decyduje Twoja szkoła. Rozmowy z Veltą zależą też od Twojego wieku i zgody rodzica lub opiekuna.":
    "Your school decides what you can use. Talking to Velta also depends on your age and on a parent’s or guardian’s consent.",
  "Poznaj możliwości nauki": "Explore ways to learn",

  // Teachers
  "Twoja wiedza.": "Your knowledge.",
  "Więcej możliwości z AI.": "More you can do with AI.",
  "Wybierasz gotowy scenariusz albo opisujesz temat, a Velta szkicuje kartę pracy, quiz czy pracę domową. Uczniowie zobaczą materiał dopiero wtedy, gdy go opublikujesz. Obok masz dziennik: obecność, oceny, prace do sprawdzenia i wiadomości od rodziców.":
    "Pick a ready-made lesson plan, or describe your topic and let Velta draft a worksheet, a quiz or homework. Pupils see nothing until you publish it. The school records are right beside it: attendance, grades, work to mark and messages from parents.",
  "Przed lekcją": "Before the lesson",
  "Wiesz, z czym wchodzisz do klasy.": "You walk in prepared.",
  "Ekran startowy pokazuje najbliższe lekcje. Przy każdej sprawdzisz, co biblioteka ma do tematu, i otworzysz listę obecności.":
    "Your start screen shows the next lessons. From each one you can see what the library has on its topic, and take attendance.",
  "W klasie": "In class",
  "Wszyscy patrzą na tablicę.": "All eyes on the board.",
  "Na dużym ekranie prowadzisz slajdy ze swojego materiału. Kartkówkę możesz dać na papierze, a zaznaczone odpowiedzi odczytać ze zdjęcia.":
    "Lead the slides of your own material on the big screen. You can give a short test on paper and have the ticked answers read from a photo.",
  "Po lekcji": "After the lesson",
  "Prace masz w jednym miejscu.": "All the work in one place.",
  "Widzisz, kto oddał zadanie, a kto jeszcze nie. Wpisujesz punkty i komentarz, który uczeń od razu przeczyta.":
    "You see who has handed in their work and who hasn’t. Add marks and a comment, and the pupil can read it straight away.",
  "Jeden opis, trzy materiały": "One description, three materials",
  "„Klasa 4, ułamki zwykłe, 45 minut. Połowa grupy dopiero zaczyna, a kilka osób prosi o trudniejsze zadania.”":
    "“Class 4, fractions, 45 minutes. Half the group is just starting, and a few want something harder.”",
  "Velta szkicuje scenariusz, kartę pracy i pracę domową do tego samego tematu.":
    "Velta drafts a lesson plan, a worksheet and homework on the same topic.",
  "Czytasz każdy szkic, poprawiasz polecenia i sprawdzasz klucz odpowiedzi.":
    "You read each draft, improve the instructions and check the answers.",
  "Zatwierdzasz to, co się przyda, i wybierasz chwilę publikacji.":
    "You approve what’s useful and choose when to publish it.",
  "Początek bez pustej kartki": "No blank page",
  "Gotowe scenariusze, kartkówki i prace domowe są w bibliotece od pierwszego dnia, także bez AI.":
    "Lesson plans, short tests and homework are in the library from day one, with or without AI.",
  "Materiał po Twojemu": "Material made yours",
  "Każdy szkic zmienisz samodzielnie lub z uwagami dla Velty, a poprzednia wersja zostanie.":
    "Change any draft yourself or with notes for Velta. The earlier version stays.",
  "Trzy poziomy trudności": "Three levels",
  "Ten sam temat zadasz w wersji łatwej, standardowej i zaawansowanej.":
    "Set the same topic as an easy, a standard or an advanced task.",
  "Czy mogę korzystać, jeśli moja szkoła nie ma umowy?":
    "Can I use it if my school has no contract?",
  "Tak. Założysz własną przestrzeń, a w niej grupy i konta uczniów, na które zgodzili się ich opiekunowie. Danych swojej szkoły w niej nie zobaczysz.":
    "Yes. You can open your own space, with groups and with accounts for pupils whose guardians have agreed. It doesn’t show you any of your school’s data.",
  "Czy zmienię materiał przygotowany przez AI?": "Can I change what AI has written?",
  "Tak, w całości. Możesz też napisać Velcie, co poprawić: powstanie nowa wersja, a wcześniejsza zostanie bez zmian.":
    "Yes, all of it. You can also tell Velta what to improve: you get a new version, and the earlier one stays as it was.",
  "Czy AI ocenia uczniów?": "Does AI grade pupils?",
  "Nie. AI może zaproponować kryteria do zadania i nie dostaje przy tym prac uczniów. W sprawdzianie online system liczy punkty za pytania wyboru i podpowiada stopień według skali szkoły. Ocenę do dziennika wybierasz Ty.":
    "No. AI can suggest criteria for an assignment, and it doesn’t see pupils’ work for that. In an online test the system adds up the marks for multiple-choice questions and suggests a grade from the school’s scale. The grade in the gradebook is yours to choose.",
  "Czy są gotowe sprawdziany w wersjach A i B?": "Are there ready-made tests in versions A and B?",
  "Tak, z kluczem i punktacją. Obie wersje mają te same pytania w innej kolejności. Sprawdzian wydrukujesz, przeprowadzisz online albo ułożysz z własnych pytań.":
    "Yes, with answers and marks. Both versions ask the same questions in a different order. Print a test, run it online, or build one from your own questions.",
  "Co działa bez klucza AI?": "What works without an AI key?",
  "Dziennik, plan, frekwencja, wiadomości, gotowe scenariusze i zestawy, sprawdziany online oraz papierowe karty odpowiedzi. AI jest potrzebne tylko do rozmów z Veltą i szkiców, które przygotowuje.":
    "The gradebook, timetable, attendance, messages, ready-made lesson plans and tests, online tests and paper answer sheets. Only talking to Velta and the drafts it writes need AI.",
  "Biblioteka obejmuje wybrane tematy, a nie całą podstawę programową. Szkic od AI może zawierać błędy, dlatego zanim trafi do klasy, sprawdza go nauczyciel.":
    "The library covers selected topics, not the whole curriculum. A draft written by AI may contain mistakes, so a teacher checks it before it reaches a class.",
  "Porozmawiaj o swojej pracowni": "Talk about your teaching",

  // Parents
  "Rozumiej postępy.": "Understand progress.",
  "Wspieraj bez presji.": "Support without pressure.",
  "Rano wiesz, co czeka dziecko. Po lekcjach widzisz nowe oceny i sprawy, które wymagają Twojej decyzji. Na wieczór masz pomysł na krótką wspólną naukę bez ekranu. Rozmowy dziecka z tutorem AI pozostają jego prywatną sprawą.":
    "In the morning you know what your child’s day holds. After school you see new grades and anything that needs your decision. For the evening there’s an idea for learning something together, away from the screen. What your child says to the AI tutor stays private.",
  Rano: "Morning",
  "Wiesz, co dziś czeka.": "You know what’s ahead.",
  "Plan lekcji, zastępstwa i terminy sprawdzianów przejrzysz przy śniadaniu.":
    "Look through lessons, cover and test dates over breakfast.",
  "Po szkole": "After school",
  "Widzisz, co się zmieniło.": "You see what has changed.",
  "O nowej ocenie i nieobecności dowiesz się z powiadomień. O zgodzie na wycieczkę przypomni ekran startowy.":
    "Notifications tell you of a new grade or an absence. Your start screen reminds you when a trip needs your consent.",
  Razem: "Together",
  "Kilka minut bez ekranu.": "A few minutes without a screen.",
  "Co tydzień czeka inny pomysł, a gdy jakiś przedmiot idzie trudniej, zwykle dotyczy właśnie jego. Wystarczą rzeczy, które macie w domu.":
    "There’s a new idea each week and, when a subject is hard going, it is usually about that one. All you need is already at home.",
  "Tabliczka mnożenia z klocków": "Times tables with building blocks",
  "„Córka ćwiczy mnożenie i myli się przy 6 × 7. Jak jej pomóc, kiedy w domu mamy tylko klocki?”":
    "“My daughter is practising her times tables and gets stuck on 6 × 7. How can I help when all we have is building blocks?”",
  "Ułóżcie sześć rzędów po siedem klocków i policzcie je razem.":
    "Lay out six rows of seven blocks and count them together.",
  "Zabierzcie jeden rząd i zapytaj, ile zostało.": "Take one row away and ask how many are left.",
  "Niech córka ułoży własne działanie i wyjaśni je Tobie.":
    "Let her make up her own sum and explain it to you.",
  "Wsparcie zamiast kontroli": "Support, not surveillance",
  "Widzisz, co dziecko ćwiczy i gdzie przyda się pomoc, bez porównań z klasą.":
    "You see what your child practises and where help is welcome, with no comparison to the class.",
  "Spokój po lekcjach": "Peaceful evenings",
  "Wybierasz tematy powiadomień i godziny, w których telefon ma milczeć.":
    "You choose what to be notified about and when your phone should stay quiet.",
  "Prywatność dziecka": "Your child’s privacy",
  "Znasz postępy i ukończone ćwiczenia, a treść rozmów z tutorem zostaje u dziecka.":
    "You know about progress and finished exercises. Conversations with the tutor stay with your child.",
  "Czy muszę kupić abonament, żeby czytać wiadomości ze szkoły?":
    "Do I need a subscription to read messages from school?",
  "Nie. Jeśli szkoła dziecka używa VovazEzozer, wystarczy konto, które od niej dostaniesz. Pakiet rodzinny to osobna, dobrowolna oferta do nauki w domu.":
    "No. If your child’s school uses VovazEzozer, the account it gives you is enough. The family plan is a separate, optional offer for learning at home.",
  "Czy mogę korzystać, gdy szkoła dziecka nie używa VovazEzozer?":
    "Can I use it if my child’s school doesn’t?",
  "Tak. Założysz przestrzeń rodziny i konta dzieci, a w nich ćwiczenia, misje i tutora. Nie będzie tam ocen ani wiadomości ze szkoły.":
    "Yes. You open a family space with accounts for your children, and with it exercises, missions and the tutor. Grades and messages from school won’t be there.",
  "Czy zobaczę całe rozmowy dziecka z AI?": "Will I see my child’s full conversations with the AI?",
  "Nie. Zobaczysz ćwiczenia, misje i postępy. To Ty decydujesz jednak, czy dziecko może rozmawiać z tutorem, i możesz tę zgodę cofnąć.":
    "No. You’ll see exercises, missions and progress. But whether your child may talk to the tutor is your decision, and you can withdraw your consent.",
  "Jak usprawiedliwić nieobecność?": "How do I explain an absence?",
  "W aplikacji wybierasz dni i podajesz powód. Decyduje wychowawca lub dyrekcja, a Ty widzisz odpowiedź razem z komentarzem.":
    "Choose the days in the app and give the reason. The form tutor or a school leader decides, and you see the answer with their comment.",
  "Mam kilkoro dzieci. Czy potrzebuję kilku kont?":
    "I have several children. Do I need several accounts?",
  "W jednej szkole wystarczy jedno konto: dziecko wybierasz na ekranie startowym. Jeśli dzieci chodzą do różnych szkół, każda z nich założy Ci osobne.":
    "One account is enough for one school: you choose the child on the start screen. If your children go to different schools, each will set one up for you.",
  "To, co widzisz, zależy od szkoły i od Twojego powiązania z dzieckiem. Pakiet rodzinny nie otwiera dziennika szkoły, która nie używa VovazEzozer.":
    "What you see depends on the school and on your link to the child. The family plan doesn’t open the records of a school that doesn’t use VovazEzozer.",
  "Poznaj pakiet dla rodziny": "Explore the family plan",

  // Heads
  "Widzisz szkołę.": "See your school.",
  "Planujesz jej rozwój.": "Plan where it goes next.",
  "Jeden ekran pokazuje frekwencję, sprawy po terminie i uczniów, którym warto pomóc wcześniej. Ustalasz zastępstwa, przydzielasz zadania pracownikom, a na koniec zamykasz rok szkolny i pobierasz jego archiwum. Zasady AI dla całej szkoły też wyznaczasz Ty.":
    "One screen shows attendance, what is overdue and which pupils could do with help early. You arrange cover, assign tasks to staff and, at the end, close the school year and download its archive. The rules for AI across the school are yours to set, too.",
  "Początek dnia": "First thing",
  "Najpierw to, co pilne.": "Urgent things first.",
  "Widzisz zadania po terminie, nowe zgłoszenia bezpieczeństwa i klasy, w których spadła frekwencja.":
    "You see overdue tasks, new safeguarding reports and classes where attendance has dropped.",
  "Praca szkoły": "The school at work",
  "Jedna zmiana dociera do wszystkich.": "One change reaches everybody.",
  "Gdy zapiszesz zastępstwo, dowiedzą się o nim uczniowie, rodzice i obaj nauczyciele.":
    "When you save cover for a lesson, pupils, parents and both teachers are told.",
  Rozwój: "Looking ahead",
  "Masz o czym rozmawiać z radą.": "Something to discuss with your staff.",
  "Raport obejmuje ostatnie trzydzieści dni i można go pobrać w PDF. Wnioski zostawia ludziom.":
    "The report covers the last thirty days, and you can download it as a PDF. Conclusions are left to people.",
  "Zastępstwo bez kolizji": "Cover without a clash",
  "„Nauczycielka matematyki jest dziś chora. Kto może wejść do 4a na trzeciej lekcji?”":
    "“Our maths teacher is ill today. Who could take class 4a for the third lesson?”",
  "Otwierasz lekcję w planie tygodnia i widzisz nauczycieli przypisanych do tej klasy.":
    "You open the lesson in the weekly timetable and see the teachers assigned to the class.",
  "Wybierasz osobę i salę. Jeśli koliduje to z inną lekcją, system ją wskaże i nie zapisze zmiany.":
    "You choose a person and a room. If that clashes with another lesson, the system tells you which one and doesn’t save the change.",
  "Zastępujący nauczyciel ma tę lekcję w swoim planie i sprawdza na niej obecność.":
    "The cover teacher finds the lesson in their own timetable and takes the register there.",
  "Jeden aktualny plan": "One timetable, up to date",
  "Zastępstwa i odwołane lekcje są w tym samym planie, do którego zaglądają uczniowie.":
    "Cover and cancelled lessons are in the same timetable that pupils look at.",
  "AI na Twoich zasadach": "AI on your terms",
  "Rozmowy, głos i analizę zdjęć dopuszczasz osobno dla każdej grupy wieku.":
    "Allow conversation, voice and photos separately for each age group.",
  "Pomoc w porę": "Help in good time",
  "Stałe, jawne reguły wskazują uczniów z niskimi ocenami, wieloma nieobecnościami lub uwagami.":
    "Fixed rules that anyone can read point out pupils with low grades, many absences or several behaviour notes.",
  "Czy system zastąpi wszystkie moduły naszego dziennika elektronicznego?":
    "Will it replace every part of our e-register?",
  "Nie wszystkie. VovazEzozer ma oceny, frekwencję, plan, klasyfikację i archiwum roku, ale nie drukuje urzędowych świadectw ani nie składa kwalifikowanego podpisu. Przed startem wspólnie ustalamy, co przejmuje, a co zostaje w obecnym dzienniku.":
    "Not every part. VovazEzozer has grades, attendance, the timetable, final grades and an archive of the year, but it neither prints official certificates nor applies a qualified signature. Before you start we agree on what it takes over and what stays in your present e-register.",
  "Kto kontroluje AI w szkole?": "Who controls AI in the school?",
  "Dyrekcja i administrator szkoły. Mogą całkiem wyłączyć AI, ustalić najniższy wiek ucznia i ograniczyć głos lub zdjęcia. Uczeń potrzebuje do tego zgody rodzica lub opiekuna.":
    "The school’s leaders and its administrator. They can switch AI off altogether, set a minimum age and restrict voice or photos. A pupil also needs the consent of a parent or guardian.",
  "Czy możemy wdrażać system etapami?": "Can we introduce it in stages?",
  "Tak. Na początek wystarczy jedna klasa i kilkoro nauczycieli. Kolejne konta dodasz, kiedy uznasz, że warto.":
    "Yes. One class and a few teachers are enough to begin with. Add further accounts when you feel it’s worth it.",
  "Czy inne szkoły zobaczą nasze dane?": "Will other schools see our data?",
  "Nie, dane każdej szkoły są oddzielone. Organ prowadzący zobaczy liczby zbiorcze dopiero po zgodzie dyrekcji, którą można cofnąć.":
    "No, each school’s data is kept apart. A school authority sees totals only once the school’s leaders agree, and they can withdraw their consent.",
  "Co przygotować przed pracą na prawdziwych danych?":
    "What should we prepare before using real data?",
  "Umowę i zakres przetwarzania danych, czas ich przechowywania, listę osób z uprawnieniami oraz sposób działania w razie incydentu. Potem wczytasz listę uczniów: system sprawdzi ją, zanim powstanie pierwsze konto.":
    "A contract and the scope of data processing, how long data is kept, who has which rights, and what to do after an incident. Then load your list of pupils: the system checks it before the first account is created.",
  "System nie wylicza promocji ani ocen rocznych: decyzję wpisuje uprawniona osoba. Zakres wdrożenia i odpowiedzialność stron określa umowa.":
    "The system doesn’t work out final grades or who moves up a year: an authorised person enters the decision. The contract says what is introduced and who is responsible for what.",
  "Umów prezentację dla dyrekcji": "Book a demo for school leaders",

  // Schools
  "Jedna szkolna codzienność.": "One school day.",
  "Wspólne możliwości.": "Shared by everyone.",
  "Nauczyciel wpisuje ocenę raz, a uczeń i rodzic widzą ją u siebie. Obok dziennika są gotowe lekcje, ćwiczenia, sprawdziany i wzory szkolnych pism. Nie trzeba używać wszystkiego: szkoła zaczyna od tego, co dziś zabiera jej najwięcej czasu.":
    "A teacher enters a grade once, and pupil and parent each see it on their own screen. Beside the gradebook there are ready-made lessons, exercises, tests and templates for school letters. There’s no need to use it all: a school starts with whatever takes up most of its time today.",
  Przygotowanie: "Preparing",
  "Ustalamy, co ma się zmienić.": "We agree on what should change.",
  "Rozmawiamy o potrzebach, danych i osobach odpowiedzialnych. Potem powstają klasy i pierwsze konta.":
    "We talk about needs, data and who is responsible. Then come the classes and the first accounts.",
  Pilotaż: "Pilot",
  "Mała grupa sprawdza to na co dzień.": "A small group tries it day to day.",
  "Wybrana klasa i jej nauczyciele pracują w uzgodnionym zakresie. Mówią też, co im przeszkadza.":
    "One class and its teachers use what we agreed on. They also say what gets in their way.",
  Rozszerzenie: "Growing",
  "Dołączają kolejne klasy.": "More classes join.",
  "O następnym kroku decyduje szkoła, kiedy zna już wnioski z pilotażu.":
    "The school decides on the next step once it knows what the pilot has shown.",
  "Od lekcji do kuchennego stołu": "From the lesson to the kitchen table",
  "„Klasa 5a myli ułamki. Chcę wrócić do nich na lekcji i podpowiedzieć rodzicom, jak mogą pomóc w domu.”":
    "“Class 5a keeps muddling up fractions. I’d like to go over them again and tell parents how they can help at home.”",
  "Nauczycielka wybiera gotowy scenariusz o ułamkach i zadaje pracę domową na właściwym poziomie.":
    "The teacher picks a ready-made lesson plan on fractions and sets homework at the right level.",
  "Uczeń ćwiczy w swoim tempie i prosi o wskazówki, kiedy ich potrzebuje.":
    "Pupils practise at their own pace and ask for hints when they need them.",
  "Rodzic widzi, jak idą ćwiczenia, i dostaje pomysł na kilka wspólnych minut bez ekranu.":
    "Parents see how practice is going and get an idea for a few minutes together without a screen.",
  "Jeden wpis wystarczy": "Entered once",
  "Ocena, obecność i zmiana w planie trafiają do wszystkich, których dotyczą.":
    "A grade, an absence or a timetable change reaches everybody it concerns.",
  "Sprzęt, który już masz": "Devices you already have",
  "VovazEzozer działa w przeglądarce na komputerze, tablecie i telefonie.":
    "VovazEzozer works in the browser on a computer, a tablet or a phone.",
  "Każdemu jego widok": "A view for everyone",
  "Uczeń, rodzic, nauczyciel i dyrektor zaczynają dzień od własnego ekranu.":
    "Pupils, parents, teachers and heads each begin the day on their own screen.",
  "Dla jakich szkół jest VovazEzozer?": "Which schools is VovazEzozer for?",
  "Dla podstawowych i ponadpodstawowych: dziennik, plan i wiadomości działają w nich tak samo. Gotowe lekcje i ćwiczenia są jednak dla klas 1–8. Szkoła ponadpodstawowa znajdzie w bibliotece tylko pojedyncze tematy.":
    "For primary and secondary schools: the gradebook, timetable and messages work the same in both. The ready-made lessons and exercises, though, are for classes 1–8. A secondary school will find only a few topics in the library.",
  "Czy cała szkoła musi przejść od razu?": "Does the whole school have to switch at once?",
  "Nie. Pilotaż może objąć jedną klasę albo jeden zespół nauczycieli. Gdzie w tym czasie szkoła prowadzi oficjalną dokumentację, ustalamy przed startem.":
    "No. A pilot can be one class or one team of teachers. Where the school keeps its official records meanwhile is agreed before the start.",
  "Jakiego sprzętu potrzebujemy?": "What devices do we need?",
  "Komputera, tabletu lub telefonu z aktualną przeglądarką i internetem. Do pracy z całą klasą przyda się projektor, a do papierowych kart odpowiedzi drukarka i telefon nauczyciela.":
    "A computer, tablet or phone with an up-to-date browser and the internet. A projector helps when you work with the whole class; paper answer sheets need a printer and a teacher’s phone.",
  "Czy przeniesiemy dane z obecnego systemu?": "Can we bring data from our present system?",
  "Listę uczniów i opiekunów wczytasz z pliku CSV. Zanim system cokolwiek zapisze, wskaże błędne wiersze. Przeniesienie ocen i frekwencji wymaga osobnych ustaleń.":
    "Load your list of pupils and guardians from a CSV file. Before it saves anything, the system points out the lines with mistakes. Moving grades and attendance has to be agreed separately.",
  "Jak rodziny dostają dostęp?": "How do families get access?",
  "Szkoła zakłada konta rodziców i łączy je z dziećmi, a uczniom może wydrukować karty logowania. Na jakich warunkach korzystają rodziny, zapisujemy w umowie ze szkołą.":
    "The school sets up parents’ accounts and links them to their children, and can print sign-in cards for pupils. The terms for families are part of the contract with the school.",
  "VovazEzozer nie zastępuje z dnia na dzień dokumentacji, którą szkoła musi prowadzić. Zakres, terminy i odpowiedzialność ustalamy przed startem i zapisujemy w umowie.":
    "The records that a school has to keep can’t be replaced by VovazEzozer overnight. Scope, dates and responsibilities are agreed before the start and written into the contract.",
  "Porozmawiajmy o Twojej szkole": "Let’s talk about your school",

  // Local authorities
  "Wiele szkół.": "Many schools.",
  "Przemyślany kierunek.": "One considered direction.",
  "Widzisz liczbę uczniów, nauczycieli i klas oraz frekwencję tych szkół, które się na to zgodziły. Nazwiska, oceny i rozmowy zostają w szkołach. Pilotaż planujemy tak, by każda placówka znała jego cel, czas i zasady, zanim powie „tak”.":
    "You see the number of pupils, teachers and classes, and the attendance, of the schools that have agreed to it. Names, grades and conversations stay in the schools. We plan a pilot so that every school knows its aim, length and rules before it says yes.",
  Rozpoznanie: "Finding out",
  "Zaczynamy od pytań do szkół.": "We begin by asking the schools.",
  "Dyrektorzy mówią, co zabiera im najwięcej czasu. Wybieramy jedną sprawę, którą da się rzetelnie sprawdzić.":
    "Heads say what takes up most of their time. We choose one thing that can be tested properly.",
  Realizacja: "Carrying it out",
  "Każda szkoła decyduje sama.": "Each school decides for itself.",
  "Dyrekcja dostaje zaproszenie i potwierdza udostępnienie liczb. Później może tę zgodę cofnąć.":
    "Its leaders get an invitation and confirm that figures may be shared. They can withdraw their consent later.",
  "Sprawdzamy, co się zmieniło.": "We look at what has changed.",
  "Wracamy do miar ustalonych na początku i pytamy nauczycieli. Wniosek może też brzmieć: nie rozszerzamy.":
    "We return to the measures agreed at the start and ask the teachers. The conclusion may also be: we stop here.",
  "Pilotaż AI w czterech szkołach": "An AI pilot in four schools",
  "„Chcemy sprawdzić, czy AI pomaga nauczycielom przygotować lekcje. Mamy cztery chętne szkoły i jedno półrocze.”":
    "“We want to find out whether AI helps teachers prepare lessons. We have four willing schools and one term.”",
  "W każdej szkole kilkoro nauczycieli przygotowuje z AI materiały do jednego przedmiotu.":
    "In each school a few teachers use AI to prepare materials for one subject.",
  "Dla uczniów AI może w tym czasie pozostać wyłączone.":
    "AI can stay switched off for pupils throughout.",
  "Po półroczu nauczyciele mówią, które szkice trafiły na lekcje i ile wymagały poprawek.":
    "After the term, teachers say which drafts made it into lessons and how much work they needed.",
  "Cel znany wszystkim": "An aim everyone knows",
  "Szkoły wiedzą, co sprawdzają i po czym poznają efekt.":
    "Schools know what they are testing and how they will recognise a result.",
  "Liczby bez nazwisk": "Figures without names",
  "Zestawienie zawiera tylko sumy, a frekwencja bardzo małych grup jest ukryta.":
    "The overview holds totals only, and hides the attendance of very small groups.",
  "Jeden etap naraz": "One stage at a time",
  "Kolejne placówki dołączają, kiedy znamy wnioski z pierwszych.":
    "More schools join once we know what the first have found.",
  "Co widzi osoba z organu prowadzącego?": "What does somebody from the school authority see?",
  "Liczbę uczniów, nauczycieli i klas oraz frekwencję z bieżącego miesiąca, osobno dla każdej szkoły, która się zgodziła. Gdy wpisy dotyczą mniej niż dziesięciu uczniów, frekwencji nie pokazujemy. Dzienniki, rozmowy i dokumentacja specjalistów są dla niej zamknięte.":
    "The number of pupils, teachers and classes and this month’s attendance, for each school that has agreed. Where fewer than ten pupils are recorded, attendance isn’t shown. Gradebooks, conversations and specialists’ notes are closed to them.",
  "Czy możemy dostać jedną ofertę dla kilku szkół?": "Can we have one offer for several schools?",
  "Tak, zakres i warunki ustalimy wspólnie. Dane szkół pozostaną oddzielne, a każda dyrekcja sama zdecyduje o udostępnieniu liczb.":
    "Yes, we’ll work out scope and terms together. The schools’ data stays separate, and each school’s leaders decide whether to share figures.",
  "Czy powstaną publiczne porównania szkół lub uczniów?":
    "Will schools or pupils be compared in public?",
  "Nie. Nie tworzymy rankingów szkół ani uczniów. Liczby zbiorcze widzą tylko osoby upoważnione z imienia i nazwiska oraz obsługa platformy.":
    "No. We don’t make league tables of schools or pupils. Only people authorised by name and those who run the platform see the totals.",
  "Jakie efekty można zmierzyć?": "Which effects can be measured?",
  "Szkoły zobaczą w systemie frekwencję, oddane prace i ćwiczenia rozwiązane samodzielnie. Czas przygotowania lekcji i zdanie nauczycieli trzeba zbadać ankietą. Same liczby nie dowodzą, że zmiana to zasługa VovazEzozer.":
    "In the system, schools see attendance, work handed in and exercises solved without help. To find out about preparation time and teachers’ opinions, you need a survey. Figures alone don’t prove that VovazEzozer made the difference.",
  "Zakres pilotażu, koszty i odpowiedzialność za dane ustalamy z organem prowadzącym i z każdą szkołą. Udział w pilotażu nie daje szkołom wglądu w dane pozostałych.":
    "Scope, costs and responsibility for data are agreed with the school authority and with each school. Taking part doesn’t let schools see each other’s data.",
  "Ustalmy zakres pilotażu": "Let’s plan a pilot",

  // Education bodies
  "Technologia dla edukacji.": "Technology for education.",
  "Współpraca oparta na faktach.": "Work based on facts.",
  "Pokażemy działający system: jak uczeń dostaje wskazówkę zamiast wyniku, jak nauczyciel zatwierdza materiał i jak szkoła wyznacza granice dla AI. Chcemy, żeby oceniły to osoby spoza naszej firmy. VovazEzozer jest produktem Corvanta, a nie systemem państwowym.":
    "We’ll show you a working system: how a pupil gets a hint instead of the answer, how a teacher approves material and how a school sets limits for AI. We’d like people outside our company to judge it. VovazEzozer is a Corvanta product, not a state system.",
  Dialog: "Dialogue",
  "Zaczynamy od pytań.": "We begin with questions.",
  "Ustalamy, czego instytucja chce się dowiedzieć i jakich danych naprawdę do tego potrzeba.":
    "We agree on what the institution wants to find out and which data that really takes.",
  Badanie: "Study",
  "Szkoły wiedzą, w czym biorą udział.": "Schools know what they’re part of.",
  "Pilotaż ma opisany zakres, zgody i datę zakończenia.":
    "A pilot has a written scope, consents and an end date.",
  "Wspólne wnioski": "Conclusions",
  "Liczy się też to, co się nie udało.": "What didn’t work counts, too.",
  "Opis wyników obejmuje ograniczenia i warunki, w których powstały.":
    "The report covers the limits of the findings and the conditions behind them.",
  "Czy pytania uczą lepiej niż odpowiedzi?": "Do questions teach better than answers?",
  "„Czy uczeń, któremu AI zadaje pytania, zamiast podać wynik, radzi sobie potem bez pomocy?”":
    "“If AI asks a pupil questions instead of giving the answer, does the pupil cope better alone later on?”",
  "Szkoły wybierają jeden dział matematyki i grupy na podobnym poziomie.":
    "Schools choose one area of maths and groups at a similar level.",
  "Jedna grupa ćwiczy z tutorem AI, a druga z gotowymi wskazówkami, bez AI.":
    "One group practises with the AI tutor, the other with prepared hints and no AI.",
  "Na koniec wszyscy rozwiązują te same zadania samodzielnie, a wyniki ocenia niezależny zespół.":
    "At the end everybody solves the same problems alone, and an independent team assesses the results.",
  "Kryteria przed startem": "Criteria first",
  "Pytania i miary zapisujemy, zanim pojawią się pierwsze wyniki.":
    "Questions and measures are written down before the first results appear.",
  "Głos szkół": "The schools’ voice",
  "O tym, co pomaga, a co przeszkadza, mówią nauczyciele, uczniowie i rodzice.":
    "Teachers, pupils and parents say what helps and what gets in the way.",
  "Otwarcie o ograniczeniach": "Open about limits",
  "Mówimy, czego system nie robi i czego jeszcze nikt nie zbadał.":
    "We say what the system doesn’t do and what nobody has studied yet.",
  "Czy VovazEzozer jest systemem ministerstwa?": "Is VovazEzozer a ministry system?",
  "Nie. To produkt firmy Corvanta. Ta strona zaprasza do rozmowy i nie oznacza, że jakaś instytucja z nami współpracuje albo poleca system.":
    "No. It is made by the company Corvanta. This page is an invitation to talk; it doesn’t mean that any institution works with us or recommends the system.",
  "Czy system tworzy raporty ogólnopolskie?": "Does it produce nationwide reports?",
  "Nie. Liczby zbiorcze dotyczą tylko placówek, które się na to zgodziły. Widzą je upoważnione osoby z organu prowadzącego lub sieci szkół oraz obsługa platformy.":
    "No. There are totals only for schools that have agreed to it. Authorised people at their school authority or school network see them, and so do those who run the platform.",
  "Czy można ocenić system w kontrolowanym pilotażu?": "Can it be evaluated in a controlled pilot?",
  "Tak. Wspólnie ustalamy szkoły, pytania, zgody i datę zakończenia. Ocenę może prowadzić niezależny zespół.":
    "Yes. Together we agree on schools, questions, consents and an end date. An independent team can lead the evaluation.",
  "Czy VovazEzozer ma certyfikat zgodności?": "Is VovazEzozer certified as compliant?",
  "Nie powołujemy się na żaden certyfikat ani na zakończony audyt. Zakres sprawdzenia bezpieczeństwa i ochrony danych ustalamy przed pilotażem.":
    "We don’t claim any certificate or completed audit. What is to be checked in security and data protection is agreed before a pilot.",
  "Nie reprezentujemy żadnej instytucji publicznej. Wyniki pilotażu mówią tylko o szkołach i warunkach, w których powstały.":
    "We don’t represent any public institution. The results of a pilot speak only of the schools and conditions they came from.",
  "Porozmawiajmy o współpracy": "Let’s talk about working together",
};
