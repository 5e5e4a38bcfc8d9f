import { z } from "zod";
import type { ExamAnswers, ExamAttempt } from "../../../src/teaching/exams/exam";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import {
  attemptId,
  attemptsIn,
  type ExamDocument,
  findAttempt,
  isAttemptRunning,
  questionsOf,
  readExam,
  type StoredQuestion,
  showAttempt,
  stateOf,
} from "./examStore";

interface AttemptResponse {
  attempt: ExamAttempt;
}

/**
 * Starts an attempt. After a lost response or on another device, the pupil continues the same one.
 */
export function startAttempt(call: Call<"id">): AttemptResponse {
  call.allow(["STUDENT"]);
  const { store, school, user } = call;
  const exam = readExam(call);
  const own = findAttempt(store, school.id, exam.id, user.id);
  if (own) return { attempt: showAttempt(exam, own) };
  if (stateOf(exam) !== "OPEN") {
    const message = "Tego sprawdzianu nie można teraz rozpocząć. Sprawdź, kiedy jest dostępny.";
    throw new Refusal(409, message, "EXAM_NOT_OPEN");
  }
  const { duration, closesAt } = exam.data;
  const now = Date.now();
  const end = Math.min(now + duration * 60_000, Date.parse(closesAt));
  const attempt = attemptsIn(store).add(
    school.id,
    user.id,
    {
      startedAt: new Date(now).toISOString(),
      deadline: new Date(end).toISOString(),
      answers: {},
      handedIn: false,
    },
    attemptId(exam.id, user.id),
  );
  reloadOtherScreens(call, exam);
  return { attempt: showAttempt(exam, attempt) };
}

const saveInput = z.strictObject({
  version: z.number().int(),
  answers: z.record(z.string(), z.number().int()),
  submit: z.boolean(),
});

/**
 * The response if the client sends a save again. It has the current answers, since another screen
 * may have saved in the meantime.
 */
export function showOwnAttempt(call: Call<"id">): AttemptResponse {
  const { exam, own } = readOwnAttempt(call);
  return { attempt: showAttempt(exam, own) };
}

function readOwnAttempt(call: Call<"id">) {
  const exam = readExam(call);
  const own = findAttempt(call.store, call.school.id, exam.id, call.user.id);
  if (!own) throw Refusal.notFound();
  return { exam, own };
}

/** Saves the answers. Late ones are ignored, and the status of the returned attempt shows it. */
export function saveAttempt(call: Call<"id">): AttemptResponse {
  call.allow(["STUDENT"]);
  const { store, school } = call;
  const { version, answers, submit } = call.read(saveInput);
  const { exam, own } = readOwnAttempt(call);
  if (!isAttemptRunning(exam, own)) return { attempt: showAttempt(exam, own) };
  if (version !== own.version) {
    throw new Refusal(
      409,
      "Ta praca została zapisana w innej karcie lub na innym urządzeniu.",
      "CONFLICT",
    );
  }
  checkAnswers(questionsOf(store, school.id, exam), answers);
  const saved = attemptsIn(store).update(school.id, own, {
    ...own.data,
    answers,
    handedIn: submit,
  });
  if (submit) reloadOtherScreens(call, exam);
  return { attempt: showAttempt(exam, saved) };
}

function checkAnswers(questions: readonly StoredQuestion[], answers: ExamAnswers): void {
  const optionsOf = new Map(questions.map(({ id, options }) => [id, options]));
  const isOffered = ([id, choice]: [string, number]) => optionsOf.get(id)?.[choice] !== undefined;
  if (!Object.entries(answers).every(isOffered)) {
    throw new Refusal(400, "Tych odpowiedzi nie ma w tym sprawdzianie.", "INVALID_DATA");
  }
}

/**
 * Reloads the screens that show this attempt: the teacher's, the parents' and the pupil's other
 * ones.
 */
const reloadOtherScreens = (call: Call, { ownerId }: ExamDocument) =>
  call.reloadScreens([ownerId, call.user.id, ...call.store.people.guardiansOf(call.user.id)]);
