import { between, type Skill, waysToBegin } from "../exercise";

/** For each difficulty: the round number in between, the gap before it, and the rest after it. */
const ranges = {
  1: { round: 10, rounds: [1, 1], gap: [1, 4], rest: [2, 5] },
  2: { round: 10, rounds: [2, 5], gap: [1, 4], rest: [4, 28] },
  3: { round: 10, rounds: [6, 9], gap: [2, 5], rest: [22, 85] },
  4: { round: 100, rounds: [2, 7], gap: [3, 25], rest: [34, 180] },
  5: { round: 1000, rounds: [2, 6], gap: [15, 90], rest: [240, 1900] },
} as const;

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

/** First fills up to a round number, then adds the rest. */
export const additionSkill: Skill = {
  id: "addition",
  name: "Dodawanie",
  stem: "dodaw",
  icon: "Plus",
  offline:
    "Na zakupach zgadujcie, ile razem kosztują dwie rzeczy. Najpierw dopełnijcie pierwszą cenę do okrągłej kwoty, potem dodajcie resztę. Kto był bliżej paragonu?",
  make(random, size) {
    const { round, rounds, ...range } = ranges[size];
    const target = round * between(random, rounds);
    const gap = between(random, range.gap);
    const rest = between(random, range.rest);
    const [first, second] = [target - gap, gap + rest];
    return [
      waysToBegin(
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
        ask: `Z ${second} bierzesz ${gap} i już masz ${target}. Ile zostało jeszcze do dodania?`,
        answer: rest,
        hint: `Od ${second} odejmij ${gap}, które już wykorzystujesz.`,
      },
      {
        ask: `Masz ${target}, a do dodania zostało ${rest}. Ile to razem?`,
        answer: target + rest,
        hint: `${target} to okrągła liczba. Dołóż do niej ${rest} i przeczytaj wynik na głos.`,
      },
    ];
  },
};
