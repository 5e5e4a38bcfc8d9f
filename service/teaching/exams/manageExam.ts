/*
 * Applies one decision to an exam. The version is checked first, then decide either refuses the
 * action or returns the fields it changes, and a single update stores these together with a new
 * entry in the exam's list of decisions. Notices and reloads come after the update, so a refused
 * action changes nothing and tells nobody.
 */
import { z } from "zod";
import { type ExamAction, examActions } from "../../../src/teaching/exams/exam";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { noticesOfExamAction } from "./examNotices";
import {
  type ExamDocument,
  examChanged,
  examsIn,
  findAttempt,
  isAttemptRunning,
  readManagedExam,
  type StoredExam,
  stateOf,
} from "./examStore";

const decisionInput = z.strictObject({
  version: z.number().int(),
  action: z.enum(examActions),
  reason: z.string().trim().min(3).max(500),
});

/**
 * Closes or cancels an exam, or releases its results. Running attempts end with their last saved
 * answers.
 */
export function manageExam(call: Call<"id">): void {
  const { store, school, user } = call;
  const exam = readManagedExam(call);
  const { version, action, reason } = call.read(decisionInput);
  // The exam may have changed since the client loaded it, and the decision would then rest on a
  // state the user never saw.
  if (version !== exam.version) throw Refusal.stale();
  const decided = decide(call, exam, action);
  const decision = { action, reason, by: user.id, at: new Date().toISOString() };
  const decisions = [...exam.data.decisions, decision];
  // The fields from decide come after the old data, so they win: CLOSE replaces SCHEDULED with
  // CLOSED and leaves the title, times and roster alone.
  const saved = examsIn(store).update(school.id, exam, { ...exam.data, ...decided, decisions });
  notifyAll(call, noticesOfExamAction(store, saved, action));
  call.reloadScreens();
}

function decide(call: Call, exam: ExamDocument, action: ExamAction): Partial<StoredExam> {
  const { status, resultsReleased } = exam.data;
  if (action === "CLOSE") {
    if (status !== "SCHEDULED") throw examChanged("Ten sprawdzian jest już zakończony.");
    return { status: "CLOSED" };
  }
  // Every action but CLOSE must pass this check, so an exam can't be cancelled once its results
  // are out.
  if (resultsReleased) throw examChanged("Wyniki tego sprawdzianu są już udostępnione.");
  if (status === "CANCELLED") throw examChanged("Ten sprawdzian jest już odwołany.");
  if (action === "CANCEL") return { status: "CANCELLED" };
  if (!["CLOSED", "ENDED"].includes(stateOf(exam))) {
    throw examChanged("Wyniki można udostępnić dopiero po zakończeniu sprawdzianu.");
  }
  // The time is over, but answers from the last second may still be on their way.
  if (exam.data.roster.some((id) => isStillSaving(call, exam, id))) {
    throw examChanged("Ostatnie prace jeszcze się zapisują. Spróbuj ponownie za minutę.");
  }
  return { resultsReleased: true };
}

/**
 * A pupil without an attempt counts as finished, so someone who was absent doesn't hold up the
 * results.
 */
function isStillSaving({ store, school }: Call, exam: ExamDocument, studentId: string): boolean {
  const attempt = findAttempt(store, school.id, exam.id, studentId);
  return attempt !== undefined && isAttemptRunning(exam, attempt);
}
