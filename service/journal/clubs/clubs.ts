import { teachingStaffRoles } from "../../../src/core/school/roles";
import { polishOrder } from "../../../src/core/text/polishOrder";
import type { Club, ClubDetails, ClubList } from "../../../src/journal/clubs/club";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { reachOf } from "../../rights";
import { changeClub, createClub, moveClub } from "./changeClub";
import { changeMeeting, readSheet, saveSheet } from "./clubAttendance";
import { type ClubDocument, clubsIn } from "./clubStore";
import { decideEnrollment, enroll, listCandidates } from "./enrollments";
import { findClub } from "./findClub";
import { describeClub, isOver, maySee, showClub } from "./showClub";

const counted = { work: "club" } as const;

/** The school's clubs, from a pupil's request to join to the attendance at each meeting. */
export const clubs: ApiModule = (api) => {
  api.get("/clubs", listClubs);
  api.post("/clubs", { ...counted, history: inHistory("clubs", "dodano") }, createClub);
  api.get("/clubs/:id", (call): ClubDetails => describeClub(call, findClub(call)));
  api.patch("/clubs/:id", { ...counted, history: inHistory("clubs", "zmieniono") }, changeClub);
  api.post(
    "/clubs/:id/transition",
    { ...counted, history: inHistory("clubs", "zmieniono status") },
    moveClub,
  );

  api.get("/clubs/:id/candidates", listCandidates);
  const enrollAgain = (call: Call<"id">) => {
    enroll(call);
    return { ok: true };
  };
  // If the pupil was removed meanwhile, a repeated request enrols them again.
  api.post(
    "/clubs/:id/enrollments",
    { history: inHistory("clubs", "zapisano na zajęcia"), ...counted, onRepeat: enrollAgain },
    enroll,
  );
  api.post(
    "/clubs/:id/enrollments/:enrollmentId/decision",
    { ...counted, history: inHistory("clubs", "zapisano decyzję") },
    decideEnrollment,
  );

  api.get("/clubs/:id/attendance", readSheet);
  api.put(
    "/clubs/:id/attendance",
    { ...counted, history: inHistory("clubs", "zmieniono") },
    saveSheet,
  );
  api.post(
    "/clubs/:id/occurrences",
    { ...counted, history: inHistory("clubs", "zmieniono") },
    changeMeeting,
  );
};

function listClubs(call: Call): ClubList {
  const { store, school, user } = call;
  const scope = call.query("scope");
  const isCurrent = (club: ClubDocument) => club.data.status !== "ARCHIVED" && !isOver(club);
  const reach = reachOf(store, user);
  const items = clubsIn(store)
    .list(school.id)
    .filter((club) => scope === "all" || isCurrent(club) === (scope !== "past"))
    .filter((club) => maySee(call, reach, club))
    .map((club) => showClub(call, reach, club))
    .sort(
      (one, other) =>
        concern(call, one) - concern(call, other) ||
        meetingOf(one).localeCompare(meetingOf(other)) ||
        polishOrder(one.title, other.title),
    );
  return { items, viewer: { canCreate: teachingStaffRoles.includes(user.role) } };
}

/**
 * First clubs with an open request, then those that the user leads or their children attend, then
 * other active clubs.
 */
function concern({ user }: Call, { my, teacher, status }: Club): number {
  if (my.some(({ enrollment }) => enrollment?.status === "REQUESTED")) return 0;
  if (teacher.id === user.id || my.some(({ enrollment }) => enrollment)) return 1;
  return status === "ACTIVE" ? 2 : 3;
}

/** A club without another meeting comes last. */
const meetingOf = ({ next, start }: Club) => `${next || "9999"} ${start}`;
