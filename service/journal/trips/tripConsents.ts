import { warsawNow } from "../../../src/core/time/dates";
import type { TripConsentState, TripData, TripDecision } from "../../../src/journal/trips/trips";
import type { Document } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

export type TripRecord = StoredRecord<"events">;

export const isTrip = ({ data }: TripRecord) => data.type === "Wycieczka";

/** A guardian's answer with all that it was about. It is only ever added, never changed. */
interface StoredDecision extends TripDecision {
  tripId: string;
  snapshot: TripData;
}

export const tripDecisionsIn = (store: Store) => store.collection<StoredDecision>("tripDecisions");

export interface TripConsent {
  status: TripConsentState;
  /** Begins at 1, where nobody has decided yet. */
  responseVersion: number;
  last?: Document<StoredDecision>;
}

/** Answers the operation that tells how matters stand for one pupil and one trip. */
export function consentsIn(store: Store, schoolId: string) {
  const consents = new Map<string, { last: Document<StoredDecision>; responseVersion: number }>();
  // The newest comes first.
  for (const decision of tripDecisionsIn(store).list(schoolId)) {
    const key = `${decision.data.tripId}:${decision.data.studentId}`;
    const { last = decision, responseVersion = 1 } = consents.get(key) ?? {};
    consents.set(key, { last, responseVersion: responseVersion + 1 });
  }
  return ({ id, version }: TripRecord, pupilId: string): TripConsent => {
    const consent = consents.get(`${id}:${pupilId}`);
    if (!consent) return { status: "AWAITING", responseVersion: 1 };
    return { ...consent, status: stateAfter(consent.last.data, version) };
  };
}

/**
 * Whether a guardian has to decide and still can. A consent that the school's own change has put in
 * question can be renewed until the departure.
 */
export function awaitsGuardian(
  { archived, data }: TripRecord,
  status: TripConsentState,
  now = warsawNow(),
): boolean {
  const { consentRequired, consentDeadline, day, start } = data;
  if (!consentRequired || archived || `${day} ${start}` <= now) return false;
  const isLate = consentDeadline !== "" && consentDeadline < now.slice(0, 10);
  return status === "RECONFIRM_REQUIRED" || (status === "AWAITING" && !isLate);
}

/** Whoever has refused need not refuse a changed trip again. */
function stateAfter({ accepted, eventVersion }: TripDecision, version: number): TripConsentState {
  if (!accepted) return "DECLINED";
  return eventVersion === version ? "ACCEPTED" : "RECONFIRM_REQUIRED";
}
