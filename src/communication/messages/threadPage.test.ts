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

describe("a conversation that loads again", () => {
  it.each([
    ["keeps what was loaded before", page("abcdef", false), page("defg"), "abcdefg", false],
    ["takes the newest page as it is", page("cd"), page("cde"), "cde", true],
    ["shows no gap where more has come than fits", page("abc", false), page("hij"), "hij", true],
  ])("%s", (_what, shown, newest, all, hasMore) => {
    const joined = withNewest(shown, newest);
    expect([ids(joined), joined.hasMore]).toEqual([all, hasMore]);
  });

  it("puts earlier messages in front of those they were asked for", () => {
    const joined = withEarlier(page("cd"), page("ab", false), "c");
    expect([ids(joined), joined.hasMore]).toEqual(["abcd", false]);
    expect(ids(withEarlier(page("hi"), page("ab"), "c"))).toBe("hi");
  });
});

it.each([
  ["after what it answers", "b", true],
  ["before it, as the same words of another day", "d", false],
  ["to a message that is not loaded", "x", false],
])("a reply has arrived when it stands %s", (_where, replyTo, arrived) => {
  const items = [message("a"), message("b"), message("c", "teacher"), message("d")];
  expect(hasReply(items, { body: "Treść c", replyTo }, "teacher")).toBe(arrived);
});
