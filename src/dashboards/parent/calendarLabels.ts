import { formatDay } from "../../core/time/dates";

/**
 * Formats the date of a day or timestamp in the user's language, without converting the time zone.
 */
export const calendarDateLabel = (value: string, parts: Intl.DateTimeFormatOptions): string =>
  formatDay(value.slice(0, 10), parts);

/** Returns "3–9 listopada", or "27 lis – 3 gru" across months. */
export function dateRangeLabel(from: string, to: string): string {
  if (!from || !to) return "—";
  if (from.slice(0, 7) === to.slice(0, 7)) {
    return `${Number(from.slice(8, 10))}–${calendarDateLabel(to, { day: "numeric", month: "long" })}`;
  }
  const short = { day: "numeric", month: "short" } as const;
  return `${calendarDateLabel(from, short)} – ${calendarDateLabel(to, short)}`;
}
