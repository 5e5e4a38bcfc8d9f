import { describe, expect, it } from "vitest";
import { filterTrips, type Trip, type TripConsentState, type TripData, tripReturn } from "./trips";

const data: TripData = {
  type: "Wycieczka",
  title: "Zoo",
  day: "2026-12-10",
  start: "08:30",
  returnDay: "",
  returnTime: "",
  location: "",
  description: "",
  consentRequired: true,
  consentDeadline: "",
  cost: 0,
  organizerPhone: "",
};

const trip = (id: string, day: string, classId: string, ...states: TripConsentState[]): Trip => ({
  id,
  classId,
  version: 1,
  data: { ...data, day },
  counts: { accepted: 0, pending: 0, declined: 0 },
  participants: states.map((status) => ({ id: status, name: "", status, responseVersion: 1 })),
});

const trips = [
  trip("next week", "2026-12-17", "5a", "ACCEPTED", "RECONFIRM_REQUIRED"),
  trip("today", "2026-12-10", "4a", "ACCEPTED", "DECLINED"),
  trip("yesterday", "2026-12-09", "5a"),
  trip("last month", "2026-11-05", "4a", "AWAITING"),
  { ...trip("called off", "2026-12-18", "5a"), calledOff: true },
];

it.each([
  ["upcoming", "", ["next week", "today"]],
  ["pending", "", ["next week", "last month"]],
  ["all", "", ["next week", "today", "yesterday", "last month", "called off"]],
  ["all", "5a", ["next week", "yesterday", "called off"]],
  ["pending", "4a", ["last month"]],
] as const)("filters the trips: %s, class %j", (scope, classId, shown) => {
  const found = filterTrips(trips, { scope, classId }, "2026-12-10");
  expect(found.map(({ id }) => id)).toEqual(shown);
});

describe("the return time", () => {
  it.each([
    ["is empty until the time is known", { returnDay: "2026-12-11" }, ""],
    [
      "is on the day of departure if there is no other day",
      { returnTime: "14:00" },
      "2026-12-10 · 14:00",
    ],
    ["is on the given day", { returnDay: "2026-12-11", returnTime: "18:00" }, "2026-12-11 · 18:00"],
  ])("%s", (_when, change, text) => expect(tripReturn({ ...data, ...change })).toBe(text));
});
