import { afterAll, afterEach, expect, it, vi } from "vitest";
import type { LeadStatus } from "../../../src/business/lead";
import { demoId } from "../../demo/seeded";
import { openSchool } from "../../testing/openSchool";
import { deleteOldLeads } from "./deleteOldLeads";
import { leadsIn } from "./leadStore";

const school = openSchool();
afterAll(school.close);
afterEach(() => vi.useRealTimers());

it("deletes leads a set number of months after they were closed, except those with a contract", () => {
  const leads = leadsIn(school.store);
  const setStatus = (number: string, status: LeadStatus) =>
    leads.setStatus(leads.find(demoId(`lead:${number}`)), status);
  const close = (number: string) => setStatus(number, "CLOSED");
  const kept = () => leads.all().map(({ reference }) => reference.slice(-4));
  const closedAt = new Date("2027-03-31T10:00:00Z");
  vi.useFakeTimers({ now: closedAt, toFake: ["Date"] });
  // The first lead was won, so it has a contract. The second has none.
  close("0371");
  close("0385");
  // A lead with a contract is kept, even if it is closed twice, or opened and closed again.
  close("0371");
  setStatus("0371", "NEW");
  close("0371");

  vi.setSystemTime(new Date("2028-03-31T09:00:00Z"));
  deleteOldLeads(school.store);
  expect(kept()).toContain("0385");
  vi.setSystemTime(new Date("2028-03-31T11:00:00Z"));
  deleteOldLeads(school.store);
  expect(kept()).not.toContain("0385");
  // 0418 is still open.
  expect(kept()).toEqual(expect.arrayContaining(["0371", "0418"]));
  // This lead was closed before the test began. Its reply was deleted with it.
  expect(leads.repliesTo(demoId("lead:0366"))).toEqual([]);
});
