import { beforeEach, expect, it } from "vitest";
import { registerAppScreens } from "../../core/addresses";
import type { NotificationItem } from "../../core/school/bootstrap";
import { type LiveToast, notificationWatch } from "./notificationWatch";

registerAppScreens(["grades", "messages"]);

const item = (id: string, more: Partial<NotificationItem> = {}): NotificationItem => ({
  id,
  title: id,
  body: "",
  link: "/app/grades",
  category: "journal",
  priority: "",
  createdAt: "",
  readAt: "",
  archivedAt: "",
  ...more,
});
const pushed = (id: string, link: unknown) => ({
  ...item(id),
  link: link as string,
  priority: "URGENT" as const,
  source: "push" as const,
});

let unreadItems: NotificationItem[];
let shown: LiveToast[];
let respond: () => void;
let watch: ReturnType<typeof notificationWatch>;

beforeEach(() => {
  unreadItems = [];
  shown = [];
  watch = notificationWatch({
    loadUnread() {
      const items = [...unreadItems];
      return new Promise((resolve) => {
        respond = () => resolve(items);
      });
    },
    isOpen: (link) => link === "/app/messages?thread=1",
    show: (toast) => shown.push(toast),
  });
  respond = () => {};
});

async function count(unread: number, all: number) {
  const counted = watch.onCounts({ unread, all });
  respond();
  await counted;
  return shown.splice(0).map(({ id, more }) => `${id} +${more}`);
}

it("shows the newest of the notifications that are new since the last count", async () => {
  unreadItems = ["old 2", "old 1"].map((id) => item(id));
  expect(await count(4, 4), "the starting point").toEqual([]);
  unreadItems = ["e", "d", "c", "b", "a"].map((id) => item(id));
  expect(await count(7, 7)).toEqual(["e +2"]);
  expect(await count(7, 7), "nothing new").toEqual([]);

  unreadItems = [item("f"), ...unreadItems];
  expect(await count(5, 8), "read elsewhere meanwhile").toEqual(["f +0"]);
  unreadItems = [item("g", { link: "/app/messages?thread=1" }), ...unreadItems];
  expect(await count(6, 9), "on the open page").toEqual([]);
  expect(await count(7, 10), "already seen there").toEqual([]);
});

it("shows a late response after an unchanged count, but not after a newer request", async () => {
  await count(0, 0);
  unreadItems = [item("a")];
  const first = watch.onCounts({ unread: 1, all: 1 });
  await watch.onCounts({ unread: 1, all: 1 });
  respond();
  await first;
  expect(shown.splice(0)).toHaveLength(1);

  unreadItems = [item("b"), ...unreadItems];
  const second = watch.onCounts({ unread: 2, all: 2 });
  const late = respond;
  unreadItems = [item("c"), ...unreadItems];
  const third = watch.onCounts({ unread: 3, all: 3 });
  respond();
  await third;
  late();
  await second;
  expect(shown.map(({ id }) => id)).toEqual(["c"]);
});

it("shows a push notification once, and opens only pages of the app", async () => {
  await count(0, 0);
  unreadItems = [item("a")];
  await count(1, 1);
  shown = [];
  for (const [id, link] of [
    ["a", "/app/grades"],
    ["b", "/app/grades?open=1"],
    ["b", "/app/grades?open=1"],
    ["c", "/en/app/grades"],
    ["d", { href: "/app" }],
    ["e", "//evil.example/app"],
    ["", "/app/grades"],
  ] as const) {
    watch.onPush(pushed(id, link));
  }
  watch.onPush(undefined);
  expect(shown.map(({ id, link, urgent }) => [id, link, urgent])).toEqual([
    ["b", "/app/grades?open=1", true],
    ["c", "/app/notifications", true],
    ["d", "/app/notifications", true],
    ["e", "/app/notifications", true],
  ]);
});
