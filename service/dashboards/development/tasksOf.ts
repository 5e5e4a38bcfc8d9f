/*
 * Combines the class's assignments with the pupil's own submissions into one list of tasks, each
 * with a single state, and derives every total from that list. Assignments due before the period
 * are dropped first, so they appear in no figure. Days are compared as text, which works only
 * while due dates and Warsaw days share the year-month-day form.
 */
import { warsawDayOf } from "../../../src/core/time/dates";
import type {
  DevelopmentTask,
  DevelopmentTaskState,
  DevelopmentTasks,
} from "../../../src/dashboards/development/developmentReport";
import type { Period } from "../figures";
import type { PupilRecords } from "./pupilRecords";

const RECENT = 6;

/** The tasks that were due in the period, which ends today, and those that are due later. */
export function tasksOf(
  { ofPupil, ofClass }: Pick<PupilRecords, "ofPupil" | "ofClass">,
  { from, to }: Period,
): DevelopmentTasks {
  const submissions = ofPupil("submissions");
  // The latest due date comes first, so `recent` may consist of tasks that are not due yet.
  const tasks = ofClass("assignments")
    .filter(({ data }) => data.due >= from)
    .sort((one, other) => other.data.due.localeCompare(one.data.due))
    .map(({ id, data }): DevelopmentTask => {
      const { title, subject, due, points } = data;
      const handedIn = submissions.filter(({ data }) => data.assignmentId === id);
      const days = handedIn.map(({ createdAt }) => warsawDayOf(createdAt));
      // The newest submission that has a score decides, so handing in again does not hide an
      // earlier score. A score of 0 counts; null means that nothing is scored.
      const score = handedIn.find(({ data }) => data.score !== undefined)?.data.score ?? null;
      return { id, title, subject, due, state: stateOf(due, days, to), score, points };
    });
  const count = (state: DevelopmentTaskState) =>
    tasks.filter((task) => task.state === state).length;
  const [onTime, late] = [count("ONTIME"), count("LATE")];
  // Each task has exactly one state, so `submitted`, `missing` and `open` add up to `total`.
  return {
    submitted: onTime + late,
    total: tasks.length,
    onTime,
    late,
    missing: count("MISSING"),
    open: count("OPEN"),
    recent: tasks.slice(0, RECENT),
  };
}

/** A task submitted on time stays on time, even if the pupil improves it after the deadline. */
function stateOf(
  due: string,
  submissionDays: readonly string[],
  today: string,
): DevelopmentTaskState {
  // With a due date of 2026-03-10, submissions on 03-09 and 03-12 give ONTIME, and one on 03-12
  // alone gives LATE.
  if (submissionDays.length) return submissionDays.some((day) => day <= due) ? "ONTIME" : "LATE";
  // The comparison is strict, so a task due today is still open.
  return due < today ? "MISSING" : "OPEN";
}
