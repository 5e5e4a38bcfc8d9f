import { hasSameValues } from "../../core/forms/hasSameValues";
import { withDecimalSign } from "../../core/text/formatNumber";
import type { Assignment, RecordDataOf } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";
import { newestSubmissions } from "./newestSubmissions";

export type Submission = SchoolRecord<RecordDataOf<"submissions">>;

/**
 * The server's response about one assignment: the pupils who should hand in, and their submissions.
 */
export interface AssignmentReview {
  students: { id: string; name: string }[];
  submissions: Submission[];
}

export const reviewFilters = {
  all: "Wszyscy",
  toReview: "Do sprawdzenia",
  missing: "Brak pracy",
} as const;

export type ReviewFilter = keyof typeof reviewFilters;

/** One row of the pupil list. */
export interface PupilSubmission {
  id: string;
  name: string;
  submission?: Submission;
}

/** The name under which unsent feedback is stored. */
export const feedbackDraftKey = (submissionId: string) => `feedback ${submissionId}`;

export const isReviewed = (submission: Submission) => submission.status === "REVIEWED";

/** Whether a saved submission has the review that was sent. */
export const hasSentReview = (sent: object, { status, data }: Submission): boolean =>
  hasSameValues(sent, { status, comment: data.feedback, score: data.score }, [
    "status",
    "comment",
    "score",
  ]);

/** Scores can have halves, such as 4.5. */
export const scoreText = ({ data }: Submission, points: number): string =>
  `${withDecimalSign(data.score ?? "—")} / ${points} pkt`;

/** Every pupil with their newest submission, which is the first one in the server's list. */
export const pupilSubmissions = ({ students, submissions }: AssignmentReview): PupilSubmission[] =>
  students.map(({ id, name }) => ({
    id,
    name,
    submission: submissions.find(({ studentId }) => studentId === id),
  }));

/** Unreviewed submissions come first, since there may be only one in a whole class. */
export function filterSubmissions(
  pupils: readonly PupilSubmission[],
  filter: ReviewFilter,
): PupilSubmission[] {
  if (filter === "toReview") return pupils.filter(needsReview);
  if (filter === "missing") return pupils.filter(({ submission }) => !submission);
  return pupils.toSorted((one, other) => Number(needsReview(other)) - Number(needsReview(one)));
}

type DueAssignment = Pick<SchoolRecord<Pick<Assignment, "due">>, "id" | "ownerId" | "data">;

interface Reviewer {
  teacherId: string;
  hasUnsentFeedback: (submission: Submission) => boolean;
}

/**
 * The assignment to open first: one with unsent feedback, else one with a submission to review,
 * else the first in the list. Of several, the teacher's own come before those of colleagues, then
 * the earliest due date.
 */
export function firstToReview<Entry extends DueAssignment>(
  assignments: readonly Entry[],
  submissions: readonly Submission[],
  { teacherId, hasUnsentFeedback }: Reviewer,
): Entry | undefined {
  const unreviewed = [...newestSubmissions(submissions).values()].filter(
    (newest) => !isReviewed(newest),
  );
  const isByColleague = ({ ownerId }: Entry) => ownerId !== teacherId;
  const sorted = assignments.toSorted(
    (one, other) =>
      Number(isByColleague(one)) - Number(isByColleague(other)) ||
      one.data.due.localeCompare(other.data.due),
  );
  const firstWith = (candidates: readonly Submission[]) =>
    sorted.find(({ id }) => candidates.some(({ data }) => data.assignmentId === id));
  return firstWith(unreviewed.filter(hasUnsentFeedback)) ?? firstWith(unreviewed) ?? assignments[0];
}

/** The next pupil with a submission to review: first those below this pupil, then from the top. */
export function nextToReview(
  pupils: readonly PupilSubmission[],
  pupilId: string,
): PupilSubmission | undefined {
  const index = pupils.findIndex(({ id }) => id === pupilId);
  return [...pupils.slice(index + 1), ...pupils.slice(0, index)].find(needsReview);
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
    // Not pupils minus submissions: a pupil may hand in twice, and the result would be too low.
    missing: filterSubmissions(pupilSubmissions(review), "missing").length,
  };
}

const needsReview = ({ submission }: PupilSubmission) =>
  submission !== undefined && !isReviewed(submission);
