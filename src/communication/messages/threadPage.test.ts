import { describe, expect, it } from "vitest";
import type { DirectMessage } from "./directMessages";
import { hasReply, type ThreadPage, withEarlier, withNewest } from "./threadPage";

const message = (id: string, sender_id = "parent"): DirectMessage => ({
  id,
  sender_id,
  recipient_id: "teacher",
  senderName: "",
  recipientName: "",
  subject: "",
  body: `Treść ${id}`,
  created_at: "",
  read_at: "",
});
const page = (ids: string, hasMore = true): ThreadPage => ({
  items: [...ids].map((id) => message(id)),
  hasMore,
});
const ids = ({ items }: ThreadPage) => items.map(({ id }) => id).join("");

describe("a conversation", () => {
  it.each([
    [
      "keeps earlier messages when it reloads",
      page("abcdef", false),
      page("defg"),
      "abcdefg",
      false,
    ],
    ["shows the newest page if nothing earlier was loaded", page("cd"), page("cde"), "cde", true],
    [
      "drops the old messages if some would be missing after them",
      page("abc", false),
      page("hij"),
      "hij",
      true,
    ],
  ])("%s", (_what, shown, newest, all, hasMore) => {
    const joined = withNewest(shown, newest);
    expect([ids(joined), joined.hasMore]).toEqual([all, hasMore]);
  });

  it("adds earlier messages before the first one, unless that has changed meanwhile", () => {
    const joined = withEarlier(page("cd"), page("ab", false), "c");
    expect([ids(joined), joined.hasMore]).toEqual(["abcd", false]);
    expect(ids(withEarlier(page("hi"), page("ab"), "c"))).toBe("hi");
  });
});

it.each([
  ["after the message that it replies to", "b", true],
  ["not before that message, where an older reply has the same text", "d", false],
  ["not if that message is not loaded", "x", false],
])("finds a sent reply: %s", (_where, replyTo, arrived) => {
  const items = [message("a"), message("b"), message("c", "teacher"), message("d")];
  expect(hasReply(items, { body: "Treść c", replyTo }, "teacher")).toBe(arrived);
});
