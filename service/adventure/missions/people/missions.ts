/*
 * Holds story missions about kindness and staying safe online as plain data, keyed by mission id
 * instead of listing the id as a field. Each mission has three steps, and each step offers three
 * options, written as an answer followed by the reply to it. The first option is the helpful
 * choice in every step and no other field says so, so reordering options changes the meaning.
 * Replies to the other choices show what would follow or ask a question that leads back to the
 * better one. Steps continue one story, so their order matters as well.
 */
import type { StoryMission } from "../Mission";

/**
 * Using satisfies checks every entry against StoryMission yet keeps the five exact ids in the
 * inferred type, so keyof typeof peopleMissions is a union of them; a Record annotation would
 * widen the keys to string. Numbers run through a story and must change together: fourteen faces
 * make the title's message the fifteenth, and twenty faces by morning lead to face twenty-one in a
 * reply. In the meme sum, 3 people, then 3 × 3 = 9, then 9 × 3 = 27 make 39, while the wrong
 * answers 9 and 27 are single rounds. Prompts, answers and replies are also the keys of the
 * English map.
 */
export const peopleMissions = {
  "safe-kindness": {
    title: "Piętnasta wiadomość",
    skill: "Wsparcie dla innych",
    description: "Czternaście buziek śmieje się z Hani. Co zrobią Iga i Tymek?",
    minutes: 4,
    steps: [
      {
        prompt:
          "Tymek chce odpisać: „A Ty śpiewasz jak odkurzacz!”. Co się wtedy najpewniej stanie?",
        options: [
          [
            "Zacznie się kłótnia",
            "Byłoby zaraz trzydzieści wiadomości i ani jednej dla Hani. Tymek kasuje odkurzacz.",
          ],
          ["Autor przeprosi Hanię", "Czy odkurzacz brzmi jak zaproszenie do przeprosin?"],
          ["Buźki przestaną się śmiać", "Buźki lubią, gdy coś się dzieje. Przyjdą następne."],
        ],
      },
      {
        prompt: "Iga pisze do Hani. Po której wiadomości Hani zrobi się lżej?",
        options: [
          [
            "„Świetny refren! Idziemy jutro razem?”",
            "Hania wie już, że ktoś słuchał i że jutro nie wejdzie do szkoły sama.",
          ],
          ["„Widziałaś, co o Tobie piszą?!”", "Widziała. Teraz przeczyta to jeszcze raz."],
          [
            "„Nie przesadzaj, przecież to tylko żart”",
            "Hani jest przykro, a teraz jeszcze głupio, że jej przykro. Co Iga myśli o piosence?",
          ],
        ],
      },
      {
        prompt:
          "Rano buziek jest już dwadzieścia. „Nie mówcie nikomu” — prosi Hania. Co odpowiedzą Iga i Tymek?",
        options: [
          [
            "„Pójdziemy do pani razem z Tobą”",
            "We troje łatwiej zapukać. Pani rozmawia z autorem, a wpis znika razem z buźkami.",
          ],
          [
            "„Dobrze, nikomu nie powiemy”",
            "Chcą dotrzymać słowa i to miłe. Ale kto zatrzyma buźkę numer dwadzieścia jeden?",
          ],
          [
            "„Zapytamy całą klasę, kto to napisał”",
            "Wtedy o wpisie dowiedzą się też ci, którzy go nie widzieli.",
          ],
        ],
      },
    ],
  },
  "safe-group-chat": {
    title: "Dzień żółtych skarpetek",
    skill: "Bycie w drużynie",
    description: "Wszyscy są w żółtych, a jeden w szarych. Jak to naprawić?",
    minutes: 3,
    steps: [
      {
        prompt: "Danylo chowa stopy pod ławkę. Co powie mu Igor?",
        options: [
          [
            "„Nie było Cię na czacie. Przepraszam!”",
            "Danylo już się bał, że zrobił coś źle. A to nie on się pomylił.",
          ],
          [
            "„Wszyscy o tym wiedzieli, tylko nie Ty!”",
            "Stopy chowają się jeszcze głębiej. Co Danylo chciałby usłyszeć?",
          ],
          [
            "„Nie patrz na skarpetki!”",
            "Teraz Danylo patrzy tylko na skarpetki. Nadal nie wie, co się stało.",
          ],
        ],
      },
      {
        prompt:
          "Igor ma dwie żółte skarpetki, a Danylo dwie szare. Chcą wyglądać tak samo. Co zrobią?",
        options: [
          [
            "Zamienią się jedną skarpetką",
            "Każdy ma jedną żółtą i jedną szarą. Ola też szuka kogoś na zamianę!",
          ],
          [
            "Zamienią się dwiema skarpetkami",
            "Teraz Igor jest w szarych, a Danylo w żółtych. Blisko!",
          ],
          [
            "Zdejmą po jednej skarpetce",
            "Skaczą na jednej nodze: Igor na żółtej, Danylo na szarej.",
          ],
        ],
      },
      {
        prompt: "Jutro dzień kapeluszy. Jak Ola sprawdzi, czy na czacie jest cała drużyna?",
        options: [
          [
            "Porówna czat z listą drużyny",
            "Na liście jest 14 osób, na czacie 13. Jedno kliknięcie i są wszyscy.",
          ],
          ["Napisze WIELKIMI LITERAMI", "Zobaczą je ci, którzy już tam są. A reszta?"],
          ["Zapyta na czacie, kogo brakuje", "Ten, kogo brakuje, nie odpowie."],
        ],
      },
    ],
  },
  "safe-hurtful-meme": {
    title: "Dziesiąty podpis",
    skill: "Reagowanie na memy",
    description: "Mem krąży i rośnie. Teraz trafił do Oskara.",
    minutes: 5,
    steps: [
      {
        prompt:
          "Gdyby Oskar posłał mema 3 osobom, każda z nich 3 nowym, a te znów po 3, ile osób by go dostało?",
        options: [
          ["39", "3 + 9 + 27 = 39. Oskar nie wysyła nic i 39 osób ma dziś coś lepszego do roboty."],
          ["9", "Tyle osób dostałoby go w drugiej turze. A w pozostałych?"],
          ["27", "To sama ostatnia tura. Ktoś musiał go dostać wcześniej."],
        ],
      },
      {
        prompt: "„Luz, Gabrysia też się śmieje” — pisze Maks. Jak Oskar sprawdzi, czy to prawda?",
        options: [
          [
            "Zapyta ją, gdy będą sami",
            "„Śmieję się, żeby nikt nie widział, że mi przykro” — mówi Gabrysia.",
          ],
          [
            "Zapyta ją na czacie klasy",
            "Gdy patrzy cała klasa, łatwiej się śmiać, niż przyznać, że boli.",
          ],
          ["Policzy buźki pod memem", "Buźki stawiali inni. Kto wie, jak czuje się Gabrysia?"],
        ],
      },
      {
        prompt: "Gabrysia chce, żeby jej zdjęcie zniknęło z sieci. Od czego zaczną ona i Oskar?",
        options: [
          [
            "Od zrzutów ekranu dla wychowawcy",
            "Widać na nich, kto i kiedy je wysłał. Razem zgłaszają zdjęcie serwisowi, a Maksa czeka rozmowa.",
          ],
          [
            "Od skasowania go u siebie",
            "U innych zostanie, a oni nie będą mieli czym tego udowodnić.",
          ],
          ["Od mema z kichającym Maksem", "Wtedy krążą dwa memy i przykro jest dwóm osobom."],
        ],
      },
    ],
  },
  "safe-stranger-chat": {
    title: "Panda pyta za dużo",
    skill: "Obcy w grze",
    description: "Panda7 chce wiedzieć, gdzie mieszka Nela. Po co jej to?",
    minutes: 3,
    steps: [
      {
        prompt: "Co Nela odpisze Pandzie?",
        options: [
          [
            "Nic, odłoży tablet",
            "Kto chce takiego sekretu, nie musi dostać odpowiedzi. Albert zbiera pióra.",
          ],
          ["Nazwę swojej ulicy", "Panda pyta już o numer domu. Czy Nela musi odpowiadać?"],
          ["Zmyślony adres", "Panda pisze dalej i pyta o szkołę. Jak skończyć tę rozmowę?"],
        ],
      },
      {
        prompt: "Komu Nela opowie o Pandzie?",
        options: [
          ["Babci na ławce", "„Dobrze, że mówisz” — babcia przytula Nelę. Razem blokują Pandę."],
          ["Koledze z gry", "Nela zna go tak samo jak Pandę: tylko z obrazka."],
          [
            "Nikomu, bo to sekret",
            "Taki sekret jest ciężki jak kamień w plecaku. Kto pomoże go wyjąć?",
          ],
        ],
      },
      {
        prompt: "„Ale na obrazku była miła panda!” — mówi Albert. Kto mógł pisać do Neli?",
        options: [
          [
            "Każdy, nawet dorosły",
            "Obrazek wybiera się samemu. Albert ma lwa i nikt nie zgadł, że to gołąb.",
          ],
          ["Tylko jakieś inne dziecko", "Czy z obrazka widać, ile ktoś ma lat?"],
          ["Prawdziwa panda", "Pandy jedzą bambus i nie mają tabletów. Kto ma?"],
        ],
      },
    ],
  },
  "safe-stranger-meet": {
    title: "Przyjdź sama",
    skill: "Znajomi z sieci",
    description: "Nova13 chce się spotkać. Adam ma złe przeczucie.",
    minutes: 5,
    steps: [
      {
        prompt:
          "Nova13 zna plan lekcji Tosi, a Tosia nie wie o tej osobie nic na pewno. Co to znaczy?",
        options: [
          [
            "Ktoś wypytuje, a sam się ukrywa",
            "Miesiąc rozmów i ani jednej rzeczy, którą da się sprawdzić. To nie przypadek.",
          ],
          [
            "Nova13 jest bardzo nieśmiała",
            "Nieśmiała, a zna plan lekcji Tosi? Policz, kto tu zadaje pytania.",
          ],
          [
            "Tosia za mało pytała",
            "Odpowiedzi można zmyślić. Popatrz z boku na te rozmowy: kto opowiada, a kto zbiera?",
          ],
        ],
      },
      {
        prompt: "Nova13 pisze: „Jak komuś powiesz, to koniec przyjaźni”. Po co to zdanie?",
        options: [
          [
            "Żeby Tosia została z tym sama",
            "Groźba ma ją odciąć od ludzi, którzy pomogą. Tosia bierze telefon i idą z Adamem do jej mamy.",
          ],
          [
            "Żeby przyjaźń była wyjątkowa",
            "Przyjaciele nie stawiają takich warunków. Kogo Tosia miałaby nie prosić o radę?",
          ],
          [
            "Żeby Adam nie był zazdrosny",
            "Adam się martwi, a nie zazdrości. Co się stanie, jeśli Tosia zamilknie?",
          ],
        ],
      },
      {
        prompt:
          "„Skasuję najpierw ten czat, wstyd mi” — mówi Tosia przed drzwiami kuchni. Co odpowie Adam?",
        options: [
          [
            "„Zostaw. Nie zrobiłaś nic złego”",
            "Dzięki czatowi policja ochroni też innych. Gdy trudno zacząć w domu, jest bezpłatny telefon zaufania 116 111.",
          ],
          [
            "„Skasuj, opowiesz własnymi słowami”",
            "Własne słowa wystarczą mamie. A co pomoże znaleźć tego, kto pisał?",
          ],
          [
            "„Napisz tam, że idziesz do mamy”",
            "Uprzedzona osoba zniknie razem ze swoimi wiadomościami.",
          ],
        ],
      },
    ],
  },
} satisfies Record<string, StoryMission>;
