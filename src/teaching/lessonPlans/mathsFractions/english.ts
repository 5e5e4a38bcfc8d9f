/**
 * Pairs the Polish lesson texts of this area with their English versions, using the whole Polish
 * text as the key. A key must match the text in plans.ts to the last character, so a changed
 * comma, dash or quotation mark there has to be changed here too. The compiler cannot notice a
 * mismatch, because any string is a valid key. The keyword lists have no entries. Numbers stay
 * equal in both languages, but the decimal comma becomes a point: 3,15 m turns into 3.15 m.
 * Currency stays in zł, so the sums keep their answers.
 */
export const english: Record<string, string> = {
  // mat-ulamki
  "Ułamek to równa część całości": "A fraction is an equal part of a whole",
  "Uczeń zapisuje część całości ułamkiem zwykłym.":
    "The pupil writes a part of a whole as a fraction.",
  "Uczeń znajduje na paskach papieru ułamki równe, np. 1/2 i 2/4.":
    "The pupil finds equivalent fractions, such as 1/2 and 2/4, on paper strips.",
  "Uczeń oblicza ułamek danej liczby.": "The pupil finds a fraction of a number.",
  "Wyjaśniam, co mówi licznik, a co mianownik.":
    "I explain what the numerator says and what the denominator says.",
  "Tę samą część zapisuję dwoma różnymi ułamkami.":
    "I write the same part as two different fractions.",
  "Trzy równe paski papieru dla każdego": "Three equal strips of paper for everybody",
  Kredki: "Crayons",
  "Tabliczka czekolady z 24 kostek lub jej rysunek":
    "A bar of 24 squares of chocolate, or a drawing of one",
  "Przerwij pasek papieru na dwie wyraźnie nierówne części i zapytaj, czy każda z nich to połowa.":
    "Tear a strip into two clearly unequal parts and ask whether each of them is a half.",
  "Uczniowie składają paski na 2, 4 i 8 części, podpisują pola i szukają zgięć w tym samym miejscu.":
    "Pupils fold strips into 2, 4 and 8 parts, label them and look for folds that lie in the same place.",
  "Pary obliczają na czekoladzie 1/2, 1/3 i 1/8 z 24 kostek, a potem 3/4 i 5/6, i zapisują swój sposób.":
    "Using the chocolate, pairs find 1/2, 1/3 and 1/8 of 24 squares, then 3/4 and 5/6, and write down how.",
  "Narysuj trzy figury podpisane „3/4”, z których jedna kłamie; uczniowie piszą jej numer i powód.":
    "Draw three shapes labelled “3/4”, one of them wrongly; pupils write its number and the reason.",
  "Uczniowie przypominają sobie, do czego przydał im się dziś ułamek, np. do podziału kanapki.":
    "Pupils recall what they have needed a fraction for today, such as sharing a sandwich.",
  "Pizzeria: jak podzielić dwie papierowe pizze między trzy osoby, żeby nikt nie protestował?":
    "Pizzeria: how do you share two paper pizzas between three people so that nobody complains?",
  "Ułamki o nas: jaka część klasy ma dziś coś niebieskiego, a jaka przyszła pieszo?":
    "Fractions about us: what part of the class wears something blue, and what part came on foot?",
  "Wojna na ułamki: większy zabiera karty, a spory rozstrzygają paski papieru.":
    "Fraction battle: the larger one takes the cards, and the paper strips settle disputes.",
  "Narysuj prostokąt z 16 kratek, zamaluj 3/8 i napisz, ile to kratek.":
    "Draw a rectangle of 16 squares, colour 3/8 of it and write how many squares that is.",
  "Uzupełnij liczniki: 1/2 = __/10, 2/3 = __/9, 3/4 = __/12.":
    "Fill in the numerators: 1/2 = __/10, 2/3 = __/9, 3/4 = __/12.",
  "Ola przeczytała 2/5 książki, która ma 150 stron; ile stron jej zostało?":
    "Ola has read 2/5 of a book of 150 pages; how many pages are left?",
  "Narysuj prostokąt z 12 kratek, zamaluj 2/3 i napisz, ile jest białych; rysunek pokaż na lekcji.":
    "Draw a rectangle of 12 squares, colour 2/3 of it and write how many stay white; show the drawing in class.",
  "Do kina idzie 3/4 z 28 osób w klasie; oblicz, ile biletów trzeba kupić i ile osób zostaje w szkole.":
    "3/4 of a class of 28 go to the cinema; find how many tickets are needed and how many pupils stay.",
  "Kuba wydał 1/3 pieniędzy, potem połowę reszty i zostało mu 20 zł; oblicz, ile miał na początku.":
    "Kuba spent 1/3 of his money, then half of the rest, and had 20 zł left; find how much he had at first.",
  "Papierowe serwetki zastąpią aplet z kołami ułamkowymi: złóżcie je i porównajcie części pod światło.":
    "Paper napkins replace a fraction-circle applet: fold them and compare the parts against the light.",
  "Zostań przy połówkach i ćwiartkach i pozwól przykładać paski do siebie.":
    "Stick to halves and quarters and let the pupils lay the strips side by side.",
  "Do każdego ułamka poproś o drugi zapis i sprawdzenie go na pasku.":
    "For each fraction ask for a second way to write it and a check on the strip.",
  "Zapytaj, jaki ułamek leży między 1/2 a 3/4, i poproś o rysunek, który to pokaże.":
    "Ask for a fraction between 1/2 and 3/4 and for a drawing that shows it.",
  // math-dziesietne
  "Przecinek ma znaczenie": "The decimal point matters",
  "Uczeń odczytuje, zapisuje i porównuje ułamki dziesiętne.":
    "The pupil reads, writes and compares decimals.",
  "Uczeń dodaje i odejmuje ułamki dziesiętne sposobem pisemnym.":
    "The pupil adds and subtracts decimals in columns.",
  "Uczeń szacuje wynik, zanim go obliczy.": "The pupil estimates a result before working it out.",
  "Porównuję 0,4 i 0,35 i uzasadniam odpowiedź.": "I compare 0.4 and 0.35 and give a reason.",
  "Dodając w słupku, zapisuję przecinek pod przecinkiem.":
    "When I add in columns I keep the points in line.",
  "Taśma miernicza": "A tape measure",
  "Gazetki promocyjne ze sklepów": "Leaflets with shop offers",
  "Kartki na odpowiedzi": "Slips for answers",
  "Zapisz wyniki skoku w dal, 3,4 m i 3,15 m, i stwierdź, że wygrał drugi, bo 15 to więcej niż 4.":
    "Write down two long jumps, 3.4 m and 3.15 m, and claim that the second won because 15 is more than 4.",
  "Odmierzcie oba skoki taśmą na podłodze i znajdźcie taki zapis, w którym różnicę od razu widać.":
    "Measure both jumps on the floor with the tape and find a way to write them that shows the difference.",
  "Pary robią z gazetki zakupy za najwyżej 30 zł: dodają ceny w słupku i obliczają resztę.":
    "Pairs shop from a leaflet for 30 zł at most: they add the prices in columns and find the change.",
  "Podyktuj liczby słowami, np. „dwa i siedem setnych”; uczniowie zapisują je na kartkach i unoszą.":
    "Dictate numbers in words, such as “two and seven hundredths”; pupils write them and hold them up.",
  "Znajdźcie w plecakach etykietę z przecinkiem i powiedzcie, co by znaczyła, gdyby go zabrakło.":
    "Find a label with a decimal in your bags and say what it would mean without the point.",
  "Żywa liczba: uczniowie z cyframi i przecinkiem ustawiają się w liczbę największą i najmniejszą.":
    "Living number: pupils with digits and a point line up as the largest and the smallest number.",
  "Olimpiada na jednej nodze: czasy w dziesiątych częściach sekundy i wspólna tabela.":
    "One-legged Olympics: times in tenths of a second and a shared table.",
  "Wędrujący przecinek: co stanie się z ceną 12,50 zł, gdy przesunie się on o jedno miejsce?":
    "The wandering point: what happens to a price of 12.50 zł when it moves by one place?",
  "Uporządkuj od najmniejszej: 1,2; 1,02; 1,19; 0,98; 1,201.":
    "Put in order from the smallest: 1.2; 1.02; 1.19; 0.98; 1.201.",
  "Oblicz: 4,75 + 2,8 oraz 10 − 3,46.": "Work out 4.75 + 2.8 and 10 − 3.46.",
  "Od wstążki o długości 2,5 m odcięto 0,75 m, a potem 1,2 m; ile wstążki zostało?":
    "Someone cut 0.75 m off a 2.5 m ribbon, and then 1.2 m; how much is left?",
  "Zapisz cyframi: trzy dziesiąte, dwadzieścia pięć setnych, cztery setne, i podkreśl największą liczbę.":
    "Write in figures three tenths, twenty-five hundredths and four hundredths, and underline the largest.",
  "Oblicz, ile kosztują razem rzeczy za 3,99 zł, 5,49 zł i 2,75 zł i ile reszty dostaniesz z 20 zł.":
    "Work out what things at 3.99 zł, 5.49 zł and 2.75 zł cost together, and the change from 20 zł.",
  "Podaj trzy liczby większe od 2,4 i mniejsze od 2,5 i napisz, czy da się znaleźć wszystkie takie liczby.":
    "Give three numbers between 2.4 and 2.5 and write whether all such numbers can be found.",
  "Wystarczą taśma i papierowe gazetki; wyniki zamiast kalkulatora sprawdza sąsiednia para.":
    "A tape and paper leaflets will do; the next pair checks the results instead of a calculator.",
  "Zamieniaj liczby na złote i grosze i układaj je z monet.":
    "Turn numbers into złoty and grosze and lay them out in coins.",
  "Przed każdym dodawaniem poproś o szacunek do pełnych złotych.":
    "Before every addition ask for an estimate in whole złoty.",
  "Daj działanie z ukrytą cyfrą, np. 3,_7 + 1,45 = 4,92, i poproś o uzasadnienie.":
    "Give a sum with a hidden digit, such as 3._7 + 1.45 = 4.92, and ask for the reasoning.",
  // mat-procenty
  "Okazja czy pułapka? Procenty w sklepie": "Bargain or trap? Percentages in shops",
  "Uczeń oblicza procent danej liczby.": "The pupil finds a percentage of a number.",
  "Uczeń oblicza cenę po obniżce i po podwyżce.":
    "The pupil finds a price after a cut and after a rise.",
  "Uczeń ocenia, czy promocja się opłaca.": "The pupil judges whether an offer is worth it.",
  "Obliczam 15% kwoty, składając 10% i 5%.":
    "I find 15% of an amount by putting 10% and 5% together.",
  "Sprawdzam rachunkiem, co naprawdę obiecuje reklama.":
    "I check with a sum what an advertisement really promises.",
  "Gazetki z promocjami": "Leaflets with special offers",
  "Kalkulatory do sprawdzania": "Calculators for checking",
  "Duże arkusze papieru": "Large sheets of paper",
  "Pokaż dwie oferty: „druga bluza −50%” i „dwie bluzy, każda −30%”; klasa głosuje, zanim zacznie liczyć.":
    "Show two offers, “second hoodie −50%” and “two hoodies, −30% each”; the class votes before working anything out.",
  "Ustalcie, ile to 10%, 5% i 1% z 240 zł, i złóżcie z tych kawałków 15%, 35% i 99%.":
    "Find 10%, 5% and 1% of 240 zł and put 15%, 35% and 99% together from these pieces.",
  "Zespoły mają 300 zł i rabat 20% na całą gazetkę; wygrywa koszyk najbliższy tej kwoty, ale nie droższy.":
    "Teams have 300 zł and 20% off everything in the leaflet; the basket that comes closest without going over wins.",
  "Podnieś cenę 100 zł o 20%, a nową obniż o 20%; uczniowie zapisują przewidywanie, potem rachunek.":
    "Raise a price of 100 zł by 20% and cut the new one by 20%; pupils write a prediction, then the sum.",
  "Napiszcie wspólnie trzy pytania, które warto zadać każdej reklamie z procentami.":
    "Together write three questions worth asking about any advertisement with percentages.",
  "Cukier na etykietach: ile procent jogurtu, płatków i napoju to cukier?":
    "Sugar on labels: what percentage of a yogurt, of cereal and of a drink is sugar?",
  "Sondaż wśród 25 osób i rozmowa, ile procent waży jeden głos.":
    "A poll of 25 people and a discussion of what percentage one vote is worth.",
  "Proces sklepu, który dwa razy obniżył cenę o 50% i ogłosił, że rozdaje towar za darmo.":
    "The trial of a shop that cut its price by 50% twice and claimed to give the goods away.",
  "Bluza kosztowała 160 zł i staniała o 30%; ile kosztuje teraz?":
    "A hoodie cost 160 zł and is now 30% cheaper; what does it cost?",
  "W klasie jest 12 dziewcząt i 13 chłopców; jaki procent klasy stanowią dziewczęta?":
    "A class has 12 girls and 13 boys; what percentage of it are girls?",
  "Po obniżce o 20% gra kosztuje 96 zł; ile kosztowała wcześniej?":
    "After a cut of 20% a game costs 96 zł; what did it cost before?",
  "Oblicz 10%, 5% i 25% z 80 zł.": "Find 10%, 5% and 25% of 80 zł.",
  "Buty staniały z 250 zł na 200 zł; oblicz, o ile procent obniżono cenę.":
    "Shoes went from 250 zł down to 200 zł; find by what percentage the price was cut.",
  "Cenę 400 zł obniżono o 10%, a potem nową podniesiono o 10%; oblicz cenę końcową i wyjaśnij wynik.":
    "A price of 400 zł was cut by 10%, then the new one raised by 10%; find the final price and explain it.",
  "Urządźcie wyprzedaż na ławkach: prawdziwe przedmioty, metki pisane ręcznie i rabaty liczone na głos.":
    "Hold a sale on the desks: real things, handwritten price tags and discounts worked out aloud.",
  "Zostań przy 10%, 25% i 50% i pasku papieru podzielonym na dziesięć części.":
    "Stick to 10%, 25% and 50% and a strip of paper in ten parts.",
  "Przed obliczeniem poproś o szacunek i o wybór najkrótszej drogi.":
    "Ask for an estimate before the sum and for the shortest way to do it.",
  "Odwróć pytanie: podaj cenę po obniżce i poproś o cenę początkową.":
    "Turn the question round: give the price after the cut and ask for the one before it.",
  // math-statystyka
  "Ankieta o śnie: dane na diagramie": "A survey on sleep: data in a chart",
  "Uczeń zbiera dane i porządkuje je w tabeli.":
    "The pupil collects data and organises it in a table.",
  "Uczeń rysuje diagram słupkowy i odczytuje z niego wnioski.":
    "The pupil draws a bar chart and reads conclusions from it.",
  "Uczeń wyjaśnia, co mówi średnia.": "The pupil explains what the mean tells us.",
  "Podpisuję osie i zaczynam skalę od zera.": "I label the axes and start the scale at zero.",
  "Odróżniam to, co widać na diagramie, od tego, co tylko przypuszczam.":
    "I can tell what the chart shows from what I am only guessing.",
  "Karteczki samoprzylepne": "Sticky notes",
  "Papier w kratkę i linijki": "Squared paper and rulers",
  Klocki: "Blocks",
  "Zapytaj, ile godzin zwykle śpi nasza klasa, i zapisz przewidywania, zanim ktokolwiek poda swoje dane.":
    "Ask how many hours our class usually sleeps and note predictions before anybody gives their own hours.",
  "Uczniowie bez podpisu przyklejają karteczki nad liczbą godzin snu i opisują kształt, który powstał.":
    "Pupils stick notes without names above their hours of sleep and describe the shape that appears.",
  "Grupy układają jedno pytanie, zbierają odpowiedzi od 10 osób i rysują diagram z dwoma wnioskami.":
    "Groups write one question, collect answers from 10 people and draw a chart with two conclusions.",
  "Narysuj słupki 52 i 55 na osi od zera i na osi od 50; uczniowie tłumaczą, który rysunek przesadza.":
    "Draw bars of 52 and 55 on an axis from 0 and on one from 50; pupils explain which exaggerates.",
  "Postaw wieże z 3, 5 i 7 klocków i poproś o wyrównanie ich bez dokładania; co mówi nowa wysokość?":
    "Build towers of 3, 5 and 7 blocks and have them levelled without adding any; what does the new height say?",
  "Krok pod miarką: każdy odgaduje długość swojego kroku, mierzy ją i porównuje z klasą.":
    "Step by step: everybody guesses the length of their step, measures it and compares with the class.",
  "Polowanie na diagramy w gazetach i szukanie takich, które coś ukrywają.":
    "Hunting for charts in newspapers and for those that hide something.",
  "Rzut dwiema kostkami 50 razy i zgadywanie, która suma wygra.":
    "Rolling two dice 50 times and guessing which total will win.",
  "Pięć osób przeczytało 2, 4, 1, 6 i 2 książki; oblicz średnią.":
    "Five people read 2, 4, 1, 6 and 2 books; find the mean.",
  "Narysuj diagram słupkowy: psa ma 8 osób, kota 6, rybki 3, a żadnego zwierzęcia 5.":
    "Draw a bar chart: 8 people have a dog, 6 a cat, 3 fish and 5 no pet.",
  "Średnia czterech liczb to 7, a trzy z nich to 5, 6 i 9; znajdź czwartą.":
    "The mean of four numbers is 7 and three of them are 5, 6 and 9; find the fourth.",
  "Przez pięć dni zapisuj, ile minut czytasz, narysuj diagram słupkowy i pokaż go na lekcji.":
    "For five days note how many minutes you read, draw a bar chart and show it in class.",
  "Przez pięć dni zapisuj temperaturę o tej samej godzinie i oblicz średnią.":
    "For five days note the temperature at the same time and find the mean.",
  "Znajdź pięć różnych liczb o średniej 10 i opisz, jak je wybierasz.":
    "Find five different numbers with a mean of 10 and describe how you choose them.",
  "Diagram z ludzi: klasa ustawia się w kolejkach przy godzinach wypisanych na tablicy.":
    "A chart of people: the class forms queues at the hours written on the board.",
  "Daj gotową siatkę z podpisanymi osiami i poproś o same słupki.":
    "Give a grid with labelled axes and ask only for the bars.",
  "Tytuł diagramu ma być wnioskiem, a nie nazwą pytania.":
    "The title of the chart should be a conclusion, not the name of the question.",
  "Zapytaj, jak jedna bardzo duża liczba zmieni średnią i czy to uczciwe.":
    "Ask how one very large number would change the mean, and whether that is fair.",
};
