import { afterAll, expect, it } from "vitest";
import { deleteOldConversations } from "../assistant/deleteOldConversations";
import { demoSchoolId } from "../demo/ids";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const save = async (change: object, as = "director") => {
  const leader = await school.as("director");
  const { name, settings } = (await leader.get("/settings")).body;
  const visitor = await school.as(as);
  return visitor.send("PUT", "/settings", { name, settings: { ...settings, ...change } });
};

it("returns and saves all settings for school leaders only", async () => {
  const { body } = await (await school.as("vice_director")).get("/settings");
  expect(body.settings).toMatchObject({ voiceEnabled: true, retentionDays: 30, quietTo: "07:00" });
  expect(body.settings).toMatchObject({ aiEnabled: true, gradeCorrection: "BOTH" });
  expect((await (await school.as("teacher")).get("/settings")).status).toBe(403);
  expect((await save({}, "teacher")).status).toBe(403);
});

it.each([
  ["aiMinAge", 0],
  ["aiMinAge", 19],
  ["retentionDays", 366],
  ["year", "2026/2028"],
  ["quietFrom", "25:00"],
  ["gradeCorrection", "NONE"],
])("rejects %s %j and changes nothing", async (key, value) => {
  const response = await save({ [key]: value, phone: "112" });
  expect(response.body.issues).toMatchObject([{ path: `settings.${key}` }]);
  expect(school.store.people.school(demoSchoolId)?.settings.phone).not.toBe("112");
});

it("blocks the assistant and voice for all users once the school disables them", async () => {
  const pupil = await school.as("student");
  const question = { message: "Co to jest ułamek?", mode: "tutor" };
  expect((await pupil.post("/ai/chat", question)).status).toBe(200);
  expect((await save({ voiceEnabled: false })).status).toBe(200);
  const config = () => pupil.fetch("/api/ai-assistant/config");
  expect(await (await config()).json()).toMatchObject({ voice: { enabled: false } });
  expect((await pupil.post("/ai/transcribe")).body.code).toBe("VOICE_DISABLED");

  await save({ aiEnabled: false });
  expect((await pupil.get("/assistant/access")).body).toMatchObject({ allowed: false });
  expect((await pupil.post("/ai/chat", question)).body.code).toBe("ASSISTANT_DISABLED");
  expect((await config()).status).toBe(403);
});

it("deletes conversations that are older than the school's limit", async () => {
  const conversations = school.store.collection<{ title: string }>("tutorConversations");
  const addConversation = (title: string, daysAgo: number) => {
    const createdAt = new Date(Date.now() - daysAgo * 86_400_000).toISOString();
    conversations.addDemo(demoSchoolId, { id: title, ownerId: "", createdAt, data: { title } });
  };
  addConversation("old", 15);
  addConversation("new", 13);
  const operation = { userId: "", address: "POST /ai/chat", bodyHash: "hash", answer: "{}" };
  const createdAt = new Date().toISOString();
  for (const id of ["old", "new"]) {
    school.store.operations.add({ ...operation, requestId: id, conversationId: id, createdAt });
  }
  await save({ retentionDays: 14 });
  deleteOldConversations(school.store);
  const exists = (id: string) => [
    conversations.find(demoSchoolId, id) !== undefined,
    school.store.operations.find("", operation.address, id) !== undefined,
  ];
  expect(exists("old")).toEqual([false, false]);
  expect(exists("new")).toEqual([true, true]);
});
