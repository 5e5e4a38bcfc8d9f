/*
 * Turns a pupil's finished attempt into a gradebook entry. The handler loads the exam with its
 * permission check, refuses while the attempt is running or the results are unreleased, then adds
 * the record, writes the record's id back into the attempt and sends the notices. That stored id
 * is what makes a second approval fail.
 */
import { z } from "zod";
import { isoDate } from "../../../src/core/school/fieldRules";
import { examGradeCategory, examGradeOptions } from "../../../src/teaching/exams/exam";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { addRecord } from "../../journal/records/changeRecord";
import { noticesOfNewRecord } from "../../journal/records/notices/noticesOfNewRecord";
import {
  attemptsIn,
  examChanged,
  findAttempt,
  isAttemptRunning,
  readManagedExam,
} from "./examStore";

const gradeInput = z.strictObject({
  // Any version is accepted: no later change of the exam can make the grade wrong.
  version: z.number().int(),
  studentId: z.string(),
  value: z.enum(examGradeOptions),
  weight: z.number().int().min(1).max(10),
  day: isoDate,
  description: z.string().trim().min(3).max(2500),
});

/** Saves the teacher's chosen grade in the gradebook, only once for each attempt. */
export function approveExamGrade(call: Call<"id">): { gradeId: string } {
  const { store, school } = call;
  const exam = readManagedExam(call);
  const { studentId, value, weight, day, description } = call.read(gradeInput);
  const { subject, category, classId, roster, resultsReleased } = exam.data;
  // A pupil outside the roster gets the same refusal as one on it who never started, because both
  // end up without an attempt.
  const attempt = roster.includes(studentId)
    ? findAttempt(store, school.id, exam.id, studentId)
    : undefined;
  if (!attempt || isAttemptRunning(exam, attempt)) {
    throw examChanged("Ten uczeń nie oddał pracy, więc nie ma czego ocenić.");
  }
  if (!resultsReleased) throw examChanged("Najpierw udostępnij wyniki sprawdzianu.");
  // `findAttempt` leaves out the id of a deleted grade, so after a deletion this check passes and
  // the pupil can be graded again.
  if (attempt.data.gradeId) throw examChanged("Ocena tej pracy jest już w dzienniku.");

  const data = {
    subject,
    value,
    category: examGradeCategory(category),
    weight,
    description,
    day,
  };
  const grade = addRecord(call, { kind: "grades", classId, studentId, data });
  attemptsIn(store).update(school.id, attempt, { ...attempt.data, gradeId: grade.id });
  notifyAll(call, noticesOfNewRecord(store, grade));
  return { gradeId: grade.id };
}
