interface Work {
  studentId: string;
  data: { assignmentId: string };
}

/** The key of one pupil's submission for one assignment. */
export const workKey = (assignmentId: string, studentId: string) => `${assignmentId} ${studentId}`;

/**
 * If a pupil hands in again, only the newest submission counts, and the older ones need no review.
 * `works` must be in the server's order, newest first.
 */
export const newestWorks = <Entry extends Work>(works: readonly Entry[]): Map<string, Entry> =>
  new Map(
    works.toReversed().map((work) => [workKey(work.data.assignmentId, work.studentId), work]),
  );
