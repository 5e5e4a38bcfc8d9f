/*
 * Holds the Polish wording of five early maths lessons: numbers to 20, numbers to 100, the clock,
 * money and shapes. Each lesson sits under a string id and carries the same set of fields, from
 * title and goals to homework and keywords. The code is pure data: nothing is computed here, and
 * the one import is a type that disappears when the program is built. A closing satisfies check
 * compares every entry with PlanTexts while leaving the ids as exact keys. Within a lesson the
 * texts lean on each other, so a number or prop changed in one list usually has to be followed
 * through the others.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * The satisfies clause at the end is there instead of a type annotation on the constant. An
 * annotation of Record<string, PlanTexts> would widen the keys to string, so a mistyped id such as
 * plans["wcz-zegary"] would compile; with satisfies, keyof typeof plans stays the union of the
 * five ids. A field that is absent, misspelt or of the wrong kind is still reported at compile
 * time. Renaming an id therefore changes the exported type as well as the data. The object is not
 * frozen, so whoever imports it shares one mutable instance.
 */
export const plans = {
  "wcz-liczby20": {
    title: "Dziesiątka i coś jeszcze: liczby do 20",
    goals: [
      "Uczeń liczy przedmioty w zakresie 20 i zapisuje ich liczbę cyframi.",
      "Uczeń pokazuje liczbę od 11 do 20 jako dziesiątkę i jedności.",
      "Uczeń porównuje dwie liczby i mówi, o ile jedna jest większa.",
    ],
    successCriteria: [
      "Układam guziki tak, że ich liczbę widać bez liczenia po jednym.",
      "Mówię, która z dwóch liczb jest większa, i pokazuję dlaczego.",
    ],
    materials: [
      "Wytłaczanka na 10 jajek dla pary",
      "20 guzików lub kasztanów dla pary",
      "Karty z liczbami 11–20 dla pary",
    ],
    flow: [
      "Wysyp na dywan garść guzików i zbierz typy, ile ich jest, zanim ktokolwiek zacznie liczyć.",
      "Pary odliczają 13 guzików, wkładają je do wytłaczanki i opisują, co się zmieściło, a co zostało obok.",
      "Jedno dziecko losuje dwie karty, drugie układa większą z liczb i mówi, o ile jest większa; potem zamiana.",
      "Odkryj na trzy sekundy pełną wytłaczankę i kilka guzików; dzieci zapisują, ile ich było.",
      "Każde dziecko odkłada guziki do pudełka, mówiąc, ile miało dziesiątek, a ile jedności.",
    ],
    activities: [
      "Żywa oś: dzieci stają z kartami od 11 do 20, dwoje zamienia się miejscami, a reszta szuka zmiany.",
      "Wyścig do 20: rzut kostką mówi, ile guzików dołożyć; wygrywa para, która trafi dokładnie w 20.",
      "Liczenie kroków od okna do drzwi i rozmowa, dlaczego nie każdemu wychodzi tyle samo.",
    ],
    worksheet: [
      "Narysuj 16 kółek tak, żeby od razu było widać pełną dziesiątkę.",
      "Ola ma 12 naklejek, a Kuba 17; kto ma ich więcej i o ile?",
      "Wpisz brakujące liczby: 11, 12, __, 14, __, 16, 17, __, 19.",
    ],
    homework: [
      "Policz na głos łyżki i widelce w szufladzie i powiedz domownikom, czego jest więcej.",
      "Ułóż 15 makaronów tak, żeby ktoś w domu od razu zobaczył, ile ich jest.",
      "Pomyśl liczbę od 11 do 20 i niech ktoś ją odgadnie, pytając tylko: większa czy mniejsza?",
    ],
    offline: "Wykorzystaj schody w szkole: dzieci liczą stopnie w górę, a potem wstecz w dół.",
    differentiation: [
      "Zacznij od liczb 11–13 i ponumeruj pola wytłaczanki od 1 do 10.",
      "Niech dziecko najpierw powie, ile guzików zostanie poza wytłaczanką, a dopiero potem sprawdzi.",
      "Na ile sposobów można rozdzielić 20 guzików na dwie garście?",
    ],
    keywords:
      "liczby do 20, dziesiątka i jedności, liczenie, porównywanie liczb, system dziesiątkowy",
  },
  "wcz-liczby100": {
    title: "Skoki po tablicy stu liczb",
    goals: [
      "Uczeń odczytuje i zapisuje liczby w zakresie 100.",
      "Uczeń wyjaśnia, ile jest warta cyfra na miejscu dziesiątek i na miejscu jedności.",
      "Uczeń dodaje i odejmuje 10, patrząc, która cyfra się zmienia.",
    ],
    successCriteria: [
      "Wyjaśniam, czym różnią się liczby 47 i 74.",
      "Dodaję 10 do dowolnej liczby bez liczenia po jednym.",
    ],
    materials: [
      "Tablica liczb od 1 do 100 dla pary",
      "Pionki i kostka do gry",
      "Patyczki, także związane po 10",
    ],
    flow: [
      "Zapisz 35 i 53, połóż pod nimi trzy wiązki i pięć patyczków i zapytaj, do której liczby pasują.",
      "Klasa bada na tablicy, co dzieje się z cyframi przy ruchu o jedno pole w dół, a co przy ruchu w bok.",
      "Pary ścigają się od pola 1: parzysta liczba oczek to skok o 10, nieparzysta o 1, a meta jest za polem 90.",
      "Podaj trasę bez pokazywania, np. start 24, dwa pola w dół, jedno w lewo; dzieci zapisują metę.",
      "Zapytaj, po czym poznać większą liczbę, gdy obie mają takie same cyfry, i zbierz trzy wyjaśnienia.",
    ],
    activities: [
      "Puzzle: tablica stu liczb pocięta na osiem części, którą trzeba złożyć bez wzoru.",
      "Dwadzieścia pytań: klasa odgaduje liczbę, a Ty odpowiadasz tylko „tak” albo „nie”.",
      "Sto dni szkoły: codziennie jeden patyczek do słoika, a co dziesiąty dzień nowa wiązka.",
    ],
    worksheet: [
      "Zapisz wszystkie liczby dwucyfrowe, które ułożysz z cyfr 2, 5 i 8, jeśli żadna się nie powtarza.",
      "Zosia miała 46 kart i dostała trzy paczki po 10 kart; ile kart ma teraz?",
      "Wstaw znak <, > albo =: 68 __ 86, 40 + 7 __ 47, 90 − 10 __ 70.",
    ],
    homework: [
      "Znajdź w domu trzy liczby większe od 20 i przeczytaj je komuś na głos.",
      "Zacznij od 6 i licz na głos co dziesięć, dopóki nie miniesz stu.",
      "Poproś kogoś o dwie różne cyfry od 1 do 9, ułóż z nich dwie liczby i powiedz, która jest większa.",
    ],
    offline: "Narysuj tablicę liczb kredą na boisku i niech dzieci same będą pionkami.",
    differentiation: [
      "Ogranicz planszę do 50 i pozwól sprawdzać każdy ruch na patyczkach.",
      "Co trzeci ruch dziecko zapisuje działaniem, np. 36 + 10 = 46.",
      "Zakryj pięć pól karteczkami i niech dziecko odczyta ukryte liczby z sąsiednich pól.",
    ],
    keywords:
      "liczby do 100, dziesiątki i jedności, tablica stu liczb, dodawanie dziesiątek, liczby dwucyfrowe",
  },
  "wcz-zegar": {
    title: "Która godzina? Dzień klasy na zegarze",
    goals: [
      "Uczeń odczytuje na zegarze ze wskazówkami pełne godziny i połówki.",
      "Uczeń nastawia zegar na podaną godzinę.",
      "Uczeń szacuje, co trwa minutę, a co godzinę.",
    ],
    successCriteria: [
      "Odczytuję godzinę i mówię, co wtedy zwykle robię.",
      "Pokazuję na zegarze wpół do ósmej.",
    ],
    materials: ["Zegar z ruchomymi wskazówkami dla pary", "Obrazki z planem dnia", "Stoper"],
    flow: [
      "Zasłoń zegar i poproś, by każdy w ciszy wstał, gdy jego zdaniem minęła minuta; sprawdź stoperem.",
      "Zakryj długą wskazówkę i odczytujcie: „trochę po ósmej”, „prawie dziewiąta”, a potem ją odsłoń.",
      "Pary układają z obrazków plan dnia i przy każdym nastawiają zegar na pasującą godzinę.",
      "Mów „wpół do piątej”, „czwarta trzydzieści” i podobnie; pary nastawiają zegar i unoszą go na znak.",
      "Dzieci ustawiają na zegarach najmilszą godzinę dzisiejszego dnia i opowiadają o niej sąsiadowi.",
    ],
    activities: [
      "Domino: do tarczy zegara dzieci dokładają kartę z tą samą godziną zapisaną cyframi.",
      "Sortowanie czynności na dwie półki, „minuta” i „godzina”, i sprawdzenie jednej z nich stoperem.",
      "Plan wycieczki do zoo: klasa wybiera autobus, którym zdąży na karmienie fok o 11.00.",
    ],
    worksheet: [
      "Narysuj dwa zegary: jeden pokazuje siódmą, a drugi wpół do ósmej.",
      "Bajka zaczyna się o 17.00 i trwa pół godziny; o której się kończy?",
      "Ola wyszła z domu o 7.30 i doszła do szkoły o 7.45; ile minut szła?",
    ],
    homework: [
      "Przy kolacji spójrz na zegar i powiedz domownikom, która jest godzina.",
      "Zgadnij, ile minut myjesz zęby, a potem sprawdź to z kimś na zegarku.",
      "Ustal z dorosłym, o której trzeba wyjść z domu, żeby być w szkole 10 minut przed dzwonkiem.",
    ],
    offline:
      "Ustaw na boisku dwanaścioro dzieci jako tarczę zegara; dwie skakanki w środku będą wskazówkami.",
    differentiation: [
      "Zostań przy pełnych godzinach i zakryj długą wskazówkę.",
      "Dodaj połówki i zapis cyframi, np. 7.30 obok „wpół do ósmej”.",
      "Dołóż kwadranse i pytaj, ile czasu zostało do dzwonka.",
    ],
    keywords: "zegar, godziny i minuty, która godzina, plan dnia, obliczenia zegarowe, czas",
  },
  "wcz-pieniadze": {
    title: "Zakupy w klasowym sklepiku",
    goals: [
      "Uczeń rozpoznaje monety i banknoty i mówi, ile są warte.",
      "Uczeń układa tę samą kwotę na kilka sposobów.",
      "Uczeń sprawdza, czy wystarczy mu pieniędzy, i liczy resztę.",
    ],
    successCriteria: ["Płacę 10 zł na dwa różne sposoby.", "Mówię, ile reszty mi się należy."],
    materials: [
      "Monety i banknoty do zabawy",
      "Przybory szkolne z cenami do 20 zł",
      "Pudełka na kasy",
    ],
    flow: [
      "Połóż obok siebie pięć monet po 1 zł i jeden banknot 10 zł i zapytaj, po której stronie jest więcej.",
      "Grupy układają 10 zł z monet 1, 2 i 5 zł na jak najwięcej sposobów i porównują swoje rzędy.",
      "Połowa klasy sprzedaje, połowa kupuje, mając po 20 zł; po siedmiu minutach zamieniają się rolami.",
      "Zagraj sprzedawcę, który myli się przy wydawaniu reszty; dzieci wołają „stop” i poprawiają rachunek.",
      "Podzielcie dzisiejsze zakupy na potrzebne i zachcianki i porozmawiajcie, z czego łatwo zrezygnować.",
    ],
    activities: [
      "Odbijanie monet ołówkiem przez papier i szukanie na nich orła oraz roku wybicia.",
      "Szybka kasa: prowadzący podaje cenę, a dzieci płacą jak najmniejszą liczbą monet.",
      "Wspólny cel: na co zbierzemy 60 zł i ile to potrwa, jeśli co tydzień odłożymy 10 zł?",
    ],
    worksheet: [
      "Narysuj monety, którymi zapłacisz 8 zł, a potem zrób to innym sposobem.",
      "Zeszyt kosztuje 4 zł, a gumka 3 zł; ile reszty dostaniesz z 10 zł?",
      "Kuba ma dwie monety po 5 zł i trzy po 2 zł; czy kupi książkę za 17 zł?",
    ],
    homework: [
      "Poproś kogoś o kilka monet i ułóż je od najmniej do najbardziej wartej.",
      "W sklepie przeczytaj dwie ceny i powiedz, który produkt jest tańszy.",
      "Wybierz z dorosłym trzy produkty na kolację, które razem kosztują nie więcej niż 20 zł.",
    ],
    offline: "Prowadźcie papierowy dziennik sprzedaży: co, za ile i ile wydano reszty.",
    differentiation: [
      "Daj monety po 1 i 2 zł oraz ceny nie większe niż 10 zł.",
      "Raz dziecko płaci odliczoną kwotą, a raz banknotem i samo liczy resztę.",
      "Wprowadź ceny z groszami, np. 2,50 zł, i zakup dwóch rzeczy naraz.",
    ],
    keywords: "pieniądze, monety i banknoty, zakupy, reszta, obliczenia pieniężne, oszczędzanie",
  },
  "wcz-figury": {
    title: "Figury w worku i na podwórku",
    goals: [
      "Uczeń rozpoznaje i nazywa koło, kwadrat, prostokąt i trójkąt.",
      "Uczeń opisuje figurę, licząc jej boki i wierzchołki.",
      "Uczeń buduje figury i układa z nich obrazek.",
    ],
    successCriteria: [
      "Rozpoznaję figurę dotykiem i mówię, po czym ją poznaję.",
      "Wyjaśniam, czym kwadrat różni się od trójkąta.",
    ],
    materials: [
      "Nieprzezroczysty worek",
      "Tekturowe figury różnej wielkości",
      "Patyczki i kulki plasteliny",
    ],
    flow: [
      "Włóż rękę do worka i opisz figurę bez podawania nazwy, a klasa niech rysuje ją palcem w powietrzu.",
      "Dzieci losują figury i dzielą je na grupy po swojemu, a reszta odgaduje regułę podziału.",
      "Zespoły budują figury z patyczków i kulek, a przy każdej zapisują, ile zużyły jednych i drugich.",
      "Zapytaj, której figury z worka nie da się zbudować z patyczków, i posłuchaj uzasadnień.",
      "Zagrajcie w „Widzę figurę…”: dziecko opisuje przedmiot z sali, a reszta go szuka.",
    ],
    activities: [
      "Zoo z figur: każdy dostaje te same sześć kształtów i układa z nich zwierzę.",
      "Spacer z ramką z kartonu i polowanie na trójkąty, które nie są dachami.",
      "Dyktando w kratkach: trzy w prawo, dwie w dół, trzy w lewo, dwie w górę; co powstało?",
    ],
    worksheet: [
      "Narysuj rakietę z dwóch trójkątów, jednego prostokąta i jednego koła.",
      "Ile patyczków potrzeba na trzy osobne trójkąty, a ile na dwa osobne kwadraty?",
      "Złóż kwadratową kartkę na pół na dwa różne sposoby i nazwij figury, które powstały.",
    ],
    homework: [
      "Znajdź w kuchni trzy koła i jeden prostokąt i pokaż je domownikom.",
      "Opisz komuś przedmiot z pokoju, mówiąc tylko o jego kształcie, aż go odgadnie.",
      "Ułóż z wykałaczek dwa trójkąty, a potem spróbuj zrobić to samo, używając tylko pięciu.",
    ],
    offline:
      "Na podłodze naklej taśmą duże figury; dzieci wskakują do tej, którą nazwiesz lub opiszesz.",
    differentiation: [
      "Pracuj na dużych figurach i licz wierzchołki, dotykając ich palcem.",
      "Kładź figury krzywo i pytaj, czy kwadrat postawiony na wierzchołku nadal jest kwadratem.",
      "Zagadka: czy każdy kwadrat jest prostokątem i jak to pokazać na patyczkach?",
    ],
    keywords: "figury geometryczne, kwadrat, prostokąt, trójkąt, koło, kształty, geometria",
  },
} satisfies Record<string, PlanTexts>;
