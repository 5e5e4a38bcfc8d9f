import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, describe, expect, it } from "vitest";
import type { NotificationItem } from "../../../src/core/school/bootstrap";
import { addDays, warsawToday } from "../../../src/core/time/dates";
import type { Trip, TripHistoryEntry } from "../../../src/journal/trips/trips";
import { demoFamilies } from "../../demo/families";
import { classIdOf } from "../../demo/ids";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const classId = classIdOf("5a");
const [family, otherFamily] = demoFamilies;
const child = family?.children[0] ?? { id: "", name: "" };
const today = warsawToday();
const plan = {
  title: "Zoo",
  day: addDays(today, 9),
  start: "08:30",
  type: "Wycieczka",
  description: "Autokarem do lwów.",
  location: "Przed szkołą",
  consentRequired: true,
  consentDeadline: addDays(today, 5),
  cost: 30,
};

let teacher: Visitor;
let parent: Visitor;
/** The parent of another pupil in the class. */
let otherParent: Visitor;

beforeAll(async () => {
  [teacher, parent, otherParent] = await Promise.all([
    school.as("teacher"),
    school.as("parent"),
    school.as("marcin.borowka"),
  ]);
});

async function planTrip(change: object = {}): Promise<string> {
  const { body } = await teacher.post("/records/events", { classId, data: { ...plan, ...change } });
  return body.id;
}

const changeTrip = (id: string, version: number, change: object) =>
  teacher.send("PATCH", `/records/events/${id}`, {
    version,
    reason: "Nowe ustalenia",
    data: { ...plan, ...change },
  });

async function seenBy(person: Visitor, id: string) {
  const { items }: { items: Trip[] } = (await person.get("/trips")).body;
  const trip = items.find((item) => item.id === id);
  const own = trip?.participants.find((participant) => participant.id === child.id);
  return { trip, status: own?.status, responseVersion: own?.responseVersion };
}

const decide = (person: Visitor, id: string, decision: object = {}) =>
  person.post(`/trips/${id}/respond`, {
    studentId: child.id,
    eventVersion: 1,
    responseVersion: 1,
    accepted: true,
    requestId: randomUUID(),
    ...decision,
  });

const historyOf = async (person: Visitor, id: string): Promise<TripHistoryEntry[]> =>
  (await person.get(`/trips/${id}/history`)).body.items;

const newestTitle = async (person: Visitor) => {
  const { items }: { items: NotificationItem[] } = (await person.get("/notifications")).body;
  return items[0]?.title;
};

describe("a guardian's decision", () => {
  it("counts only for the version of the trip that the guardian has read, and stays in the history", async () => {
    const id = await planTrip();
    expect(await newestTitle(parent)).toMatch(/^Antoni: zdecyduj o wycieczce do \d\d\.\d\d$/);
    expect((await seenBy(parent, id)).status).toBe("AWAITING");
    expect((await decide(parent, id)).status).toBe(200);
    expect((await seenBy(parent, id)).status).toBe("ACCEPTED");
    expect((await seenBy(teacher, id)).trip?.counts).toMatchObject({ accepted: 1, declined: 0 });

    await changeTrip(id, 1, { cost: 35 });
    expect(await newestTitle(parent)).toBe("Antoni: potwierdź ponownie zgodę na wycieczkę");
    const { status, responseVersion } = await seenBy(parent, id);
    expect([status, responseVersion]).toEqual(["RECONFIRM_REQUIRED", 2]);
    expect((await decide(parent, id, { responseVersion })).body.code).toBe("CONFLICT");
    const refusal = { eventVersion: 2, responseVersion, accepted: false };
    expect((await decide(parent, id, refusal)).status).toBe(200);
    expect((await seenBy(parent, id)).status).toBe("DECLINED");
    expect(await newestTitle(teacher)).toBe("Brak zgody na wycieczkę");

    await changeTrip(id, 2, { cost: 0 });
    expect((await seenBy(parent, id)).status, "a refusal stays valid after a change").toBe(
      "DECLINED",
    );
    const decisions = (await historyOf(parent, id)).map(
      ({ accepted, eventVersion, responseVersion, snapshot }) =>
        `${accepted} ${eventVersion} ${responseVersion} ${snapshot.cost}`,
    );
    expect(decisions).toEqual(["false 2 2 35", "true 1 1 30"]);

    const change = { version: 3, reason: "Odwołana przez przewoźnika" };
    expect((await teacher.send("DELETE", `/records/events/${id}`, change)).status).toBe(200);
    expect((await seenBy(parent, id)).trip).toMatchObject({ calledOff: true, participants: [] });
    expect(await historyOf(parent, id), "also for a cancelled trip").toHaveLength(2);
  });

  it("is stored once if the request is repeated, and is rejected if another guardian has decided meanwhile", async () => {
    school.store.people.addGuardian(otherFamily?.parent.id ?? "", child.id);
    const id = await planTrip();
    const requestId = randomUUID();
    for (const _send of [1, 2]) {
      expect((await decide(parent, id, { requestId })).status).toBe(200);
    }
    expect(await newestTitle(otherParent)).toBe("Antoni: zgoda na wycieczkę udzielona");
    const outdated = await decide(otherParent, id, { accepted: false });
    expect([outdated.status, outdated.body.code]).toEqual([409, "CONFLICT"]);
    expect(await historyOf(otherParent, id)).toHaveLength(1);
    expect((await decide(otherParent, id, { responseVersion: 2, accepted: false })).status).toBe(
      200,
    );
    expect((await seenBy(parent, id)).status).toBe("DECLINED");
  });

  it.each([
    ["for a trip without consents", { consentRequired: false }, {}, "NO_CONSENT_REQUIRED"],
    ["after the departure", { day: today, start: "00:00", consentDeadline: "" }, {}, "STARTED"],
    ["after the deadline", { consentDeadline: addDays(today, -1) }, {}, "DEADLINE_PASSED"],
    ["for another family's child", {}, { studentId: otherFamily?.children[0]?.id }, "NOT_FOUND"],
    ["for a child in another class", {}, { studentId: family?.children[1]?.id }, "NOT_FOUND"],
    ["without the trip's version", {}, { eventVersion: undefined }, "INVALID_DATA"],
  ])("is rejected %s", async (_when, change, decision, code) => {
    const id = await planTrip(change);
    expect((await decide(parent, id, decision)).body.code).toBe(code);
    expect(await historyOf(parent, id)).toEqual([]);
  });

  it("is not requested if it is already too late", async () => {
    const past = addDays(today, -3);
    for (const change of [
      { day: past, consentDeadline: "" },
      { day: today, start: "00:00", consentDeadline: "" },
      { consentDeadline: past },
    ]) {
      await planTrip(change);
      expect(await newestTitle(parent)).toBe("Antoni: nowa wycieczka");
    }
  });

  it("can be renewed or withdrawn after the deadline", async () => {
    const id = await planTrip();
    await decide(parent, id);
    await changeTrip(id, 1, { consentDeadline: addDays(today, -1) });
    const renewal = { eventVersion: 2, responseVersion: 2 };
    expect((await decide(parent, id, renewal)).status).toBe(200);
    const withdrawal = { eventVersion: 2, responseVersion: 3, accepted: false };
    expect((await decide(parent, id, withdrawal)).status).toBe(200);
  });
});

it("exports the participants with the guardian who consented, and when", async () => {
  const id = await planTrip();
  await decide(parent, id);
  const { text } = await teacher.get(`/trips/${id}/participants.csv`);
  const rows = text.split("\r\n");
  expect(rows[0]).toBe('"Uczeń";"Zgoda";"Opiekun";"Data decyzji"');
  expect(rows).toContain(`"Maria Borówka";"Oczekuje na decyzję";"";""`);
  const own = `"${child.name}";"Zgoda udzielona";"${family?.parent.name}";"${today} `;
  expect(rows.some((row) => row.startsWith(own))).toBe(true);
});

it("shows families only their own children, and the organiser the whole class", async () => {
  const id = await planTrip();
  await decide(parent, id);
  const stranger = await school.as("karolina.poziomka");
  const pupil = await school.as("student");
  const participantCount = async (person: Visitor) =>
    (await seenBy(person, id)).trip?.participants.length;
  expect(await participantCount(parent)).toBe(1);
  expect(await participantCount(pupil)).toBe(1);
  expect(await participantCount(teacher)).toBeGreaterThan(20);
  expect(await historyOf(pupil, id)).toHaveLength(1);
  expect(await historyOf(await school.as("katarzyna.kasztanek"), id)).toEqual([]);
  expect((await stranger.get(`/trips/${id}/history`)).status, "another class").toBe(404);
  for (const person of [parent, pupil, stranger]) {
    expect((await person.get(`/trips/${id}/participants.csv`)).status).toBe(403);
  }
  expect((await decide(pupil, id, { responseVersion: 2 })).status).toBe(403);
});
