import { shortDay, warsawDateTime } from "../../../src/core/time/dates";
import { toGuardians } from "../../communication/noticeRecipients";
import type { AddressedNotice } from "../../communication/notify";
import { peopleOf } from "../../communication/peopleOf";
import type { Store } from "../../store/openStore";
import { type Slot, slotHasStarted, slotsIn } from "./slots";

const linkAndCategory = ({ id }: Slot) =>
  ({ link: `/app/consultations?open=${id}`, category: "calendar" }) as const;

/**
 * Teachers publish many slots one by one. While an earlier one is still free, don't notify parents
 * again.
 */
export function noticesOfNewSlot(store: Store, schoolId: string, slot: Slot): AddressedNotice[] {
  const { classId } = slot.data;
  const isKnown = slotsIn(store)
    .list(schoolId, slot.ownerId)
    .some(
      (other) =>
        other.id !== slot.id &&
        other.data.classId === classId &&
        other.data.status === "OPEN" &&
        !slotHasStarted(other),
    );
  if (isKnown) return [];
  const className = store.people.schoolClass(classId)?.name ?? "";
  return [
    {
      to: peopleOf(store, schoolId, classId).parents.map(({ id }) => id),
      title: "Nowe terminy konsultacji",
      body: `${store.people.nameOf(slot.ownerId)} · ${className}`,
      ...linkAndCategory(slot),
    },
  ];
}

const titles = {
  OPEN: "Odwołana rezerwacja konsultacji",
  BOOKED: "Zarezerwowana konsultacja",
  CANCELLED: "Odwołana konsultacja",
};

/**
 * Returns the notices for the teacher and all guardians of the pupil, after a slot was booked,
 * released or cancelled.
 */
export function noticesOfChangedSlot(store: Store, slot: Slot, before: Slot): AddressedNotice[] {
  const { status, startsAt } = slot.data;
  if (status === "COMPLETED") return [];
  const { studentId = "" } = slot.data.reservation ?? before.data.reservation ?? {};
  const [day = "", time] = warsawDateTime(new Date(startsAt)).split(" ");
  const notice = { title: titles[status], ...linkAndCategory(slot) };
  const bodyWith = (personId: string) =>
    [store.people.nameOf(personId), `${shortDay(day)}, ${time}`].filter(Boolean).join(" · ");
  return [
    { to: [slot.ownerId], body: bodyWith(studentId), ...notice },
    toGuardians(store, { studentId }, { body: bodyWith(slot.ownerId), ...notice }),
  ];
}
