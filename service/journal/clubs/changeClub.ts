import { isDeepStrictEqual } from "node:util";
import { z } from "zod";
import { optionalText } from "../../../src/core/school/fieldRules";
import { leadershipRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import {
  type ClubTransition,
  clubLeaderRoles,
  clubTransitionLabels,
} from "../../../src/journal/clubs/club";
import { type ClubInput, clubInputRules } from "../../../src/journal/clubs/clubRules";
import { clubTransitions } from "../../../src/journal/clubs/clubTransitions";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { visibleTo } from "../../rights";
import { meetingsBetween } from "./clubMeetings";
import { noticesOfClub } from "./clubNotices";
import { type ClubDocument, clubsIn, type StoredClub } from "./clubStore";
import { fillPlaces } from "./enrollments";
import { findManagedClub } from "./findClub";
import { isOver } from "./showClub";

const version = z.number().int();
const reason = optionalText(300);
const changeInput = clubInputRules.safeExtend({ version, reason });
const transitionInput = z.strictObject({
  version,
  reason,
  action: z.enum(Object.keys(clubTransitionLabels) as [ClubTransition]),
});

export function createClub(call: Call): { id: string } {
  call.allow(teachingStaffRoles);
  const { store, school, user } = call;
  const data: StoredClub = { ...call.read(clubInputRules), status: "ACTIVE", statusReason: "" };
  checkLeaderAndClasses(call, data);
  const club = clubsIn(store).add(school.id, user.id, data);
  // If this rejects the club, the server also undoes adding it.
  checkPeriod(call, club);
  notifyAll(call, noticesOfClub(store, school.id, club, "NEW_LEADER"));
  call.reloadScreens();
  return { id: club.id };
}

export function changeClub(call: Call<"id">): { id: string } {
  const { store, school } = call;
  const club = findManagedClub(call);
  const { version, reason: _, ...input } = call.read(changeInput);
  const data = { ...club.data, ...input };
  // Already saved, so this isn't a conflict: the response to the first try may have been lost.
  if (isDeepStrictEqual(data, club.data)) return { id: club.id };
  if (club.data.status === "ARCHIVED") throw statusChanged();
  checkLeaderAndClasses(call, data, club.data);
  const changed = clubsIn(store).update(school.id, club, data, version);
  checkPeriod(call, changed);
  if (data.teacherId !== club.data.teacherId) {
    notifyAll(call, noticesOfClub(store, school.id, changed, "NEW_LEADER"));
  }
  if (scheduleKeys.some((key) => data[key] !== club.data[key])) {
    notifyAll(call, noticesOfClub(store, school.id, changed, "CHANGED"));
  }
  fillPlaces(call, changed);
  call.reloadScreens();
  return { id: club.id };
}

/** The club's leader and the pupils' families are notified when one of these changes. */
const scheduleKeys = ["weekday", "start", "end", "room"] as const;

export function changeClubStatus(call: Call<"id">): void {
  const { store, school } = call;
  const club = findManagedClub(call);
  const { version, action, reason } = call.read(transitionInput);
  const data = { ...club.data, ...outcomeOf(action, reason) };
  if (isDeepStrictEqual(data, club.data)) return;
  const offered = clubTransitions({ ...club.data, ended: isOver(club) });
  if (!offered.includes(action)) throw statusChanged();
  if (action === "CANCEL" && reason.length < 3) {
    throw Refusal.field("reason", "Podaj powód odwołania.");
  }
  const changed = clubsIn(store).update(school.id, club, data, version);
  if (action === "CANCEL" || action === "REACTIVATE") {
    notifyAll(call, noticesOfClub(store, school.id, changed, action));
  }
  fillPlaces(call, changed);
  call.reloadScreens();
}

function outcomeOf(action: ClubTransition, reason: string): Partial<StoredClub> {
  if (action === "CANCEL") return { status: "CANCELLED", statusReason: reason };
  if (action === "REACTIVATE") return { status: "ACTIVE", statusReason: "" };
  if (action === "ARCHIVE") return { status: "ARCHIVED" };
  return { enrollmentOpen: action === "OPEN_ENROLLMENT" };
}

const statusChanged = () =>
  new Refusal(409, "Zajęcia są już w innym stanie. Odśwież szczegóły.", "TRANSITION");

/**
 * School leaders may choose any club leader, and may open a club to the whole school. Others may
 * only lead the club themselves, for their own classes.
 */
function checkLeaderAndClasses({ store, user }: Call, input: ClubInput, before?: ClubInput): void {
  const { staff, hasClass } = visibleTo(store, user);
  const isSchoolLeader = leadershipRoles.includes(user.role);
  const { teacherId, classIds, grades } = input;
  const leader = staff.find(({ id }) => id === teacherId);
  const mayLead = isSchoolLeader
    ? teacherId === before?.teacherId || (leader && clubLeaderRoles.includes(leader.role))
    : teacherId === user.id;
  if (!mayLead) throw Refusal.field("teacherId", "Wybierz prowadzącego z listy.");

  const isKnown = (id: string) => hasClass(id) || before?.classIds.includes(id);
  if (!classIds.every(isKnown)) throw Refusal.field("classIds", "Wybierz klasę z listy.");
  const isForAll = ({ classIds, grades }: ClubInput) => !classIds.length && !grades.length;
  const isWidened =
    (isForAll(input) && !(before && isForAll(before))) ||
    grades.some((grade) => !before?.grades.includes(grade));
  if (!isSchoolLeader && isWidened) {
    throw Refusal.field("classIds", "Wybierz przynajmniej jedną ze swoich klas.");
  }
}

function checkPeriod({ store, school }: Call, club: ClubDocument): void {
  const { dateFrom, dateTo } = club.data;
  if (!meetingsBetween(store, school, club, dateFrom, dateTo).length) {
    const message = "W tym okresie nie ma żadnego spotkania. Sprawdź dni i dzień tygodnia.";
    throw Refusal.field("dateTo", message);
  }
}
