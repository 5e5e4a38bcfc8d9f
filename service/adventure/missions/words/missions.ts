/*
 * Supplies the Polish word missions as plain data, running from letters and syllables for the
 * youngest grades to sentence structure for grades 7 and 8. A mission leads through its steps in
 * order, and a step pairs a prompt with answers, each carrying the reply that belongs to it. Later
 * steps can lean on earlier ones: the bees at Bear's door make sense only once the honey pages
 * have been sorted. The Polish strings double as lookup keys in the english table, so wording
 * changed here has to be changed there as well. The import is type-only and leaves nothing behind
 * at run time.
 */
import type { WrittenMission } from "../Mission";

/**
 * Each option is a pair: the answer first, then its reply. Nothing in the data flags the right
 * answer; it is the first pair in each step, so reordering options would lose that information.
 * For the three-syllable bridge, "krokodyl" (kro-ko-dyl, 3) comes first, then "kot" (1) and
 * "hipopotam" (4). Replies to the other answers give a hint or a question and don't name the
 * solution, which new ones should keep up. Grades are listed one by one, so [1, 2, 3] means three
 * grades, and ranges may overlap between missions. The readonly array is a compile-time guard, not
 * a frozen object.
 */
export const wordMissions: readonly WrittenMission[] = [
  {
    id: "words-tower",
    grades: [1, 2],
    title: "Wiatr porwał litery",
    skill: "Litery i sylaby",
    description: "Zamek ma dziury w napisach. Pomóż go naprawić.",
    minutes: 3,
    steps: [
      {
        prompt:
          "Na wieży zostało „_OWA”. Mieszka tam ptak, który nie śpi w nocy. Jaka litera zginęła?",
        options: [
          ["S", "SOWA! Już się bała, że zostanie krową."],
          ["K", "KOWA? Takiego ptaka nikt tu nie widział. Kto w nocy pohukuje?"],
          ["M", "MOWA to prawdziwe słowo. Ale nie ma skrzydeł."],
        ],
      },
      {
        prompt: "Most uniesie tylko słowo z trzema sylabami. Kto przejdzie?",
        options: [
          ["krokodyl", "Kro-ko-dyl, trzy klaśnięcia. Teraz to most trochę się boi."],
          ["kot", "Klaśnij: kot. Ile było klaśnięć?"],
          ["hipopotam", "Hi-po-po-tam… Most trzeszczy! Poszukaj krótszego słowa."],
        ],
      },
      {
        prompt: "Do zamku wchodzi się tak, jak idą litery w alfabecie. Ada już weszła. Kto teraz?",
        options: [
          ["Bartek", "Po A jest B. Bartek kłania się i wpada prosto w tort."],
          ["Celina", "C puka już do bramy. Ale ktoś stoi przed nią."],
          ["Darek", "Zaśpiewaj alfabet od początku. Ile liter jest między A i D?"],
        ],
      },
    ],
  },
  {
    id: "words-owl",
    grades: [1, 2, 3],
    title: "List od sowy",
    skill: "Uważne czytanie",
    description: "Sowa pisze krótko. Trzeba czytać do końca.",
    minutes: 3,
    steps: [
      {
        prompt: "Sowa pisze: „Przyjdź, gdy zgaśnie słońce”. Kiedy masz przyjść?",
        options: [
          ["Wieczorem", "Sowa właśnie wstaje i je śniadanie. Dla Ciebie jest kolacja."],
          ["W południe", "Słońce świeci wtedy najmocniej. A co robi, zanim będzie ciemno?"],
          ["Zaraz po śniadaniu", "Po Twoim śniadaniu sowa dopiero zasypia. Kiedy gaśnie słońce?"],
        ],
      },
      {
        prompt: "W liście jest też: „Weź coś na deszcz, ale nie parasol”. Co weźmiesz?",
        options: [
          ["Kalosze", "Chlup, chlup! Sowa też takie chce, tylko mniejsze."],
          ["Największy parasol", "Przeczytaj to zdanie do samego końca. Co stoi po słowie „ale”?"],
          ["Okulary słoneczne", "Widać przez nie same krople. Co ochroni Cię w kałuży?"],
        ],
      },
      {
        prompt: "Na końcu stoi: „Jeż śpi pod schodami. Nie budź go!”. Jak wchodzisz?",
        options: [
          ["Na paluszkach", "Jeż chrapie dalej. Sowa mruga do Ciebie jednym okiem."],
          ["Ze śpiewem", "Ładna piosenka! Jeż otworzył jedno oko. O co prosiła sowa?"],
          ["Skaczę po schodach", "Bum, bum, bum! Kto śpi tuż pod Twoimi butami?"],
        ],
      },
    ],
  },
  {
    id: "words-story",
    grades: [1, 2, 3],
    title: "Bajka się rozsypała",
    skill: "Kolejność w bajce",
    description: "Kartki leżą na podłodze. Ułóż je po kolei.",
    minutes: 3,
    steps: [
      {
        prompt:
          "Trzy kartki: „Miś zjadł miód”, „Miś znalazł miód”, „Najedzony miś śpi”. Co było najpierw?",
        options: [
          ["Miś znalazł miód", "Żeby coś zjeść, trzeba to mieć. Miś kiwa głową i oblizuje łapę."],
          ["Miś zjadł miód", "A skąd go wziął? Jedna kartka musi leżeć wcześniej."],
          ["Najedzony miś śpi", "Skąd ma taki pełny brzuch? Coś musiało się stać wcześniej."],
        ],
      },
      {
        prompt: "Miś śpi, a do drzwi pukają pszczoły. Jaki tytuł pasuje do tej bajki?",
        options: [
          ["„Czyj to był miód?”", "Pszczoły też o to pytają. Miś udaje, że chrapie."],
          ["„Miś leci na Księżyc”", "W tej bajce latają tylko pszczoły. Co miś znalazł i zjadł?"],
          ["„Jak upiec chleb”", "Pachnie smacznie, ale nikt tu nie piecze. O czym są kartki?"],
        ],
      },
      {
        prompt: "Pszczoły wołają: „Oddaj chociaż słoik!”. Jak się czują?",
        options: [
          ["Są złe", "Ten wykrzyknik aż bzyczy. Miś myje słoik i dokłada kwiatek."],
          ["Są senne", "Kto jest senny, ten szepcze. Przeczytaj to głośno, tak jak one."],
          ["Są bardzo wesołe", "Ktoś zjadł im cały miód. Czy to powód do śmiechu?"],
        ],
      },
    ],
  },
  {
    id: "words-dragon",
    grades: [3, 4],
    title: "Smok zaprasza na obiad",
    skill: "Przecinek i pisownia",
    description: "Miało być miło, a rycerze uciekli. Wszystko przez jeden znak.",
    minutes: 4,
    steps: [
      {
        prompt:
          "Smok wywiesił kartkę „Jedzmy dzieci!”. Rycerze uciekli, a on tylko wołał dzieci na zupę. Czego zabrakło?",
        options: [
          [
            "Przecinka po „jedzmy”",
            "„Jedzmy, dzieci!” brzmi od razu smaczniej. Osobę, do której mówisz, oddziela przecinek.",
          ],
          [
            "Drugiego wykrzyknika",
            "Teraz smok krzyczy to samo, tylko głośniej. Przeczytaj to tak, żeby nikt się nie bał.",
          ],
          ["Słowa „smacznego”", "„Jedzmy dzieci, smacznego!”? Rycerze właśnie przeskoczyli fosę."],
        ],
      },
      {
        prompt:
          "Smok chce zaprosić wszystkich mieszkańców, ale napisał: „Niech przyjdzie cały lód!”. Które słowo powinno tam być?",
        options: [
          ["lud", "Lud to ludzie. Lód ma ó, bo w słowie „lody” zamienia się ono w o."],
          ["lód", "Wtedy przyjdą kostki z zamrażarki i roztopią się przy zupie."],
          ["lut", "Lutem łączy się kable. Kto ma przyjść na obiad: kable czy ludzie?"],
        ],
      },
      {
        prompt: "Po obiedzie smok zaprasza na kąpiel „w ciepłym mo…u”. Co wpisać w miejsce kropek?",
        options: [
          [
            "rz",
            "Morze, bo morski: rz wymienia się na r. Ciepłe jest od chwili, gdy smok w nim kichnął.",
          ],
          [
            "ż",
            "„Może” znaczy „chyba”. Trudno się wykąpać w „chyba”. Poszukaj słowa z tej samej rodziny.",
          ],
          ["sz", "Przeczytaj na głos: „w moszu”. Smok też się zdziwił."],
        ],
      },
    ],
  },
  {
    id: "words-chef",
    grades: [4, 5],
    title: "Podstępne słówka",
    skill: "Język angielski",
    description: "Brzmią jak polskie, a znaczą coś innego. Hela już się nabrała.",
    minutes: 4,
    steps: [
      {
        prompt: "Tim z Yorku pisze do Heli: „My mum is a chef”. Czym zajmuje się mama Tima?",
        options: [
          [
            "Gotuje w restauracji",
            "„Chef” to kucharz, szef kuchni. Szef w biurze to po angielsku „boss”.",
          ],
          ["Kieruje biurem", "Tak brzmi to po polsku. Ale podobne słowa lubią zmieniać znaczenie."],
          ["Uczy w szkole", "Nauczycielka to „teacher”. Kto nosi w pracy wysoką białą czapkę?"],
        ],
      },
      {
        prompt:
          "„My sister will wear a dress” — pisze Tim przed urodzinami. W czym przyjdzie jego siostra?",
        options: [
          ["W sukience", "„Dress” to sukienka. Hela odkłada dres i biegnie do szafy."],
          ["W dresie", "Hela też tak pomyślała. Ale dres to „tracksuit”."],
          ["W zbroi", "To byłyby urodziny! Niestety zbroja to „armour”."],
        ],
      },
      {
        prompt:
          "„Would you like some pasta?” — pyta mama Tima. Hela jest głodna jak wilk. Co powie?",
        options: [
          [
            "„Yes, please!”",
            "Tak po angielsku uprzejmie się zgadzasz. A „pasta” to makaron, nie pasta do zębów.",
          ],
          ["„Here you are!”", "To mówi ten, kto podaje talerz. A Hela chce go dostać."],
          ["„No, thanks!”", "Po tych słowach talerz odjeżdża na drugi koniec stołu."],
        ],
      },
    ],
  },
  {
    id: "words-bottle",
    grades: [5, 6],
    title: "List w butelce",
    skill: "Czytanie między wierszami",
    description: "Morze wyrzuciło list. Kto go napisał i co się tam działo?",
    minutes: 5,
    steps: [
      {
        prompt:
          "W butelce jest list: „Trzeci dzień bez wiatru. Żagle wiszą jak pranie, a na obiad znów śledzie”. Co się dzieje?",
        options: [
          [
            "Autor listu utknął na morzu",
            "Bez wiatru żaglowiec nie popłynie. List nie mówi tego wprost, a jednak wszystko na to wskazuje.",
          ],
          ["Na statku trwa wielkie pranie", "„Jak pranie” to porównanie. Co naprawdę wisi?"],
          [
            "Statek walczy ze sztormem",
            "Sztorm zaczyna się od czegoś, czego tu od trzech dni nie ma.",
          ],
        ],
      },
      {
        prompt:
          "Dalej w liście czytasz: „Bosman kłóci się z kucharzem, a papuga dolewa oliwy do ognia”. Co robi papuga?",
        options: [
          [
            "Podsyca kłótnię",
            "Powtarza każde „sam jesteś śledź!” dwa razy głośniej. To frazeologizm: nikt niczego nie podpala.",
          ],
          [
            "Pomaga smażyć śledzie",
            "Śledzi mają tu już dość. Pomyśl, co dzieje się z ogniem, gdy doleje się oliwy.",
          ],
          ["Gasi pożar", "Oliwą? Wtedy płonąłby już cały statek. Czy na pewno coś się pali?"],
        ],
      },
      {
        prompt:
          "Woda rozmyła podpis: „Czekałam na wiatr i policzyłam wszystkie gwiazdy. Kapitan B…”. Co wiesz o kapitanie?",
        options: [
          [
            "Jest kobietą",
            "„Czekałam”, „policzyłam”: w czasie przeszłym czasownik pokazuje rodzaj. Ahoj, pani kapitan!",
          ],
          ["Ma na imię Bartosz", "B pasuje do wielu imion. Więcej zdradzają końcówki czasowników."],
          ["Boi się ciemności", "Kto liczy gwiazdy, raczej lubi noc. Przyjrzyj się czasownikom."],
        ],
      },
    ],
  },
  {
    id: "words-newsroom",
    grades: [7, 8],
    title: "Dzwonek wszedł do klasy",
    skill: "Jasne zdania",
    description: "Gazetka idzie do druku, a zdania robią, co chcą.",
    minutes: 5,
    steps: [
      {
        prompt:
          "„Wchodząc do klasy, zadzwonił dzwonek” — pisze gazetka. Kto według tego zdania wszedł do klasy?",
        options: [
          [
            "Dzwonek",
            "„Wchodząc” i „zadzwonił” mają tego samego wykonawcę. Dzwonek maszeruje więc między ławkami.",
          ],
          ["Autor tekstu", "Tak miało być. Ale co w tym zdaniu jest podmiotem?"],
          ["Cała klasa", "Klasa to tutaj miejsce. Zapytaj, kto lub co zadzwoniło."],
        ],
      },
      {
        prompt: "Redakcja poprawia zdanie o dzwonku. Przy której wersji zostanie on na ścianie?",
        options: [
          [
            "„Gdy weszliśmy do klasy, zadzwonił dzwonek”",
            "Każda część ma własny podmiot: my wchodzimy, dzwonek dzwoni.",
          ],
          ["„Dzwonek zadzwonił, wchodząc do klasy”", "Zmienił się szyk, a dzwonek idzie dalej."],
          [
            "„Wszedłszy do klasy, zadzwonił dzwonek”",
            "Teraz najpierw wszedł, a dopiero potem zadzwonił. Kulturalny, ale wciąż na nogach.",
          ],
        ],
      },
      {
        prompt:
          "Podpis pod zdjęciem: „Dyrektor z psem w okularach”. Okulary miał pies. Który podpis nie zostawia wątpliwości?",
        options: [
          [
            "„Pies w okularach i dyrektor”",
            "Okulary stoją tuż przy psie i do nikogo innego nie pasują. Numer idzie do druku.",
          ],
          ["„W okularach: dyrektor z psem”", "Teraz okulary ma dyrektor, a może nawet obaj."],
          [
            "„Pies z dyrektorem w okularach”",
            "Okulary przeskoczyły na inny nos. Sprawdź, przy kim stoją.",
          ],
        ],
      },
    ],
  },
];
