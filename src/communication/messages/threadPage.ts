import { hasSameValues } from "../../core/forms/hasSameValues";
import type { ContactState, DirectMessage, ThreadSummary } from "./directMessages";

/** A part of a conversation, oldest message first. */
export interface ThreadPage {
  items: DirectMessage[];
  /** Whether there are earlier messages. */
  hasMore: boolean;
  contact?: ContactState;
}

/** Messages and rows of the list have the same fields for the two people. */
type SenderAndRecipient = Pick<
  ThreadSummary,
  "sender_id" | "recipient_id" | "senderName" | "recipientName"
>;

export const otherParty = (message: SenderAndRecipient, userId: string) =>
  message.sender_id === userId
    ? { id: message.recipient_id, name: message.recipientName }
    : { id: message.sender_id, name: message.senderName };

/**
 * Adds the newest messages to those that were loaded before, so that the user can go on reading.
 */
export function withNewest(shown: ThreadPage, newest: ThreadPage): ThreadPage {
  const start = shown.items.findIndex(({ id }) => id === newest.items[0]?.id);
  // Some messages between the two parts are missing, so the old ones can't be kept.
  if (start < 0) return newest;
  return {
    ...newest,
    items: [...shown.items.slice(0, start), ...newest.items],
    hasMore: shown.hasMore,
  };
}

/**
 * Adds the messages that come before the message `firstId`. Ignores them if another message is the
 * first one now.
 */
export function withEarlier(shown: ThreadPage, earlier: ThreadPage, firstId: string): ThreadPage {
  if (shown.items[0]?.id !== firstId) return shown;
  return { ...shown, items: [...earlier.items, ...shown.items], hasMore: earlier.hasMore };
}

/** The conversations that end with this message of the user. */
export const threadsEndingWith = (
  sent: object,
  threads: readonly ThreadSummary[],
  userId: string,
) =>
  threads
    .filter(({ sender_id, recipient_id: recipientId, subject, body }) => {
      const latest = { recipientId, subject, body };
      return sender_id === userId && hasSameValues(sent, latest, Object.keys(latest));
    })
    .map(({ thread_id: id }) => ({ id }));

/** The sent content of a reply. */
interface Reply {
  body: string;
  replyTo: string;
}

export const isReply = (sent: object | undefined): sent is Reply =>
  sent !== undefined && "replyTo" in sent && "body" in sent;

/**
 * Whether the conversation contains this reply, after the message that it replies to.
 */
export function hasReply(items: readonly DirectMessage[], reply: Reply, userId: string): boolean {
  const repliedToIndex = items.findIndex(({ id }) => id === reply.replyTo);
  return (
    repliedToIndex >= 0 &&
    items
      .slice(repliedToIndex + 1)
      .some(({ sender_id, body }) => sender_id === userId && body === reply.body)
  );
}
