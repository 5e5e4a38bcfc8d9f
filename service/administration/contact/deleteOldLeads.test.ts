import { afterAll, afterEach, expect, it, vi } from "vitest";
import type { LeadStatus } from "../../../src/business/lead";
import { demoId } from "../../demo/seeded";
import { openSchool } from "../../testing/openSchool";
import { deleteOldLeads } from "./deleteOldLeads";
import { leadsIn } from "./leadStore";

const school = openSchool();
afterAll(school.close);
afterEach(() => vi.useRealTimers());

it("deletes closed requests after the set number of months, except those that led to a contract", () => {
  const leads = leadsIn(school.store);
  const move = (number: string, status: LeadStatus) =>
    leads.setStatus(leads.find(demoId(`lead:${number}`)), status);
  const close = (number: string) => move(number, "CLOSED");
  const kept = () => leads.all().map(({ reference }) => reference.slice(-4));
  const closedAt = new Date("2027-03-31T10:00:00Z");
  vi.useFakeTimers({ now: closedAt, toFake: ["Date"] });
  // The first has led to a contract, the second has not.
  close("0371");
  close("0385");
  // Closing a case again changes nothing, and a client's case stays, even if it is opened again.
  close("0371");
  move("0371", "NEW");
  close("0371");

  vi.setSystemTime(new Date("2028-03-31T09:00:00Z"));
  deleteOldLeads(school.store);
  expect(kept()).toContain("0385");
  vi.setSystemTime(new Date("2028-03-31T11:00:00Z"));
  deleteOldLeads(school.store);
  expect(kept()).not.toContain("0385");
  expect(kept()).toEqual(expect.arrayContaining(["0371", "0418"]));
  expect(leads.repliesTo(demoId("lead:0366"))).toEqual([]);
});
