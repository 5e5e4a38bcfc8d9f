import { randomUUID } from "node:crypto";
import { afterAll, expect, it } from "vitest";
import type {
  AgePolicy,
  AiAgeFeature,
} from "../../src/administration/settings/agePolicy/agePolicy";
import { pupilsOf } from "../demo/families";
import { demoSchoolId } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const save = async (leader: Visitor, change: (policy: AgePolicy) => object) =>
  leader.send("PUT", "/ai/age-policy", change((await leader.get("/ai/age-policy")).body));

const without =
  (feature: AiAgeFeature, band: string) =>
  ({ version, rules }: AgePolicy) => ({
    version,
    requestId: randomUUID(),
    rules: rules.map((rule) => (rule.band === band ? { ...rule, [feature]: false } : rule)),
  });

const ASSISTANT = "Asystent AI — informacja o modelach";
const question = { message: "Co to jest ułamek?", mode: "tutor" };

/** Each case uses another pupil, whose guardians have consented to everything. */
const pupilsWithConsent = pupilsOf("5a").filter(({ id }) =>
  school.store.records.list(demoSchoolId, "consents", id).every(({ data }) => data.accepted),
);

it.each<[string, AiAgeFeature | "assistant", number, (pupilId: string) => unknown]>([
  ["no restriction", "voice", 200, () => {}],
  ["no birth year", "tutor", 403, (id) => changeBirthYear(id)],
  ["a pupil below the minimum age", "voice", 403, (id) => changeBirthYear(id, 2020)],
  ["a withdrawn consent", "vision", 403, (id) => withdraw(id, "Analiza zdjęć")],
  ["a withdrawn consent for another feature", "tutor", 200, (id) => withdraw(id, "Głos")],
  ["a withdrawn consent for the assistant", "assistant", 403, (id) => withdraw(id, ASSISTANT)],
  ["a withdrawn consent for the tutor", "assistant", 200, (id) => withdraw(id, "AI Tutor")],
])("with %s, a request for %s gets status %i", async (_why, feature, status, change) => {
  const one = pupilsWithConsent.shift();
  change(one?.id ?? "");
  const pupil = await school.asPupil(one);
  const form = new FormData();
  const file = new Blob([new Uint8Array([0xff, 0xd8, 0xff, 0xe0])]);
  form.append(feature === "voice" ? "audio" : "image", file, "plik");
  const sendRequest = {
    tutor: () => pupil.post("/ai/chat", question),
    voice: () => pupil.post("/ai/transcribe", form),
    vision: () => pupil.post("/ai/vision", form),
    assistant: () => pupil.fetch("/api/ai-assistant/config"),
  }[feature];
  expect((await sendRequest()).status).toBe(status);
});

function changeBirthYear(pupilId: string, birthYear?: number) {
  const { people } = school.store;
  const pupil = people.user(pupilId);
  if (pupil) people.saveUser({ ...pupil, profile: { birthYear } });
}

function withdraw(pupilId: string, type: string) {
  const { records } = school.store;
  const consent = records
    .list(demoSchoolId, "consents", pupilId)
    .find(({ data }) => data.type === type);
  if (!consent) throw new Error("no such consent");
  const data = { ...consent.data, accepted: false };
  records.save({ ...consent, version: 2, data }, "Rodzic", "Zmiana zdania");
}

it("follows the guardian's latest decision, also if it changed an older record", async () => {
  const [parent, pupil] = [await school.as("parent"), await school.as("student")];
  const { user } = (await pupil.get("/bootstrap")).body;
  const [older] = school.store.records
    .list(demoSchoolId, "consents", user.id)
    .filter(({ data }) => data.type === "AI Tutor");
  if (!older) throw new Error("no consent");
  const { data, classId, studentId } = older;
  const newer = (await parent.post("/records/consents", { data, classId, studentId })).body;
  const chatStatusAfter = async (id: string, version: number, change: object) => {
    const edit = { version, reason: "Zmiana", data: { ...data, ...change } };
    expect((await parent.send("PATCH", `/records/consents/${id}`, edit)).status).toBe(200);
    return (await pupil.post("/ai/chat", question)).status;
  };
  expect(await chatStatusAfter(older.id, 1, { accepted: false })).toBe(403);
  // Correcting the text of a consent is not a new decision.
  expect(await chatStatusAfter(newer.id, 1, { description: "Rozmowy z Veltą." })).toBe(403);
  expect(await chatStatusAfter(older.id, 2, { accepted: true })).toBe(200);
});

it("saves each version once, and rejects a change to an outdated one", async () => {
  const [head, deputy] = [await school.as("director"), await school.as("vice_director")];
  const policy: AgePolicy = (await deputy.get("/ai/age-policy")).body;
  const request = without("voice", "6to9")(policy);
  const first = await head.send("PUT", "/ai/age-policy", request);
  expect((await head.send("PUT", "/ai/age-policy", request)).body).toEqual(first.body);
  const late = await deputy.send("PUT", "/ai/age-policy", without("vision", "6to9")(policy));
  expect(late).toMatchObject({ status: 409, body: { code: "CONFLICT" } });
  const broken = await save(head, ({ version, rules }) => ({ version, rules: rules.slice(1) }));
  expect(broken.status).toBe(400);

  for (let version = 2; version <= 31; version++) await save(deputy, without("vision", "6to9"));
  const { items } = (await head.get("/ai/age-policy/history")).body;
  expect(items).toHaveLength(30);
  expect(items[0]).toMatchObject({ version: 31, actor: expect.stringMatching(/\S/) });
  expect(items.at(-1).version).toBe(2);
  for (const path of ["/ai/age-policy", "/ai/age-policy/history"]) {
    expect((await (await school.as("teacher")).get(path)).status).toBe(403);
  }
});

it("rejects a pupil's next question once the tutor is off for their age", async () => {
  const [head, pupil] = [await school.as("director"), await school.as("student")];
  const older = await school.asPupil(pupilsOf("7b")[0]);
  expect((await pupil.post("/ai/chat", question)).status).toBe(200);
  await save(head, without("tutor", "10to12"));

  const refused = await pupil.post("/ai/chat", question);
  expect(refused).toMatchObject({ status: 403, body: { code: "PUPIL_NOT_ALLOWED" } });
  expect(refused.body.error).toMatch(/^Uczniowie w Twoim wieku nie mogą tu rozmawiać z Veltą/);
  const { allowed, message } = (await pupil.get("/assistant/access")).body;
  expect({ allowed, message }).toEqual({ allowed: false, message: refused.body.error });
  const inEnglish = await pupil.get("/assistant/access", { "Accept-Language": "en" });
  expect(inEnglish.body.message).toMatch(/^Pupils of your age can’t talk to Velta here/);
  // Sound and photos have separate rules.
  const photo = new FormData();
  photo.append("image", new Blob([new Uint8Array([0xff, 0xd8, 0xff, 0xe0])]), "zadanie.jpg");
  expect((await pupil.post("/ai/vision", photo)).status).toBe(200);
  // A pupil who may be twelve or thirteen gets the stricter rule. Adults have no age rules.
  expect((await older.get("/assistant/access")).body.message).toBe(message);
  expect((await head.post("/ai/chat", question)).status).toBe(200);
});
