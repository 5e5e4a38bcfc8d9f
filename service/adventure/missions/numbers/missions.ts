/*
 * Holds maths quizzes as plain data, with no logic: each mission carries its own id, the grades it
 * suits and three steps, and the list climbs from grades 1 and 2 to grades 7 and 8. A step pairs a
 * prompt with options, and an option is the answer text followed by the reply to it. In every step
 * the first option is the correct one, and nothing else in the data marks it, so order carries
 * meaning. Replies to correct answers show the sum, while replies to wrong ones point at the slip
 * and leave the child to work the result out.
 */
import type { WrittenMission } from "../Mission";

/**
 * Wrong answers come from a specific mistake, so a number changed in a prompt must be carried
 * through every option and reply. In the train mission, 9:80 is 45 + 35 without carrying the hour,
 * 18 is 26 − 8 with one carriage filled, and 14 zł is 20 − 6. The carriages also need rounding up:
 * 26 : 8 gives 3 with 2 left over, hence 4. The number of options may vary, as the plank step has
 * four. The readonly type stops callers adding or reordering missions through this name, but it is
 * a compile-time check only.
 */
export const numberMissions: readonly WrittenMission[] = [
  {
    id: "numbers-tracks",
    grades: [1, 2],
    title: "Ślady na śniegu",
    skill: "Dodawanie i odejmowanie",
    description: "Kto tędy biegł i kto siedzi w norce?",
    minutes: 3,
    steps: [
      {
        prompt: "Jeden skok zająca to 4 ślady na śniegu. Zając skoczył 3 razy. Ile jest śladów?",
        options: [
          ["12", "4 + 4 + 4 = 12. Zając nie liczył, bo uciekał przed śnieżką."],
          ["7", "To 4 i 3 razem. Ale już jeden skok zostawia 4 ślady. Narysuj skoki po kolei."],
          ["16", "Blisko! Sprawdź na palcach, ile razy zając skoczył."],
        ],
      },
      {
        prompt: "Do pustej norki weszło 9 myszy. Potem 5 wyszło na sanki. Ile myszy jest w norce?",
        options: [
          ["4", "9 − 5 = 4. Cztery myszy grzeją łapki i pilnują herbaty."],
          ["14", "Tyle by ich było, gdyby 5 następnych weszło. A one wyszły."],
          ["5", "Te myszy już zjeżdżają z górki. Policz te, które zostały."],
        ],
      },
      {
        prompt: "Pod świerkiem stoją 3 zwierzęta. Razem mają 8 nóg. Kto to?",
        options: [
          ["2 wrony i 1 zając", "2 + 2 + 4 = 8. Nogi się zgadzają i zwierzęta też!"],
          ["1 wrona i 2 zające", "Policz nogi: 2, potem 4 i jeszcze raz 4. Ile wyszło?"],
          ["2 zające", "Nóg jest 8, brawo! A ile miało być zwierząt?"],
        ],
      },
    ],
  },
  {
    id: "numbers-pantry",
    grades: [1, 2, 3],
    title: "Spiżarnia wiewiórki",
    skill: "Liczenie zapasów",
    description: "Orzechy, szyszki i ktoś, kto podjada.",
    minutes: 3,
    steps: [
      {
        prompt: "Wiewiórka miała 15 orzechów. Sójka podkradła 6. Ile zostało?",
        options: [
          ["9", "15 − 5 = 10, a potem jeszcze jeden mniej. Sójka udaje, że to nie ona."],
          ["11", "Odejmij najpierw 5, żeby było okrągło. Ile jeszcze trzeba zabrać?"],
          ["21", "Sójka zabrała, a nie przyniosła. Będzie więcej czy mniej?"],
        ],
      },
      {
        prompt: "Na półce leżą stosiki: 2 szyszki, 4 szyszki, 6 szyszek. Ile będzie w następnym?",
        options: [
          ["8", "W każdym stosiku o dwie więcej. Wiewiórka lubi porządek."],
          ["7", "To tylko o jedną więcej. O ile rosły stosiki wcześniej?"],
          ["10", "Jeden stosik uciekł Ci po drodze. O ile szyszek rosną te na półce?"],
        ],
      },
      {
        prompt: "12 orzechów ma trafić do 3 dziupli, po równo. Ile do każdej?",
        options: [
          ["4", "4 + 4 + 4 = 12. Nikt się nie kłóci, słychać tylko chrupanie."],
          ["3", "Tyle jest dziupli. Rozdawaj po jednym orzechu, aż się skończą."],
          ["9", "W pierwszej 9, w drugiej 3, a w trzeciej pusto! Włóż najpierw po 2 do każdej."],
        ],
      },
    ],
  },
  {
    id: "numbers-market",
    grades: [1, 2, 3],
    title: "Jeż otwiera stragan",
    skill: "Pieniądze",
    description: "Jeż sprzedaje jabłka i nie lubi wydawać reszty.",
    minutes: 3,
    steps: [
      {
        prompt: "Jabłko kosztuje 2 zł. Borsuk kupuje 4 jabłka. Ile zapłaci?",
        options: [
          ["8 zł", "2 + 2 + 2 + 2 = 8. Borsuk płaci i od razu gryzie."],
          ["6 zł", "Policz jabłka jeszcze raz. Jedno schowało się za jeżem."],
          ["4 zł", "Tyle jest jabłek. A ile kosztuje każde z nich?"],
        ],
      },
      {
        prompt: "Słoik dżemu kosztuje 7 zł. Lis daje 10 zł. Ile reszty dostanie?",
        options: [
          ["3 zł", "Od 7 do 10 brakuje 3. Jeż wzdycha i szuka monet między kolcami."],
          ["17 zł", "Lis miałby więcej niż na początku! Zapłacił za dżem, więc ile mu zostało?"],
          ["7 zł", "Tyle kosztuje dżem. Ile brakuje od 7 do 10?"],
        ],
      },
      {
        prompt: "Sowa ma 3 monety: złotówki i dwuzłotówki. Razem to 5 zł. Jakie to monety?",
        options: [
          ["2 zł, 2 zł, 1 zł", "2 + 2 + 1 = 5. Sowa liczyła to całą noc."],
          ["1 zł, 1 zł, 2 zł", "Dodaj je po kolei. Ile jeszcze brakuje do 5?"],
          ["2 zł, 2 zł, 2 zł", "To już za dużo, a sowa nie daje napiwków. Zamień jedną monetę."],
        ],
      },
    ],
  },
  {
    id: "numbers-train",
    grades: [3, 4],
    title: "Kolejka o 9:45",
    skill: "Czas i dzielenie",
    description: "Dziki jadą na wycieczkę. Policz, czy wszystkie się zmieszczą.",
    minutes: 4,
    steps: [
      {
        prompt: "Leśna kolejka rusza o 9:45 i jedzie 35 minut. O której będzie na Polanie Dzików?",
        options: [
          ["10:20", "15 minut do dziesiątej i jeszcze 20. Dziki stoją już na peronie."],
          ["9:80", "Takiej godziny nie pokaże żaden zegar. Co jest minutę po 9:59?"],
          ["10:35", "To 35 minut po dziesiątej. A kolejka ruszyła trochę wcześniej."],
        ],
      },
      {
        prompt:
          "Czeka 26 dzików, a do wagonu wchodzi 8. Ile wagonów potrzeba, żeby jechały wszystkie?",
        options: [
          ["4", "W trzech są 24 miejsca. Dwa ostatnie dziki mają czwarty wagon tylko dla siebie."],
          ["3", "Policz miejsca w trzech wagonach. Czy na peronie nikt nie tupie ze złości?"],
          ["18", "Tyle dzików zostanie, gdy zapełni się pierwszy wagon. Zapełniaj następne."],
        ],
      },
      {
        prompt:
          "Bilet kosztuje 6 zł, a rodzinny dla czterech 20 zł. Ile zaoszczędzą na nim dwa dziki z dwoma warchlakami?",
        options: [
          ["4 zł", "Cztery osobne bilety to 24 zł, a 24 − 20 = 4. Starczy na worek żołędzi."],
          ["14 zł", "To różnica między biletem rodzinnym a jednym zwykłym. Kto jeszcze jedzie?"],
          ["24 zł", "Tyle zapłaciłyby za osobne bilety. Porównaj to z ceną rodzinnego."],
        ],
      },
    ],
  },
  {
    id: "numbers-treehouse",
    grades: [5, 6],
    title: "Domek na drzewie",
    skill: "Ułamki i pola",
    description: "Deski, farba i Borys, który chce wszystko większe.",
    minutes: 5,
    steps: [
      {
        prompt: "Kalina tnie deskę o długości 2,4 m na półki po 0,6 m. Ile półek wyjdzie?",
        options: [
          ["4", "2,4 : 0,6 to tyle samo, co 24 : 6. Cztery półki i ani kawałka na opał."],
          ["0,4", "Z długiej deski nie wyszłaby nawet jedna półka? Zamień metry na centymetry."],
          ["3", "Ułóż te półki jedną za drugą i sprawdź, ile deski jeszcze zostało."],
          ["40", "Na tyle półek trzeba deski długiej jak wieloryb. Gdzie uciekł przecinek?"],
        ],
      },
      {
        prompt:
          "Na jedną ścianę domku schodzi ¾ puszki farby, a ściany są cztery. Ile puszek kupi Borys?",
        options: [
          ["3", "4 · ¾ = 3. Trzy puszki do dna i jeden zielony Borys."],
          ["4", "Po każdej ścianie na dnie puszki coś zostaje. Czy trzeba to wyrzucać?"],
          ["4¾", "To ściany dodane do farby. A każda ściana potrzebuje swojej porcji."],
        ],
      },
      {
        prompt:
          "Podłoga ma 2 m na 3 m. „Niech będzie dwa razy dłuższa i dwa razy szersza!” — woła Borys. Ile razy więcej desek trzeba kupić?",
        options: [
          [
            "4 razy",
            "6 m² zamienia się w 24 m². Borys patrzy na rachunek i odkrywa, że lubi małe domki.",
          ],
          [
            "2 razy",
            "Tyle wystarczy, gdy podłoga rośnie w jedną stronę. Narysuj obie na kratkach.",
          ],
          ["6 razy", "6 m² to pole małej podłogi. Porównaj je z polem tej dużej."],
        ],
      },
    ],
  },
  {
    id: "numbers-shortcuts",
    grades: [7, 8],
    title: "Przeczucie zbłądziło w lesie",
    skill: "Procenty, droga, prędkość",
    description: "Trzy pytania, w których pierwsza myśl prowadzi w krzaki.",
    minutes: 6,
    steps: [
      {
        prompt:
          "Plecak za 200 zł podrożał o 20%, a potem staniał o 20%. Ile teraz zapłaci za niego Lila?",
        options: [
          [
            "192 zł",
            "Podrożał do 240 zł, a 20% z 240 zł to 48 zł. Obniżkę liczono od większej kwoty.",
          ],
          ["200 zł", "Tak mówi przeczucie. Sprawdź, od jakiej ceny liczono obniżkę."],
          ["208 zł", "Policz w złotych osobno podwyżkę i osobno obniżkę. Która jest większa?"],
        ],
      },
      {
        prompt:
          "Ścieżka prowadzi 60 m na północ, a potem 80 m na wschód. O ile krócej byłoby iść prosto na ukos przez łąkę?",
        options: [
          [
            "O 40 m",
            "Na ukos jest 100 m, bo 60² + 80² = 100², a ścieżką 140 m. Za to na łące stoi byk.",
          ],
          [
            "O 20 m",
            "To różnica między odcinkami ścieżki. Narysuj trójkąt i poszukaj trzeciego boku.",
          ],
          ["O 100 m", "Coś tu ma 100 m, ale nie różnica. Porównaj całą ścieżkę z drogą na ukos."],
        ],
      },
      {
        prompt:
          "Na szczyt jest 12 km. Lila wchodzi z prędkością 4 km/h i wraca tą samą drogą z prędkością 6 km/h. Jaka jest jej średnia prędkość na całej trasie?",
        options: [
          ["4,8 km/h", "24 km w 5 godzin. Pod górę szła dłużej, więc średnia jest bliżej czwórki."],
          ["5 km/h", "To środek między 4 a 6. Ale czy w obu tempach szła równie długo?"],
          [
            "10 km/h",
            "Szybciej, niż szła w którąkolwiek stronę? Podziel całą drogę przez cały czas.",
          ],
        ],
      },
    ],
  },
];
