import {
  isFamily,
  leadershipRoles,
  platformAdminRoles,
  teachingStaffRoles,
} from "../../../src/core/school/roles";
import { type RecordKindKey, recordKinds } from "../../../src/journal/records/recordKinds";
import type { VisiblePeople } from "../../rights";
import type { StoredRecord } from "../../store/records";
import type { User } from "../../store/users";

/** Whether the user may see the record. */
export function mayRead(user: User, visible: VisiblePeople, record: StoredRecord): boolean {
  const kind = recordKinds[record.kind];
  if (!kind.read.includes(user.role)) return false;
  if (record.kind === "questionbank") {
    return record.ownerId === user.id || leadershipRoles.includes(user.role);
  }
  // Users must not see safety reports about themselves.
  if (record.data.reportedId === user.id) return false;
  if (record.kind === "tickets") return record.ownerId === user.id || answersTickets(user);
  if (isFamily(user.role) && !isForFamily(user, record)) return false;
  // Club leaders and substitutes also work with classes that they are not assigned to.
  if ("teacherId" in record.data && record.data.teacherId === user.id) return true;
  if (kind.studentScoped && isFamily(user.role)) return visible.hasPupil(record.studentId);
  return record.classId === "" || visible.hasClass(record.classId);
}

/** Families see only published materials, and only records that are meant for their role. */
function isForFamily(user: User, record: StoredRecord): boolean {
  if (record.kind === "materials") return record.status === "PUBLISHED";
  if (!("audience" in record.data)) return true;
  const ownAudience = user.role === "PARENT" ? "Rodzice" : "Uczniowie";
  return record.data.audience === "Wszyscy" || record.data.audience === ownAudience;
}

const answersTickets = ({ role }: User) =>
  role === "IT_ADMIN" || leadershipRoles.includes(role) || platformAdminRoles.includes(role);

/** Teachers change records of classes. Only school leaders change those for the whole school. */
export function mayChange({ role }: User, { kind, classId }: StoredRecord): boolean {
  const { write, classOptional } = recordKinds[kind];
  const isForSchool = classOptional && classId === "";
  return write.includes(role) && (!isForSchool || leadershipRoles.includes(role));
}

/** Removes what only teaching staff may see in materials, such as answer keys and their notes. */
export function visibleData<Data extends object>(
  user: User,
  kind: RecordKindKey,
  data: Data,
): Data {
  if (kind !== "materials" || teachingStaffRoles.includes(user.role)) return data;
  return JSON.parse(JSON.stringify(data, hideStaffOnly));
}

const staffOnlyKeys = ["answerKey", "rubric", "teacherNotes", "correct", "explanation"];

const hideStaffOnly = (key: string, value: unknown) =>
  staffOnlyKeys.includes(key) ? undefined : value;
