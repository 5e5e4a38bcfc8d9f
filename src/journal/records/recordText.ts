import { type RecordKindKey, recordKinds } from "./recordKinds";
import type { SchoolRecord } from "./schoolRecord";

/** How lists name a record. */
export function recordTitle(kind: RecordKindKey, { data }: SchoolRecord): string {
  return firstText(data.title, data.subject, data.type, data.status, recordKinds[kind].singular);
}

/** The day that a record is about, or the one on which it was written. */
export function recordDay({ data, createdAt }: SchoolRecord): string {
  return firstText(data.day, data.due, data.from, createdAt.slice(0, 10));
}

/** What a list tells of a record beside its name. */
export function recordSummary({ data }: SchoolRecord): string {
  const { start, end } = data;
  // An event has a start and no end.
  const time = start && end ? `${start}–${end}` : start;
  return firstText(
    data.description,
    data.instructions,
    data.reason,
    data.content,
    data.answer,
    time,
    data.type,
  );
}

/** The text that a search in a list looks at; numbers and lists are no part of it. */
export const recordSearchText = ({ data }: SchoolRecord): string =>
  Object.values(data)
    .filter((value) => typeof value === "string")
    .join(" ");

/** The first value that says something. */
export function firstText(...values: unknown[]): string {
  const found = values.find((value) => value !== undefined && value !== null && value !== "");
  return found === undefined ? "" : String(found);
}
