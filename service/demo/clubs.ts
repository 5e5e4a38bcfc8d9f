/*
 * Fills the demo school with clubs, working through one club text at a time. The club is stored
 * first because enrollments and meetings carry its id as owner. Its members come next, since the
 * attendance of past meetings is made for exactly those pupils, and the meetings come last. Random
 * choices are seeded with ids and days, so the same input leads to the same clubs.
 */
import type { ClubAttendance, EnrollmentState } from "../../src/journal/clubs/club";
import { noticeOfRequest, noticesOfEnrollment } from "../journal/clubs/clubNotices";
import {
  type ClubDocument,
  clubsIn,
  type EnrollmentDocument,
  enrollmentsIn,
  meetingId,
  meetingsIn,
  type StoredAttendance,
  type StoredMeeting,
} from "../journal/clubs/clubStore";
import type { Store } from "../store/openStore";
import { addDemoNotice } from "./addDemoNotice";
import { createDemoContext, type DemoContext, timestampOf } from "./demoContext";
import { type DemoPupil, demoFamilies, pupilsOf } from "./families";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { isSchoolDay } from "./schoolDays";
import { demoId, SeededRandom } from "./seeded";
import { classNames } from "./staff";
import { clubTexts, type DemoClub, presenceNotes } from "./texts/clubs";

/** Adds clubs in the middle of their year, with members, a waiting list and requests to join. */
export function addClubs(store: Store, now: string): void {
  const demo = createDemoContext(now);
  for (const text of clubTexts) {
    const club = addClub(store, demo, text);
    const members = addPupils(store, demo, text, club);
    addMeetings(store, demo, text, club, members);
  }
}

/** The first and last week, relative to the current one. */
const wholeYear = [-14, 24] as const;

/**
 * Weekdays count from 1 here, while day() takes an offset from 0. Weekday 3 of week -1 gives -7 +
 * 3 - 1 = -5.
 */
const meetingDay = ({ day }: DemoContext, { weekday }: DemoClub, week: number) =>
  day(week * 7 + weekday - 1);

function addClub(store: Store, demo: DemoContext, text: DemoClub): ClubDocument {
  const { title, kind, description, room, weekday, start, end, leader, places, fee } = text;
  // A club without listed classes is stored with an empty class list, whereas addPupils then draws
  // its pupils from all of classNames.
  const { classes = [], cancelled = "", weeks = wholeYear } = text;
  // Both ends fall on the club's own weekday, so they are the days of its first and last planned
  // meeting before school holidays are considered.
  const [dateFrom, dateTo] = [meetingDay(demo, text, weeks[0]), meetingDay(demo, text, weeks[1])];
  return clubsIn(store).addDemo(demoSchoolId, {
    id: demoId(`club:${title}`),
    ownerId: staffIdOf("vice_director"),
    createdAt: timestampOf(`${demo.day(weeks[0] * 7 - 10)} 12:00`),
    data: {
      title,
      kind,
      description,
      teacherId: staffIdOf(leader),
      room,
      weekday,
      start,
      end,
      dateFrom,
      dateTo,
      classIds: classes.map(classIdOf),
      grades: [],
      capacity: places ?? null,
      feeAmount: fee?.amount ?? null,
      feeNote: fee?.note ?? "",
      enrollmentOpen: true,
      status: cancelled ? "CANCELLED" : "ACTIVE",
      statusReason: cancelled,
    },
  });
}

/** Adds the pupils of a club, and returns its members. */
function addPupils(
  store: Store,
  demo: DemoContext,
  text: DemoClub,
  club: ClubDocument,
): DemoPupil[] {
  const { classes = classNames, weeks = wholeYear, memberCount } = text;
  const { namedMembers = [], waitingList = [], joinRequests = [] } = text;
  const all = classes.flatMap(pupilsOf);
  // Searches only the classes of this club, so a name from another class silently yields nobody.
  const find = (name: string) => all.filter((pupil) => pupil.name === name);
  // Add the children of the family with the demo accounts only where the texts name them.
  const excluded = [
    ...waitingList,
    ...joinRequests,
    ...(demoFamilies[0]?.children ?? []).map(({ name }) => name),
  ];
  // Choose the other members at random.
  const chances = new Map(all.map(({ id }) => [id, new SeededRandom(`${club.id}:${id}`).next()]));
  // Named members are removed here because they are put in front below; otherwise they could be
  // enrolled twice. Each pupil's chance depends on the club and pupil ids, not on the position in
  // the list.
  const others = all
    .filter(({ name }) => !excluded.includes(name) && !namedMembers.includes(name))
    .sort((one, other) => (chances.get(one.id) ?? 0) - (chances.get(other.id) ?? 0));
  // Named members come first, so the cut at memberCount drops randomly chosen pupils before them.
  const members = [...namedMembers.flatMap(find), ...others].slice(0, memberCount);

  const add = (pupil: DemoPupil, status: EnrollmentState, at: string) => {
    const since = timestampOf(at);
    return enrollmentsIn(store).addDemo(demoSchoolId, {
      id: demoId(`enrollment:${club.id}:${pupil.id}`),
      ownerId: club.id,
      createdAt: since,
      data: { studentId: pupil.id, status, since, ended: false },
    });
  };
  // Members join a week after the club was created and before its first week: for week -14 the
  // offsets are -108 for the club and -101 for the members.
  for (const pupil of members) add(pupil, "ENROLLED", `${demo.day(weeks[0] * 7 - 3)} 17:00`);
  // Later places on the waiting list get later days, offset -9 for the first pupil and -8 for the
  // second, so the times agree with the order of the queue.
  for (const [index, pupil] of waitingList.flatMap(find).entries()) {
    const entry = add(pupil, "WAITLIST", `${demo.day(index - 9)} 18:20`);
    for (const notice of noticesOfEnrollment(store, club, entry, "WAITLIST")) {
      addDemoNotice(store, notice, { ...noticeDetails(entry), isRead: true });
    }
  }
  for (const pupil of joinRequests.flatMap(find)) {
    const entry = add(pupil, "REQUESTED", `${demo.day(-1)} 17:40`);
    addDemoNotice(store, noticeOfRequest(store, club, entry), {
      ...noticeDetails(entry),
      isRead: false,
    });
  }
  // Pupils who are waiting or have only asked to join are not returned, which keeps them out of
  // the attendance.
  return members;
}

/**
 * Gives the notice the same time as the enrollment that it is about.
 */
const noticeDetails = ({ id, createdAt }: EnrollmentDocument) => ({ about: id, createdAt });

function addMeetings(
  store: Store,
  demo: DemoContext,
  text: DemoClub,
  club: ClubDocument,
  members: readonly DemoPupil[],
): void {
  const { leader, end, weeks = wholeYear, cancelledMeeting } = text;
  // The id is made from the club and the day, so a club has one meeting id per day.
  const add = (meeting: StoredMeeting, at: string) =>
    meetingsIn(store).addDemo(demoSchoolId, {
      id: meetingId(club.id, meeting.day),
      ownerId: club.id,
      createdAt: timestampOf(at),
      data: meeting,
    });
  const held: string[] = [];
  for (let week = weeks[0]; week <= weeks[1]; week++) {
    const day = meetingDay(demo, text, week);
    // Today's meeting does not count as held, whatever the hour, and days without school are
    // skipped.
    if (day < demo.today && isSchoolDay(day)) held.push(day);
  }
  // The club instructor still has to enter the attendance of the last meeting.
  if (leader === "instructor") held.pop();
  for (const day of held) {
    const attendance = Object.fromEntries(members.map(({ id }) => [id, presenceOf(club, day, id)]));
    add({ day, cancelled: false, reason: "", attendance }, `${day} ${end}`);
  }
  // A cancelled meeting is written separately, without attendance, and its week may also lie
  // ahead, since the filter for held meetings does not apply here.
  if (cancelledMeeting) {
    const day = meetingDay(demo, text, cancelledMeeting.week);
    const meeting = { day, cancelled: true, reason: cancelledMeeting.reason, attendance: {} };
    add(meeting, `${demo.day(-3)} 13:10`);
  }
}

function presenceOf({ id }: ClubDocument, day: string, pupilId: string): StoredAttendance {
  // The draws must keep their order: status first, then the note, then the minutes. An extra draw
  // in between would change the generated attendance.
  const random = new SeededRandom(`${id}:${day}:${pupilId}`);
  const status = statusFor(random.next());
  const note = status === "PRESENT" ? "" : random.pick(presenceNotes[status]);
  return {
    status,
    minutes: status === "LATE" ? 5 + 5 * random.integerBelow(3) : 0,
    note,
    version: 1,
  };
}

/** Turns a random number from 0 to 1 into a status. Most pupils are present. */
function statusFor(random: number): ClubAttendance {
  // Of the range, 86% is present, 5% late, 5% absent and 4% excused. Each limit belongs to the
  // next status, so 0.86 is already late, while 0.93 is absent.
  if (random < 0.86) return "PRESENT";
  if (random < 0.91) return "LATE";
  return random < 0.96 ? "ABSENT" : "EXCUSED";
}
