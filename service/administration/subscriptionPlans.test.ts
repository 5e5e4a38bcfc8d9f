/*
 * Checks how prices are read, which plans the public offer shows, and who may change a plan with
 * what data. The tests share one school, and the publication test leaves "szkola-start" switched
 * off at its end.
 */
import { afterAll, expect, it } from "vitest";
import {
  planPrice,
  type SubscriptionPlan,
  validPriceCents,
} from "../../src/business/plans/subscriptionPlan";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const published = async (): Promise<SubscriptionPlan[]> =>
  (await school.visitor().get("/public")).body.plans;

const change = {
  name: "Szkoła Start",
  monthlyCents: 1999,
  annualCents: 0,
  studentLimit: 0,
  features: ["Dziennik", " "],
  active: true,
};

// 99.6 gives undefined although it would round to 100, while 100.4 gives 100. The lower limit
// therefore applies to the value before rounding.
it.each([
  [undefined, undefined],
  [null, undefined],
  ["", undefined],
  ["abc", undefined],
  [99.6, undefined],
  [100.4, 100],
  ["4900", 4900],
  [Number.POSITIVE_INFINITY, undefined],
])("reads the price %j as %j", (price, cents) => expect(validPriceCents(price)).toBe(cents));

it("publishes the active plans with their current prices", async () => {
  const plans = await published();
  expect(plans.map(({ id }) => id)).toContain("szkola-start");
  expect(plans.filter(({ is_test, active }) => is_test || !active)).toEqual([]);

  const owner = await school.as("super_admin");
  expect((await owner.send("PUT", "/platform/plans/szkola-start", change)).status).toBe(200);
  const plan = (await published()).find(({ id }) => id === "szkola-start");
  expect(plan).toMatchObject({
    monthly_cents: 1999,
    audience: "SCHOOL",
    features: ["Dziennik", " "],
  });
  // The annual price was saved as 0, which counts as no price and not as a free plan.
  expect(plan && planPrice(plan, "annual")).toBeUndefined();

  const off = { ...change, active: false };
  expect((await owner.send("PUT", "/platform/plans/szkola-start", off)).status).toBe(200);
  expect((await published()).map(({ id }) => id)).not.toContain("szkola-start");
});

// Each row spoils the valid body in at most one field. The rows with {} send valid data, so their
// 404 and 403 come from the plan id and the role.
it.each([
  ["super_admin", "unknown", {}, 404],
  ["super_admin", "dom", { monthlyCents: -1 }, 400],
  ["super_admin", "dom", { monthlyCents: 19.5 }, 400],
  ["super_admin", "dom", { name: " " }, 400],
  ["director", "dom", {}, 403],
])("%s who changes the plan %s with %j gets status %i", async (person, id, wrong, status) => {
  const visitor = await school.as(person);
  const response = await visitor.send("PUT", `/platform/plans/${id}`, { ...change, ...wrong });
  expect(response.status).toBe(status);
});
