import { warsawNow } from "../../../src/core/time/dates";
import type { TripConsentState, TripData, TripDecision } from "../../../src/journal/trips/trips";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

export type TripRecord = StoredRecord<"events">;

export const isTrip = ({ data }: TripRecord) => data.type === "Wycieczka";

/**
 * A guardian's decision with a copy of the trip's data. Decisions are only added, never changed.
 */
interface StoredDecision extends TripDecision {
  tripId: string;
  snapshot: TripData;
}

export const tripDecisionsIn = (store: Store) => store.collection<StoredDecision>("tripDecisions");

export interface TripConsent {
  status: TripConsentState;
  /** Starts at 1 before the first decision. */
  responseVersion: number;
  last?: StoredDocument<StoredDecision>;
}

/** Returns a function that finds the consent for one trip and pupil. */
export function consentsIn(store: Store, schoolId: string) {
  const consents = new Map<
    string,
    { last: StoredDocument<StoredDecision>; responseVersion: number }
  >();
  // The list has the newest decision first.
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
 * Whether a guardian has to decide and still can. If the school has changed the trip, a consent can
 * be renewed until departure, even after the deadline.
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

/** A guardian who has declined need not decline again after a change. */
function stateAfter({ accepted, eventVersion }: TripDecision, version: number): TripConsentState {
  if (!accepted) return "DECLINED";
  return eventVersion === version ? "ACCEPTED" : "RECONFIRM_REQUIRED";
}
