import { shortDay, warsawToday } from "../../../../src/core/time/dates";
import type { RecordKindKey } from "../../../../src/journal/records/recordKinds";
import { toClass, toFamily } from "../../../communication/noticeRecipients";
import { notificationsIn } from "../../../communication/notifications";
import type { AddressedNotice } from "../../../communication/notify";
import type { Store } from "../../../store/openStore";
import type { StoredRecord } from "../../../store/records";
import { isTrip } from "../../trips/tripConsents";
import { noticesOfChangedTrip } from "../../trips/tripNotices";
import { adjacentAttendance } from "./adjacentAttendance";
import { lessonText, linkAndCategory } from "./noticeParts";
import { noticesOfNewRecord } from "./noticesOfNewRecord";
import { substitutionNotices } from "./substitutionNotices";

type ChangeTable = {
  [Kind in RecordKindKey]?: (
    record: StoredRecord<Kind>,
    before: StoredRecord<Kind>,
    store: Store,
  ) => AddressedNotice[];
};

/** Notices about important changes, such as a new grade or time. A corrected text causes none. */
export function noticesOfChange<Kind extends RecordKindKey>(
  store: Store,
  record: StoredRecord<Kind>,
  before: StoredRecord<Kind>,
): AddressedNotice[] {
  const compose: ChangeTable[Kind] = table[record.kind];
  return compose?.(record, before, store) ?? [];
}

const table: ChangeTable = {
  grades: (record, before, store) => {
    const { subject, value, category } = record.data;
    if (value === before.data.value && !record.archived) return [];
    return toFamily(store, record, {
      title: record.archived ? "Wycofana ocena" : `Zmieniona ocena: ${value}`,
      body: `${subject} · ${category}`,
      ...linkAndCategory(record, "journal"),
    });
  },
  attendance: (record, before, store) => {
    const { status, lessonId } = record.data;
    const isNews = record.archived ? !stillApplies(record, store) : status !== before.data.status;
    if (!isNews) return [];
    const notices = toFamily(store, record, {
      title: record.archived ? "Wycofany wpis frekwencji" : "Zmieniona frekwencja",
      body: `${lessonText(store, record.schoolId, lessonId)} · ${status}`,
      ...linkAndCategory(record, "journal"),
    });
    return [...notices, ...noticesOfNextAbsence(record, store)];
  },
  assignments: (record, before, store) => {
    const { subject, title, due } = record.data;
    if (due === before.data.due && !record.archived) return [];
    return toClass(store, record, {
      title: record.archived ? "Wycofane zadanie" : `Nowy termin zadania: ${shortDay(due)}`,
      body: `${subject} · ${title}`,
      ...linkAndCategory(record, "learning"),
    });
  },
  lessons: (record, before, store) => {
    const { subject, day, start, room, teacherId } = record.data;
    const keys = ["day", "start", "end", "room", "teacherId"] as const;
    if (!isMovedOrCancelled(record, before, keys)) return [];
    const roomText = room && !record.archived ? ` · sala ${room}` : "";
    const notice = {
      title: record.archived ? "Odwołana lekcja" : "Zmiana planu lekcji",
      body: `${subject} · ${shortDay(day)}, ${start}${roomText}`,
      ...linkAndCategory(record, "calendar"),
    };
    return [
      { to: [teacherId, before.data.teacherId], ...notice },
      ...toClass(store, record, notice),
    ];
  },
  events: (record, before, store) => {
    const { title, day, start } = record.data;
    const movedOrCancelled = isMovedOrCancelled(record, before, ["day", "start", "location"]);
    if (isTrip(record)) return noticesOfChangedTrip(record, movedOrCancelled, store);
    if (!movedOrCancelled) return [];
    return toClass(store, record, {
      title: record.archived ? "Odwołane wydarzenie" : "Zmiana w kalendarzu",
      body: `${title} · ${shortDay(day)}, ${start}`,
      ...linkAndCategory(record, "calendar"),
    });
  },
  substitutions: (record, before, store) =>
    record.archived || isChanged(record, before, ["teacherId", "room", "cancelled"])
      ? substitutionNotices(record, store)
      : [],
};

/**
 * Whether what a withdrawn entry says is still true: pupils without an entry count as present, and
 * earlier versions allowed two entries for one lesson.
 */
const stillApplies = (
  { schoolId, studentId, data }: StoredRecord<"attendance">,
  { records }: Store,
): boolean =>
  data.status === "Obecny" ||
  records
    .list(schoolId, "attendance", studentId)
    .some((other) => other.data.lessonId === data.lessonId && other.data.status === data.status);

/**
 * Of several missed lessons in a row, the family hears only of the first. If that entry changes,
 * they must hear of the next one, but only once.
 */
function noticesOfNextAbsence(record: StoredRecord<"attendance">, store: Store): AddressedNotice[] {
  const { next } = adjacentAttendance(store, record);
  if (next?.data.status !== "Nieobecny") return [];
  const { link } = linkAndCategory(next, "journal");
  const inbox = notificationsIn(store).list(next.schoolId, next.studentId);
  return inbox.some(({ data }) => data.link === link) ? [] : noticesOfNewRecord(store, next);
}

/** Whether a coming lesson or event was cancelled, or one of the keys has changed. */
function isMovedOrCancelled<Kind extends "lessons" | "events">(
  record: StoredRecord<Kind>,
  before: StoredRecord<Kind>,
  keys: readonly (keyof StoredRecord<Kind>["data"])[],
): boolean {
  const isAhead = [record, before].some(({ data }) => data.day >= warsawToday());
  return isAhead && (record.archived || isChanged(record, before, keys));
}

const isChanged = <Kind extends RecordKindKey>(
  record: StoredRecord<Kind>,
  before: StoredRecord<Kind>,
  keys: readonly (keyof StoredRecord<Kind>["data"])[],
) => keys.some((key) => record.data[key] !== before.data[key]);
