/*
 * Holds the Polish wording of three early literacy lessons: hearing sounds in words, spelling with
 * „ó”, and reading with understanding. It is static data keyed by lesson id and checked against
 * PlanTexts, with no logic of its own. Except for the keywords, each string here also serves as a
 * lookup key in the English table of the same folder, so the exact spelling and punctuation matter
 * beyond display. Adding or rewording a sentence means adding or changing its key there as well.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * Because satisfies checks the object without widening it, the three ids stay known as exact keys
 * and each entry must still fit PlanTexts. The ids do not share one prefix: two begin with "wcz-"
 * and the third with "early-", so code that picks plans by prefix would split this group. The
 * compiler checks the shape of the texts, not whether they have a translation; a reworded sentence
 * passes here even when its old version is still the key in the English table.
 */
export const plans = {
  "wcz-gloski": {
    title: "Mówię jak robot: głoski w wyrazach",
    goals: [
      "Uczeń dzieli wyraz na sylaby i na głoski.",
      "Uczeń wskazuje pierwszą i ostatnią głoskę wyrazu.",
      "Uczeń odróżnia samogłoskę od spółgłoski.",
    ],
    successCriteria: [
      "Pokazuję na palcach, ile głosek słyszę w krótkim wyrazie.",
      "Podaję wyraz, który zaczyna się tą samą głoską co moje imię.",
    ],
    materials: [
      "Czerwone i niebieskie kartoniki",
      "Obrazki: kot, dom, ryba, mama",
      "Lusterko dla pary",
    ],
    flow: [
      "Przywitaj klasę głosem robota, mówiąc „k-o-t” i „l-a-s”, a dzieci niech odgadną słowa i pokażą je ruchem.",
      "Dzieci mówią przed lusterkiem „a”, „o”, „p”, „m” i sprawdzają, kiedy buzia jest otwarta, a kiedy nie.",
      "Pary układają pod obrazkiem kartonik za każdą głoskę: czerwony za samogłoskę, niebieski za spółgłoskę.",
      "Powiedz wyraz, a dzieci najpierw klaszczą sylaby, potem na palcach pokazują liczbę głosek.",
      "Ustaw klasę w pociąg: do wagonu wsiada, kto powie słowo na pierwszą głoskę swojego imienia.",
    ],
    activities: [
      "Woreczek skarbów: dziecko wyjmuje przedmiot i szuka w sali drugiego na tę samą głoskę.",
      "Gimnastyka ucha: na samogłoskę ręce w górę, na spółgłoskę przysiad.",
      "Rymowana lista obecności, np. „Ola – fasola”, którą układają same dzieci.",
    ],
    worksheet: [
      "Narysuj trzy rzeczy, których nazwy zaczynają się głoską „m”.",
      "Zamaluj w zeszycie tyle kratek, ile głosek słyszysz w słowach: nos, rama, but, sowa.",
      "Zmień pierwszą głoskę w słowach „kot”, „dom” i „bak” tak, żeby powstały nowe słowa.",
    ],
    homework: [
      "Powiedz domownikom trzy słowa na pierwszą głoskę Twojego imienia.",
      "Nazwij pięć rzeczy w kuchni i wyklaszcz ich sylaby.",
      "Mów do kogoś jak robot, głoska po głosce, i sprawdź, czy odgadnie pięć Twoich słów.",
    ],
    offline:
      "Otwórzcie okno, posłuchajcie przez minutę i podzielcie na sylaby nazwy wszystkiego, co słychać.",
    differentiation: [
      "Wybieraj słowa z trzech głosek, np. „las” i „dom”, i przeciągaj każdą z nich.",
      "Wybieraj słowa z dwóch sylab i pytaj także o drugą głoskę.",
      "Daj słowa z „sz” i „cz” i zapytaj, czy liter jest tyle samo co głosek.",
    ],
    keywords: "głoski, sylaby, samogłoski, spółgłoski, słuch fonemowy, nauka czytania",
  },
  "wcz-ortografia": {
    title: "Detektywi słów: kiedy piszemy „ó”?",
    goals: [
      "Uczeń podaje wyraz, w którym „ó” wymienia się na „o”.",
      "Uczeń poprawnie zapisuje poznane wyrazy z „ó”.",
      "Uczeń sprawdza pisownię w słowniku ortograficznym.",
    ],
    successCriteria: [
      "Przy słowie z „ó” podaję drugie słowo jako dowód.",
      "Sięgam po słownik, gdy mam wątpliwość.",
    ],
    materials: ["Pary kart, np. „lód” i „lody”", "Słowniki ortograficzne"],
    flow: [
      "Powieś szyld lodziarni „Lud na patyku” i zapytaj, co sprzedawca naprawdę obiecuje klientom.",
      "Grupy łączą karty: lód i lody, stół i stoły, wóz i wozy, a potem same układają regułę.",
      "Gra w pamięć: znalezioną parę zabiera ten, kto ułoży zdanie z obydwoma słowami.",
      "Podyktuj: mróz, nóż, ogród, wróbel; dzieci dopisują dowody, a słowo bez dowodu sprawdzają w słowniku.",
      "Dzieci wybierają jedno słowo do klasowej kartoteki i rysują do niego znak, który je przypomni.",
    ],
    activities: [
      "Legitymacja detektywa: pieczątka za każde słowo znalezione w czytance razem z dowodem.",
      "Skakanie po słowach: na „ó” skok obunóż, na „u” stanie na jednej nodze.",
      "Wspólna historyjka, w której muszą spotkać się mróz, wóz i miód.",
    ],
    worksheet: [
      "Wpisz „ó” lub „u”, a przy każdym „ó” dopisz dowód: st__ł, b__t, r__g, mr__z.",
      "Ułóż jedno zdanie, w którym są słowa „ogród” i „ogrody”.",
      "Znajdź słowo, które nie ma dowodu z „o”, i sprawdź je w słowniku: nóż, lód, król, stół.",
    ],
    homework: [
      "Znajdź na opakowaniach w kuchni trzy słowa z literą „ó” i przeczytaj je na głos.",
      "Mów komuś słowa z „ó”, a ta osoba niech szuka dowodu; potem się zamieńcie.",
      "Wymyśl rymowankę, która pomoże zapamiętać pisownię słowa „ogórek”, i naucz jej domowników.",
    ],
    offline: "Rozwieś słowa na korytarzu; pary chodzą z notesem i zbierają do nich dowody.",
    differentiation: [
      "Pokaż kilka przedmiotów i niech dziecko powie „stoły”, zanim zapisze „stół”.",
      "Dowód pada na głos przed zapisaniem słowa, a nie po nim.",
      "Pokaż, że „ó” wymienia się też na „e” i „a”, np. w parach pióro i pierze, wrócić i wracać.",
    ],
    keywords: "ortografia, pisownia ó, ó wymienne, słownik ortograficzny, reguły pisowni",
  },
  "early-czytanie": {
    title: "Czytam, robię, rozumiem",
    goals: [
      "Uczeń wykonuje polecenie, które czyta po cichu.",
      "Uczeń odpowiada na pytania: kto, gdzie i dlaczego.",
      "Uczeń pokazuje w tekście zdanie, z którego pochodzi odpowiedź.",
    ],
    successCriteria: [
      "Czytam po cichu i robię dokładnie to, co jest napisane.",
      "Pokazuję palcem miejsce w tekście, z którego to wiem.",
    ],
    materials: [
      "Paski z poleceniami, np. „Dotknij okna”",
      "Krótkie opowiadanie z czytanki",
      "Kredki",
    ],
    flow: [
      "Bez słowa pokazuj polecenia na paskach i czekaj, aż każde przeczyta i wykona cała klasa.",
      "Przeczytaj opowiadanie do połowy, zbierz pomysły na zakończenie i dopiero wtedy czytajcie dalej.",
      "Pary losują pytania kto, gdzie i dlaczego i kredką zaznaczają w tekście odpowiedzi.",
      "Przeczytaj pięć zdań o opowiadaniu, w tym dwa zmyślone; na zmyślone dzieci wstają i pokazują dowód.",
      "Każde dziecko czyta sąsiadowi na ucho jedno zdanie, które warto zapamiętać.",
    ],
    activities: [
      "Skarb w sali: pięć karteczek, z których każda mówi, gdzie szukać następnej.",
      "Teatr bez prób: jedna osoba czyta, a reszta od razu gra to, co słyszy.",
      "Rozsypane opowiadanie: zdania na paskach, które trzeba ułożyć po kolei.",
    ],
    worksheet: [
      "Przeczytaj i narysuj: mały pies siedzi pod dużym stołem, a na stole stoi dzbanek.",
      "Przeczytaj zdanie „Tosia wzięła parasol, bo padało” i odpowiedz, po co jej był parasol.",
      "Ponumeruj zdania po kolei: Ala zjadła bułkę, Ala poszła do sklepu, Ala kupiła bułkę.",
    ],
    homework: [
      "Przeczytaj komuś na głos trzy zdania z ulubionej książki.",
      "Przeczytaj krótką bajkę i opowiedz domownikom, kto w niej był i co zrobił.",
      "Przerwij czytanie w połowie, opowiedz własne zakończenie i sprawdź, co wymyślił autor.",
    ],
    offline: "Przynieście książki z biblioteki i wybierzcie opowiadanie, głosując na okładki.",
    differentiation: [
      "Daj trzy krótkie zdania dużym drukiem i pierwsze przeczytaj razem z dzieckiem.",
      "Po cichej lekturze poproś o wymyślenie pytania dla sąsiada.",
      "Zapytaj o coś, czego tekst nie mówi wprost, np. co czuje bohater i po czym to poznać.",
    ],
    keywords: "czytanie ze zrozumieniem, nauka czytania, opowiadanie, pytania do tekstu, czytanka",
  },
} satisfies Record<string, PlanTexts>;
