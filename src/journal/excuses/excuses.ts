import { groupBy } from "../../core/lists/groupBy";
import type { Bootstrap } from "../../core/school/bootstrap";
import { leadershipRoles, teachingStaffRoles } from "../../core/school/roles";
import { isRecordOf } from "../records/isRecordOf";
import type { AttendanceEntry, RecordDataOf } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";

export type Absence = SchoolRecord<AttendanceEntry>;
export type ExcuseRequest = SchoolRecord<RecordDataOf<"excuses">>;

/** Whether someone has already asked to excuse the absence, and the school has not decided yet. */
export const isAwaited = (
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

/** The requests that are equal to what a form has sent: one that was refused may be sent again. */
export const equalRequests = (sent: object, requests: readonly ExcuseRequest[]) =>
  requests.filter((request) => isRecordOf(sent, request));

/** The form tutor and the school's leaders decide. */
export const canDecideExcuse = (
  { classId }: ExcuseRequest,
  { user, classes }: Pick<Bootstrap, "user" | "classes">,
): boolean =>
  teachingStaffRoles.includes(user.role) &&
  (leadershipRoles.includes(user.role) ||
    classes.find(({ id }) => id === classId)?.teacherId === user.id);

/** The lessons that a pupil has missed on one day. */
type AbsentDay<Entry extends Absence = Absence> = readonly [first: Entry, ...others: Entry[]];

/** One request excuses a whole day, so the lessons of a day stand together, under the first one. */
export function absentDays<Entry extends Absence>(absences: readonly Entry[]): AbsentDay<Entry>[] {
  const days = groupBy(
    absences,
    ({ classId, studentId, data }) => `${studentId} ${classId} ${data.day}`,
  );
  return [...days.values()];
}
