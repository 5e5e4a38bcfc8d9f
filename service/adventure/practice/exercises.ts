import type {
  PracticeSession,
  PracticeSkillProgress,
} from "../../../src/adventure/practice/practice";
import { warsawDayOf, warsawToday } from "../../../src/core/time/dates";
import { SeededRandom } from "../../demo/seeded";
import type { Call } from "../../http/call";
import type { StoredDocument } from "../../store/documents";
import { exercisesIn, type StartedExercise } from "../startedWork";
import type { Difficulty, ExerciseStep } from "./exercise";
import { findSkill, skills } from "./skills/skills";

/** The steps are not stored. They are generated from the exercise's id on each request. */
interface StoredExercise extends StartedExercise {
  size: Difficulty;
  /** The number of finished steps. */
  step: number;
  /** Whether the pupil has asked for the current step's hint. A repeated request doesn't count. */
  hinted: boolean;
  /** The wrong answers to the current step. A repeated answer doesn't count. */
  tried: number[];
}

export type Exercise = StoredDocument<StoredExercise>;

export const storedExercisesIn = ({ store }: Pick<Call, "store">) =>
  exercisesIn<StoredExercise>(store);

export const exercisesOf = (call: Call, pupilId: string): readonly Exercise[] =>
  storedExercisesIn(call).list(call.school.id, pupilId);

export function stepsOf({ id, data }: Exercise): readonly ExerciseStep[] {
  return findSkill(data.skill)?.make(new SeededRandom(id), data.size) ?? [];
}

/** Returns the current step of an exercise without its answer. */
export function showExercise(call: Call, exercise: Exercise): PracticeSession {
  const { skill, step } = exercise.data;
  const steps = stepsOf(exercise);
  const common = {
    id: exercise.id,
    title: call.translate(findSkill(skill)?.name ?? ""),
    step,
    total: steps.length,
  };
  const current = steps[step];
  if (!current) return { ...common, completed: true };
  const { question, options } = current;
  return options
    ? {
        ...common,
        question: call.translate(question),
        options: options.map((option) => call.translate(option)),
      }
    : { ...common, prompt: call.translate(question) };
}

export const isIndependent = ({ hints, mistakes }: StartedExercise) => hints + mistakes === 0;

const MAX_RECENT = 5;

/** The pupil's progress in each skill. `exercises` must be sorted newest first. */
export function progressIn(
  exercises: readonly Pick<StartedExercise, "skill" | "hints" | "mistakes" | "completedAt">[],
): PracticeSkillProgress[] {
  return skills.flatMap(({ id }) => {
    const done = exercises.filter(({ skill, completedAt }) => skill === id && completedAt);
    if (!done.length) return [];
    const independent = done.filter(isIndependent).length;
    const recent = done.slice(0, MAX_RECENT).reverse();
    return {
      id,
      completed: done.length,
      independent,
      nextLevel: levelAfter(independent),
      recent: recent.map(({ hints, mistakes }) => ({ hints, mistakes })),
    };
  });
}

/** Every three exercises without mistakes or hints lead to the next level. */
export const levelAfter = (independent: number) => Math.min(3, 1 + Math.floor(independent / 3));

/**
 * Sorts the skills by how useful it is to practise them today. First come those for the next tests,
 * then those that the pupil has solved least often without mistakes or hints. Exercises finished
 * today don't change the order, so today's plan stays the same.
 */
export function skillsForToday(
  exercises: readonly StartedExercise[],
  schoolTestSkills: readonly string[],
  now = new Date(),
): string[] {
  const today = warsawToday(now);
  const countIndependent = (id: string) =>
    exercises.filter(
      (exercise) =>
        exercise.skill === id &&
        exercise.completedAt &&
        isIndependent(exercise) &&
        warsawDayOf(exercise.completedAt) < today,
    ).length;
  const others = skills.map(({ id }) => id).filter((id) => !schoolTestSkills.includes(id));
  return [
    ...schoolTestSkills,
    ...others.sort((one, other) => countIndependent(one) - countIndependent(other)),
  ];
}

/** The skills in which the pupil has finished an exercise today. */
export function practisedToday(exercises: readonly StartedExercise[], now = new Date()): string[] {
  const today = warsawToday(now);
  const done = exercises.filter(
    ({ completedAt }) => completedAt && warsawDayOf(completedAt) === today,
  );
  return [...new Set(done.map(({ skill }) => skill))];
}
