/*
 * Turns the school's exams into steps for the pupil's plan. Exams for other pupils and those that
 * closed before today go first, then the pupil's own attempt decides whether each remaining exam
 * is done, open or left out. Times stay sortable text until the end, when they become a Polish
 * subtitle.
 */
import type { SuggestedStep } from "../../../src/adventure/home/schoolHome";
import { shortDay, warsawDateTime, warsawDayOf } from "../../../src/core/time/dates";
import type { Call } from "../../http/call";
import { examsIn, findAttempt, isAttemptRunning, stateOf } from "../../teaching/exams/examStore";

/** Online exams that the pupil can take now or has taken today, sorted by their end. */
export function todaysExams(call: Call): SuggestedStep[] {
  const { store, school, user } = call;
  const today = warsawDateTime().slice(0, 10);
  return examsIn(store)
    .list(school.id)
    .filter(({ data }) => data.roster.includes(user.id) && warsawDayOf(data.closesAt) >= today)
    .flatMap((exam) => {
      const attempt = findAttempt(store, school.id, exam.id, user.id);
      const done = attempt !== undefined && !isAttemptRunning(exam, attempt);
      // A finished attempt shows on the day it was started, even if the exam has closed since.
      // Without one, or while it is still running, the exam itself must be open.
      const isOfToday = done
        ? exam.data.status !== "CANCELLED" && warsawDayOf(attempt.data.startedAt) === today
        : stateOf(exam) === "OPEN";
      // The attempt's own deadline takes precedence over the closing time of the exam.
      const until = warsawDateTime(new Date(attempt?.data.deadline ?? exam.data.closesAt));
      return isOfToday ? [{ exam, done, until }] : [];
    })
    .sort((one, other) => one.until.localeCompare(other.until))
    .map(({ exam: { id, data }, done, until }) => {
      const [day = "", time = ""] = until.split(" ");
      // An end today shows only the time, and a later one also needs its day.
      const end = day === today ? time : `${shortDay(day)}, ${time}`;
      const state = done ? "oddany dzisiaj" : `można pisać do ${end}`;
      return {
        kind: "exam",
        title: data.title,
        subtitle: call.translate(`${data.subject} · ${state}`),
        minutes: data.duration,
        to: `/app/exams?open=${id}`,
        done,
      };
    });
}
