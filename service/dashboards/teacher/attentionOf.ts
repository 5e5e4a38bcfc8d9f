/*
 * Makes four counts for the teacher's dashboard and adds them up. Reviews and messages concern all
 * the given classes, absences and excuses only those where the teacher is the form tutor. The
 * excuse requests must be read before the absences, because an absence with a pending request is
 * left out there.
 */
import type { TeacherDashboardData } from "../../../src/dashboards/teacher/teacherDashboard";
import { newestSubmissions } from "../../../src/journal/assessment/newestSubmissions";
import { groupAbsencesByDay, hasPendingRequest } from "../../../src/journal/excuses/excuses";
import { latestOf, threadsOf } from "../../communication/threads";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { isWithin, periodEndingOn } from "../figures";
import type { TaughtClass } from "./taughtClasses";

/** Counts what this teacher still has to do for the given classes. */
export function attentionOf(
  call: Call,
  classes: readonly TaughtClass[],
  today: string,
): TeacherDashboardData["kpis"]["attention"] {
  const { store, user } = call;
  const isOfClasses = ({ classId }: { classId: string }) =>
    classes.some(({ id }) => id === classId);
  // Only this teacher's own assignments count, and only from the day after the deadline: work for
  // a task due today is not counted yet.
  const dueAssignmentIds = new Set(
    readRecords(call, "assignments")
      .filter((one) => one.ownerId === user.id && isOfClasses(one) && one.data.due < today)
      .map(({ id }) => id),
  );
  // Only the newest submission of each pupil for a task is looked at, so work handed in again
  // counts once.
  const reviews = [...newestSubmissions(readRecords(call, "submissions")).values()].filter(
    ({ status, data }) => status === "ACTIVE" && dueAssignmentIds.has(data.assignmentId),
  ).length;

  // Only the form tutor deals with absences.
  const isOfOwnClass = ({ classId }: { classId: string }) =>
    classes.some(({ id, homeroom }) => homeroom && id === classId);
  const requests = readRecords(call, "excuses").filter(
    (request) => request.status === "PENDING" && isOfOwnClass(request),
  );
  const month = periodEndingOn(today, 30);
  const missed = readRecords(call, "attendance").filter(
    (one) =>
      one.data.status === "Nieobecny" &&
      isWithin(one.data.day, month) &&
      isOfOwnClass(one) &&
      !hasPendingRequest(one, requests),
  );
  // Several lessons missed on one day form one group, so this is a number of days.
  const absences = groupAbsencesByDay(missed).length;

  const hasChildInClasses = (parentId: string) =>
    store.people
      .childrenOf(parentId)
      .some((child) => classes.some(({ pupils }) => pupils.has(child)));
  // Only the latest message matters: once the teacher has replied, the thread no longer counts.
  const messages = threadsOf(call).filter((thread) => {
    const { senderId } = latestOf(thread);
    return senderId !== user.id && hasChildInClasses(senderId);
  }).length;

  const excuses = requests.length;
  // A pending request counts under `excuses` and its absence is not in `absences`, so the total
  // doesn't hold the same matter twice.
  return { reviews, absences, excuses, messages, total: reviews + absences + excuses + messages };
}
