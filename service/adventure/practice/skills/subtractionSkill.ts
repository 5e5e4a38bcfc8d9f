/*
 * Makes subtraction exercises that go through a round number. The round number, the amount above
 * it and the amount still to go below it are drawn first, and the two numbers of the task are
 * their sums. The pupil chooses the method, works out how much is left to subtract and then takes
 * that from the round number.
 */
import { between, createFirstStep, type Skill } from "../exercise";

/**
 * The ranges of the random numbers, by difficulty. The pupil first subtracts `over` to reach a
 * round number, a multiple of `roundTo`, and then subtracts `rest`.
 */
const ranges = {
  1: { roundTo: 10, multiples: [1, 1], over: [2, 6], rest: [2, 5] },
  2: { roundTo: 10, multiples: [3, 7], over: [2, 7], rest: [3, 18] },
  3: { roundTo: 10, multiples: [7, 12], over: [3, 9], rest: [14, 56] },
  4: { roundTo: 100, multiples: [3, 9], over: [12, 45], rest: [25, 160] },
  5: { roundTo: 1000, multiples: [2, 8], over: [120, 480], rest: [140, 960] },
} as const;

/**
 * Each story takes the starting number and then the amount to subtract, and asks for the
 * difference, whether it is called what is left or what is missing.
 */
const stories = [
  (all: number, subtracted: number) =>
    `W skarbonce masz ${all} zł. Kupujesz prezent za ${subtracted} zł. Jak wygodnie policzysz, ile zostanie?`,
  (all: number, subtracted: number) =>
    `Szlak ma ${all} km. Za Tobą już ${subtracted} km. Jak wygodnie policzysz, ile zostało do mety?`,
  (all: number, subtracted: number) =>
    `Smok Bazyli miał ${all} zł. Za gaśnicę zapłacił ${subtracted} zł. Jak wygodnie policzysz, ile mu zostało?`,
  (all: number, subtracted: number) =>
    `Rekord szkoły w rzucie kapciem to ${all} cm. Twój kapeć leci ${subtracted} cm. Jak wygodnie policzysz, ile brakuje do rekordu?`,
] as const;

/** The pupil first goes down to a round number, then subtracts the rest. */
export const subtractionSkill: Skill = {
  id: "subtraction",
  name: "Odejmowanie",
  stem: "odejm",
  icon: "ArrowDown",
  offline:
    "Połóżcie na stole 20 guzików. Jedno z Was zamyka oczy, drugie chowa kilka pod kubkiem. Ile zniknęło? Sprawdźcie i zamieńcie się rolami.",
  // The second question gives away the round number, and the third gives away the second answer,
  // so a mistake in one step isn't carried into the next.
  make(random, difficulty) {
    // `range` is left with `over` and `rest`, the two parts of the number to subtract.
    const { roundTo, multiples, ...range } = ranges[difficulty];
    const target = roundTo * between(random, multiples);
    // Stays below `roundTo` in each row, so `target` is the nearest multiple of `roundTo` below
    // the starting number, as the first hint says.
    const over = between(random, range.over);
    // The largest rest in each row is below the smallest target, so the result stays positive. At
    // difficulty 3, for example, the least is 70 - 56 = 14. Changed ranges have to keep this.
    const rest = between(random, range.rest);
    // With a target of 50, 3 over it and a rest of 12, the task is 53 - 15. The pupil goes down 3
    // to 50, has 12 left and ends at 38.
    const [all, subtracted] = [target + over, over + rest];
    return [
      createFirstStep(
        random,
        random.pick(stories)(all, subtracted),
        [
          `Najpierw zejdę z ${all} do ${target}`,
          `Najpierw dodam ${all} i ${subtracted}`,
          `Najpierw odejmę ${subtracted} dwa razy`,
        ],
        `Od okrągłej liczby odejmuje się najłatwiej. Jaka okrągła liczba jest tuż przed ${all}?`,
      ),
      {
        question: `Z ${all} schodzisz o ${over} i masz ${target}. Do odjęcia było ${subtracted}. Ile jeszcze zostało?`,
        answer: rest,
        hint: `Od ${subtracted} odejmij ${over}, które masz już za sobą.`,
      },
      {
        question: `Jesteś przy ${target}. Odejmij jeszcze ${rest}. Ile wychodzi?`,
        answer: target - rest,
        hint: `Narysuj oś liczbową i cofnij się od ${target} o ${rest}.`,
      },
    ];
  },
};
