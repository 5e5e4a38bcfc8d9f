import type { DirectMessage, ThreadSummary } from "../../src/communication/messages/directMessages";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import type { StoredDocument } from "../store/documents";
import type { Store } from "../store/openStore";
import type { Notice } from "./notify";

interface StoredMessage {
  id: string;
  senderId: string;
  subject: string;
  body: string;
  createdAt: string;
  readAt: string;
}

/** A conversation between two people with all its messages. */
export interface StoredThread {
  people: [starter: string, other: string];
  /** The id of the group message that started the conversation. Empty for all others. */
  broadcastId: string;
  /** Oldest first. There is always at least one. */
  messages: [StoredMessage, ...StoredMessage[]];
}

export type Thread = StoredDocument<StoredThread>;

export const threadsIn = (store: Store) => store.collection<StoredThread>("threads");

export const linkToThread = (threadId: string) => `/app/messages?thread=${threadId}`;

/** The notification about the newest message for its recipient. */
export const messageNotice = (thread: Pick<Thread, "id" | "data">, senderName: string): Notice => ({
  title: senderName,
  body: latestOf(thread).subject,
  link: linkToThread(thread.id),
  category: "messages",
  // The sender's name and subject are not translated.
  isQuoted: true,
});

/** The user's conversations, those with the newest messages first. */
export function threadsOf({ store, school, user }: Call): Thread[] {
  return threadsIn(store)
    .list(school.id)
    .filter(({ data }) => data.people.includes(user.id))
    .sort((a, b) => latestOf(b).createdAt.localeCompare(latestOf(a).createdAt));
}

/** Returns one of the user's conversations. Those of other users are reported as not found. */
export function findThread({ store, school, user }: Call, id: string): Thread {
  const thread = threadsIn(store).find(school.id, id);
  if (!thread?.data.people.includes(user.id)) throw Refusal.notFound();
  return thread;
}

export const latestOf = ({ data }: Pick<Thread, "data">): StoredMessage =>
  data.messages.at(-1) ?? data.messages[0];

export const otherPartyOf = ({ data }: Thread, userId: string): string =>
  data.people.find((id) => id !== userId) ?? userId;

export const unreadOf = ({ data }: Thread, userId: string): number =>
  data.messages.filter(({ senderId, readAt }) => senderId !== userId && !readAt).length;

export function showMessage(
  { store }: Call,
  thread: Thread,
  { id, senderId, subject, body, createdAt, readAt }: StoredMessage,
): DirectMessage {
  const recipientId = otherPartyOf(thread, senderId);
  return {
    id,
    sender_id: senderId,
    recipient_id: recipientId,
    senderName: store.people.nameOf(senderId),
    recipientName: store.people.nameOf(recipientId),
    subject,
    body,
    created_at: createdAt,
    read_at: readAt,
  };
}

export function summarise(call: Call, thread: Thread): ThreadSummary {
  const { id: _, read_at: _readAt, ...latest } = showMessage(call, thread, latestOf(thread));
  return {
    ...latest,
    thread_id: thread.id,
    unread: unreadOf(thread, call.user.id),
    isBroadcast: thread.data.broadcastId !== "",
  };
}
