import {
  addDays,
  formatMoment,
  parseServerTimestamp,
  warsawDateTime,
  warsawToday,
} from "../../core/time/dates";

/** The time in Poland, as "08:05". */
export const warsawClock = (now: Date) => warsawDateTime(now).slice(11);

/** Minutes since midnight. */
export function clockMinutes(clock: string): number {
  const [hours = 0, minutes = 0] = clock.split(":").map(Number);
  return hours * 60 + minutes;
}

/** Returns "8:05" for "08:05". */
export const hourWithoutZero = (clock: string) => clock.replace(/^0/, "");

/** Returns "Dzisiaj, 08:05" or "5 stycznia", for example; in the short form, "08:05" or "5 sty". */
export function relativeStampLabel(stamp: string, today: string, form?: "short"): string {
  const moment = new Date(parseServerTimestamp(stamp));
  if (Number.isNaN(moment.getTime())) return "—";
  const day = warsawToday(moment);
  const clock = warsawClock(moment);
  if (day === today) return form ? clock : `Dzisiaj, ${clock}`;
  if (day === addDays(today, -1)) return form ? "Wczoraj" : `Wczoraj, ${clock}`;
  return formatMoment(stamp, {
    day: "numeric",
    month: form ?? "long",
    year: day.slice(0, 4) === today.slice(0, 4) ? undefined : "numeric",
  });
}
