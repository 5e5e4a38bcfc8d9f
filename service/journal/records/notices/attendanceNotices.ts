import { absentStatuses } from "../../../../src/journal/records/recordOptions";
import { toFamily } from "../../../communication/noticeRecipients";
import { notificationsIn } from "../../../communication/notifications";
import type { AddressedNotice } from "../../../communication/notify";
import type { Store } from "../../../store/openStore";
import { isKind, type StoredRecord } from "../../../store/records";
import { lessonText, linkAndCategory } from "./noticeParts";

type Attendance = StoredRecord<"attendance">;

export function noticesOfNewAttendance(record: Attendance, store: Store): AddressedNotice[] {
  const late =
    record.data.status === "Spóźniony" ? tellFamily(store, record, "Spóźnienie na lekcję") : [];
  return [...late, ...noticesOfUntoldAbsences(store, record)];
}

export function noticesOfChangedAttendance(
  record: Attendance,
  before: Attendance,
  store: Store,
): AddressedNotice[] {
  const { status } = record.data;
  const isNews = record.archived ? !stillApplies(record, store) : status !== before.data.status;
  if (!isNews) return [];
  const title = record.archived ? "Wycofany wpis frekwencji" : "Zmieniona frekwencja";
  const change = tellFamily(store, record, title, status);
  return [...change, ...noticesOfUntoldAbsences(store, record, change)];
}

const tellFamily = (store: Store, record: Attendance, title: string, status?: string) =>
  toFamily(store, record, {
    title,
    body: [lessonText(store, record.schoolId, record.data.lessonId), status]
      .filter(Boolean)
      .join(" · "),
    ...linkAndCategory(record, "journal"),
  });

/**
 * Whether what a withdrawn entry says is still true: pupils without an entry count as present, and
 * earlier versions allowed two entries for one lesson.
 */
const stillApplies = ({ schoolId, studentId, data }: Attendance, { records }: Store): boolean =>
  data.status === "Obecny" ||
  records
    .list(schoolId, "attendance", studentId)
    .some((other) => other.data.lessonId === data.lessonId && other.data.status === data.status);

/**
 * Of several missed lessons in a row, the family hears only of one. This finds those of the changed
 * entry's day that they must hear of now. `notices` are those that they are about to get.
 */
function noticesOfUntoldAbsences(
  store: Store,
  { schoolId, studentId, data }: Attendance,
  notices: readonly AddressedNotice[] = [],
): AddressedNotice[] {
  const isOfDay = (entry: Attendance) =>
    entry.studentId === studentId && entry.data.day === data.day;
  const entries = store.records.list(schoolId, "attendance", studentId).filter(isOfDay);
  if (!entries.some(({ data: { status } }) => status === "Nieobecny")) return [];

  const withdrawn = store.records.listArchived(schoolId, "attendance").filter(isOfDay);
  const startOf = ({ data: { lessonId } }: Attendance) => {
    const lesson = store.records.find(schoolId, lessonId);
    return lesson && isKind(lesson, "lessons") ? lesson.data.start : "";
  };
  const inOrder = [...withdrawn, ...entries].sort((a, b) => startOf(a).localeCompare(startOf(b)));

  const inbox = notificationsIn(store).list(schoolId, studentId);
  const told = new Set([...inbox.map(({ data: { link } }) => link), ...notices.map((n) => n.link)]);
  const isTold = (entry: Attendance) => told.has(linkAndCategory(entry, "journal").link);
  const runs: { after?: Attendance; missed: Attendance[] }[] = [{ missed: [] }];
  for (const entry of inOrder) {
    const isAbsent = !entry.archived && absentStatuses.includes(entry.data.status);
    if (isAbsent) runs.at(-1)?.missed.push(entry);
    else runs.push({ after: entry, missed: [] });
  }
  return runs.flatMap(({ after, missed }) => {
    const first = missed.find(({ data: { status } }) => status === "Nieobecny");
    // After a withdrawn entry, the family counts on the pupil being there.
    if (!first || (after?.archived ? isTold(first) : missed.some(isTold))) return [];
    return tellFamily(store, first, "Nieobecność na lekcji");
  });
}
