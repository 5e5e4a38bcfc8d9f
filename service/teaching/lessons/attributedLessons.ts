/*
 * Holds ready lesson plans that each build on one outside work: a fable, a painting or a
 * photograph. expandPlan turns the short header and the texts into a plan, and each entry then
 * adds its unit, its ppRefs and the source to credit. These three keys come after the spread, so
 * they win over anything expandPlan sets under the same names. The sources are constants that the
 * list reads as soon as the module loads, so they must stay above it. A new lesson needs its own
 * source, declared there and named in attributions.
 */
import { expandPlan } from "../../../src/teaching/lessonPlans/expandPlan";
import type { ContentSource, LessonPlan } from "../../../src/teaching/lessonPlans/LessonPlan";

/**
 * The licence fields that all three sources share. Each source spreads them in, so an edit here
 * changes the licence shown for the fable, the painting and the photograph at once. A work under
 * another licence must not use this spread, or needs its own license and licenseUrl after it,
 * since the later key wins. The label and the link belong together: if one changes, the other has
 * to change too.
 */
const publicDomain = {
  license: "Domena publiczna",
  licenseUrl: "https://creativecommons.org/publicdomain/mark/1.0/deed.pl",
};

// The links open a search on the source's site, so they still work if the page there is renamed.
const fable: ContentSource = {
  title: "Ptaszki w klatce",
  author: "Ignacy Krasicki",
  url: "https://pl.wikisource.org/w/index.php?search=Ptaszki+w+klatce",
  ...publicDomain,
  changes: "Cała bajka we współczesnej pisowni; pytania i zadania są nasze.",
};

/**
 * The search combines the painter's surname with the title, and the plus signs stand for spaces in
 * the query. The text in changes says that the picture is shown unaltered and that only the
 * questions and tasks were added, so cropping or retouching the picture would make it untrue. The
 * lesson relies on details of the whole scene, such as the raised sword and the figure in the sky,
 * and on its size of 426 by 987 cm. Its pupils also subtract 1410 from 1878, which gives 468 years
 * between the battle and the painting.
 */
const painting: ContentSource = {
  title: "Bitwa pod Grunwaldem",
  author: "Jan Matejko",
  url: "https://commons.wikimedia.org/w/index.php?search=Matejko+Bitwa+pod+Grunwaldem",
  ...publicDomain,
  changes: "Obraz bez zmian; pytania i zadania są nasze.",
};

/**
 * The title stays in English, as do the search words, while the text in changes is Polish like the
 * lesson. It says that the photograph is unaltered, unlike the fable, whose spelling was
 * modernised. A different photograph of the Earth can't simply take its place, since the tasks
 * depend on what this one shows: Africa, a fully lit Antarctica and no second half of the globe.
 * The worksheet gives the day it was taken, 7 December 1972, and lets pupils work out its age, so
 * that the text doesn't go out of date: on 10 December 2026 the answer is 54.
 */
const photograph: ContentSource = {
  title: "The Earth seen from Apollo 17",
  author: "NASA, Apollo 17",
  url: "https://commons.wikimedia.org/w/index.php?search=Earth+seen+from+Apollo+17",
  ...publicDomain,
  changes: "Zdjęcie bez zmian; pytania i zadania są nasze.",
};

/** Lessons based on other people's works. Only the server's library has them, not the client. */
export const attributedLessons: readonly LessonPlan[] = [
  {
    ...expandPlan(["pol-bajka-krasicki", "Język polski", 4, 6], {
      title: "Ptaszki w klatce: kto ma rację?",
      goals: [
        "Uczeń wskazuje w bajce, kto z kim rozmawia i o co się spierają.",
        "Uczeń odróżnia opowieść o zwierzętach od nauki dla ludzi.",
        "Uczeń podaje argument za jedną ze stron sporu.",
      ],
      successCriteria: [
        "Mówię własnymi słowami, czego żałuje stary czyżyk.",
        "Wyjaśniam, czego ta bajka uczy ludzi.",
      ],
      materials: ["Tekst bajki", "Kartki z napisami „wygoda” i „wolność”", "Dwie kredki"],
      flow: [
        "Zapytaj, co wybraliby na miesiąc: pokój pełen gier i zamknięte drzwi czy namiot na wielkiej łące.",
        "Czytajcie na dwa głosy i podkreślajcie każdy inną kredką: „Czegoż płaczesz? – staremu mówił czyżyk młody – Masz teraz lepsze w klatce niż w polu wygody. – Tyś w niej zrodzon – rzekł stary – przeto ci wybaczę; Jam był wolny, dziś w klatce – i dlatego płaczę.”",
        "Klasa staje przy kartce „wygoda” albo „wolność”, a pary po obu stronach zapisują dwa argumenty.",
        "Każdy kończy na karteczce zdanie „Ta bajka mówi ludziom, że…”; przeczytajcie trzy różne zakończenia.",
        "Zapytaj, kto zmienił miejsce po wysłuchaniu innych i które zdanie go przekonało.",
      ],
      activities: [
        "Dopiszcie odpowiedź młodego czyżyka w dwóch wersach, najlepiej z rymem.",
        "Scenka: stary czyżyk opowiada młodemu o jednym dniu na wolności.",
        "Klatka z kartki: na prętach zapiszcie, co w niej wygodne, a dookoła, czego w niej brakuje.",
      ],
      worksheet: [
        "Wypisz z bajki słowa, którymi młody czyżyk chwali życie w klatce.",
        "Wyjaśnij, dlaczego młody czyżyk nie rozumie starego; użyj słów „zrodzon” i „wolny”.",
        "Napisz, w jakiej sytuacji człowiek mógłby powiedzieć to samo co stary czyżyk.",
      ],
      homework: [
        "Naucz się bajki na pamięć i powiedz ją komuś w domu, każdego czyżyka innym głosem.",
        "Napisz w trzech zdaniach, po której stronie sporu stoisz i dlaczego.",
        "Napisz bajkę o dwóch zwierzętach, które to samo miejsce widzą inaczej.",
      ],
      offline:
        "Wystarczą bajka zapisana na tablicy i miejsce, żeby stanąć po dwóch stronach klasy.",
      differentiation: [
        "Podaj początek zdania „Stary czyżyk płacze, bo…” i pozwól pokazać odpowiedź w tekście.",
        "Poproś o jeden argument z bajki i jeden z życia.",
        "Zapytaj, jak mógł rozumieć tę bajkę czytelnik, którego kraj traci wolność.",
      ],
      keywords: "bajka, Krasicki, morał, wolność, czytanie z podziałem na role",
    }),
    unit: "Bajki, wiersze i lektury",
    ppRefs: ["Język polski IV–VI, I.1"],
    attributions: [fable],
  },
  {
    ...expandPlan(["his-grunwald-obraz", "Historia", 4, 5], {
      title: "Grunwald: co widać na obrazie?",
      goals: [
        "Uczeń mówi, kto i kiedy walczył pod Grunwaldem.",
        "Uczeń rozpoznaje postacie na obrazie po stroju, broni i gestach.",
        "Uczeń wyjaśnia, dlaczego obraz nie jest zapisem bitwy.",
      ],
      successCriteria: [
        "Pokazuję na obrazie księcia Witolda i wielkiego mistrza.",
        "Podaję jedną rzecz, którą malarz musiał sobie wyobrazić.",
      ],
      materials: [
        "Reprodukcja „Bitwy pod Grunwaldem” Jana Matejki",
        "Ramki z kartonu wielkości pocztówki",
        "Kartki i ołówki",
      ],
      flow: [
        "Pokaż obraz przez pięć sekund i zasłoń go; uczniowie mówią, co zapamiętali.",
        "Pary oglądają obraz przez ramki i szukają miecza uniesionego w górę, płaszcza z krzyżem i postaci na niebie.",
        "Opowiedz o dniu 15 lipca 1410 roku; uczniowie szkicują układ postaci i podpisują te, które poznali.",
        "Napisz „1410” i „1878”, rok bitwy i rok obrazu; każdy oblicza różnicę i pisze, skąd malarz mógł znać bitwę.",
        "Każdy kończy zdanie „W środku mojego obrazu tej bitwy jest…”.",
      ],
      activities: [
        "Żywy obraz: sześć osób ustawia się jak postacie z obrazu, reszta klasy zgaduje, kto jest kim.",
        "Reporter spod Grunwaldu: minuta relacji oczami jednej postaci.",
        "Porównajcie zbroję rycerza ze strojem strażaka: przed czym chroni każda część?",
      ],
      worksheet: [
        "Zapisz datę bitwy pod Grunwaldem i wiek, w którym się odbyła.",
        "Dopasuj: Władysław Jagiełło, Witold, Ulrich von Jungingen – wielki mistrz, król Polski, wielki książę litewski.",
        "Obraz ma 426 cm wysokości i 987 cm długości; zmierz ścianę klasy i sprawdź, czy by się zmieścił.",
      ],
      homework: [
        "Narysuj szczegół obrazu, który najlepiej pamiętasz.",
        "Napisz cztery zdania, które po bitwie mógł powiedzieć giermek.",
        "Wybierz jedną postać z obrazu i przygotuj o niej minutową opowieść.",
      ],
      offline:
        "Wydrukuj obraz na czterech kartkach i sklej na ścianie; ramki zastąpią powiększanie.",
      differentiation: [
        "Daj karteczki z imionami, które wystarczy położyć na obrazie.",
        "Poproś o dwa szczegóły, po których widać, kim jest dana postać.",
        "Zapytaj, po co w 1878 roku, gdy Polski nie było na mapie, malować dawne zwycięstwo.",
      ],
      keywords: "Grunwald, Matejko, Krzyżacy, Jagiełło, Witold, obraz jako źródło",
    }),
    unit: "Średniowiecze",
    ppRefs: ["Historia IV, dział IV"],
    attributions: [painting],
  },
  {
    ...expandPlan(["geo-ziemia-zdjecie", "Geografia", 5, 6], {
      title: "Cała Ziemia na jednym zdjęciu?",
      goals: [
        "Uczeń odróżnia na zdjęciu z kosmosu lądy, oceany i chmury.",
        "Uczeń ustawia globus tak, jak widzieli Ziemię astronauci.",
        "Uczeń wyjaśnia, dlaczego jedno zdjęcie nie pokaże całej kuli.",
      ],
      successCriteria: [
        "Nazywam lądy i oceany, które widać na zdjęciu.",
        "Pokazuję na globusie, czego na zdjęciu nie widać.",
      ],
      materials: ["Zdjęcie Ziemi z misji Apollo 17", "Globus", "Latarka"],
      flow: [
        "Pokaż zdjęcie do góry nogami i zapytaj, co to za planeta i po czym ją poznać.",
        "Grupy obracają globus, aż zobaczą na nim to samo, i zapisują nazwy lądów i oceanów.",
        "Uczniowie odrysowują zdjęcie przez kalkę lub na szybie, podpisują lądy i kreskują chmury.",
        "Każdy szuka na globusie Polski i pisze na karteczce, czy widać ją na zdjęciu i dlaczego.",
        "Zapytaj, ile takich zdjęć pokaże całą Ziemię, i sprawdźcie pomysły na globusie.",
      ],
      activities: [
        "Dzień i noc: ustaw latarkę i globus tak, żeby w Polsce był poranek.",
        "Coraz dalej: narysujcie na kolejnych kartkach klasę, szkołę, miejscowość, Polskę i Ziemię.",
        "Napiszcie pocztówkę od astronauty, który widzi Ziemię przez okno.",
      ],
      worksheet: [
        "Wymień dwa oceany widoczne na zdjęciu i jeden, którego na nim nie ma.",
        "Zdjęcie zrobiono 7 grudnia 1972 roku; oblicz, ile lat ma dzisiaj.",
        "Wyjaśnij, dlaczego Antarktyda jest na zdjęciu biała, a Sahara żółtobrązowa.",
      ],
      homework: [
        "Narysuj z pamięci Ziemię ze zdjęcia i podpisz Afrykę oraz Antarktydę.",
        "Znajdź na mapie ląd, którego nie widać na zdjęciu, i napisz o nim trzy zdania.",
        "Zaplanuj trzy zdjęcia z kosmosu, na których razem będą wszystkie kontynenty.",
      ],
      offline: "Powieś wydrukowane zdjęcie przy globusie; latarkę zastąpi światło z okna.",
      differentiation: [
        "Daj karteczki z nazwami lądów, które wystarczy położyć na zdjęciu.",
        "Poproś o podpisanie zdjęcia bez mapy, a potem o sprawdzenie go z mapą.",
        "Zapytaj, jaka pora roku była w Polsce, skoro cała Antarktyda jest oświetlona.",
      ],
      keywords: "Ziemia, zdjęcie z kosmosu, globus, kontynenty, oceany, Apollo 17",
    }),
    unit: "Ziemia na mapie i globusie",
    ppRefs: ["Geografia V, dział III"],
    attributions: [photograph],
  },
];
