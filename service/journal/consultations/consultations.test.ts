import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, expect, it } from "vitest";
import { addDays, warsawMoment, warsawToday } from "../../../src/core/time/dates";
import type {
  ConsultationAction,
  ConsultationSlot,
} from "../../../src/journal/consultations/consultationSlot";
import { demoFamilies } from "../../demo/families";
import { classIdOf, demoSchoolId, staffIdOf } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";
import { type StoredSlot, slotsIn } from "./slots";

const school = openSchool();
afterAll(school.close);

const people: Record<string, Visitor> = {};
beforeAll(async () => {
  // "parent" is Agnieszka Skowronek. She and Marcin Borówka have children in the same class.
  for (const name of [
    "teacher",
    "daniel.mgielka",
    "director",
    "parent",
    "student",
    "marcin.borowka",
    "igor.magnesik",
  ])
    people[name] = await school.as(name);
});
const as = (name: string) => people[name] as Visitor;

const childOf = (surname: string) =>
  demoFamilies
    .find(({ parent }) => parent.name.endsWith(surname))
    ?.children.find(({ className }) => className === "5a")?.id ?? "";
const antoni = childOf("Skowronek");
const maria = childOf("Borówka");

/** Each slot is on another day, since a teacher can't have two at the same time. */
let daysAhead = 60;
const nextStart = () => {
  daysAhead += 1;
  return warsawMoment(`${addDays(warsawToday(), daysAhead)} 16:00`).toISOString();
};
const newSlot = (change = {}) => ({
  classId: classIdOf("5a"),
  startsAt: nextStart(),
  duration: 20,
  mode: "IN_PERSON",
  location: "sala 16, parter",
  ...change,
});
const publish = async (change = {}): Promise<string> =>
  (await as("teacher").post("/consultations", newSlot(change))).body.id;

/** Stores a slot directly, since the API rejects one that has already begun. */
const storeSlot = (data: Partial<StoredSlot>) =>
  slotsIn(school.store).add(demoSchoolId, staffIdOf("teacher"), {
    classId: classIdOf("5a"),
    startsAt: new Date(Date.now() - 60_000).toISOString(),
    endsAt: new Date(Date.now() + 60_000).toISOString(),
    status: "OPEN",
    mode: "IN_PERSON",
    location: "sala 16",
    ...data,
  }).id;

const list = async (name: string): Promise<ConsultationSlot[]> =>
  (await as(name).get("/consultations")).body.items;
const find = async (name: string, id: string) => (await list(name)).find((slot) => slot.id === id);

const decide = (name: string, id: string, action: ConsultationAction, change = {}) =>
  as(name).post(`/consultations/${id}/decision`, { action, version: 1, ...change });
const book = (name: string, id: string, change = {}) =>
  decide(name, id, "BOOK", {
    studentId: name === "parent" ? antoni : maria,
    topic: "Ułamki; w domu",
    ...change,
  });

const notificationTitles = async (name: string) =>
  (await as(name).get("/notifications")).body.items.map(({ title }: { title: string }) => title);

it("gives a slot to the first of two parents, and hides the booking from other families", async () => {
  const id = await publish();
  expect(await find("parent", id)).toMatchObject({ canBook: true, own: false, location: "" });

  const { user, saveUser } = school.store.people;
  const teacher = user(staffIdOf("teacher"));
  if (teacher) saveUser({ ...teacher, active: false });
  expect(await find("parent", id), "of a teacher who has left").toBeUndefined();
  if (teacher) saveUser(teacher);

  const responses = await Promise.all([book("parent", id), book("marcin.borowka", id)]);
  expect(responses.map(({ status }) => status)).toEqual([200, 409]);
  expect(responses[1]?.body.error).toMatch(/^Ten termin nie jest już wolny/);

  expect(await find("marcin.borowka", id)).toBeUndefined();
  const reservation = {
    student: "Antoni Skowronek",
    parent: "Agnieszka Skowronek",
    topic: "Ułamki; w domu",
  };
  const booked = { status: "BOOKED", location: "sala 16, parter", reservation };
  expect(await find("parent", id)).toMatchObject({ ...booked, own: true, canRelease: true });
  expect(await find("teacher", id)).toMatchObject({ ...booked, own: false, canManage: true });
  expect(await find("director", id)).toMatchObject({ ...booked, canManage: true });
  expect(await find("daniel.mgielka", id)).toBeUndefined();
  // Pupils can't see what their parent wants to talk about.
  const seen = { ...reservation, topic: "" };
  expect(await find("student", id)).toMatchObject({ own: true, reservation: seen });

  const calendar = `/consultations/${id}/calendar.ics`;
  expect((await as("parent").get(calendar)).status).toBe(200);
  expect((await as("marcin.borowka").get(calendar)).status).toBe(404);
  expect((await as("daniel.mgielka").get(calendar)).status).toBe(404);
});

it("frees a slot that the parent gives up, and notifies the family if the school cancels it", async () => {
  const id = await publish();
  await book("parent", id);
  expect(await notificationTitles("teacher")).toContain("Zarezerwowana konsultacja");
  expect((await decide("marcin.borowka", id, "RELEASE", { version: 2 })).status).toBe(409);
  expect((await decide("parent", id, "RELEASE", { version: 2 })).status).toBe(200);
  expect((await book("marcin.borowka", id, { version: 3 })).status).toBe(200);

  expect((await decide("teacher", id, "CANCEL", { version: 4 })).status).toBe(200);
  expect(await notificationTitles("marcin.borowka")).toContain("Maria: odwołana konsultacja");
  expect(await find("marcin.borowka", id)).toMatchObject({
    status: "CANCELLED",
    own: true,
    canRelease: false,
  });
  expect(await find("parent", id)).toBeUndefined();
  expect((await decide("teacher", id, "CANCEL", { version: 5 })).status).toBe(409);
});

it("completes a consultation only after it has begun", async () => {
  const early = await publish();
  expect((await decide("teacher", early, "COMPLETE")).status).toBe(409);
  const reservation = { studentId: antoni, parentId: "", topic: "" };
  const begun = storeSlot({ status: "BOOKED", reservation });
  expect((await decide("parent", begun, "RELEASE")).status).toBe(409);
  expect((await decide("teacher", begun, "COMPLETE")).status).toBe(200);
  expect((await as("parent").get(`/consultations/${begun}/calendar.ics`)).status).toBe(200);
  expect((await book("parent", storeSlot({}))).status).toBe(409);
});

it("publishes a slot once if the request is repeated", async () => {
  const slot = newSlot();
  const body = { ...slot, requestId: randomUUID() };
  const first = await as("teacher").post("/consultations", body);
  const again = await as("teacher").post("/consultations", body);
  expect(again.body).toEqual(first.body);
  const another = await as("teacher").post("/consultations", slot);
  expect(another.body.error).toBe("Masz już w tym czasie inny termin konsultacji.");
});

it.each<[string, string, object, number]>([
  ["a parent as its teacher", "parent", {}, 403],
  ["a teacher of other classes", "igor.magnesik", {}, 400],
  ["a time that has passed", "teacher", { startsAt: "2026-01-05T15:00:00Z" }, 400],
  ["a time without a time zone", "teacher", { startsAt: "2036-01-05T15:00" }, 400],
  ["a length that is not offered", "teacher", { duration: 25 }, 400],
  ["a blank location", "teacher", { location: "   " }, 400],
])("rejects a slot with %s", async (_what, name, change, status) => {
  expect((await as(name).post("/consultations", newSlot(change))).status).toBe(status);
});

it("lets parents book only for their own children in the class", async () => {
  const id = await publish();
  expect((await book("parent", id, { studentId: maria })).status).toBe(400);
  expect((await book("student", id)).status).toBe(404);
  expect((await book("parent", id, { version: 7 })).body.code).toBe("CONFLICT");
});

it("lets neither other teachers nor parents cancel a slot", async () => {
  const id = await publish();
  expect((await decide("daniel.mgielka", id, "CANCEL")).status).toBe(404);
  expect((await decide("parent", id, "CANCEL")).status).toBe(403);
});

it("lists coming consultations first, then those of the last 30 days", async () => {
  const past = storeSlot({ startsAt: "2026-01-01T10:00:00Z", endsAt: new Date().toISOString() });
  const old = storeSlot({ endsAt: new Date(Date.now() - 31 * 86_400_000).toISOString() });
  const slots = await list("teacher");
  const now = new Date().toISOString();
  const ahead = slots.filter(({ endsAt }) => endsAt > now).map(({ startsAt }) => startsAt);
  expect(slots.slice(0, ahead.length).map(({ startsAt }) => startsAt)).toEqual(ahead.sort());
  const ids = slots.map(({ id }) => id);
  expect(ids.slice(ahead.length)).toContain(past);
  expect(ids).not.toContain(old);
});

it("notifies families once when a teacher publishes several slots", async () => {
  for (const _slot of [1, 2]) await as("daniel.mgielka").post("/consultations", newSlot());
  const { items } = (await as("parent").get("/notifications")).body;
  const notices = items.filter(({ body }: { body: string }) => body === "Daniel Mgiełka · 5a");
  expect(notices).toHaveLength(1);
});
