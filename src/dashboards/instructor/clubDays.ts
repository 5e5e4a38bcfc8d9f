import { addDays, formatDay, longDay } from "../../core/time/dates";

const aMonday = "2024-01-01";

/** "wtorek" for 2; nothing for what is no day of the week. */
export const clubWeekdayName = (weekday: number): string =>
  weekday >= 1 && weekday <= 7 ? formatDay(addDays(aMonday, weekday - 1), { weekday: "long" }) : "";

/** "Dzisiaj", or "wtorek, 8 grudnia". */
export const clubDayLabel = (day: string, today: string): string =>
  day === today ? "Dzisiaj" : longDay(day);
