import { randomUUID } from "node:crypto";
import { afterAll, afterEach, expect, it, vi } from "vitest";
import { phoneRequiredMessage } from "../../../src/site/contact/leadRules";
import { openSchool } from "../../testing/openSchool";
import { leadsIn } from "./leadStore";

const school = openSchool();
afterAll(school.close);
afterEach(() => vi.useRealTimers());

const validLead = {
  name: "Elżbieta Jarzębina",
  school: "Szkoła Podstawowa nr 3 w Brzozowie",
  email: "Dyrekcja@sp3.example",
  phone: "",
  role: "Dyrektor",
  message: "Chcielibyśmy zobaczyć dziennik.",
  consent: true,
};
const sendLead = (change: object = {}) =>
  school.visitor().post("/public/leads", { ...validLead, ...change });
const leads = leadsIn(school.store);
const stored = (reference: string) => leads.all().find((lead) => lead.reference === reference);

it("saves a repeated request once, and shows it to the platform's owner", async () => {
  const requestId = randomUUID();
  const { status, body } = await sendLead({ requestId });
  expect(status).toBe(200);
  expect(body).toEqual({
    reference: expect.stringMatching(/^VE-\d{4}-\d{6}$/),
    delivery: "WAITING_SMTP_CONFIGURATION",
  });
  expect((await sendLead({ requestId })).body).toEqual(body);
  // The request is also recognized if the visitor has signed in since.
  const parent = await school.as("parent");
  expect((await parent.post("/public/leads", { ...validLead, requestId })).body).toEqual(body);
  expect((await sendLead({ requestId, message: "Inna treść" })).status).toBe(409);

  const owner = await school.as("super_admin");
  for (const list of [
    (await owner.get("/contact")).body.items,
    (await owner.get("/platform")).body.leads,
  ]) {
    const found = list.filter(({ email }: { email: string }) => email === "dyrekcja@sp3.example");
    expect(found).toMatchObject([{ reference: body.reference, status: "NEW" }]);
  }
});

it.each<[string, object, object]>([
  [
    "default values",
    {},
    { application: "VovazEzozer", topic: "Prezentacja dla szkoły", locale: "pl" },
  ],
  ["a number typed as text", { students: " 450 " }, { students: 450 }],
  ["a message with several lines", { message: " a\nb\nc " }, { message: "a\nb\nc" }],
  ["a plan", { plan: " cala-szkola ", billing: "annual" }, { plan: "cala-szkola" }],
  [
    "a phone number in any format",
    { preferredContact: "phone", phone: "+48 (60) 01-00" },
    { phone: "+48 (60) 01-00" },
  ],
])("accepts %s", async (_what, change, data) => {
  const { body } = await sendLead(change);
  expect(stored(body.reference)?.data).toMatchObject(data);
});

it("doesn't store an empty number of pupils, or fields that only validation needs", async () => {
  for (const students of ["", null]) {
    const { body } = await sendLead({ students, website: "" });
    const keys = Object.keys(stored(body.reference)?.data ?? {});
    expect(keys).toContain("topic");
    for (const key of ["students", "website", "consent"]) expect(keys).not.toContain(key);
  }
});

it.each([
  ["name", "A", undefined],
  ["name", "Jan\nKowalski", "To pole nie może zawierać nowej linii."],
  ["school", "x".repeat(201), undefined],
  ["email", "dyrekcja", undefined],
  ["phone", "1".repeat(51), undefined],
  ["role", "", undefined],
  ["students", "0", undefined],
  ["students", 200_001, undefined],
  ["students", "sto", undefined],
  ["message", " a ", undefined],
  ["consent", false, undefined],
  ["website", "https://spam.example", undefined],
  ["topic", "Nagroda", undefined],
  ["plan", "../plan", "Nieprawidłowy identyfikator pakietu."],
  ["plan", "a".repeat(41), "Nieprawidłowy identyfikator pakietu."],
  ["unknown", "x", undefined],
])("rejects %s %j", async (path, value, message = expect.any(String)) => {
  const { status, body } = await sendLead({ [path]: value });
  expect(status).toBe(400);
  expect(body.issues).toEqual([{ path, message }]);
});

it("rejects a request for a phone call without a phone number", async () => {
  const { body } = await sendLead({ preferredContact: "phone", phone: "600-10-0" });
  expect(body.issues).toEqual([{ path: "phone", message: phoneRequiredMessage }]);
});

it("limits the number of leads in a quarter of an hour, but still repeats earlier responses", async () => {
  const requestId = randomUUID();
  const { body } = await sendLead({ requestId });
  const statuses = new Set<number>();
  for (let count = 0; count < 50; count++) statuses.add((await sendLead()).status);
  expect([...statuses]).toEqual([200, 429]);
  expect((await sendLead({ requestId })).body).toEqual(body);
  vi.useFakeTimers({ now: Date.now() + 16 * 60_000, toFake: ["Date"] });
  expect((await sendLead()).status).toBe(200);
});
