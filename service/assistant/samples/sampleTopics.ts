import type { SampleTopic } from "./sampleTopic";

export const sampleTopics: readonly SampleTopic[] = [
  {
    id: "fractions",
    words: ["ulam", "polow", "cwiart", "licznik", "mianownik", "fraction"],
    answers: {
      pupil: [
        "Zacznijmy od rysunku. Narysuj prostokąt i podziel go na tyle równych części, ile mówi mianownik, czyli liczba pod kreską. Ile części Ci wyszło?",
        "Dobrze. Teraz zamaluj tyle części, ile mówi licznik. Zamalowane jest więcej czy mniej niż połowa? Po czym to widzisz?",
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
    id: "reading",
    words: ["tekst", "czyta", "lektur", "opowiad", "wiersz", "ksiaz", "reading"],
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
    id: "strangeMessage",
    words: ["wiadomosc", "sms", "oszust", "nagrod", "link", "falszyw", "fake"],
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
    id: "revision",
    words: ["powtork", "powtorz", "sprawdzian", "kartkow", "naucz", "uczyc", "revis"],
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
    id: "groups",
    words: ["grup", "aktywnos", "zabaw", "projekt", "ekran", "group", "screen"],
    answers: {
      pupil: [
        "Zanim podzielicie pracę, niech każdy powie, co chciałby zrobić i czego woli nie robić. Kto w Waszej grupie jeszcze nic nie powiedział?",
      ],
      parent: [
        "Dziesięć minut bez ekranu: połóżcie na stole pięć przedmiotów. Jedno z Was zamyka oczy, drugie zabiera jeden z nich. Czego brakuje i skąd to wiesz? Potem zamiana, a trudność rośnie: dwa przedmioty zamienione miejscami.",
      ],
      staff: [
        "Układanka ekspertów: cztery grupy uczą się po jednym kawałku tematu, potem mieszają się tak, by w każdej nowej grupie był jeden ekspert od każdego. Na końcu każdy odpowiada na pytanie z kawałka, którego się nie uczył.",
      ],
    },
  },
  {
    id: "supporting",
    words: ["wspier", "podaw", "dzieck", "pomag", "motyw", "support"],
    answers: {
      parent: [
        "Zamiast odpowiedzi daj jedno z trzech pytań: „Co już wiesz?”, „Co byś narysował?”, „Od czego zacząłby ktoś, kto to lubi?”. A gdy dziecko utknie na dobre, zróbcie razem podobne zadanie na łatwiejszych liczbach i wróćcie do tego.",
      ],
      staff: [
        "Rodzicom najbardziej pomaga konkret na pięć minut: jedno pytanie, które mogą zadać przy kolacji. Wyślij je w wiadomości do klasy razem z tematem tygodnia.",
      ],
    },
  },
  {
    id: "whereIsIt",
    words: ["gdzie", "znajd", "znalez", "otworz", "material", "jak wejsc", "find"],
    answers: {
      pupil: [
        "Zadania od nauczycieli są w menu pod „Zadania”, a ćwiczenia na dziś pod „Codzienna nauka”. Gdy czegoś nie widzisz, wpisz pierwsze słowo w wyszukiwarkę na górze.",
      ],
      parent: [
        "Zadania dziecka są w menu pod „Zadania”, a oceny pod „Oceny”. Na ekranie „Start” zobaczysz też, co wymaga Twojej decyzji.",
      ],
      staff: [
        "Gotowe scenariusze i zadania są w „Pomocy do lekcji”, własne pytania w „Banku pytań”, a szkice w „Materiałach”. Wyszukiwarka na górze znajdzie je po pierwszym słowie tematu.",
      ],
    },
  },
];

/** What is said where no topic fits. */
export const openAnswers = {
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
