/*
 * Tests the notification list, its read and archive states, and the preferences through the HTTP
 * routes. The tests run in order against one school, so earlier notifications stay in the lists.
 * They therefore search for a word of their own, compare with a count taken before, or follow a
 * single item by its id.
 */
import { afterAll, expect, it } from "vitest";
import type { Bootstrap, NotificationItem } from "../../src/core/school/bootstrap";
import { demoSchoolId, staffIdOf } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";
import { deliver } from "./notify";

const school = openSchool();
afterAll(school.close);

const [pupil, parent, director] = await Promise.all(
  ["student", "parent", "director"].map(school.as),
);
if (!pupil || !parent || !director) throw new Error("missing account");

const list = async (person: Visitor, query = "") =>
  (await person.get(`/notifications?${query}`)).body;
const idsOf = (items: NotificationItem[]) => items.map(({ id }) => id);
const change = (person: Visitor, ids: string[], action: string) =>
  person.post("/notifications/state", { ids, action });

/**
 * Each announcement reaches pupils as a notification, which gives the tests items with a known
 * title and priority.
 */
const announce = (title: string, priority = "Zwykły") =>
  director.post("/records/announcements", {
    data: { title, content: "Szczegóły na tablicy.", audience: "Uczniowie", priority },
  });

it("marks all notifications as read, except those that came after the list was loaded", async () => {
  await announce("Koncert w auli");
  await announce("Próba chóru w auli", "Pilny");
  // The search is in capitals while the titles are not, so this also checks that case is ignored.
  // The announcement made last comes first.
  const seen = await list(pupil, "q=AULI&priority=all&category=school");
  expect(seen.items.map(({ title }: NotificationItem) => title)).toEqual([
    "Próba chóru w auli",
    "Koncert w auli",
  ]);
  expect(seen).toMatchObject({ total: 2, unreadMatching: 2 });

  // This one arrives after the snapshot was taken, so it must stay unread.
  await announce("Wystawa w auli");
  const before = (await pupil.get("/notifications/summary")).body.unread;
  await pupil.post("/notifications/read-all", { snapshot: seen.readSnapshot });
  const after = await list(pupil, "q=auli");
  // The count in before already includes the third announcement. Marking the two from the snapshot
  // lowers it by 2, and one match remains unread.
  expect(after).toMatchObject({ total: 3, unread: before - 2, unreadMatching: 1 });
  expect(after.items[0]).toMatchObject({ title: "Wystawa w auli", readAt: "" });

  await change(pupil, idsOf(after.items), "read");
  // With no unread match left, there are no ids to put into the snapshot.
  expect((await list(pupil, "q=auli")).readSnapshot).toBe("");
  expect((await list(pupil, "view=unread&q=auli")).total).toBe(0);
  expect((await list(pupil, "priority=urgent&q=auli")).total).toBe(1);
});

it("archives and restores a notification without marking it as read", async () => {
  // The whole item is kept, so that it can be compared field by field after it is restored.
  const [item] = (await list(pupil, "view=unread")).items;
  await change(pupil, [item.id], "archive");
  expect(idsOf((await list(pupil)).items)).not.toContain(item.id);
  expect(idsOf((await list(pupil, "view=unread")).items)).not.toContain(item.id);
  const archived = await list(pupil, "view=archive");
  // The archived item is missing from the unread view but still has no read time, so it counts in
  // unreadMatching.
  expect(archived).toMatchObject({ total: 1, unreadMatching: 1, items: [{ readAt: "" }] });
  await change(pupil, [item.id], "restore");
  expect((await list(pupil, "view=unread")).items).toContainEqual(item);
});

it("denies access to another user's notifications", async () => {
  const [item] = (await list(pupil, "view=unread")).items;
  expect((await pupil.get(`/notifications/item/${item.id}`)).body.item).toEqual(item);
  expect((await parent.get(`/notifications/item/${item.id}`)).status).toBe(404);
  // A foreign id is not an error here, it just matches none of the parent's own notifications. The
  // proof is therefore that the pupil's item has not changed.
  await change(parent, [item.id], "read");
  await parent.post("/notifications/read-all", { snapshot: item.id });
  expect((await list(pupil, "view=unread")).items).toContainEqual(item);
});

it("marks the notifications of a conversation as read when it is opened", async () => {
  const message = { recipientId: staffIdOf("director"), subject: "Ogródek", body: "Przyjdę." };
  const { threadId } = (await parent.post("/messages", message)).body;
  const [item] = (await list(director, "category=messages")).items;
  expect(item).toMatchObject({ title: "Agnieszka Skowronek", body: "Ogródek", readAt: "" });
  // The link names the conversation. Opening the conversation finds its notifications by comparing
  // this exact link.
  expect(item.link).toBe(`/app/messages?thread=${threadId}`);
  // The menu shows a dot beside "Wiadomości" if an unread notification has exactly this link.
  const { notifications } = (await director.get("/bootstrap")).body;
  // The bootstrap list carries the link without the thread, unlike the notification itself.
  expect(notifications[0]).toMatchObject({ id: item.id, link: "/app/messages" });
  // The menu needs the unread message in this list, even after many newer notifications.
  const newerNotice = {
    title: "Nowość",
    body: "",
    link: "/app/notifications",
    category: "school",
  } as const;
  // These go straight into the store without a request, and push the message far down a list that
  // starts with the newest.
  for (let count = 0; count < 60; count++) {
    deliver(school.store, demoSchoolId, { ...newerNotice, to: [staffIdOf("director")] });
  }
  const later: Bootstrap = (await director.get("/bootstrap")).body;
  expect(idsOf(later.notifications)).toContain(item.id);

  // Marking the conversation as read must also set the read time of its notification.
  await director.post(`/messages/threads/${threadId}/read`);
  const opened = (await director.get(`/notifications/item/${item.id}`)).body.item;
  expect(opened.readAt).not.toBe("");
});

it("accepts the same preferences twice, but never overwrites newer ones", async () => {
  const path = "/notifications/preferences";
  const { preferences, pushConfigured } = (await parent.get(path)).body;
  expect({ revision: preferences.revision, pushConfigured }).toEqual({
    revision: 0,
    pushConfigured: false,
  });
  // The spread keeps revision 0, the one the client loaded. The later requests in this test build
  // on that.
  const changed = { ...preferences, quietFrom: "22:00", quietTo: "06:30", categories: ["safety"] };
  const saved = await parent.send("PUT", path, changed);
  expect(saved.body.preferences).toEqual({ ...changed, revision: 1 });
  // The revision is outdated by now, but the settings equal the stored ones, so the repeat gets
  // the same answer and the revision stays at 1.
  expect((await parent.send("PUT", path, changed)).body).toEqual(saved.body);
  expect((await parent.get(path)).body.preferences).toEqual(saved.body.preferences);

  const stale = { ...changed, quietEnabled: false };
  // Again revision 0, but now with a different setting: accepting it would overwrite the settings
  // saved since.
  expect((await parent.send("PUT", path, stale)).status).toBe(409);
  // The revision is the current one here, so the refusal is due to the time alone.
  const broken = { ...saved.body.preferences, quietFrom: "24:00" };
  expect((await parent.send("PUT", path, broken)).status).toBe(400);
});
