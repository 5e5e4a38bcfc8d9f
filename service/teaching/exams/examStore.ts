import { isFamily, leadershipRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import type { SchoolSubject } from "../../../src/core/school/subjects";
import { ownEntry } from "../../../src/core/text/ownEntry";
import type {
  ExamAction,
  ExamAnswers,
  ExamAttempt,
  ExamQuestion,
  ExamState,
  ExamStatus,
} from "../../../src/teaching/exams/exam";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { isInGradebook } from "../../journal/records/isInGradebook";
import { type VisiblePeople, visibleTo } from "../../rights";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { User } from "../../store/users";

export interface StoredExam {
  classId: string;
  /** The material whose questions were copied. */
  materialId?: string;
  title: string;
  subject: SchoolSubject;
  /** The material's type. */
  category: string;
  sourceAttribution: string;
  opensAt: string;
  closesAt: string;
  duration: number;
  questionCount: number;
  maximumPoints: number;
  /** The ids of the class's pupils when the exam was planned, in the class register's order. */
  roster: string[];
  status: ExamStatus;
  resultsReleased: boolean;
  decisions: { action: ExamAction; reason: string; by: string; at: string }[];
}

export type ExamDocument = StoredDocument<StoredExam>;
export type StoredQuestion = ExamQuestion & { correct: number };

interface StoredAttempt {
  startedAt: string;
  deadline: string;
  answers: ExamAnswers;
  handedIn: boolean;
  /**
   * The id of the grade in the gradebook. `findAttempt` leaves it out once the grade is deleted.
   */
  gradeId?: string;
}

type AttemptDocument = StoredDocument<StoredAttempt>;

export const examsIn = (store: Store) => store.collection<StoredExam>("exams");

/**
 * Questions are stored separately under the exam's id, since lists of exams are read far more
 * often.
 */
export const examQuestionsIn = (store: Store) => store.collection<StoredQuestion[]>("examPapers");

export const attemptsIn = (store: Store) => store.collection<StoredAttempt>("examAttempts");

/** A pupil has only one attempt at an exam. */
export const attemptId = (examId: string, studentId: string) => `${examId}:${studentId}`;

export const questionsOf = (store: Store, schoolId: string, { id }: ExamDocument) =>
  examQuestionsIn(store).find(schoolId, id)?.data ?? [];

export function findAttempt(
  store: Store,
  schoolId: string,
  examId: string,
  studentId: string,
): AttemptDocument | undefined {
  const found = attemptsIn(store).find(schoolId, attemptId(examId, studentId));
  const { gradeId } = found?.data ?? {};
  if (!found || !gradeId || isInGradebook(store, schoolId, gradeId)) return found;
  return { ...found, data: { ...found.data, gradeId: undefined } };
}

/**
 * How long after the deadline an attempt still accepts answers, since the last ones may be on their
 * way.
 */
export const GRACE_PERIOD = 60_000;

export function stateOf({ data }: ExamDocument, now = Date.now()): ExamState {
  if (data.status !== "SCHEDULED") return data.status;
  if (now < Date.parse(data.opensAt)) return "UPCOMING";
  return now < Date.parse(data.closesAt) ? "OPEN" : "ENDED";
}

/** Whether the attempt still accepts answers. After that, the last saved ones are scored. */
export const isAttemptRunning = (
  exam: ExamDocument,
  { data }: AttemptDocument,
  now = Date.now(),
): boolean =>
  !data.handedIn &&
  exam.data.status === "SCHEDULED" &&
  !exam.data.resultsReleased &&
  now <= Date.parse(data.deadline) + GRACE_PERIOD;

export const showAttempt = (exam: ExamDocument, attempt: AttemptDocument): ExamAttempt => ({
  id: attempt.id,
  status: isAttemptRunning(exam, attempt) ? "RUNNING" : "SUBMITTED",
  version: attempt.version,
  deadline: attempt.data.deadline,
});

export const scoreOf = (questions: readonly StoredQuestion[], answers: ExamAnswers): number =>
  questions
    .filter(({ id, correct }) => ownEntry(answers, id) === correct)
    .reduce((sum, { points }) => sum + points, 0);

/**
 * Whether the user may see the exam: its author, the teachers of the class, school leaders, and the
 * exam's pupils with their parents.
 */
export function maySeeExam(
  user: User,
  visible: VisiblePeople,
  { ownerId, data }: ExamDocument,
): boolean {
  if (isFamily(user.role)) return data.roster.some(visible.hasPupil);
  const isTeaching = teachingStaffRoles.includes(user.role);
  return isTeaching && (ownerId === user.id || visible.hasClass(data.classId));
}

/** Whether the user may close, cancel and grade the exam: its author and school leaders. */
export const mayManageExam = ({ id, role }: User, { ownerId }: ExamDocument): boolean =>
  leadershipRoles.includes(role) || (role === "TEACHER" && ownerId === id);

export function readExam({ store, school, user, params }: Call<"id">): ExamDocument {
  const exam = examsIn(store).find(school.id, params.id);
  if (!exam || !maySeeExam(user, visibleTo(store, user), exam)) throw Refusal.notFound();
  return exam;
}

export function readManagedExam(call: Call<"id">): ExamDocument {
  const exam = readExam(call);
  if (!mayManageExam(call.user, exam)) throw Refusal.forbidden();
  return exam;
}

/** The error if the exam's current state doesn't allow what the user wants to do. */
export const examChanged = (message: string) => new Refusal(409, message, "EXAM_CHANGED");
