import { currentLocale, intlLocaleTag } from "../locale/locale";
import { fastFormatter } from "./fastFormatter";

const SCHOOL_ZONE = "Europe/Warsaw";

/** Today's date in Warsaw. */
export const warsawToday = (now = new Date()) => warsawDateTime(now).slice(0, 10);

/** The date in Warsaw of a server timestamp. */
export const warsawDayOf = (stamp: string) => warsawToday(new Date(parseServerTimestamp(stamp)));

/** Date and time in Warsaw, by default the current ones, as "2026-10-05 08:00". */
export const warsawDateTime = (moment = new Date()) =>
  inZone(SCHOOL_ZONE, moment).toISOString().slice(0, 16).replace("T", " ");

/** Converts a date and time in Warsaw, such as "2026-10-05 08:00", to a moment. */
export function warsawMoment(at: string): Date {
  const [summer, winter] = ["+02:00", "+01:00"].map(
    (zone) => new Date(`${at.replace(" ", "T")}:00${zone}`),
  ) as [Date, Date];
  return warsawDateTime(summer) === at ? summer : winter;
}

/** The device's date, `days` from now. */
export const localToday = (days = 0, now = new Date()) =>
  addDays(utcToday(inZone(undefined, now)), days);

/** The device's date and time for a `datetime-local` field: "2026-10-05T08:00". */
export const localDateTime = (moment: number) =>
  inZone(undefined, new Date(moment)).toISOString().slice(0, 16);

export const utcToday = (now = new Date()) => now.toISOString().slice(0, 10);

/** The date `days` after `day`; an invalid date comes back unchanged. */
export function addDays(day: string, days: number): string {
  const date = noon(day);
  if (Number.isNaN(date.getTime())) return day;
  date.setUTCDate(date.getUTCDate() + days);
  return utcToday(date);
}

/** The number of days from one date to another. */
export const daysBetween = (from: string, to: string) =>
  Math.round((noon(to).getTime() - noon(from).getTime()) / 86_400_000);

/** 1 for Monday to 7 for Sunday. */
export const weekday = (day: string) => noon(day).getUTCDay() || 7;

/** The Monday of the day's week. */
export const weekStart = (day: string) => addDays(day, 1 - weekday(day));

/** Returns "2026/2027" for a day from September 2026 to August 2027. */
export function schoolYearOf(day: string): string {
  const [year = 0, month = 0] = day.split("-").map(Number);
  const start = month >= 9 ? year : year - 1;
  return `${start}/${start + 1}`;
}

/** The first day of the day's school year. */
export const schoolYearStart = (day: string) => `${schoolYearOf(day).slice(0, 4)}-09-01`;

export const weekdayShortLabels = ["Pon", "Wt", "Śr", "Czw", "Pt", "Sob", "Nd"] as const;

/** Whether a text such as "2026-02-30" names an existing day. */
export function isRealCalendarDate(text: string): boolean {
  const date = noon(text);
  const isReadable = /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(date.getTime());
  return isReadable && utcToday(date) === text;
}

/** A server timestamp in a form that `Date` can parse: UTC, unless it has a time zone. */
export function parseServerTimestamp(text: string): string {
  const stamp = text.trim().replace(" ", "T");
  return /(z|[+-]\d{2}:?\d{2})$/i.test(stamp) ? stamp : `${stamp}Z`;
}

/** A date in the current language, or "—" if it is invalid. */
export function formatDay(day: string, options: Intl.DateTimeFormatOptions = {}): string {
  return format(noon(day), { timeZone: "UTC", ...options });
}

/** Converts Polish dates in a text, such as 11.11.2026, to 2026-11-11. */
export const withIsoDays = (text: string): string =>
  text.replace(
    /\b(\d{1,2})\.(\d{1,2})\.(\d{4})\b/g,
    (_, day, month, year) => `${year}-${month.padStart(2, "0")}-${day.padStart(2, "0")}`,
  );

/** "poniedziałek, 4 stycznia" */
export const longDay = (day: string) =>
  formatDay(day, { weekday: "long", day: "numeric", month: "long" });

/** "09.11", or "9 Nov" in English, where "09.11" would look like a decimal number. */
export const shortDay = (day: string) =>
  currentLocale() === "en"
    ? formatDay(day, { day: "numeric", month: "short" })
    : `${day.slice(8, 10)}.${day.slice(5, 7)}`;

/** A server timestamp in Warsaw time and the current language, or "—" if it is invalid. */
export function formatMoment(
  stamp: string,
  options: Intl.DateTimeFormatOptions = { dateStyle: "medium", timeStyle: "short" },
): string {
  return format(new Date(parseServerTimestamp(stamp)), { timeZone: SCHOOL_ZONE, ...options });
}

/** The short form for lists: "18 gru, 12:41". */
export const formatShortTimestamp = (stamp: string) =>
  formatMoment(stamp, { day: "numeric", month: "short", hour: "2-digit", minute: "2-digit" });

// Only the UTC fields of this date are used, so the device's time zone doesn't matter.
const noon = (day: string) => new Date(`${day}T12:00:00Z`);

function format(date: Date, options: Intl.DateTimeFormatOptions): string {
  return Number.isNaN(date.getTime()) ? "—" : formatterFor(options)(date);
}

/**
 * A date whose UTC fields have the local date and time of the zone: UTC, Warsaw, or the device's
 * zone if undefined.
 */
function inZone(zone: string | undefined, date: Date): Date {
  if (zone === "UTC") return date;
  const minutes = zone ? (isSummerTime(date) ? 120 : 60) : -date.getTimezoneOffset();
  return new Date(date.getTime() + minutes * 60_000);
}

/** Europe's clocks change at 1:00 UTC on the last Sunday of March and October. */
function isSummerTime(date: Date): boolean {
  const [start, end] = [3, 10].map((month) => {
    const last = new Date(Date.UTC(date.getUTCFullYear(), month, 0, 1));
    return last.setUTCDate(last.getUTCDate() - last.getUTCDay());
  }) as [number, number];
  return start <= date.getTime() && date.getTime() < end;
}

const formatters = new Map<string, (date: Date) => string>();

/** Creating a formatter is slow, so each is created on first use and then kept. */
function formatterFor(options: Intl.DateTimeFormatOptions): (date: Date) => string {
  const key = currentLocale() + JSON.stringify(options);
  const known = formatters.get(key) ?? newFormatter(options);
  formatters.set(key, known);
  return known;
}

function newFormatter(options: Intl.DateTimeFormatOptions): (date: Date) => string {
  const write = fastFormatter(currentLocale(), options);
  if (!write) return new Intl.DateTimeFormat(intlLocaleTag(), options).format;
  return (date) => write(inZone(options.timeZone, date));
}
