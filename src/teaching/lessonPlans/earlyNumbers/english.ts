/**
 * Maps Polish lesson sentences to English, using the whole sentence as the key, so a lookup
 * succeeds only on an exact match, down to typographic quotes, dashes and the final full stop.
 * Rewording a Polish sentence means changing its key too; a missed key yields undefined although
 * the type promises a string. Keys share one flat namespace across the grouped lessons, so a
 * sentence used twice has one translation. Numbers must agree on both sides, but wording can
 * shift: Polish counts half hours towards the next hour, so „wpół do ósmej” is 7.30, "half past
 * seven", and 2,50 zł becomes 2.50 zł.
 */
export const english: Record<string, string> = {
  // wcz-liczby20
  "Dziesiątka i coś jeszcze: liczby do 20": "Ten and a bit more: numbers up to 20",
  "Uczeń liczy przedmioty w zakresie 20 i zapisuje ich liczbę cyframi.":
    "The pupil counts up to 20 objects and writes the number in figures.",
  "Uczeń pokazuje liczbę od 11 do 20 jako dziesiątkę i jedności.":
    "The pupil shows a number from 11 to 20 as a ten and ones.",
  "Uczeń porównuje dwie liczby i mówi, o ile jedna jest większa.":
    "The pupil compares two numbers and says how much larger one of them is.",
  "Układam guziki tak, że ich liczbę widać bez liczenia po jednym.":
    "I lay out buttons so that their number can be seen without counting one by one.",
  "Mówię, która z dwóch liczb jest większa, i pokazuję dlaczego.":
    "I say which of two numbers is larger and show why.",
  "Wytłaczanka na 10 jajek dla pary": "An egg box for 10 eggs for each pair",
  "20 guzików lub kasztanów dla pary": "20 buttons or conkers for each pair",
  "Karty z liczbami 11–20 dla pary": "Cards with the numbers 11–20 for each pair",
  "Wysyp na dywan garść guzików i zbierz typy, ile ich jest, zanim ktokolwiek zacznie liczyć.":
    "Tip a handful of buttons onto the carpet and collect guesses before anybody starts to count.",
  "Pary odliczają 13 guzików, wkładają je do wytłaczanki i opisują, co się zmieściło, a co zostało obok.":
    "Pairs count out 13 buttons, put them into the egg box and describe what fitted and what was left over.",
  "Jedno dziecko losuje dwie karty, drugie układa większą z liczb i mówi, o ile jest większa; potem zamiana.":
    "One child draws two cards, the other lays out the larger number and says how much larger it is; then they swap.",
  "Odkryj na trzy sekundy pełną wytłaczankę i kilka guzików; dzieci zapisują, ile ich było.":
    "Uncover a full egg box and a few buttons for three seconds; the children write how many there were.",
  "Każde dziecko odkłada guziki do pudełka, mówiąc, ile miało dziesiątek, a ile jedności.":
    "Each child puts the buttons away and says how many tens and ones there were.",
  "Żywa oś: dzieci stają z kartami od 11 do 20, dwoje zamienia się miejscami, a reszta szuka zmiany.":
    "Human number line: the class stands in order from 11 to 20, two children swap places, the others spot it.",
  "Wyścig do 20: rzut kostką mówi, ile guzików dołożyć; wygrywa para, która trafi dokładnie w 20.":
    "Race to 20: the die says how many buttons to add; the pair that lands exactly on 20 wins.",
  "Liczenie kroków od okna do drzwi i rozmowa, dlaczego nie każdemu wychodzi tyle samo.":
    "Counting steps from the window to the door, and why not everybody gets the same number.",
  "Narysuj 16 kółek tak, żeby od razu było widać pełną dziesiątkę.":
    "Draw 16 circles so that the full ten can be seen at once.",
  "Ola ma 12 naklejek, a Kuba 17; kto ma ich więcej i o ile?":
    "Ola has 12 stickers and Kuba has 17; who has more, and how many more?",
  "Wpisz brakujące liczby: 11, 12, __, 14, __, 16, 17, __, 19.":
    "Fill in the missing numbers: 11, 12, __, 14, __, 16, 17, __, 19.",
  "Policz na głos łyżki i widelce w szufladzie i powiedz domownikom, czego jest więcej.":
    "Count the spoons and forks in the drawer aloud and tell your family which there are more of.",
  "Ułóż 15 makaronów tak, żeby ktoś w domu od razu zobaczył, ile ich jest.":
    "Lay out 15 pieces of pasta so that somebody at home can see at once how many there are.",
  "Pomyśl liczbę od 11 do 20 i niech ktoś ją odgadnie, pytając tylko: większa czy mniejsza?":
    "Think of a number from 11 to 20 and let somebody guess it by asking only: larger or smaller?",
  "Wykorzystaj schody w szkole: dzieci liczą stopnie w górę, a potem wstecz w dół.":
    "Use the school stairs: the children count the steps up, then backwards on the way down.",
  "Zacznij od liczb 11–13 i ponumeruj pola wytłaczanki od 1 do 10.":
    "Start with the numbers 11–13 and number the places in the egg box from 1 to 10.",
  "Niech dziecko najpierw powie, ile guzików zostanie poza wytłaczanką, a dopiero potem sprawdzi.":
    "Let the child first say how many buttons will be left outside the box, and only then check.",
  "Na ile sposobów można rozdzielić 20 guzików na dwie garście?":
    "In how many ways can 20 buttons be split into two handfuls?",
  // wcz-liczby100
  "Skoki po tablicy stu liczb": "Jumping across the hundred square",
  "Uczeń odczytuje i zapisuje liczby w zakresie 100.":
    "The pupil reads and writes numbers up to 100.",
  "Uczeń wyjaśnia, ile jest warta cyfra na miejscu dziesiątek i na miejscu jedności.":
    "The pupil explains what a digit is worth in the tens place and in the ones place.",
  "Uczeń dodaje i odejmuje 10, patrząc, która cyfra się zmienia.":
    "The pupil adds and subtracts 10 by watching which digit changes.",
  "Wyjaśniam, czym różnią się liczby 47 i 74.": "I explain how 47 and 74 differ.",
  "Dodaję 10 do dowolnej liczby bez liczenia po jednym.":
    "I add 10 to any number without counting one by one.",
  "Tablica liczb od 1 do 100 dla pary": "A hundred square for each pair",
  "Pionki i kostka do gry": "Counters and a die",
  "Patyczki, także związane po 10": "Sticks, some tied in bundles of 10",
  "Zapisz 35 i 53, połóż pod nimi trzy wiązki i pięć patyczków i zapytaj, do której liczby pasują.":
    "Write 35 and 53, put down three bundles and five sticks, and ask which number they belong to.",
  "Klasa bada na tablicy, co dzieje się z cyframi przy ruchu o jedno pole w dół, a co przy ruchu w bok.":
    "The class finds out on the square what happens to the digits one row down and one place sideways.",
  "Pary ścigają się od pola 1: parzysta liczba oczek to skok o 10, nieparzysta o 1, a meta jest za polem 90.":
    "Pairs race from square 1: an even roll jumps 10, an odd one 1, and the finish is beyond 90.",
  "Podaj trasę bez pokazywania, np. start 24, dwa pola w dół, jedno w lewo; dzieci zapisują metę.":
    "Call out a route without showing it, e.g. start at 24, two rows down, one left; the children write where it ends.",
  "Zapytaj, po czym poznać większą liczbę, gdy obie mają takie same cyfry, i zbierz trzy wyjaśnienia.":
    "Ask how to tell the larger number when both have the same digits, and collect three explanations.",
  "Puzzle: tablica stu liczb pocięta na osiem części, którą trzeba złożyć bez wzoru.":
    "Jigsaw: a hundred square cut into eight pieces, to be put together without a model.",
  "Dwadzieścia pytań: klasa odgaduje liczbę, a Ty odpowiadasz tylko „tak” albo „nie”.":
    "Twenty questions: the class guesses a number and you answer only “yes” or “no”.",
  "Sto dni szkoły: codziennie jeden patyczek do słoika, a co dziesiąty dzień nowa wiązka.":
    "A hundred days of school: a stick into the jar each day and a new bundle every tenth day.",
  "Zapisz wszystkie liczby dwucyfrowe, które ułożysz z cyfr 2, 5 i 8, jeśli żadna się nie powtarza.":
    "Write all the two-digit numbers you can make from 2, 5 and 8 without repeating a digit.",
  "Zosia miała 46 kart i dostała trzy paczki po 10 kart; ile kart ma teraz?":
    "Zosia had 46 cards and got three packs of 10; how many cards does she have now?",
  "Wstaw znak <, > albo =: 68 __ 86, 40 + 7 __ 47, 90 − 10 __ 70.":
    "Put in <, > or =: 68 __ 86, 40 + 7 __ 47, 90 − 10 __ 70.",
  "Znajdź w domu trzy liczby większe od 20 i przeczytaj je komuś na głos.":
    "Find three numbers larger than 20 at home and read them aloud to somebody.",
  "Zacznij od 6 i licz na głos co dziesięć, dopóki nie miniesz stu.":
    "Start at 6 and count aloud in tens until you pass a hundred.",
  "Poproś kogoś o dwie różne cyfry od 1 do 9, ułóż z nich dwie liczby i powiedz, która jest większa.":
    "Ask somebody for two different digits from 1 to 9, make two numbers from them and say which is larger.",
  "Narysuj tablicę liczb kredą na boisku i niech dzieci same będą pionkami.":
    "Chalk the hundred square on the playground and let the children be the counters.",
  "Ogranicz planszę do 50 i pozwól sprawdzać każdy ruch na patyczkach.":
    "Keep the board to 50 and let the children check every move with the sticks.",
  "Co trzeci ruch dziecko zapisuje działaniem, np. 36 + 10 = 46.":
    "Every third move the child writes it as a sum, e.g. 36 + 10 = 46.",
  "Zakryj pięć pól karteczkami i niech dziecko odczyta ukryte liczby z sąsiednich pól.":
    "Cover five squares and let the child work out the hidden numbers from their neighbours.",
  // wcz-zegar
  "Która godzina? Dzień klasy na zegarze": "What time is it? Our day on the clock",
  "Uczeń odczytuje na zegarze ze wskazówkami pełne godziny i połówki.":
    "The pupil reads full and half hours on a clock with hands.",
  "Uczeń nastawia zegar na podaną godzinę.": "The pupil sets a clock to a given time.",
  "Uczeń szacuje, co trwa minutę, a co godzinę.":
    "The pupil estimates what takes a minute and what takes an hour.",
  "Odczytuję godzinę i mówię, co wtedy zwykle robię.":
    "I read the time and say what I usually do then.",
  "Pokazuję na zegarze wpół do ósmej.": "I show half past seven on the clock.",
  "Zegar z ruchomymi wskazówkami dla pary": "A clock with moving hands for each pair",
  "Obrazki z planem dnia": "Pictures of a daily routine",
  Stoper: "A stopwatch",
  "Zasłoń zegar i poproś, by każdy w ciszy wstał, gdy jego zdaniem minęła minuta; sprawdź stoperem.":
    "Cover the clock and ask everybody to stand up silently when they think a minute has passed; time it.",
  "Zakryj długą wskazówkę i odczytujcie: „trochę po ósmej”, „prawie dziewiąta”, a potem ją odsłoń.":
    "Cover the long hand and read “a bit past eight”, “nearly nine”; then uncover it.",
  "Pary układają z obrazków plan dnia i przy każdym nastawiają zegar na pasującą godzinę.":
    "Pairs put the pictures together into a day and set the clock for each of them.",
  "Mów „wpół do piątej”, „czwarta trzydzieści” i podobnie; pary nastawiają zegar i unoszą go na znak.":
    "Say “half past four”, “four thirty” and the like; pairs set the clock and hold it up at your signal.",
  "Dzieci ustawiają na zegarach najmilszą godzinę dzisiejszego dnia i opowiadają o niej sąsiadowi.":
    "The children set the clocks to the nicest hour of today and tell their neighbour about it.",
  "Domino: do tarczy zegara dzieci dokładają kartę z tą samą godziną zapisaną cyframi.":
    "Dominoes: the children match a clock face with the same time in figures.",
  "Sortowanie czynności na dwie półki, „minuta” i „godzina”, i sprawdzenie jednej z nich stoperem.":
    "Sorting activities into “a minute” and “an hour”, and checking one of them with the stopwatch.",
  "Plan wycieczki do zoo: klasa wybiera autobus, którym zdąży na karmienie fok o 11.00.":
    "A trip to the zoo: the class picks the bus that gets there for the seals’ feeding time at 11.",
  "Narysuj dwa zegary: jeden pokazuje siódmą, a drugi wpół do ósmej.":
    "Draw two clocks: one shows seven o’clock and the other half past seven.",
  "Bajka zaczyna się o 17.00 i trwa pół godziny; o której się kończy?":
    "A cartoon starts at 5 pm and lasts half an hour; when does it end?",
  "Ola wyszła z domu o 7.30 i doszła do szkoły o 7.45; ile minut szła?":
    "Ola left home at 7.30 and reached school at 7.45; how many minutes did she walk?",
  "Przy kolacji spójrz na zegar i powiedz domownikom, która jest godzina.":
    "At supper look at the clock and tell your family what time it is.",
  "Zgadnij, ile minut myjesz zęby, a potem sprawdź to z kimś na zegarku.":
    "Guess how many minutes you spend brushing your teeth, then time it with somebody.",
  "Ustal z dorosłym, o której trzeba wyjść z domu, żeby być w szkole 10 minut przed dzwonkiem.":
    "Work out with an adult when to leave home to be at school 10 minutes before the bell.",
  "Ustaw na boisku dwanaścioro dzieci jako tarczę zegara; dwie skakanki w środku będą wskazówkami.":
    "Stand twelve children on the playground as a clock face; two skipping ropes in the middle are the hands.",
  "Zostań przy pełnych godzinach i zakryj długą wskazówkę.":
    "Stick to full hours and cover the long hand.",
  "Dodaj połówki i zapis cyframi, np. 7.30 obok „wpół do ósmej”.":
    "Add half hours and figures, e.g. 7.30 beside “half past seven”.",
  "Dołóż kwadranse i pytaj, ile czasu zostało do dzwonka.":
    "Add quarter hours and ask how long it is until the bell.",
  // wcz-pieniadze
  "Zakupy w klasowym sklepiku": "Shopping in our classroom shop",
  "Uczeń rozpoznaje monety i banknoty i mówi, ile są warte.":
    "The pupil recognises coins and notes and says what they are worth.",
  "Uczeń układa tę samą kwotę na kilka sposobów.":
    "The pupil makes the same amount in several ways.",
  "Uczeń sprawdza, czy wystarczy mu pieniędzy, i liczy resztę.":
    "The pupil checks whether the money is enough and works out the change.",
  "Płacę 10 zł na dwa różne sposoby.": "I pay 10 zł in two different ways.",
  "Mówię, ile reszty mi się należy.": "I say how much change I should get.",
  "Monety i banknoty do zabawy": "Play coins and notes",
  "Przybory szkolne z cenami do 20 zł": "Classroom things with price tags up to 20 zł",
  "Pudełka na kasy": "Boxes for tills",
  "Połóż obok siebie pięć monet po 1 zł i jeden banknot 10 zł i zapytaj, po której stronie jest więcej.":
    "Put five 1 zł coins beside one 10 zł note and ask which side has more.",
  "Grupy układają 10 zł z monet 1, 2 i 5 zł na jak najwięcej sposobów i porównują swoje rzędy.":
    "Groups make 10 zł from 1, 2 and 5 zł coins in as many ways as they can and compare their rows.",
  "Połowa klasy sprzedaje, połowa kupuje, mając po 20 zł; po siedmiu minutach zamieniają się rolami.":
    "Half the class sells, half buys with 20 zł each; after seven minutes they swap.",
  "Zagraj sprzedawcę, który myli się przy wydawaniu reszty; dzieci wołają „stop” i poprawiają rachunek.":
    "Play a shopkeeper who gives the wrong change; the children call “stop” and put it right.",
  "Podzielcie dzisiejsze zakupy na potrzebne i zachcianki i porozmawiajcie, z czego łatwo zrezygnować.":
    "Sort today’s shopping into needs and treats, and talk about what is easy to do without.",
  "Odbijanie monet ołówkiem przez papier i szukanie na nich orła oraz roku wybicia.":
    "Rubbing coins through paper with a pencil and looking for the eagle and the year.",
  "Szybka kasa: prowadzący podaje cenę, a dzieci płacą jak najmniejszą liczbą monet.":
    "Fast checkout: somebody names a price and the children pay with as few coins as possible.",
  "Wspólny cel: na co zbierzemy 60 zł i ile to potrwa, jeśli co tydzień odłożymy 10 zł?":
    "A shared goal: what shall we save 60 zł for, and how long will it take at 10 zł a week?",
  "Narysuj monety, którymi zapłacisz 8 zł, a potem zrób to innym sposobem.":
    "Draw the coins to pay 8 zł, then do it in another way.",
  "Zeszyt kosztuje 4 zł, a gumka 3 zł; ile reszty dostaniesz z 10 zł?":
    "An exercise book costs 4 zł and a rubber 3 zł; how much change do you get from 10 zł?",
  "Kuba ma dwie monety po 5 zł i trzy po 2 zł; czy kupi książkę za 17 zł?":
    "Kuba has two 5 zł coins and three 2 zł coins; can he buy a book for 17 zł?",
  "Poproś kogoś o kilka monet i ułóż je od najmniej do najbardziej wartej.":
    "Ask somebody for a few coins and put them in order from the least to the most valuable.",
  "W sklepie przeczytaj dwie ceny i powiedz, który produkt jest tańszy.":
    "In a shop read two prices and say which product is cheaper.",
  "Wybierz z dorosłym trzy produkty na kolację, które razem kosztują nie więcej niż 20 zł.":
    "With an adult choose three things for supper that cost no more than 20 zł together.",
  "Prowadźcie papierowy dziennik sprzedaży: co, za ile i ile wydano reszty.":
    "Keep a paper sales book: what was sold, for how much, and the change given.",
  "Daj monety po 1 i 2 zł oraz ceny nie większe niż 10 zł.":
    "Give 1 and 2 zł coins and prices of no more than 10 zł.",
  "Raz dziecko płaci odliczoną kwotą, a raz banknotem i samo liczy resztę.":
    "The child pays once with the exact amount and once with a note, and works out the change.",
  "Wprowadź ceny z groszami, np. 2,50 zł, i zakup dwóch rzeczy naraz.":
    "Add prices with grosze, e.g. 2.50 zł, and buying two things at once.",
  // wcz-figury
  "Figury w worku i na podwórku": "Shapes in a bag and in the yard",
  "Uczeń rozpoznaje i nazywa koło, kwadrat, prostokąt i trójkąt.":
    "The pupil recognises and names a circle, a square, a rectangle and a triangle.",
  "Uczeń opisuje figurę, licząc jej boki i wierzchołki.":
    "The pupil describes a shape by counting its sides and corners.",
  "Uczeń buduje figury i układa z nich obrazek.":
    "The pupil builds shapes and makes a picture from them.",
  "Rozpoznaję figurę dotykiem i mówię, po czym ją poznaję.":
    "I recognise a shape by touch and say how I know it.",
  "Wyjaśniam, czym kwadrat różni się od trójkąta.":
    "I explain how a square differs from a triangle.",
  "Nieprzezroczysty worek": "A bag that hides what is in it",
  "Tekturowe figury różnej wielkości": "Cardboard shapes of different sizes",
  "Patyczki i kulki plasteliny": "Sticks and balls of modelling clay",
  "Włóż rękę do worka i opisz figurę bez podawania nazwy, a klasa niech rysuje ją palcem w powietrzu.":
    "Put your hand into the bag and describe a shape without naming it; the class draws it in the air.",
  "Dzieci losują figury i dzielą je na grupy po swojemu, a reszta odgaduje regułę podziału.":
    "The children take shapes out of the bag and sort them in their own way; the others guess the rule.",
  "Zespoły budują figury z patyczków i kulek, a przy każdej zapisują, ile zużyły jednych i drugich.":
    "Teams build shapes from sticks and balls and note how many of each they used.",
  "Zapytaj, której figury z worka nie da się zbudować z patyczków, i posłuchaj uzasadnień.":
    "Ask which shape from the bag cannot be built from sticks, and listen to the reasons.",
  "Zagrajcie w „Widzę figurę…”: dziecko opisuje przedmiot z sali, a reszta go szuka.":
    "Play “I spy a shape…”: a child describes something in the room and the others look for it.",
  "Zoo z figur: każdy dostaje te same sześć kształtów i układa z nich zwierzę.":
    "A class zoo: everybody gets the same six shapes and makes an animal from them.",
  "Spacer z ramką z kartonu i polowanie na trójkąty, które nie są dachami.":
    "A walk with a cardboard frame, hunting for triangles that are not roofs.",
  "Dyktando w kratkach: trzy w prawo, dwie w dół, trzy w lewo, dwie w górę; co powstało?":
    "Squared-paper dictation: three right, two down, three left, two up; what have we drawn?",
  "Narysuj rakietę z dwóch trójkątów, jednego prostokąta i jednego koła.":
    "Draw a rocket from two triangles, one rectangle and one circle.",
  "Ile patyczków potrzeba na trzy osobne trójkąty, a ile na dwa osobne kwadraty?":
    "How many sticks do you need for three separate triangles, and how many for two separate squares?",
  "Złóż kwadratową kartkę na pół na dwa różne sposoby i nazwij figury, które powstały.":
    "Fold a square sheet in half in two different ways and name the shapes you get.",
  "Znajdź w kuchni trzy koła i jeden prostokąt i pokaż je domownikom.":
    "Find three circles and one rectangle in the kitchen and show them to your family.",
  "Opisz komuś przedmiot z pokoju, mówiąc tylko o jego kształcie, aż go odgadnie.":
    "Describe something in your room to somebody by its shape alone until they guess it.",
  "Ułóż z wykałaczek dwa trójkąty, a potem spróbuj zrobić to samo, używając tylko pięciu.":
    "Make two triangles from toothpicks, then try to do it with only five of them.",
  "Na podłodze naklej taśmą duże figury; dzieci wskakują do tej, którą nazwiesz lub opiszesz.":
    "Tape large shapes on the floor; the children jump into the one you name or describe.",
  "Pracuj na dużych figurach i licz wierzchołki, dotykając ich palcem.":
    "Work with large shapes and count the corners by touching them.",
  "Kładź figury krzywo i pytaj, czy kwadrat postawiony na wierzchołku nadal jest kwadratem.":
    "Lay the shapes at an angle and ask whether a square standing on its corner is still a square.",
  "Zagadka: czy każdy kwadrat jest prostokątem i jak to pokazać na patyczkach?":
    "A riddle: is every square a rectangle, and how can the sticks show it?",
};
