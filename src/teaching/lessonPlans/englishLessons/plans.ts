/*
 * Holds the Polish texts of five English-language lessons, keyed by topic id, in the shape that
 * `expandPlan` takes as its second argument. That function adds the subject, grades and minutes,
 * so none of them appear here. It passes titles, goals, success criteria, materials, activities,
 * worksheets and offline ideas through unchanged, but matches `flow` to the lesson phases, and
 * `homework` and `differentiation` to the lesson levels, purely by position. Each sentence outside
 * `keywords` is also a key in the neighbouring `english.ts`, so the two have to change together.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * Order carries meaning in three lists. In "ang-past" the alibi game is `flow[2]`, so `expandPlan`
 * files it under "Ćwiczymy" with 15 minutes; moving it up one place would give it "Odkrywamy" and
 * 12. A sixth flow step would be dropped without an error, and a missing one would become an empty
 * activity. `keywords` is one string cut at comma plus space, so the "ang-past" line yields six
 * keywords, and a comma without the space would leave two joined. `satisfies` checks every entry
 * against `PlanTexts` yet keeps the exact topic ids as the key type, which a `Record<string,
 * PlanTexts>` annotation would widen to any string.
 */
export const plans = {
  "ang-basic": {
    title: "Hello! Poznajmy się po angielsku",
    goals: [
      "Uczeń wita się, przedstawia i żegna po angielsku.",
      "Uczeń pyta o imię i wiek i rozumie odpowiedź.",
      "Uczeń używa form „I am” i „you are”.",
    ],
    successCriteria: [
      "Mówię po angielsku, jak mam na imię i ile mam lat.",
      "Zadaję pytanie „What’s your name?” i słucham odpowiedzi.",
    ],
    materials: ["Karty postaci z imieniem i wiekiem", "Rozmowa pocięta na dymki", "Miękka piłka"],
    flow: [
      "Zapukaj, wejdź jako gość z Londynu i witaj się z dziećmi: „Hello! I’m Sam. What’s your name?”.",
      "Klasa układa rozmowę z dymków, a potem powtarza ją szeptem, wesoło i jak dwa roboty.",
      "Przyjęcie: każdy dostaje kartę postaci, pyta innych o imię i wiek i szuka kogoś w swoim wieku.",
      "Rzucajcie piłkę z pytaniem; kto ją złapie, odpowiada pełnym zdaniem i rzuca z nowym pytaniem.",
      "Przy drzwiach każdy wybiera pożegnanie: „Bye!”, „See you!” albo „Have a nice day!”.",
    ],
    activities: [
      "Wizytówka na ławkę: „I’m…”, „I’m … years old”, „I like…”.",
      "Wywiad z maskotką, która odpowiada głosem chętnej osoby.",
      "Kto to?: klasa słucha trzech zdań o kimś z sali i zgaduje.",
    ],
    worksheet: [
      "Ułóż pytania: name / what’s / your; you / old / how / are.",
      "Wpisz am, is lub are: „Hello! My name __ Tom. I __ ten. You __ my friend”.",
      "Wybierz odpowiedź na „How old are you?”: „I’m fine”, „I’m nine” czy „I’m Anna”?",
    ],
    homework: [
      "Przywitaj domowników po angielsku i powiedz im, jak masz na imię.",
      "Naucz kogoś pytania „How old are you?” i odpowiedzi na nie.",
      "Powiedz o sobie pięć zdań po angielsku tak, jakby poznawała Cię osoba z innego kraju.",
    ],
    offline:
      "Poproście starszą klasę o pomoc: trzy osoby odegrają rozmowę na żywo zamiast nagrania.",
    differentiation: [
      "Zostaw na ławce dymki, z których można czytać.",
      "Dodaj pytanie „Where are you from?”.",
      "Poproś o przedstawienie kolegi: „This is… He is…” lub „She is…”.",
    ],
    keywords:
      "przedstawianie się, powitania, czasownik to be, pytania o wiek, Present Simple, rozmowa",
  },
  "ang-kids": {
    title: "Colours and animals: kolorowe zoo",
    goals: [
      "Uczeń nazywa po angielsku sześć kolorów i sześć zwierząt.",
      "Uczeń reaguje ruchem na proste polecenia.",
      "Uczeń mówi, jakiego koloru jest zwierzę.",
    ],
    successCriteria: [
      "Pokazuję zwierzę, gdy słyszę jego angielską nazwę.",
      "Mówię „My cat is green” o swoim rysunku.",
    ],
    materials: ["Maskotki lub obrazki sześciu zwierząt", "Pudełko z otworem", "Kredki i kartki"],
    flow: [
      "Wysuwaj maskotkę z pudełka po kawałku i pytaj „Is it a cat? Is it a frog?”, aż klasa zgadnie.",
      "Ruszajcie się jak zwierzęta: „Jump like a frog!”, „Walk like an elephant!”, „Sleep like a cat!”.",
      "Dzieci malują zwierzę na niezwykły kolor, chodzą po sali i przedstawiają je: „My dog is blue”.",
      "Wołaj „Touch something red!”, a po trzech poleceniach oddaj głos chętnym dzieciom.",
      "Odkładajcie rysunki do zoo na tablicy i żegnajcie każde zwierzę: „Bye-bye, pink elephant!”.",
    ],
    activities: [
      "Czego brakuje?: dzieci zamykają oczy, znika jedna maskotka, „What’s missing?”.",
      "Tęcza z klocków układana według dyktowanych kolorów.",
      "Orkiestra zwierząt: dyrygent pokazuje obrazek, a klasa wydaje głos i mówi nazwę.",
    ],
    worksheet: [
      "Narysuj: a red fish, a blue bird, a yellow cat.",
      "Połącz zwierzę z głosem: dog, cow, cat oraz miau, muu, hau.",
      "Wyjmij trzy kredki i powiedz po angielsku, jakiego są koloru.",
    ],
    homework: [
      "Pokaż w domu trzy rzeczy i powiedz po angielsku, jakiego są koloru.",
      "Udawaj zwierzę i poproś domowników, żeby odgadli jego angielską nazwę.",
      "Wymyśl zwierzę w dwóch kolorach i opowiedz o nim po angielsku w trzech zdaniach.",
    ],
    offline: "Zaśpiewajcie nazwy kolorów na melodię „Panie Janie”, bez podkładu i bez teledysku.",
    differentiation: [
      "Ogranicz zoo do trzech zwierząt i trzech kolorów i pozwól odpowiadać gestem.",
      "Zachęcaj do całego zdania zamiast jednego słowa.",
      "Dodaj „big” i „small” i poproś o połączenie ich z kolorem.",
    ],
    keywords:
      "kolory po angielsku, zwierzęta po angielsku, colours, animals, zabawy ruchowe, pierwsze słówka",
  },
  "ang-family": {
    title: "My family: kto jest na rysunku?",
    goals: [
      "Uczeń nazywa po angielsku członków rodziny.",
      "Uczeń mówi o rodzinie, używając „I’ve got”.",
      "Uczeń rozumie krótki opis osoby.",
    ],
    successCriteria: [
      "Przedstawiam po angielsku trzy osoby z rysunku.",
      "Pytam „Who’s this?” i rozumiem odpowiedź.",
    ],
    materials: [
      "Rodzina maskotek różnej wielkości",
      "Karty z nazwami członków rodziny",
      "Kartki i kredki",
    ],
    flow: [
      "Przedstaw rodzinę misiów i pomyl się: największego nazwij „baby”, a najmniejszego „grandpa”.",
      "Ułóżcie z kart drzewo rodziny misiów i dopytujcie: „Who’s this? Is she his sister?”.",
      "Każdy rysuje rodzinę, prawdziwą albo wymyśloną, i opowiada o niej trzem osobom: „I’ve got a brother”.",
      "Opisz jednego misia: „He’s small and he’s got a red hat”, a dzieci pokazują, o kim mowa.",
      "Dokończcie razem „A family is…” słowami, które dzieci już znają, np. „love”, „fun”, „home”.",
    ],
    activities: [
      "Paluszkowy teatrzyk: pięć palców, pięć osób i rozmowa przy śniadaniu.",
      "Memory: obrazek osoby i jej angielska nazwa.",
      "Sławna rodzina z bajki przedstawiona klasie bez wymieniania imion.",
    ],
    worksheet: [
      "Dokończ: „My mum’s mum is my __. My dad’s dad is my __”.",
      "Wpisz have got lub has got: „I __ a sister. She __ two cats”.",
      "Narysuj rodzinę z ulubionej bajki i podpisz po angielsku trzy osoby.",
    ],
    homework: [
      "Nazwij po angielsku osoby, które są dziś w domu.",
      "Pokaż komuś zdjęcie lub rysunek i powiedz o nim trzy zdania po angielsku.",
      "Zadaj domownikom zagadkę „She is my mum’s sister. Who is she?” i wymyśl drugą.",
    ],
    offline: "Rysunki zawieście na sznurku i spacerujcie jak w galerii, pytając: „Who’s this?”.",
    differentiation: [
      "Zostań przy słowach mum, dad, sister, brother i pokazywaniu na rysunku.",
      "Do każdej osoby dochodzi wiek lub kolor, np. „She’s seven”.",
      "Dodaj słowa aunt, uncle i cousin oraz pytanie „Have you got…?”.",
    ],
    keywords:
      "rodzina po angielsku, family, have got, członkowie rodziny, opis osoby, drzewo genealogiczne",
  },
  "ang-past": {
    title: "Who ate the cake? Past Simple w śledztwie",
    goals: [
      "Uczeń opowiada po angielsku o wydarzeniach z przeszłości.",
      "Uczeń tworzy pytania i przeczenia z „did” i „didn’t”.",
      "Uczeń używa najczęstszych czasowników nieregularnych.",
    ],
    successCriteria: [
      "Pytam o wczorajszy dzień i po „did” nie zmieniam czasownika.",
      "Opowiadam swoje alibi w pięciu zdaniach.",
    ],
    materials: [
      "Trzy krótkie zeznania świadków",
      "Lista czasowników nieregularnych",
      "Pusty talerz po cieście",
    ],
    flow: [
      "Postaw na biurku talerz z okruszkami i ogłoś: „Last night somebody ate the class cake!”.",
      "Uczniowie podkreślają w zeznaniach czasowniki i dzielą je na regularne i takie, które trzeba zapamiętać.",
      "Gra w alibi: dwie osoby szeptem ustalają wspólny wieczór, a potem każdą wypytuje inna połowa klasy.",
      "Pary z obu połów klasy szukają sprzeczności: „She said… but he said…”, i sprawdzają w nich czasowniki.",
      "Ogłoście werdykt trzema zdaniami: kto co zrobił, czego nie zrobił i skąd to wiecie.",
    ],
    activities: [
      "Dziennik sławnej osoby: jeden dzień w pięciu zdaniach i zgadywanie autora.",
      "Łańcuch nieszczęść: każdy dodaje zdanie do najgorszych wakacji świata.",
      "Czasownikowe kółko i krzyżyk: pole zajmuje ten, kto poda formę przeszłą w zdaniu.",
    ],
    worksheet: [
      "Zapisz w czasie przeszłym: go, buy, see, watch, stop, write.",
      "Popraw błędy: „I didn’t went to school. Did you saw Tom?”.",
      "Ułóż pytania do odpowiedzi: „At seven o’clock”, „With my sister”, „Because it was raining”.",
    ],
    homework: [
      "Napisz po angielsku pięć zdań o wczorajszym dniu, w tym dwa przeczące.",
      "Napisz po angielsku sześć pytań detektywa i podejrzane odpowiedzi na dwa z nich.",
      "Opisz po angielsku w ośmiu zdaniach dzień, w którym wszystko poszło nie tak.",
    ],
    offline: "Rozwieś zeznania w całej sali; detektywi krążą z notesami i wracają z dowodami.",
    differentiation: [
      "Daj początki zdań i tabelę z dziesięcioma czasownikami.",
      "Śledztwo posuwają naprzód tylko pytania z „where”, „when” lub „why”.",
      "Poproś o połączenie dwóch wydarzeń słowem „while” lub „when”.",
    ],
    keywords:
      "Past Simple, czasowniki nieregularne, czas przeszły, pytania z did, opowiadanie, alibi",
  },
  "ang-compare": {
    title: "Bigger, better, best: porównujemy",
    goals: [
      "Uczeń porównuje po angielsku dwie rzeczy lub dwa zwierzęta.",
      "Uczeń tworzy stopień wyższy i najwyższy przymiotników.",
      "Uczeń uzasadnia swoje zdanie, używając „because”.",
    ],
    successCriteria: [
      "Wybieram między „-er” a „more” i wiem dlaczego.",
      "Nie zapominam o „than”, gdy porównuję dwie rzeczy.",
    ],
    materials: ["Karty z przymiotnikami", "Karty ze zwierzętami", "Trzy przedmioty z sali"],
    flow: [
      "Postaw na biurku termos, kubek i butelkę i poczekaj w milczeniu na zdanie z „bigger” lub „smaller”.",
      "Grupy rozkładają przymiotniki na trzy kolumny: „-er”, „more” i dziwaki, i same zapisują regułę.",
      "Bitwa zwierząt: gracz mówi „My lion wins because it’s stronger than your cat”, a drugi przebija kartę.",
      "Mów zdania dobre i złe, np. „This is more bigger”; uczniowie wstają przy złych i od razu je poprawiają.",
      "Przyznajcie rekordy rzeczom, nie osobom: „the longest pencil”, „the heaviest bag”.",
    ],
    activities: [
      "Trzy miasta i jeden weekend: które wybrać i dlaczego „it’s cheaper and more interesting”?",
      "Aukcja zdań: zespoły kupują tylko te, które uważają za poprawne.",
      "Księga rekordów klasy ilustrowana pomiarami.",
    ],
    worksheet: [
      "Utwórz stopień wyższy i najwyższy: hot, happy, expensive, good.",
      "Porównaj po angielsku w trzech zdaniach rower, pociąg i samolot.",
      "Wpisz właściwą formę: „An elephant is __ (heavy) than a horse. It’s the __ (big) land animal”.",
    ],
    homework: [
      "Porównaj po angielsku dwa przedmioty z pokoju w trzech zdaniach.",
      "Napisz po angielsku reklamę zwykłego ołówka z pięcioma porównaniami.",
      "Porównaj po angielsku w ośmiu zdaniach dwie gry lub dwa filmy i wskaż lepszy wybór na deszczowy dzień.",
    ],
    offline:
      "Ułóżcie piórniki w szereg i opisujcie go po angielsku: „longer than”, „the heaviest”.",
    differentiation: [
      "Zacznij od krótkich przymiotników i rysunku pod każdym zdaniem.",
      "Zdanie jest pełne dopiero z powodem po „because”.",
      "Dodaj „not as … as” i poproś o to samo zdanie na dwa sposoby.",
    ],
    keywords:
      "stopniowanie przymiotników, comparatives, superlatives, porównania, than, przymiotniki",
  },
} satisfies Record<string, PlanTexts>;
