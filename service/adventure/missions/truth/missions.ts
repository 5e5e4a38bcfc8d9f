/*
 * Holds the Polish content of six short story missions about checking videos, voices, pictures,
 * reviews, rumours and headlines. It is plain data without logic: a mission has a title, skill,
 * description, length in minutes and three steps, and a step pairs a prompt with answers and the
 * reply to each. Prompts, answers and replies double as the lookup keys in english.ts, so a
 * wording change here has to be made there as well. The import is type-only and disappears when
 * compiled, so StoryMission serves just to check the shape.
 */
import type { StoryMission } from "../Mission";

/**
 * In each step the first pair holds the fitting answer and the later ones hold wrong answers whose
 * replies nudge the player on. No field marks this, so sorting or shuffling the pairs here would
 * lose it. Wrong answers and sums depend on each other: 480 reviews in one hour give 480 / 60 = 8
 * a minute, and the reply to "80" uses 80 * 60 = 4800, so change such numbers together and in
 * english.ts too. Using satisfies checks every mission against StoryMission yet keeps the six ids
 * as literal keys; a Record annotation would widen them to string.
 */
export const truthMissions = {
  "safe-deepfake": {
    title: "Piątek odwołany?",
    skill: "Sprawdzanie nagrań",
    description: "Dyrektorka odwołuje lekcje. A może ktoś odwołuje je za nią?",
    minutes: 5,
    steps: [
      {
        prompt: "Amina ogląda film klatka po klatce. Co najmocniej zdradza, że ktoś go podrobił?",
        options: [
          [
            "Mówi „p”, a usta ma szeroko otwarte",
            "Spróbuj powiedzieć „p” bez zamykania ust! Lepsze podróbki nie robią tego błędu, więc Amina szuka dalej.",
          ],
          [
            "Dyrektorka ma całkiem nową fryzurę",
            "Fryzjer działa też w CyberMieście. Szukaj czegoś, czego człowiek nie potrafi.",
          ],
          [
            "Obraz jest trochę nieostry i drży",
            "Prawdziwe filmy z wakacji też bywają nieostre. Przyjrzyj się temu, jak dyrektorka mówi.",
          ],
        ],
      },
      {
        prompt:
          "„Ten film jest na trzech kontach!” — woła Wiktor. Każde podpisuje go: „Z ekranu na placu”. Ile to źródeł?",
        options: [
          [
            "Jedno, skopiowane trzy razy",
            "Kopie niczego nie potwierdzają. Amina dzwoni do kogoś, kto wie to skądinąd: do sekretariatu.",
          ],
          ["Trzy, więc to prawda", "Skąd te trzy konta wzięły film?"],
          [
            "Żadne, bo internet zawsze kłamie",
            "Strona szkoły też jest w internecie. Zobacz lepiej, skąd pochodzi każda kopia.",
          ],
        ],
      },
      {
        prompt:
          "Sekretariat mówi: w piątek są lekcje. Wiktor wysłał już film siedmiu osobom. Co im teraz napisze?",
        options: [
          [
            "„To podróbka. Lekcje są, wiem ze szkoły”",
            "Krótko, jasno i ze źródłem. W piątek Wiktor tańczy na WF-ie.",
          ],
          [
            "Nic, w piątek sami zobaczą",
            "W piątek siedem osób będzie spać, a szkoła będzie pełna.",
          ],
          [
            "„Podobno coś z tym filmem jest nie tak…”",
            "„Podobno” i „coś” brzmią jak następna plotka. Co Wiktor wie na pewno?",
          ],
        ],
      },
    ],
  },
  "safe-voice-clone": {
    title: "Dwóch Szymonów",
    skill: "Podrobiony głos",
    description: "Jeden płacze w telefonie, drugi smaży naleśniki.",
    minutes: 5,
    steps: [
      {
        prompt: "Babcia patrzy na Szymona z patelnią. Co powie głos, żeby oszustwo się nie wydało?",
        options: [
          [
            "„Nie rozłączaj się i nikomu nie mów!”",
            "Póki babcia słucha, nie zadzwoni do prawdziwego wnuka. Po pośpiechu i tajemnicy poznasz takie rozmowy.",
          ],
          [
            "„Oddzwoń do mnie, babciu”",
            "Wtedy telefon zadzwoniłby tuż obok patelni. Czy oszust tego chce?",
          ],
          [
            "„Co tak pachnie u Ciebie w kuchni?”",
            "Naleśniki. Ale oszustowi zależy na czasie, a nie na przepisie.",
          ],
        ],
      },
      {
        prompt: "Babcia chce sprawdzić głos jednym pytaniem. Które wybierze?",
        options: [
          [
            "„Co wczoraj przypaliliśmy?”",
            "W słuchawce cisza. „Szarlotkę” — szepcze Szymon. Tego nie ma w żadnej sieci.",
          ],
          ["„Jak masz na imię?”", "Od tego zaczął rozmowę. Poszukaj czegoś trudniejszego."],
          ["„Do której szkoły chodzisz?”", "Nazwa szkoły jest w sieci, pod zdjęciem z apelu."],
        ],
      },
      {
        prompt:
          "Oszust się rozłączył i nie dostał ani złotówki. Co jeszcze zrobią babcia i Szymon?",
        options: [
          [
            "Powiedzą policji i sąsiadkom",
            "Oszust ma długą listę numerów. Sąsiadki dowiadują się przy naleśnikach, zanim zadzwoni do nich.",
          ],
          [
            "Oddzwonią i powiedzą mu parę słów",
            "Oszust dowie się z nich, że numer działa i ktoś chętnie odbiera.",
          ],
          ["Nic, bo się nie udało", "U babci nie. A u następnej osoby na jego liście?"],
        ],
      },
    ],
  },
  "safe-ai-picture": {
    title: "Najsilniejszy gołąb świata",
    skill: "Obrazki z komputera",
    description: "Albert podnosi tramwaj. Nikt tego nie pamięta, nawet on.",
    minutes: 3,
    steps: [
      {
        prompt: "„Ten obrazek zrobił komputer” — mówi Julka. Po czym to widać?",
        options: [
          [
            "Albert ma trzy nogi",
            "Albert liczy swoje nogi. Dwie! Komputer czasem myli się przy nogach i palcach.",
          ],
          ["Tramwaj ma numer 404", "Taki numer ma naprawdę. Przyjrzyj się gołębiowi."],
          ["Świeci słońce", "Na prawdziwych zdjęciach też świeci. Spróbuj coś policzyć."],
        ],
      },
      {
        prompt:
          "Na drugim obrazku wszystko się zgadza. Kto powie, czy Albert naprawdę podniósł tramwaj?",
        options: [
          [
            "Motorniczy tramwaju 404",
            "„Cały dzień stał na szynach” — śmieje się. Był tam i widział.",
          ],
          [
            "Albert",
            "„Chyba tak…” — mówi i pręży pierś. Znajdź kogoś, kto nie wierzy we wszystko.",
          ],
          [
            "Kolega, któremu obrazek się podoba",
            "Ładny nie znaczy prawdziwy. Kto był wtedy przy tramwaju?",
          ],
        ],
      },
      {
        prompt: "Julka wiesza obrazek w klasie. Co napisze pod spodem, żeby nikogo nie nabrać?",
        options: [
          [
            "„To obrazek z komputera”",
            "Wszyscy się śmieją i nikt nie jest nabrany. Albert rozdaje autografy.",
          ],
          [
            "„Nowy rekord świata!”",
            "Troje dzieci chce już trenować z Albertem. O czym nie wiedzą?",
          ],
          [
            "„Zdjęcie z wczorajszego dnia”",
            "Wczoraj Albert cały dzień spał. I czy to na pewno zdjęcie?",
          ],
        ],
      },
    ],
  },
  "safe-ai-text": {
    title: "Lody z pralni",
    skill: "Fałszywe recenzje",
    description: "Pięćset zachwytów i ani jednej gałki.",
    minutes: 5,
    steps: [
      {
        prompt: "Jedną z tych recenzji napisał ktoś, kto naprawdę był pod tym adresem. Którą?",
        options: [
          [
            "„Pralka nr 3 zjadła mi skarpetkę”",
            "Konkret, który można sprawdzić na miejscu. Miłka zagląda do trójki: skarpetka wciąż tam jest.",
          ],
          [
            "„Magiczne miejsce dla całej rodziny!”",
            "Pasuje do lodów, zamku i myjni samochodowej. Szukaj czegoś, co pasuje tylko tutaj.",
          ],
          [
            "„Niezapomniana podróż smaków!”",
            "Jakich smaków? Kto jadł, ten zwykle pamięta chociaż jeden.",
          ],
          [
            "„Obsługa na najwyższym poziomie!”",
            "Czyja obsługa i co zrobiła? Stoisz przed pralnią, w której nikogo nie ma.",
          ],
        ],
      },
      {
        prompt: "Jednej nocy, między 2:00 a 3:00, przyszło 480 recenzji. Co wylicza z tego Leon?",
        options: [
          [
            "8 na minutę: to raczej program",
            "480 : 60 = 8. Ludzie nie piszą co kilka sekund w środku nocy, zwłaszcza o lodach.",
          ],
          [
            "8 na godzinę: to spokojni goście",
            "Wszystkie przyszły w jedną godzinę. Podziel je na minuty.",
          ],
          [
            "80 na minutę: lody były za darmo",
            "Przez godzinę dałoby to 4800 recenzji. Policz jeszcze raz.",
          ],
        ],
      },
      {
        prompt:
          "Leon i Miłka zgłaszają serwisowi z recenzjami lodziarnię, której nie ma. Co go przekona?",
        options: [
          [
            "Zdjęcie pralni i godziny recenzji",
            "To fakty, które serwis sprawdzi sam. Lodziarnia znika, a oni idą tam, gdzie naprawdę stoi kolejka.",
          ],
          ["„To wszystko jest jakieś dziwne”", "Jest. Ale co dokładnie i jak to sprawdzić?"],
          [
            "Sto ich własnych recenzji z jedną gwiazdką",
            "Wtedy zmyślonych recenzji będzie już sześćset.",
          ],
        ],
      },
    ],
  },
  "safe-fake-news-school": {
    title: "Od jeża do niedźwiedzia",
    skill: "Sprawdzanie plotek",
    description: "Zwierzę w szatni rośnie z każdą przerwą.",
    minutes: 4,
    steps: [
      {
        prompt: "Nina pyta wszystkich, skąd to wiedzą. Czyja odpowiedź jest najwięcej warta?",
        options: [
          [
            "„Widziałem jeża przy kaloszach”",
            "Woźny był w szatni i patrzył. Reszta powtarza, co usłyszała.",
          ],
          [
            "„Cała szkoła od rana o tym mówi”",
            "Cała szkoła usłyszała to od całej szkoły. Kto był w szatni?",
          ],
          ["„Podobno było wielkie”", "„Podobno” znaczy: sam tego nie widziałem."],
        ],
      },
      {
        prompt:
          "Na czat trafia zdjęcie „Niedźwiedź w naszej szatni!”. Na co Nina spojrzy najpierw?",
        options: [
          [
            "Na miejsce za niedźwiedziem",
            "Rosną tam świerki, a w szatni rosną tylko kurtki. Zdjęcie jest prawdziwe, ale z lasu.",
          ],
          ["Na jego zęby", "Zęby są prawdziwe. A miejsce?"],
          [
            "Na liczbę serduszek pod zdjęciem",
            "Serduszka mówią, że zdjęcie się podoba. Nie mówią, gdzie je zrobiono.",
          ],
        ],
      },
      {
        prompt: "Filip chce zatrzymać plotkę o niedźwiedziu. Co napisze klasie?",
        options: [
          [
            "„To był jeż. Widział go woźny”",
            "Prawda i świadek w jednej linijce. Jeż prosi, żeby nie robić mu zdjęć.",
          ],
          [
            "„Nie ma żadnego niedźwiedzia!!!”",
            "Kto nie słyszał plotki, zaczyna się bać dopiero teraz. Co naprawdę było w szatni?",
          ],
          ["„Ciekawe, kto to wymyślił”", "Klasa szuka winnego, a niedźwiedź dalej grasuje."],
        ],
      },
    ],
  },
  "safe-headline": {
    title: "Lekcje szkodzą!",
    skill: "Czytanie nagłówków",
    description: "Nagłówek krzyczy, a prawda gra na tubie.",
    minutes: 5,
    steps: [
      {
        prompt: "Gazeta zapytała 12 osób, które mieszkają nad salą prób. Czego się dowiedziała?",
        options: [
          [
            "Że tuba nocą przeszkadza sąsiadom",
            "Tyle i nic więcej. Dwanaście osób znad jednej sali nie mówi za całe miasto.",
          ],
          ["Że lekcje szkodzą uczniom", "Czy ktoś pytał uczniów?"],
          [
            "Że gra na tubie szkodzi zdrowiu",
            "Pytano sąsiadów, a nie tubistów. Co dokucza komuś, kto chce spać?",
          ],
        ],
      },
      {
        prompt: "Tymon układa lepszy nagłówek: prawdziwy, a jednak ciekawy. Który to?",
        options: [
          [
            "„Tuba po północy budzi sąsiadów”",
            "Jest bohater, pora i kłopot, a wszystko się zgadza. Róża i tak chce czytać dalej.",
          ],
          [
            "„Nie uwierzysz, co robi ta tuba!”",
            "Ciekawość jest, wiadomości brak. O czym jest artykuł?",
          ],
          ["„Muzyka odbiera miastu sen”", "Cała muzyka i całe miasto? Porównaj to z artykułem."],
        ],
      },
      {
        prompt: "Dlaczego gazeta wolała jednak „Lekcje szkodzą!”?",
        options: [
          [
            "Bo na kliknięciach się zarabia",
            "Im więcej kliknięć, tym więcej pieniędzy z reklam. Tymon dopisuje klasie: „Przeczytałem całość, chodzi o tubę”.",
          ],
          [
            "Bo prawda by się nie zmieściła",
            "„Tuba budzi sąsiadów” ma tylko trzy słowa. Co daje gazecie krzyk?",
          ],
          [
            "Bo redaktor nie znosi szkoły",
            "Tak samo krzyczą nagłówki o pogodzie. Co łączy je wszystkie?",
          ],
        ],
      },
    ],
  },
} satisfies Record<string, StoryMission>;
