/*
 * Makes multiplication exercises in which the second factor is split into a round part and a rest.
 * Both parts are drawn first and added to form the factor, so the split always fits. The pupil
 * chooses the right way to split, multiplies by the round part and then adds the product with the
 * rest.
 */
import { between, createFirstStep, type Skill } from "../exercise";

/** For each difficulty. The second factor has two parts: a multiple of `roundTo`, and `rest`. */
const ranges = {
  1: { factor: [2, 5], roundTo: 5, multiples: [1, 1], rest: [1, 4] },
  2: { factor: [3, 7], roundTo: 10, multiples: [1, 1], rest: [2, 5] },
  3: { factor: [4, 9], roundTo: 10, multiples: [1, 3], rest: [2, 8] },
  4: { factor: [6, 9], roundTo: 10, multiples: [4, 9], rest: [3, 9] },
  5: { factor: [11, 15], roundTo: 10, multiples: [2, 4], rest: [2, 6] },
} as const;

/**
 * The first number is the size of one item and the second is how many there are. The count stands
 * after a colon, so the Polish noun needn't change its form with the number.
 */
const stories = [
  (factor: number, times: number) =>
    `Bilet do planetarium kosztuje ${factor} zł. Liczba osób: ${times}. Jak rozłożysz ${factor} × ${times} na łatwe części?`,
  (factor: number, times: number) =>
    `Jedno okrążenie toru ma ${factor} km. Liczba okrążeń: ${times}. Jak rozłożysz ${factor} × ${times} na łatwe części?`,
  (factor: number, times: number) =>
    `Żyrafa zjada na śniadanie ${factor} kg liści. Liczba żyraf: ${times}. Jak rozłożysz ${factor} × ${times} na łatwe części?`,
  (factor: number, times: number) =>
    `Jeden odcinek bajki trwa ${factor} min. Liczba odcinków: ${times}. Jak rozłożysz ${factor} × ${times} na łatwe części?`,
] as const;

/** The pupil splits the second factor and multiplies by each part. */
export const multiplicationSkill: Skill = {
  id: "multiplication",
  name: "Mnożenie",
  stem: "mnoz",
  icon: "X",
  offline:
    "Poszukajcie w domu rzeczy ułożonych w rzędy: kafelków, jajek w pudełku, okien w bloku obok. Policzcie rzędy i ile jest w każdym. Ile to razem, bez liczenia po jednym?",
  // The second step's product appears in the third question, where only the smaller product is
  // still to be added.
  make(random, difficulty) {
    // `roundTo` is needed again below, where it decides between two hints for the round part.
    const { roundTo, multiples, ...range } = ranges[difficulty];
    // At least 2 at each difficulty, so the second choice, which adds the rest without multiplying
    // it, always gives a wrong result.
    const factor = between(random, range.factor);
    // The hint for `roundTo` 5 says to count five times, which holds because that row allows only
    // the multiple 1. The other hint divides this part by 10 and adds a zero: for 7 × 20 it
    // suggests 7 × 2. A new row needs either exactly 5 or multiples of 10.
    const largerPart = roundTo * between(random, multiples);
    const rest = between(random, range.rest);
    // With a factor of 7 and parts of 20 and 4, this is 24. The second step gives 140, the rest
    // adds 28, and the last answer is 7 × 24 = 168.
    const times = largerPart + rest;
    return [
      createFirstStep(
        random,
        random.pick(stories)(factor, times),
        [
          `Policzę ${factor} × ${largerPart} i dodam ${factor} × ${rest}`,
          `Policzę ${factor} × ${largerPart} i dodam ${rest}`,
          `Dodam ${factor} do ${times}`,
        ],
        `${times} to ${largerPart} i ${rest}. Każdą z tych części trzeba pomnożyć przez ${factor}.`,
      ),
      {
        question: `Zacznij od łatwiejszej części. Ile to ${factor} × ${largerPart}?`,
        answer: factor * largerPart,
        hint:
          roundTo === 5
            ? `Licz po ${factor}, pięć razy. Pomogą palce jednej ręki.`
            : `Policz ${factor} × ${largerPart / 10} i dopisz na końcu zero.`,
      },
      {
        question: `Masz ${factor * largerPart}. Dodaj do tego ${factor} × ${rest}. Ile wychodzi ${factor} × ${times}?`,
        answer: factor * times,
        hint: `${factor} × ${rest} to ${factor * rest}. Dodaj to do ${factor * largerPart}.`,
      },
    ];
  },
};
