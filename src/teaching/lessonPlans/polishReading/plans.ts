/*
 * Holds five Polish-language lesson plans as plain data, with no functions and nothing computed.
 * Each plan sits under an id starting with "pol-" and carries the same set of fields, so code that
 * can read one entry can read the others. The texts are Polish sentences meant for people: goals
 * and criteria for pupils, steps for the teacher, tasks for the worksheet and home. The imported
 * type is used only at compile time, to check the shape of the entries, so the import leaves
 * nothing behind at run time.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * The closing satisfies checks every entry against PlanTexts but keeps the five ids as literal
 * keys, so keyof typeof plans stays a union; a Record annotation would widen it to string. Flow is
 * an ordered sequence: in "pol-rozprawka" the third step hands a paragraph to the opponents and
 * the fourth has them mark it, so swapping them breaks the lesson. Materials must follow the steps
 * too: three highlighter colours there match argument, explanation and example. Each plan keeps
 * three goals, two criteria, five flow steps and three items each in activities, worksheet,
 * homework and differentiation. Keywords are one comma-separated string, not an array.
 */
export const plans = {
  "pol-czytanie": {
    title: "Czytamy między wierszami",
    goals: [
      "Uczeń odróżnia informację podaną wprost od tego, czego się domyśla.",
      "Uczeń odróżnia fakt od opinii.",
      "Uczeń uzasadnia odczytanie utworu cytatem.",
    ],
    successCriteria: [
      "Do każdego wniosku wskazuję słowa, z których go wyciągam.",
      "Pytam tekst o to, czego nie mówi wprost.",
    ],
    materials: ["Bajka „Ptaszki w klatce” Ignacego Krasickiego", "Zakreślacze w dwóch kolorach"],
    flow: [
      "Powiedz „świetnie, że już jesteś” trzema tonami i zapytaj, skąd wiadomo, co naprawdę myślisz.",
      "Uczniowie czytają bajkę i zaznaczają jednym kolorem to, co wiedzą, a drugim miejsca na domysły.",
      "Pary wymieniają się trzema pytaniami: co jest w tekście, co z niego wynika i co o tym sądzimy.",
      "Podaj sześć zdań o bajce; uczniowie dzielą je na fakty i opinie, a przy faktach podają numer wersu.",
      "Przeczytajcie bajkę na dwa głosy i sprawdźcie, po czyjej stronie jest klasa: młodego czy starego czyżyka.",
    ],
    activities: [
      "Torba poszlak: z trzech rzeczy, które w niej są, klasa odtwarza dzień właściciela.",
      "Dwa sprawozdania z tego samego meczu i szukanie słów, które zdradzają kibica.",
      "Dopisany wers: co odpowiedziałby młody czyżyk?",
    ],
    worksheet: [
      "Przeczytaj: „Ola trzeci raz spojrzała na zegar i sięgnęła po płaszcz”; co wiesz, a czego się domyślasz?",
      "Fakt czy opinia: „Kraków leży nad Wisłą”, „Kraków jest najpiękniejszy”, „W Krakowie jest Wawel”?",
      "Napisz dwa tytuły notatki o klasie, która zebrała 120 kg karmy dla schroniska: rzeczowy i zachęcający.",
    ],
    homework: [
      "Wybierz stronę ulubionej książki i wypisz z niej trzy informacje podane wprost.",
      "Znajdź w domu ulotkę lub reklamę i wypisz z niej jeden fakt, jedną opinię i jedną zachętę.",
      "Porównaj dwa teksty o tym samym wydarzeniu i opisz w pięciu zdaniach, co każdy z nich pomija.",
    ],
    offline: "Rozdaj pocięte wersy; klasa najpierw układa bajkę, a dopiero potem ją czyta.",
    differentiation: [
      "Objaśnij dawne słowa przed czytaniem i pytaj najpierw o to, kto mówi i do kogo.",
      "Po każdym wniosku zapytaj: „po czym to poznajesz?”.",
      "Osadź bajkę w jej czasie: co mogła znaczyć dla czytelników po pierwszym rozbiorze?",
    ],
    keywords:
      "czytanie ze zrozumieniem, fakt i opinia, wnioskowanie, bajka Krasickiego, cytat, informacja",
  },
  "pol-lektura": {
    title: "Sąd nad bohaterem lektury",
    goals: [
      "Uczeń ocenia postępowanie bohatera i podaje przykład z książki.",
      "Uczeń przedstawia racje innej osoby, nawet gdy się z nią nie zgadza.",
      "Uczeń szybko odnajduje w lekturze potrzebną scenę.",
    ],
    successCriteria: [
      "Każdą cechę bohatera popieram sceną z książki.",
      "Zmieniam zdanie, gdy usłyszę mocniejszy dowód.",
    ],
    materials: ["Egzemplarze omawianej lektury", "Karty ról: sąd, obrona, oskarżenie, świadkowie"],
    flow: [
      "Odczytaj akt oskarżenia bohatera, np. Gereba z „Chłopców z Placu Broni”, który zdradził swoich.",
      "Oskarżenie i obrona zaznaczają w książce sceny, a świadkowie ćwiczą zeznania w imieniu postaci.",
      "Trwa rozprawa: każda strona ma trzy minuty, świadkowie po jednej, a sąd notuje tylko dowody.",
      "Sąd pisze wyrok w dwóch zdaniach i wskazuje scenę, która przeważyła; reszta pisze, czy się z nim zgadza.",
      "Ustawcie się na linii od „winny” do „niewinny” i posłuchajcie osoby, która zmieniła dziś miejsce.",
    ],
    activities: [
      "Plecak postaci: pięć przedmiotów, bez których nie da się jej zrozumieć.",
      "List po latach od bohatera do osoby, którą skrzywdził.",
      "Mapa książki: miejsca akcji z krótkim cytatem na każdym przystanku.",
    ],
    worksheet: [
      "Wpisz do tabeli trzy cechy wybranego bohatera i numery stron, które ich dowodzą.",
      "Napisz trzy pytania, które zadasz bohaterowi jako świadkowi.",
      "Wskaż chwilę, w której bohater mógł postąpić inaczej, i opisz, co by się wtedy stało.",
    ],
    homework: [
      "Narysuj bohatera lektury, podpisz trzy jego cechy i pokaż rysunek na lekcji.",
      "Napisz w pięciu zdaniach mowę w obronie postaci, której nie lubisz.",
      "Porównaj bohatera lektury z postacią z filmu lub gry: opisz dwa podobieństwa i dwie różnice.",
    ],
    offline: "Odegrajcie jedną scenę dwa razy: tak jak w książce i tak, jak mogła się potoczyć.",
    differentiation: [
      "Podaj numery trzech stron, na których warto szukać dowodów.",
      "Szukajcie dowodów na te cechy, których narrator nie nazywa.",
      "Powierz rolę sędziego i poproś o pytania, na które trudno odpowiedzieć jednym słowem.",
    ],
    keywords:
      "lektura, bohater literacki, charakterystyka, Chłopcy z Placu Broni, cechy postaci, dyskusja",
  },
  "pol-srodki": {
    title: "Wiersz, który rusza ze stacji",
    goals: [
      "Uczeń rozpoznaje epitet, porównanie, uosobienie i wyraz dźwiękonaśladowczy.",
      "Uczeń wyjaśnia, co dany środek robi z wyobraźnią czytelnika.",
      "Uczeń używa środków poetyckich we własnym tekście.",
    ],
    successCriteria: [
      "Nazywam środek poetycki i mówię, po co poeta go użył.",
      "Zamieniam zwykłe zdanie na takie, które słychać lub widać.",
    ],
    materials: ["Tekst „Lokomotywy” Juliana Tuwima", "Kredki w czterech kolorach", "Paski papieru"],
    flow: [
      "Przeczytaj wymyśloną instrukcję obsługi lokomotywy, a zaraz potem początek wiersza; co się zmieniło?",
      "Czytajcie „Lokomotywę” chórem, przyspieszając, a potem zaznaczcie słowa, które naprawdę słychać.",
      "Każda z czterech grup wypisuje przykłady jednego środka i dodaje, co dzięki nim widać lub słychać.",
      "Pary zapisują cytat z wiersza zwykłym zdaniem, a sąsiedzi nazywają środek, który przy tym zginął.",
      "Każdy pisze na pasku wers o szkolnym dzwonku; ułóżcie z pasków wspólny wiersz i przeczytajcie go.",
    ],
    activities: [
      "Pocztówka dźwiękowa z przerwy zapisana samymi wyrazami dźwiękonaśladowczymi.",
      "Aukcja porównań: klasa licytuje najświeższe dokończenie słów „cicho jak…”.",
      "Poezja w sporcie: które słowa komentatorów są przenośne?",
    ],
    worksheet: [
      "Nazwij środki w zdaniu: „Srebrny księżyc zagląda do okna jak ciekawski sąsiad”.",
      "Dopisz po dwa nieoczywiste epitety do słów: deszcz, cisza, korytarz.",
      "Zapisz „Wiał silny wiatr” trzy razy: z porównaniem, z uosobieniem i z wyrazem dźwiękonaśladowczym.",
    ],
    homework: [
      "Wypisz z tekstu ulubionej piosenki trzy epitety i wybierz najciekawszy z nich.",
      "Opisz śniadanie w czterech wersach, używając porównania i wyrazu dźwiękonaśladowczego.",
      "Napisz wiersz o miejscu, którego nie nazwiesz, tak aby czytelnik odgadł je dzięki środkom poetyckim.",
    ],
    offline:
      "Zróbcie słuchowisko na żywo: jedna grupa czyta wiersz, druga gra pociąg na ławkach i kartkach.",
    differentiation: [
      "Zostaw dwa środki i daj po jednym przykładzie jako wzór.",
      "Wykreślcie jeden epitet i sprawdźcie, co wiersz na tym traci.",
      "Zapytaj, jak rytm i długość wersów pomagają pociągowi jechać.",
    ],
    keywords:
      "środki stylistyczne, środki poetyckie, epitet, porównanie, uosobienie, onomatopeja, Lokomotywa, wiersz",
  },
  "pol-formy": {
    title: "Zaproszenie, które działa",
    goals: [
      "Uczeń pisze zaproszenie i ogłoszenie ze wszystkimi potrzebnymi informacjami.",
      "Uczeń dopasowuje słowa do adresata.",
      "Uczeń poprawia tekst po uwagach kolegi lub koleżanki.",
    ],
    successCriteria: [
      "Z mojego tekstu wiadomo: kto, kogo, na co, kiedy i gdzie.",
      "Zwracam się do adresata grzecznie i wielką literą.",
    ],
    materials: ["Przykłady zaproszeń i ogłoszeń", "Kartki pocztowe lub bloczki"],
    flow: [
      "Odczytaj: „Zapraszam, będzie super, przyjdźcie wszyscy!”, spakuj torbę i zapytaj, dokąd idziemy.",
      "Grupy porównują zaproszenie, ogłoszenie i SMS i układają listę informacji, bez których tekst zawodzi.",
      "Każdy pisze zaproszenie na wymyślone wydarzenie, np. Noc Planszówek, a sąsiad sprawdza je z listą.",
      "Powieś teksty w sali; klasa stawia kropkę przy tych, dzięki którym trafiłaby tam na czas.",
      "Uczniowie skreślają ze swojego tekstu jedno zbędne słowo i dopisują jedno, którego zabrakło.",
    ],
    activities: [
      "Klasowa poczta: prawdziwe zaproszenie na lekcję dla dyrekcji lub młodszej klasy.",
      "Ogłoszenie parami: jedna osoba zgubiła smoka, a druga właśnie go znalazła.",
      "Ten sam tekst trzy razy: do przyjaciela, do babci i do burmistrza.",
    ],
    worksheet: [
      "Dopisz to, czego brakuje: „Zgubiono niebieską rękawiczkę, proszę o kontakt”.",
      "Zamień SMS „kino 17 przy fontannie?” na uprzejme zaproszenie dla nowej osoby w klasie.",
      "Popraw zapis zwrotów w liście: „droga babciu, czekam na ciebie i na twój list”.",
    ],
    homework: [
      "Napisz zaproszenie na swoje urodziny i sprawdź, czy wiadomo, kiedy i gdzie się odbędą.",
      "Napisz ogłoszenie o klasowej zbiórce książek, które zmieści się na kartce wielkości dłoni.",
      "Napisz dwa zaproszenia na ten sam pokaz, dla kolegi i dla dyrekcji, i podkreśl różnice.",
    ],
    offline:
      "Puśćcie zaproszenie głuchym telefonem; które szczegóły przepadły i dlatego trzeba je zapisać?",
    differentiation: [
      "Daj kartę z pytaniami: kto, kogo, na co, kiedy i gdzie.",
      "Jedno zdanie ma naprawdę zachęcać, i to bez słowa „super”.",
      "Poproś o odpowiedź odmowną, po której nikomu nie będzie przykro.",
    ],
    keywords:
      "zaproszenie, ogłoszenie, list, formy wypowiedzi, zwroty grzecznościowe, pisanie tekstów",
  },
  "pol-rozprawka": {
    title: "Teza, argument, przykład: rozprawka",
    goals: [
      "Uczeń formułuje tezę, której da się bronić.",
      "Uczeń popiera argument przykładem z lektury.",
      "Uczeń buduje akapit, który prowadzi czytelnika krok po kroku.",
    ],
    successCriteria: ["Odróżniam argument od przykładu.", "Każdy akapit kończę powrotem do tezy."],
    materials: [
      "Wzorcowy akapit pocięty na zdania",
      "Zakreślacze w trzech kolorach",
      "Lista lektur",
    ],
    flow: [
      "Podaj tezę „Telefony powinny spędzać przerwę w szafkach”; każdy staje po jednej ze stron i podaje powód.",
      "Uczniowie składają pocięty akapit i nazywają rolę zdań: argument, wyjaśnienie, przykład, powrót do tezy.",
      "Pary piszą jeden akapit w obronie swojej tezy, z przykładem z lektury, i oddają go przeciwnikom do oceny.",
      "Przeciwnicy zakreślają trzema kolorami argument, wyjaśnienie i przykład; brak koloru to wskazówka.",
      "Ułóżcie klasową listę pierwszych zdań, które nie zaczynają się od „W dzisiejszych czasach”.",
    ],
    activities: [
      "Argument na wagę: klasa układa pięć argumentów od najsłabszego do najmocniejszego.",
      "Adwokat diabła: minuta na obronę tezy, z którą się nie zgadzam.",
      "Bank przykładów: jedna lektura i trzy tezy, do których się przyda.",
    ],
    worksheet: [
      "Zamień pytanie „Czy warto czasem przegrać?” na tezę i dopisz do niej dwa argumenty.",
      "Co jest argumentem, a co przykładem: „Przyjaźń dodaje odwagi”, „Nemeczek wraca bronić placu”?",
      "Napisz kontrargument do zdania „Zadania domowe uczą systematyczności” i odpowiedz na niego.",
    ],
    homework: [
      "Napisz tezę i dwa argumenty na temat: czy warto mówić prawdę, gdy jest niewygodna?",
      "Napisz akapit z przykładem z lektury do tezy „Odwaga to nie brak strachu”.",
      "Napisz rozprawkę na co najmniej 200 słów z dwoma przykładami: czy jeden człowiek może coś zmienić?",
    ],
    offline: "Zdania zapisane na paskach papieru łatwo przełożyć, zanim trafią na czysto.",
    differentiation: [
      "Daj początki zdań: „Uważam, że…”, „Świadczy o tym…”, „Widać to w…”.",
      "Po przykładzie musi paść zdanie, które łączy go z tezą.",
      "Poproś o akapit z kontrargumentem i odpowiedzią, która nikogo nie obraża.",
    ],
    keywords: "rozprawka, teza, argumenty, egzamin ósmoklasisty, wypowiedź argumentacyjna, akapit",
  },
} satisfies Record<string, PlanTexts>;
