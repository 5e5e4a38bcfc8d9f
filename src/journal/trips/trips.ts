import type { RecordDataOf } from "../records/recordRules";

export type TripData = RecordDataOf<"events">;

export const tripConsentStateLabels = {
  AWAITING: "Oczekuje na decyzję",
  ACCEPTED: "Zgoda udzielona",
  DECLINED: "Brak zgody",
  RECONFIRM_REQUIRED: "Przeczytaj zmiany i potwierdź ponownie",
};

export type TripConsentState = keyof typeof tripConsentStateLabels;

export interface TripParticipant {
  id: string;
  name: string;
  status: TripConsentState;
  /**
   * The version of the pupil's current decision. The next decision must include it, so that a
   * parent can't overrule another one without having seen their decision.
   */
  responseVersion: number;
}

export interface Trip {
  id: string;
  classId: string;
  version: number;
  data: TripData;
  counts: Record<"accepted" | "pending" | "declined", number>;
  participants: TripParticipant[];
  /** Whether the school has cancelled the trip. The parents' decisions stay in its history. */
  calledOff?: boolean;
}

/** A trip with one of its pupils. */
export interface TripAndPupil {
  trip: Trip;
  pupil: TripParticipant;
}

export interface TripDecision {
  studentId: string;
  eventVersion: number;
  responseVersion: number;
  accepted: boolean;
}

export interface TripHistoryEntry {
  id: string;
  studentName: string;
  accepted: boolean;
  createdAt: string;
  eventVersion: number;
  responseVersion: number;
  /** The trip's details that the parent has read before deciding. */
  snapshot: TripData;
}

export const awaitsDecision = ({ status }: TripParticipant) =>
  status === "AWAITING" || status === "RECONFIRM_REQUIRED";

export const tripScopes = {
  upcoming: "Nadchodzące",
  pending: "Oczekujące decyzje",
  all: "Wszystkie",
};

export interface TripFilters {
  scope: keyof typeof tripScopes;
  /** Empty for all classes. */
  classId: string;
}

export const isUpcoming = ({ data, calledOff }: Trip, today: string) =>
  data.day >= today && !calledOff;

/** The trips that match the filters, in the server's order. */
export function filterTrips(
  trips: readonly Trip[],
  { scope, classId }: TripFilters,
  today: string,
): Trip[] {
  const isInScope = {
    upcoming: (trip: Trip) => isUpcoming(trip, today),
    pending: ({ participants }: Trip) => participants.some(awaitsDecision),
    all: () => true,
  }[scope];
  return trips.filter((trip) => (!classId || trip.classId === classId) && isInScope(trip));
}

export function findTripAndPupil(
  trips: readonly Trip[],
  { trip, pupil }: TripAndPupil,
): TripAndPupil | undefined {
  const found = trips.find(({ id }) => id === trip.id);
  const participant = found?.participants.find(({ id }) => id === pupil.id);
  return found && participant && { trip: found, pupil: participant };
}

/** Date and time of the return; empty or undefined until the time is known. */
export const tripReturn = ({ day, returnDay, returnTime }: TripData) =>
  returnTime && `${returnDay || day} · ${returnTime}`;
