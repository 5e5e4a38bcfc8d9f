import { randomUUID } from "node:crypto";
import { cutText } from "../../../src/core/text/cutText";
import { optionLetters } from "../../../src/journal/records/optionLetters";
import type { BankQuestion, MaterialQuestion } from "../../../src/journal/records/recordRules";
import type { SetVariant } from "../../../src/teaching/questionBank/readySet";

export type Task = Pick<BankQuestion, "prompt" | "options" | "correct" | "solution" | "points">;

/** Explanations in materials must be shorter than in the question bank. */
const MAX_EXPLANATION = 1500;
/**
 * If a task's options have at most this many characters in total, they share a line on paper, which
 * often saves a page.
 */
const MAX_LINE = 52;
const GAP = "\u00a0\u00a0\u00a0 ";

/**
 * Variant B has the same tasks, with the tasks and their options in another fixed order. Variant A
 * keeps the order.
 */
export const inVariant = (tasks: readonly Task[], variant: SetVariant): Task[] =>
  variant === "A" ? [...tasks] : swapNeighbours(tasks).map(moveFirstOptionToEnd);

/** Moves every task by a place or two, so that easy tasks still come first. */
function swapNeighbours(tasks: readonly Task[]): Task[] {
  const { length } = tasks;
  const placeOf = (index: number) => {
    // With an odd number of tasks, the last three change places with each other.
    const isInLastThree = length % 2 === 1 && index >= length - 3;
    if (isInLastThree) return index === length - 1 ? length - 3 : index + 1;
    return index % 2 ? index - 1 : index + 1;
  };
  return tasks
    .map((task, index) => ({ task, place: placeOf(index) }))
    .sort((one, other) => one.place - other.place)
    .map(({ task }) => task);
}

function moveFirstOptionToEnd({ options, correct, ...task }: Task): Task {
  const [first, ...others] = options;
  if (first === undefined || correct === null) return { ...task, options, correct };
  const moved = correct === 0 ? others.length : correct - 1;
  return { ...task, options: [...others, first], correct: moved };
}

export const pointsOf = (tasks: readonly Task[]): number =>
  tasks.reduce((sum, { points }) => sum + points, 0);

/**
 * The texts of a material: the tasks for pupils, and the answer key and criteria for the teacher.
 */
export const writeSheet = (tasks: readonly Task[]) => ({
  content: tasks.map(writeTask).join("\n\n"),
  answerKey: tasks.map(writeAnswer).join("\n\n"),
  rubric: writeRubric(tasks),
});

const writeTask = ({ prompt, options, points }: Task, index: number): string =>
  [
    `${index + 1}. ${prompt} (${points}\u00a0pkt)`,
    // Leave space for the solution of an open task.
    writeOptions(options) || "Rozwiązanie:\n\n\n\n",
  ].join("\n");

/** Writes the options, on one line if they are short. */
export function writeOptions(options: readonly string[]): string {
  const answers = options.map((option, index) => `${optionLetters[index]}. ${option}`);
  const isShort = answers.join("").length <= MAX_LINE;
  return answers.join(isShort ? GAP : "\n");
}

function writeAnswer({ options, correct, solution }: Task, index: number): string {
  if (correct === null) return `${index + 1}. ${solution}`;
  return `${index + 1}. ${optionLetters[correct]}. ${options[correct]}\n${solution}`;
}

function writeRubric(tasks: readonly Task[]): string {
  const isChoice = ({ correct }: Task) => correct !== null;
  return [
    `Razem: ${pointsOf(tasks)} pkt.`,
    tasks.some(isChoice) &&
      "Zadanie wyboru: wszystkie punkty za poprawną odpowiedź, 0 pkt za błędną lub brak odpowiedzi.",
    !tasks.every(isChoice) && "Zadanie otwarte: punkty według rozwiązania w kluczu.",
  ]
    .filter(Boolean)
    .join("\n");
}

/** Returns the multiple-choice questions, which pupils can answer on a screen. */
export const quizQuestions = (tasks: readonly Task[]): MaterialQuestion[] =>
  tasks.flatMap(({ prompt, options, correct, solution, points }) =>
    correct === null
      ? []
      : {
          id: randomUUID(),
          prompt,
          options,
          correct,
          explanation: cutText(solution, MAX_EXPLANATION),
          points,
        },
  );
