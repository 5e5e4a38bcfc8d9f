import { afterAll, expect, it } from "vitest";
import type { OwnOrder } from "../../../src/administration/commerce/planOrder";
import { legalDocumentsVersion } from "../../../src/business/seller";
import { demoSchoolId } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";
import { addMember } from "../addMember";
import { allOrders, changeOrder, confirmPayment } from "../commerce/orders";
import { createSpace } from "../createSpace";
import { plansIn } from "../planStore";

const school = openSchool();
afterAll(school.close);

const ordersOf = async (who: Visitor): Promise<OwnOrder[]> =>
  (await who.get("/billing/orders")).body.items;
const newOrder = (change: object = {}) => ({
  requestId: crypto.randomUUID(),
  planId: "cala-szkola",
  period: "monthly",
  legalVersion: legalDocumentsVersion,
  acceptTerms: true,
  startNow: true,
  ...change,
});
const pay = (id: string) => {
  const { store } = school;
  const placed = allOrders(store).find(({ order }) => order.id === id);
  return placed && store.write(() => confirmPayment(store, placed));
};

it("saves a repeated order once, although this server takes no payments", async () => {
  const deputy = await school.as("vice_director");
  const request = newOrder();
  for (const _ of [1, 2]) {
    const { status, body } = await deputy.post("/billing/checkout", request);
    expect(status).toBe(503);
    expect(body.error).toContain("Zamówienie jest zapisane, ale nieopłacone");
  }
  const [order, ...others] = await ordersOf(deputy);
  expect(others).toEqual([]);
  expect(order).toMatchObject({ amount_cents: 449_00, status: "PENDING", period_end: "" });
  const other = { ...request, period: "annual" };
  expect((await deputy.post("/billing/checkout", other)).body.code).toBe("REQUEST_REPEATED");

  // The subscription renews itself, and each paid period is a separate order.
  expect(pay(order?.id ?? "")).toBe(true);
  expect(pay(order?.id ?? "")).toBe(false);
  const [period, contract] = await ordersOf(deputy);
  expect(contract).toMatchObject({ id: order?.id, status: "ACTIVE", period_end: "2027-01-10" });
  expect(period).toMatchObject({ parent_order_id: order?.id, status: "COMPLETED" });
  expect((await deputy.post("/billing/checkout", request)).body.code).toBe("ALREADY_PAID");
  expect((await deputy.get("/account-deletion")).body.subscriptionActive).toBe(true);
  const deletion = { password: school.password, confirm: true };
  expect((await deputy.post("/account-deletion", deletion)).body.code).toBe("SUBSCRIPTION_ACTIVE");
});

it("extends a school's plan for all its buyers, and rejects a second subscription", async () => {
  const { store } = school;
  const { id: schoolId } = createSpace(store, {
    name: "Dwoje",
    accountType: "SCHOOL",
    isTest: true,
  });
  const [head, deputy] = (["DIRECTOR", "VICE_DIRECTOR"] as const).map((role) =>
    school.signedIn(
      addMember(store, { schoolId, role, name: "Jan", email: `${role}@dwoje.example` }),
    ),
  ) as [Visitor, Visitor];
  const checkoutPaths = { stripe: "/billing/checkout", p24: "/billing/p24/checkout" };
  const buy = async (who: Visitor, provider: "stripe" | "p24", period: string) => {
    const { body } = await who.post(checkoutPaths[provider], newOrder({ period }));
    if (body.code === "PAYMENTS_UNAVAILABLE") pay((await ordersOf(who))[0]?.id ?? "");
    return [body.code, plansIn(store).subscriptionOf(schoolId)?.paidUntil];
  };
  // Each saved order gets this code, since this server takes no payments.
  const saved = "PAYMENTS_UNAVAILABLE";
  expect(await buy(head, "p24", "annual")).toEqual([saved, "2027-12-10"]);
  expect(await buy(deputy, "p24", "monthly")).toEqual([saved, "2028-01-10"]);
  // A subscription starts today, so its first month ends before the time that is already paid.
  expect(await buy(deputy, "stripe", "monthly")).toEqual([saved, "2028-01-10"]);
  expect(await buy(head, "stripe", "monthly")).toEqual(["ALREADY_RENEWED", "2028-01-10"]);
});

it("keeps a plan that is paid for when an older subscription for another plan renews", async () => {
  const { store } = school;
  const { id: schoolId } = createSpace(store, { name: "W", accountType: "SCHOOL", isTest: true });
  const member = { schoolId, role: "DIRECTOR", name: "Jan", email: "jan@w.example" } as const;
  const head = school.signedIn(addMember(store, member));
  await head.post("/billing/checkout", newOrder({ planId: "szkola-start" }));
  const subscriptionId = (await ordersOf(head))[0]?.id ?? "";
  expect(pay(subscriptionId)).toBe(true);
  await head.post("/billing/p24/checkout", newOrder({ period: "annual" }));
  expect(pay((await ordersOf(head))[0]?.id ?? "")).toBe(true);

  const renew = () => {
    const placed = allOrders(store).find(({ order }) => order.id === subscriptionId);
    if (placed) changeOrder(store, placed, { periodEnd: "2026-12-10" });
    expect(pay(subscriptionId)).toBe(true);
    return plansIn(store).subscriptionOf(schoolId);
  };
  expect(renew()).toEqual({ planId: "cala-szkola", paidUntil: "2027-12-10" });
  plansIn(store).subscribe(schoolId, { planId: "cala-szkola", paidUntil: "2026-12-10" });
  expect(renew()).toEqual({ planId: "szkola-start", paidUntil: "2027-01-10" });
});

it("starts a period that was bought early when the current one ends", async () => {
  const parent = await school.as("parent");
  const personalPlan = async () => (await parent.get("/bootstrap")).body.entitlements.personal;
  expect(await personalPlan()).toBeUndefined();
  for (const end of ["2027-01-10", "2027-02-10"]) {
    await parent.post("/billing/p24/checkout", newOrder({ planId: "dom-i-rodzenstwo" }));
    const [order] = await ordersOf(parent);
    expect(pay(order?.id ?? "")).toBe(true);
    expect((await ordersOf(parent))[0]?.period_end).toBe(end);
  }
  expect(await personalPlan()).toEqual({ name: "Dom i rodzeństwo" });
  const head = (await (await school.as("director")).get("/bootstrap")).body.entitlements;
  expect([head.schoolPlan, head.personal]).toEqual(["Cała szkoła", undefined]);
});

it("keeps a user's newer plan when their older subscription renews", async () => {
  const { store } = school;
  const member = { role: "TEACHER", name: "Ida", email: "ida@demo.example" } as const;
  const teacher = school.signedIn(addMember(store, { schoolId: demoSchoolId, ...member }));
  const personalPlan = async () => (await teacher.get("/bootstrap")).body.entitlements.personal;
  await teacher.post("/billing/checkout", newOrder({ planId: "pracownia" }));
  const subscriptionId = (await ordersOf(teacher))[0]?.id ?? "";
  expect(pay(subscriptionId)).toBe(true);
  await teacher.post("/billing/p24/checkout", newOrder({ planId: "pracownia-plus" }));
  expect(pay((await ordersOf(teacher))[0]?.id ?? "")).toBe(true);
  expect(await personalPlan()).toEqual({ name: "Pracownia Plus" });

  const placed = allOrders(store).find(({ order }) => order.id === subscriptionId);
  if (placed) changeOrder(store, placed, { periodEnd: "2026-12-10" });
  expect(pay(subscriptionId)).toBe(true);
  expect(await personalPlan()).toEqual({ name: "Pracownia Plus" });
});

it.each([
  ["a plan without a price", "director", { planId: "zespol-szkol" }, "NO_PRICE"],
  ["a plan for another type of client", "director", { planId: "dom" }, "NOT_FOUND"],
  ["a test plan", "director", { planId: "szkola-probna" }, "NOT_FOUND"],
  ["terms that have changed", "director", { legalVersion: "2020-01-01.1" }, "TERMS_CHANGED"],
  ["an order without consent", "director", { startNow: false }, "INVALID_DATA"],
  ["an order without a requestId", "director", { requestId: undefined }, "INVALID_DATA"],
  ["an order by a counsellor", "counselor", {}, "FORBIDDEN"],
])("rejects %s", async (_what, account, change, code) => {
  const who = await school.as(account);
  const before = await ordersOf(who);
  expect((await who.post("/billing/p24/checkout", newOrder(change))).body.code).toBe(code);
  expect(await ordersOf(who)).toEqual(before);
});

it("shows buyers only their own orders, receipts and invoice data", async () => {
  const [head, teacher] = [await school.as("director"), await school.as("teacher")];
  const [own, others] = [await ordersOf(head), await ordersOf(teacher)];
  const receipt = (id = "") => `/billing/orders/${id}/receipt.json`;
  const { body } = await head.get(receipt(own[0]?.id));
  expect(body).toMatchObject({ order: own[0]?.id, terms: { version: legalDocumentsVersion } });
  expect((await head.get(receipt(others[0]?.id))).status).toBe(404);

  const buyer = {
    name: "Anna",
    taxId: "",
    street: "Leśna 1",
    postalCode: "00-001",
    city: "Miłogród",
    email: "anna@poczta.example",
    country: "PL",
  };
  const save = (change: object, version = 1) =>
    teacher.send("PUT", "/billing/profile", { version, buyer: { ...buyer, ...change } });
  expect((await save({ taxId: "1234567803" })).body.error).toBe("Sprawdź NIP odbiorcy.");
  expect((await save({ postalCode: "00001" })).body.error).toContain("00-000");
  expect((await save({ city: " " })).body.issues[0].path).toBe("buyer.city");
  expect((await save({})).status).toBe(200);
  expect((await teacher.get("/billing/profile")).body).toEqual({ version: 2, buyer });
  expect((await head.get("/billing/profile")).body.buyer.name).not.toBe(buyer.name);
  expect((await save({ name: "Inna" })).body.code).toBe("CONFLICT");
  expect((await teacher.post("/billing/portal")).body.code).toBe("NO_SUBSCRIPTION");
});
