import type { NotificationCategory } from "../../../../src/core/school/bootstrap";
import type { Role } from "../../../../src/core/school/roles";
import type { RecordKindKey } from "../../../../src/journal/records/recordKinds";
import { peopleOf } from "../../../communication/peopleOf";
import type { AddressedNotice, Notice } from "../../../notify";
import type { Store } from "../../../store/openStore";
import { type AnyRecord, isKind, type StoredRecord } from "../../../store/records";

/** For each kind of record what there is to tell, and to whom; missing kinds are nobody's news. */
export type NoticeTable = {
  [Kind in RecordKindKey]?: (record: StoredRecord<Kind>, store: Store) => AddressedNotice[];
};

export const recordPlace = ({ kind, id }: AnyRecord, category: NotificationCategory) => ({
  link: `/app/${kind}?open=${id}`,
  category,
});

export function toGuardians(
  { people }: Store,
  { studentId }: Pick<AnyRecord, "studentId">,
  notice: Notice,
): AddressedNotice {
  const [child] = (people.user(studentId)?.name ?? "").split(" ");
  return { to: people.guardiansOf(studentId), ...notice, child };
}

/** To a pupil and to the guardians. */
export const toFamily = (
  store: Store,
  { studentId }: Pick<AnyRecord, "studentId">,
  notice: Notice,
): AddressedNotice[] => [{ to: [studentId], ...notice }, toGuardians(store, { studentId }, notice)];

/** To each family of the record's class. */
export const toClass = (
  store: Store,
  { schoolId, classId }: AnyRecord,
  notice: Notice,
): AddressedNotice[] =>
  peopleOf(store, schoolId, classId).pupils.flatMap(({ id: studentId }) =>
    toFamily(store, { studentId }, notice),
  );

export const membersWith = (
  roles: readonly Role[],
  store: Store,
  { schoolId }: Pick<AnyRecord, "schoolId">,
) =>
  store.people
    .usersOf(schoolId)
    .filter(({ role, active }) => active && roles.includes(role))
    .map(({ id }) => id);

export const nameOf = ({ people }: Store, userId: string) => people.user(userId)?.name ?? "";

/** "12.10": read alike in every language. */
export const shortDay = (day: string) => `${day.slice(8)}.${day.slice(5, 7)}`;

export function lessonText(store: Store, schoolId: string, lessonId: string): string {
  const lesson = store.records.find(schoolId, lessonId);
  if (!lesson || !isKind(lesson, "lessons")) return "";
  const { subject, day, start } = lesson.data;
  return `${subject} · ${shortDay(day)}, ${start}`;
}
