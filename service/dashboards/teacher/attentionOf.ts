import type { TeacherDashboardData } from "../../../src/dashboards/teacher/teacherDashboard";
import { newestSubmissions } from "../../../src/journal/assessment/newestSubmissions";
import { groupAbsencesByDay, hasPendingRequest } from "../../../src/journal/excuses/excuses";
import { latestOf, threadsOf } from "../../communication/threads";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { isWithin, periodEndingOn } from "../figures";
import type { TaughtClass } from "./taughtClasses";

/** Open tasks that only this teacher has to do. */
export function attentionOf(
  call: Call,
  classes: readonly TaughtClass[],
  today: string,
): TeacherDashboardData["kpis"]["attention"] {
  const { store, user } = call;
  const isShown = ({ classId }: { classId: string }) => classes.some(({ id }) => id === classId);
  const due = new Set(
    readRecords(call, "assignments")
      .filter((one) => one.ownerId === user.id && isShown(one) && one.data.due < today)
      .map(({ id }) => id),
  );
  const reviews = [...newestSubmissions(readRecords(call, "submissions")).values()].filter(
    ({ status, data }) => status === "ACTIVE" && due.has(data.assignmentId),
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
  const absences = groupAbsencesByDay(missed).length;

  const isFamilyOfShown = (parentId: string) =>
    store.people
      .childrenOf(parentId)
      .some((child) => classes.some(({ pupils }) => pupils.has(child)));
  const messages = threadsOf(call).filter((thread) => {
    const { senderId } = latestOf(thread);
    return senderId !== user.id && isFamilyOfShown(senderId);
  }).length;

  const excuses = requests.length;
  return { reviews, absences, excuses, messages, total: reviews + absences + excuses + messages };
}
