import { z } from "zod";
import { optionalText } from "../../../src/core/school/fieldRules";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { checkPupil, type VisiblePeople, visibleTo } from "../../rights";
import { noticesOfChangedSlot } from "./slotNotices";
import { isFinal, type Slot, type StoredSlot, slotAccess, slotHasStarted, slotsIn } from "./slots";

const version = z.number().int();
const decisionInput = z.discriminatedUnion("action", [
  z.strictObject({
    action: z.literal("BOOK"),
    version,
    studentId: z.string(),
    topic: optionalText(240),
  }),
  z.strictObject({ action: z.enum(["RELEASE", "CANCEL", "COMPLETE"]), version }),
]);
type Decision = z.infer<typeof decisionInput>;

/** Books, releases, cancels or completes a consultation slot. */
export function decideSlot(call: Call<"id">): void {
  const { store, school, user, params } = call;
  const decision = call.read(decisionInput);
  const slot = slotsIn(store).find(school.id, params.id);
  if (!slot) throw Refusal.notFound();
  const data = decide(call, visibleTo(store, user), slot, decision);
  const decided = slotsIn(store).update(school.id, slot, data, decision.version);
  notifyAll(call, noticesOfChangedSlot(store, decided, slot));
  call.reloadScreens();
}

/**
 * Returns the slot after the decision. If two families book it at the same time, the first one gets
 * it.
 */
function decide(call: Call, visible: VisiblePeople, slot: Slot, decision: Decision): StoredSlot {
  const { own, canBook, canRelease, canManage } = slotAccess(call, visible, slot);
  const { reservation, ...details } = slot.data;
  // A parent who saw the slot as free learns that it is taken, but not by whom.
  const isClassParent = call.user.role === "PARENT" && visible.hasClass(details.classId);
  if (!own && !canManage && !isClassParent) throw Refusal.notFound();

  if (decision.action === "BOOK") {
    call.allow(["PARENT"]);
    if (own && !isFinal(slot)) {
      throw slotChanged("Ta rozmowa jest już zarezerwowana dla Twojej rodziny.");
    }
    if (!canBook) {
      throw slotChanged("Ten termin nie jest już wolny. Zamknij to okno i wybierz inny.");
    }
    const { studentId, topic } = decision;
    checkPupil(visible, details.classId, studentId);
    return {
      ...details,
      status: "BOOKED",
      reservation: { studentId, parentId: call.user.id, topic },
    };
  }
  if (decision.action === "RELEASE") {
    call.allow(["PARENT"]);
    if (!canRelease) throw slotChanged("Tej rezerwacji nie można już odwołać.");
    return { ...details, status: "OPEN" };
  }
  if (!canManage) throw Refusal.forbidden();
  if (isFinal(slot)) throw slotChanged("To spotkanie zostało już zakończone lub odwołane.");
  if (decision.action === "CANCEL") return { ...slot.data, status: "CANCELLED" };
  if (!slotHasStarted(slot)) throw slotChanged("To spotkanie jeszcze się nie zaczęło.");
  return { ...slot.data, status: "COMPLETED" };
}

const slotChanged = (message: string) => new Refusal(409, message, "SLOT_CHANGED");
