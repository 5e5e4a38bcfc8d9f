/*
 * Holds four ready-made Polish language lessons for teachers, on spelling, parts of speech,
 * sentence structure and idioms, as plain data with no logic. Each lesson sits under a string id
 * and runs from aims through a lesson flow to homework, a screen-free variant and search-style
 * keywords. The imported type is used only to check the shape at compile time, so the import
 * leaves nothing behind at run time. Array order matters in the flow, where later steps build on
 * earlier ones: the grammar lesson, for example, first fills in the match report and at the end
 * strikes adjectives out of it.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * Using satisfies checks every plan against PlanTexts yet keeps the four exact ids in the inferred
 * type; an annotation of Record<string, PlanTexts> would widen them to string. Some wrong Polish
 * is deliberate and must survive spell-checking: „spszedał gżyby… pżed” holds exactly the three
 * errors the task promises (sprzedał, grzyby, przed), while „Jeż” is correct. Likewise „wziąć nogi
 * za plecy” is a twisted idiom for pupils to restore, and the headline ending in „zniknęło” lacks
 * its subject on purpose. Numbers inside a step must agree: rolls 1 to 4 match the four parts of
 * speech, 5 and 6 give a free choice.
 */
export const plans = {
  "pol-ortografia": {
    title: "Rz czy ż? Pisownia z dowodem",
    goals: [
      "Uczeń uzasadnia pisownię „rz” i „ż” wymianą głosek lub regułą.",
      "Uczeń odróżnia wyrazy, które brzmią tak samo, a znaczą co innego.",
      "Uczeń poprawia własny tekst, korzystając ze słownika.",
    ],
    successCriteria: [
      "Podaję dowód na pisownię, np. morze, bo morski.",
      "Znajduję w swoim tekście miejsca, które warto sprawdzić.",
    ],
    materials: [
      "Karty z wyrazami z „rz” i „ż”",
      "Krótki tekst powieszony w rogu sali",
      "Słowniki ortograficzne",
    ],
    flow: [
      "Zapisz „może” i „morze” i poproś o zdanie, które przez taką pomyłkę staje się śmieszne.",
      "Zespoły dzielą karty według dowodu: wymiana głosek, „rz” po spółgłosce, słowa do zapamiętania.",
      "Dyktando w ruchu: jedna osoba czyta zdanie w rogu sali, wraca i dyktuje je z pamięci drugiej.",
      "Pary wymieniają się tekstami i stawiają kropkę przy linijce z błędem; autor szuka go ze słownikiem.",
      "Uczniowie wybierają wyraz, który ich dziś zaskoczył, i dopisują do niego skojarzenie na plakacie.",
    ],
    activities: [
      "Zdania-potworki: kto zmieści najwięcej wyrazów z „rz” w jednym sensownym zdaniu?",
      "Szpital wyrazów: klasa leczy szyldy i ogłoszenia z błędami sfotografowane w okolicy.",
      "Ortograficzne kalambury: drużyna zgaduje wyraz, ale punkt daje dopiero poprawny zapis.",
    ],
    worksheet: [
      "Wpisz „rz” lub „ż” i podaj dowód: wie__yć, ksią__ka, dru__yna, rowe__ysta.",
      "Popraw trzy błędy: „Jeż spszedał gżyby na targu pżed szkołą”.",
      "Ułóż zdania ze słowami „każe” i „karze” tak, żeby było widać różnicę znaczeń.",
    ],
    homework: [
      "Znajdź w książce pięć wyrazów z „rz” i przeliteruj je komuś na głos.",
      "Wybierz trzy wyrazy z „ż” i wytłumacz domownikom, skąd wiadomo, jak je zapisać.",
      "Opowiedz historię, w której wystąpi co najmniej sześć wyrazów z „rz” po spółgłosce.",
    ],
    offline: "Pary siadają plecami do siebie, dyktują sobie zdania, a potem porównują kartki.",
    differentiation: [
      "Daj tylko wyrazy z dowodem i podpowiedz, jakiego pokrewnego słowa szukać.",
      "W czasie pisania uczeń stawia kropkę nad słowem, co do którego ma wątpliwość, i sprawdza je na końcu.",
      "Dodaj wyjątki po „p” i „k”, np. „kształt”, i poproś o ułożenie z nich rymowanki.",
    ],
    keywords:
      "ortografia, pisownia rz i ż, dyktando, reguły ortograficzne, słownik, wymiana głosek",
  },
  "pol-gramatyka": {
    title: "Mecz bez czasowników: części mowy",
    goals: [
      "Uczeń rozpoznaje rzeczownik, czasownik, przymiotnik i przysłówek.",
      "Uczeń zadaje pytania, na które odpowiadają części mowy.",
      "Uczeń świadomie dobiera słowa, aby zdanie mówiło więcej.",
    ],
    successCriteria: [
      "Nazywam część mowy i podaję pytanie, które mi pomogło.",
      "Wyjaśniam, co przymiotnik lub przysłówek dodał do zdania.",
    ],
    materials: [
      "Opis meczu z usuniętymi czasownikami",
      "Kostka do gry dla grupy",
      "Kartki w czterech kolorach",
    ],
    flow: [
      "Przeczytaj z emocjami opis meczu bez ani jednego czasownika i zapytaj, kto właściwie wygrał.",
      "Uczniowie uzupełniają opis i dzielą jego słowa według pytań: kto lub co, co robi, jaki, jak.",
      "Rosnące zdanie: liczba oczek od 1 do 4 wskazuje część mowy, którą gracz dokłada, a 5 i 6 dają wybór.",
      "Czytaj słowa: szybki, szybko, szybkość, przyspieszyć; uczniowie unoszą kartkę w kolorze części mowy.",
      "Skreślcie z opisu wszystkie przymiotniki i zdecydujcie, które z nich warto przywrócić.",
    ],
    activities: [
      "Komentator sportowy: uczeń relacjonuje, co robi klasa, używając samych czasowników.",
      "Rodziny wyrazów: z jednego rdzenia powstają cztery części mowy na jednej gałęzi.",
      "Zwariowane zdania: każdy dopisuje część mowy na złożonej kartce, nie widząc reszty.",
    ],
    worksheet: [
      "Wypisz rzeczowniki, czasownik i przymiotniki: „Stary zegar głośno tyka w pustym pokoju”.",
      "Utwórz od słowa „praca” czasownik, przymiotnik i przysłówek.",
      "Ułóż zdanie według wzoru: przymiotnik, rzeczownik, czasownik, przysłówek.",
    ],
    homework: [
      "Opisz swój pokój w trzech zdaniach i podkreśl wszystkie rzeczowniki.",
      "Rozbuduj zdanie „Pies biegnie” o dwa przymiotniki i przysłówek i podpisz części mowy.",
      "Napisz opowiadanie z czterech zdań, z których każde zaczyna się inną częścią mowy.",
    ],
    offline:
      "Zróbcie żywe zdanie: osoby trzymające słowa siadają, gdy klasa zawoła ich część mowy.",
    differentiation: [
      "Zacznij od dwóch kolorów: rzeczowników i czasowników.",
      "Dodaj słowa, które łatwo pomylić, np. „bieg” i „biega”.",
      "Użyjcie słowa „piec” w dwóch zdaniach i poszukajcie innych, które tak zmieniają część mowy.",
    ],
    keywords: "części mowy, rzeczownik, czasownik, przymiotnik, przysłówek, gramatyka",
  },
  "pol-zdania": {
    title: "Kto to zrobił? Podmiot i orzeczenie",
    goals: [
      "Uczeń znajduje w zdaniu podmiot i orzeczenie.",
      "Uczeń odróżnia zdanie od równoważnika zdania.",
      "Uczeń rozwija zdanie tak, by podawało więcej informacji.",
    ],
    successCriteria: [
      "Zaczynam od orzeczenia i pytam, kto lub co wykonuje czynność.",
      "Sprawdzam, czy podmiot pasuje do orzeczenia.",
    ],
    materials: ["Nagłówki wycięte z gazet", "Nożyczki i koperty"],
    flow: [
      "Napisz nagłówek „Wczoraj w szkolnej stołówce zniknęło” i pozwól dopytać, czego najbardziej w nim brakuje.",
      "Uczniowie szukają w nagłówkach orzeczenia, potem podmiotu, a te bez orzeczenia odkładają na osobny stos.",
      "Pary tną trzy zdania na słowa i oddają koperty sąsiadom, którzy je składają i rozwijają o szczegóły.",
      "Przeczytaj „Ania biegnie” i „Biegniemy na autobus”; uczniowie tłumaczą, gdzie schował się drugi podmiot.",
      "Każdy układa nagłówek o tej lekcji, a klasa wybiera ten, który najwięcej mówi w pięciu słowach.",
    ],
    activities: [
      "Milczący świadek: podmiot pokazuje się gestem, a klasa dopowiada orzeczenie.",
      "Zdanie na sznurku: określenia wiesza się obok słowa, o którym coś mówią.",
      "Redakcja: skracanie przydługich zdań z podręcznika do samego podmiotu i orzeczenia.",
    ],
    worksheet: [
      "Podkreśl podmiot jedną linią, a orzeczenie dwiema: „Nad rzeką krążą białe mewy”.",
      "Zamień równoważnik „Wyjazd o ósmej” na zdanie.",
      "Dopisz orzeczenia: „Mój brat i moja siostra __”, „Cała klasa __”, „Nikt nie __”.",
    ],
    homework: [
      "Napisz trzy zdania o swoim weekendzie i podkreśl w nich podmioty i orzeczenia.",
      "Rozwiń zdanie „Pociąg odjeżdża” tak, aby było wiadomo, jaki to pociąg, skąd i kiedy rusza.",
      "Napisz zagadkę z pięciu zdań, w której podmiot pojawi się dopiero w ostatnim.",
    ],
    offline: "Przynieście stare gazety i rozwińcie ich najkrótsze nagłówki w pełne zdania.",
    differentiation: [
      "Wybieraj krótkie zdania, w których podmiot stoi na początku.",
      "Przestaw szyk zdania i zapytaj, czy podmiot się zmienił.",
      "Daj zdania typu „Świta” lub „Zimno mi” i zapytaj, co z ich podmiotem.",
    ],
    keywords: "podmiot, orzeczenie, części zdania, równoważnik zdania, składnia, nagłówek",
  },
  "pol-frazeologia": {
    title: "Co ma piernik do wiatraka?",
    goals: [
      "Uczeń wyjaśnia znaczenie związków frazeologicznych.",
      "Uczeń odróżnia znaczenie dosłowne od przenośnego.",
      "Uczeń używa związku frazeologicznego w pasującej sytuacji.",
    ],
    successCriteria: [
      "Objaśniam powiedzenie, nie powtarzając jego słów.",
      "Wiem, kiedy powiedzenie pasuje, a kiedy brzmi nie na miejscu.",
    ],
    materials: [
      "Karty ze związkami frazeologicznymi",
      "Słowniki frazeologiczne",
      "Kartki A4 i flamastry",
    ],
    flow: [
      "Pokaż bez słów „bujać w obłokach” i „mieć muchy w nosie”, a klasa niech odgadnie oba powiedzenia.",
      "Grupy rysują znaczenie dosłowne swojej karty po jednej stronie kartki, a przenośne po drugiej.",
      "Pary piszą rozmowę w sklepie lub w autobusie, w której trzy powiedzenia padają w dobrym momencie.",
      "Odczytaj przekręcone powiedzenia, np. „wziąć nogi za plecy”; uczniowie przywracają poprawną postać.",
      "Uczniowie opisują dzisiejszy dzień jednym związkiem frazeologicznym, a sąsiad zgaduje, co się stało.",
    ],
    activities: [
      "Muzeum dosłowności: wystawa rysunków, do których goście dopisują powiedzenia.",
      "Śladami mitów: skąd się wzięły puszka Pandory i koń trojański?",
      "Wyprawa do innych języków: po angielsku nie leje jak z cebra, tylko padają koty i psy.",
    ],
    worksheet: [
      "Połącz w pary: syzyfowa praca, pięta achillesowa, nić Ariadny oraz ratunek, słaby punkt, trud bez końca.",
      "Dokończ: rzucać słowa na __, mieć dwie lewe __, kupić kota w __.",
      "Ułóż zdania ze zwrotami „złamać nogę” i „złamać słowo” i zaznacz znaczenie przenośne.",
    ],
    homework: [
      "Zapytaj kogoś w domu o ulubione powiedzenie i napisz, co ono znaczy.",
      "Napisz ogłoszenie o zaginionym parasolu, używając dwóch związków frazeologicznych.",
      "Wymyśl związek frazeologiczny o telefonie i napisz do niego hasło słownikowe z przykładem.",
    ],
    offline: "Zapytajcie po kolei trzy dorosłe osoby w szkole, co znaczy wylosowane powiedzenie.",
    differentiation: [
      "Daj powiedzenia o częściach ciała i trzy znaczenia do wyboru.",
      "Poproś o sytuację, w której powiedzenie by pasowało, i o taką, w której uraziłoby kogoś.",
      "Zmieńcie w powiedzeniu jedno słowo i poszukajcie miejsc, w których ktoś zrobił to celowo.",
    ],
    keywords: "frazeologia, związki frazeologiczne, powiedzenia, znaczenie przenośne, mity greckie",
  },
} satisfies Record<string, PlanTexts>;
