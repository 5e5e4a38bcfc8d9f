import { groupBy } from "../../core/lists/groupBy";
import type { Bootstrap } from "../../core/school/bootstrap";
import { leadershipRoles, teachingStaffRoles } from "../../core/school/roles";
import { hasSentContent } from "../records/hasSentContent";
import type { AttendanceEntry, RecordDataOf } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";

export type Absence = SchoolRecord<AttendanceEntry>;
export type ExcuseRequest = SchoolRecord<RecordDataOf<"excuses">>;

/**
 * Whether there is already a request to excuse this absence that the school has not decided yet.
 */
export const hasPendingRequest = (
  { classId, studentId, data: { day } }: Absence,
  requests: readonly ExcuseRequest[],
): boolean =>
  requests.some(
    (request) =>
      request.status === "PENDING" &&
      request.classId === classId &&
      request.studentId === studentId &&
      request.data.from <= day &&
      day <= request.data.to,
  );

/**
 * All requests with the same content as the sent one. There can be several, since a parent may
 * repeat a rejected request.
 */
export const matchingRequests = (sent: object, requests: readonly ExcuseRequest[]) =>
  requests.filter((request) => hasSentContent(sent, request));

/** Only the form tutor and the school's leaders decide. */
export const canDecideExcuse = (
  { classId }: ExcuseRequest,
  { user, classes }: Pick<Bootstrap, "user" | "classes">,
): boolean =>
  teachingStaffRoles.includes(user.role) &&
  (leadershipRoles.includes(user.role) ||
    classes.find(({ id }) => id === classId)?.teacherId === user.id);

/** A pupil's missed lessons on one day. */
type AbsenceDay<Entry extends Absence = Absence> = readonly [first: Entry, ...others: Entry[]];

/** Groups the absences by day, since one request excuses a whole day. */
export function groupAbsencesByDay<Entry extends Absence>(
  absences: readonly Entry[],
): AbsenceDay<Entry>[] {
  const days = groupBy(
    absences,
    ({ classId, studentId, data }) => `${studentId} ${classId} ${data.day}`,
  );
  return [...days.values()];
}
