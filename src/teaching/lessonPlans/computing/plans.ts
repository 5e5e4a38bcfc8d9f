/*
 * Holds the Polish wording of five lesson plans, three on computing and two on online safety and
 * AI, as one plain object keyed by plan id. Nothing is computed here: a reader picks an id and
 * gets back a record whose parts run from title and goals through the lesson steps to homework and
 * keywords. The parts of a plan lean on each other, since the steps use the things listed under
 * its materials, so an edit to one part can leave another out of step. The import is type-only and
 * vanishes when compiled, so loading this module pulls in no other code through it.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * The closing `satisfies` checks each entry against PlanTexts but keeps the five ids as literal
 * keys, so a mistyped id fails to compile; annotating the constant as Record<string, PlanTexts>
 * would lose that. Arrays keep teaching order, and `flow` reads as a sequence, while `offline` and
 * `keywords` are single strings, the latter comma-separated. Numbers within a plan are linked: in
 * "inf-algorytm" each yes/no question halves the range, so 1 to 100 takes seven because 2^6 = 64
 * is too few and 2^7 = 128 is enough. Change that range and the title must follow; likewise 16
 * needs four questions and 1000 needs ten.
 */
export const plans = {
  "inf-kodowanie": {
    title: "Robot w klasie: programujemy krokami",
    goals: [
      "Uczeń układa polecenia we właściwej kolejności.",
      "Uczeń zapisuje drogę za pomocą strzałek.",
      "Uczeń znajduje i poprawia błąd w zapisie.",
    ],
    successCriteria: [
      "Układam ze strzałek program, który doprowadza robota do celu.",
      "Sprawdzam program krok po kroku, zanim powiem, że działa.",
    ],
    materials: [
      "Plansza 4 na 4 pola z taśmy na podłodze",
      "Karty ze strzałkami",
      "Maskotka jako skarb",
    ],
    flow: [
      "Zostań robotem, który rozumie tylko „krok”, „w lewo” i „w prawo”, a klasa niech doprowadzi Cię do okna.",
      "Na planszy z taśmy ustalcie, co znaczy każda strzałka, i przejdźcie razem pierwszy krótki program.",
      "Pary układają strzałkami drogę do skarbu z omijaniem kałuż, a inne dziecko przechodzi ją dokładnie.",
      "Ułóż program z jedną złą strzałką; dzieci szukają jej oczami i dopiero potem chodzą po planszy.",
      "Zapytaj, jak krócej zapisać cztery takie same strzałki, i wypróbujcie pomysł na robocie.",
    ],
    activities: [
      "Taniec z programu: cztery ruchy na kartach, powtórzone trzy razy.",
      "Bransoletka z kodu: koralik czerwony, niebieski, niebieski i od początku.",
      "Kanapka dla robota: dzieci mówią, a Ty robisz dosłownie to, co słyszysz.",
    ],
    worksheet: [
      "Narysuj planszę 4 na 4 i zapisz strzałkami drogę z lewego dolnego rogu do prawego górnego.",
      "Zapisz krócej: w prawo, w prawo, w prawo, w górę, w górę.",
      "Ponumeruj po kolei: namydlam ręce, odkręcam wodę, wycieram ręce, spłukuję mydło.",
    ],
    homework: [
      "Zaprogramuj domownika: pięcioma poleceniami doprowadź go z kuchni do pokoju.",
      "Powiedz po kolei, jak zrobić kanapkę, i sprawdź z kimś, czy żaden krok nie zginął.",
      "Wymyśl gest, który znaczy „powtórz trzy razy”, i poprowadź nim kogoś przez pokój.",
    ],
    offline:
      "Ta lekcja z założenia nie ma ekranu; robotem jest człowiek, a programem karty na podłodze.",
    differentiation: [
      "Ułóż połowę drogi i poproś o dokończenie jej dwiema strzałkami.",
      "Dodaj kałużę na najkrótszej drodze i poproś o nowy program.",
      "Poproś o drogę, w której wolno skręcać tylko w prawo.",
    ],
    keywords: "kodowanie, programowanie, strzałki, kodowanie na dywanie, algorytm, robot",
  },
  "inf-algorytm": {
    title: "Siedem pytań do celu: algorytm",
    goals: [
      "Uczeń wyjaśnia, czym jest algorytm, i podaje przykład z życia.",
      "Uczeń wyszukuje element, dzieląc zakres na pół.",
      "Uczeń zapisuje sposób postępowania tak, że inni mogą go powtórzyć.",
    ],
    successCriteria: [
      "Mój zapis działa, nawet gdy ktoś wykonuje go dosłownie.",
      "Porównuję dwa sposoby, licząc ich kroki.",
    ],
    materials: [
      "Osiem kart z liczbami dla zespołu",
      "Duże kartki i flamastry",
      "Słownik lub inna gruba książka",
    ],
    flow: [
      "Poproś o liczbę od 1 do 100 i odgadnij ją, pytając tylko „czy jest większa niż…?”; klasa liczy pytania.",
      "Uczniowie odkrywają Twoją sztuczkę, wypróbowują ją w parach i rysują jako schemat z pytaniami.",
      "Zespoły porządkują zakryte karty, odkrywając naraz tylko dwie, i zapisują swój przepis krok po kroku.",
      "Przepis wędruje do innego zespołu, który wykonuje go dosłownie; każde „domyśl się” trzeba poprawić.",
      "Znajdźcie w grubej książce jedno słowo dwoma sposobami i oceńcie, kiedy szybszy sposób nie zadziała.",
    ],
    activities: [
      "Sieć sortująca narysowana kredą, po której chodzą osoby z liczbami.",
      "Algorytm na origami: instrukcja bez rysunków i porównanie tego, co powstało.",
      "Program w Scratchu, w którym duszek zgaduje pomyślaną liczbę.",
    ],
    worksheet: [
      "Ile pytań „czy jest większa niż…?” zawsze wystarczy, by odgadnąć liczbę od 1 do 16?",
      "Zapisz w krokach, jak znaleźć najmniejszą z pięciu liczb, porównując po dwie.",
      "Popraw kolejność: zalej wrzątkiem, wypij, włóż torebkę do kubka, poczekaj, aż ostygnie.",
    ],
    homework: [
      "Zapisz w siedmiu krokach, jak zawiązać buty, i poproś kogoś, by zrobił dokładnie to, co czyta.",
      "Narysuj schemat decyzji, czy zabrać parasol, z co najmniej dwoma pytaniami; pokaż go na lekcji.",
      "Uporządkuj liczby 7, 2, 9, 4, zamieniając tylko sąsiednie, i sprawdź, czy da się to zrobić szybciej.",
    ],
    offline:
      "Komputerem może być klasa: osiem osób z kartami ustawia się po kolei, a reszta dyktuje porównania.",
    differentiation: [
      "Zacznij od zgadywania liczb od 1 do 10 i osi, na której skreśla się odpadające.",
      "Poproś o policzenie porównań i o jeden pomysł, jak mieć ich mniej.",
      "Ile pytań trzeba dla liczb do 1000 i skąd to wiadomo bez prób?",
    ],
    keywords: "algorytmy, algorytm, wyszukiwanie binarne, sortowanie, schemat blokowy, Scratch",
  },
  "inf-internet": {
    title: "Sprawdzam, zanim uwierzę",
    goals: [
      "Uczeń układa krótkie i trafne zapytanie do wyszukiwarki.",
      "Uczeń ocenia, czy źródło jest wiarygodne.",
      "Uczeń podaje, skąd pochodzi informacja.",
    ],
    successCriteria: [
      "Potwierdzam ważną informację w dwóch niezależnych źródłach.",
      "Odróżniam reklamę od zwykłego wyniku wyszukiwania.",
    ],
    materials: [
      "Komputery lub tablety dla par",
      "Wydruk strony z wynikami wyszukiwania",
      "Encyklopedia lub atlas zwierząt",
    ],
    flow: [
      "Przeczytaj z powagą: „Od jutra przerwy trwają godzinę”, a potem zapytaj, kto uwierzył i dlaczego.",
      "Ułóżcie wspólnie cztery pytania do każdej informacji: kto to pisze, kiedy, skąd wie i kto to potwierdza.",
      "Pary szukają w trzech źródłach, ile waży słoń afrykański, i wyjaśniają, skąd wzięły się różnice.",
      "Na wydruku wyników uczniowie zaznaczają reklamy, a przy pozostałych piszą, w co kliknęliby najpierw.",
      "Każdy wybiera jedno z czterech pytań i mówi, której wiadomości z tego tygodnia je zada.",
    ],
    activities: [
      "Bitwa na hasła: kto znajdzie odpowiedź, wpisując najmniej słów?",
      "Zdjęcie bez podpisu: co można z niego odczytać, a co trzeba sprawdzić?",
      "Redakcja plotki: prawdziwa wiadomość, w której klasa zmienia jeden szczegół, i pytanie, co się stało.",
    ],
    worksheet: [
      "Zamień pytanie „co jedzą te małe kolczaste zwierzątka z ogrodu?” na dwa lub trzy słowa do wyszukiwarki.",
      "Co budzi podejrzenia i dlaczego: „Udostępnij i odbierz telefon” czy „Biblioteka czynna do 18.00”?",
      "Zapisz źródło tak, by ktoś je odnalazł: autor, tytuł i rok książki, którą masz w plecaku.",
    ],
    homework: [
      "Znajdź z dorosłym godziny otwarcia biblioteki i zapisz, po czym poznajesz, że są aktualne.",
      "Sprawdź wysokość Rysów w dwóch źródłach i napisz, któremu ufasz bardziej i dlaczego.",
      "Znajdź w sieci zdjęcie, którego wolno użyć, i zapisz jego autora oraz warunki.",
    ],
    offline:
      "Trzy książki z biblioteki i ich spisy treści też prowadzą do odpowiedzi; porównajcie, czy do tej samej.",
    differentiation: [
      "Daj dwie gotowe strony do porównania i zostaw tylko pytanie „kto to pisze?”.",
      "Oddaj do naprawy zapytanie, które przynosi za dużo wyników.",
      "Która strona jako pierwsza podała liczbę, którą reszta tylko przepisała?",
    ],
    keywords:
      "internet, wyszukiwanie informacji, wiarygodność źródeł, fałszywe wiadomości, prawa autorskie",
  },
  "safe-prywatnosc": {
    title: "Co mówi o mnie jedno zdjęcie?",
    goals: [
      "Uczeń rozpoznaje dane, których nie warto ujawniać w sieci.",
      "Uczeń tworzy silne hasło i wie, jak je chronić.",
      "Uczeń pyta o zgodę, zanim opublikuje czyjeś zdjęcie.",
    ],
    successCriteria: [
      "Przed publikacją sprawdzam, co widać w tle.",
      "Mówię „nie”, gdy ktoś prosi mnie o hasło lub kod.",
    ],
    materials: [
      "Wymyślone zdjęcie z wakacji",
      "Karty z danymi, np. hobby, adres, PIN",
      "Kartki samoprzylepne",
    ],
    flow: [
      "Pokaż wymyślone zdjęcie z biletem, tablicą szkoły i zegarem; co obca osoba wie już o jego autorze?",
      "Grupy dzielą karty na stosy „dla wszystkich”, „dla bliskich” i „tylko moje” i uzasadniają podział.",
      "Pary układają na niby hasła z czterech przypadkowych słów i próbują odgadnąć cudze po wskazówkach.",
      "Odczytaj „Tu administrator, podaj kod, bo stracisz konto”; uczniowie piszą, co zrobią krok po kroku.",
      "Każdy kończy zdanie „Zanim wrzucę czyjeś zdjęcie…” i wybiera ustawienie prywatności do sprawdzenia.",
    ],
    activities: [
      "Ślady dnia: lista miejsc i urządzeń, które dziś coś o nas zapisały.",
      "Zgoda na próbę: scenki, w których ktoś chce wrzucić śmieszne zdjęcie kolegi.",
      "Detektyw tła: co trzeba zasłonić na zdjęciu pokoju, zanim trafi do sieci?",
    ],
    worksheet: [
      "Skreśl to, czego nie podasz w grze: pseudonim, adres, ulubiony kolor, nazwisko, hasło.",
      "Kolega chce opublikować Wasze wspólne zdjęcie; napisz, o co powinien Cię zapytać.",
      "Znajdź trzy sygnały oszustwa: „PILNE: konto zniknie za godzinę, kliknij link i podaj hasło”.",
    ],
    homework: [
      "Sprawdź z dorosłym, które aplikacje w domowym telefonie widzą Wasze położenie, i wyłączcie zbędne.",
      "Spisz z domownikami trzy zasady publikowania rodzinnych zdjęć.",
      "Napisz dla młodszych uczniów scenkę, w której ktoś uprzejmie odmawia podania swoich danych.",
    ],
    offline:
      "Rozłóżcie na ławkach papierowe profile wymyślonych osób i zamalujcie to, co mówi za dużo.",
    differentiation: [
      "Daj karty tylko dwóch rodzajów: bezpieczne i tajne.",
      "Dołóż karty, które pasują do dwóch stosów, np. zdjęcie psa z numerem telefonu na obroży.",
      "Połączcie trzy niewinne informacje o wymyślonej osobie i sprawdźcie, co z nich wynika.",
    ],
    keywords: "prywatność, dane osobowe, hasło, zdjęcia w sieci, zgoda, oszustwa internetowe",
  },
  "safe-ai": {
    title: "AI mówi pewnie, ale czy prawdę?",
    goals: [
      "Uczeń wyjaśnia, dlaczego AI może podać nieprawdę.",
      "Uczeń sprawdza odpowiedź AI w niezależnym źródle.",
      "Uczeń ocenia, kiedy korzystanie z AI jest uczciwe.",
    ],
    successCriteria: [
      "Nie przepisuję odpowiedzi AI, dopóki jej nie sprawdzę.",
      "Mówię otwarcie, w czym AI mi pomogła.",
    ],
    materials: [
      "Wydrukowana odpowiedź AI z błędami",
      "Zakreślacze w trzech kolorach",
      "Podręczniki i encyklopedie",
    ],
    flow: [
      "Przeczytaj dwie notatki o Waszej okolicy, z przewodnika i od AI; klasa obstawia, która jest czyja.",
      "Zadaj AI przy klasie pytanie o historię Waszej szkoły i ustalcie, co wie, co zgaduje i po czym to poznać.",
      "Grupy sprawdzają wydruk w książkach i zaznaczają trzema kolorami: potwierdzone, błędne, nie wiadomo.",
      "Opisz pięć użyć AI, od planu nauki po wiersz oddany jako własny; uczniowie głosują, co jest uczciwe.",
      "Spiszcie umowę klasy w trzech zdaniach: do czego używamy AI, jak ją sprawdzamy i jak o tym mówimy.",
    ],
    activities: [
      "Człowiek kontra AI: dwa opisy tej samej wycieczki i szukanie szczegółów, których nie da się wymyślić.",
      "Warsztat poleceń: to samo pytanie zadane na trzy sposoby i porównanie odpowiedzi.",
      "Debata: czy obraz zrobiony przez AI może wygrać konkurs plastyczny?",
    ],
    worksheet: [
      "Wypisz trzy informacje, których nie wolno podać w rozmowie z AI, i wyjaśnij dlaczego.",
      "Popraw polecenie „napisz coś o wodzie” tak, aby odpowiedź pomogła w nauce do sprawdzianu.",
      "AI poleciła książkę, której nie ma w żadnym katalogu; opisz, co się stało i co robisz.",
    ],
    homework: [
      "Zapytaj dwie osoby, do czego używają AI, i zapisz jedną korzyść i jedno ryzyko.",
      "Wybierz akapit z podręcznika i ułóż trzy pytania sprawdzające, czy ktoś naprawdę go zrozumiał.",
      "Napisz w dziesięciu zdaniach, czy pracę wykonaną z pomocą AI można podpisać własnym nazwiskiem.",
    ],
    offline: "Rozdaj wydruki odpowiedzi AI i szukajcie w nich błędów z ołówkiem i książką w ręku.",
    differentiation: [
      "Podkreśl w wydruku trzy zdania i poproś o sprawdzenie tylko ich.",
      "Przy każdym poprawionym błędzie staje źródło: książka i strona.",
      "Zapytaj, skąd biorą się uprzedzenia w odpowiedziach AI i kto za nie odpowiada.",
    ],
    keywords:
      "sztuczna inteligencja, AI, sprawdzanie informacji, chatbot, uczciwość, halucynacje AI",
  },
} satisfies Record<string, PlanTexts>;
