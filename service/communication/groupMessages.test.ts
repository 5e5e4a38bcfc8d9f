import { randomUUID } from "node:crypto";
import { afterAll, expect, it } from "vitest";
import type { BroadcastRecipient } from "../../src/communication/messages/groupMessages";
import { classIdOf, staffIdOf } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const [teacher, parent, director] = await Promise.all(
  ["teacher", "parent", "director"].map(school.as),
);
if (!teacher || !parent || !director) throw new Error("missing account");

const text = { subject: "Zebranie", body: "Widzimy się o 17:30." };
const classId = classIdOf("5a");

const count = async (person: Visitor, query: string) =>
  (await person.get(`/messages/broadcast/recipients?${query}`)).body.count;
const firstThread = async (person: Visitor, query = "") =>
  (await person.get(`/messages/threads?${query}`)).body.items[0];

it("starts a separate conversation with each parent, without showing other recipients", async () => {
  expect(await count(teacher, `audience=CLASS_PARENTS&classId=${classId}`)).toBe(26);
  const message = { audience: "CLASS_PARENTS", classId, ...text, requestId: randomUUID() };
  const sent = (await teacher.post("/messages/broadcast", message)).body;
  expect(sent.recipients).toBe(26);
  expect((await teacher.post("/messages/broadcast", message)).body).toEqual(sent);

  const received = await firstThread(parent);
  expect(received).toMatchObject({ ...text, isBroadcast: true, unread: 1 });
  const responses = [received, (await parent.get(`/messages/threads/${received.thread_id}`)).body];
  expect(JSON.stringify(responses)).not.toMatch(/Borówka|Kasztanek|broadcastId/);
  expect((await parent.get(`/messages/broadcasts/${sent.broadcastId}`)).status).toBe(404);

  // Until someone replies, the sender sees the message only in the list of group messages.
  expect(await firstThread(teacher, "broadcast=collapse")).not.toMatchObject(text);
  await parent.post(`/messages/threads/${received.thread_id}/read`);
  const reply = { recipientId: staffIdOf("teacher"), subject: text.subject, body: "Będę." };
  const replyTo = responses[1].items[0].id;
  await parent.post("/messages", { ...reply, replyTo });
  expect(await firstThread(teacher, "broadcast=collapse")).toMatchObject({ body: "Będę." });

  const [summary] = (await teacher.get("/messages/broadcasts")).body.items;
  expect(summary).toMatchObject({
    id: sent.broadcastId,
    className: "5a",
    recipients: 26,
    readCount: 1,
    replies: 1,
  });
  const { people } = (await teacher.get(`/messages/broadcasts/${sent.broadcastId}`)).body;
  const replied = people.filter((person: BroadcastRecipient) => person.replied);
  expect(replied).toMatchObject([
    { name: "Agnieszka Skowronek", role: "PARENT", threadId: received.thread_id },
  ]);
});

it("reaches a parent who has blocked direct messages", async () => {
  const { thread_id } = await firstThread(parent);
  await parent.send("PUT", `/messages/threads/${thread_id}/contact`, { blocked: true });
  await teacher.post("/messages/broadcast", { audience: "CLASS_PARENTS", classId, ...text });
  const received = await firstThread(parent);
  expect(received.thread_id).not.toBe(thread_id);
  const { contact } = (await parent.get(`/messages/threads/${received.thread_id}`)).body;
  expect(contact).toEqual({ own: true, unavailable: true });
});

it("counts the recipients of each group, without the sender", async () => {
  expect(await count(teacher, `audience=CLASS_STUDENTS&classId=${classId}`)).toBe(26);
  expect(await count(teacher, `audience=STAFF&classId=${classId}`)).toBe(10);
  expect(await count(teacher, "audience=STAFF")).toBe(17);
  expect(await count(director, "audience=STAFF")).toBe(17);
});

it.each([
  ["a parent", "parent", { audience: "STAFF" }, 403],
  ["a specialist", "psychologist", { audience: "CLASS_PARENTS", classId }, 403],
  ["a teacher of other classes", "greta.jablonka", { audience: "CLASS_PARENTS", classId }, 400],
  ["a missing class", "teacher", { audience: "CLASS_PARENTS" }, 400],
  ["an unknown audience", "teacher", { audience: "EVERYONE" }, 400],
])("rejects %s", async (_why, account, group, status) => {
  const person = await school.as(account);
  expect((await person.post("/messages/broadcast", { ...group, ...text })).status).toBe(status);
});
