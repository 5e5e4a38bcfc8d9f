interface Work {
  studentId: string;
  data: { assignmentId: string };
}

/** The key of one pupil's work for one assignment. */
export const workKey = (assignmentId: string, studentId: string) => `${assignmentId} ${studentId}`;

/**
 * A pupil may hand in again: then the newest work counts, and the older ones no longer wait for
 * anybody. `works` are listed as the school does it, newest first.
 */
export const newestWorks = <Entry extends Work>(works: readonly Entry[]): Map<string, Entry> =>
  new Map(
    works.toReversed().map((work) => [workKey(work.data.assignmentId, work.studentId), work]),
  );
