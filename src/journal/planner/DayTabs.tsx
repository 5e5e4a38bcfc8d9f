import { shortDay, weekdayShortLabels } from "../../core/time/dates";
import { isDayOff } from "../calendar/schoolCalendar";
import type { Voivodeship } from "../calendar/voivodeships";
import { type PlannerWeek, plannerDay } from "./plannerWeek";

interface DayTabsProps {
  days: readonly string[];
  today: string;
  week: PlannerWeek | undefined;
  v: Voivodeship | undefined;
  value: string;
  onValue: (day: string) => void;
}

/** The days of a week to choose from, where only one of them shows. */
export function DayTabs({ days, today, week, v, value, onValue }: DayTabsProps) {
  const hasChange = (day: string) =>
    week && plannerDay(week, day).lessons.some(({ changed }) => changed);
  const marks = (day: string) =>
    [day === today && "today", isDayOff(day, v) && "off", hasChange(day) && "changed"]
      .filter(Boolean)
      .join(" ");
  return (
    <fieldset className="day-tabs" aria-label="Dni tygodnia">
      {days.map((day, index) => (
        <button
          key={day}
          type="button"
          className={marks(day)}
          aria-pressed={day === value}
          onClick={() => onValue(day)}
        >
          <span>{weekdayShortLabels[index]}</span>
          <small>{day === today ? "Dziś" : shortDay(day)}</small>
        </button>
      ))}
    </fieldset>
  );
}
