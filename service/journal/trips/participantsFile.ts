import { warsawNow } from "../../../src/core/time/dates";
import { tripConsentStateLabels } from "../../../src/journal/trips/trips";
import { csvFile } from "../../files/csvFile";
import type { Call } from "../../http/call";
import type { User } from "../../store/users";
import { consentsIn, type TripRecord } from "./tripConsents";

/**
 * The list for the organiser to take along: who has consent, from which guardian, and since when.
 */
export function participantsFile(call: Call, trip: TripRecord, pupils: readonly User[]): Response {
  const { store, school } = call;
  if (!trip.data.consentRequired) {
    return csvFile([[call.translate("Uczeń")], ...pupils.map(({ name }) => [name])]);
  }
  const consentOf = consentsIn(store, school.id);
  const head = ["Uczeń", "Zgoda", "Opiekun", "Data decyzji"].map((label) => call.translate(label));
  const rows = pupils.map(({ id, name }) => {
    const { status, last } = consentOf(trip, id);
    const guardian = last && store.people.user(last.ownerId)?.name;
    const decidedAt = last && warsawNow(new Date(last.createdAt));
    return [name, call.translate(tripConsentStateLabels[status]), guardian ?? "", decidedAt ?? ""];
  });
  return csvFile([head, ...rows]);
}
