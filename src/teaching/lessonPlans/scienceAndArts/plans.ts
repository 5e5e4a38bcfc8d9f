/*
 * Holds the Polish text of five ready lesson plans, for physics, chemistry, music, art and
 * technology, as one constant object with no logic or mutable state. A plan is found by its lesson
 * key, such as "fiz-sily", and each carries the same set of sections, from title and goals through
 * the lesson flow to homework and keywords. Most sections are arrays whose order carries meaning:
 * flow runs from the opening hook to the closing task, and differentiation goes from extra support
 * to a harder challenge. The offline and keywords sections are single strings, with keywords
 * separated by commas. The imported type is used only for checking and leaves nothing at run time.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * The satisfies clause at the end checks every plan against PlanTexts yet keeps the five exact
 * keys in the type, so a misspelt key fails to compile; a plain Record annotation would accept it.
 * Sections lean on each other: the bicycle flow needs the three faults prepared under materials,
 * so change both together. Worksheet numbers are chosen to come out evenly: the sledge gives 40 -
 * 25 = 15 N forward, the cart (20 - 5) / 5 = 3 m/s², the water 4 + 32 = 36 g, and the 4/4 bar 2 +
 * 1 beats, leaving one quarter note.
 */
export const plans = {
  "fiz-sily": {
    title: "Tarcie: wróg czy sprzymierzeniec?",
    goals: [
      "Uczeń mierzy siłę tarcia siłomierzem.",
      "Uczeń wskazuje, od czego zależy tarcie.",
      "Uczeń wyznacza siłę wypadkową działającą na ciało.",
    ],
    successCriteria: [
      "Rysuję siły strzałkami o właściwym kierunku, zwrocie i długości.",
      "Wyjaśniam, dlaczego raz chcemy więcej tarcia, a raz mniej.",
    ],
    materials: [
      "Siłomierz i klocek z haczykiem dla grupy",
      "Papier ścierny, okrągłe ołówki i obciążniki",
      "Dwa zeszyty",
      "Papier w kratkę i linijki",
    ],
    flow: [
      "Przełóż na przemian kartki dwóch zeszytów i poproś dwie osoby, by rozdzieliły je, ciągnąc za grzbiety.",
      "Uczniowie ciągną klocek równym ruchem, odczytują siłomierz i uzasadniają, że odczyt mówi im o tarciu.",
      "Grupy badają po jednej zmianie: podłoże, obciążenie, ołówki pod klockiem, i wpisują wyniki do tabeli.",
      "Podaj sytuacje, np. hamowanie, zacięty zamek, oblodzony chodnik; uczniowie piszą „więcej” lub „mniej”.",
      "Narysujcie siły działające na klocek ciągnięty ze stałą prędkością i sprawdźcie długości strzałek.",
    ],
    activities: [
      "Bieżnik na próbę: buty całej klasy na pochylonej desce i pytanie, które zsuną się ostatnie.",
      "Poduszkowiec z balonu i płyty CD: co zrobiło się z tarciem?",
      "Dzień bez tarcia: opowiadanie, w którym znika ono o siódmej rano.",
    ],
    worksheet: [
      "Na sanki działa siła 40 N do przodu i 25 N tarcia; podaj wartość i zwrot siły wypadkowej.",
      "Klocek ciągnięty siłą 3 N porusza się ze stałą prędkością; ile wynosi siła tarcia?",
      "Podaj dwa miejsca w rowerze, w których tarcie ma być duże, i dwa, w których ma być małe.",
    ],
    homework: [
      "Narysuj biegnącą osobę, zaznacz, gdzie tarcie nie daje jej się poślizgnąć, i pokaż rysunek na lekcji.",
      "Połóż gumkę i monetę na książce, unoś jej brzeg i zapisz, co zsunie się pierwsze i dlaczego.",
      "Wózek o masie 5 kg pcha siła 20 N, a tarcie wynosi 5 N; oblicz jego przyspieszenie.",
    ],
    offline:
      "Prawdziwe klocki wystarczą za symulację, a wyniki zbierze wielki wykres rysowany kredą.",
    differentiation: [
      "Porównaj tylko dwa podłoża i narysuj strzałki razem z uczniem.",
      "Przewidźcie, co zmieni położenie klocka na węższym boku, i dopiero wtedy zmierzcie.",
      "Dlaczego ruszyć ciężką szafę jest trudniej niż potem ją przesuwać?",
    ],
    keywords: "siły, tarcie, siła wypadkowa, siłomierz, zasady dynamiki, opory ruchu",
  },
  "chem-reakcje": {
    title: "Reakcja czy przemiana fizyczna?",
    goals: [
      "Uczeń odróżnia reakcję chemiczną od przemiany fizycznej.",
      "Uczeń podaje oznaki reakcji, które zaobserwował.",
      "Uczeń zapisuje przebieg reakcji słownie, wskazując substraty i produkty.",
    ],
    successCriteria: [
      "Pytam, czy powstała nowa substancja, zanim powiem „reakcja”.",
      "Pracuję w okularach i niczego nie próbuję.",
    ],
    materials: [
      "Soda oczyszczona, ocet, sól i cukier",
      "Sok z czerwonej kapusty i kostki lodu",
      "Okulary ochronne i szklanki",
    ],
    flow: [
      "Wsyp cukier do wody, a sodę do octu, i zapytaj, w której szklance powstało coś, czego nie było.",
      "Spiszcie oznaki reakcji, a potem poszukajcie takich, które mylą, np. bąbelków w gotującej się wodzie.",
      "Grupy szukają nowych substancji: lód w cieple, sól w wodzie, ocet z sodą, ocet z sokiem z kapusty.",
      "Czytaj: gwóźdź rdzewieje, masło się topi, ciasto się piecze, kreda się kruszy; przy reakcji klasa wstaje.",
      "Zapiszcie słownie reakcję z dzisiejszej lekcji i wskażcie produkt, który uciekł ze szklanki.",
    ],
    activities: [
      "Kuchnia chemika: przepis na naleśniki z zaznaczonymi przemianami i reakcjami.",
      "Gaszenie świeczki gazem z sody i octu, przelanym jak woda; pokaz nauczyciela.",
      "Atomy z klocków: rozbierz substraty i zbuduj z tych samych części produkty.",
    ],
    worksheet: [
      "Dokończ słownie: magnez + tlen → __, i nazwij typ tej reakcji.",
      "Z 4 g wodoru i 32 g tlenu, które przereagowały całkowicie, powstała woda; ile gramów?",
      "Reakcja czy przemiana fizyczna: parowanie wody, spalanie świecy, rozpuszczanie soli, rdzewienie?",
    ],
    homework: [
      "Wypisz z domu dwie przemiany fizyczne i dwie reakcje chemiczne.",
      "Z dorosłym wlej łyżkę octu na łyżeczkę sody i opisz, po czym poznajesz, że to reakcja.",
      "Zapisz i uzgodnij równanie spalania magnezu w tlenie i policz atomy po obu stronach.",
    ],
    offline:
      "Porównajcie z bliska zardzewiałe i nowe gwoździe i opiszcie, co się zmieniło, a co nie.",
    differentiation: [
      "Daj kartę z pytaniami: co było, co jest i czy to nadal ta sama substancja.",
      "Każda próba kończy się nazwaną oznaką i zapisem słownym.",
      "Zapytaj, dlaczego podarcie kartki nie jest reakcją, choć nie da się go cofnąć.",
    ],
    keywords:
      "reakcje chemiczne, przemiany fizyczne, substraty i produkty, soda i ocet, równania reakcji",
  },
  "muz-nuty": {
    title: "Rytm na kubkach: wartości nut",
    goals: [
      "Uczeń rozpoznaje całą nutę, półnutę, ćwierćnutę i ósemkę.",
      "Uczeń wykonuje rytm z zapisu w metrum 4/4.",
      "Uczeń układa własny rytm i go zapisuje.",
    ],
    successCriteria: [
      "Utrzymuję równy puls, gdy inni grają coś innego.",
      "Sprawdzam, czy wartości nut wypełniają cały takt.",
    ],
    materials: ["Plastikowy kubek dla każdego", "Karty z nutami i pauzami", "Dzwonki lub pianino"],
    flow: [
      "Maszerujcie w równym pulsie i klaszczcie najpierw na każdy krok, potem na co drugi i na co czwarty.",
      "Dopasujcie do tych klaśnięć karty z nutami i sprawdźcie, jak zmieścić dwa klaśnięcia w jednym kroku.",
      "Grupy układają z kart dwa takty na 4/4 i ćwiczą je na kubkach, używając dna, brzegu i ławki.",
      "Jedna grupa gra, a pozostałe zapisują, co słyszą; o różnicach rozstrzyga powtórka, nie głosowanie.",
      "Złóżcie rytmy grup w jeden utwór i zakończcie go wspólną całą nutą na dzwonkach.",
    ],
    activities: [
      "Rytm z imion: klasa wystukuje listę obecności i szuka imion o takim samym rytmie.",
      "Dyrygent ciszy: pauza na znak ręki w najmniej oczekiwanym miejscu.",
      "Odgłosy kuchni ułożone w utwór z refrenem.",
    ],
    worksheet: [
      "Ile ćwierćnut trwa tyle co cała nuta, a ile ósemek tyle co półnuta?",
      "Uzupełnij takt na 4/4: półnuta, ćwierćnuta, __.",
      "Zapisz nutami rytm zdania „Dzisiaj gramy na kubkach” i wyklaszcz go.",
    ],
    homework: [
      "Wyklaszcz refren ulubionej piosenki i sprawdź, czy liczy się go na trzy, czy na cztery.",
      "Zapisz dwa takty na 4/4 z półnut, ćwierćnut i ósemek i naucz ich kogoś w domu.",
      "Ułóż rytm na dwa kuchenne przedmioty, zapisz go nutami i wykonaj z drugą osobą.",
    ],
    offline:
      "Puls trzyma jedna grupa, stukając stopami, bez podkładu z głośnika; co minutę zmienia ją następna.",
    differentiation: [
      "Zostań przy ćwierćnutach i półnutach i licz na głos razem z grupą.",
      "Dodaj ósemki i jedną pauzę w każdym takcie.",
      "Dodaj nutę z kropką lub takt na 3/4 i poproś o opis, co się zmieniło.",
    ],
    keywords: "wartości nut, rytm, ćwierćnuta, półnuta, metrum, takt, zapis nutowy",
  },
  "plast-techniki": {
    title: "Miasto z odcisków: frotaż i kolaż",
    goals: [
      "Uczeń wykonuje frotaż, czyli odbitkę faktury.",
      "Uczeń komponuje kolaż z własnych odbitek.",
      "Uczeń opisuje pracę, używając słów „faktura” i „kompozycja”.",
    ],
    successCriteria: [
      "Dobieram fakturę do tego, co przedstawiam.",
      "Układam elementy na próbę, zanim je przykleję.",
    ],
    materials: [
      "Cienki papier i kredki świecowe",
      "Liście, monety, siatka i tektura falista",
      "Nożyczki, klej i karton na tło",
    ],
    flow: [
      "Ukryj pod kartką przedmiot i pocieraj ją kredką, aż ktoś rozpozna, co wyłania się spod spodu.",
      "Uczniowie zbierają w sali pięć różnych odbitek i sprawdzają, jak zmienia je nacisk i kolor kredki.",
      "Z odbitek powstaje miasto: uczniowie wycinają domy, drzewa i ulice, przesuwają je i dopiero potem kleją.",
      "Cicha galeria: każdy zostawia przy dwóch pracach karteczkę z nazwą faktury, która działa najmocniej.",
      "Autorzy podpisują prace jak w muzeum: tytuł, technika, rok, i czytają jeden podpis na głos.",
    ],
    activities: [
      "Las Maxa Ernsta: jak z odbitek desek powstały drzewa, ptaki i niepokój?",
      "Spacer po fakturach wokół szkoły z kredką i notesem.",
      "Wspólna mapa: miasta z całej klasy połączone jedną ulicą.",
    ],
    worksheet: [
      "Narysuj samymi kreskami faktury: futro, mur, woda, trawa.",
      "Nazwij techniki: odbijanie faktury przez pocieranie, naklejanie skrawków, malowanie farbą wodną.",
      "Zaprojektuj w dwóch szkicach to samo miasto: spokojne i pełne ruchu.",
    ],
    homework: [
      "Odbij ołówkiem pięć faktur ze swojego domu i podpisz, skąd pochodzą.",
      "Zrób pocztówkę z wycinków starej gazety w najwyżej trzech kolorach i przynieś ją na lekcję.",
      "Połącz frotaż i rysunek w pracy „Niewidzialny lokator mojego domu” i przynieś ją na lekcję.",
    ],
    offline: "Przynieście książki o sztuce i szukajcie w nich prac, których chce się dotknąć.",
    differentiation: [
      "Przyklej przedmiot do ławki taśmą, żeby nie uciekał spod kartki.",
      "Ogranicz paletę do dwóch kolorów i poproś o pokazanie głębi.",
      "Poproś o kompozycję, w której jedna faktura gra zupełnie inną rolę niż w naturze.",
    ],
    keywords: "techniki plastyczne, frotaż, kolaż, faktura, kompozycja, Max Ernst",
  },
  "tech-rower": {
    title: "Rower gotowy do drogi",
    goals: [
      "Uczeń sprawdza stan techniczny roweru według listy.",
      "Uczeń wymienia obowiązkowe wyposażenie roweru.",
      "Uczeń sygnalizuje ręką zamiar skrętu.",
    ],
    successCriteria: [
      "Znajduję w rowerze usterkę i mówię, czym grozi.",
      "Wyjaśniam, komu ustępuję na skrzyżowaniu bez znaków.",
    ],
    materials: [
      "Rower z trzema przygotowanymi usterkami",
      "Pompka, kask i klucz do siodełka",
      "Makieta skrzyżowania i autka",
    ],
    flow: [
      "Wprowadź do sali rower z trzema usterkami i ogłoś, że wracasz nim dziś do domu; kto Cię powstrzyma?",
      "Uczniowie oglądają rower od kół w górę, tworzą listę przeglądu i zaznaczają, co jest obowiązkowe.",
      "Trzy stacje po pięć minut: pompowanie koła, dopasowanie kasku i siodełka, znaki ręką w marszu.",
      "Ustaw rower i auta na makiecie bez znaków; pary wskazują, kto jedzie pierwszy i dlaczego.",
      "Każdy wpisuje do karty przeglądu jedną rzecz, którą sprawdzi przed najbliższą jazdą.",
    ],
    activities: [
      "Tor na boisku: slalom, jazda po linii i zatrzymanie przed kredową kreską.",
      "Znaki z pudełka: losowanie znaku i pokazanie bez słów, co robi rowerzysta.",
      "Rozmowa z policjantem o karcie rowerowej i najczęstszych błędach.",
    ],
    worksheet: [
      "Skreśl to, co nie jest obowiązkowe w rowerze: hamulec, bagażnik, dzwonek, tylne światło odblaskowe.",
      "Narysuj skrzyżowanie bez znaków i zaznacz pojazd, któremu rowerzysta jadący prosto ustępuje.",
      "Ponumeruj kroki skrętu w lewo: sygnał ręką, spojrzenie za siebie, skręt, ustąpienie pierwszeństwa.",
    ],
    homework: [
      "Sprawdź z dorosłym hamulce i opony w rowerze lub hulajnodze i zapisz, co wymaga naprawy.",
      "Zaprojektuj kartę przeglądu roweru z sześcioma punktami i rysunkami i pokaż ją na lekcji.",
      "Narysuj drogę do szkoły i opisz, jak pokonać trzy trudne miejsca; rysunek pokaż na lekcji.",
    ],
    offline:
      "Narysujcie skrzyżowanie kredą na boisku i przejdźcie je pieszo, każdy jako inny pojazd.",
    differentiation: [
      "Daj rower z jedną usterką i listę z obrazkami.",
      "Usterki ułóżcie od najgroźniejszej i uzasadnijcie kolejność.",
      "Dodaj na makiecie tramwaj lub drogę dla rowerów i zapytaj, co się zmienia.",
    ],
    keywords:
      "rower, karta rowerowa, bezpieczeństwo na drodze, przegląd roweru, pierwszeństwo, znaki drogowe",
  },
} satisfies Record<string, PlanTexts>;
