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
  /** Of the pupil's current decision; the next one names it, so that no guardian overrules unseen. */
  responseVersion: number;
}

export interface Trip {
  id: string;
  classId: string;
  version: number;
  data: TripData;
  counts: Record<"accepted" | "pending" | "declined", number>;
  participants: TripParticipant[];
  /** The school has called it off; what guardians had decided stays in its history. */
  calledOff?: boolean;
}

/** One pupil's part in one trip. */
export interface TripPlace {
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
  /** What the guardian read before deciding. */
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
  /** Empty for every class. */
  classId: string;
}

export const isAhead = ({ data, calledOff }: Trip, today: string) =>
  data.day >= today && !calledOff;

/** The trips that pass, in the school's order. */
export function filterTrips(
  trips: readonly Trip[],
  { scope, classId }: TripFilters,
  today: string,
): Trip[] {
  const isInScope = {
    upcoming: (trip: Trip) => isAhead(trip, today),
    pending: ({ participants }: Trip) => participants.some(awaitsDecision),
    all: () => true,
  }[scope];
  return trips.filter((trip) => (!classId || trip.classId === classId) && isInScope(trip));
}

export function findPlace(
  trips: readonly Trip[],
  { trip, pupil }: TripPlace,
): TripPlace | undefined {
  const found = trips.find(({ id }) => id === trip.id);
  const place = found?.participants.find(({ id }) => id === pupil.id);
  return found && place && { trip: found, pupil: place };
}

/** Day and time of the return, or nothing while the time is open. */
export const tripReturn = ({ day, returnDay, returnTime }: TripData) =>
  returnTime && `${returnDay || day} · ${returnTime}`;
