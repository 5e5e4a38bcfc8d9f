/*
 * Builds what users see of exams: the list, and one exam with its pupils and questions. Both get
 * the common fields from factsOf and the pupils from showPupil, which withholds scores from
 * families until the release. What is left out depends on the user's role, so anything added to a
 * response has to be considered for staff, parents and pupils separately.
 */
import { isFamily, teachingStaffRoles } from "../../../src/core/school/roles";
import type {
  ExamList,
  ExamPupil,
  ExamResponse,
  ExamSummary,
} from "../../../src/teaching/exams/exam";
import type { GradeScale } from "../../../src/teaching/exams/gradeScale";
import { scoreToPercentGrade } from "../../../src/teaching/exams/scoreRules";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import {
  type ExamDocument,
  examsIn,
  findAttempt,
  isAttemptRunning,
  mayManageExam,
  maySeeExam,
  questionsOf,
  readExam,
  type StoredQuestion,
  scoreOf,
  showAttempt,
  stateOf,
} from "./examStore";
import { gradeScaleOf } from "./gradeScale";

const LIST_LIMIT = 200;

/** First open exams, then upcoming ones, the next one first, then past ones, the latest first. */
export function listExams(call: Call): ExamList {
  const { store, school, user } = call;
  const visible = visibleTo(store, user);
  const exams = examsIn(store)
    .list(school.id)
    .filter((exam) => maySeeExam(user, visible, exam))
    .sort((one, other) => other.data.opensAt.localeCompare(one.data.opensAt));
  // The cut comes after the sort by opening time, latest first, so it drops the exams with the
  // earliest openings.
  const shown = exams.slice(0, LIST_LIMIT);
  const inState = (...states: string[]) => shown.filter((exam) => states.includes(stateOf(exam)));
  // Upcoming exams on 12 and 10 December arrive in that order and are reversed, so the 10th comes
  // first. An exam whose state is in none of these groups would be missing from the list.
  const order = [
    ...inState("OPEN"),
    ...inState("UPCOMING").reverse(),
    ...inState("ENDED", "CLOSED", "CANCELLED"),
  ];
  const summary = (exam: ExamDocument): ExamSummary => {
    const { id, data } = exam;
    if (!isFamily(user.role)) {
      const attempts = data.roster.map((studentId) => findAttempt(store, school.id, id, studentId));
      // Pupils who haven't started have no attempt and don't count. In a class of 25 with 20
      // attempts, 3 of them still running, 17 are submitted.
      const submitted = attempts.filter((attempt) => attempt && !isAttemptRunning(exam, attempt));
      const submittedCount = submitted.length;
      return { id, ...factsOf(exam), submittedCount, rosterCount: data.roster.length };
    }
    // The roster holds the whole class, so it must be filtered before names and scores are added.
    // A parent with two children in the class gets two entries.
    const children = data.roster
      .filter(visible.hasPupil)
      .map((studentId) => showPupil(call, exam, studentId));
    // Copies only these fields, so that whatever else showPupil returns doesn't get into the list.
    return {
      id,
      ...factsOf(exam),
      children: children.map(({ id, name, attempt }) => ({
        id,
        name,
        ...(attempt && { attempt: { status: attempt.status, score: attempt.score } }),
      })),
    };
  };
  // Compares the number before the cut: with 201 visible exams, the list has 200 items and limited
  // is true.
  return { items: order.map(summary), limited: exams.length > LIST_LIMIT };
}

export function showExam(call: Call<"id">): ExamResponse {
  const { store, school, user } = call;
  const exam = readExam(call);
  const { data, version } = exam;
  const isTeacher = teachingStaffRoles.includes(user.role);
  const visible = visibleTo(store, user);
  const questions = questionsOf(store, school.id, exam);
  const gradeScale = gradeScaleOf(store, school.id);
  // This is false for other roles and undefined for a pupil who hasn't started. Either way, the
  // response has no attempt or answers of the user's own.
  const own = user.role === "STUDENT" && findAttempt(store, school.id, exam.id, user.id);
  // Pupils get the questions only after they have started, so that all have the same time.
  const isWriting = own && isAttemptRunning(exam, own);
  // Only teaching staff get the correct options. A pupil who is writing gets the questions without
  // them, and once the attempt has ended, the list is empty.
  return {
    exam: {
      version,
      status: data.status,
      sourceAttribution: data.sourceAttribution,
      ...factsOf(exam),
    },
    canManage: mayManageExam(user, exam),
    children: data.roster
      .filter((studentId) => isTeacher || visible.hasPupil(studentId))
      .map((studentId) => showPupil(call, exam, studentId, { questions, scale: gradeScale.scale })),
    questions: isTeacher
      ? questions
      : isWriting
        ? questions.map(({ correct: _, ...question }) => question)
        : [],
    ...(own && { attempt: showAttempt(exam, own), answers: own.data.answers }),
    serverNow: new Date().toISOString(),
    gradeScale,
  };
}

function factsOf(exam: ExamDocument) {
  const { title, resultsReleased, subject, classId, opensAt, closesAt } = exam.data;
  const { duration, questionCount, maximumPoints, category } = exam.data;
  return {
    title,
    state: stateOf(exam),
    resultsReleased,
    subject,
    classId,
    opensAt,
    closesAt,
    duration,
    questionCount,
    maximumPoints,
    category,
  };
}

/**
 * showExam passes these in, so the questions and the scale are read once for the whole class and
 * not for each pupil. Without them, as in the list, showPupil suggests no grade.
 */
interface Scoring {
  questions: readonly StoredQuestion[];
  scale: GradeScale;
}

/**
 * A pupil with their attempt. Families see the score only after the teacher has released the
 * results.
 */
export function showPupil(
  { store, school, user }: Call,
  exam: ExamDocument,
  studentId: string,
  scoring?: Scoring,
): ExamPupil {
  const name = store.people.nameOf(studentId);
  const attempt = findAttempt(store, school.id, exam.id, studentId);
  if (!attempt) return { id: studentId, name };
  const { status } = showAttempt(exam, attempt);
  const { answers, gradeId } = attempt.data;
  // A running attempt has no score for anyone, teachers included. For families, the release has to
  // come on top of the submission.
  const hasScore = status === "SUBMITTED" && (!isFamily(user.role) || exam.data.resultsReleased);
  // The list passes no questions, so load them only if there is a score to work out.
  const questions = scoring?.questions ?? (hasScore ? questionsOf(store, school.id, exam) : []);
  const score = hasScore ? scoreOf(questions, answers) : undefined;
  const suggestion = scoring && scoreToPercentGrade(score, exam.data.maximumPoints, scoring.scale);
  return {
    id: studentId,
    name,
    attempt: { id: attempt.id, status, score, gradeId },
    ...(suggestion && { suggestion }),
    ...(!isFamily(user.role) && { answers }),
  };
}
