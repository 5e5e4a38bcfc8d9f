/*
 * Holds the planet quizzes as plain data: short science stories in Polish, each with its grades,
 * length in minutes and a run of questions. A step pairs a prompt with options, and each option is
 * a tuple of the answer label and the reply to that choice. The right answer stands first in every
 * step, and its reply confirms and explains it, while the replies to the others mostly nudge the
 * pupil to think again. The Polish strings in steps double as lookup keys for the English record
 * in english.ts beside this file, so wording has to change in both places together.
 */
import type { WrittenMission } from "../Mission";

/**
 * Nothing in an option marks it as correct except its place, so moving a wrong answer to the front
 * silently changes the data's meaning. In the first step "Przed Anią" leads because the sun is
 * behind her. Steps are ordered too: Tekla evaporates, reaches a cloud, then falls as rain into
 * the bottle, and the last museum reply opens the museum. The grades array lists each grade rather
 * than a from-to pair, so [1, 2, 3] names three; grade 3 appears in planet-bean, planet-stork and
 * planet-drop, grade 4 only in planet-drop. The readonly modifier guards the outer array at
 * compile time only.
 */
export const planetMissions: readonly WrittenMission[] = [
  {
    id: "planet-shadow",
    grades: [1, 2],
    title: "Dokąd uciekł cień?",
    skill: "Światło i cień",
    description: "Zagadki, które sprawdzisz wieczorem z lampką.",
    minutes: 3,
    steps: [
      {
        prompt: "Słońce świeci Ani w plecy. Gdzie jest jej cień?",
        options: [
          ["Przed Anią", "Ania stoi słońcu na drodze. Cień idzie pierwszy, jakby wiedział, dokąd."],
          ["Za Anią", "Z tyłu świeci słońce i jest jasno. Gdzie światło nie doleci?"],
          ["Nad Anią", "Nad Anią leci tylko wróbel. Cień lubi leżeć na ziemi."],
        ],
      },
      {
        prompt: "Ania chce mieć cień dłuższy niż tata. Kiedy ma wyjść na dwór?",
        options: [
          ["Pod koniec dnia", "Niskie słońce rysuje długie cienie. Ania ma nogi jak żyrafa!"],
          ["W samo południe", "Słońce jest wtedy wysoko i cień chowa się pod butami."],
          ["Gdy pada deszcz", "Słońce siedzi za chmurą i nie rysuje cieni."],
        ],
      },
      {
        prompt:
          "Lampka świeci na ścianę. Ania robi z dłoni królika i zbliża go do lampki. Co zrobi cień?",
        options: [
          [
            "Urośnie",
            "Bliżej lampki dłonie zasłaniają więcej światła. Uwaga, królik wielki jak szafa!",
          ],
          ["Zmaleje", "Tak jest, gdy dłonie idą do ściany. A one idą w drugą stronę."],
          ["Ucieknie pod łóżko", "Cień nie ma łapek. Jest tam, gdzie dłonie zasłaniają światło."],
        ],
      },
    ],
  },
  {
    id: "planet-bean",
    grades: [1, 2, 3],
    title: "Fasola Fela się budzi",
    skill: "Rośliny",
    description: "Fela śpi w ziemi. Co ją obudzi?",
    minutes: 3,
    steps: [
      {
        prompt: "Fasola Fela śpi w suchej ziemi. Czego potrzebuje, żeby wykiełkować?",
        options: [
          ["Wody", "Fela wypiła, spęczniała i wystawiła biały ogonek. To korzeń!"],
          ["Bajki na dobranoc", "Śpi już bardzo mocno. Dotknij ziemi. Czego w niej brakuje?"],
          ["Kołderki ze śniegu", "Brr! Na zimnie Fela śpi jeszcze dłużej. Jaka jest ta ziemia?"],
        ],
      },
      {
        prompt: "Fela stoi w kącie pokoju i pochyla się w stronę okna. Dlaczego?",
        options: [
          [
            "Szuka światła",
            "Dzięki światłu liście robią jedzenie. Fela idzie na obiad, tylko bez nóg.",
          ],
          [
            "Chce wyjść na spacer",
            "Nie ma butów ani nóg. Co wpada przez okno, a do kąta ledwo dociera?",
          ],
          [
            "Ktoś ją popchnął",
            "Obróć doniczkę i poczekaj kilka dni. Fela znów się pochyli. Do czego?",
          ],
        ],
      },
      {
        prompt: "Fela przekwitła. Po kwiatku został mały zielony strąk. Co w nim rośnie?",
        options: [
          ["Nowe fasolki", "Siedzą w rzędzie jak w autobusie. Każda chce mieć na imię Fela."],
          ["Drugi kwiatek", "W strąku jest ciemno i ciasno. Z czego wyrosła sama Fela?"],
          [
            "Malutka gąsienica",
            "Czasem wpada w gości, ale tu nie mieszka. Co jest w strąku grochu?",
          ],
        ],
      },
    ],
  },
  {
    id: "planet-stork",
    grades: [1, 2, 3],
    title: "Bocian Klemens wraca do domu",
    skill: "Pory roku",
    description: "Gniazdo jest puste, a żaby mają święty spokój.",
    minutes: 3,
    steps: [
      {
        prompt: "Bocian Klemens spędza zimę w Afryce. Kiedy wraca do gniazda w Polsce?",
        options: [
          ["Wiosną", "Klekocze już z komina. Żaby wolałyby, żeby jeszcze poleciał na wycieczkę."],
          ["Jesienią", "Wtedy jest już daleko na południu. Kiedy u nas robi się ciepło?"],
          ["W środku zimy", "Gniazdo jest wtedy pełne śniegu. Poszukaj cieplejszej pory."],
        ],
      },
      {
        prompt: "W listopadzie jeż wszedł pod stertę liści i zrobiło się cicho. Co tam robi?",
        options: [
          ["Śpi do wiosny", "Ciii! Tej sterty lepiej nie ruszać, bo ma lokatora."],
          ["Szuka prezentów", "Nic tam nie szeleści. Kto zimą jest tak cicho?"],
          ["Czeka na autobus", "Poczeka do marca. Co można robić tak długo z zamkniętymi oczami?"],
        ],
      },
      {
        prompt: "Gronostaj latem jest brązowy, a zimą biały. Po co zmienia futro?",
        options: [
          [
            "Żeby zniknąć na śniegu",
            "Widać tylko czarny czubek ogona. Reszta bawi się w chowanego.",
          ],
          ["Bo brązowe jest w praniu", "Futra nie da się zdjąć. Jakiego koloru jest zimą pole?"],
          [
            "Żeby wyglądać jak bałwan",
            "Marchewki nie założył. Kto mógłby go wypatrzyć na białym polu?",
          ],
        ],
      },
    ],
  },
  {
    id: "planet-drop",
    grades: [3, 4],
    title: "Kropla Tekla znika",
    skill: "Przemiany wody",
    description: "Była na parapecie i jej nie ma. Idź jej śladem aż do chmur.",
    minutes: 4,
    steps: [
      {
        prompt:
          "Kropla Tekla opalała się na parapecie. Po godzinie parapet jest suchy. Gdzie jest Tekla?",
        options: [
          [
            "W powietrzu",
            "Wyparowała. Pary wodnej nie widać, więc Tekla może właśnie siedzieć na Twoim nosie.",
          ],
          [
            "Wsiąkła w parapet",
            "Parapet jest z kamienia i nie pije. Dokąd Teklę mogło zabrać słońce?",
          ],
          [
            "Nigdzie, już jej nie ma",
            "Woda lubi się przebierać, ale nie znika. W co przebrało ją ciepło?",
          ],
        ],
      },
      {
        prompt:
          "Tekla poleciała wysoko, gdzie jest zimno, i trafiła do chmury. Z czego jest chmura?",
        options: [
          [
            "Z kropelek i lodu",
            "W zimnie para zamienia się w malutkie kropelki i kryształki lodu. Dopiero je widać z ziemi.",
          ],
          ["Z samej pary wodnej", "Pary nie widać, a chmurę owszem. Co zrobił z parą chłód?"],
          ["Z waty", "Tekla sprawdziła. Jest mokro i wcale nie miękko."],
        ],
      },
      {
        prompt:
          "Tekla spadła z deszczem do szklanej butelki. Butelka, pełna po korek, pękła w nocy na mrozie. Dlaczego?",
        options: [
          [
            "Lód zajmuje więcej miejsca",
            "Woda, gdy zamarza, rozpycha się na wszystkie strony. Tekla przeprasza i prosi o większy pokój.",
          ],
          ["Na mrozie każde szkło pęka", "Obok stała pusta butelka i jest cała. Czym się różniły?"],
          [
            "Lód waży więcej niż woda",
            "Tekla waży tyle samo co wieczorem. Zmieniło się coś innego.",
          ],
        ],
      },
    ],
  },
  {
    id: "planet-museum",
    grades: [5, 6],
    title: "Noc pomylonych tabliczek",
    skill: "Kręgowce",
    description: "W muzeum ktoś pozamieniał podpisy, a za godzinę otwarcie.",
    minutes: 4,
    steps: [
      {
        prompt:
          "W muzeum ktoś zamienił tabliczki: pod wielorybem wisi „Ryba”. Co dowodzi, że to ssak?",
        options: [
          [
            "Karmi młode mlekiem",
            "Robią to tylko ssaki. Tabliczka „Ryba” wraca do rekina, który mruczy: „Nareszcie”.",
          ],
          ["Mieszka w morzu", "Rekin też, a jest rybą. Szukaj czegoś, co łączy wieloryba z kotem."],
          ["Jest ogromny", "Rekin wielorybi ma kilkanaście metrów i nadal jest rybą."],
        ],
      },
      {
        prompt:
          "Na szkielecie widać dłoń z bardzo długimi palcami. Obok leży kartka: „Futro, zęby, lata nocą”. Czyj to szkielet?",
        options: [
          ["Nietoperza", "Jego skrzydło to dłoń: między długimi palcami rozpina się skóra."],
          ["Sowy", "Pora lotów się zgadza. A teraz zajrzyj sowie do dzioba i policz zęby."],
          ["Ćmy", "Ćma nie ma ani jednej kości, więc szkieletu po sobie nie zostawi."],
        ],
      },
      {
        prompt:
          "W terrarium siedzi ktoś podobny do jaszczurki. Skórę ma wilgotną, bez łusek, a jako larwa oddychał skrzelami. Jaka tabliczka?",
        options: [
          ["Płaz", "To traszka, krewna żab. Muzeum się otwiera, a rekin nikomu nic nie powie."],
          ["Gad", "Gady noszą suchy płaszcz z łusek. A co ma na sobie ten tutaj?"],
          ["Ryba", "Skrzela miał tylko jako larwa. Za to nogi ma aż cztery."],
        ],
      },
    ],
  },
  {
    id: "planet-moon",
    grades: [7, 8],
    title: "Młotek i piórko",
    skill: "Siły i dźwięk",
    description: "Trzy zagadki z Księżyca, na którym nie ma powietrza.",
    minutes: 5,
    steps: [
      {
        prompt:
          "Astronautka upuszcza na Księżycu młotek i piórko z tej samej wysokości. Co spadnie pierwsze?",
        options: [
          [
            "Oba naraz",
            "Nie ma powietrza, które hamowałoby piórko. W 1971 roku sprawdzono to na Księżycu przed kamerą.",
          ],
          ["Młotek", "Na Ziemi tak. Zastanów się, co na Ziemi hamuje piórko."],
          ["Piórko", "Lekkość nie dodaje prędkości. A co zwykle ją piórku odbiera?"],
        ],
      },
      {
        prompt:
          "Na Ziemi astronautka ma masę 60 kg. Księżyc przyciąga ją sześć razy słabiej. Jaką masę ma na Księżycu?",
        options: [
          [
            "60 kg",
            "Masa podróżuje z nią bez zmian. Zmalał ciężar, dlatego skacze wyżej niż w domu.",
          ],
          ["10 kg", "Sześć razy mniejsza jest siła, która ją przyciąga. Czy ubyło też jej samej?"],
          [
            "360 kg",
            "Słabsze przyciąganie nie dodaje nikomu kilogramów. Co naprawdę się zmieniło?",
          ],
        ],
      },
      {
        prompt:
          "Na Księżycu zepsuło się radio, a kolega musi coś powiedzieć astronautce. Co zrobi, żeby go usłyszała?",
        options: [
          [
            "Dotknie hełmem jej hełmu",
            "W próżni dźwięk nie ma po czym biec, ale przez stykające się hełmy przejdzie.",
          ],
          [
            "Krzyknie sześć razy głośniej",
            "Nawet największy krzyk musi po czymś biec. Czego tu brakuje?",
          ],
          ["Krzyknie w stronę krateru", "Echo to też dźwięk i ma ten sam kłopot co krzyk."],
        ],
      },
    ],
  },
];
