import { afterAll, expect, it } from "vitest";
import type { AiConnectionsState } from "../../../src/assistant/connections/aiConnections";
import { demoSchoolId } from "../../demo/ids";
import { openSchool } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const key = "sk-tajny-klucz-szkoly-0123456789";
const settings = {
  provider: "openai",
  model: "gpt-szkolny",
  key,
  removeKey: false,
  activate: false,
  confirmExternal: false,
  keepEnabled: true,
};
const [head, teacher, operator] = await Promise.all(
  ["director", "teacher", "corvanta_admin"].map(school.as),
);
if (!head || !teacher || !operator) throw new Error("The demo school has no such users.");

const base = "/ai/connections";
const save = (change: object) => head.send("PUT", base, { ...settings, ...change });
const connectionOf = async (provider: string) => {
  const { items }: AiConnectionsState = (await head.get(base)).body;
  return items.find((item) => item.provider === provider);
};

it("accepts a key, and never returns it", async () => {
  expect((await save({})).status).toBe(200);
  expect(await connectionOf("openai")).toMatchObject({ hasKey: true, enabled: false });
  expect((await save({ key: undefined, model: "gpt-nowy" })).status).toBe(200);
  expect(await connectionOf("openai")).toMatchObject({ hasKey: true, model: "gpt-nowy" });
  const responses = await Promise.all([
    head.get(base),
    operator.get(`/platform/clients/${demoSchoolId}${base}`),
    head.get("/audit"),
  ]);
  const stored = JSON.stringify(school.store.collection("aiChoices").list(demoSchoolId));
  expect([stored, ...responses.map(({ text }) => text)].join()).not.toContain("tajny");
});

it.each([
  ["a key that is too short", { key: "krótki" }, 400],
  ["a key that is saved and removed in one request", { removeKey: true }, 400],
  ["a provider without confirmation", { activate: true }, 400],
  ["a provider without a model", { activate: true, confirmExternal: true, model: "" }, 409],
  ["an unknown provider", { provider: "inny" }, 400],
])("rejects %s", async (_what, change, status) => {
  const before = await connectionOf("openai");
  expect((await save(change)).status).toBe(status);
  expect(await connectionOf("openai")).toEqual(before);
});

it.each([
  [{ provider: "openai" }, { status: "OK", stored: true }],
  [
    { provider: "openai", key },
    { status: "OK", stored: false },
  ],
  [
    { provider: "openai", model: "unknown-1" },
    { status: "MODEL_NOT_FOUND", stored: false },
  ],
  [
    { provider: "claude", model: "sonnet" },
    { status: "NOT_CONFIGURED", stored: false },
  ],
  [{ provider: "core" }, { status: "OK", stored: true }],
])("simulates a test of %j", async (request, { status, stored }) => {
  const { body } = await head.post(`${base}/test`, request);
  expect(body).toMatchObject({ stored, savedConfiguration: stored, result: { status } });
  const last = (await connectionOf(request.provider))?.lastTest;
  expect(last?.at === body.result.testedAt).toBe(stored);
});

it('disables all AI with the provider "none", and then returns to the central service', async () => {
  const setEnabled = (provider: string, enabled: boolean) =>
    head.send("PATCH", `${base}/${provider}`, { enabled, confirmExternal: true });
  const ask = () => teacher.post("/ai/chat", { message: "Pomysł na lekcję", mode: "assistant" });
  await setEnabled("openai", true);
  expect((await ask()).status).toBe(200);
  expect((await head.get("/ai/status")).body.selectedProvider).toBe("openai");
  expect(
    (await save({ key: undefined, removeKey: true })).status,
    "the enabled provider needs its key",
  ).toBe(409);

  await setEnabled("none", true);
  expect((await ask()).body).toMatchObject({ code: "ASSISTANT_DISABLED" });
  expect((await teacher.get("/bootstrap")).body.ai.configured).toBe(false);
  expect((await teacher.get("/voice/capability?localOnly=1")).body).toEqual({
    allowed: false,
    reason: "AI jest teraz wyłączone. Pozostałe funkcje działają.",
  });
  await setEnabled("none", false);
  expect((await ask()).status).toBe(200);
  expect((await connectionOf("core"))?.enabled, "used by default, not chosen").toBe(false);
});

it("lets school leaders change some of the AI settings, and platform operators all of them", async () => {
  const clientPath = `/platform/clients/${demoSchoolId}/ai`;
  const policy = (await operator.get(clientPath)).body;
  const old = (await head.get("/ai/config")).body.settings;
  const changed = { ...policy.settings, model: "m", voice: false };
  const body = { enabled: true, removeKey: false, key: "stary-klucz", settings: changed };
  expect((await operator.send("PUT", clientPath, body)).status).toBe(200);
  expect((await teacher.get("/voice/capability")).body).toEqual({
    allowed: false,
    reason: "Głos w rozmowach z AI jest teraz wyłączony. Możesz pisać.",
  });

  const saveAsHead = (change: object) =>
    head.send("PUT", "/ai/config", { settings: { ...old, ...change } });
  expect((await saveAsHead({ maxOutputTokens: 499 })).status).toBe(400);
  expect((await saveAsHead({ maxOutputTokens: 16_001 })).status).toBe(400);
  expect((await saveAsHead({ maxOutputTokens: 8000, minorProcessingApproved: false })).status).toBe(
    200,
  );
  const after = (await operator.get(clientPath)).body;
  expect(after).toMatchObject({
    hasKey: true,
    settings: { model: "m", voice: false, maxOutputTokens: 8000 },
  });
  expect(JSON.stringify(after)).not.toContain("stary-klucz");
  const pupil = await school.as("student");
  expect((await pupil.get("/assistant/access")).body.message).toMatch(/nie potwierdziła jeszcze/);
});

it("counts the AI requests of all users this month", async () => {
  const { items } = (await teacher.get("/ai/usage")).body;
  const chats = items.find(({ task }: { task: string }) => task === "Rozmowa z korepetytorem");
  expect(chats).toMatchObject({ status: "SUCCESS", requests: 2 });
  expect(chats.outputTokens).toBeGreaterThan(20);
});

it.each([
  ["teacher", base, 403],
  ["teacher", "/ai/config", 403],
  ["director", `/platform/clients/${demoSchoolId}/ai`, 403],
  ["director", `/platform/clients/${demoSchoolId}/ai/connections`, 403],
  ["director", "/platform/ai/tavenor", 403],
  ["corvanta_admin", "/platform/ai/tavenor", 403],
  ["super_admin", "/platform/ai/tavenor", 200],
  ["corvanta_admin", "/platform/clients/nobody/ai", 404],
])("%s who opens %s gets status %i", async (person, path, status) => {
  expect((await (await school.as(person)).get(path)).status).toBe(status);
});
