/*
 * Creates consultation slots for the weeks before and after the current one. Each consultation day
 * is cut into consecutive slots of equal length, one per entry in its talks, and an entry may be a
 * booking, a free slot or a cancelled one. Open slots that are still to come also produce notices.
 */
import { addDays, warsawMoment } from "../../src/core/time/dates";
import { noticesOfNewSlot } from "../journal/consultations/slotNotices";
import { slotsIn } from "../journal/consultations/slots";
import type { Store } from "../store/openStore";
import { addDemoNotice } from "./addDemoNotice";
import { createDemoContext, timestampOf } from "./demoContext";
import { demoFamilies, pupilsOf } from "./families";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { schoolDayFrom, schoolWeeks } from "./schoolDays";
import { demoId } from "./seeded";
import type { DemoClassName } from "./staff";
import { consultationDays } from "./texts/consultations";

const MINUTE = 60_000;

/** Adds last week's talks, and next week's free and booked slots. */
export function addConsultations(store: Store, now: string): void {
  const { monday } = createDemoContext(now);
  const weeks = schoolWeeks(monday, 1, 1);
  // The first week found is the past one and the last is the coming one. If there are none, both
  // fall back to the current Monday.
  const [last = monday, next = monday] = [weeks[0], weeks.at(-1)];

  for (const consultationDay of consultationDays) {
    const { by, className, week, weekday, start, minutes, mode, location, talks } = consultationDay;
    const isOver = week === "last";
    // The weekday is added directly, so 0 is the first day of the week. A day without classes
    // moves on to the next school day.
    const date = schoolDayFrom(addDays(isOver ? last : next, weekday));
    const first = warsawMoment(`${date} ${start}`).getTime();

    for (const [index, talk] of talks.entries()) {
      // One slot ends exactly where the next begins: from 16:00 with 15 minutes, index 2 runs from
      // 16:30 to 16:45.
      const [startsAt = "", endsAt = ""] = [index, index + 1].map((count) =>
        new Date(first + count * minutes * MINUTE).toISOString(),
      );
      // A string marks a slot that no parent has booked.
      const reservation = typeof talk === "string" ? undefined : reservationOf(className, talk);
      // The teacher has not marked the last talk of that day as completed yet.
      const bookedStatus = isOver && index < talks.length - 1 ? "COMPLETED" : "BOOKED";
      // This status applies whenever there is no reservation, so a booking whose pupil or family
      // is not found becomes an open slot.
      const freeStatus = talk === "cancelled" ? "CANCELLED" : "OPEN";
      const slot = slotsIn(store).addDemo(demoSchoolId, {
        id: demoId(`consultation:${by}:${startsAt}`),
        ownerId: staffIdOf(by),
        createdAt: timestampOf(`${addDays(isOver ? last : monday, -3)} 14:30`),
        data: {
          classId: classIdOf(className),
          startsAt,
          endsAt,
          status: reservation ? bookedStatus : freeStatus,
          mode,
          location,
          ...(reservation && { reservation }),
        },
      });
      if (isOver || slot.data.status !== "OPEN") continue;
      const { id: about, createdAt } = slot;
      for (const notice of noticesOfNewSlot(store, demoSchoolId, slot)) {
        addDemoNotice(store, notice, { about, createdAt, isRead: by !== "teacher" });
      }
    }
  }
}

function reservationOf(className: DemoClassName, [name, topic]: readonly [string, string]) {
  const pupil = pupilsOf(className).find((one) => one.name === name);
  // The pupil is compared as an object, not by id, so pupilsOf and demoFamilies must share the
  // same pupil objects.
  const family = pupil && demoFamilies.find(({ children }) => children.includes(pupil));
  return family && { studentId: pupil.id, parentId: family.parent.id, topic };
}
