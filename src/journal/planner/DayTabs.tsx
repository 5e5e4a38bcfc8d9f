import { shortDay, weekdayShortLabels } from "../../core/time/dates";
import { isDayOff } from "../calendar/schoolCalendar";
import type { Voivodeship } from "../calendar/voivodeships";
import { hasTest, type PlannerWeek, plannerDay } from "./plannerWeek";

interface DayTabsProps {
  days: readonly string[];
  today: string;
  week: PlannerWeek | undefined;
  voivodeship: Voivodeship | undefined;
  value: string;
  onValue: (day: string) => void;
}

/** Selects a day of the week on screens with room for only one. */
export function DayTabs({ days, today, week, voivodeship, value, onValue }: DayTabsProps) {
  return (
    <fieldset className="day-tabs" aria-label="Dni tygodnia">
      {days.map((day, index) => {
        const plan = week && plannerDay(week, day);
        const classNames = [
          day === today && "today",
          isDayOff(day, voivodeship) && "off",
          plan?.lessons.some(({ changed }) => changed) && "changed",
          plan && hasTest(plan) && "test",
        ];
        return (
          <button
            key={day}
            type="button"
            className={classNames.filter(Boolean).join(" ")}
            aria-pressed={day === value}
            onClick={() => onValue(day)}
          >
            <span>{weekdayShortLabels[index]}</span>
            <small>{day === today ? "Dziś" : shortDay(day)}</small>
            {classNames.includes("test") && <span className="visually-hidden">Sprawdzian</span>}
          </button>
        );
      })}
    </fieldset>
  );
}
