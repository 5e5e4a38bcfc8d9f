/*
 * Holds the Polish texts of four maths lessons, on fractions, decimals, percentages and
 * statistics, keyed by topic id. lessonPlans.ts merges them with the other areas and passes each
 * entry to expandPlan together with its row of planList. The entries hold only wording; class
 * levels, phase names and minutes are not written here. Each text also serves as a key in
 * english.ts, so the two files have to be edited together.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * Using satisfies checks the shape of each entry but keeps the exact topic ids as keys, which
 * lessonPlans.ts needs to match them with planList; a plain Record<string, PlanTexts> annotation
 * would lose them. Flow, homework and differentiation are bare lists, so position gives each text
 * its phase or level. Keywords are one string of phrases separated by commas, and the tests want 5
 * to 9. Changed numbers should still work out: 24 squares divide evenly for 1/2, 1/3, 1/8, 3/4 and
 * 5/6, and 100 zł raised and then cut by 20% gives 120 and then 96, not 100.
 */
export const plans = {
  "mat-ulamki": {
    title: "Ułamek to równa część całości",
    goals: [
      "Uczeń zapisuje część całości ułamkiem zwykłym.",
      "Uczeń znajduje na paskach papieru ułamki równe, np. 1/2 i 2/4.",
      "Uczeń oblicza ułamek danej liczby.",
    ],
    successCriteria: [
      "Wyjaśniam, co mówi licznik, a co mianownik.",
      "Tę samą część zapisuję dwoma różnymi ułamkami.",
    ],
    materials: [
      "Trzy równe paski papieru dla każdego",
      "Kredki",
      "Tabliczka czekolady z 24 kostek lub jej rysunek",
    ],
    flow: [
      "Przerwij pasek papieru na dwie wyraźnie nierówne części i zapytaj, czy każda z nich to połowa.",
      "Uczniowie składają paski na 2, 4 i 8 części, podpisują pola i szukają zgięć w tym samym miejscu.",
      "Pary obliczają na czekoladzie 1/2, 1/3 i 1/8 z 24 kostek, a potem 3/4 i 5/6, i zapisują swój sposób.",
      "Narysuj trzy figury podpisane „3/4”, z których jedna kłamie; uczniowie piszą jej numer i powód.",
      "Uczniowie przypominają sobie, do czego przydał im się dziś ułamek, np. do podziału kanapki.",
    ],
    activities: [
      "Pizzeria: jak podzielić dwie papierowe pizze między trzy osoby, żeby nikt nie protestował?",
      "Ułamki o nas: jaka część klasy ma dziś coś niebieskiego, a jaka przyszła pieszo?",
      "Wojna na ułamki: większy zabiera karty, a spory rozstrzygają paski papieru.",
    ],
    worksheet: [
      "Narysuj prostokąt z 16 kratek, zamaluj 3/8 i napisz, ile to kratek.",
      "Uzupełnij liczniki: 1/2 = __/10, 2/3 = __/9, 3/4 = __/12.",
      "Ola przeczytała 2/5 książki, która ma 150 stron; ile stron jej zostało?",
    ],
    homework: [
      "Narysuj prostokąt z 12 kratek, zamaluj 2/3 i napisz, ile jest białych; rysunek pokaż na lekcji.",
      "Do kina idzie 3/4 z 28 osób w klasie; oblicz, ile biletów trzeba kupić i ile osób zostaje w szkole.",
      "Kuba wydał 1/3 pieniędzy, potem połowę reszty i zostało mu 20 zł; oblicz, ile miał na początku.",
    ],
    offline:
      "Papierowe serwetki zastąpią aplet z kołami ułamkowymi: złóżcie je i porównajcie części pod światło.",
    differentiation: [
      "Zostań przy połówkach i ćwiartkach i pozwól przykładać paski do siebie.",
      "Do każdego ułamka poproś o drugi zapis i sprawdzenie go na pasku.",
      "Zapytaj, jaki ułamek leży między 1/2 a 3/4, i poproś o rysunek, który to pokaże.",
    ],
    keywords:
      "ułamki, ułamki zwykłe, licznik i mianownik, część całości, rozszerzanie ułamków, ułamek liczby",
  },
  "math-dziesietne": {
    title: "Przecinek ma znaczenie",
    goals: [
      "Uczeń odczytuje, zapisuje i porównuje ułamki dziesiętne.",
      "Uczeń dodaje i odejmuje ułamki dziesiętne sposobem pisemnym.",
      "Uczeń szacuje wynik, zanim go obliczy.",
    ],
    successCriteria: [
      "Porównuję 0,4 i 0,35 i uzasadniam odpowiedź.",
      "Dodając w słupku, zapisuję przecinek pod przecinkiem.",
    ],
    materials: ["Taśma miernicza", "Gazetki promocyjne ze sklepów", "Kartki na odpowiedzi"],
    flow: [
      "Zapisz wyniki skoku w dal, 3,4 m i 3,15 m, i stwierdź, że wygrał drugi, bo 15 to więcej niż 4.",
      "Odmierzcie oba skoki taśmą na podłodze i znajdźcie taki zapis, w którym różnicę od razu widać.",
      "Pary robią z gazetki zakupy za najwyżej 30 zł: dodają ceny w słupku i obliczają resztę.",
      "Podyktuj liczby słowami, np. „dwa i siedem setnych”; uczniowie zapisują je na kartkach i unoszą.",
      "Znajdźcie w plecakach etykietę z przecinkiem i powiedzcie, co by znaczyła, gdyby go zabrakło.",
    ],
    activities: [
      "Żywa liczba: uczniowie z cyframi i przecinkiem ustawiają się w liczbę największą i najmniejszą.",
      "Olimpiada na jednej nodze: czasy w dziesiątych częściach sekundy i wspólna tabela.",
      "Wędrujący przecinek: co stanie się z ceną 12,50 zł, gdy przesunie się on o jedno miejsce?",
    ],
    worksheet: [
      "Uporządkuj od najmniejszej: 1,2; 1,02; 1,19; 0,98; 1,201.",
      "Oblicz: 4,75 + 2,8 oraz 10 − 3,46.",
      "Od wstążki o długości 2,5 m odcięto 0,75 m, a potem 1,2 m; ile wstążki zostało?",
    ],
    homework: [
      "Zapisz cyframi: trzy dziesiąte, dwadzieścia pięć setnych, cztery setne, i podkreśl największą liczbę.",
      "Oblicz, ile kosztują razem rzeczy za 3,99 zł, 5,49 zł i 2,75 zł i ile reszty dostaniesz z 20 zł.",
      "Podaj trzy liczby większe od 2,4 i mniejsze od 2,5 i napisz, czy da się znaleźć wszystkie takie liczby.",
    ],
    offline:
      "Wystarczą taśma i papierowe gazetki; wyniki zamiast kalkulatora sprawdza sąsiednia para.",
    differentiation: [
      "Zamieniaj liczby na złote i grosze i układaj je z monet.",
      "Przed każdym dodawaniem poproś o szacunek do pełnych złotych.",
      "Daj działanie z ukrytą cyfrą, np. 3,_7 + 1,45 = 4,92, i poproś o uzasadnienie.",
    ],
    keywords:
      "ułamki dziesiętne, przecinek, porównywanie liczb, dodawanie pisemne, ceny, szacowanie",
  },
  "mat-procenty": {
    title: "Okazja czy pułapka? Procenty w sklepie",
    goals: [
      "Uczeń oblicza procent danej liczby.",
      "Uczeń oblicza cenę po obniżce i po podwyżce.",
      "Uczeń ocenia, czy promocja się opłaca.",
    ],
    successCriteria: [
      "Obliczam 15% kwoty, składając 10% i 5%.",
      "Sprawdzam rachunkiem, co naprawdę obiecuje reklama.",
    ],
    materials: ["Gazetki z promocjami", "Kalkulatory do sprawdzania", "Duże arkusze papieru"],
    flow: [
      "Pokaż dwie oferty: „druga bluza −50%” i „dwie bluzy, każda −30%”; klasa głosuje, zanim zacznie liczyć.",
      "Ustalcie, ile to 10%, 5% i 1% z 240 zł, i złóżcie z tych kawałków 15%, 35% i 99%.",
      "Zespoły mają 300 zł i rabat 20% na całą gazetkę; wygrywa koszyk najbliższy tej kwoty, ale nie droższy.",
      "Podnieś cenę 100 zł o 20%, a nową obniż o 20%; uczniowie zapisują przewidywanie, potem rachunek.",
      "Napiszcie wspólnie trzy pytania, które warto zadać każdej reklamie z procentami.",
    ],
    activities: [
      "Cukier na etykietach: ile procent jogurtu, płatków i napoju to cukier?",
      "Sondaż wśród 25 osób i rozmowa, ile procent waży jeden głos.",
      "Proces sklepu, który dwa razy obniżył cenę o 50% i ogłosił, że rozdaje towar za darmo.",
    ],
    worksheet: [
      "Bluza kosztowała 160 zł i staniała o 30%; ile kosztuje teraz?",
      "W klasie jest 12 dziewcząt i 13 chłopców; jaki procent klasy stanowią dziewczęta?",
      "Po obniżce o 20% gra kosztuje 96 zł; ile kosztowała wcześniej?",
    ],
    homework: [
      "Oblicz 10%, 5% i 25% z 80 zł.",
      "Buty staniały z 250 zł na 200 zł; oblicz, o ile procent obniżono cenę.",
      "Cenę 400 zł obniżono o 10%, a potem nową podniesiono o 10%; oblicz cenę końcową i wyjaśnij wynik.",
    ],
    offline:
      "Urządźcie wyprzedaż na ławkach: prawdziwe przedmioty, metki pisane ręcznie i rabaty liczone na głos.",
    differentiation: [
      "Zostań przy 10%, 25% i 50% i pasku papieru podzielonym na dziesięć części.",
      "Przed obliczeniem poproś o szacunek i o wybór najkrótszej drogi.",
      "Odwróć pytanie: podaj cenę po obniżce i poproś o cenę początkową.",
    ],
    keywords: "procenty, obniżka, podwyżka, promocja, procent liczby, rabat",
  },
  "math-statystyka": {
    title: "Ankieta o śnie: dane na diagramie",
    goals: [
      "Uczeń zbiera dane i porządkuje je w tabeli.",
      "Uczeń rysuje diagram słupkowy i odczytuje z niego wnioski.",
      "Uczeń wyjaśnia, co mówi średnia.",
    ],
    successCriteria: [
      "Podpisuję osie i zaczynam skalę od zera.",
      "Odróżniam to, co widać na diagramie, od tego, co tylko przypuszczam.",
    ],
    materials: ["Karteczki samoprzylepne", "Papier w kratkę i linijki", "Klocki"],
    flow: [
      "Zapytaj, ile godzin zwykle śpi nasza klasa, i zapisz przewidywania, zanim ktokolwiek poda swoje dane.",
      "Uczniowie bez podpisu przyklejają karteczki nad liczbą godzin snu i opisują kształt, który powstał.",
      "Grupy układają jedno pytanie, zbierają odpowiedzi od 10 osób i rysują diagram z dwoma wnioskami.",
      "Narysuj słupki 52 i 55 na osi od zera i na osi od 50; uczniowie tłumaczą, który rysunek przesadza.",
      "Postaw wieże z 3, 5 i 7 klocków i poproś o wyrównanie ich bez dokładania; co mówi nowa wysokość?",
    ],
    activities: [
      "Krok pod miarką: każdy odgaduje długość swojego kroku, mierzy ją i porównuje z klasą.",
      "Polowanie na diagramy w gazetach i szukanie takich, które coś ukrywają.",
      "Rzut dwiema kostkami 50 razy i zgadywanie, która suma wygra.",
    ],
    worksheet: [
      "Pięć osób przeczytało 2, 4, 1, 6 i 2 książki; oblicz średnią.",
      "Narysuj diagram słupkowy: psa ma 8 osób, kota 6, rybki 3, a żadnego zwierzęcia 5.",
      "Średnia czterech liczb to 7, a trzy z nich to 5, 6 i 9; znajdź czwartą.",
    ],
    homework: [
      "Przez pięć dni zapisuj, ile minut czytasz, narysuj diagram słupkowy i pokaż go na lekcji.",
      "Przez pięć dni zapisuj temperaturę o tej samej godzinie i oblicz średnią.",
      "Znajdź pięć różnych liczb o średniej 10 i opisz, jak je wybierasz.",
    ],
    offline: "Diagram z ludzi: klasa ustawia się w kolejkach przy godzinach wypisanych na tablicy.",
    differentiation: [
      "Daj gotową siatkę z podpisanymi osiami i poproś o same słupki.",
      "Tytuł diagramu ma być wnioskiem, a nie nazwą pytania.",
      "Zapytaj, jak jedna bardzo duża liczba zmieni średnią i czy to uczciwe.",
    ],
    keywords:
      "diagram słupkowy, ankieta, średnia arytmetyczna, tabela danych, odczytywanie danych, statystyka",
  },
} satisfies Record<string, PlanTexts>;
