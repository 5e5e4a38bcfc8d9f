import type { ConsultationAction, ConsultationParty, ConsultationSlot } from "./consultationSlot";
import { hasEndedBy, hasStartedBy } from "./consultationTimes";

export const consultationViewLabels = {
  upcoming: "Nadchodzące",
  mine: "Moje rezerwacje",
  all: "Wszystkie",
};

export type ConsultationView = keyof typeof consultationViewLabels;

/** Staff have no bookings of their own. */
export const viewsFor = (party: ConsultationParty): ConsultationView[] =>
  party === "staff" ? ["upcoming", "all"] : ["upcoming", "mine", "all"];

const isFinal = ({ status }: ConsultationSlot) => status === "CANCELLED" || status === "COMPLETED";

export function isInView(slot: ConsultationSlot, view: ConsultationView, now: number): boolean {
  if (view === "mine") return slot.own;
  return view === "all" || (!isFinal(slot) && !hasEndedBy(slot, now));
}

export const isAvailable = (slot: ConsultationSlot, now: number) =>
  slot.status === "OPEN" && !hasStartedBy(slot, now);

/**
 * A booked consultation is highlighted while it takes place. A family's own booking is highlighted
 * even before it starts.
 */
export const isHighlighted = (slot: ConsultationSlot, now: number) =>
  slot.status === "BOOKED" && !hasEndedBy(slot, now) && (slot.own || hasStartedBy(slot, now));

/** The actions that the user may take on a slot, in the order of the buttons. */
export function actionsOf(
  slot: ConsultationSlot,
  now: number,
): (ConsultationAction | "CALENDAR")[] {
  const { canBook, canRelease, canManage, own, status } = slot;
  const hasFamily = status === "BOOKED" || status === "COMPLETED";
  const isManaged = canManage && !isFinal(slot);
  return [
    canBook && ("BOOK" as const),
    canRelease && ("RELEASE" as const),
    (own || canManage) && hasFamily && ("CALENDAR" as const),
    isManaged && ("CANCEL" as const),
    isManaged && hasStartedBy(slot, now) && ("COMPLETE" as const),
  ].filter((action) => action !== false);
}
