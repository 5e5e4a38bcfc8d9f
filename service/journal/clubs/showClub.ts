import { isFamily, leadershipRoles } from "../../../src/core/school/roles";
import { warsawToday } from "../../../src/core/time/dates";
import type {
  Club,
  ClubDetails,
  ClubOwnPupil,
  ClubParticipant,
} from "../../../src/journal/clubs/club";
import type { Call } from "../../http/call";
import { bySurname, type VisiblePeople, visibleTo } from "../../rights";
import { meetingsAround, nextMeeting } from "./clubMeetings";
import { classesFor, classNamesIn, currentEnrollments, freePlaces, withStatus } from "./clubPupils";
import { type ClubDocument, type EnrollmentDocument, enrollmentsIn, meetingsIn } from "./clubStore";

export const isOver = ({ data }: ClubDocument) => data.dateTo < warsawToday();

/** Whether the club is active and has not ended. */
export const isClubRunning = (club: ClubDocument) => club.data.status === "ACTIVE" && !isOver(club);

export const canManage = ({ user }: Call, { data }: ClubDocument) =>
  leadershipRoles.includes(user.role) || data.teacherId === user.id;

/** The pupil, or a parent's children. Empty for staff. */
export const ownPupils = ({ user }: Call, visible: VisiblePeople) =>
  isFamily(user.role) ? visible.pupils : [];

/** Returns a function that tells whether a pupil may join the club. */
export function eligibleFor({ store, school }: Call, visible: VisiblePeople, club: ClubDocument) {
  const eligibleClassIds = new Set(classesFor(store, school.id, club).map(({ id }) => id));
  return (pupilId: string): boolean =>
    visible.classIdsOf(pupilId).some((id) => eligibleClassIds.has(id));
}

/**
 * Staff see all clubs. Families see those that their own pupils may join, and those that they have
 * ever joined or asked to join.
 */
export function maySee(call: Call, visible: VisiblePeople, club: ClubDocument): boolean {
  const { store, school, user } = call;
  if (!isFamily(user.role)) return true;
  const isOffered = club.data.status !== "ARCHIVED";
  const isEligible = eligibleFor(call, visible, club);
  const enrollments = enrollmentsIn(store).list(school.id, club.id);
  return ownPupils(call, visible).some(
    ({ id }) =>
      (isOffered && isEligible(id)) || enrollments.some(({ data }) => data.studentId === id),
  );
}

/**
 * Pupils may withdraw a request. Only a guardian may give up a place, since the next pupil on the
 * waiting list gets it at once.
 */
export const mayCancelEnrollment = (
  { user }: Call,
  club: ClubDocument,
  { data }: EnrollmentDocument,
) => !isOver(club) && (user.role === "PARENT" || data.status === "REQUESTED");

export function showClub(call: Call, visible: VisiblePeople, club: ClubDocument): Club {
  const { store, school, user } = call;
  const { teacherId, capacity, ...data } = club.data;
  const enrollments = currentEnrollments(store, school.id, club);
  const isEligible = eligibleFor(call, visible, club);

  const showOwn = ({ id, name }: { id: string; name: string }): ClubOwnPupil => {
    const enrollment = enrollments.find(({ data }) => data.studentId === id);
    const eligible = isEligible(id);
    // A guardian confirms or declines the request. A button to withdraw it would mean the same as
    // declining.
    const canDecide = user.role === "PARENT" && enrollment?.data.status === "REQUESTED";
    return {
      studentId: id,
      name,
      ...(enrollment && { enrollment: showEnrollment(enrollment, enrollments) }),
      eligible,
      canEnroll: !enrollment && eligible && data.enrollmentOpen && isClubRunning(club),
      canCancel:
        enrollment !== undefined && mayCancelEnrollment(call, club, enrollment) && !canDecide,
    };
  };

  return {
    id: club.id,
    title: data.title,
    kind: data.kind,
    status: data.status,
    description: data.description,
    weekday: data.weekday,
    start: data.start,
    end: data.end,
    room: data.room,
    dateFrom: data.dateFrom,
    dateTo: data.dateTo,
    teacher: { id: teacherId, name: store.people.nameOf(teacherId) },
    next: nextMeeting(store, school, club),
    capacity,
    // The client doesn't show this number if the capacity is unlimited.
    free: capacity === null ? 0 : freePlaces(club, enrollments),
    waitlist: withStatus(enrollments, "WAITLIST").length,
    // First the children who may join, since the parent can do something for them.
    my: ownPupils(call, visible)
      .map(showOwn)
      .sort((one, other) => Number(other.eligible) - Number(one.eligible)),
  };
}

export function showClubDetails(call: Call, club: ClubDocument): ClubDetails {
  const { store, school, user } = call;
  const visible = visibleTo(store, user);
  const today = warsawToday();
  const { statusReason, enrollmentOpen, feeAmount, feeNote, classIds, grades } = club.data;
  const enrollments = currentEnrollments(store, school.id, club);
  const isManaged = canManage(call, club);
  return {
    club: {
      ...showClub(call, visible, club),
      statusReason,
      enrollmentOpen,
      enrolled: withStatus(enrollments, "ENROLLED").length,
      fee: { amount: feeAmount, note: feeNote },
      classes: classIds.map((id) => ({ id, name: store.people.schoolClass(id)?.name ?? "" })),
      grades,
      canManage: isManaged,
      ended: isOver(club),
      version: club.version,
    },
    occurrences: meetingsAround(store, school, club, today),
    today,
    ...(isManaged && { participants: showParticipants(call, club, enrollments) }),
    ...(isFamily(user.role) && { attendance: showOwnAttendance(call, visible, club) }),
  };
}

function showEnrollment(
  { id, version, data }: EnrollmentDocument,
  enrollments: readonly EnrollmentDocument[],
) {
  const queue = withStatus(enrollments, "WAITLIST");
  const position = queue.findIndex((waiting) => waiting.id === id) + 1;
  return { enrollmentId: id, status: data.status, version, ...(position > 0 && { position }) };
}

/** First requests, then members, then the waiting list. */
function showParticipants(
  { store, school }: Call,
  club: ClubDocument,
  enrollments: readonly EnrollmentDocument[],
): ClubParticipant[] {
  const meetings = meetingsIn(store).list(school.id, club.id);
  const countOf = (pupilId: string, status: string) =>
    meetings.filter(({ data }) => data.attendance[pupilId]?.status === status).length;
  const classNamesOf = classNamesIn(store, school);
  const show = (enrollment: EnrollmentDocument): ClubParticipant => {
    const { studentId } = enrollment.data;
    return {
      ...showEnrollment(enrollment, enrollments),
      name: store.people.nameOf(studentId),
      classNames: classNamesOf(studentId),
      attendance: {
        present: countOf(studentId, "PRESENT"),
        late: countOf(studentId, "LATE"),
        absent: countOf(studentId, "ABSENT"),
      },
    };
  };
  return [
    ...withStatus(enrollments, "REQUESTED").map(show),
    ...withStatus(enrollments, "ENROLLED").map(show).sort(bySurname),
    ...withStatus(enrollments, "WAITLIST").map(show),
  ];
}

/** The attendance of the user's own pupils, latest meeting first. */
function showOwnAttendance(
  call: Call,
  visible: VisiblePeople,
  club: ClubDocument,
): ClubDetails["attendance"] {
  const { store, school } = call;
  return meetingsIn(store)
    .list(school.id, club.id)
    .toSorted((one, other) => other.data.day.localeCompare(one.data.day))
    .flatMap(({ data }) =>
      ownPupils(call, visible).flatMap(({ id, name }) => {
        const entry = data.attendance[id];
        if (!entry) return [];
        const { version, ...shown } = entry;
        return [{ studentId: id, name, day: data.day, ...shown }];
      }),
    );
}
