interface AnySubmission {
  studentId: string;
  data: { assignmentId: string };
}

/** The key of one pupil's submission for one assignment. */
export const submissionKey = (assignmentId: string, studentId: string) =>
  `${assignmentId} ${studentId}`;

/**
 * If a pupil hands in again, only the newest submission counts, and the older ones need no review.
 * `submissions` must be in the server's order, newest first.
 */
export const newestSubmissions = <Entry extends AnySubmission>(
  submissions: readonly Entry[],
): Map<string, Entry> =>
  new Map(
    submissions
      .toReversed()
      .map((entry) => [submissionKey(entry.data.assignmentId, entry.studentId), entry]),
  );
