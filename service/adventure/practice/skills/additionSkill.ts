/*
 * Makes addition exercises in three steps: choose a method, find what is left to add, and give the
 * sum. The numbers are drawn backwards, starting from the round number and the two parts of the
 * second addend, and the addends are derived from them. So each answer is known without solving
 * the task. The first of the three choices names the method that the later steps carry out.
 */
import { between, createFirstStep, type Skill } from "../exercise";

/**
 * The numbers for each difficulty. In 28 + 15 = 30 + 13, for example, the round number is 3 times
 * `roundTo`, `gap` is 2 and `rest` is 13.
 */
const ranges = {
  1: { roundTo: 10, multiples: [1, 1], gap: [1, 4], rest: [2, 5] },
  2: { roundTo: 10, multiples: [2, 5], gap: [1, 4], rest: [4, 28] },
  3: { roundTo: 10, multiples: [6, 9], gap: [2, 5], rest: [22, 85] },
  4: { roundTo: 100, multiples: [2, 7], gap: [3, 25], rest: [34, 180] },
  5: { roundTo: 1000, multiples: [2, 6], gap: [15, 90], rest: [240, 1900] },
} as const;

/**
 * One story is picked at random and called with the addends, so each must take them in this order
 * and fit any size from the ranges.
 */
const stories = [
  (first: number, second: number) =>
    `W słoiku na wycieczkę jest ${first} zł. Dziś przybywa ${second} zł. Jak wygodnie policzysz całość?`,
  (first: number, second: number) =>
    `W pierwszej rundzie zdobywasz ${first} pkt, w drugiej ${second} pkt. Jak wygodnie policzysz całość?`,
  (first: number, second: number) =>
    `Smok Bazyli ma w jaskini ${first} zł i znajduje jeszcze ${second} zł. Jak wygodnie policzysz jego skarb?`,
  (first: number, second: number) =>
    `Ślimak Turbo przeszedł wczoraj ${first} cm, a dziś ${second} cm. Jak wygodnie policzysz całą trasę?`,
] as const;

/** The pupil first fills up to a round number, then adds the rest. */
export const additionSkill: Skill = {
  id: "addition",
  name: "Dodawanie",
  stem: "dodaw",
  icon: "Plus",
  offline:
    "Na zakupach zgadujcie, ile razem kosztują dwie rzeczy. Najpierw dopełnijcie pierwszą cenę do okrągłej kwoty, potem dodajcie resztę. Kto był bliżej paragonu?",
  // The steps build on each other: the second question already reveals the round number, and the
  // third reveals the answer to the second.
  make(random, difficulty) {
    // What stays in `range` is `gap` and `rest`, the two bounds that are passed on unchanged.
    const { roundTo, multiples, ...range } = ranges[difficulty];
    const target = roundTo * between(random, multiples);
    // In each row the largest gap is smaller than `roundTo`. That makes `target` the next multiple
    // of `roundTo` after the first addend, as the hint of the first step says.
    const gap = between(random, range.gap);
    const rest = between(random, range.rest);
    // With a target of 30, a gap of 2 and a rest of 13, the addends are 28 and 15. The answers are
    // then 13 and 30 + 13 = 43. The rest is at least 2, so the sum passes the round number in
    // every exercise.
    const [first, second] = [target - gap, gap + rest];
    return [
      createFirstStep(
        random,
        random.pick(stories)(first, second),
        [
          `Najpierw dopełnię ${first} do ${target}`,
          `Najpierw odejmę ${second} od ${first}`,
          "Zapiszę obie liczby obok siebie",
        ],
        `Do okrągłej liczby dodaje się najłatwiej. Jaka okrągła liczba jest tuż za ${first}?`,
      ),
      {
        question: `Z ${second} bierzesz ${gap} i już masz ${target}. Ile zostało jeszcze do dodania?`,
        answer: rest,
        hint: `Od ${second} odejmij ${gap}, które już wykorzystujesz.`,
      },
      {
        question: `Masz ${target}, a do dodania zostało ${rest}. Ile to razem?`,
        answer: target + rest,
        hint: `${target} to okrągła liczba. Dołóż do niej ${rest} i przeczytaj wynik na głos.`,
      },
    ];
  },
};
