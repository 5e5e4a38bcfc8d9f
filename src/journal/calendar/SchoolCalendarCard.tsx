import { useId } from "react";
import { Icon } from "../../core/kit/Icon";
import { useToday } from "../../core/time/useToday";
import {
  calendarNotes,
  calendarSchoolYear,
  type NationalCalendarEntry,
} from "./nationalSchoolCalendar";
import {
  calendarEntryDates,
  calendarKindIcons,
  nationwideEntries,
  upcomingEntries,
  winterBreakPeriodLabel,
  winterBreaks,
} from "./schoolCalendar";
import type { Voivodeship } from "./voivodeships";
import "./SchoolCalendarCard.css";

interface SchoolCalendarCardProps {
  /** The school's voivodeship, if known. */
  voivodeship: Voivodeship | undefined;
}

/**
 * The national calendar of the school year: the next dates, the winter breaks, and the full list.
 */
export function SchoolCalendarCard({ voivodeship }: SchoolCalendarCardProps) {
  const headingId = useId();
  const upcoming = upcomingEntries(voivodeship, useToday());
  return (
    <section className="card school-calendar" aria-labelledby={headingId}>
      <header>
        <span className="calendar-tile">
          <Icon name="CalendarDays" />
        </span>
        <div>
          <p className="eyebrow">{`ROK SZKOLNY ${calendarSchoolYear.id.replace("-", "/")}`}</p>
          <h2 id={headingId}>Kalendarz roku szkolnego</h2>
        </div>
      </header>
      <p className="school-calendar-text">
        Święta, przerwy, ferie i egzaminy z kalendarza krajowego są zaznaczone w planie tygodnia.
        Dni wolne ustalane przez dyrektora szkoły dodaje szkoła w kalendarzu wydarzeń.
      </p>
      {upcoming.length > 0 && (
        <section className="school-calendar-next">
          <h3>Najbliższe terminy</h3>
          <CalendarRows entries={upcoming} />
        </section>
      )}
      <details>
        <summary>
          {voivodeship
            ? `Ferie zimowe 2027 — województwo ${voivodeship}`
            : "Ferie zimowe 2027 według województw"}
        </summary>
        <ul className="calendar-rows">
          {winterBreaks(voivodeship).map((entry) => (
            <li key={entry.id}>
              <Icon name="CalendarRange" size={18} />
              <div>
                <b>
                  <span>{winterBreakPeriodLabel(entry)}</span>
                  {`: ${calendarEntryDates(entry)}`}
                </b>
                <small translate="no">{entry.voivodeships?.join(", ")}</small>
              </div>
            </li>
          ))}
        </ul>
      </details>
      <details>
        <summary>{`Cały kalendarz krajowy (${nationwideEntries.length} terminów)`}</summary>
        <CalendarRows entries={nationwideEntries} />
      </details>
      <ul className="school-calendar-notes">
        {calendarNotes.map((note) => (
          <li key={note}>{note}</li>
        ))}
      </ul>
    </section>
  );
}

function CalendarRows({ entries }: { entries: readonly NationalCalendarEntry[] }) {
  return (
    <ul className="calendar-rows">
      {entries.map((entry) => (
        <li key={entry.id}>
          <span className={entry.dayOff ? "calendar-tile off" : "calendar-tile"}>
            <Icon name={calendarKindIcons[entry.kind]} size={18} />
          </span>
          <div>
            <b>{entry.title}</b>
            <small>{[calendarEntryDates(entry), entry.note].filter(Boolean).join(" · ")}</small>
          </div>
          {entry.dayOff && <span className="badge">wolne</span>}
        </li>
      ))}
    </ul>
  );
}
