/*
 * Fills the demo with materials, bank questions, projects, pupils' project work and one club, all
 * written through the composer's `add`. Dates are offsets given to the composer's `day`, with a
 * fixed clock time appended. Projects must be added before the project work, because the work
 * stores the value that `add` returned for its project. The other groups do not use each other's
 * results.
 */
import type { BankQuestion } from "../../src/journal/records/recordRules";
import type { Composer } from "./composer";
import { pupilsOf } from "./families";
import { staffIdOf } from "./ids";
import type { ClassName } from "./staff";
import { materialTexts } from "./texts/materials";

/** What is prepared for learning: materials, the teacher's own questions, and projects. */
export function addTeachingLife(demo: Composer): void {
  // The offset grows by three with each entry, so the list runs from newest to oldest: -4, -7, -10
  // and so on.
  for (const [index, { className, author, status, data }] of materialTexts.entries()) {
    const at = `${demo.day(-4 - index * 3)} 18:15`;
    demo.add("materials", data.title, { by: author, at, className, status }, data);
  }
  for (const [className, question] of bankQuestions) {
    const at = `${demo.day(-12)} 19:30`;
    demo.add("questionbank", question.prompt, { by: "teacher", at, className }, question);
  }
  addProjects(demo);
  addOlderClub(demo);
}

/**
 * Shared defaults for the questions below. They are spread first, so a question can replace a
 * value by naming it afterwards, as the ones with another `level` do.
 */
const question = { subject: "Matematyka", level: "Standard", tags: "" } as const;
/**
 * An open question has nothing to choose from, so `correct` is null. `as const` makes this
 * `options` a readonly empty tuple, and the open questions below replace it with an `options: []`
 * of their own.
 */
const open = { ...question, type: "Otwarte", options: [], correct: null } as const;
const choice = { ...question, type: "Wybór" } as const;

/**
 * `correct` is a zero-based position in `options`, so reordering the options means changing it
 * too. In the first question 0 points to "7/12", and in the last one 2 points to "x = 5".
 */
const bankQuestions: readonly (readonly [ClassName, BankQuestion])[] = [
  [
    "5a",
    {
      ...choice,
      options: ["7/12", "2/7", "1/2", "5/12"],
      topic: "Dodawanie ułamków",
      prompt: "Ile to jest 1/3 + 1/4?",
      correct: 0,
      solution: "Wspólny mianownik to 12: 4/12 + 3/12 = 7/12.",
      points: 1,
    },
  ],
  [
    "5a",
    {
      ...choice,
      options: ["30°", "60°", "90°", "120°"],
      topic: "Kąty w trójkącie",
      prompt: "Dwa kąty trójkąta mają 70° i 50°. Ile ma trzeci?",
      correct: 1,
      solution: "180° − 120° = 60°.",
      points: 1,
    },
  ],
  [
    "5a",
    {
      ...open,
      options: [],
      topic: "Zadania tekstowe",
      prompt:
        "Litr soku rozlano do szklanek po 1/5 litra. Ile szklanek napełniono? Wyjaśnij rysunkiem.",
      solution: "5 szklanek, bo pięć części po 1/5 daje całość.",
      points: 2,
    },
  ],
  [
    "4a",
    {
      ...open,
      options: [],
      level: "Łatwy",
      topic: "Obwód prostokąta",
      prompt: "Ogródek ma 6 m długości i 4 m szerokości. Ile metrów płotu potrzeba?",
      solution: "6 + 4 + 6 + 4 = 20 m.",
      points: 2,
    },
  ],
  [
    "7b",
    {
      ...choice,
      options: ["x = 3", "x = 4", "x = 5"],
      level: "Zaawansowany",
      topic: "Równania",
      prompt: "Rozwiąż równanie 2(x − 1) = x + 3.",
      correct: 2,
      solution: "2x − 2 = x + 3, więc x = 5.",
      points: 2,
    },
  ],
];

/**
 * The functions are taken out of the composer and called on their own, so they must not depend on
 * `this`.
 */
function addProjects({ add, day, chance }: Composer): void {
  const at = `${day(-20)} 13:00`;
  // The result is kept because the pupils' work below refers to the project by it.
  const weather = add(
    "projects",
    "stacja",
    { by: "urszula.paprotka", at, className: "5a" },
    {
      title: "Stacja pogodowa na szkolnym parapecie",
      due: day(18),
      description:
        "Budujemy prostą stację: termometr, deszczomierz i wiatromierz z kubeczków. Przez dwa tygodnie zbieramy dane, a potem pokazujemy je szkole na plakacie.",
      roles: "Konstruktor, mierniczy, kronikarz, prowadzący prezentację",
      milestones: "1. Projekt i materiały\n2. Budowa\n3. Pomiary\n4. Plakat i prezentacja",
    },
  );
  const bridge = add(
    "projects",
    "most",
    { by: "igor.magnesik", at, className: "7b" },
    {
      title: "Most z makaronu",
      due: day(25),
      description:
        "Który most utrzyma najwięcej? Każda grupa projektuje konstrukcję o długości 40 cm i ma do dyspozycji pół kilograma makaronu oraz klej.",
      roles: "Projektant, konstruktor, mierniczy, kronikarz",
      milestones: "1. Szkic i obliczenia\n2. Próba elementów\n3. Budowa\n4. Dzień testów",
    },
  );
  // The result is not kept: this project gets no pupils' work.
  add(
    "projects",
    "las",
    { by: "urszula.paprotka", at, className: "4a" },
    {
      title: "Mapa drzew wokół szkoły",
      due: day(21),
      description:
        "Rozpoznajemy drzewa po korze i pąkach, zaznaczamy je na planie i dodajemy krótkie opisy.",
      roles: "Tropiciele, kartografowie, ilustratorzy",
      milestones: "1. Spacer z atlasem\n2. Plan terenu\n3. Opisy\n4. Wystawa",
    },
  );

  // Each role stands with a note that suits it. `as const` keeps the pairs as tuples, so both
  // parts can be unpacked with their exact types.
  const updates = [
    ["Konstruktor", "Pierwsza wersja gotowa. Chwieje się, więc dokładamy drugą podporę."],
    ["Kronikarz", "Zdjęcia z dwóch spotkań są opisane. Brakuje daty ostatniego pomiaru."],
    ["Mierniczy", "Pomiary z tego tygodnia wpisane do tabeli, jeden trzeba powtórzyć."],
  ] as const;
  for (const [className, projectId] of [
    ["5a", weather],
    ["7b", bridge],
  ] as const) {
    // Takes every sixth pupil, starting with the first. In a class of 14 these are positions 0, 6
    // and 12, so three pupils have work to show.
    for (const pupil of pupilsOf(className).filter((_, index) => index % 6 === 0)) {
      // The key contains the pupil's id, so no two pupils share one. Picking a whole pair keeps
      // the role and the note together.
      const [role, progress] = chance(`projekt:${pupil.id}`).pick(updates);
      // Lies between the start of the projects, at -20, and their due days, at 18 and 25.
      const written = `${day(-3)} 16:00`;
      add(
        "projectwork",
        pupil.id,
        { by: pupil.id, at: written, pupil },
        { projectId, role, progress },
      );
    }
  }
}

/** A club as it was kept before clubs had places and a queue. */
function addOlderClub({ add, day }: Composer): void {
  // The club is created at -108 and takes place at -94, so it was announced ahead and is already
  // over. The account that adds it is not the teacher who runs it.
  add(
    "clubs",
    "planszowki",
    { by: "vice_director", at: `${day(-108)} 12:00` },
    {
      title: "Piątek z planszówkami",
      type: "Świetlica",
      day: day(-94),
      start: "14:00",
      end: "16:30",
      description: "Gry, herbata i spokojny początek weekendu dla dzieci czekających na odbiór.",
      teacherId: staffIdOf("urszula.paprotka"),
    },
  );
}
