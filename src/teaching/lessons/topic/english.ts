export const english: Record<string, string> = {
  "Wróć do listy tematów": "Back to the topics",
  "Wybierz inny temat": "Choose another topic",
  "Gotowe kartkówki i sprawdzian": "Ready-made tests",
  "Zestaw otworzy się w bibliotece: zobaczysz arkusz ucznia, klucz nauczyciela i wariant B.":
    "A test opens in the library, with the pupils’ sheet, the teacher’s key and variant B.",
  "Otwórz: Kartkówka · {p0}, {p1}": "Open: Short test · {p0}, {p1}",
  "Otwórz: Sprawdzian, {p0}": "Open: Test, {p0}",
  zadań: "questions",
  "Ten temat nie ma jeszcze scenariusza lekcji": "This topic has no lesson plan yet",
  "Skorzystaj z gotowych kartkówek i sprawdzianu powyżej albo przygotuj lekcję w Pracowni lekcji.":
    "Use the ready-made tests above, or prepare a lesson in the Lesson workshop.",

  "Działania na scenariuszu": "What to do with the lesson plan",
  "Rodzaj lekcji": "Kind of lesson",
  "Gotowa struktura 45 minut bez modelu AI. Nauczyciel dobiera zadania i decyduje o ocenianiu.":
    "A ready-made structure for 45 minutes, written without AI. The teacher chooses the tasks and decides on grading.",
  "klasy {p0}": "classes {p0}",
  "Połącz scenariusz ze swoim dziennikiem": "Connect the lesson plan with your lesson log",
  "Zaplanuj termin i śledź faktyczną realizację tematu w wybranej klasie.":
    "Plan a date, and see how far the topic has really come in your class.",
  "Zaplanuj w dzienniku": "Plan in the lesson log",
  "Scenariusz jest propozycją i nie zawiera klucza odpowiedzi. Dopasuj zakres, tempo i materiały do swojej klasy.":
    "The lesson plan is a suggestion and doesn’t include an answer key. Adapt its content, pace and materials to your class.",

  // Homework
  "Zadaj pracę domową": "Set homework",
  "Zadaj pracę domową, poziom {p0}": "Set homework, level {p0}",
  "Nie masz przypisanej klasy. Poproś dyrekcję o przypisanie do klasy, aby zadawać prace domowe.":
    "You have no class. Ask the school’s leaders to assign one to you before you set homework.",
  "Nie masz przypisanej klasy. Poproś dyrekcję o przypisanie do klasy, aby planować lekcje.":
    "You have no class. Ask the school’s leaders to assign one to you before you plan lessons.",
  "Temat jest przygotowany dla klas {p0}. Sprawdź, czy pasuje do tej klasy.":
    "This topic is made for classes {p0}. Check whether it suits this class.",
  "Publiczna szkoła podstawowa, klasy I–III: pisemne i praktyczno-techniczne zadania wykonuj na lekcji; wyjątek dotyczący pracy pisemnej obejmuje ćwiczenia motoryki małej. Dostosuj propozycję przed wysłaniem.":
    "State primary schools, classes 1 to 3: written and practical tasks are done in the lesson; the only written homework allowed is practice of fine motor skills. Adapt the suggestion before you send it.",
  "Publiczna szkoła podstawowa, klasy IV–VIII: pisemna praca domowa jest dobrowolna i wymaga informacji zwrotnej, bez oceny bieżącej. Ewentualne podwyższenie oceny rocznej wymaga odpowiednich zasad w statucie szkoły.":
    "State primary schools, classes 4 to 8: written homework is voluntary and gets feedback, not a grade. It can raise an annual grade only if the school’s statute has rules for this.",
  "Polecenie dla uczniów": "What pupils should do",
  "Po zapisaniu uczniowie i rodzice wybranej klasy zobaczą zadanie w module Zadania. Praca domowa nie zawiera klucza odpowiedzi.":
    "Once saved, pupils and parents of the class see it under Assignments. The answer key is not included.",
  "Ponów zapis — ta sama praca domowa nie zostanie utworzona dwa razy.":
    "Save again — the same homework will not be set twice.",
  "Praca domowa została zadana klasie.": "The homework has been set for the class.",
  "Praca domowa „{p0}” została zadana klasie {p1} z terminem {p2}. Uczniowie i rodzice zobaczą ją w zadaniach.":
    "The homework “{p0}” has been set for class {p1}, due {p2}. Pupils and parents see it under Assignments.",
  "Zobacz w zadaniach": "See it in Assignments",

  // A date in the lesson log
  "Data lekcji": "Date of the lesson",
  "Wybierz klasę na poziomie tego scenariusza.": "Choose a class at the level of this lesson plan.",
  "Prowadzącym jest zalogowany nauczyciel przypisany do klasy. System sprawdzi kolizje klasy, sali i nauczyciela. Plan 45 minut dostosuj do faktycznej długości zajęć; zapis nie zadaje pracy domowej i nie publikuje klucza odpowiedzi.":
    "You will be the teacher of this lesson, since you are assigned to the class. We check for clashes of class, room and teacher. Adjust the 45-minute plan to the real length of your lesson; saving does not set homework or publish the answer key.",
  "Zapisz lekcję": "Save the lesson",
  "Lekcja została zaplanowana w dzienniku.": "The lesson is now in the lesson log.",
  "Zapisano lekcję wraz ze scenariuszem. Ponowienie zapisu nie tworzy drugiego wpisu.":
    "The lesson has been saved with its plan. Saving again won’t add a second entry.",
  "Otwórz lekcję": "Open the lesson",

  // Lessons that only the server’s library has
  "Ptaszki w klatce: kto ma rację?": "Birds in a cage: who is right?",
  "Uczeń wskazuje w bajce, kto z kim rozmawia i o co się spierają.":
    "The pupil finds out who talks to whom in the fable, and what they argue about.",
  "Uczeń odróżnia opowieść o zwierzętach od nauki dla ludzi.":
    "The pupil can tell the difference between the story about animals and its lesson for people.",
  "Uczeń podaje argument za jedną ze stron sporu.":
    "The pupil gives an argument for one side of the dispute.",
  "Mówię własnymi słowami, czego żałuje stary czyżyk.":
    "I say in my own words what the old siskin misses.",
  "Wyjaśniam, czego ta bajka uczy ludzi.": "I explain what this fable teaches people.",
  "Tekst bajki": "The text of the fable",
  "Kartki z napisami „wygoda” i „wolność”": "Sheets that read “comfort” and “freedom”",
  "Dwie kredki": "Two crayons",
  "Zapytaj, co wybraliby na miesiąc: pokój pełen gier i zamknięte drzwi czy namiot na wielkiej łące.":
    "Ask what they would choose for a month: a room full of games with its door locked, or a tent on a wide meadow.",
  "Czytajcie na dwa głosy i podkreślajcie każdy inną kredką: „Czegoż płaczesz? – staremu mówił czyżyk młody – Masz teraz lepsze w klatce niż w polu wygody. – Tyś w niej zrodzon – rzekł stary – przeto ci wybaczę; Jam był wolny, dziś w klatce – i dlatego płaczę.”":
    "Read in two voices and underline each one in a different colour. The young siskin asks the old one why he weeps, since a cage is more comfortable than a field. The old one forgives him: he was born in it. “I was free; now I am caged, and so I weep.”",
  "Klasa staje przy kartce „wygoda” albo „wolność”, a pary po obu stronach zapisują dwa argumenty.":
    "The class stands by “comfort” or by “freedom”, and pairs on both sides write down two arguments.",
  "Każdy kończy na karteczce zdanie „Ta bajka mówi ludziom, że…”; przeczytajcie trzy różne zakończenia.":
    "Everyone finishes the sentence “This fable tells people that…” on a slip of paper; read out three different endings.",
  "Zapytaj, kto zmienił miejsce po wysłuchaniu innych i które zdanie go przekonało.":
    "Ask who changed sides after hearing the others, and which sentence convinced them.",
  "Dopiszcie odpowiedź młodego czyżyka w dwóch wersach, najlepiej z rymem.":
    "Add the young siskin’s answer in two lines, with a rhyme if you can.",
  "Scenka: stary czyżyk opowiada młodemu o jednym dniu na wolności.":
    "A short scene: the old siskin tells the young one about a day of freedom.",
  "Klatka z kartki: na prętach zapiszcie, co w niej wygodne, a dookoła, czego w niej brakuje.":
    "A paper cage: write on its bars what is comfortable in it, and around it what it lacks.",
  "Wypisz z bajki słowa, którymi młody czyżyk chwali życie w klatce.":
    "Copy the words with which the young siskin praises life in the cage.",
  "Wyjaśnij, dlaczego młody czyżyk nie rozumie starego; użyj słów „zrodzon” i „wolny”.":
    "Explain why the young siskin does not understand the old one; use the words “born” and “free”.",
  "Napisz, w jakiej sytuacji człowiek mógłby powiedzieć to samo co stary czyżyk.":
    "Write when a person might say the same as the old siskin.",
  "Naucz się bajki na pamięć i powiedz ją komuś w domu, każdego czyżyka innym głosem.":
    "Learn the fable by heart and recite it to someone at home, each siskin in a different voice.",
  "Napisz w trzech zdaniach, po której stronie sporu stoisz i dlaczego.":
    "Write in three sentences which side you are on, and why.",
  "Napisz bajkę o dwóch zwierzętach, które to samo miejsce widzą inaczej.":
    "Write a fable about two animals that see the same place in different ways.",
  "Wystarczą bajka zapisana na tablicy i miejsce, żeby stanąć po dwóch stronach klasy.":
    "All it takes is the fable on the board and room to stand on two sides of the class.",
  "Podaj początek zdania „Stary czyżyk płacze, bo…” i pozwól pokazać odpowiedź w tekście.":
    "Begin the sentence “The old siskin weeps because…” and let pupils point at the answer in the text.",
  "Poproś o jeden argument z bajki i jeden z życia.":
    "Ask for one argument from the fable and one from life.",
  "Zapytaj, jak mógł rozumieć tę bajkę czytelnik, którego kraj traci wolność.":
    "Ask how readers whose country was losing its freedom may have understood this fable.",
  "Cała bajka we współczesnej pisowni; pytania i zadania są nasze.":
    "The whole fable in modern spelling; the questions and tasks are ours.",
  "Język polski IV–VI, I.1": "Polish, classes 4–6, I.1",

  "Grunwald: co widać na obrazie?": "Grunwald: what does the painting show?",
  "Uczeń mówi, kto i kiedy walczył pod Grunwaldem.":
    "The pupil says who fought at Grunwald, and when.",
  "Uczeń rozpoznaje postacie na obrazie po stroju, broni i gestach.":
    "The pupil recognises people in the painting by their clothes, weapons and gestures.",
  "Uczeń wyjaśnia, dlaczego obraz nie jest zapisem bitwy.":
    "The pupil explains why the painting isn’t a record of the battle.",
  "Pokazuję na obrazie księcia Witolda i wielkiego mistrza.":
    "I point at Duke Vytautas and the Grand Master in the painting.",
  "Podaję jedną rzecz, którą malarz musiał sobie wyobrazić.":
    "I name one thing that the painter had to imagine.",
  "Reprodukcja „Bitwy pod Grunwaldem” Jana Matejki":
    "A print of Jan Matejko’s “Battle of Grunwald”",
  "Ramki z kartonu wielkości pocztówki": "Cardboard frames the size of a postcard",
  "Kartki i ołówki": "Paper and pencils",
  "Pokaż obraz przez pięć sekund i zasłoń go; uczniowie mówią, co zapamiętali.":
    "Show the painting for five seconds and cover it; pupils say what they remember.",
  "Pary oglądają obraz przez ramki i szukają miecza uniesionego w górę, płaszcza z krzyżem i postaci na niebie.":
    "Pairs look at the painting through their frames and search for a raised sword, a cloak with a cross and a figure in the sky.",
  "Opowiedz o dniu 15 lipca 1410 roku; uczniowie szkicują układ postaci i podpisują te, które poznali.":
    "Tell the story of 15 July 1410; pupils sketch where people stand and label those they have met.",
  "Napisz „1410” i „1878”, rok bitwy i rok obrazu; każdy oblicza różnicę i pisze, skąd malarz mógł znać bitwę.":
    "Write “1410” and “1878”, the years of the battle and of the painting; everyone works out the difference and writes how the painter could have known about the battle.",
  "Każdy kończy zdanie „W środku mojego obrazu tej bitwy jest…”.":
    "Everyone finishes the sentence “In the middle of my painting of this battle is…”.",
  "Żywy obraz: sześć osób ustawia się jak postacie z obrazu, reszta klasy zgaduje, kto jest kim.":
    "A living picture: six pupils stand like people in the painting, and the class guesses who is who.",
  "Reporter spod Grunwaldu: minuta relacji oczami jednej postaci.":
    "A reporter at Grunwald: one minute of the battle through one person’s eyes.",
  "Porównajcie zbroję rycerza ze strojem strażaka: przed czym chroni każda część?":
    "Compare a knight’s armour with a firefighter’s clothes: what does each part protect from?",
  "Zapisz datę bitwy pod Grunwaldem i wiek, w którym się odbyła.":
    "Write down the date of the Battle of Grunwald and its century.",
  "Dopasuj: Władysław Jagiełło, Witold, Ulrich von Jungingen – wielki mistrz, król Polski, wielki książę litewski.":
    "Match: Jagiello, Vytautas, Ulrich von Jungingen – Grand Master, King of Poland, Grand Duke of Lithuania.",
  "Obraz ma 426 cm wysokości i 987 cm długości; zmierz ścianę klasy i sprawdź, czy by się zmieścił.":
    "The painting is 426 cm high and 987 cm long; measure a wall of the classroom and check whether it would fit.",
  "Narysuj szczegół obrazu, który najlepiej pamiętasz.":
    "Draw the detail of the painting that you remember best.",
  "Napisz cztery zdania, które po bitwie mógł powiedzieć giermek.":
    "Write four sentences that a squire might have said after the battle.",
  "Wybierz jedną postać z obrazu i przygotuj o niej minutową opowieść.":
    "Choose one person from the painting and prepare a one-minute story about them.",
  "Wydrukuj obraz na czterech kartkach i sklej na ścianie; ramki zastąpią powiększanie.":
    "Print the painting on four sheets and put them together on the wall; the frames do the zooming.",
  "Daj karteczki z imionami, które wystarczy położyć na obrazie.":
    "Give out slips with names that only need to be laid on the painting.",
  "Poproś o dwa szczegóły, po których widać, kim jest dana postać.":
    "Ask for two details that show who a person is.",
  "Zapytaj, po co w 1878 roku, gdy Polski nie było na mapie, malować dawne zwycięstwo.":
    "Ask why anyone would paint an old victory in 1878, when Poland was not on the map.",
  "Obraz bez zmian; pytania i zadania są nasze.":
    "The painting is unchanged; the questions and tasks are ours.",
  "Historia IV, dział IV": "History, class 4, part IV",

  "Cała Ziemia na jednym zdjęciu?": "The whole Earth in one photograph?",
  "Uczeń odróżnia na zdjęciu z kosmosu lądy, oceany i chmury.":
    "The pupil tells land, oceans and clouds apart in a photograph from space.",
  "Uczeń ustawia globus tak, jak widzieli Ziemię astronauci.":
    "The pupil turns a globe to the view that the astronauts had.",
  "Uczeń wyjaśnia, dlaczego jedno zdjęcie nie pokaże całej kuli.":
    "The pupil explains why one photograph cannot show a whole ball.",
  "Nazywam lądy i oceany, które widać na zdjęciu.":
    "I name the lands and oceans in the photograph.",
  "Pokazuję na globusie, czego na zdjęciu nie widać.":
    "I point at a place on the globe that the photograph does not show.",
  "Zdjęcie Ziemi z misji Apollo 17": "The photograph of the Earth from Apollo 17",
  Globus: "A globe",
  Latarka: "A torch",
  "Pokaż zdjęcie do góry nogami i zapytaj, co to za planeta i po czym ją poznać.":
    "Show the photograph upside down and ask which planet it is, and how one can tell.",
  "Grupy obracają globus, aż zobaczą na nim to samo, i zapisują nazwy lądów i oceanów.":
    "Groups turn the globe until they see the same, and write down the names of lands and oceans.",
  "Uczniowie odrysowują zdjęcie przez kalkę lub na szybie, podpisują lądy i kreskują chmury.":
    "Pupils trace the photograph on tracing paper or a window, label the lands and shade the clouds.",
  "Każdy szuka na globusie Polski i pisze na karteczce, czy widać ją na zdjęciu i dlaczego.":
    "Everyone finds Poland on the globe and writes whether the photograph shows it, and why.",
  "Zapytaj, ile takich zdjęć pokaże całą Ziemię, i sprawdźcie pomysły na globusie.":
    "Ask how many such photographs would show the whole Earth, and test the ideas on the globe.",
  "Dzień i noc: ustaw latarkę i globus tak, żeby w Polsce był poranek.":
    "Day and night: place the torch and the globe so that it is morning in Poland.",
  "Coraz dalej: narysujcie na kolejnych kartkach klasę, szkołę, miejscowość, Polskę i Ziemię.":
    "Further and further: draw the classroom, the school, the town, Poland and the Earth on one sheet after another.",
  "Napiszcie pocztówkę od astronauty, który widzi Ziemię przez okno.":
    "Write a postcard from an astronaut who sees the Earth through the window.",
  "Wymień dwa oceany widoczne na zdjęciu i jeden, którego na nim nie ma.":
    "Name two oceans that the photograph shows and one that it does not.",
  "Zdjęcie zrobiono 7 grudnia 1972 roku; oblicz, ile lat ma dzisiaj.":
    "The photograph was taken on 7 December 1972; work out how old it is today.",
  "Wyjaśnij, dlaczego Antarktyda jest na zdjęciu biała, a Sahara żółtobrązowa.":
    "Explain why Antarctica is white in the photograph and the Sahara yellow-brown.",
  "Narysuj z pamięci Ziemię ze zdjęcia i podpisz Afrykę oraz Antarktydę.":
    "Draw the Earth of the photograph from memory and label Africa and Antarctica.",
  "Znajdź na mapie ląd, którego nie widać na zdjęciu, i napisz o nim trzy zdania.":
    "Find a land on the map that the photograph does not show, and write three sentences about it.",
  "Zaplanuj trzy zdjęcia z kosmosu, na których razem będą wszystkie kontynenty.":
    "Plan three photographs from space that show all continents together.",
  "Powieś wydrukowane zdjęcie przy globusie; latarkę zastąpi światło z okna.":
    "Hang the printed photograph beside the globe; light from the window replaces the torch.",
  "Daj karteczki z nazwami lądów, które wystarczy położyć na zdjęciu.":
    "Give out slips with the names of lands that only need to be laid on the photograph.",
  "Poproś o podpisanie zdjęcia bez mapy, a potem o sprawdzenie go z mapą.":
    "Ask pupils to label the photograph without a map, and then to check it with one.",
  "Zapytaj, jaka pora roku była w Polsce, skoro cała Antarktyda jest oświetlona.":
    "Ask which season it was in Poland, since all of Antarctica lies in the light.",
  "Zdjęcie bez zmian; pytania i zadania są nasze.":
    "The photograph is unchanged; the questions and tasks are ours.",
  "Geografia V, dział III": "Geography, class 5, part III",
};
