import type { Bootstrap } from "../../core/school/bootstrap";
import { isFamily, specialistRoles, teachingStaffRoles } from "../../core/school/roles";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { nextStatuses, type RecordStatus } from "./recordTransitions";
import type { SchoolRecord } from "./schoolRecord";

type User = Pick<Bootstrap["user"], "id" | "role">;

export const mayWrite = (kind: RecordKindKey, { role }: User): boolean =>
  recordKinds[kind].write.includes(role);

/** Pupils and parents may edit only the records that they created. */
export const mayEdit = (kind: RecordKindKey, record: SchoolRecord, user: User): boolean =>
  mayWrite(kind, user) &&
  (!isFamily(user.role) || record.ownerId === user.id) &&
  record.status !== recordKinds[kind].finalStatus;

export const mayArchive = (kind: RecordKindKey, user: User): boolean =>
  mayWrite(kind, user) && !recordKinds[kind].neverArchived && !isFamily(user.role);

/** The statuses that the user may set next. */
export const nextStatusesFor = (
  kind: RecordKindKey,
  { status }: SchoolRecord,
  { role }: User,
): readonly RecordStatus[] =>
  [...teachingStaffRoles, ...specialistRoles].includes(role) ? nextStatuses(kind, status) : [];

export const mayReadHistory = (kind: RecordKindKey, { role }: User): boolean =>
  (recordKinds[kind].readHistory ?? teachingStaffRoles).includes(role);

/** Pupils can answer a material's questions once it is published. */
export const hasQuiz = ({ status, data }: SchoolRecord): boolean =>
  status === "PUBLISHED" && Array.isArray(data.questions) && data.questions.length > 0;
