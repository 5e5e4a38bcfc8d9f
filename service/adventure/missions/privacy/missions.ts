/*
 * Holds Polish story lessons about passwords, consent to photos, location sharing and app
 * permissions, as plain data with no logic of its own. Each entry is keyed by a mission id and
 * carries its heading texts, a length in minutes and an ordered list of steps. A step asks one
 * question and pairs each possible answer with the reply that belongs to it, so an answer and its
 * feedback travel together. The steps tell one continuous story, so their order matters: a later
 * prompt can take for granted what the reply to the fitting answer before it has just told. The
 * import is type-only and leaves nothing behind at run time.
 */
import type { StoryMission } from "../Mission";

/**
 * In each step the first pair is the fitting answer and no field marks it, so moving pairs around
 * loses the only sign of which is right. In "safe-password", the first of four is
 * "kapeć-tramwaj-chmura-ogórek", while the longer "gruchgruchgruchgruchgruchgruch" comes last
 * because its reply rejects repetition. The number of pairs varies: that step has four, the one
 * before it three. Replies to the other answers hint at the reason, so a reworded answer needs its
 * reply reread too. `satisfies` checks each entry against StoryMission yet keeps the exact ids in
 * the inferred type, so a mistyped id is caught at compile time, which an annotation of
 * `Record<string, StoryMission>` would not do.
 */
export const privacyMissions = {
  "safe-password": {
    title: "Sto kilo grochu",
    skill: "Mocne hasła",
    description: "Jedno hasło, siedem kont i ciężarówka na placu.",
    minutes: 4,
    steps: [
      {
        prompt: "Ktoś odgadł „gruch” i zamówił groch. Dokąd Albert powinien teraz szybko zajrzeć?",
        options: [
          [
            "Na inne konta z tym hasłem",
            "Jeden klucz otworzył też pocztę, grę i bibliotekę. Ktoś wypożyczył tam „Sto zup z grochu”.",
          ],
          ["Do szafy, czy groch się zmieści", "Nie zmieści się. Ale groch to najmniejszy kłopot."],
          ["Tylko do sklepu z grochem", "Tam już po wszystkim. Do czego jeszcze pasuje „gruch”?"],
        ],
      },
      {
        prompt: "Albert wymyśla nowe hasło. Które najdłużej wytrzyma zgadywanie?",
        options: [
          [
            "kapeć-tramwaj-chmura-ogórek",
            "Długie i bez związku, a łatwo je zobaczyć w głowie. Ułóż własne, bo to zna już pół szkoły.",
          ],
          ["gruch1", "Jedynka na końcu to pierwsza rzecz, jakiej próbuje program oszusta."],
          ["Alb3rt!", "Trójkę zamiast „e” programy znają od dawna, a imię zna całe miasto."],
          [
            "gruchgruchgruchgruchgruchgruch",
            "Najdłuższe ze wszystkich, ale w kółko to samo. Programy lubią powtórki.",
          ],
        ],
      },
      {
        prompt: "Siedem kont i siedem długich haseł. Jak Albert je spamięta?",
        options: [
          [
            "Schowa je w menedżerze haseł",
            "To taki sejf w komputerze lub telefonie. Albert pamięta jedno hasło, a sejf całą resztę.",
          ],
          ["Naklei je na monitor", "Przeczyta je każdy, kto wpadnie na ziarno."],
          [
            "Weźmie jedno i doda cyfry od 1 do 7",
            "Kto pozna jedno, zgadnie wszystkie. Znów jeden klucz do siedmiu drzwi.",
          ],
        ],
      },
    ],
  },
  "safe-password-pet": {
    title: "Pies, który był hasłem",
    skill: "Dobre hasło",
    description: "Klops uciekł, a pół miasta krzyczy hasło Poli.",
    minutes: 3,
    steps: [
      {
        prompt: "Kto zna teraz hasło Poli?",
        options: [
          [
            "Każdy, kto woła psa",
            "Krzyczą jej hasło i nic o tym nie wiedzą! Najpierw pies, potem nowe hasło.",
          ],
          ["Tylko Pola i jej mama", "Posłuchaj, co krzyczą ludzie na moście."],
          ["Tylko Klops", "Klops zna swoje imię. Ale nie on jeden."],
        ],
      },
      {
        prompt: "Klops wraca z cudzym butem. Z czego Pola zrobi nowe hasło?",
        options: [
          [
            "Ze zdania o bucie w zupie",
            "Wymyśliła je przed chwilą, więc nikt go nie zna. A takiej zupy się nie zapomina!",
          ],
          ["Z imienia kota sąsiadów", "Kota też ktoś woła wieczorem przez okno."],
          [
            "Z dnia i miesiąca swoich urodzin",
            "Był tort i śpiewała cała klasa. Kto nie zna tego dnia?",
          ],
        ],
      },
      {
        prompt: "„Powiedz mi hasło, nikomu nie powiem!” — prosi koleżanka. Co odpowie Pola?",
        options: [
          [
            "„Nie, ale chodź się bawić!”",
            "Można się bardzo lubić i nie znać swoich haseł. Pola mówi swoje tylko mamie.",
          ],
          ["„Dobrze, szepnę Ci na ucho”", "Teraz hasło zna już czworo uszu. Czyje ono miało być?"],
          ["„Powiem Ci tylko połowę”", "„But pływa w…” Koleżanka już zgaduje resztę."],
        ],
      },
    ],
  },
  "safe-photo": {
    title: "Frytka na głowie",
    skill: "Zgoda na zdjęcie",
    description: "Zdjęcie jest świetne. Tylko co na to Albert?",
    minutes: 4,
    steps: [
      {
        prompt: "Palec Leny wisi nad „Wyślij”, a Albert chrapie. Co teraz?",
        options: [
          [
            "Poczeka, aż Albert się obudzi",
            "Albert otwiera oko, ogląda zdjęcie i zjada frytkę. O swoim zdjęciu decyduje on.",
          ],
          [
            "Wyśle, bo Albert i tak śpi",
            "Skoro śpi, nie może nic powiedzieć. Czyja to głowa i czyja frytka?",
          ],
          [
            "Wyśle tylko połowie klasy",
            "Połowa klasy pokaże je drugiej połowie jeszcze przed dzwonkiem.",
          ],
        ],
      },
      {
        prompt: "„No… może…” — mruczy Albert nad zdjęciem z frytką. Co to znaczy dla Leny?",
        options: [
          [
            "Że trzeba poczekać",
            "„Może” to nie „tak”. Zdjęcie nigdzie nie leci, a Albert myśli, aż mu burczy w brzuchu.",
          ],
          ["Że się zgadza", "Powiedz na głos „tak”, a potem „no… może…”. Słychać różnicę?"],
          [
            "Że trzeba go namawiać",
            "Namawiany gołąb zgodzi się w końcu dla świętego spokoju. Czy o to chodzi Lenie?",
          ],
        ],
      },
      {
        prompt:
          "Albert mówi „tak”. Ale na zdjęciu widać też pasażerkę, która dłubie w nosie. Co zrobi Lena?",
        options: [
          [
            "Przytnie zdjęcie do Alberta",
            "Ciach! Zostają dziób, frytka i dobry humor. Pasażerka o sławę nie prosiła.",
          ],
          ["Dorysuje pasażerce wąsy", "Wąsy nie pomogły, dalej widać, kto to jest."],
          [
            "Podpisze: „Uwaga na panią z tyłu!”",
            "Teraz wszyscy patrzą właśnie na nią. Czy ktoś pytał ją o zgodę?",
          ],
        ],
      },
    ],
  },
  "safe-share-location": {
    title: "Kropka na mapie",
    skill: "Twoja lokalizacja",
    description: "Gra pokazuje, gdzie jest Maja. Albert już puka w okno.",
    minutes: 3,
    steps: [
      {
        prompt: "Pod mapą jest napis: „Kropki widzą wszyscy gracze”. Kto może trafić do Mai?",
        options: [
          [
            "Każdy, kto ma tę grę",
            "Nawet ktoś, kogo Maja nie zna. Dobrze, że pierwszy zapukał Albert.",
          ],
          ["Tylko jej przyjaciele", "Przeczytaj napis jeszcze raz. Jest tam słowo „przyjaciele”?"],
          ["Nikt, bo kropka jest mała", "Mała, a Albert trafił za pierwszym razem."],
        ],
      },
      {
        prompt: "W tej grze układa się klocki. Kiedy gra ma wiedzieć, gdzie jest Maja?",
        options: [
          [
            "Nigdy",
            "Maja i mama wyłączają lokalizację. Kropka znika, a klocki układają się tak samo.",
          ],
          ["Zawsze", "Kropka pójdzie za Mają do szkoły i na basen. Po co to klockom?"],
          ["Tylko podczas gry", "Maja gra w swoim pokoju. Co pokaże wtedy kropka?"],
        ],
      },
      {
        prompt: "Maja chce pokazać w sieci swój rysunek. Które zdjęcie nie zdradzi, gdzie mieszka?",
        options: [
          ["Rysunek na stole", "Stoły są wszędzie podobne. Albert zgaduje i ląduje u sąsiadów."],
          ["Rysunek na furtce z numerem 12", "Rysunek widać pięknie. Co jeszcze widać pięknie?"],
          ["Rysunek pod nazwą ulicy", "Albert przeczytał i już leci."],
        ],
      },
    ],
  },
  "safe-app-permissions": {
    title: "Ciekawska latarka",
    skill: "Uprawnienia aplikacji",
    description: "Miała tylko świecić, a chce poznać wszystkich znajomych.",
    minutes: 5,
    steps: [
      {
        prompt: "Jest ciemno, a latarka czeka na dostęp do kontaktów. Co Bruno naciśnie?",
        options: [
          [
            "„Nie zezwalaj” i sprawdzi, czy świeci",
            "Świeci! Lampa nie musi nikogo znać. Zgodę zawsze można dać później.",
          ],
          ["„Zezwól”, bo inaczej nie zaświeci", "Skąd to wiadomo? Nikt jeszcze nie sprawdził."],
          [
            "„Zezwól”, a potem skasuje kontakty",
            "Skopiowanie listy trwa sekundę. Kasowanie u siebie nic tu nie da.",
          ],
        ],
      },
      {
        prompt: "W świetle latarki Sara czyta, o co proszą inne aplikacje. Która prośba ma sens?",
        options: [
          [
            "Mapa chce wiedzieć, gdzie jesteś",
            "Bez tego nie powie, gdzie skręcić. Wystarczy jej zgoda „tylko podczas używania”.",
          ],
          ["Kalkulator chce używać mikrofonu", "Do dodawania nie trzeba podsłuchiwać."],
          ["Tapeta z kotem chce czytać SMS-y", "Kot na tapecie nie umie czytać. Ktoś inny owszem."],
          [
            "Budzik chce oglądać zdjęcia",
            "Budzik ma dzwonić o siódmej. Czego potrzebuje do tego poza zegarem?",
          ],
        ],
      },
      {
        prompt:
          "Ulubiona gra Bruna od roku może używać mikrofonu, choć do niczego go nie potrzebuje. Co zrobi Bruno, żeby grać dalej?",
        options: [
          [
            "Odbierze jej mikrofon w ustawieniach",
            "Gra działa jak dawniej, tylko już nie słucha. A na ulicy Baterii wraca światło.",
          ],
          [
            "Będzie grać szeptem",
            "Mikrofon słyszy też szept. Gdzie w telefonie zmienia się takie zgody?",
          ],
          [
            "Usunie grę razem ze wszystkimi wynikami",
            "Mikrofon jest bezpieczny, ale grać nie ma w co. Da się zabrać tylko jedno?",
          ],
        ],
      },
    ],
  },
} satisfies Record<string, StoryMission>;
