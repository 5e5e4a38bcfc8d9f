import { expect, it } from "vitest";
import { defaultStudioPreferences } from "../../src/assistant/preferences/studioPreferences";
import { openSchool } from "../testing/openSchool";

it("keeps each user's preferences, but never over newer ones", async () => {
  const school = openSchool();
  const teacher = await school.as("teacher");
  const before = { preferences: defaultStudioPreferences, voiceBridgeConfigured: false };
  expect((await teacher.get("/studio")).body).toEqual(before);

  const save = (wish: object) =>
    teacher.send("PUT", "/studio/preferences", { ...defaultStudioPreferences, ...wish });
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
