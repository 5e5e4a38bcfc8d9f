import { z } from "zod";
import {
  type Consultations,
  consultationDurations,
  consultationStaffRoles,
} from "../../../src/journal/consultations/consultationSlot";
import { notifyAll } from "../../communication/notify";
import { calendarFile } from "../../files/calendarFile";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { checkClass, visibleTo } from "../../rights";
import { decideSlot } from "./decideSlot";
import { noticesOfNewSlot } from "./slotNotices";
import { isFinal, type Slot, showSlots, slotsIn } from "./slots";

const LIST_LIMIT = 200;
const PAST_DAYS = 30;
const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

const newSlotInput = z.strictObject({
  classId: z.string(),
  startsAt: z.iso.datetime().transform((stamp) => new Date(stamp).toISOString()),
  duration: z.literal(consultationDurations),
  mode: z.enum(["IN_PERSON", "ONLINE"]),
  location: z.string().trim().min(2).max(200),
});

/** Staff publish slots for consultations with families, and parents book them. */
export const consultations: ApiModule = (api) => {
  api.get("/consultations", listSlots);

  api.post(
    "/consultations",
    { history: inHistory("consultations", "dodano"), activity: "consultation" },
    publishSlot,
  );

  api.post(
    "/consultations/:id/decision",
    { history: inHistory("consultations", "zapisano decyzję"), activity: "consultation" },
    decideSlot,
  );

  api.get("/consultations/:id/calendar.ics", exportToCalendar);
};

/** Lists upcoming slots, the next one first, then those of the last 30 days, latest first. */
function listSlots(call: Call): Consultations {
  const now = new Date().toISOString();
  const since = new Date(Date.now() - PAST_DAYS * DAY).toISOString();
  const isAhead = ({ data }: Slot) => data.endsAt > now;
  const slots = slotsIn(call.store)
    .list(call.school.id)
    .filter(({ data }) => data.endsAt > since)
    .sort((one, other) => one.data.startsAt.localeCompare(other.data.startsAt));
  const past = slots.filter((slot) => !isAhead(slot)).reverse();
  const items = showSlots(call, [...slots.filter(isAhead), ...past]);
  return { items: items.slice(0, LIST_LIMIT), limited: items.length > LIST_LIMIT };
}

function publishSlot(call: Call): { id: string } {
  call.allow(consultationStaffRoles);
  const { store, school, user } = call;
  const { duration, ...input } = call.read(newSlotInput);
  const endsAt = new Date(Date.parse(input.startsAt) + duration * MINUTE).toISOString();
  checkClass(visibleTo(store, user), input.classId);
  if (input.startsAt <= new Date().toISOString()) {
    throw Refusal.field("startsAt", "Ten czas już minął. Wybierz późniejszy początek.");
  }
  const isTaken = slotsIn(store)
    .list(school.id, user.id)
    .some(
      (slot) => !isFinal(slot) && slot.data.startsAt < endsAt && input.startsAt < slot.data.endsAt,
    );
  if (isTaken) throw Refusal.field("startsAt", "Masz już w tym czasie inny termin konsultacji.");

  const slot = slotsIn(store).add(school.id, user.id, { ...input, endsAt, status: "OPEN" });
  notifyAll(call, noticesOfNewSlot(store, school.id, slot));
  call.reloadScreens();
  return { id: slot.id };
}

function exportToCalendar(call: Call<"id">): Response {
  const { store, school, params, origin } = call;
  const slot = slotsIn(store).find(school.id, params.id);
  const [shown] = slot ? showSlots(call, [slot]) : [];
  const isBooked = shown?.status === "BOOKED" || shown?.status === "COMPLETED";
  if (!slot || !shown || !isBooked) throw Refusal.notFound();
  const { id, own, teacher, className, mode, location, reservation } = shown;
  // `own` means that the user's family has booked the slot.
  const otherParty = own ? teacher : (reservation?.student ?? className);
  return calendarFile({
    ...shown,
    changedAt: slot.updatedAt,
    title: call.translate(`Konsultacja: ${otherParty}`),
    text: [reservation?.student, className, reservation?.topic].filter(Boolean).join("\n"),
    place: mode === "ONLINE" ? location : `${location}, ${school.name}`,
    link: `${origin}/app/consultations?open=${id}`,
  });
}
