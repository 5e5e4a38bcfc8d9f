import { expect, it } from "vitest";
import type { ConsultationSlot } from "./consultationSlot";
import { actionsOf, type ConsultationView, isDueNow, isInView } from "./consultationViews";

const now = Date.parse("2026-12-15T15:10:00Z");

const slot = (change: Partial<ConsultationSlot>): ConsultationSlot => ({
  id: "1",
  classId: "5a",
  className: "5a",
  teacher: "Marta Poranek",
  startsAt: "2026-12-15 15:00:00",
  endsAt: "2026-12-15 15:20:00",
  status: "BOOKED",
  mode: "IN_PERSON",
  location: "sala 16",
  own: false,
  canBook: false,
  canRelease: false,
  canManage: false,
  version: 1,
  ...change,
});

const ahead = { startsAt: "2026-12-15T15:11:00Z", endsAt: "2026-12-15T15:31:00Z" };
const over = { startsAt: "2026-12-15T14:49:00Z", endsAt: "2026-12-15T15:09:00Z" };

it.each<[string, Partial<ConsultationSlot>, ConsultationView[]]>([
  ["a talk under way", {}, ["upcoming", "all"]],
  ["one that ended a minute ago", over, ["all"]],
  ["one that ends now", { endsAt: "2026-12-15T15:10:00Z" }, ["all"]],
  ["a cancelled one to come", { ...ahead, status: "CANCELLED" }, ["all"]],
  ["the family's own, held", { ...over, status: "COMPLETED", own: true }, ["mine", "all"]],
])("shows %s", (_what, change, views) => {
  const all: ConsultationView[] = ["upcoming", "mine", "all"];
  expect(all.filter((view) => isInView(slot(change), view, now))).toEqual(views);
});

it.each<[string, Partial<ConsultationSlot>, string[]]>([
  ["a free slot, to a parent", { ...ahead, status: "OPEN", canBook: true }, ["BOOK"]],
  ["the family's own", { ...ahead, own: true, canRelease: true }, ["RELEASE", "CALENDAR"]],
  ["the family's own, held", { status: "COMPLETED", own: true }, ["CALENDAR"]],
  ["the family's own, cancelled", { status: "CANCELLED", own: true }, []],
  ["a free slot, to its teacher", { ...ahead, status: "OPEN", canManage: true }, ["CANCEL"]],
  ["a booked one before its start", { ...ahead, canManage: true }, ["CALENDAR", "CANCEL"]],
  ["a booked one under way", { canManage: true }, ["CALENDAR", "CANCEL", "COMPLETE"]],
  ["a completed one, to its teacher", { status: "COMPLETED", canManage: true }, ["CALENDAR"]],
  ["a cancelled one, to its teacher", { status: "CANCELLED", canManage: true }, []],
])("offers for %s", (_what, change, actions) => {
  expect(actionsOf(slot(change), now)).toEqual(actions);
});

it("marks the talk under way, and to a family the one that it waits for", () => {
  expect(isDueNow(slot({}), now)).toBe(true);
  expect(isDueNow(slot(ahead), now)).toBe(false);
  expect(isDueNow(slot({ ...ahead, own: true }), now)).toBe(true);
  expect(isDueNow(slot({ ...over, own: true }), now)).toBe(false);
});
