/*
 * Serves the contact list and the conversations between two people. Each route on a conversation
 * first finds it for the calling user, and derives the other person from it. Messages live inside
 * their thread, in order from oldest to newest, so sending and reading both replace the thread's
 * data as a whole. After a change, the screens concerned are told to reload.
 */
import { randomUUID } from "node:crypto";
import { z } from "zod";
import {
  type Contact,
  messageBodyLimit,
  messageSubjectLimit,
  type ThreadSummary,
} from "../../src/communication/messages/directMessages";
import type { ThreadPage } from "../../src/communication/messages/threadPage";
import { requiredText, uuidString } from "../../src/core/school/fieldRules";
import { foldSearchText } from "../../src/core/search/searchText";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { contactState, contactsOf, setBlocked, showContact } from "./contacts";
import { markRead } from "./notifications";
import { notify } from "./notify";
import { PAGE_SIZE, pageOf } from "./pageOf";
import {
  findThread,
  latestOf,
  linkToThread,
  messageNotice,
  otherPartyOf,
  showMessage,
  summarise,
  type Thread,
  threadsIn,
  threadsOf,
  unreadOf,
} from "./threads";

export const messageText = {
  subject: requiredText(messageSubjectLimit),
  body: requiredText(messageBodyLimit),
};
const messageInput = z.strictObject({
  ...messageText,
  recipientId: uuidString,
  replyTo: uuidString.optional(),
});
const contactInput = z.strictObject({ blocked: z.boolean() });

/** Conversations between two people. */
export const messages: ApiModule = (api) => {
  api.get("/contacts", ({ store, user }): { items: Contact[] } => {
    const items = contactsOf(store, user).map((contact) => showContact(store, user, contact));
    return { items };
  });

  api.get("/messages/threads", (call): { items: ThreadSummary[]; hasMore: boolean } => {
    // Filtering comes before paging, so that pages are full and hasMore counts just the matching
    // conversations.
    const { items, hasMore } = pageOf(call, threadsOf(call).filter(listFilter(call)));
    return { items: items.map((thread) => summarise(call, thread)), hasMore };
  });

  api.get("/messages/threads/:id", (call): ThreadPage => {
    const thread = findThread(call, call.params.id);
    const { messages } = thread.data;
    const before = call.query("before");
    // A page ends just before the message named by "before", or at the newest message. An unknown
    // id gives -1 and is refused. For example, if a page held 30 messages, 35 messages would give
    // 5 to 34 first, and then "before" message 5 would give 0 to 4 with hasMore false.
    const end = before ? messages.findIndex(({ id }) => id === before) : messages.length;
    if (end < 0) throw Refusal.notFound();
    const start = Math.max(0, end - PAGE_SIZE);
    return {
      items: messages.slice(start, end).map((message) => showMessage(call, thread, message)),
      hasMore: start > 0,
      contact: contactState(call.store, call.user, otherPartyOf(thread, call.user.id)),
    };
  });

  api.post("/messages/threads/:id/read", { history: false }, (call) => {
    const { store, school, user } = call;
    const thread = findThread(call, call.params.id);
    // This runs before the early return below, so notifications are cleared even when the messages
    // themselves were read earlier.
    markRead(call, ({ link }) => link === linkToThread(thread.id));
    // Without this, a screen that marks messages as read after each reload would reload forever.
    if (unreadOf(thread, user.id) === 0) return;
    const readAt = new Date().toISOString();
    // The first message is mapped apart from the others so that the type still guarantees a
    // conversation with at least one message.
    const [first, ...others] = thread.data.messages;
    // The user's own messages stay as they are, since readAt records when the other person read
    // them. Messages read earlier keep their first time.
    const read = (message: typeof first) =>
      message.senderId === user.id || message.readAt ? message : { ...message, readAt };
    const messages: typeof thread.data.messages = [read(first), ...others.map(read)];
    threadsIn(store).update(school.id, thread, { ...thread.data, messages });
    // Both people are included, because the sender's screen shows when a message was read.
    call.reloadScreens(thread.data.people);
  });

  api.put("/messages/threads/:id/contact", { history: false }, (call) => {
    const thread = findThread(call, call.params.id);
    // The person to block comes from the conversation, not from the input, so this route can't
    // name somebody the user has no conversation with.
    setBlocked(call, otherPartyOf(thread, call.user.id), call.read(contactInput).blocked);
    call.reloadScreens(thread.data.people);
  });

  api.post("/messages", { history: false, activity: "message" }, (call) => {
    const { store, school, user } = call;
    const { recipientId, subject, body, replyTo } = call.read(messageInput);
    const earlier = replyTo ? findThreadOfMessage(call, replyTo) : undefined;
    // The contact check below looks at recipientId, but a reply goes to the conversation of
    // replyTo. Both must mean the same person, or the check would cover the wrong one.
    if (earlier && otherPartyOf(earlier, user.id) !== recipientId) throw Refusal.notFound();
    if (contactState(store, user, recipientId).unavailable) {
      throw Refusal.forbidden("Do tej osoby nie możesz teraz napisać wiadomości bezpośredniej.");
    }

    const createdAt = new Date().toISOString();
    const id = randomUUID();
    // An empty readAt means that the recipient has not read the message.
    const message = { id, senderId: user.id, subject, body, createdAt, readAt: "" };
    const threads = threadsIn(store);
    // Without replyTo a new conversation begins, even if these two people already have one with
    // the same subject. The writer is put first in people, and the list filter relies on that to
    // recognise who started it.
    const thread = earlier
      ? threads.update(school.id, earlier, {
          ...earlier.data,
          messages: [...earlier.data.messages, message],
        })
      : threads.add(school.id, user.id, {
          people: [user.id, recipientId],
          broadcastId: "",
          messages: [message],
        });
    notifyOfMessage(call, thread);
    return { threadId: thread.id };
  });
};

/** Applies the list's search and filters to conversations. */
function listFilter(call: Call): (thread: Thread) => boolean {
  // The query is read once here, and the returned function then tests each conversation against
  // it.
  const { store, user } = call;
  const search = foldSearchText(call.query("q"));
  const onlyUnread = call.query("unread") === "1";
  const collapses = call.query("broadcast") === "collapse";
  return (thread) => {
    if (onlyUnread && unreadOf(thread, user.id) === 0) return false;
    // Senders find a group message in one place, not as a conversation with each recipient.
    const { people, broadcastId, messages } = thread.data;
    // As soon as the recipient answers, there is a second message and the conversation shows up
    // for the sender too. Recipients are not first in people, so nothing is hidden from them.
    if (collapses && broadcastId && people[0] === user.id && messages.length === 1) return false;
    if (!search) return true;
    // If the other person's account can't be found, the search still works on the subject of the
    // latest message.
    const name = store.people.user(otherPartyOf(thread, user.id))?.name ?? "";
    return foldSearchText(`${name} ${latestOf(thread).subject}`).includes(search);
  };
}

/**
 * Looks just through the caller's own conversations, so a message between other people gives the
 * same refusal as an id that does not exist. Replies and safety reports both depend on this.
 */
export function findThreadOfMessage(call: Call, messageId: string): Thread {
  const thread = threadsOf(call).find(({ data }) =>
    data.messages.some(({ id }) => id === messageId),
  );
  if (!thread) throw Refusal.notFound();
  return thread;
}

/** Notifies the recipient, and reloads the sender's other screens. */
export function notifyOfMessage(call: Call, thread: Thread): void {
  const notice = messageNotice(thread, call.user.name);
  // The other party is worked out from the calling user, so the call must come from the sender of
  // the message.
  notify(call, [otherPartyOf(thread, call.user.id)], notice);
  call.reloadScreens([call.user.id]);
}
