import { beforeEach, expect, it } from "vitest";
import { registerAppScreens } from "../../core/addresses";
import type { NotificationItem } from "../../core/school/bootstrap";
import { type LiveToast, newsWatch } from "./newsWatch";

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

let unread: NotificationItem[];
let shown: LiveToast[];
let answer: () => void;
let news: ReturnType<typeof newsWatch>;

beforeEach(() => {
  unread = [];
  shown = [];
  news = newsWatch({
    readUnread() {
      const items = [...unread];
      return new Promise((resolve) => {
        answer = () => resolve(items);
      });
    },
    isOpen: (link) => link === "/app/messages?thread=1",
    show: (toast) => shown.push(toast),
  });
  answer = () => {};
});

async function count(unread: number, all: number) {
  const counted = news.count({ unread, all });
  answer();
  await counted;
  return shown.splice(0).map(({ id, more }) => `${id} +${more}`);
}

it("shows the newest of what has come since the user was last told", async () => {
  unread = ["old 2", "old 1"].map((id) => item(id));
  expect(await count(4, 4), "where the user stands").toEqual([]);
  unread = ["e", "d", "c", "b", "a"].map((id) => item(id));
  expect(await count(7, 7)).toEqual(["e +2"]);
  expect(await count(7, 7), "nothing new").toEqual([]);

  unread = [item("f"), ...unread];
  expect(await count(5, 8), "read elsewhere meanwhile").toEqual(["f +0"]);
  unread = [item("g", { link: "/app/messages?thread=1" }), ...unread];
  expect(await count(6, 9), "before the user's eyes").toEqual([]);
  expect(await count(7, 10), "and seen by that").toEqual([]);
});

it("keeps the answer that a count without news overtakes, and drops an older one", async () => {
  await count(0, 0);
  unread = [item("a")];
  const first = news.count({ unread: 1, all: 1 });
  await news.count({ unread: 1, all: 1 });
  answer();
  await first;
  expect(shown.splice(0)).toHaveLength(1);

  unread = [item("b"), ...unread];
  const second = news.count({ unread: 2, all: 2 });
  const late = answer;
  unread = [item("c"), ...unread];
  const third = news.count({ unread: 3, all: 3 });
  answer();
  await third;
  late();
  await second;
  expect(shown.map(({ id }) => id)).toEqual(["c"]);
});

it("shows a pushed notification once, and leads only to the application", async () => {
  await count(0, 0);
  unread = [item("a")];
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
    news.push(pushed(id, link));
  }
  news.push(undefined);
  expect(shown.map(({ id, link, urgent }) => [id, link, urgent])).toEqual([
    ["b", "/app/grades?open=1", true],
    ["c", "/app/notifications", true],
    ["d", "/app/notifications", true],
    ["e", "/app/notifications", true],
  ]);
});
