import { z } from "zod";
import { optionalText, uuidString } from "../../../src/core/school/fieldRules";
import type { ClubCandidate } from "../../../src/journal/clubs/club";
import { notifyAll } from "../../communication/notify";
import { peopleOf } from "../../communication/peopleOf";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { bySurname, visibleTo } from "../../rights";
import { noticeOfRequest, noticesOfEnrollment } from "./clubNotices";
import { classNamesIn, currentEnrollments, freePlaces, withStatus } from "./clubPupils";
import { type ClubDocument, enrollmentsIn, type StoredEnrollment } from "./clubStore";
import { findClub, findManagedClub } from "./findClub";
import { canManage, eligibleFor, isClubRunning, mayCancelEnrollment, ownPupils } from "./showClub";

const enrollInput = z.strictObject({ studentId: uuidString });

/**
 * A pupil can only ask to join. A guardian or the club's leader enrols the pupil, who gets a free
 * place or joins the waiting list.
 */
export function enroll(call: Call<"id">): void {
  const { store, school, user } = call;
  const club = findClub(call);
  const { studentId } = call.read(enrollInput);
  const visible = visibleTo(store, user);
  const isManaged = canManage(call, club);
  const isOwn = ownPupils(call, visible).some(({ id }) => id === studentId);
  if (!isOwn && !isManaged) throw Refusal.notFound();

  const enrollments = currentEnrollments(store, school.id, club);
  const earlier = enrollments.find(({ data }) => data.studentId === studentId);
  const isRequest = user.role === "STUDENT";
  // Nothing to do: the pupil is already enrolled or on the waiting list, or asks again.
  if (earlier && (isRequest || earlier.data.status !== "REQUESTED")) return;
  const isOpen = isManaged || earlier || club.data.enrollmentOpen;
  if (!isOpen || !isClubRunning(club)) throw closed();
  if (!eligibleFor(call, visible, club)(studentId)) {
    throw Refusal.field("studentId", "Te zajęcia są dla innych klas.");
  }

  const confirmedStatus = freePlaces(club, enrollments) ? "ENROLLED" : "WAITLIST";
  const data = newEnrollment(studentId, isRequest ? "REQUESTED" : confirmedStatus);
  const documents = enrollmentsIn(store);
  const enrollment = earlier
    ? documents.update(school.id, earlier, data)
    : documents.add(school.id, club.id, data);
  const notices = isRequest
    ? [noticeOfRequest(store, club, enrollment)]
    : noticesOfEnrollment(store, club, enrollment, confirmedStatus);
  notifyAll(call, notices);
  call.reloadScreens();
}

const decisionInput = z.strictObject({
  version: z.number().int(),
  action: z.enum(["CONFIRM", "DECLINE", "CANCEL"]),
  // The client always sends an empty reason, so it is not stored.
  reason: optionalText(300),
});

export function decideEnrollment(call: Call<"id" | "enrollmentId">): void {
  const { store, school, user, params } = call;
  const club = findClub(call);
  const { version, action } = call.read(decisionInput);
  const enrollment = enrollmentsIn(store).find(school.id, params.enrollmentId);
  const isManaged = canManage(call, club);
  const isOwn = ownPupils(call, visibleTo(store, user)).some(
    ({ id }) => id === enrollment?.data.studentId,
  );
  if (enrollment?.ownerId !== club.id || (!isOwn && !isManaged)) throw Refusal.notFound();

  const { studentId, status, ended } = enrollment.data;
  const isRequest = status === "REQUESTED";
  // Already decided, so this isn't a conflict: the response to the first try may have been lost.
  const isDone = action === "CONFIRM" ? !ended && !isRequest : ended;
  if (isDone) return;
  const mayDecide =
    isManaged ||
    (action === "CANCEL" ? mayCancelEnrollment(call, club, enrollment) : user.role === "PARENT");
  if (!mayDecide) throw Refusal.forbidden();
  if (ended || (action === "DECLINE" && !isRequest)) throw Refusal.stale();
  if (action === "CONFIRM" && !isClubRunning(club)) throw closed();

  const confirmedStatus = freePlaces(club, currentEnrollments(store, school.id, club))
    ? "ENROLLED"
    : "WAITLIST";
  const data =
    action === "CONFIRM"
      ? newEnrollment(studentId, confirmedStatus)
      : { ...enrollment.data, ended: true };
  const decided = enrollmentsIn(store).update(school.id, enrollment, data, version);
  const endEvent = action === "DECLINE" ? "DECLINED" : isRequest ? "WITHDRAWN" : "LEFT";
  const event = action === "CONFIRM" ? confirmedStatus : endEvent;
  notifyAll(call, noticesOfEnrollment(store, club, decided, event));
  fillPlaces(call, club);
  call.reloadScreens();
}

/** Gives each free place to the pupil who has waited longest. */
export function fillPlaces(call: Call, club: ClubDocument): void {
  if (!isClubRunning(club)) return;
  const { store, school } = call;
  const enrollments = currentEnrollments(store, school.id, club);
  const next = withStatus(enrollments, "WAITLIST").slice(0, freePlaces(club, enrollments));
  for (const waiting of next) {
    const data = newEnrollment(waiting.data.studentId, "ENROLLED");
    const movedUp = enrollmentsIn(store).update(school.id, waiting, data);
    notifyAll(call, noticesOfEnrollment(store, club, movedUp, "MOVED_UP"));
  }
}

/** The pupils whom the club's leader can still add. */
export function listCandidates(call: Call<"id">): { items: ClubCandidate[] } {
  const { store, school, user } = call;
  const club = findManagedClub(call);
  const visible = visibleTo(store, user);
  const taken = new Set(
    currentEnrollments(store, school.id, club).map(({ data }) => data.studentId),
  );
  const isEligible = eligibleFor(call, visible, club);
  const classNamesOf = classNamesIn(store, school);
  const items = peopleOf(store, school.id)
    .pupils.filter(({ id }) => !taken.has(id) && isEligible(id))
    .sort(bySurname)
    .map(({ id, name }) => ({ id, name, classes: classNamesOf(id).join(", ") }));
  return { items };
}

const newEnrollment = (
  studentId: string,
  status: StoredEnrollment["status"],
): StoredEnrollment => ({
  studentId,
  status,
  since: new Date().toISOString(),
  ended: false,
});

const closed = () => new Refusal(409, "Zapisy na te zajęcia są zamknięte.", "ENROLLMENT_CLOSED");
