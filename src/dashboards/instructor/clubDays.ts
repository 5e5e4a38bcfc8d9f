import { addDays, formatDay, longDay } from "../../core/time/dates";

const aMonday = "2024-01-01";

/** Returns "wtorek" for 2, and an empty text for an invalid number. */
export const clubWeekdayName = (weekday: number): string =>
  weekday >= 1 && weekday <= 7 ? formatDay(addDays(aMonday, weekday - 1), { weekday: "long" }) : "";

/** Returns "Dzisiaj", or a date such as "wtorek, 8 grudnia". */
export const clubDayLabel = (day: string, today: string): string =>
  day === today ? "Dzisiaj" : longDay(day);
