/**
 * Maps the Polish texts of the computing lesson plans to English, with the whole Polish text as
 * the key. A lookup matches only character for character, including „ ” quotes, ellipses and full
 * stops, so a reworded Polish text needs its key changed too. Under each topic comment the entries
 * follow the field order of `PlanTexts`, from the title to the three differentiation tips, without
 * the keywords. The `Record` type accepts any string as a key, so a missing translation is not a
 * compile error. Numbers in tasks, such as 7, 2, 9, 4, must agree in both languages.
 */
export const english: Record<string, string> = {
  // inf-kodowanie
  "Robot w klasie: programujemy krokami": "A robot in class: programming in steps",
  "Uczeń układa polecenia we właściwej kolejności.":
    "The pupil puts instructions in the right order.",
  "Uczeń zapisuje drogę za pomocą strzałek.": "The pupil writes a route with arrows.",
  "Uczeń znajduje i poprawia błąd w zapisie.": "The pupil finds and corrects a mistake in it.",
  "Układam ze strzałek program, który doprowadza robota do celu.":
    "I build a program of arrows that takes the robot to its target.",
  "Sprawdzam program krok po kroku, zanim powiem, że działa.":
    "I check a program step by step before I say that it works.",
  "Plansza 4 na 4 pola z taśmy na podłodze": "A board of 4 by 4 squares taped on the floor",
  "Karty ze strzałkami": "Arrow cards",
  "Maskotka jako skarb": "A soft toy for the treasure",
  "Zostań robotem, który rozumie tylko „krok”, „w lewo” i „w prawo”, a klasa niech doprowadzi Cię do okna.":
    "Be a robot that knows only “step”, “left” and “right”, and let the class get you to the window.",
  "Na planszy z taśmy ustalcie, co znaczy każda strzałka, i przejdźcie razem pierwszy krótki program.":
    "On the taped board agree what each arrow means and walk the first short program together.",
  "Pary układają strzałkami drogę do skarbu z omijaniem kałuż, a inne dziecko przechodzi ją dokładnie.":
    "Pairs lay a route of arrows to the treasure round the puddles, and another child walks it exactly.",
  "Ułóż program z jedną złą strzałką; dzieci szukają jej oczami i dopiero potem chodzą po planszy.":
    "Lay out a program with one wrong arrow; the children look for it before they walk on the board.",
  "Zapytaj, jak krócej zapisać cztery takie same strzałki, i wypróbujcie pomysł na robocie.":
    "Ask how to write four identical arrows in a shorter way, and try the idea on the robot.",
  "Taniec z programu: cztery ruchy na kartach, powtórzone trzy razy.":
    "A programmed dance: four moves on cards, repeated three times.",
  "Bransoletka z kodu: koralik czerwony, niebieski, niebieski i od początku.":
    "A coded bracelet: a red bead, a blue one, a blue one, and again from the start.",
  "Kanapka dla robota: dzieci mówią, a Ty robisz dosłownie to, co słyszysz.":
    "A sandwich for a robot: the children talk and you do exactly what you hear.",
  "Narysuj planszę 4 na 4 i zapisz strzałkami drogę z lewego dolnego rogu do prawego górnego.":
    "Draw a board of 4 by 4 and use arrows to write the way from the bottom left corner to the top right.",
  "Zapisz krócej: w prawo, w prawo, w prawo, w górę, w górę.":
    "Write this in a shorter way: right, right, right, up, up.",
  "Ponumeruj po kolei: namydlam ręce, odkręcam wodę, wycieram ręce, spłukuję mydło.":
    "Number in order: I soap my hands, I turn on the tap, I dry my hands, I rinse off the soap.",
  "Zaprogramuj domownika: pięcioma poleceniami doprowadź go z kuchni do pokoju.":
    "Program somebody in your family: take them from the kitchen to another room in five instructions.",
  "Powiedz po kolei, jak zrobić kanapkę, i sprawdź z kimś, czy żaden krok nie zginął.":
    "Say in order how to make a sandwich and check with somebody that no step is missing.",
  "Wymyśl gest, który znaczy „powtórz trzy razy”, i poprowadź nim kogoś przez pokój.":
    "Invent a gesture for “repeat three times” and guide somebody through a room with it.",
  "Ta lekcja z założenia nie ma ekranu; robotem jest człowiek, a programem karty na podłodze.":
    "This lesson has no screen by design: a person is the robot, and cards on the floor are the program.",
  "Ułóż połowę drogi i poproś o dokończenie jej dwiema strzałkami.":
    "Lay out half of the route and ask the children to finish it with two arrows.",
  "Dodaj kałużę na najkrótszej drodze i poproś o nowy program.":
    "Put a puddle on the shortest way and ask for a new program.",
  "Poproś o drogę, w której wolno skręcać tylko w prawo.":
    "Ask for a route that only ever turns right.",
  // inf-algorytm
  "Siedem pytań do celu: algorytm": "Seven questions to the target: algorithms",
  "Uczeń wyjaśnia, czym jest algorytm, i podaje przykład z życia.":
    "The pupil explains what an algorithm is and gives an everyday example.",
  "Uczeń wyszukuje element, dzieląc zakres na pół.":
    "The pupil finds an item by halving the range.",
  "Uczeń zapisuje sposób postępowania tak, że inni mogą go powtórzyć.":
    "The pupil writes a method down so that others can repeat it.",
  "Mój zapis działa, nawet gdy ktoś wykonuje go dosłownie.":
    "My method works even when somebody follows it to the letter.",
  "Porównuję dwa sposoby, licząc ich kroki.": "I compare two methods by counting their steps.",
  "Osiem kart z liczbami dla zespołu": "Eight number cards for each team",
  "Duże kartki i flamastry": "Large sheets and felt-tips",
  "Słownik lub inna gruba książka": "A dictionary or another thick book",
  "Poproś o liczbę od 1 do 100 i odgadnij ją, pytając tylko „czy jest większa niż…?”; klasa liczy pytania.":
    "Have somebody think of a number from 1 to 100 and find it by asking only “is it larger than…?”; the class counts the questions.",
  "Uczniowie odkrywają Twoją sztuczkę, wypróbowują ją w parach i rysują jako schemat z pytaniami.":
    "Pupils discover your trick, try it in pairs and draw it as a flow chart.",
  "Zespoły porządkują zakryte karty, odkrywając naraz tylko dwie, i zapisują swój przepis krok po kroku.":
    "Teams sort face-down cards, turning up only two at a time, and write their recipe step by step.",
  "Przepis wędruje do innego zespołu, który wykonuje go dosłownie; każde „domyśl się” trzeba poprawić.":
    "The recipe goes to another team, who follow it to the letter; every “you know what I mean” must be corrected.",
  "Znajdźcie w grubej książce jedno słowo dwoma sposobami i oceńcie, kiedy szybszy sposób nie zadziała.":
    "Find one word in a thick book in two ways and decide when the faster way will not work.",
  "Sieć sortująca narysowana kredą, po której chodzą osoby z liczbami.":
    "A sorting network in chalk, walked by people with numbers.",
  "Algorytm na origami: instrukcja bez rysunków i porównanie tego, co powstało.":
    "An algorithm for origami: instructions without drawings, and a look at what came out.",
  "Program w Scratchu, w którym duszek zgaduje pomyślaną liczbę.":
    "A Scratch program in which a sprite guesses the number you think of.",
  "Ile pytań „czy jest większa niż…?” zawsze wystarczy, by odgadnąć liczbę od 1 do 16?":
    "How many “is it larger than…?” questions are always enough to find a number from 1 to 16?",
  "Zapisz w krokach, jak znaleźć najmniejszą z pięciu liczb, porównując po dwie.":
    "Write in steps how to find the smallest of five numbers by comparing two at a time.",
  "Popraw kolejność: zalej wrzątkiem, wypij, włóż torebkę do kubka, poczekaj, aż ostygnie.":
    "Correct the order: pour in boiling water, drink, put a tea bag into the cup, wait until it cools.",
  "Zapisz w siedmiu krokach, jak zawiązać buty, i poproś kogoś, by zrobił dokładnie to, co czyta.":
    "Write in seven steps how to tie shoelaces and ask somebody to do exactly what they read.",
  "Narysuj schemat decyzji, czy zabrać parasol, z co najmniej dwoma pytaniami; pokaż go na lekcji.":
    "Draw a flow chart for deciding whether to take an umbrella, with at least two questions, and show it in class.",
  "Uporządkuj liczby 7, 2, 9, 4, zamieniając tylko sąsiednie, i sprawdź, czy da się to zrobić szybciej.":
    "Sort 7, 2, 9, 4 by swapping neighbours only and check whether it can be done in fewer swaps.",
  "Komputerem może być klasa: osiem osób z kartami ustawia się po kolei, a reszta dyktuje porównania.":
    "The class can be the computer: eight pupils with cards line up while the rest call out comparisons.",
  "Zacznij od zgadywania liczb od 1 do 10 i osi, na której skreśla się odpadające.":
    "Start with numbers from 1 to 10 and a number line on which to cross out those that are ruled out.",
  "Poproś o policzenie porównań i o jeden pomysł, jak mieć ich mniej.":
    "Ask the pupils to count the comparisons and to suggest one way to need fewer.",
  "Ile pytań trzeba dla liczb do 1000 i skąd to wiadomo bez prób?":
    "How many questions do numbers up to 1000 need, and how do we know without trying?",
  // inf-internet
  "Sprawdzam, zanim uwierzę": "I check before I believe",
  "Uczeń układa krótkie i trafne zapytanie do wyszukiwarki.":
    "The pupil writes a short, precise query for a search engine.",
  "Uczeń ocenia, czy źródło jest wiarygodne.": "The pupil judges whether a source can be trusted.",
  "Uczeń podaje, skąd pochodzi informacja.":
    "The pupil says where a piece of information comes from.",
  "Potwierdzam ważną informację w dwóch niezależnych źródłach.":
    "I confirm important information in two independent sources.",
  "Odróżniam reklamę od zwykłego wyniku wyszukiwania.":
    "I tell an advertisement from an ordinary search result.",
  "Komputery lub tablety dla par": "Computers or tablets for pairs",
  "Wydruk strony z wynikami wyszukiwania": "A printed page of search results",
  "Encyklopedia lub atlas zwierząt": "An encyclopaedia or an animal atlas",
  "Przeczytaj z powagą: „Od jutra przerwy trwają godzinę”, a potem zapytaj, kto uwierzył i dlaczego.":
    "Read out in all seriousness “From tomorrow breaks will last an hour”, then ask who believed it and why.",
  "Ułóżcie wspólnie cztery pytania do każdej informacji: kto to pisze, kiedy, skąd wie i kto to potwierdza.":
    "Together write four questions for any information: who writes it, when, how they know, who confirms it.",
  "Pary szukają w trzech źródłach, ile waży słoń afrykański, i wyjaśniają, skąd wzięły się różnice.":
    "Pairs look up in three sources how much an African elephant weighs and explain the differences.",
  "Na wydruku wyników uczniowie zaznaczają reklamy, a przy pozostałych piszą, w co kliknęliby najpierw.":
    "On the printed results pupils mark the advertisements and write which of the others they would open first.",
  "Każdy wybiera jedno z czterech pytań i mówi, której wiadomości z tego tygodnia je zada.":
    "Everybody picks one of the four questions and says which of this week’s news stories they will ask it about.",
  "Bitwa na hasła: kto znajdzie odpowiedź, wpisując najmniej słów?":
    "Battle of queries: who finds the answer with the fewest words?",
  "Zdjęcie bez podpisu: co można z niego odczytać, a co trzeba sprawdzić?":
    "A photo without a caption: what does it tell us, and what must be checked?",
  "Redakcja plotki: prawdziwa wiadomość, w której klasa zmienia jeden szczegół, i pytanie, co się stało.":
    "Rumour office: a true story in which the class changes one detail, and what has happened to it.",
  "Zamień pytanie „co jedzą te małe kolczaste zwierzątka z ogrodu?” na dwa lub trzy słowa do wyszukiwarki.":
    "Turn “what do those little spiky animals in the garden eat?” into two or three words for a search.",
  "Co budzi podejrzenia i dlaczego: „Udostępnij i odbierz telefon” czy „Biblioteka czynna do 18.00”?":
    "Which looks suspicious, and why: “Share this and get a phone” or “The library is open until 6 pm”?",
  "Zapisz źródło tak, by ktoś je odnalazł: autor, tytuł i rok książki, którą masz w plecaku.":
    "Write down a source so that somebody else can find it: the author, title and year of a book in your bag.",
  "Znajdź z dorosłym godziny otwarcia biblioteki i zapisz, po czym poznajesz, że są aktualne.":
    "With an adult find the library’s opening hours and write how you know that they are up to date.",
  "Sprawdź wysokość Rysów w dwóch źródłach i napisz, któremu ufasz bardziej i dlaczego.":
    "Look up the height of Rysy in two sources and write which you trust more, and why.",
  "Znajdź w sieci zdjęcie, którego wolno użyć, i zapisz jego autora oraz warunki.":
    "Find a photo online that may be used and write down its author and the terms.",
  "Trzy książki z biblioteki i ich spisy treści też prowadzą do odpowiedzi; porównajcie, czy do tej samej.":
    "Three library books and their contents pages lead to answers too; see whether it is the same one.",
  "Daj dwie gotowe strony do porównania i zostaw tylko pytanie „kto to pisze?”.":
    "Give two pages to compare and keep only the question “who writes it?”.",
  "Oddaj do naprawy zapytanie, które przynosi za dużo wyników.":
    "Ask the pupils to correct a query that brings up too many results.",
  "Która strona jako pierwsza podała liczbę, którą reszta tylko przepisała?":
    "Which page was the first to give the number that the rest only copied?",
  // safe-prywatnosc
  "Co mówi o mnie jedno zdjęcie?": "What does one photo say about me?",
  "Uczeń rozpoznaje dane, których nie warto ujawniać w sieci.":
    "The pupil recognises details that are better not shared online.",
  "Uczeń tworzy silne hasło i wie, jak je chronić.":
    "The pupil makes a strong password and knows how to protect it.",
  "Uczeń pyta o zgodę, zanim opublikuje czyjeś zdjęcie.":
    "The pupil asks permission before posting somebody’s photo.",
  "Przed publikacją sprawdzam, co widać w tle.": "I look at the background before I post.",
  "Mówię „nie”, gdy ktoś prosi mnie o hasło lub kod.":
    "I say “no” when somebody asks me for a password or a code.",
  "Wymyślone zdjęcie z wakacji": "An invented holiday photo",
  "Karty z danymi, np. hobby, adres, PIN": "Cards with details, such as hobby, address, PIN",
  "Kartki samoprzylepne": "Sticky notes",
  "Pokaż wymyślone zdjęcie z biletem, tablicą szkoły i zegarem; co obca osoba wie już o jego autorze?":
    "Show an invented photo with a ticket, a school sign and a clock: what does a stranger know already?",
  "Grupy dzielą karty na stosy „dla wszystkich”, „dla bliskich” i „tylko moje” i uzasadniają podział.":
    "Groups sort the cards into “for everybody”, “for people close to me” and “only mine”, and give their reasons.",
  "Pary układają na niby hasła z czterech przypadkowych słów i próbują odgadnąć cudze po wskazówkach.":
    "Pairs make pretend passwords of four random words and try to guess each other’s from hints.",
  "Odczytaj „Tu administrator, podaj kod, bo stracisz konto”; uczniowie piszą, co zrobią krok po kroku.":
    "Read “Administrator here, send the code or lose your account”; pupils write what they do, step by step.",
  "Każdy kończy zdanie „Zanim wrzucę czyjeś zdjęcie…” i wybiera ustawienie prywatności do sprawdzenia.":
    "Everybody finishes “Before I post somebody’s photo…” and chooses a privacy setting to check.",
  "Ślady dnia: lista miejsc i urządzeń, które dziś coś o nas zapisały.":
    "Traces of a day: a list of places and devices that recorded something about us today.",
  "Zgoda na próbę: scenki, w których ktoś chce wrzucić śmieszne zdjęcie kolegi.":
    "Trying out consent: scenes where somebody wants to post a funny photo of a classmate.",
  "Detektyw tła: co trzeba zasłonić na zdjęciu pokoju, zanim trafi do sieci?":
    "Background detective: what must be covered in a photo of a room before it goes online?",
  "Skreśl to, czego nie podasz w grze: pseudonim, adres, ulubiony kolor, nazwisko, hasło.":
    "Cross out what you would not give in a game: nickname, address, favourite colour, surname, password.",
  "Kolega chce opublikować Wasze wspólne zdjęcie; napisz, o co powinien Cię zapytać.":
    "A friend wants to post a photo of the two of you; write what he should ask you.",
  "Znajdź trzy sygnały oszustwa: „PILNE: konto zniknie za godzinę, kliknij link i podaj hasło”.":
    "Find three signs of a scam: “URGENT: your account will vanish in an hour, click the link and give your password”.",
  "Sprawdź z dorosłym, które aplikacje w domowym telefonie widzą Wasze położenie, i wyłączcie zbędne.":
    "With an adult check which apps on a phone at home see your location and turn it off for those that don’t need it.",
  "Spisz z domownikami trzy zasady publikowania rodzinnych zdjęć.":
    "Write down with your family three rules for posting family photos.",
  "Napisz dla młodszych uczniów scenkę, w której ktoś uprzejmie odmawia podania swoich danych.":
    "Write a scene for younger pupils in which somebody politely refuses to give their details.",
  "Rozłóżcie na ławkach papierowe profile wymyślonych osób i zamalujcie to, co mówi za dużo.":
    "Lay out paper profiles of invented people and black out whatever says too much.",
  "Daj karty tylko dwóch rodzajów: bezpieczne i tajne.":
    "Give cards of two kinds only: safe and secret.",
  "Dołóż karty, które pasują do dwóch stosów, np. zdjęcie psa z numerem telefonu na obroży.":
    "Add cards that fit two piles, such as a photo of a dog with a phone number on its collar.",
  "Połączcie trzy niewinne informacje o wymyślonej osobie i sprawdźcie, co z nich wynika.":
    "Put together three harmless details about an invented person and see what follows from them.",
  // safe-ai
  "AI mówi pewnie, ale czy prawdę?": "AI sounds sure, but is it right?",
  "Uczeń wyjaśnia, dlaczego AI może podać nieprawdę.":
    "The pupil explains why AI can say what is not true.",
  "Uczeń sprawdza odpowiedź AI w niezależnym źródle.":
    "The pupil checks an AI answer in an independent source.",
  "Uczeń ocenia, kiedy korzystanie z AI jest uczciwe.": "The pupil judges when using AI is fair.",
  "Nie przepisuję odpowiedzi AI, dopóki jej nie sprawdzę.":
    "I do not copy an AI answer until I have checked it.",
  "Mówię otwarcie, w czym AI mi pomogła.": "I say openly what AI helped me with.",
  "Wydrukowana odpowiedź AI z błędami": "A printed AI answer with mistakes",
  "Zakreślacze w trzech kolorach": "Highlighters in three colours",
  "Podręczniki i encyklopedie": "Textbooks and encyclopaedias",
  "Przeczytaj dwie notatki o Waszej okolicy, z przewodnika i od AI; klasa obstawia, która jest czyja.":
    "Read two notes on your area, from a guidebook and by AI; the class bets which is whose.",
  "Zadaj AI przy klasie pytanie o historię Waszej szkoły i ustalcie, co wie, co zgaduje i po czym to poznać.":
    "In front of the class ask AI about your school’s history and work out what it knows, what it guesses and how you can tell.",
  "Grupy sprawdzają wydruk w książkach i zaznaczają trzema kolorami: potwierdzone, błędne, nie wiadomo.":
    "Groups check the printout in books and mark in three colours: confirmed, wrong, unknown.",
  "Opisz pięć użyć AI, od planu nauki po wiersz oddany jako własny; uczniowie głosują, co jest uczciwe.":
    "Describe five uses of AI, from a study plan to a poem handed in as one’s own; pupils vote on what is fair.",
  "Spiszcie umowę klasy w trzech zdaniach: do czego używamy AI, jak ją sprawdzamy i jak o tym mówimy.":
    "Write a class agreement in three sentences: what we use AI for, how we check it, how we tell others.",
  "Człowiek kontra AI: dwa opisy tej samej wycieczki i szukanie szczegółów, których nie da się wymyślić.":
    "Human against AI: two accounts of one trip, and a search for details that cannot be made up.",
  "Warsztat poleceń: to samo pytanie zadane na trzy sposoby i porównanie odpowiedzi.":
    "Prompt workshop: one question asked in three ways, and the answers compared.",
  "Debata: czy obraz zrobiony przez AI może wygrać konkurs plastyczny?":
    "A debate: should a picture made by AI be able to win an art competition?",
  "Wypisz trzy informacje, których nie wolno podać w rozmowie z AI, i wyjaśnij dlaczego.":
    "List three things that you must not tell AI and explain why.",
  "Popraw polecenie „napisz coś o wodzie” tak, aby odpowiedź pomogła w nauce do sprawdzianu.":
    "Improve the prompt “write something about water” so that the answer helps you to revise.",
  "AI poleciła książkę, której nie ma w żadnym katalogu; opisz, co się stało i co robisz.":
    "AI recommended a book that is in no catalogue; describe what has happened and what you will do.",
  "Zapytaj dwie osoby, do czego używają AI, i zapisz jedną korzyść i jedno ryzyko.":
    "Ask two people what they use AI for and write down one benefit and one risk.",
  "Wybierz akapit z podręcznika i ułóż trzy pytania sprawdzające, czy ktoś naprawdę go zrozumiał.":
    "Choose a paragraph from a textbook and write three questions that show whether somebody understood it.",
  "Napisz w dziesięciu zdaniach, czy pracę wykonaną z pomocą AI można podpisać własnym nazwiskiem.":
    "Write in ten sentences whether you may sign work done with the help of AI with your own name.",
  "Rozdaj wydruki odpowiedzi AI i szukajcie w nich błędów z ołówkiem i książką w ręku.":
    "Hand out printed AI answers and look for mistakes with a pencil and a book.",
  "Podkreśl w wydruku trzy zdania i poproś o sprawdzenie tylko ich.":
    "Underline three sentences in the printout and ask the pupils to check only those.",
  "Przy każdym poprawionym błędzie staje źródło: książka i strona.":
    "Beside every corrected mistake the pupils write the source: a book and a page.",
  "Zapytaj, skąd biorą się uprzedzenia w odpowiedziach AI i kto za nie odpowiada.":
    "Ask where bias in AI answers comes from and who is responsible for it.",
};
