import { between, type Skill, waysToBegin } from "../exercise";

/** For each difficulty: the round number in between, the part above it, and the part below it. */
const ranges = {
  1: { round: 10, rounds: [1, 1], over: [2, 6], rest: [2, 5] },
  2: { round: 10, rounds: [3, 7], over: [2, 7], rest: [3, 18] },
  3: { round: 10, rounds: [7, 12], over: [3, 9], rest: [14, 56] },
  4: { round: 100, rounds: [3, 9], over: [12, 45], rest: [25, 160] },
  5: { round: 1000, rounds: [2, 8], over: [120, 480], rest: [140, 960] },
} as const;

const stories = [
  (all: number, less: number) =>
    `W skarbonce masz ${all} zł. Kupujesz prezent za ${less} zł. Jak wygodnie policzysz, ile zostanie?`,
  (all: number, less: number) =>
    `Szlak ma ${all} km. Za Tobą już ${less} km. Jak wygodnie policzysz, ile zostało do mety?`,
  (all: number, less: number) =>
    `Smok Bazyli miał ${all} zł. Za gaśnicę zapłacił ${less} zł. Jak wygodnie policzysz, ile mu zostało?`,
  (all: number, less: number) =>
    `Rekord szkoły w rzucie kapciem to ${all} cm. Twój kapeć leci ${less} cm. Jak wygodnie policzysz, ile brakuje do rekordu?`,
] as const;

/** First goes down to a round number, then subtracts the rest. */
export const subtractionSkill: Skill = {
  id: "subtraction",
  name: "Odejmowanie",
  stem: "odejm",
  icon: "ArrowDown",
  offline:
    "Połóżcie na stole 20 guzików. Jedno z Was zamyka oczy, drugie chowa kilka pod kubkiem. Ile zniknęło? Sprawdźcie i zamieńcie się rolami.",
  make(random, size) {
    const { round, rounds, ...range } = ranges[size];
    const target = round * between(random, rounds);
    const over = between(random, range.over);
    const rest = between(random, range.rest);
    const [all, less] = [target + over, over + rest];
    return [
      waysToBegin(
        random,
        random.pick(stories)(all, less),
        [
          `Najpierw zejdę z ${all} do ${target}`,
          `Najpierw dodam ${all} i ${less}`,
          `Najpierw odejmę ${less} dwa razy`,
        ],
        `Od okrągłej liczby odejmuje się najłatwiej. Jaka okrągła liczba jest tuż przed ${all}?`,
      ),
      {
        ask: `Z ${all} schodzisz o ${over} i masz ${target}. Do odjęcia było ${less}. Ile jeszcze zostało?`,
        answer: rest,
        hint: `Od ${less} odejmij ${over}, które masz już za sobą.`,
      },
      {
        ask: `Jesteś przy ${target}. Odejmij jeszcze ${rest}. Ile wychodzi?`,
        answer: target - rest,
        hint: `Narysuj oś liczbową i cofnij się od ${target} o ${rest}.`,
      },
    ];
  },
};
