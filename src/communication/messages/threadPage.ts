import type { ContactState, DirectMessage, ThreadSummary } from "./directMessages";

/** Messages of a conversation, oldest first. */
export interface ThreadPage {
  items: DirectMessage[];
  /** Earlier messages exist. */
  hasMore: boolean;
  contact?: ContactState;
}

/** Who takes part is told alike by a message and by a row of the list. */
type Letter = Pick<ThreadSummary, "sender_id" | "recipient_id" | "senderName" | "recipientName">;

export const otherParty = (letter: Letter, userId: string) =>
  letter.sender_id === userId
    ? { id: letter.recipient_id, name: letter.recipientName }
    : { id: letter.sender_id, name: letter.senderName };

/** The newest messages, after those that were loaded before: nobody loses what they are reading. */
export function withNewest(shown: ThreadPage, newest: ThreadPage): ThreadPage {
  const start = shown.items.findIndex(({ id }) => id === newest.items[0]?.id);
  // So much has come meanwhile that messages between the two are missing.
  if (start < 0) return newest;
  return {
    ...newest,
    items: [...shown.items.slice(0, start), ...newest.items],
    hasMore: shown.hasMore,
  };
}

/** The messages before `first`, in front of it. */
export function withEarlier(shown: ThreadPage, earlier: ThreadPage, first: string): ThreadPage {
  if (shown.items[0]?.id !== first) return shown;
  return { ...shown, items: [...earlier.items, ...shown.items], hasMore: earlier.hasMore };
}

/** What a reply was sent with. */
export interface Reply {
  body: string;
  replyTo: string;
}

export const isReply = (sent: object | undefined): sent is Reply =>
  sent !== undefined && "replyTo" in sent && "body" in sent;

/** Whether a reply whose answer was lost is in the conversation, after the message that it answers. */
export function hasReply(items: readonly DirectMessage[], reply: Reply, userId: string): boolean {
  const answered = items.findIndex(({ id }) => id === reply.replyTo);
  return (
    answered >= 0 &&
    items
      .slice(answered + 1)
      .some(({ sender_id, body }) => sender_id === userId && body === reply.body)
  );
}
