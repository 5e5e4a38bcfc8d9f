import { withDecimalSign } from "../../core/text/formatNumber";
import type { Assignment, RecordDataOf } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";
import { newestWorks } from "./newestWorks";

export type Submission = SchoolRecord<RecordDataOf<"submissions">>;

/** What the school answers about one assignment: who is expected to hand in, and what came in. */
export interface AssignmentReview {
  students: { id: string; name: string }[];
  submissions: Submission[];
}

export const reviewFilters = {
  all: "Wszyscy",
  waiting: "Do sprawdzenia",
  missing: "Brak pracy",
} as const;

export type ReviewFilter = keyof typeof reviewFilters;

/** One line of the pupil list. */
export interface PupilWork {
  id: string;
  name: string;
  submission?: Submission;
}

/** The name under which unsent feedback waits. */
export const feedbackForm = (submissionId: string) => `feedback ${submissionId}`;

export const isReviewed = (submission: Submission) => submission.status === "REVIEWED";

/** Points are given in halves. */
export const scoreText = ({ data }: Submission, points: number): string =>
  `${withDecimalSign(data.score ?? "—")} / ${points} pkt`;

/** Every pupil with their work; of several works, the first that the school lists counts. */
export const pupilWorks = ({ students, submissions }: AssignmentReview): PupilWork[] =>
  students.map(({ id, name }) => ({
    id,
    name,
    submission: submissions.find(({ studentId }) => studentId === id),
  }));

/** What waits for the teacher comes first: of a whole class it may be one work. */
export function worksOf(works: readonly PupilWork[], filter: ReviewFilter): PupilWork[] {
  if (filter === "waiting") return works.filter(isWaiting);
  if (filter === "missing") return works.filter(({ submission }) => !submission);
  return works.toSorted((one, other) => Number(isWaiting(other)) - Number(isWaiting(one)));
}

type Task = Pick<SchoolRecord<Pick<Assignment, "due">>, "id" | "ownerId" | "data">;

interface Reviewer {
  teacherId: string;
  hasUnsentFeedback: (submission: Submission) => boolean;
}

/**
 * The assignment to begin with: one with unsent feedback, else one with work to review, else the first
 * of all. The teacher's own come before those of colleagues, and what was due longest ago before the rest.
 */
export function firstToReview<Entry extends Task>(
  assignments: readonly Entry[],
  submissions: readonly Submission[],
  { teacherId, hasUnsentFeedback }: Reviewer,
): Entry | undefined {
  const open = [...newestWorks(submissions).values()].filter((work) => !isReviewed(work));
  const isOthers = ({ ownerId }: Entry) => Number(ownerId !== teacherId);
  const sorted = assignments.toSorted(
    (one, other) => isOthers(one) - isOthers(other) || one.data.due.localeCompare(other.data.due),
  );
  const firstOf = (works: readonly Submission[]) =>
    sorted.find(({ id }) => works.some(({ data }) => data.assignmentId === id));
  return firstOf(open.filter(hasUnsentFeedback)) ?? firstOf(open) ?? assignments[0];
}

/** Whose work to take after this pupil's: the next that waits below, else the first above. */
export function nextToReview(works: readonly PupilWork[], pupilId: string): PupilWork | undefined {
  const place = works.findIndex(({ id }) => id === pupilId);
  return [...works.slice(place + 1), ...works.slice(0, place)].find(isWaiting);
}

interface ReviewFigures {
  handedIn: number;
  reviewed: number;
  missing: number;
}

export function reviewFigures(review: AssignmentReview): ReviewFigures {
  return {
    handedIn: review.submissions.length,
    reviewed: review.submissions.filter(isReviewed).length,
    // A pupil may hand in twice, so the difference of the two counts would be too low.
    missing: worksOf(pupilWorks(review), "missing").length,
  };
}

const isWaiting = ({ submission }: PupilWork) =>
  submission !== undefined && !isReviewed(submission);
