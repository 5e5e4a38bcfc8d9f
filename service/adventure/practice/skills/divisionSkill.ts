/*
 * Makes division exercises without remainders, by choosing the divisor and the quotient first and
 * multiplying them. The quotient consists of a round part and a small rest, which give the two
 * numbers that the pupil splits the dividend into. The steps then ask for the split, for the round
 * part and for the whole quotient.
 */
import { between, createFirstStep, type Skill } from "../exercise";

/**
 * The ranges of the random numbers, by difficulty. The quotient is a multiple of `roundTo`, plus
 * `rest`.
 */
const ranges = {
  1: { divisor: [2, 5], roundTo: 5, multiples: [1, 1], rest: [1, 4] },
  2: { divisor: [3, 6], roundTo: 10, multiples: [1, 1], rest: [1, 5] },
  3: { divisor: [4, 9], roundTo: 10, multiples: [1, 2], rest: [2, 8] },
  4: { divisor: [6, 9], roundTo: 10, multiples: [3, 8], rest: [2, 9] },
  5: { divisor: [11, 15], roundTo: 10, multiples: [1, 3], rest: [2, 6] },
} as const;

/**
 * The dividend comes first and the divisor second in each story. Both appear again in the closing
 * question, so the task is clear even without the tale.
 */
const stories = [
  (all: number, divisor: number) =>
    `Wstążka ma ${all} cm. Tniesz ją na kawałki po ${divisor} cm. Jak rozłożysz ${all}, żeby łatwo podzielić przez ${divisor}?`,
  (all: number, divisor: number) =>
    `Na grę zbierasz ${all} zł i odkładasz po ${divisor} zł tygodniowo. Jak rozłożysz ${all}, żeby łatwo podzielić przez ${divisor}?`,
  (all: number, divisor: number) =>
    `Sweter dla węża ma mieć ${all} cm. Jeden kłębek wełny starcza na ${divisor} cm. Jak rozłożysz ${all}, żeby łatwo podzielić przez ${divisor}?`,
  (all: number, divisor: number) =>
    `Kapitan ma ${all} zł i daje każdemu piratowi ${divisor} zł. Jak rozłożysz ${all}, żeby łatwo podzielić przez ${divisor}?`,
] as const;

/** The pupil splits the number into two that are easy to divide. */
export const divisionSkill: Skill = {
  id: "division",
  name: "Dzielenie",
  stem: "dziele",
  icon: "Blocks",
  offline:
    "Weźcie garść klocków albo makaronu i podzielcie po równo dla wszystkich w domu. Ile dostaje każdy? Co zrobicie z tym, co zostało?",
  // The last question needs the second step's answer and states it, so a pupil can go on from the
  // right number.
  make(random, difficulty) {
    // `range` keeps only `divisor` and `rest`; the other two fields together give the round part.
    const { roundTo, multiples, ...range } = ranges[difficulty];
    const divisor = between(random, range.divisor);
    // In each row this is more than the largest `rest`, so the question about the larger part is
    // true. At difficulty 1 it is always 5, against a rest of at most 4.
    const largerPart = roundTo * between(random, multiples);
    // The rest is at least 1, so the second part of the split is never zero.
    const rest = between(random, range.rest);
    // For divisor 7, round part 20 and rest 3, this is 7 × 23 = 161. The right split is 140 and
    // 21, and the answers are 20 and 23. The wrong splits, 141 and 20 or 139 and 22, also add up
    // to 161, but moving 1 across leaves neither part divisible by 7. This works for any divisor
    // above 1.
    const all = divisor * (largerPart + rest);
    return [
      createFirstStep(
        random,
        random.pick(stories)(all, divisor),
        [
          `Rozłożę na ${divisor * largerPart} i ${divisor * rest}`,
          `Rozłożę na ${divisor * largerPart + 1} i ${divisor * rest - 1}`,
          `Rozłożę na ${divisor * largerPart - 1} i ${divisor * rest + 1}`,
        ],
        `Obie części muszą się dzielić przez ${divisor}. Zacznij od ${divisor} × ${largerPart}.`,
      ),
      {
        question: `Zacznij od większej części. Ile to ${divisor * largerPart} : ${divisor}?`,
        answer: largerPart,
        hint: `Ile razy ${divisor} mieści się w ${divisor * largerPart}? Sprawdź mnożeniem.`,
      },
      {
        question: `Masz ${largerPart}. Dodaj do tego ${divisor * rest} : ${divisor}. Ile wychodzi ${all} : ${divisor}?`,
        answer: largerPart + rest,
        hint: `${divisor * rest} : ${divisor} to ${rest}. Dodaj to do ${largerPart}.`,
      },
    ];
  },
};
