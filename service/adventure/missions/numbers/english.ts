/**
 * Translates the number missions by using the whole Polish text as the key, grouped by mission and
 * following the steps. A key must match the written text exactly, including „ ”, the minus sign −
 * and the decimal comma, or the lookup finds nothing. Amounts such as "8 zł" map to themselves
 * because the tests want an entry for texts with letters. Notation changes with the language:
 * "0,4" becomes "0.4", ":" becomes "÷" and "·" becomes "×". These entries are merged with those of
 * other topics into one record, so a text used twice can have only one translation, the one spread
 * last.
 */
export const english: Record<string, string> = {
  // numbers-tracks
  "Jeden skok zająca to 4 ślady na śniegu. Zając skoczył 3 razy. Ile jest śladów?":
    "One hop of a hare leaves 4 tracks in the snow. The hare hopped 3 times. How many tracks are there?",
  "4 + 4 + 4 = 12. Zając nie liczył, bo uciekał przed śnieżką.":
    "4 + 4 + 4 = 12. The hare wasn’t counting, it was running from a snowball.",
  "To 4 i 3 razem. Ale już jeden skok zostawia 4 ślady. Narysuj skoki po kolei.":
    "That’s 4 and 3 together. But one single hop leaves 4 tracks. Draw the hops one by one.",
  "Blisko! Sprawdź na palcach, ile razy zając skoczył.":
    "Close! Check on your fingers how many times the hare hopped.",
  "Do pustej norki weszło 9 myszy. Potem 5 wyszło na sanki. Ile myszy jest w norce?":
    "9 mice went into an empty burrow. Then 5 came out to go sledging. How many mice are in the burrow?",
  "9 − 5 = 4. Cztery myszy grzeją łapki i pilnują herbaty.":
    "9 − 5 = 4. Four mice are warming their paws and minding the teapot.",
  "Tyle by ich było, gdyby 5 następnych weszło. A one wyszły.":
    "That’s how many there’d be if another 5 had gone in. But they came out.",
  "Te myszy już zjeżdżają z górki. Policz te, które zostały.":
    "Those mice are already racing down the hill. Count the ones that stayed.",
  "Pod świerkiem stoją 3 zwierzęta. Razem mają 8 nóg. Kto to?":
    "3 animals are standing under the fir tree. They have 8 legs between them. Who are they?",
  "2 wrony i 1 zając": "2 crows and 1 hare",
  "2 + 2 + 4 = 8. Nogi się zgadzają i zwierzęta też!":
    "2 + 2 + 4 = 8. The legs are right, and so are the animals!",
  "1 wrona i 2 zające": "1 crow and 2 hares",
  "Policz nogi: 2, potem 4 i jeszcze raz 4. Ile wyszło?":
    "Count the legs: 2, then 4 and another 4. What do you get?",
  "2 zające": "2 hares",
  "Nóg jest 8, brawo! A ile miało być zwierząt?":
    "8 legs, well done! But how many animals should there be?",
  // numbers-pantry
  "Wiewiórka miała 15 orzechów. Sójka podkradła 6. Ile zostało?":
    "The squirrel had 15 nuts. The jay pinched 6. How many are left?",
  "15 − 5 = 10, a potem jeszcze jeden mniej. Sójka udaje, że to nie ona.":
    "15 − 5 = 10, and then one less. The jay pretends it wasn’t her.",
  "Odejmij najpierw 5, żeby było okrągło. Ile jeszcze trzeba zabrać?":
    "Take away 5 first to get a round number. How many more have to go?",
  "Sójka zabrała, a nie przyniosła. Będzie więcej czy mniej?":
    "The jay took nuts, she didn’t bring any. Will there be more, or fewer?",
  "Na półce leżą stosiki: 2 szyszki, 4 szyszki, 6 szyszek. Ile będzie w następnym?":
    "On the shelf are piles of pine cones: 2, then 4, then 6. How many in the next one?",
  "W każdym stosiku o dwie więcej. Wiewiórka lubi porządek.":
    "Two more in every pile. The squirrel likes things tidy.",
  "To tylko o jedną więcej. O ile rosły stosiki wcześniej?":
    "That’s only one more. How many more were there each time before?",
  "Jeden stosik uciekł Ci po drodze. O ile szyszek rosną te na półce?":
    "You’ve skipped a pile on the way. How many more cones does each pile on the shelf have?",
  "12 orzechów ma trafić do 3 dziupli, po równo. Ile do każdej?":
    "12 nuts have to go into 3 tree holes, the same number in each. How many in each?",
  "4 + 4 + 4 = 12. Nikt się nie kłóci, słychać tylko chrupanie.":
    "4 + 4 + 4 = 12. Nobody argues, there’s only crunching.",
  "Tyle jest dziupli. Rozdawaj po jednym orzechu, aż się skończą.":
    "That’s how many holes there are. Deal out the nuts one by one until they’re gone.",
  "W pierwszej 9, w drugiej 3, a w trzeciej pusto! Włóż najpierw po 2 do każdej.":
    "9 in the first, 3 in the second, and the third one is empty! Put 2 in each to start with.",
  // numbers-market
  "Jabłko kosztuje 2 zł. Borsuk kupuje 4 jabłka. Ile zapłaci?":
    "An apple costs 2 zł. The badger buys 4 apples. How much does he pay?",
  "8 zł": "8 zł",
  "2 + 2 + 2 + 2 = 8. Borsuk płaci i od razu gryzie.":
    "2 + 2 + 2 + 2 = 8. The badger pays and takes a bite at once.",
  "6 zł": "6 zł",
  "Policz jabłka jeszcze raz. Jedno schowało się za jeżem.":
    "Count the apples again. One is hiding behind the hedgehog.",
  "Tyle jest jabłek. A ile kosztuje każde z nich?":
    "That’s how many apples there are. And how much is each of them?",
  "Słoik dżemu kosztuje 7 zł. Lis daje 10 zł. Ile reszty dostanie?":
    "A jar of jam costs 7 zł. The fox hands over 10 zł. How much change does he get?",
  "3 zł": "3 zł",
  "Od 7 do 10 brakuje 3. Jeż wzdycha i szuka monet między kolcami.":
    "7 and 3 more make 10. The hedgehog sighs and looks for coins among his spines.",
  "17 zł": "17 zł",
  "Lis miałby więcej niż na początku! Zapłacił za dżem, więc ile mu zostało?":
    "The fox would have more than before! He has paid for the jam, so what is left?",
  "7 zł": "7 zł",
  "Tyle kosztuje dżem. Ile brakuje od 7 do 10?":
    "That’s the price of the jam. How far is it from 7 to 10?",
  "Sowa ma 3 monety: złotówki i dwuzłotówki. Razem to 5 zł. Jakie to monety?":
    "The owl has 3 coins. Some are 1 zł and some are 2 zł. Together they make 5 zł. Which coins are they?",
  "2 zł, 2 zł, 1 zł": "2 zł, 2 zł, 1 zł",
  "2 + 2 + 1 = 5. Sowa liczyła to całą noc.": "2 + 2 + 1 = 5. It took the owl all night.",
  "1 zł, 1 zł, 2 zł": "1 zł, 1 zł, 2 zł",
  "Dodaj je po kolei. Ile jeszcze brakuje do 5?":
    "Add them up one by one. How much is missing to make 5?",
  "2 zł, 2 zł, 2 zł": "2 zł, 2 zł, 2 zł",
  "To już za dużo, a sowa nie daje napiwków. Zamień jedną monetę.":
    "That’s too much, and the owl never tips. Swap one coin.",
  // numbers-train
  "Leśna kolejka rusza o 9:45 i jedzie 35 minut. O której będzie na Polanie Dzików?":
    "The forest train leaves at 9:45 and takes 35 minutes. When does it get to Boar Clearing?",
  "15 minut do dziesiątej i jeszcze 20. Dziki stoją już na peronie.":
    "15 minutes to ten o’clock, and 20 more. The boars are already on the platform.",
  "Takiej godziny nie pokaże żaden zegar. Co jest minutę po 9:59?":
    "No clock will ever show you that. What comes one minute after 9:59?",
  "To 35 minut po dziesiątej. A kolejka ruszyła trochę wcześniej.":
    "That’s 35 minutes after ten. But the train left a little earlier.",
  "Czeka 26 dzików, a do wagonu wchodzi 8. Ile wagonów potrzeba, żeby jechały wszystkie?":
    "26 boars are waiting, and a carriage holds 8. How many carriages do they need so that everyone can go?",
  "W trzech są 24 miejsca. Dwa ostatnie dziki mają czwarty wagon tylko dla siebie.":
    "Three have 24 seats. The last two boars get the fourth carriage all to themselves.",
  "Policz miejsca w trzech wagonach. Czy na peronie nikt nie tupie ze złości?":
    "Count the seats in three carriages. Is nobody stamping their trotters on the platform?",
  "Tyle dzików zostanie, gdy zapełni się pierwszy wagon. Zapełniaj następne.":
    "That’s how many boars are left once the first carriage is full. Keep filling them.",
  "Bilet kosztuje 6 zł, a rodzinny dla czterech 20 zł. Ile zaoszczędzą na nim dwa dziki z dwoma warchlakami?":
    "A ticket costs 6 zł, and a family ticket for four costs 20 zł. How much will two boars with two piglets save with it?",
  "4 zł": "4 zł",
  "Cztery osobne bilety to 24 zł, a 24 − 20 = 4. Starczy na worek żołędzi.":
    "Four single tickets cost 24 zł, and 24 − 20 = 4. That buys a sack of acorns.",
  "14 zł": "14 zł",
  "To różnica między biletem rodzinnym a jednym zwykłym. Kto jeszcze jedzie?":
    "That’s the gap between the family ticket and one single. Who else is travelling?",
  "24 zł": "24 zł",
  "Tyle zapłaciłyby za osobne bilety. Porównaj to z ceną rodzinnego.":
    "That’s what single tickets would cost them. Compare it with the family ticket.",
  // numbers-treehouse
  "Kalina tnie deskę o długości 2,4 m na półki po 0,6 m. Ile półek wyjdzie?":
    "Kalina is sawing a 2.4 m plank into shelves of 0.6 m each. How many shelves will she get?",
  "2,4 : 0,6 to tyle samo, co 24 : 6. Cztery półki i ani kawałka na opał.":
    "2.4 ÷ 0.6 is the same as 24 ÷ 6. Four shelves, and not a splinter left over.",
  "0,4": "0.4",
  "Z długiej deski nie wyszłaby nawet jedna półka? Zamień metry na centymetry.":
    "Not even one whole shelf from such a long plank? Turn the metres into centimetres.",
  "Ułóż te półki jedną za drugą i sprawdź, ile deski jeszcze zostało.":
    "Lay those shelves end to end and see how much plank is left.",
  "Na tyle półek trzeba deski długiej jak wieloryb. Gdzie uciekł przecinek?":
    "For that many shelves you’d need a plank as long as a whale. Where did the decimal point go?",
  "Na jedną ścianę domku schodzi ¾ puszki farby, a ściany są cztery. Ile puszek kupi Borys?":
    "One wall of the tree house takes ¾ of a tin of paint, and there are four walls. How many tins should Borys buy?",
  "4 · ¾ = 3. Trzy puszki do dna i jeden zielony Borys.":
    "4 × ¾ = 3. Three tins, scraped clean, and one green Borys.",
  "Po każdej ścianie na dnie puszki coś zostaje. Czy trzeba to wyrzucać?":
    "After each wall there’s some paint left in the tin. Does it have to go to waste?",
  "To ściany dodane do farby. A każda ściana potrzebuje swojej porcji.":
    "That’s the walls added to the paint. But every wall needs its own helping.",
  "Podłoga ma 2 m na 3 m. „Niech będzie dwa razy dłuższa i dwa razy szersza!” — woła Borys. Ile razy więcej desek trzeba kupić?":
    "The floor is 2 m by 3 m. “Let’s make it twice as long and twice as wide!” shouts Borys. How many times as many planks will they need?",
  "4 razy": "4 times",
  "6 m² zamienia się w 24 m². Borys patrzy na rachunek i odkrywa, że lubi małe domki.":
    "6 m² turns into 24 m². Borys looks at the bill and discovers that he likes small tree houses.",
  "2 razy": "2 times",
  "Tyle wystarczy, gdy podłoga rośnie w jedną stronę. Narysuj obie na kratkach.":
    "That’s enough if the floor grows in one direction only. Draw both floors on squared paper.",
  "6 razy": "6 times",
  "6 m² to pole małej podłogi. Porównaj je z polem tej dużej.":
    "6 m² is the area of the small floor. Compare it with the area of the big one.",
  // numbers-shortcuts
  "Plecak za 200 zł podrożał o 20%, a potem staniał o 20%. Ile teraz zapłaci za niego Lila?":
    "A 200 zł rucksack went up by 20%, and then down by 20%. What will Lila pay for it now?",
  "192 zł": "192 zł",
  "Podrożał do 240 zł, a 20% z 240 zł to 48 zł. Obniżkę liczono od większej kwoty.":
    "It went up to 240 zł, and 20% of 240 zł is 48 zł. The cut was worked out on the bigger price.",
  "200 zł": "200 zł",
  "Tak mówi przeczucie. Sprawdź, od jakiej ceny liczono obniżkę.":
    "That’s what your hunch says. Check which price the cut was worked out on.",
  "208 zł": "208 zł",
  "Policz w złotych osobno podwyżkę i osobno obniżkę. Która jest większa?":
    "Work out the rise and the cut in złoty, one at a time. Which is bigger?",
  "Ścieżka prowadzi 60 m na północ, a potem 80 m na wschód. O ile krócej byłoby iść prosto na ukos przez łąkę?":
    "A path goes 60 m north and then 80 m east. How much shorter would it be to cut straight across the meadow?",
  "O 40 m": "40 m",
  "Na ukos jest 100 m, bo 60² + 80² = 100², a ścieżką 140 m. Za to na łące stoi byk.":
    "It’s 100 m across, as 60² + 80² = 100², and 140 m by the path. Then again, there’s a bull in the meadow.",
  "O 20 m": "20 m",
  "To różnica między odcinkami ścieżki. Narysuj trójkąt i poszukaj trzeciego boku.":
    "That’s the difference between the two bits of path. Draw the triangle and look for its third side.",
  "O 100 m": "100 m",
  "Coś tu ma 100 m, ale nie różnica. Porównaj całą ścieżkę z drogą na ukos.":
    "Something here is 100 m long, but not the difference. Compare the whole path with the way across.",
  "Na szczyt jest 12 km. Lila wchodzi z prędkością 4 km/h i wraca tą samą drogą z prędkością 6 km/h. Jaka jest jej średnia prędkość na całej trasie?":
    "It’s 12 km to the summit. Lila climbs at 4 km/h and comes back the same way at 6 km/h. What is her average speed for the whole trip?",
  "4,8 km/h": "4.8 km/h",
  "24 km w 5 godzin. Pod górę szła dłużej, więc średnia jest bliżej czwórki.":
    "24 km in 5 hours. She spent longer going up, so the average is closer to four.",
  "5 km/h": "5 km/h",
  "To środek między 4 a 6. Ale czy w obu tempach szła równie długo?":
    "That’s halfway between 4 and 6. But did she walk for just as long at both speeds?",
  "10 km/h": "10 km/h",
  "Szybciej, niż szła w którąkolwiek stronę? Podziel całą drogę przez cały czas.":
    "Faster than she walked in either direction? Divide the whole distance by the whole time.",
};
