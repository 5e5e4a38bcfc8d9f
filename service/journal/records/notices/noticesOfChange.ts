import { shortDay, warsawToday } from "../../../../src/core/time/dates";
import type { RecordKindKey } from "../../../../src/journal/records/recordKinds";
import { toClass, toFamily } from "../../../communication/noticeRecipients";
import type { AddressedNotice } from "../../../communication/notify";
import type { Store } from "../../../store/openStore";
import type { StoredRecord } from "../../../store/records";
import { isTrip } from "../../trips/tripConsents";
import { noticesOfChangedTrip } from "../../trips/tripNotices";
import { noticesOfChangedAttendance } from "./attendanceNotices";
import { linkAndCategory } from "./noticeParts";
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
  attendance: noticesOfChangedAttendance,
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
