import type { PlannerClubMeeting } from "../../../src/journal/planner/plannerWeek";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import { meetingsBetween } from "../clubs/clubMeetings";
import { classesFor, currentEnrollments, withStatus } from "../clubs/clubPupils";
import { type ClubDocument, clubsIn } from "../clubs/clubStore";
import { canManage, ownPupils } from "../clubs/showClub";

/** The meetings of clubs that the user manages or attends, or that their children attend. */
export function plannedClubs(
  call: Call,
  from: string,
  to: string,
  classId: string,
): PlannerClubMeeting[] {
  const { store, school, user } = call;
  const ownPupilIds = ownPupils(call, visibleTo(store, user)).map(({ id }) => id);
  const isJoined = (club: ClubDocument) =>
    ownPupilIds.length > 0 &&
    withStatus(currentEnrollments(store, school.id, club), "ENROLLED").some(({ data }) =>
      ownPupilIds.includes(data.studentId),
    );
  const isOfClass = (club: ClubDocument) =>
    !classId || classesFor(store, school.id, club).some(({ id }) => id === classId);

  return clubsIn(store)
    .list(school.id)
    .filter((club) => club.data.status === "ACTIVE" && isOfClass(club))
    .filter((club) => canManage(call, club) || isJoined(club))
    .flatMap((club) => {
      const { title, start, end, room, teacherId } = club.data;
      const teacher = store.people.nameOf(teacherId);
      return meetingsBetween(store, school, club, from, to).map((meeting) => ({
        clubId: club.id,
        ...meeting,
        start,
        end,
        title,
        teacher,
        room,
      }));
    })
    .sort((one, other) => one.start.localeCompare(other.start));
}
