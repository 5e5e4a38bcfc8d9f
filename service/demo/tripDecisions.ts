/*
 * Fills in guardians' answers for trips that are already in the store, so the trips have to be
 * added first. Trips are recognised by title, and each answer keeps a snapshot of the trip version
 * it was given for. The mountain trip gets two rounds of answers with a change of departure
 * between them.
 */
import { recordRules } from "../../src/journal/records/recordRules";
import { type TripRecord, tripDecisionsIn } from "../journal/trips/tripConsents";
import type { Store } from "../store/openStore";
import { createDemoContext, timestampOf } from "./demoContext";
import { type DemoPupil, pupilsOf } from "./families";
import { demoSchoolId } from "./ids";
import { demoId } from "./seeded";
import type { DemoClassName } from "./staff";
import { tripTitles } from "./trips";

/** The lists contain positions in the class list. The demo parent's child is at 0. */
interface ClassDecisions {
  /** The version of the trip that the guardians decided about. */
  version: number;
  undecided?: readonly number[];
  refused?: readonly number[];
}

/** Adds the guardians' decisions. A few are missing, and one trip has changed since. */
export function addTripDecisions(store: Store, now: string): void {
  const { day, randomFor } = createDemoContext(now);
  const decisions = tripDecisionsIn(store);

  for (const trip of store.records.list(demoSchoolId, "events")) {
    const { title } = trip.data;
    if (title === tripTitles.railway) addDecisions(trip, "5a", { version: 1, refused: [12] });
    if (title === tripTitles.toys) {
      addDecisions(trip, "5a", { version: 1, undecided: [0, 4, 9, 15], refused: [7] });
    }
    if (title === tripTitles.mountains) {
      addDecisions(trip, "7b", { version: 1, undecided: [5], refused: [8] });
      // This has to come between the two rounds, because the second looks up version 2 in the
      // history and adds nothing if it isn't there. The version check keeps a repeated run from
      // moving the trip again.
      if (trip.version === 1) moveDeparture(trip);
      addDecisions(trip, "7b", { version: 2, undecided: [0, 3, 5, 8, 11] });
    }
  }

  function addDecisions(trip: TripRecord, className: DemoClassName, decided: ClassDecisions): void {
    const { version, undecided = [], refused = [] } = decided;
    const revision = store.records.history(trip.id).find((entry) => entry.version === version);
    if (!revision) return;
    const snapshot = recordRules.events.parse(revision.data);
    const start = Date.parse(revision.createdAt);
    const deadline = `${snapshot.consentDeadline} 20:00`;
    // Answers end at the deadline or now, whichever is earlier. The comparison is between strings,
    // so `now` must also start with the date, then the time.
    const end = Date.parse(timestampOf(deadline < now ? deadline : now));
    const decide = (pupil: DemoPupil, accepted: boolean) => {
      // The version is part of the id, so a pupil's answers in two rounds stay separate.
      const id = demoId(`trip decision:${trip.id}:${version}:${pupil.id}`);
      const moment = start + randomFor(id).next() * Math.max(0, end - start);
      // Move decisions from the night to the evening before.
      const isNight = new Date(moment).getUTCHours() < 5;
      // 03:00 UTC becomes 20:00 the day before. The lower bound keeps an answer from predating the
      // version it is about.
      const decidedAt = Math.max(start, isNight ? moment - 7 * 3_600_000 : moment);
      const [ownerId = ""] = store.people.guardiansOf(pupil.id);
      decisions.addDemo(demoSchoolId, {
        id,
        ownerId,
        createdAt: new Date(decidedAt).toISOString(),
        data: {
          tripId: trip.id,
          studentId: pupil.id,
          eventVersion: version,
          responseVersion: version,
          accepted,
          snapshot,
        },
      });
    };
    for (const [index, pupil] of pupilsOf(className).entries()) {
      // A position in both lists counts as undecided. Pupils in neither list get an acceptance.
      if (!undecided.includes(index)) decide(pupil, !refused.includes(index));
    }
  }

  function moveDeparture(trip: TripRecord): void {
    const description = `Zmiana: wyjeżdżamy o 7:15, pół godziny wcześniej niż planowaliśmy.\n\n${trip.data.description}`;
    // Works on a copy, so `trip` itself still holds version 1 afterwards.
    const changed = { ...trip, version: 2, data: { ...trip.data, start: "07:15", description } };
    store.records.write(changed, 1, {
      recordId: trip.id,
      version: 2,
      status: trip.status,
      actor: store.people.nameOf(trip.ownerId),
      reason: "Autokar podjeżdża wcześniej",
      createdAt: timestampOf(`${day(-3)} 16:05`),
    });
  }
}
