/*
 * Holds the Polish wording of five early-years lessons, keyed by plan id, as constant data with no
 * logic. Each plan runs from aims and materials through the ordered lesson steps to worksheet,
 * homework, a variant without the internet or a screen, and differentiation. The same sentences,
 * apart from the keywords, serve as keys in the english map, so both must be edited together.
 * Keywords have no entry there, and looking them up would give undefined. PlanTexts is imported as
 * a type only, so it is erased on compilation and adds no runtime dependency.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * Using satisfies checks every plan against PlanTexts yet keeps the five ids as known keys, so
 * plans["wcz-droga"] is typed and a misspelt id is an error; annotating the constant as
 * Record<string, PlanTexts> would accept any string. Ids need quotes because of their hyphens, and
 * renaming one breaks code that uses it. Array order carries meaning: flow is taught from first to
 * last, and differentiation goes from more support to more challenge, as in "wcz-emocje": two
 * feelings with a card, then a sentence with a reason, then two feelings at once. List lengths may
 * differ: that plan has two materials, the others three.
 */
export const plans = {
  "wcz-pory-roku": {
    title: "Rok w czterech walizkach",
    goals: [
      "Uczeń wymienia pory roku we właściwej kolejności.",
      "Uczeń podaje oznaki każdej pory roku w przyrodzie.",
      "Uczeń dobiera ubranie do pogody.",
    ],
    successCriteria: [
      "Wymieniam pory roku, zaczynając od dowolnej.",
      "Podaję dwie oznaki pory roku, którą mamy dzisiaj.",
    ],
    materials: ["Cztery pudełka po butach", "Szalik i okulary słoneczne", "Papier i kredki"],
    flow: [
      "Wyjmij z torby szalik i okulary słoneczne i zapytaj, dokąd i kiedy wybiera się ich właściciel.",
      "Wyjrzyjcie przez okno i zapiszcie znaki dzisiejszej pory roku: na niebie, na drzewach i na ludziach.",
      "Cztery grupy pakują pudełka-walizki: rysują pogodę, ubranie, zabawę i zwierzę swojej pory roku.",
      "Grupy pokazują zawartość walizek bez podawania nazwy, a reszta zgaduje i mówi, co ją zdradziło.",
      "Ustawcie pudełka po kolei i zastanówcie się, czy lepszy jest rząd, czy koło.",
    ],
    activities: [
      "Dyżurny pogody: codzienny rysunek pogody w kalendarzu i wspólne liczenie po miesiącu.",
      "Taniec drzewa, które budzi się, szumi, gubi liście i zasypia.",
      "Nasze drzewo: klasa wybiera jedno przy szkole i rysuje je w każdej porze roku.",
    ],
    worksheet: [
      "Narysuj to samo drzewo cztery razy, w każdej porze roku.",
      "Dopisz brakującą porę roku: wiosna, lato, __, zima.",
      "Dopasuj porę roku: sanki, żniwa, przylot bocianów, grzybobranie.",
    ],
    homework: [
      "W drodze do domu znajdź trzy znaki pory roku i opowiedz o nich przy kolacji.",
      "Zapytaj kogoś starszego, jak bawił się zimą, i naucz się jednej takiej zabawy.",
      "Przez trzy dni patrz rano w to samo miejsce za oknem i opowiedz, co się w nim zmieniło.",
    ],
    offline:
      "Wybierzcie się na spacer wokół szkoły i przynieście do pudełka prawdziwe znaki pory roku.",
    differentiation: [
      "Daj gotowe obrazki do włożenia do dwóch pudełek: lata i zimy.",
      "Poproś o dwa znaki z przyrody i jeden z życia ludzi.",
      "Porównajcie, co robią zimą jeż, bocian i wiewiórka i dlaczego każde co innego.",
    ],
    keywords: "pory roku, wiosna, lato, jesień, zima, pogoda, kalendarz",
  },
  "wcz-przyroda": {
    title: "Las ma piętra: kto gdzie mieszka?",
    goals: [
      "Uczeń pokazuje na rysunku runo, podszyt i korony drzew.",
      "Uczeń mówi, na którym piętrze lasu żyje wybrane zwierzę.",
      "Uczeń podaje zasady zachowania się w lesie.",
    ],
    successCriteria: [
      "Pokazuję piętro lasu i nazywam jednego jego mieszkańca.",
      "Podaję jedną zasadę dobrego gościa w lesie i mówię, po co ona jest.",
    ],
    materials: [
      "Długi pas szarego papieru",
      "Obrazki leśnych roślin i zwierząt",
      "Szyszka, kora i mech",
    ],
    flow: [
      "Puść w obieg szyszkę, korę i mech; dzieci z zamkniętymi oczami zgadują, z jakiego miejsca pochodzą.",
      "Narysuj na papierze wysoki las i opowiedz o nim jak o domu: runo, nad nim podszyt, a najwyżej korony.",
      "Grupy przyklejają swoje obrazki na właściwym piętrze, a przy każdym mówią, co zwierzę tam robi.",
      "Udawaj turystę, który szuka dzięcioła w mchu, a jagód na czubku sosny, i pozwól się poprawiać.",
      "Ustalcie trzy zasady gości lasu i znajdźcie do każdej gest bez słów.",
    ],
    activities: [
      "Leśna orkiestra: każde piętro ma swój odgłos, a dyrygent budzi las o świcie.",
      "Sieć ze sznurka: dziecko podaje go zwierzęciu lub roślinie, której potrzebuje.",
      "Ślady na piasku lub w plastelinie i zagadka, kto tędy szedł.",
    ],
    worksheet: [
      "Narysuj drzewo i umieść tam, gdzie żyją, wiewiórkę, dzięcioła i mrówki.",
      "Skreśl to, co nie rośnie w polskim lesie: mech, jagoda, kaktus, paproć, sosna.",
      "Dokończ zdanie: „W lesie nie hałasuję, bo…”.",
    ],
    homework: [
      "Opowiedz domownikom, kto mieszka w lesie najwyżej, a kto przy samej ziemi.",
      "Znajdź na spacerze trzy różne liście i powiedz, czym się różnią.",
      "Opowiedz komuś, co stałoby się z wiewiórką, gdyby z lasu zniknęły wysokie drzewa.",
    ],
    offline: "Idźcie do parku i poszukajcie trzech pięter między trawą a czubkami drzew.",
    differentiation: [
      "Zostaw dwa piętra i zwierzęta, które dziecko już zna.",
      "Zapytaj, co zwierzę je i czy znajdzie to na swoim piętrze.",
      "Daj zwierzę, które zmienia piętra, np. kunę, i poproś o wyjaśnienie po co.",
    ],
    keywords: "las, warstwy lasu, zwierzęta leśne, rośliny, ochrona przyrody, runo i podszyt",
  },
  "wcz-droga": {
    title: "Lewo, prawo, lewo: droga do szkoły",
    goals: [
      "Uczeń przechodzi przez jezdnię po pasach dopiero wtedy, gdy jest to bezpieczne.",
      "Uczeń wyjaśnia, co znaczą światła dla pieszych.",
      "Uczeń pokazuje, gdzie nosić odblask i po co.",
    ],
    successCriteria: [
      "Staję przed pasami, patrzę w obie strony i dopiero wtedy idę.",
      "Mówię, kto mnie widzi dzięki odblaskowi.",
    ],
    materials: ["Biała taśma na pasy", "Czerwone i zielone kółko", "Latarka i odblask"],
    flow: [
      "Zgaś światło, oświetl latarką najpierw ciemną kurtkę, potem odblask, i zapytaj, co zauważy kierowca.",
      "Naklej na podłodze pasy i przećwiczcie krok po kroku: stań, popatrz, posłuchaj, przejdź.",
      "Grupy grają pieszych, samochody i światła; co trzy minuty na Twój znak role się zmieniają.",
      "Podawaj sytuacje, np. „zielone, ale jedzie karetka”; dzieci przy pasach idą lub stoją i mówią dlaczego.",
      "Z zamkniętymi oczami dzieci idą w myślach do szkoły i mówią, gdzie trzeba uważać najbardziej.",
    ],
    activities: [
      "Wyjście do najbliższego przejścia i liczenie, ilu kierowców zatrzymało się przed pasami.",
      "Pokaz mody odblaskowej: czy widać nas z przodu, z tyłu i z boku?",
      "Zabawa ruchowa: czerwone kółko zamienia w posągi, zielone pozwala iść spokojnym krokiem.",
    ],
    worksheet: [
      "Narysuj światła dla pieszych i pokoloruj to, przy którym wolno wejść na pasy.",
      "Ponumeruj po kolei: przechodzę, staję przed pasami, patrzę w lewo, w prawo i znowu w lewo.",
      "Piłka wypadła Ci na ulicę; narysuj, co robisz.",
    ],
    homework: [
      "Pokaż komuś w domu, gdzie masz odblask, i sprawdźcie razem, czy widać go z każdej strony.",
      "W drodze ze szkoły policz przejścia dla pieszych i powiedz, które jest najtrudniejsze i dlaczego.",
      "Wybierz z dorosłym najbezpieczniejszą drogę na plac zabaw i wyjaśnij, dlaczego właśnie tę.",
    ],
    offline:
      "Na dywanie ułóżcie ulicę z gazet, klocków i skakanek, a pieszymi niech będą maskotki.",
    differentiation: [
      "Przejdź z dzieckiem za rękę i mówcie kroki na głos, zanim pójdzie samo.",
      "Dodaj przejście bez świateł i zapytaj, po czym poznać, że można iść.",
      "Postaw przy pasach pudełko, które zasłania widok, i zapytaj, co zrobić teraz.",
    ],
    keywords:
      "bezpieczna droga, przejście dla pieszych, odblask, sygnalizacja świetlna, pieszy, ruch drogowy",
  },
  "wcz-emocje": {
    title: "Pogoda w środku: nazywam emocje",
    goals: [
      "Uczeń nazywa radość, smutek, złość i strach.",
      "Uczeń rozpoznaje emocje po twarzy i głosie.",
      "Uczeń zna spokojny sposób na złość.",
    ],
    successCriteria: [
      "Mówię, co czuję, zdaniem „Czuję…, bo…”.",
      "Pokazuję jeden sposób, który pomaga mi się uspokoić.",
    ],
    materials: ["Karty pogody dla każdego: słońce, deszcz, burza, mgła", "Pacynka lub maskotka"],
    flow: [
      "Powiedz „dzień dobry” cztery razy: wesoło, smutno, ze złością i ze strachem; dzieci zgadują, co czujesz.",
      "Dzieci wybierają kartę pogody, która pasuje do ich nastroju; kto chce, mówi dlaczego.",
      "Pacynka opowiada kłopoty, np. „ktoś zburzył mi wieżę”, a grupy odgrywają, jak jej pomóc.",
      "Pokaż miną emocję; dzieci podnoszą kartę i kończą zdanie „Ktoś tak się czuje, gdy…”.",
      "Trzy razy powąchajcie wymyślony kwiat i zdmuchnijcie wymyśloną świeczkę, a potem porównajcie nastrój.",
    ],
    activities: [
      "Kącik spokoju: klasa wybiera, co w nim leży i kiedy można z niego skorzystać.",
      "Malowanie muzyki: jakie kolory ma utwór wesoły, a jakie smutny?",
      "Poczta dobrych słów: każdy losuje osobę i mówi jej jedną miłą i prawdziwą rzecz.",
    ],
    worksheet: [
      "Narysuj swoją twarz, gdy ktoś Cię pochwali, i drugą, gdy zgubisz ulubioną zabawkę.",
      "Dokończ zdanie: „Złoszczę się, kiedy…, a wtedy pomaga mi…”.",
      "Kuba nie chce wejść do ciemnego pokoju; nazwij to, co czuje, i narysuj, jak mu pomożesz.",
    ],
    homework: [
      "Powiedz komuś w domu, co Cię dziś ucieszyło.",
      "Zapytaj bliską osobę, co pomaga jej w złości, i wypróbujcie to razem.",
      "Opowiedz domownikom bajkę o kimś, kto się bał i znalazł na to sposób.",
    ],
    offline: "Zagrajcie w lustro: jedno dziecko robi minę, a drugie odbija ją i nazywa.",
    differentiation: [
      "Zostaw dwie emocje i pozwól pokazać kartę zamiast mówić.",
      "Zachęć do podania powodu i poproś o zdanie z „bo”.",
      "Poszukajcie chwil, w których czuje się dwie rzeczy naraz, np. radość i strach przed występem.",
    ],
    keywords: "emocje, uczucia, złość, radość, strach, jak się uspokoić, relacje w klasie",
  },
  "early-otoczenie": {
    title: "Nasza okolica na wielkiej mapie",
    goals: [
      "Uczeń nazywa ważne miejsca w okolicy i mówi, kto w nich pracuje.",
      "Uczeń pokazuje na prostym planie drogę do szkoły.",
      "Uczeń wie, kiedy i jak zadzwonić pod numer 112.",
    ],
    successCriteria: [
      "Pokazuję na planie szkołę i mówię, co stoi w pobliżu.",
      "Wiem, kogo poprosić o pomoc, gdy się zgubię.",
    ],
    materials: ["Arkusz papieru z zaznaczoną szkołą", "Pudełka po herbacie i klej", "Samochodzik"],
    flow: [
      "Opisz miejsce z okolicy bez jego nazwy, np. „rano pachnie tu chlebem”, i poczekaj na odpowiedź.",
      "Rozłóż na podłodze arkusz ze szkołą w środku i dorysujcie drogi, którymi dzieci przychodzą.",
      "Grupy robią z pudełek sklep, bibliotekę, przychodnię i straż pożarną i szukają im miejsca na planie.",
      "Jedno dziecko prowadzi samochodzik, a klasa mówi tylko „prosto”, „w lewo” i „w prawo”, aż do celu.",
      "Podaj kłopot, np. „pali się śmietnik”; dzieci pokazują na planie, kto pomoże, i ćwiczą rozmowę ze 112.",
    ],
    activities: [
      "Wywiad z kimś, kto pracuje w szkole, o tym, co robi przed pierwszym dzwonkiem.",
      "Trzy zdania na wagę złota: co się stało, gdzie jestem, jak się nazywam; zabawa w telefon alarmowy.",
      "Pocztówka z rysunkiem miejsca, które warto pokazać gościom.",
    ],
    worksheet: [
      "Narysuj drogę ze szkoły do sklepu i zaznacz na niej przejście dla pieszych.",
      "Połącz w pary: chleb, książka, gorączka oraz biblioteka, przychodnia, piekarnia.",
      "Napisz nazwę swojej miejscowości i dwa miejsca, które w niej lubisz.",
    ],
    homework: [
      "Nazwij na głos trzy budynki, które mijasz w drodze do szkoły.",
      "Zapytaj dorosłego, jak wyglądała jego okolica, gdy chodził do pierwszej klasy.",
      "Opowiedz domownikom drogę ze szkoły do domu tak, jakby mieli iść nią pierwszy raz.",
    ],
    offline:
      "Krótki spacer zastąpi mapę w internecie; plan powstanie z tego, co dzieci zapamiętają.",
    differentiation: [
      "Zostaw na planie tylko szkołę i dwa miejsca, które dziecko zna.",
      "Drogę dziecko opisuje słowami „obok”, „naprzeciwko” i „za”.",
      "Dziecko projektuje coś, czego w okolicy brakuje, i szuka na to dobrego miejsca.",
    ],
    keywords: "moja okolica, plan okolicy, zawody, numer 112, miejsca publiczne, droga do szkoły",
  },
} satisfies Record<string, PlanTexts>;
