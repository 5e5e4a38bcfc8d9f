import { daysBetween, warsawToday } from "../../core/time/dates";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import type { RecordRevision, SchoolRecord } from "./schoolRecord";

interface RecordText {
  text: string;
  /** Whether a user has typed this text, so that it must not be translated. */
  untranslated: boolean;
}

/**
 * The title of a record in lists: its own, else its subject, type or status, else the title of
 * `linkedRecord`, such as the assignment of submitted work, else the name of its kind.
 */
export function recordTitle(
  kind: RecordKindKey,
  { data }: SchoolRecord,
  linkedRecord?: SchoolRecord,
): RecordText {
  const word = firstText(data.subject, data.type, data.status);
  const typed = firstText(data.title, word ? undefined : linkedRecord?.data.title);
  return typed
    ? { text: typed, untranslated: true }
    : { text: word || recordKinds[kind].singular, untranslated: false };
}

/** The record's own date, else that of its lesson, else the day when it was created. */
export function recordDay({ data, createdAt }: SchoolRecord, linkedRecord?: SchoolRecord): string {
  const { day, due, from } = data;
  return firstText(day, due, from, linkedRecord?.data.day, createdAt.slice(0, 10));
}

/** The text beside the title in lists. */
export function recordSummary({ data }: SchoolRecord, linkedRecord?: SchoolRecord): RecordText {
  const { start, end } = data;
  // Events have a start but no end.
  const time = start && end ? `${start}–${end}` : start;
  const written = firstText(
    data.description,
    data.instructions,
    data.reason,
    data.content,
    data.answer,
    time,
  );
  if (!written && data.type) return { text: String(data.type), untranslated: false };
  const more = firstText(data.progress, data.objectives, linkedRecord?.data.title);
  return { text: written || more, untranslated: true };
}

/** The status that people see. A refused or withdrawn consent is saved as an active record. */
export const shownStatus = ({ status = "ACTIVE", data }: RecordRevision["snapshot"]): string =>
  data.accepted === false ? "DECLINED" : status;

/**
 * The status that all records share; undefined if there is only one record. Lists show a shared
 * status less prominently, except for refused consents.
 */
export function sharedStatus([first, ...others]: readonly SchoolRecord[]): string | undefined {
  const shared = first && shownStatus(first);
  const isShared = others.length > 0 && others.every((record) => shownStatus(record) === shared);
  return isShared && shared !== "DECLINED" ? shared : undefined;
}

/** The time until the due date, worded so that it is also true for submitted work. */
export function timeLeft(due: string, today = warsawToday()): string {
  const days = daysBetween(today, due);
  if (Number.isNaN(days)) return "—";
  if (days > 1) return `termin za ${days} dni`;
  if (days < 0) return "termin minął";
  return days ? "termin jutro" : "termin dzisiaj";
}

/** The first value that is not empty. */
export function firstText(...values: unknown[]): string {
  const found = values.find((value) => value !== undefined && value !== null && value !== "");
  return found === undefined ? "" : String(found);
}
