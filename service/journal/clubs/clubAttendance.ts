import { z } from "zod";
import { isoDate, optionalText, uuidString } from "../../../src/core/school/fieldRules";
import { warsawToday } from "../../../src/core/time/dates";
import {
  type ClubAttendance,
  type ClubAttendanceSheet,
  type ClubOccurrence,
  clubAttendanceLabels,
} from "../../../src/journal/clubs/club";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { bySurname } from "../../rights";
import { meetingsAround } from "./clubMeetings";
import { noticeOfAbsence, noticesOfMeeting } from "./clubNotices";
import { currentEnrollments, withStatus } from "./clubPupils";
import { type ClubDocument, meetingId, meetingsIn, type StoredMeeting } from "./clubStore";
import { findManagedClub } from "./findClub";

/** Returns the planned meeting of a day with its stored attendance. */
function findMeeting({ store, school }: Call, club: ClubDocument, day: string) {
  const planned = meetingsAround(store, school, club, warsawToday()).find((one) => one.day === day);
  if (!planned) throw Refusal.notFound("W tym dniu nie ma spotkania tych zajęć.");
  const stored = meetingsIn(store).find(school.id, meetingId(club.id, day));
  return { planned, attendance: stored?.data.attendance ?? {} };
}

function saveMeeting(call: Call, club: ClubDocument, data: StoredMeeting): void {
  const { store, school } = call;
  const id = meetingId(club.id, data.day);
  const earlier = meetingsIn(store).find(school.id, id);
  if (earlier) meetingsIn(store).update(school.id, earlier, data);
  else meetingsIn(store).add(school.id, club.id, data, id);
  call.reloadScreens();
}

/** Attendance can be entered from the day of the meeting on. */
const isRecordable = ({ data }: ClubDocument, { day, cancelled }: ClubOccurrence) =>
  !cancelled && day <= warsawToday() && data.status !== "ARCHIVED";

export function readAttendanceSheet(call: Call<"id">): ClubAttendanceSheet {
  const { store } = call;
  const club = findManagedClub(call);
  const { planned, attendance } = findMeeting(call, club, call.query("day"));
  const pupilIds = pupilsAt(call, club, attendance);
  const entries = pupilIds
    .map((studentId) => ({
      studentId,
      name: store.people.nameOf(studentId),
      ...(attendance[studentId] ?? { minutes: 0, note: "", version: 0 }),
    }))
    .sort(bySurname);
  return { canEdit: isRecordable(club, planned), entries };
}

/** The current members, and former ones who have an entry for this meeting. */
function pupilsAt(
  { store, school }: Call,
  club: ClubDocument,
  attendance: StoredMeeting["attendance"],
): string[] {
  const members = withStatus(currentEnrollments(store, school.id, club), "ENROLLED");
  return [...new Set([...members.map(({ data }) => data.studentId), ...Object.keys(attendance)])];
}

const sheetInput = z.strictObject({
  day: isoDate,
  entries: z
    .array(
      z.strictObject({
        studentId: uuidString,
        version: z.number().int(),
        status: z.enum(Object.keys(clubAttendanceLabels) as [ClubAttendance]),
        minutes: z.number().int().min(0).max(180),
        note: optionalText(300),
      }),
    )
    .min(1)
    .max(2000),
});

/** Saves all entries, or none if one fails. */
export function saveAttendanceSheet(call: Call<"id">): void {
  const { store } = call;
  const club = findManagedClub(call);
  const { day, entries } = call.read(sheetInput);
  const { planned, attendance } = findMeeting(call, club, day);
  if (!isRecordable(club, planned)) {
    throw new Refusal(409, "Ten termin nie jest dostępny do zapisu obecności.", "MEETING_CLOSED");
  }
  const pupilIds = pupilsAt(call, club, attendance);
  const changed = { ...attendance };
  for (const { studentId, version, ...entry } of entries) {
    if (!pupilIds.includes(studentId)) {
      throw new Refusal(400, "Lista nie zgadza się z uczestnikami zajęć.", "INVALID_DATA");
    }
    const minutes = entry.status === "LATE" ? entry.minutes : 0;
    const before = attendance[studentId];
    const isSame =
      before?.status === entry.status && before.minutes === minutes && before.note === entry.note;
    // Already stored, so this isn't a conflict: the client may repeat a list after a lost response.
    if (isSame) continue;
    if (version !== (before?.version ?? 0)) throw changedMeanwhile();
    changed[studentId] = { ...entry, minutes, version: version + 1 };
    if (entry.status === "ABSENT" && before?.status !== "ABSENT") {
      notifyAll(call, [noticeOfAbsence(store, club, studentId, day)]);
    }
  }
  saveMeeting(call, club, { ...planned, attendance: changed });
}

const changedMeanwhile = () =>
  new Refusal(
    409,
    "Ktoś zapisał w tym czasie inną obecność. Sprawdź listę i zapisz ją ponownie.",
    "CONFLICT",
  );

const meetingInput = z
  .strictObject({
    day: isoDate,
    action: z.enum(["CANCEL", "RESTORE"]),
    reason: optionalText(300),
  })
  .refine(({ action, reason }) => action === "RESTORE" || reason.length >= 3, {
    path: ["reason"],
    error: "Podaj powód odwołania.",
  });

/** Cancels one meeting, or takes the cancellation back. */
export function changeMeeting(call: Call<"id">): void {
  const { store, school } = call;
  const club = findManagedClub(call);
  const { day, action, reason } = call.read(meetingInput);
  const { planned, attendance } = findMeeting(call, club, day);
  const cancelled = action === "CANCEL";
  // Already saved: the response to the first try may have been lost. Don't notify the members
  // twice.
  if (cancelled === planned.cancelled) return;
  if (day < warsawToday() || club.data.status !== "ACTIVE") {
    throw new Refusal(409, "Tego terminu nie można już zmienić.", "MEETING_CLOSED");
  }
  const meeting = { day, cancelled, reason: cancelled ? reason : "", attendance };
  saveMeeting(call, club, meeting);
  notifyAll(call, noticesOfMeeting(store, school.id, club, meeting));
}
