/*
 * Builds one flat list of bank questions, each with its class and author. Questions are written in
 * groups, and `questionsBy` stamps the group's class and author on each before the groups are
 * joined. Small constants supply the fields that many questions share and are spread in first.
 * They must stay above the list, which is built as soon as the module loads. The order matters
 * too: the code that stores the questions gives each a time one minute earlier than the one
 * before.
 */
import type { BankQuestion } from "../../../src/journal/records/recordRules";
import type { DemoClassName } from "../staff";

/**
 * Class and author are kept outside the question because they describe the stored record. They go
 * to `add` separately, while `data` is passed on as the content.
 */
interface DemoQuestion {
  className: DemoClassName;
  /** The author's `key` in `demoStaff`. */
  author: string;
  /**
   * The prompt also serves as the second argument of `add`, next to the content itself. All
   * prompts in the list differ, so keep a new one distinct.
   */
  data: BankQuestion;
}

/**
 * Keeps subject and topic together, so questions on one topic cannot drift apart in spelling. `as
 * const` keeps the exact words as types instead of widening them to `string`.
 */
const fractions = { subject: "Matematyka", topic: "Ułamki zwykłe" } as const;
const decimals = { subject: "Matematyka", topic: "Ułamki dziesiętne" } as const;
/**
 * Covers polygons as well as angles, which is why the question about the fence around a garden
 * uses it too.
 */
const angles = { subject: "Matematyka", topic: "Kąty i wielokąty" } as const;
const equations = { subject: "Matematyka", topic: "Równania" } as const;
/**
 * `satisfies` checks the fields but keeps them required, whereas a `Partial` annotation would make
 * each of them optional for the questions that spread it. Without `as const` the array is not
 * readonly. Spreading copies only the reference, so all open questions share this one empty array,
 * and it must not be changed in place.
 */
const open = { type: "Otwarte", options: [], correct: null } satisfies Partial<BankQuestion>;
/**
 * Leaves out `options` and `correct`, which each choice question gives itself. `correct` counts
 * from zero: in the first pizza question 1 means "5/8", the second option.
 */
const choice = { type: "Wybór" } as const;

/** The questions that teachers have collected, newest first. */
export const bankQuestions: readonly DemoQuestion[] = [
  ...questionsBy("5a", "teacher", [
    {
      ...fractions,
      ...choice,
      level: "Łatwy",
      points: 1,
      tags: "pizza, część całości",
      prompt: "Pizza ma 8 równych kawałków. Zjedliśmy 3. Jaka część pizzy została?",
      options: ["3/8", "5/8", "5/3", "3/5"],
      correct: 1,
      solution: "Zostało 5 kawałków z 8, czyli 5/8.",
    },
    {
      ...fractions,
      ...choice,
      level: "Standard",
      points: 2,
      tags: "wspólny mianownik",
      prompt: "Ile to jest 1/3 + 1/4?",
      options: ["2/7", "1/12", "7/12", "5/12"],
      correct: 2,
      solution: "Wspólny mianownik to 12: 4/12 + 3/12 = 7/12.",
    },
    {
      ...fractions,
      ...open,
      level: "Standard",
      points: 3,
      tags: "zadanie tekstowe",
      prompt:
        "Tomek przeczytał 3/8 książki w sobotę i 1/4 w niedzielę. Jaka część książki mu została? Zapisz obliczenia.",
      solution:
        "3/8 + 2/8 = 5/8, zostało 3/8. Wspólny mianownik: 1 pkt, suma: 1 pkt, odpowiedź: 1 pkt.",
    },
    {
      ...fractions,
      ...choice,
      level: "Standard",
      points: 2,
      tags: "kuchnia, liczby mieszane",
      prompt: "W przepisie jest 3/4 szklanki mleka i 1/2 szklanki wody. Ile to razem?",
      options: ["1 szklanka", "1 1/4 szklanki", "4/6 szklanki", "1 1/2 szklanki"],
      correct: 1,
      solution: "3/4 + 2/4 = 5/4, czyli 1 1/4 szklanki.",
    },
    {
      ...fractions,
      ...open,
      level: "Zaawansowany",
      points: 4,
      tags: "dla chętnych",
      prompt:
        "Znajdź dwa ułamki o różnych mianownikach, których suma to 11/12. Pokaż, że masz rację.",
      solution:
        "Na przykład 2/3 + 1/4 = 8/12 + 3/12 = 11/12. Każda poprawna para: 2 pkt, uzasadnienie: 2 pkt.",
    },
    {
      ...decimals,
      ...choice,
      level: "Łatwy",
      points: 1,
      tags: "porównywanie",
      prompt: "Która liczba jest największa?",
      options: ["0,7", "0,65", "0,075", "0,607"],
      correct: 0,
      solution: "Porównujemy części dziesiąte: 7 to najwięcej.",
    },
    {
      ...decimals,
      ...open,
      level: "Standard",
      points: 3,
      tags: "zakupy, reszta",
      prompt:
        "Zeszyt kosztuje 4,35 zł, a długopis 2,80 zł. Ile reszty dostaniesz z 20 zł za dwa zeszyty i długopis?",
      solution: "2 · 4,35 + 2,80 = 11,50 zł, a 20 − 11,50 = 8,50 zł.",
    },
    {
      ...angles,
      ...choice,
      level: "Standard",
      points: 1,
      tags: "trójkąt, suma kątów",
      prompt: "Dwa kąty trójkąta mają 70° i 50°. Ile ma trzeci?",
      options: ["30°", "60°", "90°", "120°"],
      correct: 1,
      solution: "180° − 120° = 60°.",
    },
  ]),
  ...questionsBy("7b", "teacher", [
    {
      ...equations,
      ...choice,
      level: "Zaawansowany",
      points: 2,
      tags: "",
      prompt: "Rozwiąż równanie 2(x − 1) = x + 3.",
      options: ["x = 3", "x = 4", "x = 5"],
      correct: 2,
      solution: "2x − 2 = x + 3, więc x = 5.",
    },
    {
      ...equations,
      ...open,
      level: "Standard",
      points: 3,
      tags: "zadanie tekstowe",
      prompt: "Ola ma o 6 lat więcej niż Kuba. Razem mają 30 lat. Ile lat ma każde z nich?",
      solution: "x + x + 6 = 30, więc x = 12. Kuba ma 12 lat, a Ola 18.",
    },
  ]),
  ...questionsBy("4a", "teacher", [
    {
      ...angles,
      ...open,
      level: "Łatwy",
      points: 2,
      tags: "obwód prostokąta",
      prompt: "Ogródek ma 6 m długości i 4 m szerokości. Ile metrów płotu potrzeba?",
      solution: "6 + 4 + 6 + 4 = 20 m.",
    },
  ]),
  ...questionsBy("7b", "igor.magnesik", [
    {
      ...choice,
      subject: "Fizyka",
      topic: "Ruch",
      level: "Standard",
      points: 2,
      tags: "",
      prompt: "Rowerzysta przejechał 12 km w 40 minut. Jaką miał średnią prędkość?",
      options: ["18 km/h", "12 km/h", "30 km/h", "8 km/h"],
      correct: 0,
      solution: "40 minut to 2/3 godziny, a 12 : 2/3 = 18.",
    },
    {
      ...open,
      subject: "Fizyka",
      topic: "Ruch",
      level: "Łatwy",
      points: 2,
      tags: "",
      prompt: "Podaj przykład ruchu, w którym ciało przyspiesza, i taki, w którym zwalnia.",
      solution: "Na przykład ruszający autobus i hamujący rower. Po 1 pkt za przykład.",
    },
  ]),
  ...questionsBy("4a", "urszula.paprotka", [
    {
      ...choice,
      subject: "Przyroda",
      topic: "Pogoda",
      level: "Łatwy",
      points: 1,
      tags: "",
      prompt: "Którym przyrządem mierzymy ciśnienie powietrza?",
      options: ["barometrem", "termometrem", "deszczomierzem", "wiatromierzem"],
      correct: 0,
      solution: "Barometr pokazuje ciśnienie w hektopaskalach.",
    },
  ]),
];

/**
 * Has to remain a function declaration. It is called by the list above it while the module loads,
 * which works only because declarations are hoisted; a `const` arrow function here would throw at
 * that point.
 */
function questionsBy(
  className: DemoClassName,
  author: string,
  questions: BankQuestion[],
): DemoQuestion[] {
  // Keeps the order of the group and wraps each question without copying it. The two questions in
  // the first 7b group become two entries with the same class and author, and an empty group would
  // add nothing.
  return questions.map((data) => ({ className, author, data }));
}
