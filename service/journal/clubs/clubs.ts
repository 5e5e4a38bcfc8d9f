import { teachingStaffRoles } from "../../../src/core/school/roles";
import { polishOrder } from "../../../src/core/text/polishOrder";
import type { Club, ClubDetails, ClubList } from "../../../src/journal/clubs/club";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import { changeClub, changeClubStatus, createClub } from "./changeClub";
import { changeMeeting, readAttendanceSheet, saveAttendanceSheet } from "./clubAttendance";
import { type ClubDocument, clubsIn } from "./clubStore";
import { decideEnrollment, enroll, listCandidates } from "./enrollments";
import { findClub } from "./findClub";
import { isOver, maySee, showClub, showClubDetails } from "./showClub";

/** The school's clubs, from a pupil's request to join to the attendance at each meeting. */
export const clubs: ApiModule = (api) => {
  api.get("/clubs", listClubs);
  api.post("/clubs", { activity: "club", history: inHistory("clubs", "dodano") }, createClub);
  api.get("/clubs/:id", (call): ClubDetails => showClubDetails(call, findClub(call)));
  api.patch(
    "/clubs/:id",
    { activity: "club", history: inHistory("clubs", "zmieniono") },
    changeClub,
  );
  api.post(
    "/clubs/:id/transition",
    { activity: "club", history: inHistory("clubs", "zmieniono status") },
    changeClubStatus,
  );

  api.get("/clubs/:id/candidates", listCandidates);
  // A repeated request enrols the pupil again if they were removed meanwhile.
  const enrollAgain = (call: Call<"id">) => {
    enroll(call);
    return { ok: true };
  };
  api.post(
    "/clubs/:id/enrollments",
    { history: inHistory("clubs", "zapisano na zajęcia"), activity: "club", onRepeat: enrollAgain },
    enroll,
  );
  api.post(
    "/clubs/:id/enrollments/:enrollmentId/decision",
    { activity: "club", history: inHistory("clubs", "zapisano decyzję") },
    decideEnrollment,
  );

  api.get("/clubs/:id/attendance", readAttendanceSheet);
  api.put(
    "/clubs/:id/attendance",
    { activity: "club", history: inHistory("clubs", "zmieniono") },
    saveAttendanceSheet,
  );
  api.post(
    "/clubs/:id/occurrences",
    { activity: "club", history: inHistory("clubs", "zmieniono") },
    changeMeeting,
  );
};

function listClubs(call: Call): ClubList {
  const { store, school, user } = call;
  const scope = call.query("scope");
  const isPast = (club: ClubDocument) => club.data.status === "ARCHIVED" || isOver(club);
  const isInScope = (club: ClubDocument) =>
    scope === "all" || (scope === "past" ? isPast(club) : !isPast(club));
  const visible = visibleTo(store, user);
  const items = clubsIn(store)
    .list(school.id)
    .filter(isInScope)
    .filter((club) => maySee(call, visible, club))
    .map((club) => showClub(call, visible, club))
    .sort(
      (one, other) =>
        rank(call, one) - rank(call, other) ||
        nextStartOf(one).localeCompare(nextStartOf(other)) ||
        polishOrder(one.title, other.title),
    );
  return { items, viewer: { canCreate: teachingStaffRoles.includes(user.role) } };
}

/**
 * First clubs with an open request, then those of the user or their children, then other active
 * clubs.
 */
function rank({ user }: Call, { my, teacher, status }: Club): number {
  if (my.some(({ enrollment }) => enrollment?.status === "REQUESTED")) return 0;
  if (teacher.id === user.id || my.some(({ enrollment }) => enrollment)) return 1;
  return status === "ACTIVE" ? 2 : 3;
}

/** The next meeting's day and time, to sort by. A club without another meeting comes last. */
const nextStartOf = ({ next, start }: Club) => `${next || "9999"} ${start}`;
