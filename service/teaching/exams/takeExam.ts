import { z } from "zod";
import type { ExamAnswers, ExamAttempt } from "../../../src/teaching/exams/exam";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import {
  attemptId,
  attemptsIn,
  type ExamDocument,
  findAttempt,
  isRunning,
  questionsOf,
  readExam,
  type StoredQuestion,
  showAttempt,
  stateOf,
} from "./examStore";

interface AttemptAnswer {
  attempt: ExamAttempt;
}

/** Whoever has missed the answer, or comes back on another device, goes on with the same attempt. */
export function startAttempt(call: Call<"id">): AttemptAnswer {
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
  tellOthers(call, exam);
  return { attempt: showAttempt(exam, attempt) };
}

const saveInput = z.strictObject({
  version: z.number().int(),
  answers: z.record(z.string(), z.number().int()),
  submit: z.boolean(),
});

/** A save that is repeated after a lost answer may have been followed by another screen's. */
export function showOwnAttempt(call: Call<"id">): AttemptAnswer {
  const { exam, own } = readOwn(call);
  return { attempt: showAttempt(exam, own) };
}

function readOwn(call: Call<"id">) {
  const exam = readExam(call);
  const own = findAttempt(call.store, call.school.id, exam.id, call.user.id);
  if (!own) throw Refusal.notFound();
  return { exam, own };
}

/** Keeps the answers. Those that come too late are not taken, and the attempt's status says so. */
export function saveAttempt(call: Call<"id">): AttemptAnswer {
  call.allow(["STUDENT"]);
  const { store, school } = call;
  const { version, answers, submit } = call.read(saveInput);
  const { exam, own } = readOwn(call);
  if (!isRunning(exam, own)) return { attempt: showAttempt(exam, own) };
  if (version !== own.version) {
    throw new Refusal(
      409,
      "Ta praca została zapisana w innej karcie lub na innym urządzeniu.",
      "VERSION_CONFLICT",
    );
  }
  checkAnswers(questionsOf(store, school.id, exam), answers);
  const saved = attemptsIn(store).update(school.id, own, {
    ...own.data,
    answers,
    handedIn: submit,
  });
  if (submit) tellOthers(call, exam);
  return { attempt: showAttempt(exam, saved) };
}

function checkAnswers(questions: readonly StoredQuestion[], answers: ExamAnswers): void {
  const optionsOf = new Map(questions.map(({ id, options }) => [id, options]));
  const isOffered = ([id, choice]: [string, number]) => optionsOf.get(id)?.[choice] !== undefined;
  if (!Object.entries(answers).every(isOffered)) {
    throw new Refusal(400, "Tych odpowiedzi nie ma w tym sprawdzianie.", "INVALID_DATA");
  }
}

/** The teacher sees who writes and who is done; so do the parents, and the pupil's other screens. */
const tellOthers = (call: Call, { ownerId }: ExamDocument) =>
  call.announce([ownerId, call.user.id, ...call.store.people.guardiansOf(call.user.id)]);
