import { shortDay } from "../../../src/core/time/dates";
import type { TripDecision } from "../../../src/journal/trips/trips";
import { toFamily, toGuardians } from "../../communication/noticeRecipients";
import type { AddressedNotice, Notice } from "../../communication/notify";
import { peopleOf } from "../../communication/peopleOf";
import type { Store } from "../../store/openStore";
import { awaitsGuardian, consentsIn, type TripRecord } from "./tripConsents";

export function noticesOfNewTrip(trip: TripRecord, store: Store): AddressedNotice[] {
  const { consentDeadline, day } = trip.data;
  const notice = noticeOf(trip, "Nowa wycieczka");
  const request = noticeOf(trip, `Zdecyduj o wycieczce do ${shortDay(consentDeadline || day)}`);
  const isRequested = awaitsGuardian(trip, "AWAITING");
  return pupilsOf(store, trip).flatMap((pupil) => [
    { to: [pupil.studentId], ...notice },
    toGuardians(store, pupil, isRequested ? request : notice),
  ]);
}

/**
 * Families who have consented must confirm again after any change. Others are notified only of an
 * important one: a new place or time, or a cancellation.
 */
export function noticesOfChangedTrip(
  trip: TripRecord,
  isImportant: boolean,
  store: Store,
): AddressedNotice[] {
  const notice = noticeOf(trip, trip.archived ? "Odwołana wycieczka" : "Zmiana wycieczki");
  const request = noticeOf(trip, "Potwierdź ponownie zgodę na wycieczkę");
  const consentOf = consentsIn(store, trip.schoolId);
  return pupilsOf(store, trip).flatMap((pupil) => {
    const { status } = consentOf(trip, pupil.studentId);
    const mustConfirm = status === "RECONFIRM_REQUIRED" && awaitsGuardian(trip, status);
    if (!mustConfirm) return isImportant ? toFamily(store, pupil, notice) : [];
    return [{ to: [pupil.studentId], ...notice }, toGuardians(store, pupil, request)];
  });
}

/** The pupil's guardians are notified of every decision, the organiser only of a refusal. */
export function noticesOfTripDecision(
  trip: TripRecord,
  decision: TripDecision,
  store: Store,
): AddressedNotice[] {
  if (decision.accepted) {
    return [toGuardians(store, decision, noticeOf(trip, "Zgoda na wycieczkę udzielona"))];
  }
  const notice = noticeOf(trip, "Brak zgody na wycieczkę");
  const body = `${store.people.nameOf(decision.studentId)} · ${trip.data.title}`;
  return [toGuardians(store, decision, notice), { to: [trip.ownerId], ...notice, body }];
}

const pupilsOf = (store: Store, { schoolId, classId }: TripRecord) =>
  peopleOf(store, schoolId, classId).pupils.map(({ id }) => ({ studentId: id }));

function noticeOf({ id, data }: TripRecord, title: string): Notice {
  const body = `${data.title} · ${shortDay(data.day)}, ${data.start}`;
  return { title, body, link: `/app/trips?open=${id}`, category: "calendar" };
}
