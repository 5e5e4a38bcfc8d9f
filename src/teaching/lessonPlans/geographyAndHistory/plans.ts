/*
 * Holds the Polish text of five geography and history lesson plans as plain data, keyed by plan
 * id. Each plan fills the same set of fields, checked against PlanTexts, which is imported as a
 * type only and so adds nothing at run time. Apart from keywords, every string here is also a key
 * of the english map in english.ts, so wording is an identifier as well as content. A reworded or
 * new sentence needs the same change there. The id prefixes geo- and his- match the subject and
 * the section comments in that map.
 */
import type { PlanTexts } from "../PlanTexts";

/**
 * Using satisfies checks every plan against PlanTexts yet keeps the five ids in the inferred type,
 * so a mistyped id on direct access fails to compile; a Record annotation would accept any string.
 * Array order carries meaning. The five flow entries run from opening to close and lean on each
 * other: in "his-konstytucja" the first step lets one objection block a vote, and the last repeats
 * that vote by majority to show the difference. Differentiation goes from extra help to a harder
 * task. Materials must cover the steps: six sheets match the six groups in "geo-polska".
 */
export const plans = {
  "geo-polska": {
    title: "Polska w pasach: od morza do Tatr",
    goals: [
      "Uczeń wskazuje na mapie pasy ukształtowania powierzchni Polski.",
      "Uczeń opisuje krajobraz wybranego pasa i podaje przykład krainy.",
      "Uczeń rysuje uproszczony przekrój terenu.",
    ],
    successCriteria: [
      "Układam pasy od północy na południe.",
      "Rozpoznaję pas po opisie, bez nazwy krainy.",
    ],
    materials: ["Mapa ukształtowania powierzchni Polski", "Atlasy", "Sześć dużych kartek"],
    flow: [
      "Opisz widoki z okna pociągu z Gdańska do Zakopanego bez nazw miejsc; klasa wodzi palcem po mapie.",
      "Uczniowie odczytują z kolorów mapy wysokości na tej trasie i szkicują przekrój od morza do gór.",
      "Sześć grup robi folder swojego pasa: rzeźba terenu, kraina, powód, by przyjechać, i jedna trudność.",
      "Grupy ustawiają się jak na mapie; czytaj nazwy krain, a właściwy pas robi krok do przodu.",
      "Każdy wskazuje pas, w którym mieszka, i podaje jeden dowód, który widać za oknem.",
    ],
    activities: [
      "Plastelinowa Polska: model sześciu pasów na tacce i deszcz z konewki; dokąd spłynie woda?",
      "Spór o wakacje: każdy pas ma minutę, by przekonać niezdecydowaną rodzinę.",
      "Stare pocztówki i dzisiejsze zdjęcia tej samej krainy: co zmienił człowiek, a co przyroda?",
    ],
    worksheet: [
      "Ułóż z północy na południe: wyżyny, pobrzeża, góry, niziny, pojezierza, kotliny.",
      "Przyporządkuj do pasów: Żuławy Wiślane, Nizina Mazowiecka, Bieszczady, Wyżyna Lubelska.",
      "Na mapie w skali 1 : 1 000 000 dwa miasta dzieli 6,5 cm; ile to kilometrów w terenie?",
    ],
    homework: [
      "Opisz w trzech zdaniach krajobraz swojej okolicy i nazwij pas, w którym leży.",
      "Zaplanuj trzydniową podróż przez trzy pasy Polski i uzasadnij każdy przystanek.",
      "Wyjaśnij, dlaczego w pasie pojezierzy jest dużo jezior, a w pasie wyżyn mało.",
    ],
    offline:
      "Kontur Polski ze sznurka na podłodze czeka na kartki z nazwami krain; klasa rozkłada je bez atlasu.",
    differentiation: [
      "Daj trzy pasy, które najłatwiej odróżnić: pobrzeża, niziny i góry.",
      "Łącz rzeźbę terenu z życiem ludzi: skąd tu sady, porty albo narciarze?",
      "Co sprawiło, że pasy ciągną się niemal równoleżnikowo?",
    ],
    keywords:
      "ukształtowanie powierzchni, pasy rzeźby terenu, krainy geograficzne, mapa Polski, góry, pojezierza",
  },
  "geo-kontynenty": {
    title: "Kontynenty i oceany na wyciągnięcie ręki",
    goals: [
      "Uczeń rozpoznaje i nazywa wszystkie kontynenty.",
      "Uczeń wskazuje oceany, które je oblewają.",
      "Uczeń opisuje położenie kontynentu względem równika.",
    ],
    successCriteria: [
      "Nazywam kontynent, widząc tylko jego kształt.",
      "Opisuję, którędy popłynąć statkiem z jednego kontynentu na drugi.",
    ],
    materials: [
      "Globus, najlepiej dmuchany",
      "Kontynenty wycięte z papieru w jednej skali",
      "Atlasy",
    ],
    flow: [
      "Podawajcie globus 20 razy i notujcie, czy prawy kciuk trafił na ląd, czy na wodę; co z tego wynika?",
      "Uczniowie układają papierowe kontynenty od największego, a potem robią z nich mapę świata z równikiem.",
      "Pary losują dwa kontynenty i planują rejs: podają oceany i kierunki, a sąsiedzi płyną palcem po atlasie.",
      "Czytaj wskazówki od najtrudniejszej; im wcześniej grupa odgadnie kontynent, tym więcej ma punktów.",
      "Uczniowie rysują świat z pamięci w 60 sekund i śmieją się z tego, co im uciekło.",
    ],
    activities: [
      "Wizytówka kontynentu: oceany wokół, najwyższa góra, zwierzę i zagadka dla innej grupy.",
      "Pomarańczowy globus: ze zdjętej w całości skórki trzeba ułożyć płaską mapę; co się psuje?",
      "Ściana powitań: „dzień dobry” w językach różnych kontynentów, przypięte we właściwym miejscu.",
    ],
    worksheet: [
      "Dopisz brakujące kontynenty: Azja, Afryka, Europa, Australia, __, __, __.",
      "Który ocean leży między Europą a Ameryką Północną, a który między Afryką a Australią?",
      "Wypisz z atlasu morza i oceany, którymi popłynie statek z Gdyni do Nowego Jorku.",
    ],
    homework: [
      "Znajdź w domu pięć rzeczy z nazwą kraju produkcji i zapisz, z jakich kontynentów pochodzą.",
      "Napisz pięć wskazówek do zagadki o wybranym kontynencie, od najtrudniejszej do najłatwiejszej.",
      "Sprawdź w atlasie, przez które kontynenty biegnie południk 0°, i wypisz pięć państw na jego drodze.",
    ],
    offline:
      "Ułóżcie na podłodze kontynenty z kurtek i szalików i żeglujcie między nimi, nazywając oceany.",
    differentiation: [
      "Zostaw na papierowych kontynentach pierwsze litery nazw.",
      "Położenie opisujcie słowami „na północ od” i „na wschód od”, bez pokazywania palcem.",
      "Sprawdźcie na globusie, czy Grenlandia dorównuje Afryce, i wyjaśnijcie, skąd błąd na mapach.",
    ],
    keywords: "kontynenty, oceany, mapa świata, globus, równik, półkule",
  },
  "his-sredniowiecze": {
    title: "Dzień w średniowiecznym mieście",
    goals: [
      "Uczeń opisuje, jak wyglądało średniowieczne miasto.",
      "Uczeń wyjaśnia, czym zajmowali się jego mieszkańcy.",
      "Uczeń porównuje życie w mieście dawniej i dziś.",
    ],
    successCriteria: [
      "Pokazuję na planie rynek, ratusz i mury i mówię, do czego służyły.",
      "Odróżniam to, co wiemy ze źródeł, od tego, co znamy z filmów.",
    ],
    materials: [
      "Plan średniowiecznego Krakowa",
      "Karty ról: kupiec, piekarz, złotnik, pisarz, strażnik",
      "Kartki na towary",
    ],
    flow: [
      "Uderz w stół jak w dzwon i zawołaj, że zamykamy bramy; kto zdążył do miasta i po co przyszedł?",
      "Uczniowie szukają na planie Krakowa rynku, murów i prostych ulic i zgadują, komu pomagał taki układ.",
      "Na rynku trwa targ: każda rola chce zdobyć trzy towary, wymieniając się lub przyjmując zamówienia.",
      "Wymieniaj rzeczy: sól, ziemniak, sukno, zegarek na rękę; uczniowie odrzucają te, które tu nie pasują.",
      "Strażnik wypuszcza przez bramę tego, kto powie, co w takim mieście było lepsze, a co gorsze niż dziś.",
    ],
    activities: [
      "Herb cechu: znak warsztatu zrozumiały dla kogoś, kto nie umie czytać.",
      "Śladami lokacji: plan najbliższego starego miasta i szukanie w nim rynku.",
      "Zapach, hałas, światło: opis wieczoru w mieście bez prądu i bez kanalizacji.",
    ],
    worksheet: [
      "Połącz rzemieślnika z wyrobem: bednarz, płatnerz, garncarz oraz garnek, beczka, zbroja.",
      "Kraków lokowano na prawie magdeburskim w 1257 roku; który to wiek i która jego połowa?",
      "Podaj dwa powody, dla których miasta otaczano murami.",
    ],
    homework: [
      "Narysuj szyld średniowiecznego warsztatu bez ani jednego słowa i pokaż go na lekcji.",
      "Opisz w pięciu zdaniach pierwszy dzień wędrownego kupca w obcym mieście.",
      "Sprawdź, kiedy wybrane polskie miasto otrzymało prawa miejskie i co zostało z jego dawnego układu.",
    ],
    offline: "Zbudujcie miasto z ławek: rynek w środku, bramy przy drzwiach i oknie.",
    differentiation: [
      "Daj kartę roli z gotowym pierwszym zdaniem i jednym towarem na start.",
      "Każda rola musi odpowiedzieć, od czyjej pracy zależy jej własna.",
      "Dodaj cech, który ustala ceny, i zapytaj, komu to służy, a komu szkodzi.",
    ],
    keywords: "średniowiecze, miasto średniowieczne, rzemieślnicy, kupcy, lokacja miasta, Kraków",
  },
  "his-rzeczpospolita": {
    title: "Wolna elekcja: kto wybierze króla?",
    goals: [
      "Uczeń wyjaśnia, na czym polegała wolna elekcja.",
      "Uczeń wskazuje, kto w Rzeczypospolitej miał prawo głosu, a kto nie.",
      "Uczeń ocenia zalety i wady wybierania króla przez szlachtę.",
    ],
    successCriteria: [
      "Wyjaśniam, co król obiecywał szlachcie przed koronacją.",
      "Podaję jedną zaletę i jedną wadę wolnej elekcji.",
    ],
    materials: [
      "Karty kandydatów z 1573 roku",
      "Mapa Europy z drugiej połowy XVI wieku",
      "Kartki do głosowania i pudełko",
    ],
    flow: [
      "Ogłoś bezkrólewie: dziś nikt nie rządzi lekcją; kto ma prawo wybrać następcę i na jakich zasadach?",
      "Uczniowie poznają kandydatów z Francji, Austrii, Szwecji i Moskwy i szukają na mapie ich krajów.",
      "Posłowie kandydatów zabiegają o głosy, a szlachta spisuje warunki, bez których nikogo nie wybierze.",
      "Odbywa się głosowanie; porównajcie wynik z rokiem 1573 i ustalcie, kto w kraju nie miał głosu.",
      "Dopiszcie do umowy z królem jeden warunek, który dobry władca przyjąłby także dziś.",
    ],
    activities: [
      "Debata chłopa, mieszczanina i szlachcica: co dla każdego z nich zmienia nowy król?",
      "Gazeta z pola elekcyjnego: pierwsza strona z nagłówkiem, rysunkiem i plotką.",
      "Portret trumienny i kontusz: czego o szlachcie dowiadujemy się z ubioru?",
    ],
    worksheet: [
      "Ułóż po kolei: pierwsza wolna elekcja, unia lubelska, ucieczka Henryka Walezego z Polski.",
      "Wyjaśnij własnymi słowami: bezkrólewie, elekcja, sejm.",
      "Podaj po jednym argumencie za wyborem króla z zagranicy i przeciw niemu.",
    ],
    homework: [
      "Napisz trzy obietnice, którymi kandydat na króla mógł przekonać szlachtę.",
      "Porównaj w tabeli elekcję króla i dzisiejsze wybory prezydenta: kto głosuje, jak i na jak długo.",
      "Napisz list francuskiego posła do domu: co najbardziej zdziwiło go na polu elekcyjnym?",
    ],
    offline:
      "Głosujcie nogami: każdy kandydat ma swój kąt sali, a szlachta wędruje, aż podejmie decyzję.",
    differentiation: [
      "Daj kartę szlachcica z dwiema gotowymi obawami i jednym życzeniem.",
      "Obok każdej obietnicy kandydata szlachta dopisuje, czy da się ją spełnić.",
      "Dodaj posła sąsiedniego państwa, któremu zależy, by wybór króla się przeciągał.",
    ],
    keywords:
      "wolna elekcja, szlachta, Rzeczpospolita szlachecka, Henryk Walezy, sejm, demokracja szlachecka",
  },
  "his-konstytucja": {
    title: "Konstytucja 3 maja: co naprawiano?",
    goals: [
      "Uczeń podaje, kiedy i po co uchwalono Konstytucję 3 maja.",
      "Uczeń wymienia najważniejsze zmiany, które wprowadziła.",
      "Uczeń wyjaśnia, dlaczego liberum veto osłabiało państwo.",
    ],
    successCriteria: [
      "Do każdej zmiany dopisuję problem, który miała rozwiązać.",
      "Mówię, co konstytucja dała mieszczanom, a czego nie dała chłopom.",
    ],
    materials: [
      "Krótkie fragmenty Konstytucji 3 maja",
      "Karty problemów: sejm, wojsko, tron, miasta",
      "Kartki do głosowania",
    ],
    flow: [
      "Zarządź głosowanie nad wyjściem na boisko i ogłoś, że jeden sprzeciw wystarczy, by nic nie uchwalić.",
      "Pary dopasowują fragmenty ustawy do kart problemów i podkreślają słowa, które ich przekonały.",
      "Grupy ustawiają króla, magnata, mieszczanina i chłopa na osi od „stracił” do „zyskał” i bronią wyboru.",
      "Pary piszą do każdej karty problemu jedno zdanie: jak było przed 3 maja 1791 roku, a jak miało być.",
      "Powtórzcie głosowanie o boisku większością głosów i opiszcie różnicę jednym zdaniem.",
    ],
    activities: [
      "Konstytucja 3 maja na obrazie Jana Matejki: kto się cieszy, a kto nie i po czym to widać?",
      "Konstytucja klasy: trzy najważniejsze zasady i sposób ich zmieniania.",
      "Pieśń „Witaj, majowa jutrzenko”: jakie uczucia zapisano w słowach, a jakie w melodii?",
    ],
    worksheet: [
      "Przyporządkuj do władzy ustawodawczej, wykonawczej i sądowniczej: sądy, sejm, król ze Strażą Praw.",
      "Wyjaśnij, co zmieniało się w pracy sejmu po zniesieniu liberum veto.",
      "Ile lat minęło od uchwalenia konstytucji w 1791 roku do odzyskania niepodległości w 1918?",
    ],
    homework: [
      "Zapytaj kogoś w domu, z czym kojarzy mu się 3 maja, i dopisz, co ten dzień upamiętnia.",
      "Opisz w sześciu zdaniach 3 maja 1791 roku oczami osoby stojącej na ulicy Warszawy.",
      "Oceń, czy konstytucja mogła uratować państwo, i poprzyj zdanie dwoma argumentami.",
    ],
    offline: "Odegrajcie obrady: linijka jest laską marszałka, a posłowie głosują, wstając.",
    differentiation: [
      "Daj fragmenty przepisane dzisiejszą polszczyzną i dwa problemy do wyboru.",
      "Ułóżcie zmiany od najpilniejszej i uzasadnijcie, co stoi na pierwszym miejscu.",
      "Porównajcie konstytucję z amerykańską z 1787 roku: kto w obu nadal nie miał praw?",
    ],
    keywords:
      "Konstytucja 3 maja, liberum veto, Sejm Wielki, rozbiory, trójpodział władzy, święto 3 Maja",
  },
} satisfies Record<string, PlanTexts>;
