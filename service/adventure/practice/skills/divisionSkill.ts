import { between, type Skill, waysToBegin } from "../exercise";

/** For each difficulty: the divisor, and the two parts of the result. */
const ranges = {
  1: { by: [2, 5], part: 5, parts: [1, 1], rest: [1, 4] },
  2: { by: [3, 6], part: 10, parts: [1, 1], rest: [1, 5] },
  3: { by: [4, 9], part: 10, parts: [1, 2], rest: [2, 8] },
  4: { by: [6, 9], part: 10, parts: [3, 8], rest: [2, 9] },
  5: { by: [11, 15], part: 10, parts: [1, 3], rest: [2, 6] },
} as const;

const stories = [
  (all: number, by: number) =>
    `Wstążka ma ${all} cm. Tniesz ją na kawałki po ${by} cm. Jak rozłożysz ${all}, żeby łatwo podzielić przez ${by}?`,
  (all: number, by: number) =>
    `Na grę zbierasz ${all} zł i odkładasz po ${by} zł tygodniowo. Jak rozłożysz ${all}, żeby łatwo podzielić przez ${by}?`,
  (all: number, by: number) =>
    `Sweter dla węża ma mieć ${all} cm. Jeden kłębek wełny starcza na ${by} cm. Jak rozłożysz ${all}, żeby łatwo podzielić przez ${by}?`,
  (all: number, by: number) =>
    `Kapitan ma ${all} zł i daje każdemu piratowi ${by} zł. Jak rozłożysz ${all}, żeby łatwo podzielić przez ${by}?`,
] as const;

/** Splits the number into two that are easy to divide. */
export const divisionSkill: Skill = {
  id: "division",
  name: "Dzielenie",
  stem: "dziele",
  icon: "Blocks",
  offline:
    "Weźcie garść klocków albo makaronu i podzielcie po równo dla wszystkich w domu. Ile dostaje każdy? Co zrobicie z tym, co zostało?",
  make(random, size) {
    const { part, parts, ...range } = ranges[size];
    const by = between(random, range.by);
    const most = part * between(random, parts);
    const rest = between(random, range.rest);
    const all = by * (most + rest);
    return [
      waysToBegin(
        random,
        random.pick(stories)(all, by),
        [
          `Rozłożę na ${by * most} i ${by * rest}`,
          `Rozłożę na ${by * most + 1} i ${by * rest - 1}`,
          `Rozłożę na ${by * most - 1} i ${by * rest + 1}`,
        ],
        `Obie części muszą się dzielić przez ${by}. Zacznij od ${by} × ${most}.`,
      ),
      {
        ask: `Zacznij od większej części. Ile to ${by * most} : ${by}?`,
        answer: most,
        hint: `Ile razy ${by} mieści się w ${by * most}? Sprawdź mnożeniem.`,
      },
      {
        ask: `Masz ${most}. Dodaj do tego ${by * rest} : ${by}. Ile wychodzi ${all} : ${by}?`,
        answer: most + rest,
        hint: `${by * rest} : ${by} to ${rest}. Dodaj to do ${most}.`,
      },
    ];
  },
};
