/*
 * Checks the messages and notifications that the demo school is filled with, using stores in
 * memory. The first test fills a new store at a fixed moment and looks for stamps after that
 * moment, accounts without a thread and titles without a translation. The second fills one store
 * twice, with a user's reply in between, and compares what was kept with what was renewed.
 */
import { expect, it } from "vitest";
import { notificationCategoryIds } from "../../src/communication/notifications/notificationPreferences";
import { notificationsIn } from "../communication/notifications";
import { threadsIn } from "../communication/threads";
import { openStore, type Store } from "../store/openStore";
import { translator } from "../translator";
import { fillDemoSchool } from "./fillDemoSchool";
import { demoSchoolId } from "./ids";
import { staffRoleAccounts } from "./staff";

/**
 * The moment is passed on as the current time, so the results don't depend on when the tests run.
 * Without a store, each call opens a new one. With a store, the call fills it again on top of what
 * it holds.
 */
function fill(moment: string, store: Store = openStore(":memory:")) {
  fillDemoSchool(store, "haslo", new Date(moment));
  const userIdOf = (key: string) =>
    store.people.userByEmail(demoSchoolId, `${key}@demo.example`)?.id ?? "";
  return { store, userIdOf, threads: threadsIn(store), notifications: notificationsIn(store) };
}

// A Monday before dawn, when nothing has happened yet, and a Sunday evening.
it.each(["2026-10-05T03:10:00Z", "2026-10-11T18:00:00Z"])(
  "gives the demo accounts messages and notifications, but none from the future, at %s",
  (moment) => {
    const { store, userIdOf, threads, notifications } = fill(moment);
    const conversations = threads.list(demoSchoolId);
    const items = notifications.list(demoSchoolId).map(({ data }) => data);
    const stamps = [
      ...items.flatMap(({ createdAt, readAt }) => [createdAt, readAt]),
      ...conversations.flatMap(({ data }) => data.messages.map(({ createdAt }) => createdAt)),
    ];
    // Stamps are compared as text, which gives the order of time as long as they all have the form
    // that toISOString produces.
    const now = new Date(moment).toISOString();
    expect(stamps.filter((stamp) => stamp > now)).toEqual([]);

    const accounts = [...staffRoleAccounts.map(({ key }) => key), "parent", "student"];
    const withoutThread = accounts.filter(
      (key) => !conversations.some(({ data }) => data.people.includes(userIdOf(key))),
    );
    expect(withoutThread).toEqual([]);
    for (const key of ["teacher", "parent", "student"]) {
      const own = notifications.list(demoSchoolId, userIdOf(key)).map(({ data }) => data);
      const categories = new Set(own.map(({ category }) => category));
      // The set drops duplicates and both sides are sorted, so one notification of each category
      // is enough and its place in the list doesn't matter.
      expect([...categories].sort()).toEqual([...notificationCategoryIds].sort());
      expect(new Set(own.map(({ readAt }) => readAt === ""))).toEqual(new Set([true, false]));
    }

    // The titles have English translations, except those that quote a user.
    const toEnglish = translator("en");
    const untranslated = items.filter(
      ({ isQuoted, title }) => !isQuoted && toEnglish(title) === title,
    );
    expect(new Set(untranslated.map(({ title }) => title))).toEqual(new Set());
    store.close();
  },
);

it("replaces old conversations with recent ones, except those that users have continued", () => {
  const { store, userIdOf, threads } = fill("2026-10-07T08:00:00Z");
  // Reads the store anew on each call, so the same helper shows the state before and after the
  // second filling.
  const find = (subject: string) =>
    threads
      .list(demoSchoolId, userIdOf("parent"))
      .find(({ data }) => data.messages[0].subject === subject);
  const answered = find("Antek i ułamki");
  if (!answered) throw new Error("no conversation");
  const [first, ...others] = answered.data.messages;
  const reply = { ...first, id: "11111111-1111-4111-8111-111111111111", body: "Dziękuję!" };
  const messages: typeof answered.data.messages = [first, ...others, reply];
  threads.update(demoSchoolId, answered, { ...answered.data, messages });

  // This is 28 days after the first filling. The date expected below, 30 October, is later than
  // the first filling, so only a renewed conversation can have it.
  fill("2026-11-04T08:00:00Z", store);
  expect(find("Antek i ułamki")?.data.messages).toEqual(messages);
  expect(find("Szachy od zera")?.createdAt).toMatch(/^2026-10-30/);
  store.close();
});
