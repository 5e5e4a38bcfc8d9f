/*
 * Makes exercises about a fraction of a whole number. A fraction and the value of one part are
 * drawn, and the whole is the product of that value and the denominator, so both answers are whole
 * numbers. The pupil chooses what to divide by, finds one part and then multiplies it by the
 * numerator.
 */
import { between, createFirstStep, type Skill } from "../exercise";

/**
 * Holds the printed signs beside the numbers, because the texts show the signs and the answers are
 * calculated from the numbers. Nothing checks that the two agree.
 */
interface Fraction {
  /**
   * The whole fraction as one character, such as ¾, which goes into the story and the last
   * question.
   */
  symbol: string;
  /** The symbol for one part, such as ¼. */
  onePart: string;
  /**
   * At least 2 in every fraction below, so the last answer always differs from the value of one
   * part.
   */
  numerator: number;
  /**
   * Also the number of equal parts, and so the right divisor in the first step.
   */
  denominator: number;
}

/**
 * Takes the numerator before the denominator. Both are plain numbers, so the compiler wouldn't
 * notice if they were swapped.
 */
const fraction = (
  symbol: string,
  onePart: string,
  numerator: number,
  denominator: number,
): Fraction => ({
  symbol,
  onePart,
  numerator,
  denominator,
});

/**
 * The only fractions at difficulty 1. With parts of at most 5, the whole is no more than 5 × 4 =
 * 20.
 */
const easy = [fraction("¾", "¼", 3, 4), fraction("⅔", "⅓", 2, 3)] as const;
/**
 * Includes the easy fractions, so they still come up at the higher difficulties.
 */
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

/**
 * The sign comes first and the whole second. Every story asks for the first move, which the
 * choices of the first step answer.
 */
const stories = [
  (symbol: string, whole: number) =>
    `Trasa rajdu ma ${whole} km. Za Tobą już ${symbol} trasy. Co zrobisz najpierw, żeby policzyć, ile to kilometrów?`,
  (symbol: string, whole: number) =>
    `Planszówka kosztuje ${whole} zł. Masz już ${symbol} tej kwoty. Co zrobisz najpierw, żeby policzyć, ile to złotych?`,
  (symbol: string, whole: number) =>
    `Chomik ma ${whole} g ziarenek. W policzkach trzyma już ${symbol} z nich. Co zrobisz najpierw, żeby policzyć, ile to gramów?`,
  (symbol: string, whole: number) =>
    `Film trwa ${whole} min. Za Tobą już ${symbol} filmu. Co zrobisz najpierw, żeby policzyć, ile to minut?`,
] as const;

/** The pupil first finds one part, then as many parts as the numerator says. */
export const fractionsSkill: Skill = {
  id: "fractions",
  name: "Ułamki",
  stem: "ulam",
  icon: "ChartPie",
  offline:
    "Pokrójcie razem jabłko, kanapkę albo pizzę: najpierw na pół, potem na ćwiartki. Ułóżcie na talerzu trzy czwarte. Czy to więcej niż połowa? Po czym to widać?",
  make(random, difficulty) {
    // Difficulty changes the set of fractions only between 1 and 2. From there on, just the value
    // of one part grows.
    const { symbol, onePart, numerator, denominator } =
      difficulty === 1 ? random.pick(easy) : random.pick(all);
    const part = between(random, parts[difficulty]);
    // For ⅗ and a part of 4, the whole is 4 × 5 = 20. The second answer is 4 and the last is 4 × 3
    // = 12. Drawing the whole directly could give a number that 5 doesn't divide.
    const whole = part * denominator;
    return [
      createFirstStep(
        random,
        random.pick(stories)(symbol, whole),
        [
          `Podzielę ${whole} przez ${denominator}`,
          `Podzielę ${whole} przez ${numerator}`,
          `Odejmę ${denominator} od ${whole}`,
        ],
        `Dolna liczba ułamka ${symbol} mówi, na ile równych części dzielisz całość.`,
      ),
      {
        question: `Całość to ${whole}. Ile to jest ${onePart} z ${whole}?`,
        answer: part,
        hint: `Podziel ${whole} na równe części. Ma ich być ${denominator}.`,
      },
      {
        question: `Jedna część to ${part}. Ile to jest ${symbol} z ${whole}?`,
        answer: part * numerator,
        hint: `Górna liczba mówi, ile części bierzesz. Policz ${numerator} × ${part}.`,
      },
    ];
  },
};
