import { z } from "zod";
import { isFamily, teachingStaffRoles } from "../../../src/core/school/roles";
import { warsawDateTime, warsawToday } from "../../../src/core/time/dates";
import { recordKinds } from "../../../src/journal/records/recordKinds";
import {
  awaitsDecision,
  type Trip,
  type TripDecision,
  type TripHistoryEntry,
  type TripParticipant,
} from "../../../src/journal/trips/trips";
import { notifyAll } from "../../communication/notify";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { type VisiblePeople, visibleTo } from "../../rights";
import { isKind } from "../../store/records";
import { readRecord, readRecords } from "../records/findRecords";
import { upcomingFirst } from "../records/upcomingFirst";
import { participantsFile } from "./participantsFile";
import {
  consentsIn,
  isTrip,
  type TripConsent,
  type TripRecord,
  tripDecisionsIn,
} from "./tripConsents";
import { noticesOfTripDecision } from "./tripNotices";

const version = z.number().int();
const decisionInput: z.ZodType<TripDecision> = z.strictObject({
  studentId: z.string(),
  eventVersion: version,
  responseVersion: version,
  accepted: z.boolean(),
});

/** School trips and the guardians' decisions. The trips themselves are calendar records. */
export const trips: ApiModule = (api) => {
  api.get("/trips", (call): { items: Trip[] } => {
    call.allow(recordKinds.events.read);
    const visible = visibleTo(call.store, call.user);
    const consentOf = consentsIn(call.store, call.school.id);
    const show = (trip: TripRecord): Trip => {
      const { id, classId, version, archived: calledOff, data } = trip;
      const asksGuardians = data.consentRequired && !calledOff;
      const participants = asksGuardians
        ? participantsOf(visible, trip).map(({ id, name }): TripParticipant => {
            const { status, responseVersion } = consentOf(trip, id);
            return { id, name, status, responseVersion };
          })
        : [];
      const count = (matches: (participant: TripParticipant) => boolean) =>
        participants.filter(matches).length;
      const counts = {
        accepted: count(({ status }) => status === "ACCEPTED"),
        pending: count(awaitsDecision),
        declined: count(({ status }) => status === "DECLINED"),
      };
      return { id, classId, version, data, counts, participants, ...(calledOff && { calledOff }) };
    };
    // Include cancelled trips, so that users can still open the guardians' decisions.
    const events = [...readRecords(call, "events"), ...readRecords(call, "events", "archived")];
    return { items: events.filter(isTrip).sort(upcomingFirst(warsawToday(), startOf)).map(show) };
  });

  api.post(
    "/trips/:id/respond",
    { history: inHistory("trips", "zapisano decyzję"), activity: "trip" },
    (call) => {
      call.allow(["PARENT"]);
      const { store, school, user } = call;
      const decision = call.read(decisionInput);
      const trip = findTrip(call);
      const isOwnChild = participantsOf(visibleTo(store, user), trip).some(
        ({ id }) => id === decision.studentId,
      );
      if (!isOwnChild) throw Refusal.notFound();
      checkDecision(trip, consentsIn(store, school.id)(trip, decision.studentId), decision);

      const snapshot = trip.data;
      tripDecisionsIn(store).add(school.id, user.id, { ...decision, tripId: trip.id, snapshot });
      notifyAll(call, noticesOfTripDecision(trip, decision, store));
      call.reloadScreens();
    },
  );

  api.get("/trips/:id/history", (call): { items: TripHistoryEntry[] } => {
    const { store, school, user, params } = call;
    // Also for cancelled trips: the guardians' decisions must stay provable.
    const trip = readRecord(call, params.id, { includeArchived: true });
    const visible = visibleTo(store, user);
    const items = tripDecisionsIn(store)
      .list(school.id)
      .filter(
        ({ data }) =>
          data.tripId === trip.id && (!isFamily(user.role) || visible.hasPupil(data.studentId)),
      )
      .map(({ id, createdAt, data }): TripHistoryEntry => {
        const { accepted, eventVersion, responseVersion, snapshot } = data;
        const studentName = store.people.nameOf(data.studentId);
        return {
          id,
          studentName,
          accepted,
          createdAt,
          eventVersion,
          responseVersion,
          snapshot,
        };
      });
    return { items };
  });

  api.get("/trips/:id/participants.csv", (call) => {
    call.allow(teachingStaffRoles);
    const trip = findTrip(call);
    return participantsFile(call, trip, participantsOf(visibleTo(call.store, call.user), trip));
  });
};

function findTrip(call: Call<"id">): TripRecord {
  const record = readRecord(call, call.params.id);
  if (!isKind(record, "events") || !isTrip(record)) throw Refusal.notFound();
  return record;
}

/**
 * The pupils that the trip is for, as far as the user may see them: those of its class, or of the
 * whole school if it has no class.
 */
const participantsOf = (visible: VisiblePeople, { classId }: TripRecord) =>
  classId ? visible.pupilsOf(classId) : visible.pupils;

const startOf = ({ data }: TripRecord) => `${data.day} ${data.start}`;

/** Rejects a decision that is not needed, too late, or based on an outdated version. */
function checkDecision(
  { version, data }: TripRecord,
  { responseVersion, lastDecision }: TripConsent,
  decision: TripDecision,
): void {
  const now = warsawDateTime();
  if (!data.consentRequired) {
    throw new Refusal(409, "Organizator nie zbiera zgód przez aplikację.", "NO_CONSENT_REQUIRED");
  }
  if (decision.eventVersion !== version) {
    throw new Refusal(
      409,
      "Szkoła zmieniła informacje o wycieczce. Przeczytaj je i zdecyduj ponownie.",
      "CONFLICT",
    );
  }
  if (decision.responseVersion !== responseVersion) {
    throw new Refusal(
      409,
      "W sprawie tego dziecka zapisano już nowszą decyzję. Sprawdź ją i zdecyduj ponownie.",
      "CONFLICT",
    );
  }
  if (`${data.day} ${data.start}` <= now) {
    throw new Refusal(409, "Wycieczka już się rozpoczęła. Skontaktuj się ze szkołą.", "STARTED");
  }
  // If the school has changed the trip, a consent can be renewed until departure.
  const isLate = data.consentDeadline !== "" && data.consentDeadline < now.slice(0, 10);
  if (decision.accepted && isLate && !lastDecision?.data.accepted) {
    throw new Refusal(
      409,
      "Termin odpowiedzi już minął. Zapytaj organizatora, czy dziecko może jeszcze dołączyć.",
      "DEADLINE_PASSED",
    );
  }
}
