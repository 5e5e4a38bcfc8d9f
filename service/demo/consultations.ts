import { warsawMoment } from "../../src/core/time/dates";
import { type StoredSlot, slotsIn } from "../journal/consultations/slots";
import type { Store } from "../store/openStore";
import { createComposer, momentOf } from "./composer";
import { demoFamilies, pupilsOf } from "./families";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { demoId } from "./seeded";
import { consultationEvenings } from "./texts/consultations";

const MINUTE = 60_000;

/** The slots for talks with families, as far as the day has moved them on. */
export function addConsultations(store: Store, now: string): void {
  const { day } = createComposer(now);
  const yesterday = new Date(warsawMoment(now).getTime() - 1440 * MINUTE).toISOString();

  for (const {
    by,
    className,
    day: from,
    start,
    minutes,
    talks,
    ...place
  } of consultationEvenings) {
    const first = warsawMoment(`${day(from)} ${start}`).getTime();
    const reservationOf = ([name, topic]: readonly [string, string]) => {
      const pupil = pupilsOf(className).find((one) => one.name === name);
      const family = pupil && demoFamilies.find(({ children }) => children.includes(pupil));
      return family && { studentId: pupil.id, parentId: family.parent.id, topic };
    };
    for (const [index, talk] of talks.entries()) {
      const [startsAt = "", endsAt = ""] = [index, index + 1].map((slots) =>
        new Date(first + slots * minutes * MINUTE).toISOString(),
      );
      const reservation = typeof talk === "string" ? undefined : reservationOf(talk);
      const isOver = endsAt < yesterday;
      const status = reservation ? (isOver ? "COMPLETED" : "BOOKED") : "OPEN";
      const slot: StoredSlot = {
        ...place,
        classId: classIdOf(className),
        startsAt,
        endsAt,
        status: talk === "cancelled" ? "CANCELLED" : status,
        ...(reservation && { reservation }),
      };
      slotsIn(store).addDemo(demoSchoolId, {
        id: demoId(`consultation:${by}:${startsAt}`),
        ownerId: staffIdOf(by),
        createdAt: momentOf(`${day(Math.min(from, 0) - 3)} 14:30`),
        data: slot,
      });
    }
  }
}
