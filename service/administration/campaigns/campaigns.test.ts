import { readFileSync } from "node:fs";
import { afterAll, afterEach, expect, it, vi } from "vitest";
import type {
  SponsorCampaign,
  SponsorReport,
} from "../../../src/administration/campaigns/campaign";
import type { SponsorFeed } from "../../../src/administration/campaigns/sponsoredItem";
import { demoId } from "../../demo/seeded";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);
afterEach(() => void vi.useRealTimers());

const [owner, testOperator] = [await school.as("super_admin"), await school.as("corvanta_admin")];
const parent = await school.as("parent");

const listOf = async (who: Visitor): Promise<SponsorCampaign[]> =>
  (await who.get("/platform/sponsors")).body.items;
const feedOf = async (who: Visitor): Promise<SponsorFeed> => (await who.get("/sponsors")).body;
const find = async (id: string) => (await listOf(owner)).find((one) => one.id === id);

const asset = (name: string) =>
  readFileSync(new URL(`../../demo/campaigns/${name}`, import.meta.url));
const [picture, clip] = [asset("books.webp"), asset("planetarium.mp4")];

function form(name: string, bytes: Buffer | string, type = "image/png"): FormData {
  const data = new FormData();
  data.append(name, new Blob([new Uint8Array(Buffer.from(bytes))], { type }), "plik");
  return data;
}

const texts = {
  sponsor: "Teatr Lalek",
  title: "Smok, który bał się ciemności",
  description: "Spektakl dla dzieci od 5 lat.",
  enabled: false,
  startsAt: "2026-12-01T08:00:00.000Z",
  endsAt: "2026-12-31T08:00:00.000Z",
  seconds: 30,
};

/** Creates a campaign and returns its path. */
async function addCampaign(who = owner): Promise<string> {
  const address = `/platform/sponsors/${crypto.randomUUID()}`;
  expect((await who.send("PUT", address, { version: 0, ...texts })).body).toEqual({ version: 1 });
  return address;
}

const idOf = (address: string) => address.split("/")[3] ?? "";

it("shows a campaign once it is approved and enabled, and hides it after a change", async () => {
  const address = await addCampaign();
  const id = idOf(address);
  const put = (version: number, change: object) =>
    owner.send("PUT", address, { version, ...texts, ...change });
  const review = { decision: "APPROVED", note: "Sprawdzone w całości.", reviewedSignals: false };

  expect((await put(1, { enabled: true })).body.code).toBe("NOT_APPROVED");
  // Without a picture or clip, there is nothing to screen.
  expect((await owner.post(`${address}/review`, { version: 1, ...review })).status).toBe(200);
  expect((await put(2, { enabled: true, seconds: 45 })).body).toEqual({ version: 3 });
  expect((await feedOf(parent)).items.find((item) => item.id === id)).toMatchObject({
    seconds: 45,
  });
  const remove = (version: number) => owner.send("DELETE", address, { version });
  expect((await remove(3)).body.code).toBe("ON_AIR");

  expect((await put(3, { title: "Smok i latarnia" })).body).toEqual({ version: 4 });
  expect(await find(id)).toMatchObject({ enabled: false, reviewStatus: "PENDING" });
  expect((await feedOf(parent)).items.some((item) => item.id === id)).toBe(false);
  expect((await remove(3)).status).toBe(409);
  expect([(await remove(4)).status, (await remove(4)).status]).toEqual([200, 200]);
  expect(await find(id)).toBeUndefined();
});

it("accepts the same texts again, and rejects other texts with an old version", async () => {
  const address = await addCampaign();
  const put = (version: number, change = {}) =>
    owner.send("PUT", address, { version, ...texts, ...change });
  expect((await put(0)).body).toEqual({ version: 1 });
  expect((await put(0, { title: "Inny tytuł" })).body.code).toBe("CONFLICT");
  const upload = () => owner.send("PUT", `${address}/image?version=1`, form("image", picture));
  expect((await upload()).body).toEqual({ version: 2 });
  // If the response was lost, repeating the upload fails. The client therefore sends the texts
  // again first, and the response has the current version.
  expect((await upload()).body.code).toBe("CONFLICT");
  expect((await put(1)).body).toEqual({ version: 2 });
});

it("screens media in the seconds after their upload without changing the campaign's version", async () => {
  const address = await addCampaign();
  const state = async () => (await find(idOf(address)))?.screening?.state;
  expect(await state()).toBeUndefined();
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() });
  await owner.send("PUT", `${address}/video?version=1`, form("video", clip));
  const review = { version: 2, decision: "APPROVED", note: "Sprawdzone w całości." };
  const approve = (reviewedSignals: boolean) =>
    owner.post(`${address}/review`, { ...review, reviewedSignals });

  expect(await state()).toBe("QUEUED");
  vi.setSystemTime(Date.now() + 6000);
  expect(await state()).toBe("RUNNING");
  expect((await approve(true)).body.code).toBe("NOT_SCREENED");
  vi.setSystemTime(Date.now() + 10_000);
  expect(await find(idOf(address))).toMatchObject({
    version: 2,
    screening: { state: "DONE", evidence: { audio: "UNCLEAR", signals: ["AUDIO_UNCLEAR"] } },
  });
  expect((await approve(false)).body.issues[0].path).toBe("reviewedSignals");
  await owner.post(`${address}/screening/retry`, { version: 2 });
  expect(await state()).toBe("QUEUED");
  vi.setSystemTime(Date.now() + 16_000);
  expect((await approve(true)).status).toBe(200);

  expect((await owner.send("DELETE", `${address}/video?version=3`)).body).toEqual({ version: 4 });
  expect(await find(idOf(address))).toMatchObject({ hasVideo: false, reviewStatus: "PENDING" });
  expect(await state()).toBeUndefined();
});

const longClip = Buffer.from(clip);
// The clip's length is in the header, after the time scale.
longClip.writeUInt32BE(31_000_000, longClip.indexOf("mvhd") + 20);

it.each([
  ["a text file sent as a picture", "image", "to nie jest obraz"],
  ["a clip in place of a picture", "image", clip],
  ["a picture in place of a clip", "video", picture],
  ["a clip without its end", "video", clip.subarray(0, 60)],
  [
    "a clip with another codec",
    "video",
    Buffer.from(clip.toString("latin1").replaceAll("avc1", "hvc1"), "latin1"),
  ],
  ["a clip that is too long", "video", longClip],
])("rejects %s", async (_what, kind, bytes) => {
  const address = await addCampaign();
  const { status, body } = await owner.send(
    "PUT",
    `${address}/${kind}?version=1`,
    form(kind, bytes, kind === "image" ? "image/png" : "video/mp4"),
  );
  expect([status, body.issues[0].path]).toEqual([400, kind]);
  expect(await find(idOf(address))).toMatchObject({ version: 1, hasImage: false, hasVideo: false });
});

it.each([
  ["all", undefined, 200, [0, clip.length]],
  ["the beginning", "bytes=0-99", 206, [0, 100]],
  ["the rest", "bytes=500-", 206, [500, clip.length]],
  ["the end", "bytes=-7", 206, [clip.length - 7, clip.length]],
  [
    "a range past the end",
    `bytes=${clip.length - 3}-${clip.length * 2}`,
    206,
    [clip.length - 3, clip.length],
  ],
  ["nothing for a range that starts after the end", `bytes=${clip.length}-`, 416, [0, 0]],
])("returns %s of a clip", async (_what, range, status, [from, to]) => {
  const address = `/api/v1/platform/sponsors/${demoId("campaign:planetarium")}/video?v=1`;
  const response = await owner.fetch(address, range ? { headers: { Range: range } } : {});
  expect(response.status).toBe(status);
  expect(Buffer.from(await response.arrayBuffer()).equals(clip.subarray(from, to))).toBe(true);
});

it("saves one report for each user, and lets an operator stop the campaign", async () => {
  const { items } = await feedOf(parent);
  const [{ id, version } = { id: "", version: 0 }] = items;
  expect((await parent.get(`/sponsors/${id}/image?v=${version}`)).headers.get("Content-Type")).toBe(
    "image/webp",
  );
  const report = { version, category: "INAPPROPRIATE" };
  for (const _press of [1, 2]) {
    expect((await parent.post(`/sponsors/${id}/report`, report)).status).toBe(200);
  }
  const reports = async (): Promise<SponsorReport[]> =>
    (await owner.get("/platform/sponsors/reports")).body.items;
  const [newest, ...others] = (await reports()).filter(
    ({ category }) => category === "INAPPROPRIATE",
  );
  expect([newest?.canStop, others]).toEqual([true, []]);

  const decision = { decision: "STOPPED", note: "Zdjęcie nie nadaje się do szkoły." };
  const decide = (body: object) =>
    owner.post(`/platform/sponsors/reports/${newest?.id}/decision`, body);
  await decide({ decision: "DISMISSED", note: "Wszystko w porządku." });
  await parent.post(`/sponsors/${id}/report`, report);
  const again = (await reports()).find((one) => one.id === newest?.id);
  expect(again, "reported again after the decision").toMatchObject({ status: "OPEN", note: "" });

  expect([(await decide(decision)).status, (await decide(decision)).status]).toEqual([200, 200]);
  expect((await decide({ ...decision, decision: "DISMISSED" })).status).toBe(409);
  expect(await find(id)).toMatchObject({ enabled: false, reviewNote: decision.note });
  expect((await feedOf(parent)).items).toHaveLength(items.length - 1);
  expect((await parent.get(`/sponsors/${id}/image?v=${version}`)).status).toBe(404);
});

it("hides campaigns from users who have disabled them", async () => {
  const setHidden = (hidden: boolean) => parent.send("PUT", "/sponsors/preference", { hidden });
  expect((await setHidden(true)).status).toBe(200);
  expect(await feedOf(parent)).toEqual({ hidden: true, items: [] });
  expect((await feedOf(await school.as("teacher"))).items.length).toBeGreaterThan(1);
  expect((await setHidden(false)).status).toBe(200);
  expect((await feedOf(parent)).items.length).toBeGreaterThan(1);
});

it("hides real campaigns from operators who may only manage test schools", async () => {
  const address = await addCampaign();
  expect((await listOf(testOperator)).some(({ id }) => id === idOf(address))).toBe(false);
  expect((await testOperator.send("PUT", address, { version: 1, ...texts })).status).toBe(404);
  const own = await addCampaign(testOperator);
  expect(await find(idOf(own))).toMatchObject({ title: texts.title });
});

const planetarium = `/platform/sponsors/${demoId("campaign:planetarium")}`;

it.each([
  ["GET", "/platform/sponsors"],
  ["PUT", planetarium],
  ["DELETE", planetarium],
  ["GET", `${planetarium}/image`],
  ["PUT", `${planetarium}/image`],
  ["GET", `${planetarium}/video`],
  ["PUT", `${planetarium}/video`],
  ["DELETE", `${planetarium}/video`],
  ["POST", `${planetarium}/review`],
  ["POST", `${planetarium}/screening/retry`],
  ["GET", "/platform/sponsors/reports"],
  ["POST", `/platform/sponsors/reports/${demoId("campaignReport:pool")}/decision`],
])("allows %s %s to platform operators only", async (method, path) => {
  const body = method === "GET" ? undefined : {};
  for (const person of ["director", "parent", "district_admin", "student"]) {
    expect((await (await school.as(person)).send(method, path, body)).status, person).toBe(403);
  }
  expect((await school.visitor().send(method, path, body)).status).toBe(401);
});

it.each([
  ["GET", "/sponsors"],
  ["PUT", "/sponsors/preference"],
  ["POST", `/sponsors/${demoId("campaign:trains")}/report`],
  ["GET", `/sponsors/${demoId("campaign:trains")}/image`],
  ["GET", `/sponsors/${demoId("campaign:trains")}/video`],
])("rejects %s %s from pupils, school authorities and platform operators", async (method, path) => {
  const body = method === "GET" ? undefined : { hidden: true };
  for (const person of ["student", "district_admin", "super_admin", "corvanta_admin"]) {
    expect((await (await school.as(person)).send(method, path, body)).status, person).toBe(403);
  }
  expect((await school.visitor().send(method, path, body)).status).toBe(401);
});
