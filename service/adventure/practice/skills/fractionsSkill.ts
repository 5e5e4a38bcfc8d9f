import { between, type Skill, waysToBegin } from "../exercise";

interface Fraction {
  sign: string;
  /** The name of a single part, such as a quarter. */
  unit: string;
  top: number;
  bottom: number;
}

const fraction = (sign: string, unit: string, top: number, bottom: number): Fraction => ({
  sign,
  unit,
  top,
  bottom,
});

const easy = [fraction("¾", "¼", 3, 4), fraction("⅔", "⅓", 2, 3)] as const;
const all = [
  ...easy,
  fraction("⅖", "⅕", 2, 5),
  fraction("⅗", "⅕", 3, 5),
  fraction("⅘", "⅕", 4, 5),
  fraction("⅚", "⅙", 5, 6),
  fraction("⅜", "⅛", 3, 8),
  fraction("⅝", "⅛", 5, 8),
  fraction("⅞", "⅛", 7, 8),
] as const;

/** For each difficulty: the range for the value of one part. */
const parts = { 1: [2, 5], 2: [3, 9], 3: [6, 12], 4: [12, 25], 5: [25, 60] } as const;

const stories = [
  (sign: string, whole: number) =>
    `Trasa rajdu ma ${whole} km. Za Tobą już ${sign} trasy. Co zrobisz najpierw, żeby policzyć, ile to kilometrów?`,
  (sign: string, whole: number) =>
    `Planszówka kosztuje ${whole} zł. Masz już ${sign} tej kwoty. Co zrobisz najpierw, żeby policzyć, ile to złotych?`,
  (sign: string, whole: number) =>
    `Chomik ma ${whole} g ziarenek. W policzkach trzyma już ${sign} z nich. Co zrobisz najpierw, żeby policzyć, ile to gramów?`,
  (sign: string, whole: number) =>
    `Film trwa ${whole} min. Za Tobą już ${sign} filmu. Co zrobisz najpierw, żeby policzyć, ile to minut?`,
] as const;

/** First finds one part, then as many parts as the fraction has. */
export const fractionsSkill: Skill = {
  id: "fractions",
  name: "Ułamki",
  stem: "ulam",
  icon: "ChartPie",
  offline:
    "Pokrójcie razem jabłko, kanapkę albo pizzę: najpierw na pół, potem na ćwiartki. Ułóżcie na talerzu trzy czwarte. Czy to więcej niż połowa? Po czym to widać?",
  make(random, size) {
    const { sign, unit, top, bottom } = size === 1 ? random.pick(easy) : random.pick(all);
    const part = between(random, parts[size]);
    const whole = part * bottom;
    return [
      waysToBegin(
        random,
        random.pick(stories)(sign, whole),
        [
          `Podzielę ${whole} przez ${bottom}`,
          `Podzielę ${whole} przez ${top}`,
          `Odejmę ${bottom} od ${whole}`,
        ],
        `Dolna liczba ułamka ${sign} mówi, na ile równych części dzielisz całość.`,
      ),
      {
        ask: `Całość to ${whole}. Ile to jest ${unit} z ${whole}?`,
        answer: part,
        hint: `Podziel ${whole} na równe części. Ma ich być ${bottom}.`,
      },
      {
        ask: `Jedna część to ${part}. Ile to jest ${sign} z ${whole}?`,
        answer: part * top,
        hint: `Górna liczba mówi, ile części bierzesz. Policz ${top} × ${part}.`,
      },
    ];
  },
};
