import { addDays, weekday } from "../../../src/core/time/dates";
import { isDayOff, schoolVoivodeship } from "../../../src/journal/calendar/schoolCalendar";
import type { PlannerClubMeeting } from "../../../src/journal/planner/plannerWeek";
import type { Call } from "../../http/call";
import type { StoredRecord } from "../../store/records";

/** A club meets every week from its first day on, but for days off. */
export function clubMeetings(
  { store, school }: Call,
  { id, data }: StoredRecord<"clubs">,
  from: string,
  to: string,
): PlannerClubMeeting[] {
  const { title, start, end, teacherId, day: first } = data;
  const v = schoolVoivodeship(school.settings);
  const teacher = store.people.user(teacherId)?.name ?? "";
  const meetings: PlannerClubMeeting[] = [];
  const next = addDays(from, (weekday(first) - weekday(from) + 7) % 7);
  for (let day = next; day <= to; day = addDays(day, 7)) {
    if (day < first || isDayOff(day, v)) continue;
    const place = { room: "", cancelled: false, reason: "" };
    meetings.push({ clubId: id, day, start, end, title, teacher, ...place });
  }
  return meetings;
}
