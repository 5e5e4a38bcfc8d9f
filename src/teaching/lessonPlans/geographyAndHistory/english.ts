/**
 * Maps Polish lesson-plan sentences to their English versions, with the whole Polish string as the
 * key. Keys repeat the strings in plans.ts character for character, so editing a comma or a „ ”
 * quote there means editing it here too, or the key no longer matches. A missing key still has
 * type string but yields undefined at run time. Text shared by plans needs one entry: "Atlasy"
 * serves both geography plans. The keywords strings have no entry. Number style changes with the
 * language: "1 : 1 000 000" and "6,5 cm" become "1 : 1,000,000" and "6.5 cm", so the answer stays
 * 65 km in both.
 */
export const english: Record<string, string> = {
  // geo-polska
  "Polska w pasach: od morza do Tatr": "Poland in belts: from the sea to the Tatras",
  "Uczeń wskazuje na mapie pasy ukształtowania powierzchni Polski.":
    "The pupil shows the relief belts of Poland on a map.",
  "Uczeń opisuje krajobraz wybranego pasa i podaje przykład krainy.":
    "The pupil describes the landscape of a belt and names a region in it.",
  "Uczeń rysuje uproszczony przekrój terenu.":
    "The pupil draws a simple cross-section of the terrain.",
  "Układam pasy od północy na południe.": "I put the belts in order from north to south.",
  "Rozpoznaję pas po opisie, bez nazwy krainy.":
    "I recognise a belt from a description without the region’s name.",
  "Mapa ukształtowania powierzchni Polski": "A relief map of Poland",
  Atlasy: "Atlases",
  "Sześć dużych kartek": "Six large sheets of paper",
  "Opisz widoki z okna pociągu z Gdańska do Zakopanego bez nazw miejsc; klasa wodzi palcem po mapie.":
    "Describe the views from the Gdańsk to Zakopane train without naming any places; the class follows on the map.",
  "Uczniowie odczytują z kolorów mapy wysokości na tej trasie i szkicują przekrój od morza do gór.":
    "Pupils read the heights along the route from the colours of the map and sketch a cross-section from the sea to the mountains.",
  "Sześć grup robi folder swojego pasa: rzeźba terenu, kraina, powód, by przyjechać, i jedna trudność.":
    "Six groups make a leaflet of their belt: its relief, a region, a reason to come and one difficulty.",
  "Grupy ustawiają się jak na mapie; czytaj nazwy krain, a właściwy pas robi krok do przodu.":
    "The groups stand as on the map; read out names of regions, and the right belt steps forward.",
  "Każdy wskazuje pas, w którym mieszka, i podaje jeden dowód, który widać za oknem.":
    "Everybody names the belt they live in and gives one piece of evidence that can be seen from the window.",
  "Plastelinowa Polska: model sześciu pasów na tacce i deszcz z konewki; dokąd spłynie woda?":
    "Poland in clay: a model of the six belts on a tray and rain from a watering can; where does the water run?",
  "Spór o wakacje: każdy pas ma minutę, by przekonać niezdecydowaną rodzinę.":
    "Holiday dispute: each belt has a minute to persuade an undecided family.",
  "Stare pocztówki i dzisiejsze zdjęcia tej samej krainy: co zmienił człowiek, a co przyroda?":
    "Old postcards and today’s photos of one region: what did people change, and what did nature?",
  "Ułóż z północy na południe: wyżyny, pobrzeża, góry, niziny, pojezierza, kotliny.":
    "Put in order from north to south: uplands, coastlands, mountains, lowlands, lakelands, basins.",
  "Przyporządkuj do pasów: Żuławy Wiślane, Nizina Mazowiecka, Bieszczady, Wyżyna Lubelska.":
    "Say which belt each belongs to: Żuławy Wiślane, Nizina Mazowiecka, Bieszczady, Wyżyna Lubelska.",
  "Na mapie w skali 1 : 1 000 000 dwa miasta dzieli 6,5 cm; ile to kilometrów w terenie?":
    "On a map with a scale of 1 : 1,000,000 two towns are 6.5 cm apart; how many kilometres is that?",
  "Opisz w trzech zdaniach krajobraz swojej okolicy i nazwij pas, w którym leży.":
    "Describe the landscape of your area in three sentences and name the belt it lies in.",
  "Zaplanuj trzydniową podróż przez trzy pasy Polski i uzasadnij każdy przystanek.":
    "Plan a three-day journey through three belts of Poland and give a reason for every stop.",
  "Wyjaśnij, dlaczego w pasie pojezierzy jest dużo jezior, a w pasie wyżyn mało.":
    "Explain why the lakeland belt has many lakes and the upland belt few.",
  "Kontur Polski ze sznurka na podłodze czeka na kartki z nazwami krain; klasa rozkłada je bez atlasu.":
    "An outline of Poland in string awaits the names of regions; the class lays them out without an atlas.",
  "Daj trzy pasy, które najłatwiej odróżnić: pobrzeża, niziny i góry.":
    "Give the three belts that are easiest to tell apart: coastlands, lowlands and mountains.",
  "Łącz rzeźbę terenu z życiem ludzi: skąd tu sady, porty albo narciarze?":
    "Link the relief with people’s lives: why are there orchards, ports or skiers here?",
  "Co sprawiło, że pasy ciągną się niemal równoleżnikowo?":
    "What made the belts run almost from east to west?",
  // geo-kontynenty
  "Kontynenty i oceany na wyciągnięcie ręki": "Continents and oceans within reach",
  "Uczeń rozpoznaje i nazywa wszystkie kontynenty.":
    "The pupil recognises and names all the continents.",
  "Uczeń wskazuje oceany, które je oblewają.": "The pupil shows the oceans around them.",
  "Uczeń opisuje położenie kontynentu względem równika.":
    "The pupil describes where a continent lies in relation to the equator.",
  "Nazywam kontynent, widząc tylko jego kształt.": "I name a continent when I see only its shape.",
  "Opisuję, którędy popłynąć statkiem z jednego kontynentu na drugi.":
    "I describe how to sail from one continent to another.",
  "Globus, najlepiej dmuchany": "A globe, an inflatable one if possible",
  "Kontynenty wycięte z papieru w jednej skali": "Paper continents cut out to one scale",
  "Podawajcie globus 20 razy i notujcie, czy prawy kciuk trafił na ląd, czy na wodę; co z tego wynika?":
    "Pass the globe 20 times and note whether the right thumb ends up on land or water; what does that tell you?",
  "Uczniowie układają papierowe kontynenty od największego, a potem robią z nich mapę świata z równikiem.":
    "Pupils put the paper continents in order from the largest and then make a world map of them, with the equator.",
  "Pary losują dwa kontynenty i planują rejs: podają oceany i kierunki, a sąsiedzi płyną palcem po atlasie.":
    "Pairs pick two continents and plan a voyage: they name oceans and directions, and their neighbours follow with a finger in the atlas.",
  "Czytaj wskazówki od najtrudniejszej; im wcześniej grupa odgadnie kontynent, tym więcej ma punktów.":
    "Read clues, the hardest first; the sooner a group guesses the continent, the more points it gets.",
  "Uczniowie rysują świat z pamięci w 60 sekund i śmieją się z tego, co im uciekło.":
    "Pupils draw the world from memory in 60 seconds and laugh at what they left out.",
  "Wizytówka kontynentu: oceany wokół, najwyższa góra, zwierzę i zagadka dla innej grupy.":
    "A card for a continent: the oceans around it, its highest peak, an animal and a riddle for another group.",
  "Pomarańczowy globus: ze zdjętej w całości skórki trzeba ułożyć płaską mapę; co się psuje?":
    "An orange for a globe: lay its peel out as a flat map; what goes wrong?",
  "Ściana powitań: „dzień dobry” w językach różnych kontynentów, przypięte we właściwym miejscu.":
    "Wall of greetings: “good morning” in languages of different continents, pinned where it belongs.",
  "Dopisz brakujące kontynenty: Azja, Afryka, Europa, Australia, __, __, __.":
    "Add the missing continents: Asia, Africa, Europe, Australia, __, __, __.",
  "Który ocean leży między Europą a Ameryką Północną, a który między Afryką a Australią?":
    "Which ocean lies between Europe and North America, and which between Africa and Australia?",
  "Wypisz z atlasu morza i oceany, którymi popłynie statek z Gdyni do Nowego Jorku.":
    "List from an atlas the seas and oceans that a ship crosses from Gdynia to New York.",
  "Znajdź w domu pięć rzeczy z nazwą kraju produkcji i zapisz, z jakich kontynentów pochodzą.":
    "Find five things at home that name their country of origin and write which continents they are from.",
  "Napisz pięć wskazówek do zagadki o wybranym kontynencie, od najtrudniejszej do najłatwiejszej.":
    "Write five clues for a riddle about a continent, from the hardest to the easiest.",
  "Sprawdź w atlasie, przez które kontynenty biegnie południk 0°, i wypisz pięć państw na jego drodze.":
    "Find in an atlas which continents the 0° meridian crosses and list five countries on its way.",
  "Ułóżcie na podłodze kontynenty z kurtek i szalików i żeglujcie między nimi, nazywając oceany.":
    "Lay out the continents on the floor in coats and scarves and sail between them, naming the oceans.",
  "Zostaw na papierowych kontynentach pierwsze litery nazw.":
    "Leave the first letters of the names on the paper continents.",
  "Położenie opisujcie słowami „na północ od” i „na wschód od”, bez pokazywania palcem.":
    "Describe positions with “north of” and “east of”, without pointing.",
  "Sprawdźcie na globusie, czy Grenlandia dorównuje Afryce, i wyjaśnijcie, skąd błąd na mapach.":
    "Check on the globe whether Greenland is as big as Africa and explain why maps get it wrong.",
  // his-sredniowiecze
  "Dzień w średniowiecznym mieście": "A day in a medieval town",
  "Uczeń opisuje, jak wyglądało średniowieczne miasto.":
    "The pupil describes what a medieval town looked like.",
  "Uczeń wyjaśnia, czym zajmowali się jego mieszkańcy.":
    "The pupil explains what its people did for a living.",
  "Uczeń porównuje życie w mieście dawniej i dziś.": "The pupil compares town life then and now.",
  "Pokazuję na planie rynek, ratusz i mury i mówię, do czego służyły.":
    "I show the market square, town hall and walls on a plan and say what they were for.",
  "Odróżniam to, co wiemy ze źródeł, od tego, co znamy z filmów.":
    "I keep what sources tell us apart from what films tell us.",
  "Plan średniowiecznego Krakowa": "A plan of medieval Kraków",
  "Karty ról: kupiec, piekarz, złotnik, pisarz, strażnik":
    "Role cards: merchant, baker, goldsmith, scribe, guard",
  "Kartki na towary": "Slips of paper for goods",
  "Uderz w stół jak w dzwon i zawołaj, że zamykamy bramy; kto zdążył do miasta i po co przyszedł?":
    "Strike the desk like a bell and call that the gates are closing; who is inside, and what did they come for?",
  "Uczniowie szukają na planie Krakowa rynku, murów i prostych ulic i zgadują, komu pomagał taki układ.":
    "Pupils look for the square, walls and straight streets on the plan and guess who the layout helped.",
  "Na rynku trwa targ: każda rola chce zdobyć trzy towary, wymieniając się lub przyjmując zamówienia.":
    "It is market day: every role wants to get three goods by swapping or by taking orders.",
  "Wymieniaj rzeczy: sól, ziemniak, sukno, zegarek na rękę; uczniowie odrzucają te, które tu nie pasują.":
    "Name things: salt, potato, cloth, wristwatch; pupils throw out what does not belong.",
  "Strażnik wypuszcza przez bramę tego, kto powie, co w takim mieście było lepsze, a co gorsze niż dziś.":
    "The guard lets out whoever says what was better in such a town and what was worse than today.",
  "Herb cechu: znak warsztatu zrozumiały dla kogoś, kto nie umie czytać.":
    "A guild’s coat of arms: a workshop sign for people who cannot read.",
  "Śladami lokacji: plan najbliższego starego miasta i szukanie w nim rynku.":
    "On the founders’ trail: a plan of the nearest old town and a search for its square.",
  "Zapach, hałas, światło: opis wieczoru w mieście bez prądu i bez kanalizacji.":
    "Smell, noise, light: a description of an evening in a town without power or drains.",
  "Połącz rzemieślnika z wyrobem: bednarz, płatnerz, garncarz oraz garnek, beczka, zbroja.":
    "Match the craftsmen and their goods: cooper, armourer, potter, and a pot, a barrel, armour.",
  "Kraków lokowano na prawie magdeburskim w 1257 roku; który to wiek i która jego połowa?":
    "Kraków received its town charter in 1257; which century was that, and which half of it?",
  "Podaj dwa powody, dla których miasta otaczano murami.":
    "Give two reasons why towns were surrounded by walls.",
  "Narysuj szyld średniowiecznego warsztatu bez ani jednego słowa i pokaż go na lekcji.":
    "Draw the sign of a medieval workshop without a single word and show it in class.",
  "Opisz w pięciu zdaniach pierwszy dzień wędrownego kupca w obcym mieście.":
    "Describe in five sentences a travelling merchant’s first day in a strange town.",
  "Sprawdź, kiedy wybrane polskie miasto otrzymało prawa miejskie i co zostało z jego dawnego układu.":
    "Find out when a Polish town of your choice got its charter and what remains of its old layout.",
  "Zbudujcie miasto z ławek: rynek w środku, bramy przy drzwiach i oknie.":
    "Build the town from desks: the square in the middle, gates at the door and the window.",
  "Daj kartę roli z gotowym pierwszym zdaniem i jednym towarem na start.":
    "Give a role card with its first sentence written and one thing to trade.",
  "Każda rola musi odpowiedzieć, od czyjej pracy zależy jej własna.":
    "Everybody has to say whose work their own depends on.",
  "Dodaj cech, który ustala ceny, i zapytaj, komu to służy, a komu szkodzi.":
    "Add a guild that fixes prices and ask who it helps and who it harms.",
  // his-rzeczpospolita
  "Wolna elekcja: kto wybierze króla?": "A free election: who will choose the king?",
  "Uczeń wyjaśnia, na czym polegała wolna elekcja.": "The pupil explains what a free election was.",
  "Uczeń wskazuje, kto w Rzeczypospolitej miał prawo głosu, a kto nie.":
    "The pupil says who had a vote in the Commonwealth and who did not.",
  "Uczeń ocenia zalety i wady wybierania króla przez szlachtę.":
    "The pupil weighs up the strengths and weaknesses of letting the nobles choose the king.",
  "Wyjaśniam, co król obiecywał szlachcie przed koronacją.":
    "I explain what a king promised the nobles before he was crowned.",
  "Podaję jedną zaletę i jedną wadę wolnej elekcji.":
    "I give one strength and one weakness of free elections.",
  "Karty kandydatów z 1573 roku": "Cards of the candidates of 1573",
  "Mapa Europy z drugiej połowy XVI wieku": "A map of Europe in the later 16th century",
  "Kartki do głosowania i pudełko": "Ballot papers and a box",
  "Ogłoś bezkrólewie: dziś nikt nie rządzi lekcją; kto ma prawo wybrać następcę i na jakich zasadach?":
    "Announce an interregnum: nobody rules the lesson; who may choose a successor, and by what rules?",
  "Uczniowie poznają kandydatów z Francji, Austrii, Szwecji i Moskwy i szukają na mapie ich krajów.":
    "Pupils meet the candidates from France, Austria, Sweden and Muscovy and look for their countries on the map.",
  "Posłowie kandydatów zabiegają o głosy, a szlachta spisuje warunki, bez których nikogo nie wybierze.":
    "The candidates’ envoys court votes while the nobles write down the terms without which they will not choose anybody.",
  "Odbywa się głosowanie; porównajcie wynik z rokiem 1573 i ustalcie, kto w kraju nie miał głosu.":
    "The vote is held; compare the result with 1573 and work out who in the country had no vote.",
  "Dopiszcie do umowy z królem jeden warunek, który dobry władca przyjąłby także dziś.":
    "Add to the agreement with the king one term that a good ruler would accept today as well.",
  "Debata chłopa, mieszczanina i szlachcica: co dla każdego z nich zmienia nowy król?":
    "A debate between a peasant, a townsman and a noble: what does a new king change for each of them?",
  "Gazeta z pola elekcyjnego: pierwsza strona z nagłówkiem, rysunkiem i plotką.":
    "A newspaper from the election field: a front page with a headline, a drawing and a rumour.",
  "Portret trumienny i kontusz: czego o szlachcie dowiadujemy się z ubioru?":
    "Coffin portraits and the kontusz coat: what do clothes tell us about the nobles?",
  "Ułóż po kolei: pierwsza wolna elekcja, unia lubelska, ucieczka Henryka Walezego z Polski.":
    "Put in order: the first free election, the Union of Lublin, the flight of Henry of Valois from Poland.",
  "Wyjaśnij własnymi słowami: bezkrólewie, elekcja, sejm.":
    "Explain in your own words: interregnum, election, Sejm.",
  "Podaj po jednym argumencie za wyborem króla z zagranicy i przeciw niemu.":
    "Give one argument for choosing a king from abroad and one against.",
  "Napisz trzy obietnice, którymi kandydat na króla mógł przekonać szlachtę.":
    "Write three promises that a candidate for king could have used to win over the nobles.",
  "Porównaj w tabeli elekcję króla i dzisiejsze wybory prezydenta: kto głosuje, jak i na jak długo.":
    "Compare in a table the election of a king and today’s presidential election: who votes, how, for how long.",
  "Napisz list francuskiego posła do domu: co najbardziej zdziwiło go na polu elekcyjnym?":
    "Write a French envoy’s letter home: what surprised him most on the election field?",
  "Głosujcie nogami: każdy kandydat ma swój kąt sali, a szlachta wędruje, aż podejmie decyzję.":
    "Vote with your feet: each candidate has a corner, and the nobles wander until they decide.",
  "Daj kartę szlachcica z dwiema gotowymi obawami i jednym życzeniem.":
    "Give a noble’s card with two worries and one wish written on it.",
  "Obok każdej obietnicy kandydata szlachta dopisuje, czy da się ją spełnić.":
    "Beside each of the candidates’ promises the nobles note whether it can be kept.",
  "Dodaj posła sąsiedniego państwa, któremu zależy, by wybór króla się przeciągał.":
    "Add the envoy of a neighbouring state who wants the choice of a king to drag on.",
  // his-konstytucja
  "Konstytucja 3 maja: co naprawiano?": "The Constitution of 3 May: what was it meant to fix?",
  "Uczeń podaje, kiedy i po co uchwalono Konstytucję 3 maja.":
    "The pupil says when and why the Constitution of 3 May was passed.",
  "Uczeń wymienia najważniejsze zmiany, które wprowadziła.":
    "The pupil names the main changes that it made.",
  "Uczeń wyjaśnia, dlaczego liberum veto osłabiało państwo.":
    "The pupil explains why the liberum veto weakened the state.",
  "Do każdej zmiany dopisuję problem, który miała rozwiązać.":
    "Beside each change I write the problem that it was meant to solve.",
  "Mówię, co konstytucja dała mieszczanom, a czego nie dała chłopom.":
    "I say what the constitution gave to townsmen and what it did not give to peasants.",
  "Krótkie fragmenty Konstytucji 3 maja": "Short passages of the Constitution of 3 May",
  "Karty problemów: sejm, wojsko, tron, miasta":
    "Problem cards: the Sejm, the army, the throne, the towns",
  "Kartki do głosowania": "Ballot papers",
  "Zarządź głosowanie nad wyjściem na boisko i ogłoś, że jeden sprzeciw wystarczy, by nic nie uchwalić.":
    "Call a vote on going outside and announce that one objection is enough to stop it.",
  "Pary dopasowują fragmenty ustawy do kart problemów i podkreślają słowa, które ich przekonały.":
    "Pairs match passages of the act to the problem cards and underline the words that convinced them.",
  "Grupy ustawiają króla, magnata, mieszczanina i chłopa na osi od „stracił” do „zyskał” i bronią wyboru.":
    "Groups place king, magnate, townsman and peasant on a line from “lost” to “gained” and defend their choice.",
  "Pary piszą do każdej karty problemu jedno zdanie: jak było przed 3 maja 1791 roku, a jak miało być.":
    "Pairs write a sentence for each problem card: how things were before 3 May 1791 and how they were meant to be.",
  "Powtórzcie głosowanie o boisku większością głosów i opiszcie różnicę jednym zdaniem.":
    "Repeat the vote on going outside by majority and describe the difference in one sentence.",
  "Konstytucja 3 maja na obrazie Jana Matejki: kto się cieszy, a kto nie i po czym to widać?":
    "Jan Matejko’s painting of the Constitution: who is glad, who is not, and how can we tell?",
  "Konstytucja klasy: trzy najważniejsze zasady i sposób ich zmieniania.":
    "The class’s constitution: its three main rules and the way to change them.",
  "Pieśń „Witaj, majowa jutrzenko”: jakie uczucia zapisano w słowach, a jakie w melodii?":
    "The song “Witaj, majowa jutrzenko”: what feelings are in its words, and what in its tune?",
  "Przyporządkuj do władzy ustawodawczej, wykonawczej i sądowniczej: sądy, sejm, król ze Strażą Praw.":
    "Say which is the legislature, the executive and the judiciary: the courts, the Sejm, the king with his council.",
  "Wyjaśnij, co zmieniało się w pracy sejmu po zniesieniu liberum veto.":
    "Explain what changed in the work of the Sejm when the liberum veto was abolished.",
  "Ile lat minęło od uchwalenia konstytucji w 1791 roku do odzyskania niepodległości w 1918?":
    "How many years passed from the constitution of 1791 to independence in 1918?",
  "Zapytaj kogoś w domu, z czym kojarzy mu się 3 maja, i dopisz, co ten dzień upamiętnia.":
    "Ask somebody at home what they think of on 3 May and add what the day commemorates.",
  "Opisz w sześciu zdaniach 3 maja 1791 roku oczami osoby stojącej na ulicy Warszawy.":
    "Describe 3 May 1791 in six sentences through the eyes of somebody in a Warsaw street.",
  "Oceń, czy konstytucja mogła uratować państwo, i poprzyj zdanie dwoma argumentami.":
    "Judge whether the constitution could have saved the state and support your view with two arguments.",
  "Odegrajcie obrady: linijka jest laską marszałka, a posłowie głosują, wstając.":
    "Act out the session: a ruler is the marshal’s staff, and deputies vote by standing up.",
  "Daj fragmenty przepisane dzisiejszą polszczyzną i dwa problemy do wyboru.":
    "Give passages in modern Polish and two problems to choose from.",
  "Ułóżcie zmiany od najpilniejszej i uzasadnijcie, co stoi na pierwszym miejscu.":
    "Put the changes in order, the most urgent first, and explain your first choice.",
  "Porównajcie konstytucję z amerykańską z 1787 roku: kto w obu nadal nie miał praw?":
    "Compare it with the American constitution of 1787: who still had no rights in either?",
};
