import { afterAll, expect, it } from "vitest";
import { defaultStudioPreferences } from "../../src/assistant/preferences/studioPreferences";
import { demoSchoolId } from "../demo/ids";
import { demoId } from "../demo/seeded";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

it("saves each user's preferences, and rejects an outdated version", async () => {
  const teacher = await school.as("teacher");
  const before = { preferences: defaultStudioPreferences, voiceBridgeConfigured: true };
  expect((await teacher.get("/studio")).body).toEqual(before);

  const save = (change: object) =>
    teacher.send("PUT", "/studio/preferences", { ...defaultStudioPreferences, ...change });
  const saved = await save({ avatar: "leon", favorites: ["grades", "planner", "grades"] });
  expect(saved.body.preferences).toEqual({
    ...defaultStudioPreferences,
    revision: 1,
    avatar: "leon",
    favorites: ["grades", "planner"],
  });
  expect((await teacher.get("/studio")).body).toEqual(saved.body);
  expect((await save({ contrast: true })).status).toBe(409);

  const favorites = Array.from({ length: 9 }, (_, index) => `module-${index}`);
  for (const broken of [{ speed: 1.4 }, { voice: "anna" }, { favorites }]) {
    expect((await save({ revision: 1, ...broken })).status).toBe(400);
  }
  expect((await (await school.as("parent")).get("/studio")).body).toEqual(before);
});

it("speaks an answer in the chosen voice, only to the user who asked", async () => {
  const [parent, teacher] = [await school.as("parent"), await school.as("teacher")];
  const asked = await parent.post("/ai/chat", { message: "Ułamki", mode: "parent" });
  const { conversationId, reply } = asked.body;
  const request = { conversationId, messageIndex: 1, voice: "pl_PL-gosia-medium", speed: 1 };
  const { body } = await parent.post("/studio/speech", { ...request, avatar: "mila" });
  expect(Buffer.from(body.audio, "base64").toString("latin1", 0, 4)).toBe("RIFF");
  expect(reply.startsWith(body.spokenText)).toBe(true);
  expect(body.visemes.length).toBeGreaterThan(5);

  const { status } = await teacher.post("/studio/speech", { ...request, avatar: "velta" });
  expect(status).toBe(404);
  for (const change of [{ avatar: "x" }, { avatar: "velta", speed: 2 }]) {
    expect((await parent.post("/studio/speech", { ...request, ...change })).status).toBe(400);
  }
});

it("returns the recordings of the animated companions to test schools only", async () => {
  const teacher = await school.as("teacher");
  const { body } = await teacher.get("/avatar-review/lena/greeting.json");
  expect(body.text).toContain("Lena");
  const sound = await teacher.get("/avatar-review/lena/help.wav");
  expect(sound.headers.get("Content-Type")).toBe("audio/wav");
  expect((await teacher.get("/avatar-review/anna/help.wav")).status).toBe(404);

  const { people } = school.store;
  const [demo, user] = [people.school(demoSchoolId), people.usersOf(demoSchoolId)[0]];
  if (!demo || !user) throw new Error("no demo school");
  const [schoolId, id] = [demoId("another school"), demoId("someone there")];
  people.saveSchool({ ...demo, id: schoolId, code: "INNA", isTest: false });
  people.saveUser({ ...user, id, schoolId });
  const stranger = school.signedIn(people.user(id));
  expect((await stranger.get("/avatar-review/lena/greeting.json")).status).toBe(404);
});
