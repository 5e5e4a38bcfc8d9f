import { addDays, warsawDateTime, weekday } from "../../../src/core/time/dates";
import { isDayOff, schoolVoivodeship } from "../../../src/journal/calendar/schoolCalendar";
import type { ClubOccurrence } from "../../../src/journal/clubs/club";
import type { Store } from "../../store/openStore";
import type { School } from "../../store/users";
import { type ClubDocument, meetingsIn } from "./clubStore";

const DAYS_BACK = 35;
const DAYS_AHEAD = 70;
/** No caller needs more than a year of meetings, but a club may last until the year 9999. */
const MAX_WEEKS = 53;

/** Returns the club's weekly meetings between two days. There are none on days off. */
export function meetingsBetween(
  store: Store,
  school: School,
  { id, data }: ClubDocument,
  from: string,
  to: string,
): ClubOccurrence[] {
  const voivodeship = schoolVoivodeship(school.settings);
  const first = from > data.dateFrom ? from : data.dateFrom;
  const last = to < data.dateTo ? to : data.dateTo;
  const stored = new Map(
    meetingsIn(store)
      .list(school.id, id)
      .map((one) => [one.data.day, one.data]),
  );
  // Keep past meetings with attendance, even if the club has moved to another weekday since.
  const days = new Set(
    [...stored.values()]
      .filter(({ day, attendance }) => from <= day && day <= to && Object.keys(attendance).length)
      .map(({ day }) => day),
  );
  const firstMeeting = addDays(first, (data.weekday - weekday(first) + 7) % 7);
  for (let week = 0; week < MAX_WEEKS; week++) {
    const day = addDays(firstMeeting, week * 7);
    // The day after 9999-12-31 is "+010000-01-01", which sorts before all others.
    if (day < first || day > last) break;
    if (!isDayOff(day, voivodeship)) days.add(day);
  }
  return [...days].sort().map((day) => {
    const { cancelled = false, reason = "" } = stored.get(day) ?? {};
    return { day, cancelled, reason };
  });
}

/** The meetings that the club's screen shows: from five weeks ago to ten weeks ahead. */
export function meetingsAround(store: Store, school: School, club: ClubDocument, today: string) {
  return meetingsBetween(
    store,
    school,
    club,
    addDays(today, -DAYS_BACK),
    addDays(today, DAYS_AHEAD),
  );
}

/** The day of the next meeting. Today counts until the meeting ends. Empty if there is none. */
export function nextMeeting(store: Store, school: School, club: ClubDocument): string {
  const [today = "", time = ""] = warsawDateTime().split(" ");
  if (club.data.status !== "ACTIVE") return "";
  return (
    meetingsBetween(store, school, club, today, club.data.dateTo).find(
      ({ day, cancelled }) => !cancelled && (day > today || time < club.data.end),
    )?.day ?? ""
  );
}
