import { between, type Skill, waysToBegin } from "../exercise";

/** For each difficulty: how many full hours pass, and the step between possible minutes. */
const ranges = {
  1: { hours: [0, 0], pace: 10 },
  2: { hours: [1, 1], pace: 10 },
  3: { hours: [1, 2], pace: 5 },
  4: { hours: [2, 3], pace: 5 },
  5: { hours: [2, 4], pace: 1 },
} as const;

const stories = [
  (from: string, to: string) =>
    `Pociąg nad morze odjeżdża o ${from} i dojeżdża o ${to}. Jak wygodnie policzysz czas podróży?`,
  (from: string, to: string) =>
    `Turniej zaczyna się o ${from} i kończy o ${to}. Jak wygodnie policzysz, ile trwa?`,
  (from: string, to: string) =>
    `Kot zasypia o ${from} i budzi się o ${to}. Jak wygodnie policzysz, ile spał?`,
  (from: string, to: string) =>
    `Maraton opowiadania żartów trwa od ${from} do ${to}. Jak wygodnie policzysz, ile to czasu?`,
] as const;

const clockTime = (hour: number, minute: number) => `${hour}:${String(minute).padStart(2, "0")}`;

/** First counts to the next full hour, then the rest. */
export const clockSkill: Skill = {
  id: "clock",
  name: "Czas na zegarze",
  stem: "zegar",
  icon: "Clock",
  offline:
    "Zgadnijcie, ile minut zajmie nakrycie do stołu, droga do sklepu albo mycie zębów. Potem zmierzcie to na zegarze ze wskazówkami. Kto był najbliżej?",
  make(random, size) {
    const { hours, pace } = ranges[size];
    const hour = between(random, [8, 15]);
    const before = pace * between(random, [Math.ceil(10 / pace), Math.floor(35 / pace)]);
    const after = pace * between(random, [Math.ceil(5 / pace), Math.floor(50 / pace)]);
    const fullHours = between(random, hours);
    const from = clockTime(hour, 60 - before);
    const full = clockTime(hour + 1, 0);
    const to = clockTime(hour + 1 + fullHours, after);
    const later = fullHours * 60 + after;
    return [
      waysToBegin(
        random,
        random.pick(stories)(from, to),
        [
          `Najpierw policzę minuty do ${full}`,
          `Najpierw dodam ${from} i ${to}`,
          "Policzę tylko pełne godziny",
        ],
        `Od pełnej godziny liczy się najłatwiej. Jaka pełna godzina jest tuż po ${from}?`,
      ),
      {
        ask: `Ile minut mija od ${from} do ${full}?`,
        answer: before,
        hint: `Godzina ma 60 minut. Od 60 odejmij ${60 - before}.`,
      },
      {
        ask: `Do ${full} minęło ${before} min. Ile minut mija razem, od ${from} do ${to}?`,
        answer: before + later,
        hint: `Od ${full} do ${to} mija ${later} min. Dodaj do tego ${before}.`,
      },
    ];
  },
};
