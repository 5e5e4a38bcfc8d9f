/*
 * Exercises conversations through the HTTP routes as several signed-in accounts: sending, reading,
 * contacts, blocking and paging. All tests share one school and its store, so messages and changed
 * users stay in place for the tests that follow. For this reason the tests look for their own
 * thread ids or start new conversations instead of counting everything in the store.
 */
import { randomUUID } from "node:crypto";
import { afterAll, expect, it } from "vitest";
import type { Contact, ThreadSummary } from "../../src/communication/messages/directMessages";
import { demoFamilies } from "../demo/families";
import { staffIdOf } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const teacherId = staffIdOf("teacher");
const parentId = demoFamilies[0]?.parent.id ?? "";
const pupilId = demoFamilies[0]?.children[0]?.id ?? "";

const [teacher, parent, student, director] = await Promise.all(
  ["teacher", "parent", "student", "director"].map(school.as),
);
if (!teacher || !parent || !student || !director) throw new Error("missing account");

/**
 * Starts a new conversation, because it sends no replyTo. It throws on any status but 200, so a
 * bare call also serves as a check that the message was accepted.
 */
async function write(from: Visitor, recipientId: string, subject: string, body = "Dzień dobry!") {
  const response = await from.post("/messages", { recipientId, subject, body });
  if (response.status !== 200) throw new Error(response.body.error);
  return response.body.threadId as string;
}

const threadsOf = async (person: Visitor, query = ""): Promise<ThreadSummary[]> =>
  (await person.get(`/messages/threads?${query}`)).body.items;

it("stores the messages of both people, and when they were read", async () => {
  const thread = await write(parent, teacherId, "Wycieczka", "Czy potrzebny jest paszport?");
  // The conversation written last is expected at the top of the list.
  expect((await threadsOf(teacher))[0]).toMatchObject({
    thread_id: thread,
    sender_id: parentId,
    recipientName: "Marta Poranek",
    unread: 1,
    isBroadcast: false,
  });
  // Loading a conversation does not mark it as read, so read_at is still empty here. That takes
  // the separate post below.
  const question = (await teacher.get(`/messages/threads/${thread}`)).body.items[0];
  expect(question).toMatchObject({ body: "Czy potrzebny jest paszport?", read_at: "" });

  await teacher.post(`/messages/threads/${thread}/read`);
  // The reply names both the person and the message it answers. The service checks that the two
  // belong to the same conversation, and the requestId marks the second post as a repeat.
  const reply = {
    recipientId: parentId,
    subject: question.subject,
    body: "Nie, wystarczy legitymacja.",
    replyTo: question.id,
    requestId: randomUUID(),
  };
  expect((await teacher.post("/messages", reply)).body).toEqual({ threadId: thread });
  // The client repeats the request after a lost response: the message is not sent twice.
  expect((await teacher.post("/messages", reply)).body).toEqual({ threadId: thread });

  const { items, hasMore, contact } = (await parent.get(`/messages/threads/${thread}`)).body;
  // Exactly two texts show that the repeated request added nothing.
  expect(items.map(({ body }: { body: string }) => body)).toEqual([question.body, reply.body]);
  expect(items[0].read_at).not.toBe("");
  expect({ hasMore, contact }).toEqual({
    hasMore: false,
    contact: { own: false, unavailable: false },
  });
});

it("hides a conversation from all other users", async () => {
  const thread = await write(parent, teacherId, "Tylko do Pani");
  const { items } = (await parent.get(`/messages/threads/${thread}`)).body;
  // The director tries to open, mark, block and answer a conversation between two others. The last
  // attempt uses a real message id, but the service looks for it among the director's own
  // conversations, so it ends in 404 before the contact check could answer 403.
  const intrusions = [
    director.get(`/messages/threads/${thread}`),
    director.post(`/messages/threads/${thread}/read`),
    director.send("PUT", `/messages/threads/${thread}/contact`, { blocked: true }),
    director.post("/messages", {
      recipientId: parentId,
      subject: "Tylko do Pani",
      body: "A jednak.",
      replyTo: items[0].id,
    }),
  ];
  for (const response of await Promise.all(intrusions)) expect(response.status).toBe(404);
  expect((await threadsOf(director)).map(({ thread_id }) => thread_id)).not.toContain(thread);
});

// Each row gives an account, the number of contacts expected for some roles, and roles that must
// not occur at all.
it.each([
  ["parent", { TEACHER: 10, INSTRUCTOR: 1, DIRECTOR: 1 }, ["PARENT", "STUDENT", "IT_ADMIN"]],
  ["student", { TEACHER: 8, PEDAGOGUE: 1 }, ["PARENT", "STUDENT", "IT_ADMIN"]],
  ["greta.jablonka", { STUDENT: 26, TEACHER: 9 }, ["SUPER_ADMIN", "DISTRICT_ADMIN"]],
  ["district_admin", { DIRECTOR: 1 }, ["TEACHER", "PARENT", "STUDENT"]],
])(
  "offers %s only contacts from their work and classes",
  async (account, expected, missingRoles) => {
    const person = await school.as(account);
    const items: Contact[] = (await person.get("/contacts")).body.items;
    const count = (role: string) => items.filter((contact) => contact.role === role).length;
    // Counts just the roles named in the row. A contact with a role in neither list would not fail
    // the test.
    expect(Object.fromEntries(Object.keys(expected).map((role) => [role, count(role)]))).toEqual(
      expected,
    );
    expect(missingRoles.map(count)).toEqual(missingRoles.map(() => 0));
  },
);

// The children's names stand beside the parent in the contact list, so they must follow what the
// viewer may see of each child.
it("shows a parent's children only if the user may see them", async () => {
  const names = demoFamilies[0]?.children.map(({ name }) => name) ?? [];
  const childrenShown = async (person: Visitor) => {
    const items: Contact[] = (await person.get("/contacts")).body.items;
    return items.find(({ id }) => id === parentId)?.children;
  };
  expect(await childrenShown(teacher)).toEqual(names);
  const teacherOfOneClass = await school.as("greta.jablonka");
  // This teacher may see all of the family's children but the first, so the list starts at the
  // second name.
  expect(await childrenShown(teacherOfOneClass)).toEqual(names.slice(1));

  const { people } = school.store;
  // Gives a pupil of another family the same name as the first child. The name alone is then
  // ambiguous, and the contact list must add the class to it.
  const namesake = people.user(demoFamilies[1]?.children[0]?.id ?? "");
  if (namesake) people.saveUser({ ...namesake, name: names[0] ?? "" });
  expect(await childrenShown(teacher)).toEqual([`${names[0]} · 5a`, ...names.slice(1)]);
});

it("rejects messages to users who are not in the contacts", async () => {
  const otherParent = demoFamilies[1]?.parent.id;
  // Three cases share one answer: a parent of another family, the sender's own id, and an id that
  // belongs to nobody.
  for (const recipientId of [otherParent, parentId, randomUUID()]) {
    const response = await parent.post("/messages", { recipientId, subject: "Cześć", body: "?" });
    expect(response.status).toBe(403);
  }
});

it("blocks messages between two users in both directions, but no others", async () => {
  const thread = await write(student, teacherId, "Poprawa");
  const contactPath = `/messages/threads/${thread}/contact`;
  await teacher.send("PUT", contactPath, { blocked: true });

  // Both people are asked about the same block: own tells who set it, while unavailable is true on
  // both sides.
  const states = await Promise.all(
    [teacher, student].map(async (p) => (await p.get(`/messages/threads/${thread}`)).body.contact),
  );
  expect(states).toEqual([
    { own: true, unavailable: true },
    { own: false, unavailable: true },
  ]);
  const tries = [
    student.post("/messages", { recipientId: teacherId, subject: "Halo", body: "Halo" }),
    teacher.post("/messages", { recipientId: pupilId, subject: "Halo", body: "Halo" }),
  ];
  // Even the teacher, who set the block, can't write to the pupil until it is removed.
  for (const response of await Promise.all(tries)) expect(response.status).toBe(403);
  await write(parent, teacherId, "Inna sprawa");
  // A blocked user can't remove the block.
  await student.send("PUT", contactPath, { blocked: false });
  // The pupil's request changes just the pupil's own side, so the teacher's block still holds.
  expect((await student.get(`/messages/threads/${thread}`)).body.contact.unavailable).toBe(true);

  await teacher.send("PUT", contactPath, { blocked: false });
  // This throws unless the message is accepted, which proves that the block is gone.
  await write(student, teacherId, "Poprawa, jeszcze raz");
});

it("pages through long conversations from the newest message back", async () => {
  const thread = await write(parent, teacherId, "Długa rozmowa", "1");
  // Message 1 exists already, so the loop adds 34. Each reply must name a message of the thread,
  // or it would start a new conversation. The page holds the newest messages, so its last item is
  // the one just sent.
  for (let number = 2; number <= 35; number++) {
    const { items } = (await parent.get(`/messages/threads/${thread}`)).body;
    const replyTo = items.at(-1).id;
    const reply = { recipientId: teacherId, subject: "Długa rozmowa", body: `${number}`, replyTo };
    await parent.post("/messages", reply);
  }
  const newest = (await teacher.get(`/messages/threads/${thread}`)).body;
  // The oldest message of the first page marks where the earlier page ends, and is not part of it.
  const earlier = (await teacher.get(`/messages/threads/${thread}?before=${newest.items[0].id}`))
    .body;
  const texts = [...earlier.items, ...newest.items].map(({ body }) => Number(body));
  // Joined in this order, the pages must give 1 to 35 without a gap or repeat. One page must not
  // hold all 35 and two must, which works for page sizes from 18 to 34.
  expect(texts).toEqual(Array.from({ length: 35 }, (_, index) => index + 1));
  expect([newest.hasMore, earlier.hasMore]).toEqual([true, false]);
});
