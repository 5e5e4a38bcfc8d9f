/*
 * Provides sample teaching materials in various states, from draft to archived, with their quiz
 * questions. The texts are written with the right answer first, and `questions` turns them into
 * the stored form, where the right answer sits among the others and `correct` holds its index.
 * Each material spreads `common` and then adds or replaces fields. All of this runs once, when the
 * module loads, and uses no random values, so the result is the same each time.
 */
import type { Material, MaterialQuestion } from "../../../src/journal/records/recordRules";
import type { RecordStatus } from "../../../src/journal/records/recordTransitions";
import type { DemoClassName } from "../staff";

/**
 * Wraps a `Material` with the facts that are not part of its content: the class it is for, who
 * wrote it and how far it has got.
 */
interface MaterialText {
  className: DemoClassName;
  /** The author's `key` in `demoStaff`. */
  author: string;
  /**
   * Has to agree with what `data` says about itself. The material with `AI_GENERATED` is the only
   * one whose `aiGenerated` is true, and its source line asks for a check by the teacher. The type
   * does not link these, so change them together.
   */
  status: RecordStatus;
  /**
   * Must be a complete `Material`, so fields without content are written as an empty string or an
   * empty list instead of being left out. `sourceAttribution` and `variant` usually come from
   * `common`.
   */
  data: Material;
}

/**
 * A short form for writing questions by hand. The right option always comes first and the wrong
 * ones follow in any order. Since all options are strings, the type check cannot notice a wrong
 * answer in the first place, and that answer would then be marked as correct. The type demands the
 * right option but allows a question without wrong ones.
 */
type QuestionText = readonly [
  prompt: string,
  options: readonly [right: string, ...wrong: string[]],
  explanation: string,
  points: number,
];

/** Puts the right option at a position that varies from question to question. */
function questions(...texts: readonly QuestionText[]): MaterialQuestion[] {
  // The pattern splits the options into the first one, which is right, and a new array `wrong`
  // with the rest. `index` counts from 0 within a single call, so both the position of the answer
  // and the id depend on where a question stands in its list. Inserting a question in the middle
  // changes both for those after it.
  return texts.map(([prompt, [right, ...wrong], explanation, points], index) => {
    // The divisor is the number of all options, so the result is always a valid index, and it is
    // at least 1 even without wrong options. With four options the answer lands at 1, 3, 1, 3, 1
    // for the first five questions. With three options, the second question gives 3 % 3 = 0 and
    // the third gives 5 % 3 = 2.
    const correct = (index * 2 + 1) % (wrong.length + 1);
    // `toSpliced` returns a new array with `right` inserted and nothing removed, so
    // `options[correct]` is the right answer. For 1/2 + 1/3, `correct` is 1 and the options become
    // 2/5, 5/6, 1/6, 2/6. When `correct` equals the number of wrong options, as in the second
    // question with 3, the answer goes to the end.
    const options = wrong.toSpliced(correct, 0, right);
    // Ids start at `pytanie-1` in every call, so they are unique within one material but repeat
    // across materials. Anything that refers to a question needs the material as well.
    return { id: `pytanie-${index + 1}`, prompt, options, correct, explanation, points };
  });
}

/**
 * Has to be spread before the other fields of `data`, because later properties win. The AI lesson
 * plan relies on this to put its own `sourceAttribution` in place of this one. `as const` keeps
 * "A" as a literal type instead of widening it to `string`. The constant must also stay above
 * `materialTexts`, which reads it while the module loads.
 */
const common = { sourceAttribution: "Opracowanie własne nauczyciela.", variant: "A" } as const;

/**
 * The answer keys and rubrics are typed by hand and do not follow from the questions. The key of
 * the first quiz lists 5/6, 1 1/4, 12, 2/3 litra and 1/2, the right options in question order, so
 * it names values and not positions and stays correct however the options are placed. Its rubric
 * runs up to 10 points, which is five questions at 2 points each. Adding a question or changing
 * its points means updating both. In the presentations, a line with `---` separates the slides.
 */
export const materialTexts: readonly MaterialText[] = [
  {
    className: "5a",
    author: "teacher",
    status: "PUBLISHED",
    data: {
      ...common,
      title: "Dodawanie ułamków: szybki quiz",
      subject: "Matematyka",
      type: "Quiz",
      level: "Standard",
      duration: 15,
      aiGenerated: false,
      content:
        "Sprawdź, czy dodawanie ułamków o różnych mianownikach nie ma już przed Tobą tajemnic.\n\nZanim zaczniesz, przypomnij sobie trzy kroki:\n1. Znajdź wspólny mianownik.\n2. Rozszerz ułamki.\n3. Dodaj liczniki i skróć wynik.",
      answerKey: "1: 5/6; 2: 1 1/4; 3: 12; 4: 2/3 litra; 5: 1/2.",
      rubric:
        "9–10 pkt: temat opanowany. 6–8 pkt: do powtórki wspólny mianownik. 0–5 pkt: praca z kołami ułamkowymi.",
      teacherNotes:
        "Po quizie warto zapytać dwie osoby o różne sposoby szukania wspólnego mianownika.",
      questions: questions(
        [
          "Ile to jest 1/2 + 1/3?",
          ["5/6", "2/5", "1/6", "2/6"],
          "Wspólny mianownik to 6: 3/6 + 2/6 = 5/6.",
          2,
        ],
        [
          "Ile to jest 3/4 + 1/2?",
          ["1 1/4", "4/6", "1", "3/8"],
          "3/4 + 2/4 = 5/4, czyli 1 1/4.",
          2,
        ],
        [
          "Jaki jest najmniejszy wspólny mianownik ułamków 1/4 i 5/6?",
          ["12", "10", "24", "6"],
          "12 to najmniejsza liczba podzielna przez 4 i przez 6.",
          2,
        ],
        [
          "W dzbanku było 1/6 litra soku. Dolano 1/2 litra. Ile soku jest w dzbanku?",
          ["2/3 litra", "2/8 litra", "1/3 litra", "5/6 litra"],
          "1/6 + 3/6 = 4/6 = 2/3.",
          2,
        ],
        [
          "Jaki ułamek dodać do 3/10, aby otrzymać 4/5?",
          ["1/2", "1/5", "1/10", "7/10"],
          "4/5 = 8/10, a 8/10 − 3/10 = 5/10 = 1/2.",
          2,
        ],
      ),
    },
  },
  {
    className: "5a",
    author: "teacher",
    status: "APPROVED",
    data: {
      ...common,
      title: "Ułamki w kuchni",
      subject: "Matematyka",
      type: "Prezentacja",
      level: "Standard",
      duration: 20,
      aiGenerated: false,
      content: [
        "Slajd 1 · zaciekawienie\nZosia zjadła dwa z ośmiu kawałków pizzy.\nAntek zjadł jedną czwartą.\nKto zjadł więcej?",
        "Slajd 2 · wyjaśnienie\nMianownik mówi, na ile równych części dzielimy całość.\nLicznik mówi, ile części bierzemy.",
        "Slajd 3 · wspólny przykład\nCzekolada ma 12 kostek.\nZosia zjadła 1/3.\nIle kostek zostało?",
        "Slajd 4 · spróbuj sam\nNarysuj ciasto i podziel je dla 6 osób.\nZamaluj połowę.",
        "Slajd 5 · podsumowanie\nDokończ zdanie:\nułamek to…",
      ].join("\n\n---\n\n"),
      answerKey: "Slajd 1: tyle samo, bo 2/8 = 1/4. Slajd 3: 8 kostek. Slajd 4: 3 kawałki z 6.",
      rubric: "",
      teacherNotes: "Do slajdu 4 przydają się kartki z odrysowanym kołem.",
      questions: [],
    },
  },
  {
    className: "5a",
    author: "teacher",
    status: "PUBLISHED",
    data: {
      ...common,
      title: "Kąty w trójkącie: karta pracy",
      subject: "Matematyka",
      type: "Karta pracy",
      level: "Łatwy",
      duration: 30,
      aiGenerated: false,
      content:
        "1. Narysuj trójkąt ostrokątny, prostokątny i rozwartokątny. Podpisz każdy z nich.\n2. W trójkącie dwa kąty mają 40° i 75°. Oblicz trzeci.\n3. Trójkąt równoramienny ma przy podstawie kąt 50°. Jakie są pozostałe kąty?\n4. Dla chętnych: czy trójkąt może mieć dwa kąty proste? Odpowiedź uzasadnij rysunkiem.",
      answerKey: "2: 65°. 3: 50° i 80°. 4: Nie, suma dwóch kątów prostych to już 180°.",
      rubric: "Po 2 punkty za zadania 1–3, 1 punkt dodatkowy za uzasadnienie w zadaniu 4.",
      teacherNotes:
        "Przygotować kątomierze dla osób, które ich nie mają. Zadanie 4 omówić na tablicy.",
      questions: [],
    },
  },
  {
    className: "5a",
    author: "teacher",
    status: "REVIEW",
    data: {
      ...common,
      title: "Sprawdzian: działania na ułamkach",
      subject: "Matematyka",
      type: "Sprawdzian",
      level: "Standard",
      duration: 45,
      aiGenerated: false,
      content:
        "Czytaj polecenia do końca. Zapisuj obliczenia, liczy się także sposób.\n\n1. Oblicz: 2/5 + 1/3, 7/8 − 1/4, 3 · 2/9.\n2. Tomek przeczytał 3/8 książki w sobotę i 1/4 w niedzielę. Jaka część książki mu została?\n3. Uporządkuj rosnąco: 0,7; 3/4; 0,65; 4/5.",
      answerKey: "1: 11/15, 5/8, 2/3. 2: 3/8. 3: 0,65; 0,7; 3/4; 4/5.",
      rubric: "Zadanie 1: 3 pkt. Zadanie 2: 3 pkt (sposób 2, wynik 1). Zadanie 3: 2 pkt.",
      teacherNotes:
        "Wariant B ma inne liczby i ten sam układ zadań. Czas wydłużony dla osób z dostosowaniem.",
      questions: [],
    },
  },
  {
    className: "5a",
    author: "teacher",
    status: "AI_GENERATED",
    data: {
      ...common,
      title: "Scenariusz: pole trójkąta na podłodze sali",
      subject: "Matematyka",
      type: "Scenariusz",
      level: "Standard",
      duration: 45,
      aiGenerated: true,
      sourceAttribution:
        "Propozycja przygotowana z pomocą AI. Wymaga sprawdzenia przez nauczyciela.",
      content:
        "Cel: uczeń oblicza pole trójkąta i wyjaśnia, skąd bierze się wzór.\n\nWstęp (5 min): prostokąt z taśmy na podłodze, pytanie o jego pole.\nDoświadczenie (20 min): grupy dzielą prostokąt przekątną i porównują części.\nWzór (10 min): wspólne zapisanie obserwacji.\nPodsumowanie (10 min): dwa zadania z podręcznika.",
      answerKey: "",
      rubric: "",
      teacherNotes: "Potrzebne: taśma malarska, miarka, sznurek.",
      questions: [],
    },
  },
  {
    className: "5a",
    author: "joanna.wierszyk",
    status: "PUBLISHED",
    data: {
      ...common,
      title: "Części zdania: fiszki do powtórki",
      subject: "Język polski",
      type: "Fiszki",
      level: "Łatwy",
      duration: 20,
      aiGenerated: false,
      content:
        "Podmiot — o kim lub o czym mowa? Pytamy: kto? co?\nOrzeczenie — co robi? co się z nim dzieje?\nPrzydawka — jaki? który? czyj? ile?\nDopełnienie — pytania przypadków poza mianownikiem.\nOkolicznik — gdzie? kiedy? jak? dlaczego?\n\nUłóż po jednym zdaniu z każdą częścią i podkreśl ją.",
      answerKey:
        "Zdania uczniów mogą być różne. Sprawdzić, czy podkreślona część odpowiada na właściwe pytanie.",
      rubric: "",
      teacherNotes: "Fiszki można wydrukować dwustronnie.",
      questions: questions(
        [
          "Wskaż podmiot: „Wczoraj mały kot spał na piecu”.",
          ["kot", "wczoraj", "spał", "na piecu"],
          "Kto spał? Kot.",
          1,
        ],
        [
          "Czym jest słowo „mały” w zdaniu „Mały kot spał na piecu”?",
          ["przydawką", "okolicznikiem", "dopełnieniem"],
          "Jaki kot? Mały. Na to pytanie odpowiada przydawka.",
          1,
        ],
        [
          "Na jakie pytanie odpowiada okolicznik miejsca?",
          ["gdzie?", "kogo?", "jaki?", "kto?"],
          "Okolicznik miejsca mówi, gdzie coś się dzieje.",
          1,
        ],
      ),
    },
  },
  {
    className: "4a",
    author: "teacher",
    status: "PUBLISHED",
    data: {
      ...common,
      title: "Ułamek jako część całości: kartkówka próbna",
      subject: "Matematyka",
      type: "Kartkówka",
      level: "Łatwy",
      duration: 15,
      aiGenerated: false,
      content: "Rozwiąż cztery krótkie zadania. Możesz rysować koła i prostokąty, to pomaga!",
      answerKey: "1: 3/8; 2: 1/4; 3: 5/6; 4: 6 cukierków.",
      rubric: "Po 1 punkcie za każde zadanie.",
      teacherNotes: "Po kartkówce pokazać zadanie 4 na cukierkach.",
      questions: questions(
        [
          "Tabliczka ma 8 kostek. Zjedzono 3. Jaka część tabliczki to zjedzone kostki?",
          ["3/8", "5/8", "3/5", "8/3"],
          "Trzy z ośmiu równych części to 3/8.",
          1,
        ],
        [
          "Który ułamek jest najmniejszy?",
          ["1/4", "1/2", "1/3"],
          "Im więcej równych części, tym każda jest mniejsza.",
          1,
        ],
        [
          "Jaka część koła zostanie po odcięciu 1/6?",
          ["5/6", "1/6", "6/5", "4/6"],
          "Całe koło to 6/6.",
          1,
        ],
        ["Ile to jest połowa z 12 cukierków?", ["6", "4", "24", "2"], "12 : 2 = 6.", 1],
      ),
    },
  },
  {
    className: "4a",
    author: "urszula.paprotka",
    status: "APPROVED",
    data: {
      ...common,
      title: "Zwierzęta zimą: prezentacja",
      subject: "Przyroda",
      type: "Prezentacja",
      level: "Łatwy",
      duration: 25,
      aiGenerated: false,
      content:
        "Zwierzęta zimą\n\nKto śpi, kto wędruje, kto zostaje?\n---\nSen zimowy\n\nJeż zwija się w stercie liści.\nNietoperz wisi głową w dół w jaskini.\n---\nDługa podróż\n\nBocian leci na południe. Pokonuje ponad 8000 km!\n---\nSikora zostaje\n\nSłonecznik: tak.\nChleb i solona słonina: nie.\n---\nNasze zadanie\n\nKarmnik za oknem klasy. Kto co przyniesie?",
      answerKey: "",
      rubric: "",
      teacherNotes: "Podkreślić, że ptakom nie podajemy chleba ani solonej słoniny.",
      questions: [],
    },
  },
  {
    className: "4a",
    author: "joanna.wierszyk",
    status: "DRAFT",
    data: {
      ...common,
      title: "Praca domowa: rymowanka o porze roku",
      subject: "Język polski",
      type: "Praca domowa",
      level: "Standard",
      duration: 20,
      aiGenerated: false,
      content:
        "Ułóż czterowersową rymowankę o ulubionej porze roku. Użyj jednego porównania (na przykład: biały jak…). Przeczytaj ją na głos i sprawdź rytm, klaszcząc.",
      answerKey: "",
      rubric: "Rym: 1 pkt. Rytm: 1 pkt. Porównanie: 2 pkt. Ortografia: 1 pkt.",
      teacherNotes: "",
      questions: [],
    },
  },
  {
    className: "7b",
    author: "igor.magnesik",
    status: "PUBLISHED",
    data: {
      ...common,
      title: "Prędkość, droga, czas: quiz",
      subject: "Fizyka",
      type: "Quiz",
      level: "Standard",
      duration: 20,
      aiGenerated: false,
      content: "Pamiętaj o jednostkach! 1 m/s to 3,6 km/h.",
      answerKey: "1: 5 m/s; 2: 90 km; 3: 20 m/s; 4: pozioma linia.",
      rubric: "7–8 pkt: gotowe do sprawdzianu. Mniej: powtórzyć zamianę jednostek.",
      teacherNotes: "Zadanie 3 sprawia najwięcej trudności, warto rozwiązać je wspólnie.",
      questions: questions(
        [
          "Biegaczka pokonała 100 m w 20 s. Jaka była jej średnia prędkość?",
          ["5 m/s", "2 m/s", "20 m/s", "0,2 m/s"],
          "100 m : 20 s = 5 m/s.",
          2,
        ],
        [
          "Pociąg jedzie 60 km/h. Jaką drogę pokona w 1,5 godziny?",
          ["90 km", "60 km", "40 km", "120 km"],
          "60 km/h · 1,5 h = 90 km.",
          2,
        ],
        [
          "Ile to jest 72 km/h w metrach na sekundę?",
          ["20 m/s", "72 m/s", "7,2 m/s", "259,2 m/s"],
          "72 : 3,6 = 20.",
          2,
        ],
        [
          "Jak wygląda wykres prędkości od czasu w ruchu jednostajnym?",
          ["pozioma linia prosta", "prosta idąca w górę", "krzywa", "punkt"],
          "Prędkość się nie zmienia, więc linia jest pozioma.",
          2,
        ],
      ),
    },
  },
  {
    className: "7b",
    author: "teacher",
    status: "PUBLISHED",
    data: {
      ...common,
      title: "Procenty w sklepie: ćwiczenia",
      subject: "Matematyka",
      type: "Ćwiczenie",
      level: "Zaawansowany",
      duration: 40,
      aiGenerated: false,
      content:
        "1. Kurtka za 240 zł staniała o 15%. Oblicz nową cenę.\n2. Po podwyżce o 10% bilet kosztuje 33 zł. Ile kosztował wcześniej?\n3. Który rabat jest korzystniejszy: 30% czy dwa kolejne po 15%? Uzasadnij obliczeniem.",
      answerKey: "1: 204 zł. 2: 30 zł. 3: 30%, bo 0,85 · 0,85 = 0,7225, czyli rabat 27,75%.",
      rubric: "Po 3 punkty za zadanie: wybór sposobu, obliczenia, odpowiedź.",
      teacherNotes: "Zadanie 3 nadaje się do pracy w parach.",
      questions: [],
    },
  },
  {
    className: "7b",
    author: "daniel.mgielka",
    status: "ARCHIVED",
    data: {
      ...common,
      title: "Story time: The lighthouse keeper",
      subject: "Język angielski",
      type: "Historia",
      level: "Zaawansowany",
      duration: 30,
      aiGenerated: false,
      content:
        "Mara was fourteen when she first lit the lamp alone. The wind was shouting, but her hands were calm.\n\nTasks:\n1. Find three verbs in the Past Simple.\n2. What will Mara do if the lamp goes out? Write two sentences.",
      answerKey: "1: was, lit, were. 2: Open answers with the first conditional.",
      rubric: "",
      teacherNotes: "Wersja z ubiegłego roku, zastąpiona nowym tekstem.",
      questions: [],
    },
  },
];
