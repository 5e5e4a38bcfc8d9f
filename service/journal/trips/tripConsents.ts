import { warsawDateTime } from "../../../src/core/time/dates";
import type { TripConsentState, TripData, TripDecision } from "../../../src/journal/trips/trips";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

export type TripRecord = StoredRecord<"events">;

export const isTrip = ({ data }: StoredRecord<"events">) => data.type === "Wycieczka";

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
  /** The number that the next decision must have: 1 for the first. */
  responseVersion: number;
  lastDecision?: StoredDocument<StoredDecision>;
}

/** Returns a function that finds the consent for one trip and pupil. */
export function consentsIn(store: Store, schoolId: string) {
  /** The decisions for each trip and pupil, newest first. */
  const decisions = new Map<string, StoredDocument<StoredDecision>[]>();
  for (const decision of tripDecisionsIn(store).list(schoolId)) {
    const key = `${decision.data.tripId}:${decision.data.studentId}`;
    const sameKey = decisions.get(key);
    if (sameKey) sameKey.push(decision);
    else decisions.set(key, [decision]);
  }
  return ({ id, version }: TripRecord, pupilId: string): TripConsent => {
    const found = decisions.get(`${id}:${pupilId}`) ?? [];
    const [lastDecision] = found;
    if (!lastDecision) return { status: "AWAITING", responseVersion: 1 };
    const status = statusAfter(lastDecision.data, version);
    return { status, responseVersion: found.length + 1, lastDecision };
  };
}

/**
 * Whether a guardian has to decide and still can. If the school has changed the trip, a consent can
 * be renewed until departure, even after the deadline.
 */
export function awaitsGuardian(
  { archived, data }: TripRecord,
  status: TripConsentState,
  now = warsawDateTime(),
): boolean {
  const { consentRequired, consentDeadline, day, start } = data;
  if (!consentRequired || archived || `${day} ${start}` <= now) return false;
  const isLate = consentDeadline !== "" && consentDeadline < now.slice(0, 10);
  return status === "RECONFIRM_REQUIRED" || (status === "AWAITING" && !isLate);
}

/** A guardian who has declined need not decline again after a change. */
function statusAfter(
  { accepted, eventVersion }: TripDecision,
  tripVersion: number,
): TripConsentState {
  if (!accepted) return "DECLINED";
  return eventVersion === tripVersion ? "ACCEPTED" : "RECONFIRM_REQUIRED";
}
