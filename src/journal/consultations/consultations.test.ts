import { expect, it } from "vitest";
import type { ConsultationSlot } from "./consultationSlot";
import { actionsOf, type ConsultationView, isHighlighted, isInView } from "./consultationViews";

const now = Date.parse("2026-12-15T15:10:00Z");

const slot = (change: Partial<ConsultationSlot>): ConsultationSlot => ({
  id: "1",
  classId: "5a",
  className: "5a",
  teacher: "Marta Poranek",
  // A server may send UTC times without a "Z".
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
  ["a consultation that has started", {}, ["upcoming", "all"]],
  ["a consultation that ended a minute ago", over, ["all"]],
  ["a consultation that ends now", { endsAt: "2026-12-15T15:10:00Z" }, ["all"]],
  ["a cancelled one in the future", { ...ahead, status: "CANCELLED" }, ["all"]],
  [
    "the family's own after it was completed",
    { ...over, status: "COMPLETED", own: true },
    ["mine", "all"],
  ],
])("puts this into the right views: %s", (_what, change, views) => {
  const all: ConsultationView[] = ["upcoming", "mine", "all"];
  expect(all.filter((view) => isInView(slot(change), view, now))).toEqual(views);
});

it.each<[string, Partial<ConsultationSlot>, string[]]>([
  ["a parent and a free slot", { ...ahead, status: "OPEN", canBook: true }, ["BOOK"]],
  [
    "the family and their booking",
    { ...ahead, own: true, canRelease: true },
    ["RELEASE", "CALENDAR"],
  ],
  ["the family and their completed consultation", { status: "COMPLETED", own: true }, ["CALENDAR"]],
  ["the family and their cancelled consultation", { status: "CANCELLED", own: true }, []],
  ["the teacher and a free slot", { ...ahead, status: "OPEN", canManage: true }, ["CANCEL"]],
  [
    "the teacher and a booked slot before its start",
    { ...ahead, canManage: true },
    ["CALENDAR", "CANCEL"],
  ],
  [
    "the teacher and a consultation that has started",
    { canManage: true },
    ["CALENDAR", "CANCEL", "COMPLETE"],
  ],
  [
    "the teacher and a completed consultation",
    { status: "COMPLETED", canManage: true },
    ["CALENDAR"],
  ],
  ["the teacher and a cancelled slot", { status: "CANCELLED", canManage: true }, []],
])("offers the right actions: %s", (_what, change, actions) => {
  expect(actionsOf(slot(change), now)).toEqual(actions);
});

it("highlights a consultation that has started, and a family's own booking until it ends", () => {
  expect(isHighlighted(slot({}), now)).toBe(true);
  expect(isHighlighted(slot(ahead), now)).toBe(false);
  expect(isHighlighted(slot({ ...ahead, own: true }), now)).toBe(true);
  expect(isHighlighted(slot({ ...over, own: true }), now)).toBe(false);
});
