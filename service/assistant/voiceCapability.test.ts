import { afterAll, expect, it } from "vitest";
import { openSchool } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

it("allows voice control unless the school forbids it, and tells browser users that it needs the phone app", async () => {
  const teacher = await school.as("teacher");
  const ask = async (headers?: HeadersInit) =>
    (await teacher.get("/voice/capability?localOnly=1", headers)).body;
  expect(await ask()).toMatchObject({
    allowed: true,
    reason: expect.stringContaining("telefonie"),
  });
  expect(await ask({ "X-VovazEzozer-Native": "1" })).toEqual({ allowed: true });

  const { store } = school;
  const [demo] = store.people.schools();
  if (!demo) throw new Error("There is no school.");
  store.people.saveSchool({ ...demo, settings: { ...demo.settings, voiceEnabled: false } });
  expect(await ask({ "X-VovazEzozer-Native": "1" })).toMatchObject({ allowed: false });
});
