import { addDays, daysBetween, weekday } from "../../../src/core/time/dates";
import type { PlannerClubMeeting } from "../../../src/journal/planner/plannerWeek";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

/** A club meets every week from its first day on. */
export function clubMeetings(
  { people }: Store,
  { id, data }: StoredRecord<"clubs">,
  from: string,
  to: string,
): PlannerClubMeeting[] {
  const { title, start, end, teacherId, day: first } = data;
  const next = addDays(from, (weekday(first) - weekday(from) + 7) % 7);
  const weeks = Math.floor(daysBetween(next, to) / 7) + 1;
  return Array.from({ length: Math.max(0, weeks) }, (_, week) => addDays(next, week * 7))
    .filter((day) => day >= first)
    .map((day) => ({
      clubId: id,
      day,
      start,
      end,
      title,
      teacher: people.user(teacherId)?.name ?? "",
      room: "",
      cancelled: false,
      reason: "",
    }));
}
