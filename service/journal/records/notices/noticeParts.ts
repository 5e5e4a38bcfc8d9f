import type { NotificationCategory } from "../../../../src/core/school/bootstrap";
import { shortDay } from "../../../../src/core/time/dates";
import type { RecordKindKey } from "../../../../src/journal/records/recordKinds";
import type { AddressedNotice } from "../../../communication/notify";
import type { Store } from "../../../store/openStore";
import { type AnyRecord, isKind, type StoredRecord } from "../../../store/records";

/** For each kind of record, the notices and their recipients. Kinds without an entry cause none. */
export type NoticeTable = {
  [Kind in RecordKindKey]?: (record: StoredRecord<Kind>, store: Store) => AddressedNotice[];
};

export const linkAndCategory = ({ kind, id }: AnyRecord, category: NotificationCategory) => ({
  link: `/app/${kind}?open=${id}`,
  category,
});

export function lessonText(store: Store, schoolId: string, lessonId: string): string {
  const lesson = store.records.find(schoolId, lessonId);
  if (!lesson || !isKind(lesson, "lessons")) return "";
  const { subject, day, start } = lesson.data;
  return `${subject} · ${shortDay(day)}, ${start}`;
}
