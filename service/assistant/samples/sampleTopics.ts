import type { Audience, SampleTopic } from "./sampleTopic";

/** The first matching topic is used, so topics with more common words come later. */
export const sampleTopics: readonly SampleTopic[] = [
  {
    id: "whereIsIt",
    words: [
      "gdzie znajd",
      "gdzie sa zadan",
      "gdzie sa ocen",
      "gdzie sa material",
      "znalezc material",
      "znalezc zadan",
      "jak otworz",
      "jak wejsc",
      "where can i find",
      "where do i find",
      "find materials",
    ],
    answers: {
      pupil: [
        "Zadania od nauczycieli są w menu pod „Zadania”, a ćwiczenia na dziś pod „Codzienna nauka”. Gdy czegoś nie widzisz, wpisz pierwsze słowo w wyszukiwarkę na górze.",
      ],
      parent: [
        "Zadania dziecka są w menu pod „Zadania”, a oceny pod „Oceny”. Na ekranie „Start” zobaczysz też, co wymaga Twojej decyzji.",
      ],
      staff: [
        "Gotowe scenariusze i zadania są w menu pod „Pomoc w lekcji”, własne pytania pod „Bank pytań”, a szkice pod „Materiały”. Wyszukiwarka na górze znajdzie je po pierwszym słowie tematu.",
      ],
    },
  },
  {
    id: "strangeMessage",
    words: [
      "falszywa wiadomosc",
      "falszywe wiadomosc",
      "falszywych wiadomosc",
      "dziwna wiadomosc",
      "dostalem wiadomosc",
      "dostalam wiadomosc",
      "podejrzan",
      "sms",
      "oszust",
      "link",
      "fake",
      "scam",
    ],
    answers: {
      pupil: [
        "Dobrze, że pytasz, zanim coś klikniesz. Spójrz na trzy rzeczy: kto to wysłał, czego chce i czy się spieszy. Która z nich wygląda dziwnie?",
        "Nie otwieraj linku i niczego nie podawaj. Zrób zdjęcie ekranu i pokaż je dorosłemu, któremu ufasz. Komu możesz je pokazać jeszcze dziś?",
      ],
      parent: [
        "Usiądźcie razem i poproś dziecko, żeby to ono wytłumaczyło Ci, co w wiadomości jest podejrzane. Zapytaj o nadawcę, o pośpiech i o to, czego wiadomość chce. Umówcie się, że pokazanie Ci takiej wiadomości nigdy nie kończy się zabraniem telefonu.",
      ],
      staff: [
        "Pokaż klasie dwie wiadomości: prawdziwą ze szkoły i zmyśloną „paczkę do dopłaty”. Grupy mają trzy minuty, by znaleźć różnice, i układają z nich własną listę kontrolną. Lista zostaje na drzwiach sali.",
      ],
    },
  },
  {
    id: "testNerves",
    words: [
      "boje sie",
      "sie boje",
      "denerwuj",
      "zestresowan",
      "stresu",
      "trema",
      "treme",
      "nervous",
      "scared",
      "afraid of",
    ],
    answers: {
      pupil: [
        "Przed sprawdzianem wiele osób czuje to samo i wcale nie znaczy to, że nie umiesz. Zrób trzy długie, spokojne wydechy. Co z tego tematu już umiesz, choćby trochę?",
        "Teraz wybierz jedną rzecz, która martwi Cię najbardziej. A jeśli strach nie daje Ci spać albo jeść, powiedz o nim dorosłemu, któremu ufasz. Kogo zapytasz o tę jedną rzecz jeszcze dziś?",
      ],
      parent: [
        "Zamiast „nie ma się czego bać” powiedz: „Widzę, że się denerwujesz. Co martwi Cię najbardziej?”. Potem zróbcie razem jedno zadanie, które na pewno się uda, i na nim dziś skończcie.",
        "Rano przed sprawdzianem nie powtarzajcie już niczego. Wystarczy śniadanie i jedno zdanie: „Cokolwiek dostaniesz, po południu robimy razem coś miłego”.",
      ],
      staff: [
        "Przed sprawdzianem daj klasie trzy minuty, by każdy zapisał na kartce, czego się obawia. Kartek nikt nie zbiera ani nie czyta. Na początku sprawdzianu postaw zadanie, z którym poradzi sobie każdy: pierwszy sukces uspokaja.",
      ],
    },
  },
  {
    id: "multiplication",
    words: ["mnoz", "pomnoz", "multipl", "times table"],
    answers: {
      pupil: [
        "Mnożenie to dodawanie tej samej liczby kilka razy. Wybierz działanie, które Ci nie wychodzi, i narysuj je kropkami: pierwsza liczba to rzędy, druga to kropki w każdym rzędzie. Jak zapiszesz ten rysunek dodawaniem?",
        "Poszukaj łatwiejszego działania tuż obok, na przykład takiego z 2, 5 albo 10. O ile rzędów różni się jego rysunek od Twojego?",
        "Obróć kartkę z kropkami tak, żeby rzędy stały się kolumnami. Co się zmieniło, a co zostało takie samo?",
      ],
      parent: [
        "Ułóżcie na kartce guziki w trzech rzędach po cztery i zapytaj: „Jak policzyć je najszybciej?”. Potem obróćcie ją na stole o ćwierć obrotu. Rzędy są teraz cztery, a guzików tyle samo. Niech dziecko powie, dlaczego.",
        "Na jutro: wybierzcie tylko trzy działania, które się mylą, i przyklejcie je na lodówce. Kto ją otwiera, mówi wynik jednego z nich. Ty też!",
      ],
      staff: [
        "Pomysł na 10 minut: narysuj na tablicy prostokąt o bokach 7 i 8 kratek. Pary dzielą go jedną kreską na dwa łatwiejsze i mówią, dlaczego właśnie tam. Tak klasa sama odkrywa, że 7 × 8 to 5 × 8 i jeszcze 2 × 8.",
        "Na wyjście z lekcji: „Ola nie pamięta, ile to 6 × 7, ale wie, ile to 5 × 7. Napisz jej, co ma zrobić dalej”. Od razu widać, kto rozumie, a kto tylko pamięta.",
      ],
    },
  },
  {
    id: "fractions",
    words: ["ulam", "polowk", "polowe", "cwiart", "licznik", "mianownik", "fraction"],
    answers: {
      pupil: [
        "Zacznijmy od rysunku. Narysuj prostokąt i podziel go na tyle równych części, ile mówi mianownik, czyli liczba pod kreską. Ile części Ci wyszło?",
        "Teraz zamaluj tyle części, ile mówi licznik. Zamalowane jest więcej czy mniej niż połowa? Po czym to widzisz?",
        "Jeśli masz dwa ułamki, podziel oba prostokąty tak, aby wszystkie części były tej samej wielkości. Na ile części trzeba je podzielić, żeby pasowało do obu mianowników?",
      ],
      parent: [
        "Ułamki najłatwiej zobaczyć na talerzu. Przetnijcie razem kanapkę na cztery równe części i zapytaj: „Ile to będzie, jeśli zjesz dwie?”. Niech dziecko powie odpowiedź na dwa sposoby, a Ty nie poprawiaj od razu, tylko zapytaj, skąd wie.",
        "Na jutro: dziesięć minut z miarką kuchenną. Ile szklanek po ¼ litra wejdzie do butelki? Najpierw dziecko zgaduje, potem sprawdza wodą.",
      ],
      staff: [
        "Pomysł na 12 minut: każda para dostaje cztery paski papieru tej samej długości. Składają je na 2, 3, 4 i 6 części, podpisują ułamki i układają jeden pod drugim. Pytanie do tablicy: które ułamki kończą się w tym samym miejscu i dlaczego?",
        "Na wyjście z lekcji: „Kuba twierdzi, że ⅓ jest większe od ½, bo 3 jest większe od 2. Napisz mu jedno zdanie i zrób jeden rysunek”. Po kartkach od razu widać, komu wrócić do pasków.",
      ],
    },
  },
  {
    id: "englishWords",
    words: ["slowk", "slowek", "angielsk", "english", "vocab"],
    answers: {
      pupil: [
        "Wybierz z listy tylko pięć słówek. Do każdego narysuj mały obrazek i powiedz słowo na głos. Przy którym najtrudniej o obrazek?",
        "Połącz dwa z nich w jedno śmieszne zdanie po angielsku. Jak ono brzmi?",
        "Zasłoń słówka i zapisz je, patrząc tylko na obrazki. Które uciekło i z czym je skojarzysz, żeby zostało?",
      ],
      parent: [
        "Przyklejcie w domu pięć karteczek z angielskimi nazwami, na przykład na drzwiach i na lodówce. Kto dotyka tej rzeczy, mówi jej nazwę. Po trzech dniach zdejmijcie karteczki i zapytaj: „Które pamiętasz?”. Nie musisz znać wymowy: słownik z nagraniami powie ją Wam obojgu.",
      ],
      staff: [
        "Rozgrzewka na pięć minut: w parze jedna osoba siedzi tyłem do tablicy, a druga opisuje jej po angielsku zapisane tam słowo, nie używając go. Weź słowa sprzed dwóch tygodni, nie z wczoraj: co trzeba sobie przypomnieć, to zostaje na dłużej.",
      ],
    },
  },
  {
    id: "map",
    words: [
      "mapa",
      "mapy",
      "mape",
      "mapie",
      "map ",
      "kompas",
      "strony swiata",
      "stron swiata",
      "compass",
    ],
    answers: {
      pupil: [
        "Zanim zaczniesz szukać, zajrzyj do legendy, czyli objaśnienia znaków na mapie. Który znak albo kolor jest Ci potrzebny w tym zadaniu?",
        "Teraz ustal kierunki. Na większości map północ jest na górze. W którą stronę prowadzi droga od miejsca, w którym zaczynasz?",
        "Jeśli zadanie pyta o odległość, zmierz ją linijką i znajdź skalę. Ile to w terenie, gdy na Twojej mapie jest jeden centymetr?",
      ],
      parent: [
        "Niech dziecko narysuje mapę drogi do sklepu albo na plac zabaw i zaznaczy na niej trzy miejsca, po których tę drogę pozna. Potem idźcie dokładnie według rysunku i zapytaj: „Czego na mapie zabrakło?”.",
      ],
      staff: [
        "Schowaj w sali pięć karteczek i daj każdej grupie plan sali z jednym zaznaczonym miejscem. Plan połóż do góry nogami: najpierw trzeba go ustawić według okien i drzwi. Potem grupy chowają karteczkę i rysują plan dla sąsiadów.",
      ],
    },
  },
  {
    id: "revision",
    words: [
      "powtork",
      "powtorzy",
      "powtorzen",
      "sprawdzian",
      "kartkow",
      "nauczyc sie",
      "sie nauczyc",
      "sie uczyc",
      "uczyc sie",
      "revis",
    ],
    answers: {
      pupil: [
        "Zamknij zeszyt i zapisz z pamięci wszystko, co wiesz o tym temacie, przez trzy minuty. Potem otwórz go i zaznacz, czego zabrakło. Od czego zabrakło najwięcej?",
        "Ułóż do tego brakującego kawałka dwa pytania, jakie mógłby zadać nauczyciel. Odpowiedz na nie jutro rano, bez zaglądania. Jak brzmi pierwsze?",
      ],
      parent: [
        "Poproś dziecko, żeby to ono zrobiło Ci sprawdzian: trzy pytania, które samo układa i samo ocenia. Kto układa pytania, powtarza więcej niż ten, kto na nie odpowiada.",
      ],
      staff: [
        "Lekcja powtórkowa w trzech krokach: 5 minut pisania z pamięci, 20 minut stacji z zadaniami na trzech poziomach, 10 minut na pytania, które klasa układa dla Ciebie. Które umiejętności mają znaleźć się na stacjach?",
        "Na stację najłatwiejszą weź zadanie z gotowym pierwszym krokiem, na środkową to samo bez kroku, na najtrudniejszą: „znajdź błąd w cudzym rozwiązaniu”. Materiały znajdziesz w Banku pytań.",
      ],
    },
  },
  {
    id: "wordProblem",
    words: [
      "tekstowe",
      "tekstowy",
      "z trescia",
      "tresc zadan",
      "tresci zadan",
      "z matematyki",
      "word problem",
      "maths",
    ],
    answers: {
      pupil: [
        "Przeczytaj zadanie dwa razy i na razie niczego nie licz. O co w nim pytają? Powiedz to własnymi słowami.",
        "Narysuj to, co się dzieje w zadaniu, i podpisz rysunek liczbami z treści. Której liczby na nim brakuje?",
        "Zanim policzysz, oszacuj: szukana liczba będzie większa czy mniejsza od tych, które już znasz? Jakie działanie do tego pasuje?",
        "Wstaw swój wynik do treści i przeczytaj ją jeszcze raz jak historię. Czy wszystko się w niej zgadza?",
      ],
      parent: [
        "Zakryj liczby karteczkami i poproś, żeby dziecko opowiedziało Ci samą historię z zadania. Potem odsłońcie liczby i zapytaj: „Co już wiemy, a czego szukamy?”. Często po tym pytaniu dziecko samo wie, co policzyć.",
      ],
      staff: [
        "Pokaż klasie zadanie bez pytania: „Bilet do muzeum kosztuje 6 zł. Do autobusu wsiada 24 uczniów”. Pary układają pytania i dzielą je na łatwe, trudne i takie, na które z tej treści nie da się odpowiedzieć. Dopiero potem każda para liczy jedno z nich.",
      ],
    },
  },
  {
    id: "reading",
    words: [
      "tekst",
      "czyta",
      "przeczyt",
      "lektur",
      "wiersz",
      "ksiaz",
      "rozumiem opowiad",
      "reading",
    ],
    answers: {
      pupil: [
        "Przeczytaj jeszcze raz tylko pierwszy akapit. Kto w nim coś robi i czego chce? Odpowiedz jednym zdaniem, własnymi słowami.",
        "Poszukaj miejsca, w którym coś się zmienia: ktoś przychodzi, coś ginie, ktoś się dowiaduje. Jak to miejsce zmienia to, czego chce bohater?",
        "Wypisz dwa słowa, których nie rozumiesz. Zanim sprawdzisz je w słowniku, zgadnij z sąsiednich zdań, co mogą znaczyć. Co Ci podpowiedziało?",
      ],
      parent: [
        "Poczytajcie na zmianę: jedno zdanie Ty, jedno dziecko. Po stronie zapytaj: „Co Cię zdziwiło?”. To lepsze pytanie niż „o czym to było?”, bo nie ma złej odpowiedzi.",
      ],
      staff: [
        "Przed czytaniem pokaż klasie trzy zdania wyjęte z tekstu i poproś, by w parach ułożyli z nich historię. Potem czytają i zaznaczają, w czym mieli rację. Nikt nie czyta wtedy bez pytania w głowie.",
      ],
    },
  },
  {
    id: "story",
    words: ["opowiad", "wypracowan", "story", "essay"],
    answers: {
      pupil: [
        "Nie zaczynaj od pierwszego zdania. Najpierw wybierz bohatera i jedną rzecz, której bardzo chce. Kto to jest i czego chce?",
        "Teraz postaw na jego drodze przeszkodę. Co to jest i czego bohater spróbuje najpierw?",
        "Zacznij w chwili, gdy coś się dzieje: ktoś puka, gaśnie światło, pęka lód. Co Twój bohater wtedy widzi i słyszy?",
      ],
      parent: [
        "Pustą kartkę najłatwiej pokonać, mówiąc. Niech dziecko opowie Ci historię na głos, a Ty zapisz tylko trzy rzeczy: kto, czego chce i co mu przeszkadza. Potem oddaj kartkę i zapytaj: „Jakim zdaniem to zaczniesz?”.",
        "Gdy tekst jest gotowy, nie zaczynaj od błędów. Powiedz, które zdanie najbardziej Ci się podoba, i zapytaj o jedno miejsce, w którym chcesz dowiedzieć się więcej.",
      ],
      staff: [
        "Każda para losuje trzy karteczki: bohatera, miejsce i kłopot. Przez pięć minut opowiada sobie historię na głos, a dopiero potem pisze samo pierwsze zdanie. Przeczytajcie kilka z nich. Po których chce się słuchać dalej i dlaczego?",
      ],
    },
  },
  {
    id: "nature",
    words: ["przyrod", "roslin", "zwierzat", "zwierzet", "nature"],
    answers: {
      pupil: [
        "Zacznij od patrzenia, a nie od książki. Przyjrzyj się temu, o czym jest zadanie, na obrazku albo za oknem, i wypisz trzy rzeczy, które widzisz. Która z nich najbardziej Cię dziwi?",
        "Zapytaj o nią „po co?” albo „dlaczego?” i najpierw zgadnij. W którym miejscu podręcznika sprawdzisz, czy masz rację?",
      ],
      parent: [
        "Wybierzcie jedno drzewo w drodze do szkoły i co tydzień róbcie mu zdjęcie z tego samego miejsca. Za każdym razem zapytaj: „Co się zmieniło i dlaczego?”.",
      ],
      staff: [
        "Każda grupa kładzie na trawie pętlę ze sznurka i przez pięć minut zapisuje wszystko, co w niej żyje. Porównajcie pętlę ze środka boiska z tą spod płotu. Pytanie na koniec: skąd ta różnica?",
      ],
    },
  },
  {
    id: "groups",
    words: [
      "w grupach",
      "pracowac w grupie",
      "prace w grupie",
      "prace w grupach",
      "grupow",
      "projekt",
      "group activit",
      "group work",
      "group project",
      "in groups",
    ],
    answers: {
      pupil: [
        "Zanim podzielicie pracę, niech każdy powie, co chciałby zrobić i czego woli nie robić. Kto w Waszej grupie jeszcze nic nie powiedział?",
      ],
      staff: [
        "Układanka ekspertów: cztery grupy uczą się po jednym kawałku tematu, potem mieszają się tak, by w każdej nowej grupie był jeden ekspert od każdego. Na końcu każdy odpowiada na pytanie z kawałka, którego się nie uczył.",
      ],
    },
  },
  {
    id: "offScreen",
    words: ["bez ekran", "bez telefon", "zabaw", "nudz", "screen"],
    answers: {
      pupil: [
        "Połóż na stole pięć drobiazgów i poproś kogoś, żeby zabrał jeden, gdy masz zamknięte oczy. Po czym poznasz, czego brakuje?",
      ],
      parent: [
        "Dziesięć minut bez ekranu: połóżcie na stole pięć przedmiotów. Jedno z Was zamyka oczy, drugie zabiera jeden z nich. Czego brakuje i skąd to wiesz? Potem zamiana, a trudność rośnie: dwa przedmioty zamienione miejscami.",
      ],
      staff: [
        "Dwie minuty przerwy w środku lekcji: wszyscy wstają, a Ty mówisz zdania z dzisiejszego tematu. Prawda to krok w prawo, fałsz to krok w lewo. Kto zmieni zdanie, gdy usłyszy powód sąsiada, może przejść.",
      ],
    },
  },
  {
    id: "supporting",
    words: [
      "wspier",
      "podawania odpowiedzi",
      "pomagac",
      "odrabia",
      "pomoc dzieck",
      "pomoc corce",
      "pomoc synowi",
      "motywac",
      "motywow",
      "support",
    ],
    answers: {
      parent: [
        "Zamiast odpowiedzi daj jedno z trzech pytań: „Co już wiesz?”, „Co można tu narysować?”, „Od czego zacząłby ktoś, kto to lubi?”. A gdy dziecko utknie na dobre, zróbcie razem podobne zadanie na łatwiejszych liczbach i wróćcie do tego.",
      ],
      staff: [
        "Rodzicom najbardziej pomaga konkret na pięć minut: jedno pytanie, które mogą zadać przy kolacji. Wyślij je w wiadomości do klasy razem z tematem tygodnia.",
      ],
    },
  },
];

/** Answers if no topic matches. */
export const fallbackAnswers = {
  pupil: [
    "Opowiedz mi o tym trochę więcej. Co w tym zadaniu jest dane, a czego szukasz?",
    "Spróbuj zrobić pierwszy krok, nawet jeśli nie masz pewności, że jest dobry. Co by to było?",
  ],
  parent: [
    "Napisz, w której klasie jest dziecko i co sprawia mu trudność. Podpowiem jedno pytanie i jedno ćwiczenie na dziesięć minut.",
  ],
  staff: [
    "Napisz, dla której klasy to ma być, ile masz minut i co uczniowie powinni umieć na końcu. Zaproponuję przebieg, który dopasujesz po swojemu.",
  ],
} as const;

/** The assistant's first message, so that users don't start with an empty conversation. */
export const greetings: Record<Audience, string> = {
  pupil: "Cześć! Napisz, nad czym siedzisz, a pomogę Ci zrobić pierwszy krok.",
  parent: "Dzień dobry! Napisz, w czym chcesz pomóc dziecku.",
  staff: "Dzień dobry! Napisz, dla której klasy i na jaki temat szukasz pomysłu.",
};
