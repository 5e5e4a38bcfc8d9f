import { between, type Skill, waysToBegin } from "../exercise";

/** For each difficulty: the first factor, and the two parts of the second one. */
const ranges = {
  1: { one: [2, 5], part: 5, parts: [1, 1], rest: [1, 4] },
  2: { one: [3, 7], part: 10, parts: [1, 1], rest: [2, 5] },
  3: { one: [4, 9], part: 10, parts: [1, 3], rest: [2, 8] },
  4: { one: [6, 9], part: 10, parts: [4, 9], rest: [3, 9] },
  5: { one: [11, 15], part: 10, parts: [2, 4], rest: [2, 6] },
} as const;

const stories = [
  (one: number, times: number) =>
    `Bilet do planetarium kosztuje ${one} zł. Liczba osób: ${times}. Jak rozłożysz ${one} × ${times} na łatwe części?`,
  (one: number, times: number) =>
    `Jedno okrążenie toru ma ${one} km. Liczba okrążeń: ${times}. Jak rozłożysz ${one} × ${times} na łatwe części?`,
  (one: number, times: number) =>
    `Żyrafa zjada na śniadanie ${one} kg liści. Liczba żyraf: ${times}. Jak rozłożysz ${one} × ${times} na łatwe części?`,
  (one: number, times: number) =>
    `Jeden odcinek bajki trwa ${one} min. Liczba odcinków: ${times}. Jak rozłożysz ${one} × ${times} na łatwe części?`,
] as const;

/** Splits the second factor and multiplies by each part. */
export const multiplicationSkill: Skill = {
  id: "multiplication",
  name: "Mnożenie",
  stem: "mnoz",
  icon: "X",
  offline:
    "Poszukajcie w domu rzeczy ułożonych w rzędy: kafelków, jajek w pudełku, okien w bloku obok. Policzcie rzędy i ile jest w każdym. Ile to razem, bez liczenia po jednym?",
  make(random, size) {
    const { part, parts, ...range } = ranges[size];
    const one = between(random, range.one);
    const most = part * between(random, parts);
    const rest = between(random, range.rest);
    const times = most + rest;
    return [
      waysToBegin(
        random,
        random.pick(stories)(one, times),
        [
          `Policzę ${one} × ${most} i dodam ${one} × ${rest}`,
          `Policzę ${one} × ${most} i dodam ${rest}`,
          `Dodam ${one} do ${times}`,
        ],
        `${times} to ${most} i ${rest}. Każdą z tych części trzeba pomnożyć przez ${one}.`,
      ),
      {
        ask: `Zacznij od łatwiejszej części. Ile to ${one} × ${most}?`,
        answer: one * most,
        hint:
          part === 5
            ? `Licz po ${one}, pięć razy. Pomogą palce jednej ręki.`
            : `Policz ${one} × ${most / 10} i dopisz na końcu zero.`,
      },
      {
        ask: `Masz ${one * most}. Dodaj do tego ${one} × ${rest}. Ile wychodzi ${one} × ${times}?`,
        answer: one * times,
        hint: `${one} × ${rest} to ${one * rest}. Dodaj to do ${one * most}.`,
      },
    ];
  },
};
