import { afterAll, expect, it } from "vitest";
import type { PublicReviewList } from "../../../src/business/reviews/review";
import { pupilsOf } from "../../demo/families";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const [owner, operator] = [await school.as("super_admin"), await school.as("corvanta_admin")];

const text = {
  rating: 5,
  title: "Dobry dziennik",
  body: "Wszystko mam w jednym miejscu.",
  displayName: "",
  roleLabel: "",
};

const write = async (who: Visitor, change: object = {}) =>
  (await who.send("PUT", "/reviews/mine", { ...text, ...change })).body;

const listed = async (status: string, who = operator) =>
  (await who.get(`/reviews/moderation?status=${status}&limit=25&offset=0`)).body;

const find = async (status: string, title = text.title) =>
  (await listed(status)).items.find((review: { title: string }) => review.title === title);

const published = async (query = ""): Promise<PublicReviewList> =>
  (await school.visitor().get(`/public/reviews${query}`)).body;

const publishAutomatically = async (autoPublish: boolean) => {
  const { version } = (await listed("PENDING")).settings;
  return operator.send("PUT", "/reviews/settings", { version, autoPublish });
};

it("saves one review for each author, signed with the first name by default", async () => {
  const head = await school.as("director");
  const before = (await head.get("/reviews/mine")).body;
  expect(before).toMatchObject({
    eligible: true,
    review: null,
    defaults: { displayName: "Halina" },
  });
  const { review } = await write(head);
  expect(review).toMatchObject({ status: "PENDING", displayName: "Halina", version: 1 });
  // The same review again is a repetition. A different one without a version would overwrite unseen
  // text.
  expect((await write(head)).review.version).toBe(1);
  expect((await write(head, { title: "Inny tytuł" })).code).toBe("CONFLICT");
  expect((await write(head, { version: 1, rating: 4 })).review.version).toBe(2);
  expect((await write(head, { version: 2, title: "  a  " })).issues[0].path).toBe("title");
  await head.send("DELETE", "/reviews/mine");
  expect((await head.get("/reviews/mine")).body.review).toBeNull();
  expect((await write(head, { version: 2 })).code).toBe("CONFLICT");
});

it("rejects reviews by pupils, operators and the school authority, and moderation by school users", async () => {
  for (const who of [
    await school.asPupil(pupilsOf("5a")[0]),
    owner,
    await school.as("district_admin"),
  ]) {
    expect((await who.get("/reviews/mine")).body.eligible).toBe(false);
    expect((await who.send("PUT", "/reviews/mine", text)).status).toBe(403);
  }
  const head = await school.as("director");
  const { id } = (await listed("PUBLISHED")).items[0];
  const responses = await Promise.all([
    head.get("/reviews/moderation"),
    head.get("/reviews/export"),
    head.send("PUT", "/reviews/settings"),
    head.post(`/reviews/${id}/publish`),
    head.post(`/reviews/${id}/hide`),
    head.send("PUT", `/reviews/${id}/reply`),
    head.send("DELETE", `/reviews/${id}/reply`),
    head.send("DELETE", `/reviews/${id}`),
  ]);
  expect(responses.map(({ status }) => status)).toEqual(responses.map(() => 403));
});

it("publishes clean reviews automatically, unless a moderator has hidden one by the same author", async () => {
  const teacher = await school.as("olga.trybik");
  expect((await publishAutomatically(true)).status).toBe(200);
  expect((await write(teacher)).review.status).toBe("PUBLISHED");
  const { review: linked } = await write(teacher, { version: 1, title: "Zobacz www.reklama.pl" });
  expect(linked).toMatchObject({ status: "PENDING", flags: ["LINK"], publishedAt: null });
  expect((await write(teacher, { version: 2 })).review.status).toBe("PUBLISHED");

  const { id, version } = await find("PUBLISHED");
  await operator.post(`/reviews/${id}/hide`, { version });
  const statusAfter = async (change: object) => (await write(teacher, change)).review.status;
  expect(await statusAfter({ version: 4, rating: 1 })).toBe("HIDDEN");
  expect(await statusAfter({ version: 5, body: "Zupełnie nowa treść opinii." })).toBe("PENDING");
  expect(await statusAfter({ version: 6, body: "I jeszcze jedna, też czysta." })).toBe("PENDING");
  // Deleting the review and writing a new one doesn't avoid the moderator either.
  await teacher.send("DELETE", "/reviews/mine");
  expect(await statusAfter({})).toBe("PENDING");
  const again = await find("PENDING");
  await operator.post(`/reviews/${again.id}/publish`, { version: again.version });
  expect(await statusAfter({ version: 2, body: "Po decyzji moderatora." })).toBe("PUBLISHED");
  await publishAutomatically(false);
});

it("rejects reviews with rude words, and masks these words for operators", async () => {
  const parent = await school.as("parent");
  const { review } = await write(parent, { title: "Kretyński dziennik" });
  expect(review).toMatchObject({ status: "REJECTED", title: "Kretyński dziennik" });
  const { id, version } = await find("REJECTED", "K******** dziennik");
  for (const [method, action] of [
    ["POST", "publish"],
    ["POST", "hide"],
    ["PUT", "reply"],
  ] as const) {
    const response = await operator.send(method, `/reviews/${id}/${action}`, {
      version,
      text: "Ojej",
    });
    expect(response.status).toBe(422);
  }
  expect((await operator.get("/reviews/export")).text).not.toContain("retyński");
  expect((await write(parent, { version })).review.status).toBe("PENDING");
});

it("rejects replies and deletions for an outdated version", async () => {
  const { id, version } = (await listed("PUBLISHED")).items[0];
  const reply = (version: number) =>
    operator.send("PUT", `/reviews/${id}/reply`, { version, text: "Dziękujemy!" });
  expect((await reply(version)).status).toBe(200);
  expect((await reply(version)).body.code).toBe("CONFLICT");
  const remove = (path: string) => operator.send("DELETE", `/reviews/${id}${path}`);
  expect((await remove(`?version=${version}`)).body.code).toBe("CONFLICT");
  expect((await remove(`/reply?version=${version + 1}`)).status).toBe(200);
  // The platform's owner can't delete reviews of test schools, but the operator who manages these
  // schools can.
  expect((await owner.send("DELETE", `/reviews/${id}?version=${version + 2}`)).status).toBe(404);
  expect((await remove(`?version=${version + 2}`)).status).toBe(200);
  expect((await remove(`?version=${version + 2}`)).body.code).toBe("NOT_FOUND");
});

it("returns the published reviews with their count and average", async () => {
  const all = await published("?limit=3");
  expect(all).toMatchObject({ scope: "TEST", total: all.count });
  expect(all.items).toHaveLength(3);
  const counts = Object.entries(all.histogram);
  const sum = counts.reduce((sum, [stars, count]) => sum + Number(stars) * count, 0);
  expect(all.average).toBeCloseTo(sum / all.count);
  const best = await published("?limit=10&offset=1&rating=5");
  expect(best).toMatchObject({ count: all.count, total: all.histogram[5] });
  expect(best.items).toHaveLength(best.total - 1);
  // Poranek is the surname of an author who signed only with the first name.
  expect(JSON.stringify(all)).not.toMatch(/version|schoolName|Poranek/);

  const [first] = (await listed("PENDING", owner)).items;
  await owner.post(`/reviews/${first.id}/publish`, { version: first.version });
  expect(await published()).toMatchObject({ scope: "LIVE", count: 1 });
});
