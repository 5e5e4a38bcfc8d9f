import { addDays, warsawDateTime } from "../../../src/core/time/dates";
import type {
  InstructorClub,
  InstructorDashboardData,
  InstructorSession,
} from "../../../src/dashboards/instructor/instructorDashboard";
import { isUnread, notificationsOf, showNotification } from "../../communication/notifications";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { meetingsBetween } from "../../journal/clubs/clubMeetings";
import { currentEnrollments, withStatus } from "../../journal/clubs/clubPupils";
import { type ClubDocument, clubsIn, meetingsIn } from "../../journal/clubs/clubStore";
import { isClubRunning } from "../../journal/clubs/showClub";
import { isWithin, periodEndingOn, wholePercentage } from "../figures";

const DAYS = 14;
const ATTENDANCE_DAYS = 30;
const NOTIFICATIONS = 5;

/** The user's clubs, with their next meetings and past meetings without attendance. */
export const instructorDashboard: ApiModule = (api) => {
  api.get("/dashboard/instructor", (call): InstructorDashboardData => {
    call.allow(["INSTRUCTOR"]);
    const { store, school, user } = call;
    const now = warsawDateTime();
    const today = now.slice(0, 10);
    const own = clubsIn(store)
      .list(school.id)
      .filter(({ data }) => data.teacherId === user.id && data.status === "ACTIVE");
    const sessions = own
      .flatMap((club) => sessionsOf(call, club, addDays(today, -DAYS), addDays(today, DAYS)))
      .sort((one, other) => startOf(one).localeCompare(startOf(other)));
    const isOver = ({ day, end }: InstructorSession) => `${day} ${end}` <= now;
    const lacksAttendance = ({ clubId, day, cancelled, participants }: InstructorSession) =>
      !cancelled && participants > 0 && !recordedDays(call, clubId).has(day);

    return {
      today,
      clubs: own
        .filter(isClubRunning)
        .map((club) => showClub(call, club, today))
        .sort((one, other) => one.weekday - other.weekday || one.start.localeCompare(other.start)),
      sessions: sessions.filter((session) => !isOver(session)),
      toMark: sessions
        .filter((session) => isOver(session) && lacksAttendance(session))
        .reverse()
        .map(({ clubId, day, title }) => ({ clubId, day, title })),
      notifications: notificationsOf(call)
        .filter(isUnread)
        .slice(0, NOTIFICATIONS)
        .map((notice) => {
          const { id, title, body, link } = showNotification(call, notice);
          return { id, title, body, link };
        }),
    };
  });
};

const startOf = ({ day, start }: InstructorSession) => `${day} ${start}`;

function sessionsOf(
  { store, school }: Call,
  club: ClubDocument,
  from: string,
  to: string,
): InstructorSession[] {
  const { title, start, end, room } = club.data;
  const participants = withStatus(currentEnrollments(store, school.id, club), "ENROLLED").length;
  return meetingsBetween(store, school, club, from, to).map(({ day, cancelled }) => ({
    clubId: club.id,
    day,
    start,
    end,
    title,
    ...(room && { room }),
    cancelled,
    participants,
  }));
}

const attendanceOf = ({ store, school }: Call, clubId: string) =>
  meetingsIn(store)
    .list(school.id, clubId)
    .map(({ data }) => ({ day: data.day, entries: Object.values(data.attendance) }));

const recordedDays = (call: Call, clubId: string) =>
  new Set(attendanceOf(call, clubId).flatMap(({ day, entries }) => (entries.length ? [day] : [])));

function showClub(call: Call, club: ClubDocument, today: string): InstructorClub {
  const { title, kind, weekday, start, end, room, capacity } = club.data;
  const enrollments = currentEnrollments(call.store, call.school.id, club);
  const count = (status: "ENROLLED" | "WAITLIST" | "REQUESTED") =>
    withStatus(enrollments, status).length;
  const month = periodEndingOn(today, ATTENDANCE_DAYS);
  const entries = attendanceOf(call, club.id)
    .filter(({ day }) => isWithin(day, month))
    .flatMap(({ entries }) => entries);
  const present = entries.filter(({ status }) => status === "PRESENT" || status === "LATE");
  return {
    id: club.id,
    title,
    kind,
    weekday,
    start,
    end,
    ...(room && { room }),
    enrolled: count("ENROLLED"),
    ...(capacity !== null && { capacity }),
    waitlist: count("WAITLIST"),
    requests: count("REQUESTED"),
    attendanceRate: wholePercentage(present.length, entries.length),
  };
}
