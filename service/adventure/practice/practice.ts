/*
 * Defines the practice routes: the overview, a pupil's progress, and starting, answering and
 * asking for a hint. Starting stores an exercise or continues an open one. Each later request
 * generates its steps again and compares the step it names with the stored one: a later step is
 * refused, an earlier one is answered without any change, and only the current one can change the
 * stored exercise. That makes it harmless to send a request twice.
 */
import { z } from "zod";
import type {
  PracticeAnswerResult,
  PracticeSession,
  PracticeState,
} from "../../../src/adventure/practice/practice";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { rememberChild } from "../../http/lastChosen";
import { Refusal } from "../../http/refusal";
import { ownDocument, visibleTo } from "../../rights";
import type { Difficulty } from "./exercise";
import {
  type Exercise,
  exercisesOf,
  practisedToday,
  progressIn,
  showExercise,
  skillsForToday,
  stepsOf,
  storedExercisesIn,
} from "./exercises";
import { practiceOverview } from "./practiceOverview";
import { findSkill, skills } from "./skills/skills";
import { skillsForSchoolTests } from "./skillsForSchoolTests";

const startInput = z.object({ skill: z.string() });
const stepInput = z.object({ step: z.number().int().nonnegative() });
/**
 * An option's position, starting at 1, or the number that the pupil typed. Decimals pass here and
 * are then simply wrong answers.
 */
const answerInput = stepInput.extend({ answer: z.number() });

/** Exercises in several steps. The server generates them, checks the answers and gives hints. */
export const practice: ApiModule = (api) => {
  api.get("/practice/overview", practiceOverview);
  api.get("/practice", showPractice);

  api.post("/practice", { history: false, activity: "practice" }, (call): PracticeSession => {
    call.allow(["STUDENT"]);
    const skill = findSkill(call.read(startInput).skill);
    if (!skill) throw Refusal.field("skill", "Nie ma takiego ćwiczenia. Wybierz je z listy.");
    const earlier = exercisesOf(call, call.user.id).filter(({ data }) => data.skill === skill.id);
    // Continue an unfinished exercise. It may also come from a request whose response was lost.
    const open = earlier.find(({ data }) => !data.completedAt);
    // `earlier` holds one skill, so there is at most one entry. There is none until the pupil has
    // finished an exercise in it, and then the level is 1.
    const [progress] = progressIn(earlier.map(({ data }) => data));
    // `size` is fixed at the start because the steps depend on it. If it followed the pupil's
    // level, the questions could change halfway through an exercise.
    const exercise =
      open ??
      storedExercisesIn(call).add(call.school.id, call.user.id, {
        skill: skill.id,
        size: difficultyFor(call, progress?.nextLevel ?? 1),
        step: 0,
        hinted: false,
        tried: [],
        hints: 0,
        mistakes: 0,
        completedAt: "",
      });
    return showExercise(call, exercise);
  });

  api.post(
    "/practice/:id/answer",
    { history: false, activity: "practice" },
    (call): PracticeAnswerResult => {
      const exercise = findExercise(call);
      const { step, answer } = call.read(answerInput);
      const { data } = exercise;
      const asked = stepsOf(exercise)[step];
      // `asked` is also missing when `step` is past the last one, for example 3 in an exercise of
      // three steps.
      if (!asked || step > data.step) throw stepChanged();
      const correct = answer === asked.answer;
      // After a lost response, the client sends the answer to an earlier step again.
      if (step < data.step) {
        return correct
          ? { correct, next: showExercise(call, exercise) }
          : { correct, hint: call.translate(asked.hint) };
      }
      if (!correct) {
        // Sending the same wrong answer again returns the hint but adds no mistake.
        if (!data.tried.includes(answer)) {
          const tried = [...data.tried, answer];
          change(call, exercise, { tried, mistakes: data.mistakes + 1 });
        }
        return { correct, hint: call.translate(asked.hint) };
      }
      const isLast = step + 1 === stepsOf(exercise).length;
      // `hinted` and `tried` belong to one step, so they start afresh. `hints` and `mistakes` add
      // up over the whole exercise and decide whether it counts as independent.
      const next = change(call, exercise, {
        step: step + 1,
        hinted: false,
        tried: [],
        completedAt: isLast ? new Date().toISOString() : "",
      });
      // A finished exercise changes the progress that the pupil and their guardians see.
      if (isLast)
        call.reloadScreens([call.user.id, ...call.store.people.guardiansOf(call.user.id)]);
      return { correct, next: showExercise(call, next) };
    },
  );

  api.post(
    "/practice/:id/hint",
    { history: false, activity: "practice" },
    (call): { hint: string } => {
      const exercise = findExercise(call);
      const { step } = call.read(stepInput);
      const { data } = exercise;
      const asked = stepsOf(exercise)[step];
      if (!asked || step > data.step) throw stepChanged();
      // Only the first request for the current step counts. The hint to an earlier step can be
      // read again at no cost.
      if (step === data.step && !data.hinted) {
        change(call, exercise, { hinted: true, hints: data.hints + 1 });
      }
      return { hint: call.translate(asked.hint) };
    },
  );
};

const stepChanged = () =>
  new Refusal(409, "To ćwiczenie jest już w innym miejscu. Otwórz je jeszcze raz.", "STEP_CHANGED");

function findExercise(call: Call<"id">): Exercise {
  call.allow(["STUDENT"]);
  return ownDocument(call, storedExercisesIn(call), call.params.id);
}

/**
 * Merges only the top-level fields, so `tried` has to be passed as a complete new list. Use the
 * returned exercise afterwards, as it has the new values.
 */
const change = (call: Call, exercise: Exercise, changed: Partial<Exercise["data"]>): Exercise =>
  storedExercisesIn(call).update(call.school.id, exercise, { ...exercise.data, ...changed });

function showPractice(call: Call): PracticeState {
  const { store, user } = call;
  const isPupil = user.role === "STUDENT";
  // Anyone but a pupil has to name one. Otherwise they get the skills without progress.
  const pupilId = call.query("studentId") || (isPupil ? user.id : "");
  const shown = skills.map(({ id, name, icon, offline }) => ({
    id,
    name: call.translate(name),
    icon,
    offline: call.translate(offline),
  }));
  if (!pupilId) return { skills: shown, progress: [] };
  // This check must come before the exercises are read and the child is remembered, because the id
  // comes from the request.
  if (pupilId !== user.id && !visibleTo(store, user).hasPupil(pupilId)) throw Refusal.forbidden();
  rememberChild(call, pupilId);
  const exercises = exercisesOf(call, pupilId).map(({ data }) => data);
  const done = practisedToday(exercises);
  // An unfinished exercise comes first, then the first skill in today's plan without an exercise
  // finished today. Once all are done, there is no recommendation. School tests affect the plan
  // only when pupils look at their own page.
  const recommendation =
    exercises.find(({ completedAt }) => !completedAt)?.skill ??
    skillsForToday(exercises, isPupil ? skillsForSchoolTests(call).all : []).find(
      (id) => !done.includes(id),
    );
  return { skills: shown, progress: progressIn(exercises), recommendation };
}

/** On the same level, older pupils get harder exercises. */
function difficultyFor({ store, user }: Call, level: number): Difficulty {
  const grade = visibleTo(store, user).classes[0]?.grade ?? 1;
  // Grades 1 to 3 get difficulties 1 to 3, grades 4 to 6 get 2 to 4, and higher grades get 3 to 5.
  // In grade 7, level 2 gives index 2 - 1 + 2 = 3, which is difficulty 4.
  const extra = grade > 6 ? 2 : grade > 3 ? 1 : 0;
  const difficulties = [1, 2, 3, 4, 5] as const;
  return difficulties[level - 1 + extra] ?? 5;
}
