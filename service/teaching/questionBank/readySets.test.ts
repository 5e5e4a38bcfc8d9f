/*
 * Checks the content of all ready sets: how each topic is divided into quizzes and a test, how the
 * variants differ, and whether the answers are right. The checks run over the real sets, so a new
 * topic is covered as soon as it is in the library. For prompts that contain a calculation,
 * `numberOf` works out the result and compares it with every option.
 */
import { describe, expect, it } from "vitest";
import { recordRules } from "../../../src/journal/records/recordRules";
import { readySets, setsOfTopic, sheetOf } from "./readySets";
import { quizQuestions } from "./testSheet";

const tasks = readySets.flatMap((set) => set.tasks);
/**
 * A task without a right answer has null, which becomes the index -1 and so gives an empty text.
 */
const rightAnswer = ({ options, correct }: (typeof tasks)[number]) => options[correct ?? -1] ?? "";

describe.each([...new Set(readySets.map(({ topicId }) => topicId))])("%s", (topicId) => {
  const sets = setsOfTopic(topicId);

  it("has a quiz on each level and a test that repeats none of their questions", () => {
    expect(sets.map(({ type, level, questionCount }) => [type, level, questionCount])).toEqual([
      ["Kartkówka", "Łatwy", 5],
      ["Kartkówka", "Standard", 5],
      ["Kartkówka", "Zaawansowany", 5],
      ["Sprawdzian", "Standard", 12],
    ]);
    // Two questions may share a prompt such as "Which sentence is correct?", so the right answer
    // is added to tell them apart.
    const contents = sets.flatMap((set) =>
      set.tasks.map((task) => task.prompt + rightAnswer(task)),
    );
    // 5 + 5 + 5 + 12 = 27, so a single repetition makes the set smaller.
    expect(new Set(contents).size).toBe(27);
  });

  it("has the same questions in variant B, in another order and with other correct letters", () => {
    for (const set of sets) {
      const [a, b] = [sheetOf(set, "A").tasks, sheetOf(set, "B").tasks];
      const answers = (of: typeof a) => of.map((task) => `${task.prompt} ${rightAnswer(task)}`);
      // Sorting removes the order, so only the questions and their right answers are compared.
      expect(answers(b).sort()).toEqual(answers(a).sort());
      // No question may keep its position, or neighbours could copy from each other.
      expect(b.filter((task, index) => task.prompt === a[index]?.prompt)).toEqual([]);
      const letter = new Map(a.map(({ prompt, correct }) => [prompt, correct]));
      expect(b.filter(({ prompt, correct }) => letter.get(prompt) === correct)).toEqual([]);
    }
  });

  it("passes the rules for materials, so that it can be copied to a class", () => {
    for (const set of sets) {
      const { tasks, ...texts } = sheetOf(set, "B");
      const { subject, type, level, duration } = set;
      const questions = quizQuestions(tasks);
      const material = { ...texts, subject, type, level, duration, variant: "B", questions };
      expect(recordRules.materials.safeParse(material).error).toBeUndefined();
    }
  });
});

it("offers four different answers to each question", () => {
  expect(tasks.filter(({ options }) => new Set(options).size !== 4)).toEqual([]);
});

it("uses each letter about equally often for the right answer", () => {
  const letters = [0, 1, 2, 3].map((index) => tasks.filter(({ correct }) => correct === index));
  // One decimal place allows a difference below 0.05, so each letter must have between 20% and 30%
  // of the answers.
  for (const { length } of letters) expect(length / tasks.length).toBeCloseTo(0.25, 1);
});

it("rarely has a right answer that is longer than all others", () => {
  // Small differences don't count: a right answer of 12 characters is the longest only if the
  // others have at most 7.
  const isLongest = (task: (typeof tasks)[number]) =>
    task.options.every(
      (option) => option === rightAnswer(task) || option.length < rightAnswer(task).length - 4,
    );
  expect(tasks.filter(isLongest).length / tasks.length).toBeLessThan(0.25);
});

/** Calculates the value of a text such as "(2 + 3)² − 3 · 2³" or "1 1/2 : 3/4". */
function numberOf(text: string): number {
  // The order matters. Mixed numbers go before plain fractions: "1 1/2" becomes "(1+1/2)" and then
  // "(1+(1/2))". The brackets also keep a divisor together, so "1 1/2 : 3/4" gives 2. "25% z 80"
  // must become "25/100*80" before the remaining " z " turns into a multiplication.
  const formula = text
    .replace(/ (zł|cm²|cm|kg|m|g)$/, "")
    .replace(/(\d) (\d+\/\d+)/g, "($1+$2)")
    .replace(/(\d+)\/(\d+)/g, "($1/$2)")
    .replace(/(\d+)% z /g, "$1/100*")
    .replace(/√(\d+)/g, "($1**0.5)")
    .replaceAll(" z ", "*")
    .replaceAll("²", "**2")
    .replaceAll("³", "**3")
    .replaceAll(",", ".")
    .replaceAll("−", "-")
    .replaceAll("·", "*")
    .replaceAll(":", "/");
  // Only digits, brackets and operators are evaluated. Text with any other character, and empty
  // text, gives NaN.
  return /^[\d\s.()+*/-]+$/.test(formula)
    ? Number(new Function(`return ${formula}`)())
    : Number.NaN;
}

const calculations = tasks.flatMap((task) => {
  // A prompt of another form doesn't match and leaves an empty text, so the task is dropped below.
  const [, calculation = ""] = task.prompt.match(/^Ile to jest (.+)\?$/) ?? [];
  return Number.isNaN(numberOf(calculation)) ? [] : [[calculation, task] as const];
});

// Without this check, a change to the wording of the prompts could quietly empty the list and skip
// the tests below.
it("recognises the questions that contain a calculation", () =>
  expect(calculations.length).toBeGreaterThan(40));

it.each(calculations)("%s has one right answer", (calculation, task) => {
  // The tolerance is needed because 0.1 + 0.2 is not exactly 0.3 in floating point. An option that
  // isn't a number gives NaN and never fits.
  const fitting = task.options.filter(
    (option) => Math.abs(numberOf(option) - numberOf(calculation)) < 1e-9,
  );
  expect(fitting).toEqual([rightAnswer(task)]);
});
