/*
 * Holds six short story quizzes in Polish, running from following orders literally, through
 * checking a talking speaker and training an image recogniser, to loops, halving searches and
 * cause versus coincidence. Every mission carries its grades, a title, a skill, a description,
 * minutes and three steps, and every step pairs a prompt with its possible answers. The steps of a
 * mission are best read in order, because later ones lean on earlier ones: the black cat refused
 * in the first cat step is recognised at last in the third. It is plain data with no logic, and
 * the type-only import leaves nothing to load at run time.
 */
import type { WrittenMission } from "../Mission";

/**
 * Each option is a pair of answer and reply, and the fitting answer always stands first; no other
 * field marks it, so reordering options changes their meaning. Replies contain worked numbers that
 * must change with their prompts. The watering can goes 0, 3, 6, 9, 12: 9 is still below 10, so
 * one more pour happens. Half a glass every hour makes 24 × 0.5 = 12 glasses a day. Halving 1000
 * titles leaves at most 1 after nine checks, so the tenth finds it; 1023 titles would still need
 * ten, but 1024 would need eleven.
 */
export const aiMissions: readonly WrittenMission[] = [
  {
    id: "ai-robot",
    grades: [1, 2],
    title: "Robot Bip wychodzi z domu",
    skill: "Polecenia po kolei",
    description: "Bip robi dokładnie to, co usłyszy. Ani trochę więcej.",
    minutes: 3,
    steps: [
      {
        prompt: "Robot Bip słyszy: „Załóż buty. Załóż skarpetki”. Jak teraz wygląda?",
        options: [
          [
            "Ma skarpetki na butach",
            "Bip robi wszystko po kolei. Kto wydaje polecenia, dba o kolejność.",
          ],
          ["Ma buty na skarpetkach", "Tak ubierasz się Ty. A co Bip usłyszał najpierw?"],
          ["Stoi boso", "Bip nie zapomniał o niczym. Przeczytaj polecenia jeszcze raz."],
        ],
      },
      {
        prompt:
          "Bip stoi przodem do drzwi. Kwiatek jest po jego prawej stronie. Jak do niego dojdzie?",
        options: [
          ["Obrót w prawo, 2 kroki", "Kwiatek dostaje wodę, a drzwi nie dostają guza."],
          ["2 kroki, obrót w prawo", "Bum! To były drzwi. Od czego Bip powinien zacząć?"],
          [
            "Obrót w lewo, 2 kroki",
            "Bip mówi „dzień dobry” szafie. Pokaż ręką, gdzie jest kwiatek.",
          ],
        ],
      },
      {
        prompt: "Bip ma klasnąć 5 razy. Co mu powiesz?",
        options: [
          [
            "„Powtórz 5 razy: klaśnij!”",
            "Klap, klap, klap, klap, klap! Krótko i dokładnie, tak lubią roboty.",
          ],
          ["„Klaskaj!”", "Bip klaszcze, klaszcze i klaszcze… Skąd ma wiedzieć, kiedy przestać?"],
          ["„Klaśnij!”", "Klap. I cisza. Bip zrobił dokładnie to, co usłyszał."],
        ],
      },
    ],
  },
  {
    id: "ai-sandwich",
    grades: [1, 2, 3],
    title: "Bip robi kanapkę",
    skill: "Dokładne polecenia",
    description: "Bip nie wie, czym jest kanapka. Ty wiesz.",
    minutes: 3,
    steps: [
      {
        prompt: "Ser leży w papierku. Bip słyszy: „Połóż ser na chleb”. Co zrobi?",
        options: [
          [
            "Położy go razem z papierkiem",
            "Chrup, szeleści! O papierku nikt Bipowi nie powiedział.",
          ],
          ["Odwinie ser z papierka", "Tak robi ktoś, kto już jadł kanapki. A co usłyszał Bip?"],
          ["Zje ser", "Bip nie ma buzi. Ma za to polecenie. Jak ono brzmiało?"],
        ],
      },
      {
        prompt: "Teraz powiesz mu wszystko po kolei. Od czego Bip ma zacząć?",
        options: [
          ["„Weź kromkę”", "Dobry początek! Reszta ma się teraz na czym położyć."],
          ["„Połóż pomidora na serze”", "Plask, prosto na stół! Co leży na samym dole kanapki?"],
          ["„Podaj kanapkę”", "Bip uprzejmie podaje pusty talerz. Co trzeba zrobić wcześniej?"],
        ],
      },
      {
        prompt: "Kanapka spadła na podłogę. Bip stoi i czeka. Dlaczego jej nie podnosi?",
        options: [
          ["Nikt mu nie kazał", "Robot sam się nie domyśla. Ty myślisz, a on pomaga."],
          ["Obraził się na kanapkę", "Roboty się nie obrażają. Na co czekają, zanim coś zrobią?"],
          ["Lubi bałagan", "Bip nie lubi bałaganu ani porządku. Na co więc czeka?"],
        ],
      },
    ],
  },
  {
    id: "ai-speaker",
    grades: [1, 2, 3],
    title: "Głośnik Gucio zgaduje",
    skill: "Sprawdzanie odpowiedzi",
    description: "Gucio odpowiada na wszystko. Nawet gdy nie wie.",
    minutes: 3,
    steps: [
      {
        prompt: "Głośnik Gucio mówi bardzo pewnie: „Krowy śpią na drzewach”. Co zrobisz?",
        options: [
          [
            "Sprawdzę w książce",
            "Krowy śpią na łące albo w oborze. Pewny głos to jeszcze nie prawda.",
          ],
          ["Powiem o tym całej klasie", "Teraz myli się już cała klasa. Co warto zrobić najpierw?"],
          [
            "Poszukam krowy na drzewie",
            "Szukaj, szukaj… Masz czas do zimy? Gdzie szybciej znajdziesz odpowiedź?",
          ],
        ],
      },
      {
        prompt: "Gucio pyta, gdzie mieszkasz. Co robisz?",
        options: [
          [
            "Pytam kogoś dorosłego",
            "Adres to sprawa całej rodziny. Gucio poradzi sobie bez niego.",
          ],
          [
            "Podaję ulicę i numer domu",
            "Stop! Nie wiesz, kto tego jeszcze słucha. Z kim warto porozmawiać?",
          ],
          ["Mówię tylko, jaka to ulica", "To też kawałek adresu. Kto pomoże Ci zdecydować?"],
        ],
      },
      {
        prompt: "Gucio ułożył wierszyk o psie Leny. Pies jest w nim zielony. Skąd ten błąd?",
        options: [
          [
            "Gucio go nie widział",
            "Gucio dobiera słowa, które do siebie pasują. Psa zna Lena, a nie on.",
          ],
          [
            "Pies zzieleniał w nocy",
            "Rano był brązowy jak zawsze i merdał ogonem. Kto pisał o nim, choć go nie zna?",
          ],
          ["Gucio chciał Ci dokuczyć", "Głośnik nikomu nie dokucza. Skąd miał znać kolor psa?"],
        ],
      },
    ],
  },
  {
    id: "ai-cats",
    grades: [3, 4],
    title: "Czy każdy kot jest rudy?",
    skill: "Jak uczy się AI",
    description: "Lusia uczy komputer rozpoznawać koty. Kot nie jest zachwycony.",
    minutes: 4,
    steps: [
      {
        prompt:
          "Lusia pokazała komputerowi sto zdjęć rudych kotów. Teraz patrzy on na jej czarnego kota i mówi: „To nie kot”. Co pomoże?",
        options: [
          [
            "Koty w różnych kolorach",
            "AI zna tylko to, co jej pokazano. Widziała same rude, więc uznała, że takie są wszystkie.",
          ],
          [
            "Jeszcze sto rudych kotów",
            "Teraz jest dwa razy pewniejszy, że koty są rude. Czego jeszcze nie widział?",
          ],
          ["Głośne „miau”", "Komputer patrzy na zdjęcia i nie ma uszu. Za to kot się obraził."],
        ],
      },
      {
        prompt: "Teraz komputer woła „Kot!” na widok puchatej czapki. Jakie zdjęcia mu dołożyć?",
        options: [
          [
            "Czapki i lisy podpisane „nie kot”",
            "Żeby poznać kota, trzeba zobaczyć też nie-koty. Komputer zaczyna szukać wąsów.",
          ],
          ["Kota w czapce", "Uroczy! Ale komputer dalej nie wie, czym jest czapka bez kota."],
          [
            "Tę samą czapkę, ale podpisaną „kot”",
            "Wtedy komputer będzie mylić się z Twoją pomocą. Co naprawdę jest na zdjęciu?",
          ],
        ],
      },
      {
        prompt: "Skąd Lusia będzie wiedzieć, że komputer naprawdę umie poznać kota?",
        options: [
          [
            "Da mu zdjęcia, których nie widział",
            "Nowe koty, nowe czapki i dobre odpowiedzi. Czarny kot nareszcie jest kotem.",
          ],
          ["Zapyta go, czy umie", "„Umiem!” — mówi komputer. O czapce też był pewien."],
          [
            "Pokaże mu jeszcze raz te same zdjęcia",
            "Te mógł po prostu zapamiętać. Jak sprawdzić, czy coś zrozumiał?",
          ],
        ],
      },
    ],
  },
  {
    id: "ai-cactus",
    grades: [5, 6],
    title: "Kaktus woła o ratunek",
    skill: "Programowanie",
    description: "Automat miał podlewać kaktusa. Kaktus uczy się pływać.",
    minutes: 4,
    steps: [
      {
        prompt:
          "Automat podlewa kaktusa. Co godzinę robi to samo: „Wlej szklankę wody”. Na co zamienisz to polecenie?",
        options: [
          [
            "„Jeżeli ziemia jest sucha, wlej szklankę”",
            "Program najpierw pyta, a dopiero potem leje. Kaktus wraca na brzeg.",
          ],
          [
            "„Jeżeli ziemia jest mokra, wlej szklankę”",
            "Wtedy pada tylko tam, gdzie już chlupie. Przeczytaj warunek oczami kaktusa.",
          ],
          [
            "„Wlej pół szklanki”",
            "Za dobę to nadal 12 szklanek. Kaktus woli, gdy ktoś najpierw sprawdzi ziemię.",
          ],
        ],
      },
      {
        prompt:
          "Konewka jest pusta. Program: „Dopóki jest w niej mniej niż 10 szklanek, dolej 3 szklanki”. Ile będzie w niej na końcu?",
        options: [
          [
            "12",
            "3, 6, 9, 12. Przy dziewięciu warunek jeszcze działał, więc program dolał ostatni raz.",
          ],
          ["3", "Po pierwszej dolewce program wraca do warunku. Co wtedy sprawdza?"],
          ["9", "9 to wciąż mniej niż 10. Co robi wtedy program?"],
          ["10", "Dolewaj po trzy i licz na głos. Czy trafisz dokładnie w 10?"],
        ],
      },
      {
        prompt: "Czujnik wypadł z doniczki i w kółko powtarza „Sucho!”. Co uratuje kaktusa?",
        options: [
          [
            "„Podlewaj najwyżej raz na dwa tygodnie”",
            "Czujniki się psują, więc dobry program ma granicę. Kaktus chce Cię uściskać, uważaj.",
          ],
          [
            "„Podlewaj, dopóki czujnik nie zamilknie”",
            "Leży na dywanie i nie zamilknie nigdy. Kaktus prosi o koło ratunkowe.",
          ],
          [
            "„Sprawdzaj czujnik co minutę”",
            "Zepsuty czujnik będzie się mylić co minutę. Pomyśl o zasadzie, która działa bez niego.",
          ],
        ],
      },
    ],
  },
  {
    id: "ai-penguins",
    grades: [7, 8],
    title: "Wszędzie pingwiny",
    skill: "Algorytmy",
    description: "Nadia zasnęła przy jednym filmie. Serwis wyciągnął wnioski.",
    minutes: 5,
    steps: [
      {
        prompt:
          "Film o pingwinach grał całą noc, a Nadia spała. Rano serwis poleca jej same pingwiny. Na czym oparł się algorytm?",
        options: [
          [
            "Na czasie odtwarzania",
            "Osiem godzin pingwinów wygląda jak wielka miłość. Algorytm nie widzi, że ktoś śpi.",
          ],
          [
            "Na tym, co Nadia lubi",
            "Do głowy Nadii nie zajrzy. Jakie ślady zostawiła w nocy na koncie?",
          ],
          [
            "Na jakości filmu",
            "Pingwiny były nieostre. Poszukaj czegoś, co serwis zmierzył na koncie Nadii.",
          ],
        ],
      },
      {
        prompt:
          "Nadia szuka filmu wśród 1000 tytułów ułożonych alfabetycznie. Sprawdza środkowy, odrzuca połowę bez filmu i tak w kółko. Ile sprawdzeń czeka ją w najgorszym razie?",
        options: [
          ["10", "Zostaje 500, 250, 125, 62, 31, 15, 7, 3 i 1. Dziesiąte sprawdzenie musi trafić."],
          ["500", "To połowa listy. Ale druga połowa odpadła już po pierwszym sprawdzeniu."],
          ["100", "Dziel 1000 na pół, aż zostanie jeden tytuł. Zapisuj, który to raz."],
        ],
      },
      {
        prompt:
          "Kto ogląda pingwiny, kupuje więcej czapek. Serwis uznał więc, że pingwiny budzą ochotę na czapki. Gdzie jest błąd?",
        options: [
          [
            "We wniosku o przyczynie",
            "Jedno i drugie może brać się z zimy. Dane mówią, co idzie w parze, ale nie mówią dlaczego.",
          ],
          ["W danych o czapkach", "Liczby się zgadzają. Przyjrzyj się słowu „więc”."],
          [
            "W liczbie pingwinów",
            "Milion pingwinów więcej i wniosek będzie tak samo kulawy. Czy jedno na pewno wynika z drugiego?",
          ],
        ],
      },
    ],
  },
];
