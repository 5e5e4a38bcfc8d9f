/*
 * Holds the Polish wording of five lesson plans, two on nature and three on the water cycle,
 * plants and the human body, as plain data with no functions. Each plan sits under a topic id, and
 * the same id heads a row in planList.ts, which adds the subject and the class levels. The two are
 * joined by that string alone, so a renamed id has to change in both places. Within a plan the
 * fields lean on each other: the flow uses the listed materials, and the worksheet and homework
 * ask about what the flow has shown, so an edit to one often calls for a look at the rest.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * The closing `satisfies` checks each plan against PlanTexts but keeps the exact keys in the type;
 * an annotation of Record<string, PlanTexts> would widen them to string. Inner quotations use „
 * and ”, which do not end a double-quoted string as a straight quote would. Numbers must agree
 * across fields: the 6 m in the flow of "prz-organizm" is the longest string in its materials. In
 * "bio-czlowiek", 70 squeezes a minute make 70 × 60 × 24 = 100,800 a day, and 19 beats in 15
 * seconds make 19 × 4 = 76 a minute.
 */
export const plans = {
  przyroda: {
    title: "Badacz pyta, mierzy i sprawdza",
    goals: [
      "Uczeń planuje proste doświadczenie, zmieniając w nim tylko jedną rzecz.",
      "Uczeń zapisuje wyniki pomiarów w tabeli.",
      "Uczeń odróżnia obserwację od wniosku.",
    ],
    successCriteria: [
      "Mówię, co w doświadczeniu zmieniam, a co zostawiam takie samo.",
      "Wyciągam wniosek dopiero po obejrzeniu wszystkich wyników.",
    ],
    materials: [
      "Paski ręcznika papierowego, gazety i zeszytu",
      "Kubki z zabarwioną wodą",
      "Linijki i zegar z sekundnikiem",
    ],
    flow: [
      "Rozlej odrobinę wody, podaj trzy rodzaje papieru i zapytaj, czym wytrzeć i skąd ta pewność.",
      "Zaplanujcie uczciwą próbę: co musi być równe w każdym kubku i po czym poznamy zwycięzcę?",
      "Grupy zanurzają końce pasków na dwie minuty, mierzą, jak wysoko doszła woda, i powtarzają próbę.",
      "Zbierzcie wyniki w jednej tabeli i poszukajcie pomiaru, który nie pasuje do innych, oraz jego przyczyny.",
      "Dokończcie: „Teraz wiemy, że…, ale nadal nie wiemy, czy…”.",
    ],
    activities: [
      "Dziennik pogody: dwa tygodnie pomiarów i własna prognoza na piętnasty dzień.",
      "Lupa na parapecie: pięć szczegółów, których gołym okiem nie widać.",
      "Rzeżucha w trzech miejscach klasy i codzienny pomiar linijką.",
    ],
    worksheet: [
      "Ola chce sprawdzić, czy rzeżucha kiełkuje w ciemności; co powinna zmienić, a co zostawić takie samo?",
      "Wskaż obserwację: „liść ma 7 cm”, „liść jest najładniejszy”, „liść jutro spadnie”.",
      "Dobierz przyrząd (lupa, termometr, kompas) do pytania: gdzie jest północ, jak ciepło, ile nóg ma mrówka?",
    ],
    homework: [
      "Patrz przez pięć minut w jedno miejsce za oknem i zapisz pięć faktów, bez ocen i domysłów.",
      "Powieś dwie mokre chusteczki w różnych miejscach domu i zapisz, która wyschła szybciej i dlaczego.",
      "Sprawdź, czy sól przyspiesza topnienie kostki lodu; zapisz pytanie, przewidywanie, wynik i wniosek.",
    ],
    offline:
      "Relację z doświadczenia narysujcie w czterech kadrach, jak komiks, zamiast nagrywać film.",
    differentiation: [
      "Daj gotową tabelę i prowadź pomiary krok po kroku.",
      "Przed zanurzeniem pasków każdy zapisuje przewidywanie i jego powód.",
      "Niech uczeń zaplanuje następną próbę, która sprawdzi wpływ szerokości paska.",
    ],
    keywords: "doświadczenie, obserwacja, wniosek, metody badania przyrody, pomiar, przyrządy",
  },
  "prz-organizm": {
    title: "Podróż kanapki przez organizm",
    goals: [
      "Uczeń wymienia po kolei odcinki przewodu pokarmowego.",
      "Uczeń opisuje, co dzieje się z pokarmem w każdym z nich.",
      "Uczeń uzasadnia, dlaczego warto dokładnie gryźć.",
    ],
    successCriteria: [
      "Pokazuję na sobie, którędy wędruje pokarm.",
      "Wyjaśniam, po co organizm trawi pokarm.",
    ],
    materials: [
      "Kromki chleba i wafle ryżowe bez glutenu",
      "Sznurki o długości 25 cm, 6 m i 1,5 m",
      "Kartki z nazwami narządów",
    ],
    flow: [
      "Zapytaj o alergie, rozdaj po kęsie chleba lub wafla i niech klasa żuje go minutę; jak zmienia się smak?",
      "Opowiedz drogę kęsa; uczniowie pokazują ją na sobie i przy każdym narządzie mówią, co się tam dzieje.",
      "Grupy układają przewód pokarmowy ze sznurków, podpisują go i szukają sposobu, by zmieścić 6 m w brzuchu.",
      "Jedna osoba idzie wzdłuż sznurka jako kanapka, a klasa opowiada, co spotyka ją na przystankach.",
      "Uczniowie piszą do swojego żołądka jedno zdanie: podziękowanie albo obietnicę.",
    ],
    activities: [
      "Żywy model: klasa ustawia się jak przełyk i przesuwa piłkę kolejnymi uściskami.",
      "Talerz na jutro: śniadanie złożone z obrazków i uzasadnienie każdego wyboru.",
      "Wyścig tabletek musujących: cała kontra pokruszona, i rozmowa, co to mówi o gryzieniu.",
    ],
    worksheet: [
      "Ułóż po kolei: żołądek, jama ustna, jelito cienkie, przełyk, jelito grube.",
      "Narysuj zarys ciała i zaznacz w nim serce, płuca i żołądek.",
      "Wyjaśnij, po co gryziemy, używając słów: zęby, ślina, kawałki.",
    ],
    homework: [
      "Policz, ile razy gryziesz jeden kęs chleba, i porównaj wynik z kimś z domu.",
      "Napisz w pięciu zdaniach pamiętnik ziarnka grochu, które wędruje przez układ pokarmowy.",
      "Ułóż jadłospis na jeden dzień i przy każdym posiłku napisz, co daje organizmowi.",
    ],
    offline:
      "Odrysujcie na szarym papierze jedną osobę i wklejcie w sylwetkę narządy z kolorowych kartek.",
    differentiation: [
      "Daj kartki z rysunkami narządów i poproś o ułożenie trzech pierwszych.",
      "Do każdego odcinka poproś o jeden czasownik, np. miażdży, miesza, wchłania.",
      "Zapytaj, po co jelito cienkie jest tak długie i pofałdowane od środka.",
    ],
    keywords: "układ pokarmowy, trawienie, organizm człowieka, narządy, żołądek, zdrowe odżywianie",
  },
  "prz-woda": {
    title: "Woda zmienia postać",
    goals: [
      "Uczeń rozpoznaje trzy stany skupienia wody.",
      "Uczeń nazywa topnienie, krzepnięcie, parowanie i skraplanie.",
      "Uczeń opisuje krążenie wody w przyrodzie.",
    ],
    successCriteria: [
      "Podaję przykład każdej przemiany z własnego domu.",
      "Wyjaśniam, skąd biorą się krople na zimnej szybie.",
    ],
    materials: [
      "Kostki lodu",
      "Czajnik, rękawica kuchenna i zimna pokrywka do pokazu",
      "Metalowy talerzyk, wełniana szmatka i kubek wody",
      "Karty z nazwami przemian",
    ],
    flow: [
      "Połóż kostkę lodu na dłoni chętnej osoby i zapytaj, co znika, co się pojawia i skąd bierze się zimno.",
      "Z dala od uczniów trzymaj w rękawicy zimną pokrywkę nad parą z czajnika; grupy rysują, co widzą.",
      "Grupy kładą lód na metalu, na wełnie i w wodzie, zgadują kolejność topnienia i co 3 minuty notują zmiany.",
      "Opisuj zdarzenia, np. „okulary zaparowały po wejściu do domu”; uczniowie unoszą kartę z nazwą przemiany.",
      "Narysujcie wspólnie drogę kropli z kałuży do chmury i z powrotem i podpiszcie strzałki.",
    ],
    activities: [
      "Wyścig kałuż: obrysowanie kałuży kredą i sprawdzanie jej brzegu na każdej przerwie.",
      "Deszcz w słoiku z ciepłą wodą, przykrytym talerzykiem z lodem.",
      "Sztuka lodu: zamrażanie liści w foremkach i wystawa, która znika.",
    ],
    worksheet: [
      "Nazwij przemiany: lód → woda, woda → para, para → woda, woda → lód.",
      "Wyjaśnij, dlaczego pranie schnie także wtedy, gdy nie świeci słońce.",
      "Wybierz temperaturę, w której zamarza czysta woda: 0°C, 10°C czy 100°C.",
    ],
    homework: [
      "Wlej po trzy łyżki wody na talerz i do szklanki, zaczekaj dobę i zapisz, skąd ubyło więcej.",
      "Chuchnij na zimne lustro, poczekaj minutę i opisz dwie przemiany, które na nim zaszły.",
      "Zaznacz poziom wody w plastikowym kubku, zamroź ją i wyjaśnij, co się zmieniło.",
    ],
    offline:
      "Obieg wody da się odegrać: krople wstają, łączą się w chmurę, stygną i spadają na dywan.",
    differentiation: [
      "Zacznij od topnienia i zamarzania, a parę dodaj na końcu.",
      "Przy każdej przemianie dopiszcie, czy woda ciepło pobiera, czy oddaje.",
      "Dlaczego lód pływa i co by było z rybami w stawie, gdyby tonął?",
    ],
    keywords: "woda, stany skupienia, parowanie, skraplanie, topnienie, krzepnięcie, obieg wody",
  },
  "bio-rosliny": {
    title: "Jak pije roślina?",
    goals: [
      "Uczeń rozpoznaje organy rośliny i nazywa ich zadania.",
      "Uczeń opisuje drogę wody od korzenia do liścia.",
      "Uczeń wyjaśnia, do czego roślinie potrzebne jest światło.",
    ],
    successCriteria: [
      "Pokazuję na żywej roślinie, którędy płynie woda.",
      "Przewiduję, co stanie się z rośliną, gdy jeden organ zawiedzie.",
    ],
    materials: [
      "Białe kwiaty i seler naciowy od wczoraj w barwionej wodzie",
      "Lupy i nożyczki",
      "Rośliny wyjęte z ziemi razem z korzeniami",
    ],
    flow: [
      "Postaw na biurku kwiaty, które od wczoraj stoją w niebieskiej wodzie, i poczekaj na pytania klasy.",
      "Uczniowie przecinają seler w poprzek, pod lupą szukają barwnych punktów i domyślają się, czym one są.",
      "Trzy stacje z żywą rośliną: korzeń, łodyga, liść; grupy rysują szczegół i piszą, do czego służy.",
      "Ogłoś awarię „korzeń bez włośników”, potem „tydzień bez światła”; pary piszą, co stanie się z rośliną.",
      "Ułóżcie od lewej do prawej rysunki z całej klasy tak, by pokazały podróż jednej kropli wody.",
    ],
    activities: [
      "Warzywniak botanika: sortowanie marchwi, sałaty, kalarepy i pomidora według organów.",
      "Hotel dla fasoli: trzy słoiki, trzy warunki i kartoteka gości na dwa tygodnie.",
      "Mapa drzew wokół szkoły narysowana z odcisków liści.",
    ],
    worksheet: [
      "Nazwij organ: pobiera wodę z gleby, unosi liście ku światłu, wytwarza pokarm.",
      "Który organ jemy: marchew, sałata, kalafior, jabłko?",
      "Roślina stoi w ciemnej szafie, ale jest podlewana; wyjaśnij, dlaczego mimo to marnieje.",
    ],
    homework: [
      "Obejrzyj trzy warzywa w kuchni i zapisz, jaką częścią rośliny jest każde z nich.",
      "Osłoń na dobę liść rośliny przezroczystym woreczkiem i opisz, co pojawiło się w środku i skąd.",
      "Zaplanuj doświadczenie, które pokaże, czy fasola potrzebuje światła, żeby wykiełkować.",
    ],
    offline:
      "Obejrzyjcie rośliny na szkolnych parapetach i sprawdźcie, w którą stronę zwracają liście.",
    differentiation: [
      "Zacznij od podpisania trzech organów na żywej roślinie.",
      "Łącz budowę z zadaniem: dlaczego liść jest płaski, a korzeń rozgałęziony?",
      "Dołóż kaktus: skąd bierze pokarm, skoro nie ma zwykłych liści?",
    ],
    keywords: "rośliny, korzeń, łodyga, liść, fotosynteza, organy roślinne, transport wody",
  },
  "bio-czlowiek": {
    title: "Serce na treningu",
    goals: [
      "Uczeń mierzy tętno i zapisuje wyniki w tabeli.",
      "Uczeń opisuje drogę krwi w małym i dużym obiegu.",
      "Uczeń wyjaśnia, dlaczego wysiłek przyspiesza pracę serca.",
    ],
    successCriteria: [
      "Z wykresu odczytuję, jak szybko moje serce wraca do spokoju.",
      "Śledzę krwinkę i mówię, gdzie oddaje tlen, a gdzie go pobiera.",
    ],
    materials: ["Zegar z sekundnikiem", "Duży schemat krążenia krwi", "Papier w kratkę"],
    flow: [
      "Niech klasa zaciśnie pięść 70 razy w ciągu minuty i policzy, ile takich ruchów robi serce przez dobę.",
      "Uczniowie śledzą na schemacie oba obiegi krwi, a potem odnajdują tętno i liczą je przez 15 sekund.",
      "Pary mierzą tętno w spoczynku, po minucie przysiadów i co minutę odpoczynku, po czym rysują wykres.",
      "Zakryj podpisy schematu; pary piszą, jak krew płynie z serca do dłoni i z powrotem i gdzie oddaje tlen.",
      "Porównajcie kształt wykresów, a nie rekordy, i ustalcie, o czym taki pomiar jeszcze nic nie mówi.",
    ],
    activities: [
      "Serce z krzeseł: uczniowie są zastawkami, a krew to czerwone i niebieskie kartki.",
      "Rozmowa z pielęgniarką szkolną o ciśnieniu i o tym, jak się je mierzy.",
      "Muzyka a tętno: pomiar po spokojnym i po szybkim utworze.",
    ],
    worksheet: [
      "Tętno Oli to 19 uderzeń w ciągu 15 sekund; ile to uderzeń na minutę?",
      "Ułóż w kolejności, w jakiej płynie krew: lewy przedsionek, tętnica płucna, prawa komora, żyła płucna.",
      "Wyjaśnij, dlaczego podczas biegu jednocześnie szybciej oddychamy i szybciej bije nam serce.",
    ],
    homework: [
      "Zmierz tętno rano po przebudzeniu i wieczorem i zapisz oba wyniki.",
      "Zmierz tętno dwóm osobom w spoczynku i po minucie marszu i przedstaw wyniki w tabeli.",
      "Wyjaśnij w pięciu zdaniach, dlaczego lewa komora serca ma grubsze ściany niż prawa.",
    ],
    offline:
      "Tętno liczcie palcami, bez zegarków i aplikacji; prowadzący mówi tylko „start” i „stop”.",
    differentiation: [
      "Kto nie może ćwiczyć, mierzy czas i prowadzi tabelę pary.",
      "Wykres dostaje podpis: jedno zdanie, w którym jest liczba.",
      "Zapytaj, dlaczego serce sportowca bije w spoczynku wolniej niż serce innych ludzi.",
    ],
    keywords: "serce, tętno, układ krwionośny, krążenie krwi, wysiłek, organizm człowieka, zdrowie",
  },
} satisfies Record<string, PlanTexts>;
