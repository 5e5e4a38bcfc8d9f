import { currentLocale, intlLocaleTag } from "../locale/locale";
import { everydayWriter } from "./everydayDate";

const SCHOOL_ZONE = "Europe/Warsaw";

/** The school's calendar day. */
export const warsawToday = (now = new Date()) => warsawNow(now).slice(0, 10);

/** The school's calendar day on which something happened. */
export const warsawDayOf = (stamp: string) => warsawToday(new Date(parseServerTimestamp(stamp)));

/** The school's day and time, as "2026-10-05 08:00". */
export const warsawNow = (now = new Date()) =>
  shownIn(SCHOOL_ZONE, now).toISOString().slice(0, 16).replace("T", " ");

/** The instant at which the school's clocks show a day and time such as "2026-10-05 08:00". */
export function warsawMoment(at: string): Date {
  const [summer, winter] = ["+02:00", "+01:00"].map(
    (zone) => new Date(`${at.replace(" ", "T")}:00${zone}`),
  ) as [Date, Date];
  return warsawNow(summer) === at ? summer : winter;
}

/** The day on the device's own calendar, `days` from now. */
export const localToday = (days = 0, now = new Date()) =>
  addDays(utcToday(shownIn(undefined, now)), days);

/** The day and time on the device's own clock, as a field for them holds it: "2026-10-05T08:00". */
export const localMinute = (moment: number) =>
  shownIn(undefined, new Date(moment)).toISOString().slice(0, 16);

export const utcToday = (now = new Date()) => now.toISOString().slice(0, 10);

/** The day `days` after a year-month-day text; an unreadable one comes back as it is. */
export function addDays(day: string, days: number): string {
  const date = noon(day);
  if (Number.isNaN(date.getTime())) return day;
  date.setUTCDate(date.getUTCDate() + days);
  return utcToday(date);
}

/** How many days the second of two year-month-day texts comes after the first. */
export const daysBetween = (from: string, to: string) =>
  Math.round((noon(to).getTime() - noon(from).getTime()) / 86_400_000);

/** 1 for Monday to 7 for Sunday. */
export const weekday = (day: string) => noon(day).getUTCDay() || 7;

/** The Monday of the day's week. */
export const weekStart = (day: string) => addDays(day, 1 - weekday(day));

export const weekdayShortLabels = ["Pon", "Wt", "Śr", "Czw", "Pt", "Sob", "Nd"] as const;

/** Whether a text is the year-month-day of a day that exists. */
export function isRealCalendarDate(text: string): boolean {
  const date = noon(text);
  const isReadable = /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(date.getTime());
  return isReadable && utcToday(date) === text;
}

/** A server timestamp as the date parser reads it: UTC unless it carries a zone. */
export function parseServerTimestamp(text: string): string {
  const stamp = text.trim().replace(" ", "T");
  return /(z|[+-]\d{2}:?\d{2})$/i.test(stamp) ? stamp : `${stamp}Z`;
}

/** A year-month-day text in the interface language, or "—" when it is none. */
export function formatDay(day: string, options: Intl.DateTimeFormatOptions = {}): string {
  return format(noon(day), { timeZone: "UTC", ...options });
}

/** Dates typed as Poles write them, 11.11.2026, become year-month-day texts; all else stays. */
export const withIsoDays = (text: string): string =>
  text.replace(
    /\b(\d{1,2})\.(\d{1,2})\.(\d{4})\b/g,
    (_, day, month, year) => `${year}-${month.padStart(2, "0")}-${day.padStart(2, "0")}`,
  );

/** "poniedziałek, 4 stycznia" */
export const longDay = (day: string) =>
  formatDay(day, { weekday: "long", day: "numeric", month: "long" });

/** "09.11", or "9 Nov" in English, where the point would be a decimal one. */
export const shortDay = (day: string) =>
  currentLocale() === "en"
    ? formatDay(day, { day: "numeric", month: "short" })
    : `${day.slice(8, 10)}.${day.slice(5, 7)}`;

/** A server timestamp in the interface language and the school's time, or "—" when it is none. */
export function formatMoment(
  stamp: string,
  options: Intl.DateTimeFormatOptions = { dateStyle: "medium", timeStyle: "short" },
): string {
  return format(new Date(parseServerTimestamp(stamp)), { timeZone: SCHOOL_ZONE, ...options });
}

/** A server timestamp where many stand below each other: "18 gru, 12:41". */
export const formatShortTimestamp = (stamp: string) =>
  formatMoment(stamp, { day: "numeric", month: "short", hour: "2-digit", minute: "2-digit" });

// Noon is the same calendar day in every zone that Polish families travel to.
const noon = (day: string) => new Date(`${day}T12:00:00Z`);

function format(date: Date, options: Intl.DateTimeFormatOptions): string {
  return Number.isNaN(date.getTime()) ? "—" : writer(options)(date);
}

/** The moment whose UTC fields have what a zone's calendars and clocks show; no zone is the device's. */
function shownIn(zone: string | undefined, date: Date): Date {
  if (zone === "UTC") return date;
  const minutes = zone ? (isSummerTime(date) ? 120 : 60) : -date.getTimezoneOffset();
  return new Date(date.getTime() + minutes * 60_000);
}

/** Europe's clocks change at 1:00 UTC, on the last Sunday of March and of October. */
function isSummerTime(date: Date): boolean {
  const [start, end] = [3, 10].map((month) => {
    const last = new Date(Date.UTC(date.getUTCFullYear(), month, 0, 1));
    return last.setUTCDate(last.getUTCDate() - last.getUTCDay());
  }) as [number, number];
  return start <= date.getTime() && date.getTime() < end;
}

const writers = new Map<string, (date: Date) => string>();

/** A writer takes far longer to make than to use: none is made early, and none twice. */
function writer(options: Intl.DateTimeFormatOptions): (date: Date) => string {
  const key = currentLocale() + JSON.stringify(options);
  const known = writers.get(key) ?? newWriter(options);
  writers.set(key, known);
  return known;
}

function newWriter(options: Intl.DateTimeFormatOptions): (date: Date) => string {
  const write = everydayWriter(currentLocale(), options);
  if (!write) return new Intl.DateTimeFormat(intlLocaleTag(), options).format;
  return (date) => write(shownIn(options.timeZone, date));
}
