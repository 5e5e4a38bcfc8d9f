/**
 * Maps Polish lesson sentences to English, keyed by the whole sentence instead of an id. The keys
 * repeat, character for character, the titles, list items and offline texts in plans.ts, so
 * rewording a plan means changing its key here too; the keywords strings have no entry. Matching
 * covers typographic marks such as "−", "–", "·" and „ ”. Because the type is Record<string,
 * string>, the compiler reports neither a forgotten sentence nor a stale key. Values adapt
 * notation: "18 − 6 : 2" becomes "18 − 6 ÷ 2", while zł stays. The wrong 13 − 5 = 9 (really 8) is
 * the mistake children hunt for, so keep it in both languages.
 */
export const english: Record<string, string> = {
  // mat-liczenie
  "Sprytne liczenie: dopełniam do 10": "Clever counting: making a ten",
  "Uczeń dodaje i odejmuje, korzystając z pełnej dziesiątki.":
    "The pupil adds and subtracts by going through a full ten.",
  "Uczeń opisuje własnymi słowami, jak liczy.":
    "The pupil describes in their own words how they count.",
  "Uczeń sprawdza odejmowanie za pomocą dodawania.": "The pupil checks a subtraction by adding.",
  "Obliczam 8 + 5 bez palców i mówię, jak to robię.":
    "I work out 8 + 5 without my fingers and say how.",
  "Sprawdzam wynik odejmowania dodawaniem.": "I check the result of a subtraction by adding.",
  "Ramka na 10 pól i żetony dla pary": "A ten-frame and counters for each pair",
  "Karty z liczbami 0–10 dla pary": "Cards with the numbers 0–10 for each pair",
  "Miękka piłka": "A soft ball",
  "Rzuć piłkę i powiedz liczbę od 0 do 10; kto łapie, odrzuca ją z liczbą, której brakuje do dziesięciu.":
    "Throw the ball and say a number from 0 to 10; whoever catches it throws it back with the number that makes ten.",
  "Zapytaj, jak obliczyć 8 + 5, zbierz różne pomysły i pokażcie każdy z nich żetonami na ramce.":
    "Ask how to work out 8 + 5, collect different ideas and show each with counters on the frame.",
  "Wojna na sumy: obie osoby odkrywają karty, a zabiera je ta, która pierwsza poda sumę i sposób.":
    "Addition snap: both turn up a card; whoever first gives the total and how they got it takes the two.",
  "Napisz trzy odejmowania, w tym 13 − 5 = 9; dzieci sprawdzają je dodawaniem i szukają pomyłki.":
    "Write three subtractions, one of them 13 − 5 = 9; the children check them by adding and look for the mistake.",
  "Zbierzcie na tablicy sposoby liczenia z tej lekcji i nadajcie im nazwy od imion ich autorów.":
    "Collect the ways of counting from this lesson on the board and name them after the children who thought of them.",
  "Piramida: na każdej cegle stoi suma dwóch liczb spod niej, a na szczycie ma wyjść 20.":
    "Number pyramid: each brick holds the sum of the two below it, and the top must be 20.",
  "Kręgle z dziesięciu kartonów po mleku i zapisywanie, ile zostało po rzucie.":
    "Skittles with ten milk cartons, noting how many are left after each throw.",
  "Rachunki dyżurnego: ilu nas jest, ilu brakuje i ile obiadów trzeba zamówić?":
    "The monitor’s sums: how many are here, how many are missing and how many lunches do we need?",
  "Oblicz i podkreśl działanie, które było najłatwiejsze: 9 + 4, 7 + 6, 15 − 8.":
    "Work these out and underline the easiest: 9 + 4, 7 + 6, 15 − 8.",
  "Na parkingu stało 14 aut, 6 odjechało, a potem przyjechały 3; ile aut stoi teraz?":
    "There were 14 cars in a car park, 6 left, then 3 came; how many are there now?",
  "Ułóż trzy różne działania, których wynikiem jest 12.":
    "Make up three different sums that come to 12.",
  "Rzuć dwiema kostkami dziesięć razy i za każdym razem powiedz sumę oczek.":
    "Roll two dice ten times and say the total each time.",
  "Zapytaj dwie osoby o numer buta i powiedz, o ile różnią się te liczby.":
    "Ask two people for their shoe size and say by how much the numbers differ.",
  "Wymyśl i opowiedz domownikom zadanie, w którym trzeba najpierw dodać, a potem odjąć.":
    "Make up a problem where you first add and then subtract, and tell it to your family.",
  "Dwoje dzieci pokazuje na palcach 8 i 5; jak zmienić palce, by jedno miało dziesięć, a suma została ta sama?":
    "Two children show 8 and 5 on their fingers: how can one have ten while the total stays the same?",
  "Zostań przy dopełnianiu do 10 i pozwól przesuwać żetony.":
    "Stick to making ten and let the children move the counters.",
  "Poproś o dwa sposoby na tę samą sumę i o wybór wygodniejszego.":
    "Ask for two ways to get the same total, and for the easier of the two.",
  "Przenieś pomysł na większe liczby, np. 38 + 5 albo 62 − 7.":
    "Take the idea to larger numbers, such as 38 + 5 or 62 − 7.",
  // mat-mnozenie
  "Mnożenie, które widać": "Multiplication you can see",
  "Uczeń zapisuje równe rzędy przedmiotów jako mnożenie.":
    "The pupil writes equal rows of things as a multiplication.",
  "Uczeń wyjaśnia rysunkiem, dlaczego 3 · 4 i 4 · 3 to tyle samo.":
    "The pupil explains with a drawing why 3 × 4 and 4 × 3 are the same.",
  "Uczeń oblicza trudniejszy iloczyn, wychodząc od łatwiejszego.":
    "The pupil works out a harder product from an easier one.",
  "Do każdego mnożenia umiem narysować prostokąt z kratek.":
    "I can draw a rectangle of squares for any multiplication.",
  "Obliczam 6 · 7, gdy pamiętam 5 · 7.": "I work out 6 × 7 when I remember 5 × 7.",
  "Kartki w kratkę i kredki": "Squared paper and crayons",
  "Dwie kostki do gry dla pary": "Two dice for each pair",
  "Tabliczka czekolady": "A bar of chocolate",
  "Odsłoń tylko górny i lewy brzeg tabliczki czekolady i zapytaj, ile ma kostek.":
    "Uncover only the top and left edges of a bar of chocolate and ask how many squares it has.",
  "Obróć prostokąt 3 na 4 kratki; dzieci zapisują oba mnożenia i szukają na kartkach dalszych takich par.":
    "Turn a rectangle of 3 by 4 squares; the children write both multiplications and look for more such pairs.",
  "Zajmij pole: dwie kostki podają boki prostokąta do zamalowania, a wygrywa, kto zajmie więcej kratek.":
    "Claim the field: two dice give the sides of a rectangle to colour, and whoever takes more squares wins.",
  "Narysuj prostokąt 6 na 7 przecięty na 5 na 7 i 1 na 7; pary liczą kratki bez liczenia po jednej.":
    "Draw a 6 by 7 rectangle cut into 5 by 7 and 1 by 7; pairs find the total without counting one by one.",
  "Dzieci wybierają mnożenie, które sprawia im kłopot, i rysują do niego pomocny prostokąt.":
    "The children choose a multiplication that troubles them and draw a rectangle that helps.",
  "Dziewiątki na dziesięciu palcach: dlaczego ta sztuczka działa?":
    "The nine times table on ten fingers: why does the trick work?",
  "Mnożenie na nogach: klasa ustawia się w równych rzędach do podanego działania.":
    "Multiplication on foot: the class lines up in equal rows for the sum you call.",
  "Bingo: prowadzący czyta działania, a na planszach są tylko wyniki.":
    "Bingo: the caller reads multiplications, the cards show only results.",
  "W kinie jest 8 rzędów po 6 foteli, a 5 foteli jest pustych; ilu jest widzów?":
    "A cinema has 8 rows of 6 seats and 5 seats are empty; how many people are watching?",
  "Narysuj wszystkie prostokąty, które zajmują dokładnie 12 kratek.":
    "Draw all the rectangles that cover exactly 12 squares.",
  "Znajdź brakujące liczby: 4 · __ = 28, __ · 9 = 54, 7 · 8 = __.":
    "Find the missing numbers: 4 × __ = 28, __ × 9 = 54, 7 × 8 = __.",
  "Wypatrz w domu równe rzędy, np. kafelków lub jajek, i powiedz domownikom, jakie to mnożenie.":
    "Spot equal rows at home, such as tiles or eggs, and tell your family which multiplication they show.",
  "Zamów u kogoś dziesięć pytań z tabliczki mnożenia i powtórz te, nad którymi się zawahasz.":
    "Ask somebody to test you on the times tables with ten questions, and repeat those that made you hesitate.",
  "Wyjaśnij komuś, jak obliczyć 7 · 8, jeśli pamięta się tylko 7 · 7.":
    "Explain to somebody how to work out 7 × 8 if you only remember 7 × 7.",
  "Ułóżcie na podłodze prostokąty z butów całej klasy i policzcie je rzędami.":
    "Lay out rectangles of the whole class’s shoes on the floor and count them by rows.",
  "Zacznij od mnożenia przez 2, 5 i 10 i od układania rzędów z klocków.":
    "Start with the 2, 5 and 10 times tables and rows of blocks.",
  "Do każdego prostokąta poproś także o dwa dzielenia.":
    "Ask for two divisions for each rectangle as well.",
  "Które liczby do 20 mają tylko jeden prostokąt z kratek?":
    "Which numbers up to 20 have only one rectangle of squares?",
  // math-kolejnosc
  "Kto pierwszy? Kolejność działań": "Who goes first? The order of operations",
  "Uczeń stosuje kolejność wykonywania działań.": "The pupil applies the order of operations.",
  "Uczeń wyjaśnia, co zmienia nawias.": "The pupil explains what brackets change.",
  "Uczeń zapisuje zadanie z życia jednym działaniem.":
    "The pupil writes a real-life problem as one expression.",
  "Podkreślam działanie, które wykonuję jako pierwsze.":
    "I underline the operation that I do first.",
  "Wstawiam nawias tak, aby zmienić wynik.": "I put in brackets so that the result changes.",
  "Karty z liczbami 2, 3, 4, 5 i znakami działań": "Cards with 2, 3, 4, 5 and operation signs",
  "Cztery rozwiązania z ukrytym błędem": "Four worked examples with a hidden mistake",
  "Zapisz 2 + 3 · 4; połowa klasy liczy od lewej, połowa zaczyna od mnożenia, i porównujecie wyniki.":
    "Write 2 + 3 × 4; half the class works from the left, half multiplies first; compare the results.",
  "Ułóżcie do tego działania historię o jabłkach luzem i w siatkach, a potem drugą, która wymaga nawiasu.":
    "Make up a story for this sum about loose apples and apples in bags, and then another that needs brackets.",
  "Zespoły układają z czterech liczb, znaków i nawiasów jak najwięcej różnych wyników od 1 do 20.":
    "With the four numbers, the signs and brackets, teams make as many different results from 1 to 20 as they can.",
  "Pary dostają gotowe rozwiązania i wskazują pierwszy zły krok, zamiast liczyć wszystko od nowa.":
    "Pairs get the worked examples and point to the first wrong step instead of starting again.",
  "Uczniowie piszą regułę jak SMS do nieobecnej osoby, używając najwyżej dwunastu słów.":
    "Pupils write the rule as a text message to somebody absent, in twelve words at most.",
  "Sztafeta: każda osoba wykonuje jedno działanie i podaje kartkę dalej.":
    "Relay: everybody does one operation and passes the sheet on.",
  "Test kalkulatorów: czy telefon i prosty kalkulator tak samo liczą 2 + 3 · 4?":
    "Calculator test: do a phone and a simple calculator give the same for 2 + 3 × 4?",
  "Historie do działań: czym różni się zakup za (6 + 2) · 5 zł od zakupu za 6 + 2 · 5 zł?":
    "Stories for sums: how does a purchase of (6 + 2) × 5 zł differ from one of 6 + 2 × 5 zł?",
  "Oblicz: 18 − 6 : 2, (18 − 6) : 2, 4 · 5 + 7 · 3.":
    "Work out: 18 − 6 ÷ 2, (18 − 6) ÷ 2, 4 × 5 + 7 × 3.",
  "Wstaw nawias tak, aby równość była prawdziwa: 6 + 4 · 3 − 2 = 28.":
    "Put in brackets to make this true: 6 + 4 × 3 − 2 = 28.",
  "Zapisz jednym działaniem i oblicz koszt pięciu zeszytów po 3 zł i bloku za 8 zł.":
    "Write as one expression and work out the cost of five exercise books at 3 zł and a pad at 8 zł.",
  "Oblicz, podkreślając pierwsze działanie: 20 − 4 · 3, 12 : 4 + 9, (7 + 5) · 2.":
    "Work out, underlining the first operation: 20 − 4 × 3, 12 ÷ 4 + 9, (7 + 5) × 2.",
  "Kupujesz 2 bilety po 14 zł i 3 soki po 6 zł; zapisz jednym działaniem resztę z 50 zł i oblicz ją.":
    "You buy 2 tickets at 14 zł and 3 juices at 6 zł; write the change from 50 zł as one expression and find it.",
  "Użyj czterech czwórek, znaków działań i nawiasów, aby otrzymać kolejno 0, 1, 2 i 3.":
    "Use four fours, operation signs and brackets to get 0, 1, 2 and 3 in turn.",
  "Powieś działania na sznurku; uczniowie zdejmują je w kolejności wykonywania.":
    "Peg operations on a line; pupils take them down in the order in which they are done.",
  "Daj przykłady z dwoma działaniami i zaznaczaj pierwszy krok kolorem.":
    "Give examples with two operations and colour the first step.",
  "Dodaj nawiasy i poproś o nazwanie każdego kroku przed obliczeniem.":
    "Add brackets and ask for each step to be named before it is worked out.",
  "Poproś o przykład, w którym usunięcie nawiasu niczego nie zmienia, i o wyjaśnienie.":
    "Ask for an example where removing the brackets changes nothing, and for the reason.",
  // math-ujemne
  "Pod zerem: windy, mróz i długi": "Below zero: lifts, frost and debts",
  "Uczeń porównuje liczby ujemne na osi liczbowej.":
    "The pupil compares negative numbers on a number line.",
  "Uczeń dodaje i odejmuje liczby całkowite.": "The pupil adds and subtracts integers.",
  "Uczeń wyjaśnia, co znaczy minus w temperaturze, windzie i na koncie.":
    "The pupil explains what a minus means for a temperature, a lift and an account.",
  "Wskazuję większą z liczb −8 i −3 i uzasadniam to na osi.":
    "I point to the larger of −8 and −3 and prove it on the line.",
  "Obliczam 4 − (−6) i wyjaśniam znak wyniku.":
    "I work out 4 − (−6) and explain the sign of the result.",
  "Oś od −10 do 10 z taśmy na podłodze": "A number line from −10 to 10 taped on the floor",
  "Talia kart bez figur dla grupy": "A pack of cards without picture cards for each group",
  "Podaj poranną temperaturę −7°C i południową 2°C i zapytaj, o ile stopni się ociepliło.":
    "Give a morning temperature of −7°C and a midday one of 2°C and ask how many degrees warmer it has become.",
  "Uczeń staje na osi i idzie tak, jak każe działanie; dokąd prowadzi odjęcie liczby ujemnej?":
    "A pupil walks the line as the sum says; which way does subtracting a negative lead?",
  "Gra w saldo: czarne karty to zysk, czerwone dług; po każdej dobranej karcie gracz podaje stan konta.":
    "Balance game: black cards are gains, red ones debts; after each card the player states the balance.",
  "Zapytaj, czy 5 − (−2) jest większe od 5; każdy staje po swojej stronie sali i przekonuje drugą.":
    "Ask whether 5 − (−2) is more than 5; pupils stand on their side of the room and persuade the other.",
  "Uczniowie podają sytuację, w której wynik ujemny ma sens, i taką, w której byłby pomyłką.":
    "Pupils give a situation where a negative result makes sense and one where it would be a mistake.",
  "Wieżowiec z garażami: jedna osoba jedzie windą według działań, druga zapisuje piętra.":
    "A tower with garages: one pupil rides the lift as the sums say, another notes the floors.",
  "Oś czasu: ile lat dzieli 10 r. p.n.e. od 10 r. n.e. i dlaczego nie dwadzieścia?":
    "Timeline: how many years lie between 10 BC and AD 10, and why not twenty?",
  "Mapa mrozu: najniższe temperatury świata z atlasu ułożone od najcieplejszej.":
    "Frost map: the lowest temperatures of the world from an atlas, the warmest first.",
  "Uporządkuj rosnąco: −4, 3, −9, 0, −1, 7.": "Put in ascending order: −4, 3, −9, 0, −1, 7.",
  "Oblicz: −6 + 10, 3 − 8, −5 − 4, 2 − (−7).": "Work out: −6 + 10, 3 − 8, −5 − 4, 2 − (−7).",
  "Nurek był na głębokości 12 m, wynurzył się o 5 m i zszedł o 9 m; na jakiej jest głębokości?":
    "A diver was 12 m deep, rose 5 m and went down 9 m; how deep is the diver now?",
  "W nocy było −5°C, a do południa ociepliło się o 8 stopni; narysuj oś i odczytaj temperaturę.":
    "At night it was −5°C and by midday it was 8 degrees warmer; draw a line and read the temperature.",
  "Saldo konta wynosi −40 zł; oblicz je po wpłacie 100 zł i dwóch wydatkach po 35 zł.":
    "An account stands at −40 zł; find the balance after paying in 100 zł and spending 35 zł twice.",
  "Podaj trzy pary liczb o różnych znakach, których suma wynosi −3, i opisz, jak je znajdujesz.":
    "Give three pairs of numbers with different signs that add up to −3 and describe how you find them.",
  "Przenieście lekcję na schody: parter to zero, a działania wykonują nogi.":
    "Move the lesson to the stairs: the ground floor is zero and legs do the sums.",
  "Pracuj na pionowym termometrze i tylko dodawaj.":
    "Work with an upright thermometer and only add.",
  "Przed każdym obliczeniem poproś o przewidzenie znaku wyniku.":
    "Ask for the sign of the result to be predicted before each sum.",
  "Do rozstrzygnięcia: kiedy różnica dwóch liczb ujemnych jest dodatnia?":
    "A question to settle: when is the difference of two negative numbers positive?",
  // math-wyrazenia
  "Litera zamiast liczby: sekret wróżki": "A letter for a number: the magic trick",
  "Uczeń zapisuje sytuację wyrażeniem algebraicznym.":
    "The pupil writes a situation as an algebraic expression.",
  "Uczeń oblicza wartość wyrażenia dla podanej liczby.":
    "The pupil finds the value of an expression for a given number.",
  "Uczeń upraszcza wyrażenie, łącząc wyrazy podobne.":
    "The pupil simplifies an expression by collecting like terms.",
  "Wyjaśniam, co w moim wyrażeniu oznacza litera.":
    "I explain what the letter in my expression stands for.",
  "Odróżniam „o 3 więcej” od „3 razy więcej”.": "I tell “3 more” from “3 times as many”.",
  "Koperty i żetony": "Envelopes and counters",
  "Karty z opisami sytuacji": "Cards describing situations",
  "Zagraj wróżkę: pomyśl liczbę, dodaj 5, podwój, odejmij 4, weź połowę i odejmij pomyślaną liczbę.":
    "Play the magician: think of a number, add 5, double it, take away 4, halve it, subtract your number.",
  "Powtórzcie sztuczkę z kopertą zamiast nieznanej liczby i żetonami, a potem zapiszcie kroki literą.":
    "Repeat the trick with an envelope for the unknown number and counters; then write the steps with a letter.",
  "Pary zapisują sytuacje z kart, np. n biletów po 18 zł i parking za 10 zł, i liczą je dla n = 4.":
    "Pairs write the situations, such as n tickets at 18 zł and parking at 10 zł, and work them out for n = 4.",
  "Czytaj zdania, np. „o 3 więcej niż x” i „3 razy więcej niż x”; uczniowie unoszą kartki z wyrażeniami.":
    "Read “3 more than x”, “3 times as many as x” and the like; pupils hold up the expressions.",
  "Zmieńcie jeden krok wróżby tak, by wszyscy nadal mieli ten sam wynik, choć inny niż na początku.":
    "Change one step of the trick so that everybody still gets the same result, though not the one from before.",
  "Wzory z patyczków: ile ich potrzeba na n trójkątów ustawionych w rzędzie bok do boku?":
    "Matchstick patterns: how many are needed for n triangles in a row, side to side?",
  "Tłumacze: jedna osoba pisze wyrażenie, druga zamienia je na zdanie, trzecia wraca do wyrażenia.":
    "Interpreters: one writes an expression, the next turns it into a sentence, the third turns it back.",
  "Cennik bez cen: klasa zapisuje rachunek z lodziarni, zanim pozna cenę gałki.":
    "A menu without prices: the class writes an ice-cream bill before it knows the price of a scoop.",
  "Zapisz wyrażeniami: o 7 mniej niż x, połowa liczby y, suma liczby a i liczby od niej dwa razy większej.":
    "Write as expressions: 7 less than x, half of y, the sum of a and a number twice as large.",
  "Oblicz wartość wyrażenia 4x − 3 dla x = 5 i dla x = −1.":
    "Find the value of 4x − 3 for x = 5 and for x = −1.",
  "Uprość wyrażenie 5a + 3 − 2a + 4.": "Simplify 5a + 3 − 2a + 4.",
  "Bilet kosztuje b złotych; zapisz koszt trzech biletów i oblicz go dla b = 24.":
    "A ticket costs b złoty; write the cost of three tickets and find it for b = 24.",
  "Prostokąt ma boki x i x + 4; zapisz jego obwód w najprostszej postaci i oblicz go dla x = 6.":
    "A rectangle has sides x and x + 4; write its perimeter in its simplest form and find it for x = 6.",
  "Uzasadnij za pomocą liter, że suma trzech kolejnych liczb naturalnych zawsze dzieli się przez 3.":
    "Show with letters that the sum of three consecutive natural numbers can always be divided by 3.",
  "Rozdaj zaklejone koperty z taką samą liczbą żetonów; niewiadoma leży wtedy na każdej ławce.":
    "Hand out sealed envelopes with equal numbers of counters: an unknown lies on every desk.",
  "Najpierw licz na konkretnych liczbach i dopiero w trzecim przykładzie wstaw literę.":
    "Work with actual numbers first and put in a letter only in the third example.",
  "Odwróć kierunek: jest wyrażenie 2x + 5, a brakuje do niego sytuacji.":
    "Turn it round: give the expression 2x + 5 and ask for a situation that fits it.",
  "Poproś o własną sztuczkę liczbową i dowód, że działa dla każdej liczby.":
    "Ask for their own number trick and proof that it works for every number.",
};
