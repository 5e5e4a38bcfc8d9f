import { afterAll, expect, it } from "vitest";
import type { PlatformOverview } from "../../../src/administration/operations/platform";
import type { LeadDetail } from "../../../src/business/lead";
import { legalDocumentsVersion } from "../../../src/business/seller";
import { demoSchoolId } from "../../demo/ids";
import { demoId } from "../../demo/seeded";
import { openSchool, type Visitor } from "../../testing/openSchool";
import { allOrders, confirmPayment } from "../commerce/orders";

const school = openSchool();
afterAll(school.close);

const { people } = school.store;
const [owner, testOperator] = [await school.as("super_admin"), await school.as("corvanta_admin")];

const overview = async (who: Visitor): Promise<PlatformOverview> =>
  (await who.get("/platform")).body;

const client = {
  name: "Szkoła w Brzozówce",
  code: "sp-brzozowka",
  accountType: "SCHOOL",
  planId: "szkola-start",
  isTest: false,
  ownerName: "Katarzyna Listek",
  ownerEmail: "k.listek@brzozowka.example",
  ownerPassword: "haslo-na-start",
};

it("shows all schools to the platform's owner, and only test schools to other operators", async () => {
  const all = await overview(owner);
  expect(all.scope).toBe("ALL");
  expect(all.leads[0]).toMatchObject({ status: "NEW", phone: "600 100 341" });
  const demo = all.schools.find(({ code }) => code === "DEMO");
  const active = people.usersOf(demoSchoolId).filter((user) => user.active).length;
  expect(demo).toMatchObject({ users: active, status: "ACTIVE" });
  expect(all.schools.find(({ code }) => code === "SP3-WIERZBINY")?.status).toBe("PAST_DUE");

  const some = await overview(testOperator);
  expect(some).toMatchObject({ scope: "TEST", leads: [] });
  const codes = some.schools.map(({ code }) => code);
  expect(codes).toContain("DEMO");
  expect(codes).not.toContain("LATAWIEC");
  const real = all.schools.find(({ code }) => code === "LATAWIEC")?.id;
  expect((await testOperator.get(`/platform/clients/${real}`)).status).toBe(404);
  expect((await owner.get(`/platform/clients/${real}`)).body.school.code).toBe("LATAWIEC");
});

it("creates a client whose owner can sign in at once", async () => {
  const first = await owner.post("/platform/clients", client);
  expect(first.status).toBe(200);
  // The response was lost, so the operator tries again.
  expect((await owner.post("/platform/clients", client)).body).toEqual(first.body);
  const made = (await overview(owner)).schools.find(({ code }) => code === "SP-BRZOZOWKA");
  expect(made).toMatchObject({ users: 1, plan_id: "szkola-start", status: "ACTIVE" });
  const { ownerEmail: email, ownerPassword: password } = client;
  const head = school.visitor();
  await head.post("/auth/login", { schoolCode: "sp-brzozowka", email, password });
  expect((await head.get("/bootstrap")).body.user.role).toBe("DIRECTOR");
});

// A repeated request gets the existing client's ID only if it has the owner's password. Without a
// limit, such requests could be used to guess that password.
it("limits password guesses in repeated requests for a new client", async () => {
  const repeat = async (who: Visitor, entered: object) =>
    (await who.post("/platform/clients", { ...client, isTest: true, planId: null, ...entered }))
      .status;
  // The password is right, but the operator may not see this client, since it is a real one.
  expect(await repeat(testOperator, {})).toBe(400);
  const demo = { code: "demo", name: people.school(demoSchoolId)?.name };
  const user = people.userByEmail(demoSchoolId, "director@demo.example");
  const account = { ...demo, ownerName: user?.name, ownerEmail: user?.email };
  for (let guess = 0; guess < 10; guess++) expect(await repeat(testOperator, account)).toBe(400);
  expect(await repeat(testOperator, { ...account, ownerPassword: school.password })).toBe(429);
});

it("gives a client the plan that its head has paid for, but not a teacher's personal plan", async () => {
  const buy = async (who: Visitor, planId: string) => {
    const requestId = crypto.randomUUID();
    const consents = { legalVersion: legalDocumentsVersion, acceptTerms: true, startNow: true };
    await who.post("/billing/p24/checkout", { requestId, planId, period: "monthly", ...consents });
    const placed = allOrders(school.store).find(({ order }) => order.data.requestId === requestId);
    if (!placed) throw new Error("no order");
    school.store.write(() => confirmPayment(school.store, placed));
    const { schools } = await overview(owner);
    return [placed.order.data.isTest, schools.find(({ id }) => id === placed.schoolId)?.plan_id];
  };
  const newSchool = people.schoolByCode("SP-BRZOZOWKA");
  const head = school.signedIn(people.usersOf(newSchool?.id ?? "")[0]);
  expect(await buy(head, "cala-szkola")).toEqual([false, "cala-szkola"]);
  expect(await buy(await school.as("teacher"), "pracownia")).toEqual([true, "szkola-start"]);
});

it.each([
  ["a code that is taken", { code: "Demo" }, "code"],
  ["the code of a client with another owner", { code: client.code, ownerName: "Jan" }, "code"],
  ["a code that is too short", { code: "abc" }, "code"],
  ["a plan for another type of client", { planId: "dom" }, "planId"],
  ["an unknown plan", { planId: "constructor" }, "planId"],
  ["a short password", { ownerPassword: "krótkie" }, "ownerPassword"],
])("rejects a new client with %s", async (_what, wrong, path) => {
  const { status, body } = await owner.post("/platform/clients", {
    ...client,
    code: "inny-kod",
    ...wrong,
  });
  expect([status, body.issues[0].path]).toEqual([400, path]);
  expect(people.schoolByCode("inny-kod")).toBeUndefined();
});

it("lets only the platform's owner create real clients and change public prices", async () => {
  const refused = await testOperator.post("/platform/clients", { ...client, code: "proba" });
  expect(refused.body.issues[0].path).toBe("isTest");
  const test = { ...client, code: "proba", isTest: true, planId: null };
  expect((await testOperator.post("/platform/clients", test)).status).toBe(200);
  const plan = {
    name: "Plan",
    monthlyCents: 100,
    annualCents: 1000,
    studentLimit: 5,
    features: [],
    active: true,
  };
  const save = async (id: string) =>
    (await testOperator.send("PUT", `/platform/plans/${id}`, plan)).status;
  expect([await save("szkola-probna"), await save("dom")]).toEqual([200, 403]);
});

const lead = demoId("lead:0418");
const readLead = async (): Promise<LeadDetail> => (await owner.get(`/contact/${lead}`)).body;

it("saves a repeated reply once", async () => {
  const reply = { requestId: crypto.randomUUID(), message: "  Zapraszamy na pokaz.  " };
  for (const _try of [1, 2]) {
    const { body } = await owner.post(`/contact/${lead}/reply`, reply);
    expect(body).toEqual({ delivery: "WAITING_SMTP_CONFIGURATION" });
  }
  expect((await readLead()).replies).toMatchObject([{ message: "Zapraszamy na pokaz." }]);
  const short = { requestId: crypto.randomUUID(), message: " ok " };
  expect((await owner.post(`/contact/${lead}/reply`, short)).status).toBe(400);
});

it("rejects replies to a closed lead, and an outdated status change", async () => {
  const setStatus = (version: number, status: string) =>
    owner.send("PUT", `/contact/${lead}/status`, { version, status });
  const { version } = (await readLead()).lead;
  expect((await owner.send("PATCH", `/platform/leads/${lead}`, { status: "PILOT" })).status).toBe(
    200,
  );
  expect((await setStatus(version, "CLOSED")).body.code).toBe("CONFLICT");
  expect((await setStatus(version + 1, "CLOSED")).status).toBe(200);
  expect((await setStatus(version + 1, "CLOSED")).status, "the first response was lost").toBe(200);
  const reply = { requestId: crypto.randomUUID(), message: "Jeszcze jedno" };
  expect((await owner.post(`/contact/${lead}/reply`, reply)).status).toBe(422);
  expect((await setStatus(version + 2, "NEW")).status).toBe(200);
  expect((await readLead()).lead.status).toBe("NEW");
});

const ai = `/platform/clients/${demoSchoolId}/ai`;

// The last value is the status that an operator of test schools gets for an empty request.
it.each([
  ["GET", "/platform", 200],
  ["GET", `/platform/clients/${demoSchoolId}`, 200],
  ["POST", "/platform/clients", 400],
  ["PUT", "/platform/plans/szkola-probna", 400],
  ["PATCH", `/platform/leads/${lead}`, 403],
  ["GET", ai, 200],
  ["PUT", ai, 400],
  ["GET", `${ai}/connections`, 200],
  ["PUT", `${ai}/connections`, 400],
  ["POST", `${ai}/connections/test`, 400],
  ["PATCH", `${ai}/connections/openai`, 400],
  ["GET", "/platform/ai/tavenor", 403],
  ["POST", "/platform/ai/tavenor/test", 403],
  ["GET", "/contact", 403],
  ["GET", `/contact/${lead}`, 403],
  ["PUT", `/contact/${lead}/status`, 403],
  ["POST", `/contact/${lead}/reply`, 403],
])("allows %s %s to platform operators only", async (method, path, status) => {
  const body = method === "GET" ? undefined : {};
  for (const person of ["director", "school_admin", "district_admin", "it_admin", "student"]) {
    expect((await (await school.as(person)).send(method, path, body)).status, person).toBe(403);
  }
  expect((await school.visitor().send(method, path, body)).status).toBe(401);
  expect((await testOperator.send(method, path, body)).status).toBe(status);
});
