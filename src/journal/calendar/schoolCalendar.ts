import type { IconName } from "../../core/kit/iconRegistry";
import type { SchoolSettings } from "../../core/school/bootstrap";
import { formatDay, weekday } from "../../core/time/dates";
import {
  type CalendarEntryKind,
  type NationalCalendarEntry,
  nationalSchoolCalendar,
} from "./nationalSchoolCalendar";
import { type Voivodeship, voivodeships } from "./voivodeships";

// untranslated: names of icons
export const calendarKindIcons: Record<CalendarEntryKind, IconName> = {
  "rok-szkolny": "School",
  przerwa: "CalendarX",
  ferie: "CalendarRange",
  swieto: "Star",
  egzamin: "ClipboardCheck",
  wydarzenie: "Sparkles",
};

/** The school's voivodeship; undefined if the calendar does not know the name. */
export function schoolVoivodeship({
  voivodeship,
}: Pick<SchoolSettings, "voivodeship">): Voivodeship | undefined {
  const name = String(voivodeship ?? "").toLowerCase();
  return voivodeships.find((known) => known === name);
}

/** If the school's voivodeship is unknown, every winter break applies. */
const appliesTo = (entry: NationalCalendarEntry, voivodeship: Voivodeship | undefined) =>
  !entry.voivodeships || !voivodeship || entry.voivodeships.includes(voivodeship);

export const entriesOnDay = (
  day: string,
  voivodeship: Voivodeship | undefined,
): NationalCalendarEntry[] =>
  nationalSchoolCalendar.filter(
    (entry) => entry.start <= day && day <= entry.end && appliesTo(entry, voivodeship),
  );

/**
 * Whether a day from Monday to Friday has no classes. Winter breaks count only if the school's
 * voivodeship is known.
 */
export const isDayOff = (day: string, voivodeship: Voivodeship | undefined): boolean =>
  weekday(day) <= 5 &&
  entriesOnDay(day, voivodeship).some(
    ({ dayOff, voivodeships }) => dayOff && (!voivodeships || voivodeship !== undefined),
  );

/** The next entries, including those that last today. */
export const upcomingEntries = (
  voivodeship: Voivodeship | undefined,
  today: string,
): NationalCalendarEntry[] =>
  nationalSchoolCalendar
    .filter((entry) => entry.end >= today && appliesTo(entry, voivodeship))
    .slice(0, 5);

/** The school's winter break, or all three if its voivodeship is unknown. */
export const winterBreaks = (voivodeship: Voivodeship | undefined): NationalCalendarEntry[] =>
  nationalSchoolCalendar.filter((entry) => entry.kind === "ferie" && appliesTo(entry, voivodeship));

export const nationwideEntries = nationalSchoolCalendar.filter((entry) => !entry.voivodeships);

const formatCalendarDate = (
  day: string,
  options: Intl.DateTimeFormatOptions = { day: "numeric", month: "long" },
) => formatDay(day, options);

export function calendarEntryDates({ start, end }: NationalCalendarEntry): string {
  const withYear = { day: "numeric", month: "long", year: "numeric" } as const;
  return start === end
    ? formatCalendarDate(start, { weekday: "short", ...withYear })
    : `${formatCalendarDate(start)} – ${formatCalendarDate(end, withYear)}`;
}

export const winterBreakPeriodLabel = ({ title }: NationalCalendarEntry) =>
  title.replace(/^Ferie zimowe — /, "");

/**
 * The text of an entry's chip. If the school's voivodeship is unknown, a winter break's chip says
 * how many voivodeships have it.
 */
export function dayChipText(
  entry: NationalCalendarEntry,
  voivodeship: Voivodeship | undefined,
): string {
  if (!entry.voivodeships || voivodeship) return entry.title;
  return `Ferie · ${winterBreakPeriodLabel(entry)} (${entry.voivodeships.length} woj.)`;
}
