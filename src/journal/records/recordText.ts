import { daysBetween, warsawToday } from "../../core/time/dates";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import type { SchoolRecord } from "./schoolRecord";

interface RecordText {
  text: string;
  /** People's own words, which stay as they are in every language. */
  plain: boolean;
}

/** How lists name a record; `behind` is what it belongs to, whose name stands in for its own. */
export function recordTitle(
  kind: RecordKindKey,
  { data }: SchoolRecord,
  behind?: SchoolRecord,
): RecordText {
  const word = firstText(data.subject, data.type, data.status);
  const own = firstText(data.title, word ? undefined : behind?.data.title);
  return own
    ? { text: own, plain: true }
    : { text: word || recordKinds[kind].singular, plain: false };
}

/** The day that a record is about, or the one on which it was written. */
export function recordDay({ data, createdAt }: SchoolRecord): string {
  return firstText(data.day, data.due, data.from, createdAt.slice(0, 10));
}

/** What a list tells of a record beside its name. */
export function recordSummary({ data }: SchoolRecord, behind?: SchoolRecord): RecordText {
  const { start, end } = data;
  // An event has a start and no end.
  const time = start && end ? `${start}–${end}` : start;
  const written = firstText(
    data.description,
    data.instructions,
    data.reason,
    data.content,
    data.answer,
    time,
  );
  if (!written && data.type) return { text: String(data.type), plain: false };
  const more = firstText(data.progress, data.objectives, behind?.data.title);
  return { text: written || more, plain: true };
}

/** The state of all the records, where it is the same and so tells none from another. */
export function sharedStatus([first, ...others]: readonly SchoolRecord[]): string | undefined {
  const isShared = others.length > 0 && others.every(({ status }) => status === first?.status);
  return isShared ? first?.status : undefined;
}

/** How far away a due day is, in words that are true whether or not the work was handed in. */
export function timeLeft(due: string, today = warsawToday()): string {
  const days = daysBetween(today, due);
  if (Number.isNaN(days)) return "—";
  if (days > 1) return `termin za ${days} dni`;
  if (days < 0) return "termin minął";
  return days ? "termin jutro" : "termin dzisiaj";
}

/** The first value that says something. */
export function firstText(...values: unknown[]): string {
  const found = values.find((value) => value !== undefined && value !== null && value !== "");
  return found === undefined ? "" : String(found);
}
