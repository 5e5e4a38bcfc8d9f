/*
 * Holds the Polish text of five maths lesson plans, from making a ten to algebraic expressions, as
 * constant data keyed by plan id. Each plan runs from goals and success criteria through materials
 * and an ordered lesson flow to worksheet, homework and easier or harder variants. Apart from
 * keywords, every string doubles as a lookup key in the English table of english.ts, so the two
 * files have to change together. PlanTexts is imported as a type only: it checks the shape at
 * compile time and leaves no import at run time.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * Using satisfies checks each plan against PlanTexts yet keeps the five ids as known keys, so
 * plans["math-ujemne"] is typed and a misspelt id is an error; a Record<string, PlanTexts>
 * annotation would accept any string. Array order carries meaning: flow steps build on earlier
 * ones and on materials. In "math-wyrazenia" the envelope step repeats the opening trick, whose
 * result is the same for any start: 7 gives 12, 24, 20, 10, then 10 − 7 = 3. In "math-kolejnosc"
 * the teams' four numbers are the card values 2, 3, 4, 5. Keywords is one comma-separated string,
 * not an array.
 */
export const plans = {
  "mat-liczenie": {
    title: "Sprytne liczenie: dopełniam do 10",
    goals: [
      "Uczeń dodaje i odejmuje, korzystając z pełnej dziesiątki.",
      "Uczeń opisuje własnymi słowami, jak liczy.",
      "Uczeń sprawdza odejmowanie za pomocą dodawania.",
    ],
    successCriteria: [
      "Obliczam 8 + 5 bez palców i mówię, jak to robię.",
      "Sprawdzam wynik odejmowania dodawaniem.",
    ],
    materials: [
      "Ramka na 10 pól i żetony dla pary",
      "Karty z liczbami 0–10 dla pary",
      "Miękka piłka",
    ],
    flow: [
      "Rzuć piłkę i powiedz liczbę od 0 do 10; kto łapie, odrzuca ją z liczbą, której brakuje do dziesięciu.",
      "Zapytaj, jak obliczyć 8 + 5, zbierz różne pomysły i pokażcie każdy z nich żetonami na ramce.",
      "Wojna na sumy: obie osoby odkrywają karty, a zabiera je ta, która pierwsza poda sumę i sposób.",
      "Napisz trzy odejmowania, w tym 13 − 5 = 9; dzieci sprawdzają je dodawaniem i szukają pomyłki.",
      "Zbierzcie na tablicy sposoby liczenia z tej lekcji i nadajcie im nazwy od imion ich autorów.",
    ],
    activities: [
      "Piramida: na każdej cegle stoi suma dwóch liczb spod niej, a na szczycie ma wyjść 20.",
      "Kręgle z dziesięciu kartonów po mleku i zapisywanie, ile zostało po rzucie.",
      "Rachunki dyżurnego: ilu nas jest, ilu brakuje i ile obiadów trzeba zamówić?",
    ],
    worksheet: [
      "Oblicz i podkreśl działanie, które było najłatwiejsze: 9 + 4, 7 + 6, 15 − 8.",
      "Na parkingu stało 14 aut, 6 odjechało, a potem przyjechały 3; ile aut stoi teraz?",
      "Ułóż trzy różne działania, których wynikiem jest 12.",
    ],
    homework: [
      "Rzuć dwiema kostkami dziesięć razy i za każdym razem powiedz sumę oczek.",
      "Zapytaj dwie osoby o numer buta i powiedz, o ile różnią się te liczby.",
      "Wymyśl i opowiedz domownikom zadanie, w którym trzeba najpierw dodać, a potem odjąć.",
    ],
    offline:
      "Dwoje dzieci pokazuje na palcach 8 i 5; jak zmienić palce, by jedno miało dziesięć, a suma została ta sama?",
    differentiation: [
      "Zostań przy dopełnianiu do 10 i pozwól przesuwać żetony.",
      "Poproś o dwa sposoby na tę samą sumę i o wybór wygodniejszego.",
      "Przenieś pomysł na większe liczby, np. 38 + 5 albo 62 − 7.",
    ],
    keywords:
      "dodawanie, odejmowanie, liczenie w pamięci, przekroczenie progu, dopełnianie do 10, działania",
  },
  "mat-mnozenie": {
    title: "Mnożenie, które widać",
    goals: [
      "Uczeń zapisuje równe rzędy przedmiotów jako mnożenie.",
      "Uczeń wyjaśnia rysunkiem, dlaczego 3 · 4 i 4 · 3 to tyle samo.",
      "Uczeń oblicza trudniejszy iloczyn, wychodząc od łatwiejszego.",
    ],
    successCriteria: [
      "Do każdego mnożenia umiem narysować prostokąt z kratek.",
      "Obliczam 6 · 7, gdy pamiętam 5 · 7.",
    ],
    materials: ["Kartki w kratkę i kredki", "Dwie kostki do gry dla pary", "Tabliczka czekolady"],
    flow: [
      "Odsłoń tylko górny i lewy brzeg tabliczki czekolady i zapytaj, ile ma kostek.",
      "Obróć prostokąt 3 na 4 kratki; dzieci zapisują oba mnożenia i szukają na kartkach dalszych takich par.",
      "Zajmij pole: dwie kostki podają boki prostokąta do zamalowania, a wygrywa, kto zajmie więcej kratek.",
      "Narysuj prostokąt 6 na 7 przecięty na 5 na 7 i 1 na 7; pary liczą kratki bez liczenia po jednej.",
      "Dzieci wybierają mnożenie, które sprawia im kłopot, i rysują do niego pomocny prostokąt.",
    ],
    activities: [
      "Dziewiątki na dziesięciu palcach: dlaczego ta sztuczka działa?",
      "Mnożenie na nogach: klasa ustawia się w równych rzędach do podanego działania.",
      "Bingo: prowadzący czyta działania, a na planszach są tylko wyniki.",
    ],
    worksheet: [
      "W kinie jest 8 rzędów po 6 foteli, a 5 foteli jest pustych; ilu jest widzów?",
      "Narysuj wszystkie prostokąty, które zajmują dokładnie 12 kratek.",
      "Znajdź brakujące liczby: 4 · __ = 28, __ · 9 = 54, 7 · 8 = __.",
    ],
    homework: [
      "Wypatrz w domu równe rzędy, np. kafelków lub jajek, i powiedz domownikom, jakie to mnożenie.",
      "Zamów u kogoś dziesięć pytań z tabliczki mnożenia i powtórz te, nad którymi się zawahasz.",
      "Wyjaśnij komuś, jak obliczyć 7 · 8, jeśli pamięta się tylko 7 · 7.",
    ],
    offline: "Ułóżcie na podłodze prostokąty z butów całej klasy i policzcie je rzędami.",
    differentiation: [
      "Zacznij od mnożenia przez 2, 5 i 10 i od układania rzędów z klocków.",
      "Do każdego prostokąta poproś także o dwa dzielenia.",
      "Które liczby do 20 mają tylko jeden prostokąt z kratek?",
    ],
    keywords: "mnożenie, tabliczka mnożenia, iloczyn, dzielenie, przemienność mnożenia",
  },
  "math-kolejnosc": {
    title: "Kto pierwszy? Kolejność działań",
    goals: [
      "Uczeń stosuje kolejność wykonywania działań.",
      "Uczeń wyjaśnia, co zmienia nawias.",
      "Uczeń zapisuje zadanie z życia jednym działaniem.",
    ],
    successCriteria: [
      "Podkreślam działanie, które wykonuję jako pierwsze.",
      "Wstawiam nawias tak, aby zmienić wynik.",
    ],
    materials: [
      "Karty z liczbami 2, 3, 4, 5 i znakami działań",
      "Cztery rozwiązania z ukrytym błędem",
    ],
    flow: [
      "Zapisz 2 + 3 · 4; połowa klasy liczy od lewej, połowa zaczyna od mnożenia, i porównujecie wyniki.",
      "Ułóżcie do tego działania historię o jabłkach luzem i w siatkach, a potem drugą, która wymaga nawiasu.",
      "Zespoły układają z czterech liczb, znaków i nawiasów jak najwięcej różnych wyników od 1 do 20.",
      "Pary dostają gotowe rozwiązania i wskazują pierwszy zły krok, zamiast liczyć wszystko od nowa.",
      "Uczniowie piszą regułę jak SMS do nieobecnej osoby, używając najwyżej dwunastu słów.",
    ],
    activities: [
      "Sztafeta: każda osoba wykonuje jedno działanie i podaje kartkę dalej.",
      "Test kalkulatorów: czy telefon i prosty kalkulator tak samo liczą 2 + 3 · 4?",
      "Historie do działań: czym różni się zakup za (6 + 2) · 5 zł od zakupu za 6 + 2 · 5 zł?",
    ],
    worksheet: [
      "Oblicz: 18 − 6 : 2, (18 − 6) : 2, 4 · 5 + 7 · 3.",
      "Wstaw nawias tak, aby równość była prawdziwa: 6 + 4 · 3 − 2 = 28.",
      "Zapisz jednym działaniem i oblicz koszt pięciu zeszytów po 3 zł i bloku za 8 zł.",
    ],
    homework: [
      "Oblicz, podkreślając pierwsze działanie: 20 − 4 · 3, 12 : 4 + 9, (7 + 5) · 2.",
      "Kupujesz 2 bilety po 14 zł i 3 soki po 6 zł; zapisz jednym działaniem resztę z 50 zł i oblicz ją.",
      "Użyj czterech czwórek, znaków działań i nawiasów, aby otrzymać kolejno 0, 1, 2 i 3.",
    ],
    offline: "Powieś działania na sznurku; uczniowie zdejmują je w kolejności wykonywania.",
    differentiation: [
      "Daj przykłady z dwoma działaniami i zaznaczaj pierwszy krok kolorem.",
      "Dodaj nawiasy i poproś o nazwanie każdego kroku przed obliczeniem.",
      "Poproś o przykład, w którym usunięcie nawiasu niczego nie zmienia, i o wyjaśnienie.",
    ],
    keywords:
      "kolejność działań, nawiasy, wyrażenia arytmetyczne, działania łączne, rachunek pamięciowy",
  },
  "math-ujemne": {
    title: "Pod zerem: windy, mróz i długi",
    goals: [
      "Uczeń porównuje liczby ujemne na osi liczbowej.",
      "Uczeń dodaje i odejmuje liczby całkowite.",
      "Uczeń wyjaśnia, co znaczy minus w temperaturze, windzie i na koncie.",
    ],
    successCriteria: [
      "Wskazuję większą z liczb −8 i −3 i uzasadniam to na osi.",
      "Obliczam 4 − (−6) i wyjaśniam znak wyniku.",
    ],
    materials: ["Oś od −10 do 10 z taśmy na podłodze", "Talia kart bez figur dla grupy"],
    flow: [
      "Podaj poranną temperaturę −7°C i południową 2°C i zapytaj, o ile stopni się ociepliło.",
      "Uczeń staje na osi i idzie tak, jak każe działanie; dokąd prowadzi odjęcie liczby ujemnej?",
      "Gra w saldo: czarne karty to zysk, czerwone dług; po każdej dobranej karcie gracz podaje stan konta.",
      "Zapytaj, czy 5 − (−2) jest większe od 5; każdy staje po swojej stronie sali i przekonuje drugą.",
      "Uczniowie podają sytuację, w której wynik ujemny ma sens, i taką, w której byłby pomyłką.",
    ],
    activities: [
      "Wieżowiec z garażami: jedna osoba jedzie windą według działań, druga zapisuje piętra.",
      "Oś czasu: ile lat dzieli 10 r. p.n.e. od 10 r. n.e. i dlaczego nie dwadzieścia?",
      "Mapa mrozu: najniższe temperatury świata z atlasu ułożone od najcieplejszej.",
    ],
    worksheet: [
      "Uporządkuj rosnąco: −4, 3, −9, 0, −1, 7.",
      "Oblicz: −6 + 10, 3 − 8, −5 − 4, 2 − (−7).",
      "Nurek był na głębokości 12 m, wynurzył się o 5 m i zszedł o 9 m; na jakiej jest głębokości?",
    ],
    homework: [
      "W nocy było −5°C, a do południa ociepliło się o 8 stopni; narysuj oś i odczytaj temperaturę.",
      "Saldo konta wynosi −40 zł; oblicz je po wpłacie 100 zł i dwóch wydatkach po 35 zł.",
      "Podaj trzy pary liczb o różnych znakach, których suma wynosi −3, i opisz, jak je znajdujesz.",
    ],
    offline: "Przenieście lekcję na schody: parter to zero, a działania wykonują nogi.",
    differentiation: [
      "Pracuj na pionowym termometrze i tylko dodawaj.",
      "Przed każdym obliczeniem poproś o przewidzenie znaku wyniku.",
      "Do rozstrzygnięcia: kiedy różnica dwóch liczb ujemnych jest dodatnia?",
    ],
    keywords: "liczby ujemne, liczby całkowite, oś liczbowa, temperatura, liczby przeciwne",
  },
  "math-wyrazenia": {
    title: "Litera zamiast liczby: sekret wróżki",
    goals: [
      "Uczeń zapisuje sytuację wyrażeniem algebraicznym.",
      "Uczeń oblicza wartość wyrażenia dla podanej liczby.",
      "Uczeń upraszcza wyrażenie, łącząc wyrazy podobne.",
    ],
    successCriteria: [
      "Wyjaśniam, co w moim wyrażeniu oznacza litera.",
      "Odróżniam „o 3 więcej” od „3 razy więcej”.",
    ],
    materials: ["Koperty i żetony", "Karty z opisami sytuacji"],
    flow: [
      "Zagraj wróżkę: pomyśl liczbę, dodaj 5, podwój, odejmij 4, weź połowę i odejmij pomyślaną liczbę.",
      "Powtórzcie sztuczkę z kopertą zamiast nieznanej liczby i żetonami, a potem zapiszcie kroki literą.",
      "Pary zapisują sytuacje z kart, np. n biletów po 18 zł i parking za 10 zł, i liczą je dla n = 4.",
      "Czytaj zdania, np. „o 3 więcej niż x” i „3 razy więcej niż x”; uczniowie unoszą kartki z wyrażeniami.",
      "Zmieńcie jeden krok wróżby tak, by wszyscy nadal mieli ten sam wynik, choć inny niż na początku.",
    ],
    activities: [
      "Wzory z patyczków: ile ich potrzeba na n trójkątów ustawionych w rzędzie bok do boku?",
      "Tłumacze: jedna osoba pisze wyrażenie, druga zamienia je na zdanie, trzecia wraca do wyrażenia.",
      "Cennik bez cen: klasa zapisuje rachunek z lodziarni, zanim pozna cenę gałki.",
    ],
    worksheet: [
      "Zapisz wyrażeniami: o 7 mniej niż x, połowa liczby y, suma liczby a i liczby od niej dwa razy większej.",
      "Oblicz wartość wyrażenia 4x − 3 dla x = 5 i dla x = −1.",
      "Uprość wyrażenie 5a + 3 − 2a + 4.",
    ],
    homework: [
      "Bilet kosztuje b złotych; zapisz koszt trzech biletów i oblicz go dla b = 24.",
      "Prostokąt ma boki x i x + 4; zapisz jego obwód w najprostszej postaci i oblicz go dla x = 6.",
      "Uzasadnij za pomocą liter, że suma trzech kolejnych liczb naturalnych zawsze dzieli się przez 3.",
    ],
    offline:
      "Rozdaj zaklejone koperty z taką samą liczbą żetonów; niewiadoma leży wtedy na każdej ławce.",
    differentiation: [
      "Najpierw licz na konkretnych liczbach i dopiero w trzecim przykładzie wstaw literę.",
      "Odwróć kierunek: jest wyrażenie 2x + 5, a brakuje do niego sytuacji.",
      "Poproś o własną sztuczkę liczbową i dowód, że działa dla każdej liczby.",
    ],
    keywords:
      "wyrażenia algebraiczne, algebra, wartość wyrażenia, wyrazy podobne, niewiadoma, litery w matematyce",
  },
} satisfies Record<string, PlanTexts>;
