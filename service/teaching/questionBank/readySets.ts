import type { DifficultyLevel } from "../../../src/journal/records/recordOptions";
import type { ReadySet, SetVariant } from "../../../src/teaching/questionBank/readySet";
import { sha256 } from "../../store/sha256";
import { englishOf } from "../lessons/englishOf";
import { findTopic } from "../lessons/schoolTopics";
import { questionsByTopic } from "./questionsByTopic";
import { inVariant, pointsOf, type Task, writeSheet } from "./testSheet";
import type { TopicQuestion, TopicQuestions } from "./topics/TopicQuestions";

export interface StoredSet extends ReadySet {
  topicId: string;
  /** The English texts for lists. The questions themselves are only in Polish. */
  english: Pick<ReadySet, "title" | "unit" | "objectives">;
  notes: string;
  tasks: readonly Task[];
}

const points: Record<DifficultyLevel, number> = { Łatwy: 1, Standard: 2, Zaawansowany: 3 };
const quizMinutes: Record<DifficultyLevel, number> = { Łatwy: 10, Standard: 12, Zaawansowany: 15 };
const TEST_MINUTES = 45;

/**
 * The positions of the right answers: each letter is equally frequent, and the order can't be
 * guessed.
 */
const correctIndexes = [1, 3, 0, 2, 3, 0, 2, 1, 0, 1, 3, 2];

/**
 * Each topic has a quiz on each level, and a test with other questions from all three levels.
 */
export const readySets: readonly StoredSet[] = Object.entries(questionsByTopic).flatMap(
  ([topicId, topic], index) => composeSets(topicId, topic, index),
);

export const setsOfTopic = (topicId: string): readonly StoredSet[] =>
  readySets.filter((set) => set.topicId === topicId);

type SetContent = Pick<ReadySet, "type" | "level" | "duration"> & { tasks: readonly Task[] };

function composeSets(topicId: string, topic: TopicQuestions, topicIndex: number): StoredSet[] {
  const found = findTopic(topicId);
  if (!found) throw new Error(`${topicId} is not a topic of the library`);
  const { subject, grades, unit, exam8 } = found;
  const { title, aims, notes, english } = topic;
  const levels = [
    ["Łatwy", topic.easy],
    ["Standard", topic.standard],
    ["Zaawansowany", topic.advanced],
  ] as const;
  const quizzes = levels.map(
    ([level, { quiz }], index): SetContent => ({
      type: "Kartkówka",
      level,
      duration: quizMinutes[level],
      tasks: tasksOf(quiz, level, topicIndex + 5 * index),
    }),
  );
  const test: SetContent = {
    type: "Sprawdzian",
    level: "Standard",
    duration: TEST_MINUTES,
    tasks: levels.flatMap(([level, { test }], index) =>
      tasksOf(test, level, topicIndex + 4 * index),
    ),
  };
  return [...quizzes, test].map((content, index) => ({
    ...content,
    id: `${topicId}-${index + 1}`,
    topicId,
    title,
    subject,
    unit,
    objectives: aims[index] ?? "",
    questionCount: content.tasks.length,
    points: pointsOf(content.tasks),
    grades: [...grades],
    origin: "ORIGINAL",
    hasLesson: found.lesson !== undefined,
    exam8,
    english: { title: english.title, unit: englishOf(unit), objectives: english.aims[index] ?? "" },
    notes,
  }));
}

/** `start` is the first question's position in `correctIndexes`, which starts again at its end. */
function tasksOf(questions: readonly TopicQuestion[], level: DifficultyLevel, start: number) {
  return questions.map((question, index) => taskOf(question, points[level], start + index));
}

function taskOf(question: TopicQuestion, points: number, index: number): Task {
  const [prompt, right, one, two, three, solution] = question;
  const correct = correctIndexes[index % correctIndexes.length] ?? 0;
  const options = [one, two, three].toSpliced(correct, 0, right);
  return { prompt, options, correct, solution, points };
}

/** The texts of a set and its answer key, for showing it and for copying it to a class. */
export function sheetOf({ title, tasks, notes }: StoredSet, variant: SetVariant) {
  const ordered = inVariant(tasks, variant);
  const { rubric, ...texts } = writeSheet(ordered);
  const maxPoints = pointsOf(tasks);
  return {
    title: variant === "A" ? title : `${title} – wariant B`,
    ...texts,
    rubric: [
      rubric,
      `Od ${Math.ceil(maxPoints * 0.8)} pkt: temat opanowany.`,
      `Od ${Math.ceil(maxPoints * 0.5)} pkt: powtórka wybranych zadań.`,
      "Mniej: powrót do przykładów z lekcji.",
    ].join("\n"),
    teacherNotes: notes,
    sourceAttribution: `Materiał autorski VovazEzozer z banku pytań do tematu „${title}”.`,
    tasks: ordered,
  };
}

/** A digest that changes with the content of the set. It is the same for both variants. */
export const setDigest = (set: StoredSet): string =>
  sha256(JSON.stringify([set.title, set.notes, set.tasks])).slice(0, 32);
