import type { Bootstrap } from "../../core/school/bootstrap";
import { isFamily, specialistRoles, teachingStaffRoles } from "../../core/school/roles";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { nextStatuses, type RecordStatus } from "./recordTransitions";
import type { SchoolRecord } from "./schoolRecord";

type User = Pick<Bootstrap["user"], "id" | "role">;

export const mayWrite = (kind: RecordKindKey, { role }: User): boolean =>
  recordKinds[kind].write.includes(role);

/** Families may edit only their own records, and no submission that has been reviewed. */
export const mayEdit = (kind: RecordKindKey, record: SchoolRecord, user: User): boolean =>
  mayWrite(kind, user) &&
  (!isFamily(user.role) || record.ownerId === user.id) &&
  !(kind === "submissions" && record.status === "REVIEWED");

/** Consents can't be archived: parents withdraw them by editing. */
export const mayArchive = (kind: RecordKindKey, user: User): boolean =>
  mayWrite(kind, user) && kind !== "consents" && !isFamily(user.role);

/** The statuses that the user may set next. */
export const nextStatusesFor = (
  kind: RecordKindKey,
  { status }: SchoolRecord,
  { role }: User,
): readonly RecordStatus[] =>
  [...teachingStaffRoles, ...specialistRoles].includes(role) ? nextStatuses(kind, status) : [];

/**
 * A safety report names no pupil. Only its history tells the specialists who has asked for help.
 */
export const mayReadHistory = (kind: RecordKindKey, { role }: User): boolean =>
  teachingStaffRoles.includes(role) || (kind === "safety" && specialistRoles.includes(role));

/** Pupils can answer a material's questions once it is published. */
export const hasQuiz = (kind: RecordKindKey, { status, data }: SchoolRecord): boolean =>
  kind === "materials" &&
  status === "PUBLISHED" &&
  Array.isArray(data.questions) &&
  data.questions.length > 0;

/** Text about a pupil's problems must not be stored on the device. */
export const isConfidential = (kind: RecordKindKey) => kind === "safety" || kind === "specialist";
