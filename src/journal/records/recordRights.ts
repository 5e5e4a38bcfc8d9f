import type { Bootstrap } from "../../core/school/bootstrap";
import { isFamily, specialistRoles, teachingStaffRoles } from "../../core/school/roles";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { nextStatuses, type RecordStatus } from "./recordTransitions";
import type { SchoolRecord } from "./schoolRecord";

type User = Pick<Bootstrap["user"], "id" | "role">;

export const mayWrite = (kind: RecordKindKey, { role }: User): boolean =>
  recordKinds[kind].write.includes(role);

/** Families change only what they wrote themselves, and no work that has been reviewed. */
export const mayEdit = (kind: RecordKindKey, record: SchoolRecord, user: User): boolean =>
  mayWrite(kind, user) &&
  (!isFamily(user.role) || record.ownerId === user.id) &&
  !(kind === "submissions" && record.status === "REVIEWED");

/** A consent is withdrawn by editing it, never hidden. */
export const mayArchive = (kind: RecordKindKey, user: User): boolean =>
  mayWrite(kind, user) && kind !== "consents" && !isFamily(user.role);

/** The decisions that the user may take on a record. */
export const nextStatusesFor = (
  kind: RecordKindKey,
  { status }: SchoolRecord,
  { role }: User,
): readonly RecordStatus[] =>
  [...teachingStaffRoles, ...specialistRoles].includes(role) ? nextStatuses(kind, status) : [];

/** A safety report names no pupil: only its history tells the specialists who asks for help. */
export const mayReadHistory = (kind: RecordKindKey, { role }: User): boolean =>
  teachingStaffRoles.includes(role) || (kind === "safety" && specialistRoles.includes(role));

/** Pupils answer a material's questions once it is published. */
export const hasQuiz = (kind: RecordKindKey, { status, data }: SchoolRecord): boolean =>
  kind === "materials" &&
  status === "PUBLISHED" &&
  Array.isArray(data.questions) &&
  data.questions.length > 0;

/** What is written about a pupil's troubles leaves no trace on the device. */
export const isConfidential = (kind: RecordKindKey) => kind === "safety" || kind === "specialist";
