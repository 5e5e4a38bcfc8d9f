import { afterAll, expect, it } from "vitest";
import type { SoldOrder } from "../../../src/administration/commerce/planOrder";
import {
  type CommerceConfig,
  legalDocumentsVersion,
  type PaymentProviderChange,
} from "../../../src/business/seller";
import { openSchool, type Visitor } from "../../testing/openSchool";
import { addMember } from "../addMember";
import { plansIn } from "../planStore";
import { allOrders, confirmPayment, endOfPeriod } from "./orders";

const school = openSchool();
afterAll(school.close);

const KEY = "tajny-klucz-operatora";
const configOf = async (who: Visitor): Promise<CommerceConfig> =>
  (await who.get("/commerce/config")).body;
const save = (who: Visitor, { version, company, providers }: CommerceConfig, change = {}) =>
  who.send("PUT", "/commerce/config", {
    version,
    company,
    providers: providers.map(({ hasSecret, hasSecondarySecret, ...provider }) => provider),
    ...change,
  });
const changeOf = (config: CommerceConfig, change: Partial<PaymentProviderChange>) => ({
  providers: config.providers
    .filter(({ provider }) => provider === change.provider)
    .map(({ hasSecret, hasSecondarySecret, ...provider }) => ({ ...provider, ...change })),
});

it("encrypts secrets, and returns only whether they exist", async () => {
  const owner = await school.as("super_admin");
  const before = await configOf(owner);
  const change = changeOf(before, { provider: "fakturownia", secret: KEY, enabled: true });
  expect((await save(owner, before, change)).status).toBe(200);
  expect((await save(owner, before, change)).status, "the first response was lost").toBe(200);
  const after = await owner.get("/commerce/config");
  expect(after.body.version).toBe(before.version + 1);
  expect(after.body.providers[2]).toMatchObject({ enabled: true, hasSecret: true });
  expect(after.text).not.toMatch(/tajny-klucz|"secret/);
  const stored = JSON.stringify(school.store.platformSettings("commerce").find("LIVE"));
  expect(stored).not.toContain("tajny");

  // Without a new secret, the stored one stays. Removing it is rejected, since the enabled
  // integration needs it.
  expect((await save(owner, after.body)).status).toBe(200);
  const now = await configOf(owner);
  expect(now.providers[2]?.hasSecret).toBe(true);
  const removal = changeOf(now, { provider: "fakturownia", removeSecret: true });
  expect((await save(owner, now, removal)).body.code).toBe("NOT_CONFIGURED");
  expect((await save(owner, before, { company: before.company })).body.code).toBe("CONFLICT");
});

it.each([
  ["company.taxId", { taxId: "123-456-78-03" }],
  ["company.postalCode", { postalCode: "00417" }],
  ["company.email", { email: "pomoc" }],
  ["company.website", { website: "http://corvanta.example" }],
  ["company.contactRetentionMonths", { contactRetentionMonths: 37 }],
  ["company.owner", { owner: "" }],
])("rejects an invalid %s", async (path, change) => {
  const owner = await school.as("super_admin");
  const config = await configOf(owner);
  const { body } = await save(owner, config, { company: { ...config.company, ...change } });
  expect(body.issues.map((issue: { path: string }) => issue.path)).toEqual([path]);
});

it("stores a separate seller for test schools, which the public never sees", async () => {
  const [owner, testOperator] = [await school.as("super_admin"), await school.as("corvanta_admin")];
  const config = await configOf(testOperator);
  expect(config).toMatchObject({ scope: "TEST", version: 1 });
  expect((await configOf(owner)).scope).toBe("LIVE");
  const company = { ...config.company, name: "Zmieniona" };
  expect((await save(testOperator, config, { company })).status).toBe(200);
  const { body } = await school.visitor().get("/public/commerce");
  expect(body).toMatchObject({ ready: false, legalVersion: legalDocumentsVersion });
  expect(body.company.name).toBe("");
  expect(body.company).not.toHaveProperty("bankAccount");
  const live = changeOf(config, { provider: "stripe", mode: "live" });
  expect((await save(testOperator, await configOf(testOperator), live)).status).toBe(403);
});

it("rejects users who are not platform operators", async () => {
  for (const account of ["director", "teacher", "parent", "district_admin"]) {
    const who = await school.as(account);
    const responses = await Promise.all([
      who.get("/commerce/config"),
      who.send("PUT", "/commerce/config", {}),
      who.get("/commerce/orders"),
      who.post("/commerce/orders/zam/invoice"),
      who.post("/commerce/orders/zam/invoice/reconcile", { invoiceId: "7" }),
    ]);
    expect(responses.map(({ status }) => status)).toEqual([403, 403, 403, 403, 403]);
  }
});

it("makes one invoice for a paid order of a real client", async () => {
  const { store } = school;
  const id = "5b0f0f6e-2f0a-4f7e-9a3c-0d4f8f1c1a11";
  store.people.saveSchool({
    id,
    code: "BRZOZA",
    name: "Szkoła w Brzozówce",
    accountType: "SCHOOL",
    isTest: false,
    version: 1,
    settings: { year: "2026/2027" },
  });
  const email = "szefowa@brzoza.example";
  const head = addMember(store, {
    schoolId: id,
    role: "DIRECTOR",
    name: "Ewa Brzoza",
    email,
    passwordHash: "",
  });
  const buyer = school.signedIn(head);
  const terms = { legalVersion: legalDocumentsVersion, acceptTerms: true, startNow: true };
  const newOrder = { requestId: crypto.randomUUID(), planId: "cala-szkola", period: "monthly" };
  await buyer.post("/billing/p24/checkout", { ...newOrder, ...terms });

  const [owner, testOperator] = [await school.as("super_admin"), await school.as("corvanta_admin")];
  const orders = async (who = owner): Promise<SoldOrder[]> =>
    (await who.get("/commerce/orders")).body.items;
  const sold = async () => (await orders()).find(({ is_test }) => !is_test);
  const path = `/commerce/orders/${(await sold())?.id}/invoice`;
  expect((await orders(testOperator)).some(({ is_test }) => !is_test)).toBe(false);
  expect((await testOperator.post(path)).status).toBe(404);
  expect((await owner.post(path)).body.code).toBe("NOT_PAID");

  const placed = allOrders(store).find(({ schoolId }) => schoolId === id);
  if (!placed) throw new Error("The order was not saved.");
  expect(store.write(() => confirmPayment(store, placed))).toBe(true);
  expect(plansIn(store).subscriptionOf(id)?.planId).toBe("cala-szkola");
  expect((await owner.post(path)).body.code).toBe("NO_BUYER");
  const address = { street: "Leśna 1", postalCode: "00-001", city: "Brzozówka", country: "PL" };
  const recipient = { ...address, name: "Gmina Brzozówka", taxId: "", email };
  await buyer.send("PUT", "/billing/profile", { version: 0, buyer: recipient });
  expect((await owner.post(path)).status).toBe(200);
  const invoiced = await sold();
  expect(invoiced).toMatchObject({ invoice_status: "REVIEW_REQUIRED", invoice_number: "" });
  expect(invoiced?.buyer_name).toBe("Gmina Brzozówka");
  expect((await owner.post(path)).status).toBe(200);
  expect((await sold())?.invoice_job_id).toBe(invoiced?.invoice_job_id);

  expect((await owner.post(`${path}/reconcile`, { invoiceId: "0123" })).status).toBe(400);
  expect((await owner.post(`${path}/reconcile`, { invoiceId: "4711" })).status).toBe(200);
  expect((await sold())?.invoice_number).toBe("4711");
  expect((await owner.post(`${path}/reconcile`, { invoiceId: "4712" })).status).toBe(409);

  const demo = (await orders()).find(({ is_test, paid_at }) => is_test && paid_at);
  expect((await owner.post(`/commerce/orders/${demo?.id}/invoice`)).body.code).toBe("TEST_ORDER");
});

it.each([
  ["2026-12-14", "monthly", "2027-01-14"],
  ["2027-01-31", "monthly", "2027-02-28"],
  ["2028-02-29", "annual", "2029-02-28"],
  ["2026-12-31", "annual", "2027-12-31"],
] as const)("from %s a %s period lasts until %s", (from, period, end) =>
  expect(endOfPeriod(from, period)).toBe(end),
);
