import { Icon } from "../../core/kit/Icon";
import { calendarKindIcons, dayChipText, entriesOnDay } from "./schoolCalendar";
import type { Voivodeship } from "./voivodeships";
import "./SchoolCalendarDayChips.css";

interface SchoolCalendarDayChipsProps {
  day: string;
  /** The school's voivodeship, if known. */
  voivodeship: Voivodeship | undefined;
}

/** The national calendar's entries for one day. */
export function SchoolCalendarDayChips({ day, voivodeship }: SchoolCalendarDayChipsProps) {
  const entries = entriesOnDay(day, voivodeship);
  if (!entries.length) return null;
  return (
    <ul className="day-chips" aria-label="Kalendarz roku szkolnego">
      {entries.map((entry) => (
        <li
          key={entry.id}
          className={entry.dayOff ? "off" : undefined}
          title={entry.note ?? entry.title}
        >
          <Icon name={calendarKindIcons[entry.kind]} size={14} />
          <b>{dayChipText(entry, voivodeship)}</b>
        </li>
      ))}
    </ul>
  );
}
