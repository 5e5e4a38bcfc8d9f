import { warsawDateTime } from "../../../src/core/time/dates";
import { tripConsentStateLabels } from "../../../src/journal/trips/trips";
import { csvFile } from "../../files/csvFile";
import type { Call } from "../../http/call";
import type { User } from "../../store/users";
import { consentsIn, type TripRecord } from "./tripConsents";

/**
 * A CSV file for the organiser: each pupil, the state of the consent, the guardian who decided, and
 * when.
 */
export function participantsFile(call: Call, trip: TripRecord, pupils: readonly User[]): Response {
  const { store, school } = call;
  if (!trip.data.consentRequired) {
    return csvFile([[call.translate("Uczeń")], ...pupils.map(({ name }) => [name])]);
  }
  const consentOf = consentsIn(store, school.id);
  const head = ["Uczeń", "Zgoda", "Opiekun", "Data decyzji"].map((label) => call.translate(label));
  const rows = pupils.map(({ id, name }) => {
    const { status, lastDecision } = consentOf(trip, id);
    const guardian = lastDecision && store.people.user(lastDecision.ownerId)?.name;
    const decidedAt = lastDecision && warsawDateTime(new Date(lastDecision.createdAt));
    return [name, call.translate(tripConsentStateLabels[status]), guardian ?? "", decidedAt ?? ""];
  });
  return csvFile([head, ...rows]);
}
