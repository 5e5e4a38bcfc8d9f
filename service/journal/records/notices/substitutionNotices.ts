import { toClass } from "../../../communication/noticeRecipients";
import type { AddressedNotice } from "../../../communication/notify";
import type { Store } from "../../../store/openStore";
import { isKind, type StoredRecord } from "../../../store/records";
import { lessonText, linkAndCategory } from "./noticeParts";

/**
 * Tells the class and both teachers that a lesson has a substitution, is cancelled, or takes place
 * as planned after all.
 */
export function substitutionNotices(
  record: StoredRecord<"substitutions">,
  store: Store,
): AddressedNotice[] {
  const { lessonId, teacherId, cancelled } = record.data;
  const room = cancelled || record.archived ? "" : record.data.room;
  const lesson = store.records.find(record.schoolId, lessonId);
  const usualTeacherId = lesson && isKind(lesson, "lessons") ? lesson.data.teacherId : teacherId;
  const text = lessonText(store, record.schoolId, lessonId);
  const notice = {
    title: titleOf(record),
    body: room ? `${text} · sala ${room}` : text,
    ...linkAndCategory(record, "calendar"),
  };
  return [{ to: [teacherId, usualTeacherId], ...notice }, ...toClass(store, record, notice)];
}

function titleOf({ archived, data }: StoredRecord<"substitutions">): string {
  if (archived) return "Lekcja jednak zgodnie z planem";
  return data.cancelled ? "Odwołana lekcja" : "Zastępstwo";
}
