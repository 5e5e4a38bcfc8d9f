/*
 * Holds the homework of the demo classes as plain typed data: what is set, and three sample
 * answers to it. The table goes from class to rows to assignments, and a row lists the
 * alternatives that take turns. Because it is a `Record` over `DemoClassName`, a class added to
 * that type does not compile until it has rows here. The `readonly` types stop changes at compile
 * time only, since nothing is frozen when the program runs.
 */
import type { SchoolSubject } from "../../../src/core/school/subjects";
import type { DemoClassName } from "../staff";

/**
 * One assignment together with its sample answers. The answers are a tuple of exactly three, so a
 * missing or a fourth one does not compile. Their quality is given by position alone, as no mark
 * is stored with them, and swapping two would silently present a weak answer as the best. In the
 * pizza task the first answer finds 48 pieces, 1 each with 22 left over, and reduces 2/8 to 1/4.
 * The second stops at 2/8. The third promises 2 pieces each, which would take 52.
 */
export interface AssignmentText {
  /**
   * Belongs to the assignment and not to its row, because a row may mix subjects. The third row of
   * 5a alternates Biologia with Historia, and that of 7b Fizyka with Geografia, while the first
   * two rows of each class keep to one subject. The type accepts only known school subjects, so a
   * misspelt name is caught by the compiler and not in the running demo.
   */
  subject: SchoolSubject;
  /**
   * No two assignments in the table share a title, within a class or between classes. The type
   * cannot check this, so compare a new title with the existing ones.
   */
  title: string;
  /**
   * Plain text in which `\n` separates the numbered steps. Answers are text too and cannot hold a
   * picture, so the tasks that need a drawing ask pupils to show it in class. The numbers here are
   * worked through in the answers, and changing one means recalculating all three. For the
   * backpack, 180 · 0.8 = 144 and 144 · 1.2 = 172.80, which is 7.20 or 4% below the start, while
   * the weakest answer wrongly returns to 180. For the tickets, 100 · 7 + 40 · 12 = 1180, but the
   * weakest guess of 90 would give 1230.
   */
  instructions: string;
  /**
   * One number for the whole assignment, not divided among its steps: the pizza task has two steps
   * and 10 points, the backpack task three steps and 12. The values here are whole numbers from 9
   * to 20, with the longer Polish texts at the top, but the type would accept any number. The
   * mistakes in the weaker answers have no points of their own either. In the recipe task, for
   * example, the second answer scales everything correctly and then adds 3/4 + 1/2 as 4/6 instead
   * of 5/4, and nothing but its place in the tuple says so.
   */
  points: number;
  /** The pupils' answers, from the most careful to the weakest. */
  answers: readonly [string, string, string];
}

/** Each week, a class gets one assignment from every row, in turn. */
export const assignmentTexts: Record<DemoClassName, readonly (readonly AssignmentText[])[]> = {
  "4a": [
    [
      {
        subject: "Matematyka",
        title: "Pizza na klasową imprezę",
        instructions:
          "Na imprezę zamawiamy 6 pizz, każda pokrojona na 8 kawałków. W klasie jest 26 osób.\n1. Ile kawałków dostanie każdy, jeśli podzielimy je po równo? Ile zostanie?\n2. Jaką częścią jednej pizzy są 2 kawałki? Zapisz ułamek.\nZapisz wszystkie obliczenia.",
        points: 10,
        answers: [
          "6 · 8 = 48 kawałków. 48 : 26 = 1 reszty 22. Każdy dostanie 1 kawałek i zostaną 22 kawałki. Dwa kawałki to 2/8 pizzy, czyli 1/4.",
          "48 kawałków, więc każdy dostanie po 1, a zostanie 22. Dwa kawałki to 2/8.",
          "Każdy dostanie 2 kawałki, bo 48 to prawie 2 razy 26.",
        ],
      },
      {
        subject: "Matematyka",
        title: "Obwód mojego pokoju",
        instructions:
          "Zmierz z kimś dorosłym długość i szerokość swojego pokoju. Narysuj plan w kształcie prostokąta, podpisz boki i oblicz obwód. Napisz, ile metrów listwy przypodłogowej trzeba kupić, jeśli drzwi mają 90 cm szerokości. Rysunek pokaż na lekcji.",
        points: 12,
        answers: [
          "Pokój ma 4 m na 3 m. Obwód: 4 + 3 + 4 + 3 = 14 m. Odejmuję drzwi: 14 m − 90 cm = 13 m 10 cm listwy.",
          "Pokój ma 5 m i 3 m, obwód to 16 m. Listwy trzeba 16 m.",
          "Mój pokój ma 12 metrów.",
        ],
      },
    ],
    [
      {
        subject: "Język polski",
        title: "Opis postaci z baśni",
        instructions:
          "Wybierz bohatera baśni, którą czytaliśmy na lekcji. W 6–8 zdaniach opisz jego wygląd, charakter i jedno zdarzenie, które ten charakter pokazuje. Użyj co najmniej pięciu przymiotników.",
        points: 15,
        answers: [
          "Najmłodszy syn króla był niewysoki, miał jasne, potargane włosy i wesołe oczy. Nosił stary, zielony płaszcz, bo nowy oddał biednemu wędrowcy. Był cierpliwy i odważny. Kiedy bracia śmiali się ze staruszki, on pomógł jej nieść chrust. Dzięki temu dostał czarodziejski gwizdek. Myślę, że jego największą siłą była dobroć, a nie magia.",
          "Najmłodszy syn był miły i odważny. Miał jasne włosy i zielony płaszcz. Pomógł staruszce i dostał za to gwizdek. Lubię go, bo był dobry dla innych.",
          "On był dobry i miał płaszcz. Pomógł babci.",
        ],
      },
      {
        subject: "Język polski",
        title: "List do kolegi z innej szkoły",
        instructions:
          "Napisz list do kogoś, kto w przyszłym roku dołączy do naszej klasy. Opowiedz, co lubisz w szkole, i daj mu dwie dobre rady. Pamiętaj o miejscowości, dacie, powitaniu i podpisie.",
        points: 15,
        answers: [
          "Miłogród, poniedziałek\n\nDrogi Kolego!\n\nJuż niedługo będziesz w naszej klasie. Najbardziej lubię przyrodę, bo robimy doświadczenia. Moja pierwsza rada: nie bój się pytać, gdy czegoś nie rozumiesz. Druga: zajmij miejsce przy oknie, bo zimą grzeje tam kaloryfer. Napisz, co Ty lubisz robić!\n\nPozdrawiam Cię serdecznie",
          "Drogi Kolego! Nasza szkoła jest fajna, lubię przerwy i WF. Radzę Ci przynieść kapcie i śniadanie. Do zobaczenia!",
          "Cześć, szkoła jest ok, przyjdź do nas.",
        ],
      },
    ],
    [
      {
        subject: "Przyroda",
        title: "Dziennik pogody",
        instructions:
          "Przez trzy dni o tej samej godzinie zapisz temperaturę, zachmurzenie i opady. Na koniec napisz jedno zdanie: który dzień najbardziej różnił się od pozostałych i dlaczego.",
        points: 9,
        answers: [
          "Dzień 1: 3 °C, duże zachmurzenie, deszcz. Dzień 2: 1 °C, pochmurno, bez opadów. Dzień 3: −4 °C, bezchmurnie, bez opadów. Najbardziej różnił się trzeci dzień: było słonecznie i najzimniej, bo chmury nie zatrzymały ciepła w nocy.",
          "Pierwszy dzień 3 stopnie i deszcz, drugi 1 stopień, trzeci minus 4 i słońce. Trzeci był najzimniejszy.",
          "Było zimno i padało.",
        ],
      },
    ],
  ],
  "5a": [
    [
      {
        subject: "Matematyka",
        title: "Ułamki w przepisie na naleśniki",
        instructions:
          "Przepis na 4 osoby: 1 1/2 szklanki mąki, 3/4 szklanki mleka, 1/2 szklanki wody i 2 jajka.\n1. Przelicz składniki na 8 osób i na 2 osoby.\n2. Ile szklanek płynów (mleka i wody razem) potrzeba na 4 osoby?\nPokaż, jak liczysz. Wynik zapisz w najprostszej postaci.",
        points: 12,
        answers: [
          "Na 8 osób mnożę przez 2: mąka 3 szklanki, mleko 6/4 = 1 1/2 szklanki, woda 1 szklanka, 4 jajka. Na 2 osoby dzielę przez 2: mąka 3/4, mleko 3/8, woda 1/4 szklanki, 1 jajko. Płyny na 4 osoby: 3/4 + 1/2 = 3/4 + 2/4 = 5/4 = 1 1/4 szklanki.",
          "Na 8 osób: 3 szklanki mąki, 1 1/2 mleka, 1 woda, 4 jajka. Na 2 osoby: 3/4 mąki, 3/8 mleka, 1/4 wody i 1 jajko. Płyny: 3/4 + 1/2 = 4/6.",
          "Na 8 osób trzeba dwa razy więcej wszystkiego, a na 2 dwa razy mniej.",
        ],
      },
      {
        subject: "Matematyka",
        title: "Kąty wokół nas",
        instructions:
          "Znajdź w domu trzy przedmioty, w których widać różne kąty: ostry, prosty i rozwarty. Narysuj każdy kąt, zmierz kątomierzem i podpisz. Następnie oblicz trzeci kąt trójkąta, w którym dwa pozostałe mają 48° i 67°. Rysunek pokaż na lekcji.",
        points: 10,
        answers: [
          "Kąt ostry: otwarte nożyczki, 35°. Kąt prosty: róg książki, 90°. Kąt rozwarty: oparcie fotela, 110°. Trzeci kąt trójkąta: 180° − (48° + 67°) = 180° − 115° = 65°.",
          "Nożyczki 35°, książka 90°, fotel 110°. Trzeci kąt to 75°.",
          "Kąt prosty jest w książce i w drzwiach.",
        ],
      },
    ],
    [
      {
        subject: "Język polski",
        title: "Rozmowa Dedala z Ikarem",
        instructions:
          "Napisz dialog Dedala z Ikarem tuż przed startem (6–8 wypowiedzi). Niech każdy z nich ma inny charakter. Zadbaj o myślniki i znaki interpunkcyjne oraz dodaj dwa zdania narratora.",
        points: 20,
        answers: [
          "Dedal po raz trzeci sprawdził wiązania skrzydeł.\n— Synu, leć zawsze środkiem drogi — powiedział cicho.\n— A jeśli środek jest nudny? — zaśmiał się Ikar.\n— Nudny lot kończy się w domu. Za nisko czeka woda, za wysoko słońce.\n— Chcę tylko raz zobaczyć wyspę z góry!\n— Zobaczysz. Obiecaj, że będziesz patrzył na mnie, nie na słońce.\n— Obiecuję — odparł Ikar, ale jego oczy już szukały nieba.",
          "— Ikarze, nie leć za wysoko, bo wosk się stopi — powiedział Dedal.\n— Dobrze, tato — powiedział Ikar.\n— Trzymaj się blisko mnie.\n— Już nie mogę się doczekać!\nI polecieli.",
          "Dedal mówi: uważaj. Ikar mówi: dobrze. I poleciał.",
        ],
      },
      {
        subject: "Język polski",
        title: "Sprawozdanie z wycieczki",
        instructions:
          "Napisz sprawozdanie z klasowego wyjścia do muzeum. Podaj datę, miejsce i uczestników, opisz przebieg w kolejności zdarzeń i zakończ jednym zdaniem oceny. Objętość: 70–90 słów.",
        points: 20,
        answers: [
          "W zeszłym miesiącu klasa 5a poszła z panią Martą Poranek do Muzeum Kolei w Miłogrodzie. O dziewiątej przewodniczka pokazała nam najstarszą lokomotywę, która ma ponad sto lat. Potem w pracowni sami budowaliśmy semafory. Najtrudniejsze było ustawienie ramienia, ale po kilku próbach wszystkie działały. Po drugim śniadaniu rozwiązaliśmy quiz, w którym wygrała drużyna „Drezyna”. Do szkoły wróciliśmy o trzynastej. Wyjście bardzo mi się podobało, bo mogliśmy nie tylko patrzeć, ale i budować.",
          "Byliśmy w Muzeum Kolei. Najpierw oglądaliśmy stare lokomotywy, a potem budowaliśmy semafory. Na końcu był quiz. Wróciliśmy o trzynastej i było fajnie.",
          "Byliśmy w muzeum i było fajnie, budowaliśmy semafory.",
        ],
      },
    ],
    [
      {
        subject: "Biologia",
        title: "Komórka jak miasto",
        instructions:
          "Porównaj komórkę roślinną do miasta. Wybierz pięć jej części i dopisz, jakim miejscem w mieście mogłyby być i dlaczego. Możesz też narysować to miasto. Rysunek pokaż na lekcji.",
        points: 10,
        answers: [
          "Jądro to ratusz, bo tam zapadają decyzje. Chloroplast to piekarnia, która robi jedzenie ze światła. Mitochondrium to elektrownia. Ściana komórkowa to mury miejskie. Wodniczka to zbiornik z wodą i magazyn.",
          "Jądro to ratusz, ściana to mur, chloroplast to piekarnia, wodniczka to basen.",
          "Jądro rządzi, a reszta pracuje.",
        ],
      },
      {
        subject: "Historia",
        title: "Jeden dzień w Atenach",
        instructions:
          "Wyobraź sobie, że jesteś w Atenach w dniu zgromadzenia. Opisz w 8 zdaniach, kto może zabrać głos, nad czym się głosuje i kogo brakuje na wzgórzu. Użyj słów: demokracja, obywatel, strateg.",
        points: 12,
        answers: [
          "Od rana na wzgórzu zbierają się obywatele. Dziś głosujemy, czy zbudować nowe okręty. Strateg tłumaczy, że wróg jest blisko. Każdy obywatel może zabrać głos, nawet garncarz. To nazywamy demokracją. Nie ma tu jednak kobiet, niewolników ani przybyszów. Podnosimy ręce i większość wygrywa. Wieczorem całe miasto mówi tylko o okrętach.",
          "W Atenach głosowali obywatele, to była demokracja. Strateg dowodził wojskiem. Kobiety i niewolnicy nie mogli głosować.",
          "W Atenach była demokracja i wszyscy głosowali.",
        ],
      },
    ],
  ],
  "7b": [
    [
      {
        subject: "Matematyka",
        title: "Wyprzedaż bez pułapek",
        instructions:
          "Plecak kosztuje 180 zł. Najpierw staniał o 20%, a potem nowa cena wzrosła o 20%.\n1. Oblicz cenę po każdej zmianie.\n2. O ile procent różni się cena końcowa od początkowej?\n3. Wyjaśnij jednym zdaniem, dlaczego nie wróciła do 180 zł.",
        points: 12,
        answers: [
          "1. 180 · 0,8 = 144 zł, potem 144 · 1,2 = 172,80 zł.\n2. Różnica to 7,20 zł, a 7,20 : 180 = 0,04, czyli cena jest niższa o 4%.\n3. Drugie 20% liczymy od mniejszej kwoty, więc podwyżka jest mniejsza niż obniżka.",
          "Po obniżce 144 zł, po podwyżce 172,80 zł. Różni się o 7,20 zł, bo drugi procent jest od innej ceny.",
          "Cena znów jest 180 zł, bo odjęliśmy i dodaliśmy 20%.",
        ],
      },
      {
        subject: "Matematyka",
        title: "Równanie o bilety",
        instructions:
          "Na szkolne przedstawienie sprzedano 140 biletów za łącznie 1180 zł. Bilet ulgowy kosztował 7 zł, a normalny 12 zł. Ułóż równanie, rozwiąż je i sprawdź wynik. Napisz pełną odpowiedź.",
        points: 10,
        answers: [
          "x — liczba biletów ulgowych, 140 − x — normalnych.\n7x + 12(140 − x) = 1180\n7x + 1680 − 12x = 1180\n−5x = −500, więc x = 100.\nSprawdzenie: 100 · 7 + 40 · 12 = 700 + 480 = 1180.\nSprzedano 100 biletów ulgowych i 40 normalnych.",
          "7x + 12(140 − x) = 1180, x = 100. Sto ulgowych i czterdzieści normalnych.",
          "Sprawdzanie po kolei dało mi około 90 ulgowych.",
        ],
      },
    ],
    [
      {
        subject: "Język polski",
        title: "Rozprawka: czy cisza jest potrzebna?",
        instructions:
          "Napisz krótką rozprawkę (70–100 słów) na temat: „Czy w świecie pełnym dźwięków cisza jest nam potrzebna?”. Postaw tezę, podaj dwa argumenty z przykładami, w tym jeden z lektury, i sformułuj wniosek.",
        points: 20,
        answers: [
          "Uważam, że cisza jest człowiekowi potrzebna tak samo jak sen. Po pierwsze, tylko w ciszy słyszymy własne myśli. Kiedy uczę się przy muzyce, po godzinie pamiętam refren, a nie daty. Po drugie, cisza pomaga być z innymi. Bohaterowie ballad często dopiero nocą nad jeziorem rozumieją, co zrobili, bo nic ich nie rozprasza. Ktoś powie, że cisza bywa smutna. To prawda, ale i smutek trzeba czasem usłyszeć. Dlatego warto co dzień znaleźć dla niej choć kwadrans.",
          "Moim zdaniem cisza jest potrzebna. Po pierwsze, można się skupić na nauce. Po drugie, można odpocząć. Przykładem jest las, w którym jest cicho. Podsumowując, cisza jest potrzebna każdemu.",
          "Tak, bo jak jest głośno, to boli głowa.",
        ],
      },
      {
        subject: "Język polski",
        title: "Recenzja, która zachęca albo ostrzega",
        instructions:
          "Napisz recenzję filmu, książki lub gry. Przedstaw twórców i fabułę bez zdradzania zakończenia, oceń dwa elementy i poleć (albo odradź) utwór konkretnej grupie odbiorców. Objętość: 60–80 słów.",
        points: 20,
        answers: [
          "„Latarnia na końcu mapy” to krótka powieść o dziewczynie, która przejmuje latarnię po dziadku. Autorka prowadzi nas przez jedną zimę i ani razu nie przyspiesza na siłę. Najmocniejszą stroną książki są opisy morza: po kilku stronach naprawdę czuć sól. Słabiej wypadają dialogi dorosłych, bo wszyscy mówią tym samym głosem. Mimo to polecam ją każdemu, kto lubi spokojne historie z tajemnicą w tle. Miłośnicy pościgów mogą się nudzić.",
          "Polecam książkę o latarni, bo jest ciekawa i ma tajemnicę. Podobały mi się opisy morza. Dialogi były trochę nudne. Jest dla osób, które lubią przygody.",
          "Fajna książka, polecam, ma dużo stron.",
        ],
      },
    ],
    [
      {
        subject: "Fizyka",
        title: "Doświadczenie z zanurzaniem",
        instructions:
          "Włóż do szklanki z wodą jajko, a potem dosypuj sól, po łyżeczce. Zapisz, po ilu łyżeczkach jajko zaczęło pływać, i wyjaśnij obserwację, używając słów: gęstość, siła wyporu, ciężar.",
        points: 10,
        answers: [
          "Jajko wypłynęło po szóstej łyżeczce. Sól zwiększyła gęstość wody, więc wzrosła siła wyporu. Gdy stała się równa ciężarowi jajka, przestało ono tonąć.",
          "Po sześciu łyżeczkach jajko pływało, bo słona woda ma większą gęstość i siła wyporu jest większa.",
          "Jajko pływa, bo sól je podnosi.",
        ],
      },
      {
        subject: "Geografia",
        title: "Skąd prąd w mojej gminie?",
        instructions:
          "Sprawdź, z jakich źródeł pochodzi energia w Twojej okolicy. Wskaż jedno źródło odnawialne, które miałoby tu sens, i uzasadnij wybór dwoma warunkami przyrodniczymi.",
        points: 10,
        answers: [
          "Większość prądu pochodzi u nas z elektrowni węglowej, a na dachu szkoły są panele. Najwięcej sensu miałaby farma wiatrowa: teren jest otwarty i płaski, a średnia prędkość wiatru zimą jest wysoka.",
          "Prąd mamy z węgla. Pasowałyby wiatraki, bo jest płasko i często wieje.",
          "Z gniazdka, a mogłyby być panele.",
        ],
      },
    ],
  ],
};
