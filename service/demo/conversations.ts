/*
 * Stores the demo's conversations and group messages together with a notification for each
 * generated message. Single conversations go straight to addThread, while a group message is first
 * stored as a broadcast and then becomes one thread per recipient, with that person's replies if
 * there are any. addThread works out the times and the read state, and the notifications copy both
 * from the stored thread.
 */
import { addDays } from "../../src/core/time/dates";
import { broadcastsIn, recipientsOf } from "../communication/groupMessages";
import { notificationsIn } from "../communication/notifications";
import { messageNotice, type StoredThread, threadsIn } from "../communication/threads";
import type { Store } from "../store/openStore";
import { createDemoContext, type DemoContext, timestampOf } from "./demoContext";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { demoId } from "./seeded";
import { conversations, type DemoLine, groupMessageTexts } from "./texts/conversations";

interface DemoThread {
  /** The name from which all ids are made. */
  name: string;
  people: StoredThread["people"];
  subject: string;
  /**
   * At least one line is required, because the thread takes its creation time from the first
   * message.
   */
  lines: readonly [DemoLine, ...DemoLine[]];
  /** True if the last messages are still unread. */
  isUnread: boolean;
  broadcastId?: string;
}

/** Adds the conversations and group messages of the last days, with their notifications. */
export function addConversations(store: Store, now: string): void {
  const demo = createDemoContext(now);
  const users = store.people.usersOf(demoSchoolId);
  // If two users share a name, the later one wins. Names are tried before staff keys.
  const byName = new Map(users.map((user) => [user.name, user.id]));
  /** Finds a family member by name, and a staff member by key. */
  const idOf = (who: string) => byName.get(who) ?? staffIdOf(who);

  for (const { people, subject, lines, isUnread = false } of conversations) {
    const [starter, other] = people;
    // Thread, message and notification ids all go back to this name, so the same two people need a
    // different subject for a second conversation.
    const name = `${starter}:${other}:${subject}`;
    addThread({ name, people: [idOf(starter), idOf(other)], subject, lines, isUnread });
  }

  for (const { by, audience, className, subject, ago, at, text, replies } of groupMessageTexts) {
    const user = store.people.user(staffIdOf(by));
    if (!user) continue;
    const classId = className && classIdOf(className);
    const id = demoId(`broadcast:${by}:${subject}`);
    broadcastsIn(store).addDemo(demoSchoolId, {
      id,
      ownerId: user.id,
      createdAt: timestampOf(timeOf(demo, ago, at)),
      data: { audience, classId, className, subject, body: text },
    });
    for (const recipient of recipientsOf({ store, user }, { audience, classId })) {
      // Replies are listed under a name or staff key, so each key is turned into an id to find the
      // one that belongs to this recipient. Without a match there are no replies.
      const who = Object.keys(replies).find((key) => idOf(key) === recipient.id) ?? "";
      const replyLines = replies[who] ?? [];
      // If the last reply is a question, it is still unread.
      const endsWithQuestion = replyLines.at(-1)?.[3].endsWith("?") ?? false;
      const name = `${subject}:${recipient.id}`;
      // Threads without replies are left unread with a chance of 0.3, seeded by the thread's name.
      addThread({
        name,
        people: [user.id, recipient.id],
        subject,
        lines: [[ago, at, by, text], ...replyLines],
        isUnread: replyLines.length ? endsWithQuestion : demo.randomFor(name).happens(0.3),
        broadcastId: id,
      });
    }
  }

  function addThread({
    name,
    people,
    subject,
    lines,
    isUnread,
    broadcastId = "",
  }: DemoThread): void {
    // If a message would be in the future, move the whole conversation back by a day.
    const isInFuture = lines.some(([ago, at]) => timeOf(demo, ago, at) > now);
    // Moving all lines by the same day keeps their order and the gaps between them.
    const times = lines.map(([ago, at]) =>
      timestampOf(timeOf(demo, isInFuture ? ago + 1 : ago, at)),
    );
    const lastSender = lines.at(-1)?.[2];
    // Unread are the messages at the end that come from the last sender. For the senders A, B, A,
    // A the result is 2, so the last two are unread; if one person wrote everything, it is 0.
    const firstUnread = isUnread
      ? lines.findLastIndex(([, , by]) => by !== lastSender) + 1
      : lines.length;
    // A read message counts as read when the next one was sent, and the last message at its own
    // time.
    const messageOf = ([, , by, body]: DemoLine, index: number) => ({
      id: demoId(`message:${name}:${index}`),
      senderId: idOf(by),
      subject,
      body,
      createdAt: times[index] ?? "",
      readAt: index < firstUnread ? (times[index + 1] ?? times[index] ?? "") : "",
    });
    const [first, ...others] = lines;
    // The first message stays apart so that the type knows that the list is not empty; the others
    // therefore start at index 1.
    const messages: StoredThread["messages"] = [
      messageOf(first, 0),
      ...others.map((line, index) => messageOf(line, index + 1)),
    ];
    const thread = threadsIn(store).addDemo(demoSchoolId, {
      id: demoId(`thread:${name}`),
      ownerId: people[0],
      createdAt: messages[0].createdAt,
      data: { people, broadcastId, messages },
    });

    // A thread that existed before may contain messages that users have added. These already have
    // notifications.
    const generated = thread.data.messages.slice(0, lines.length);
    for (const { id: messageId, senderId, createdAt, readAt } of generated) {
      const id = demoId(`notification:${messageId}`);
      const notice = messageNotice(thread, store.people.nameOf(senderId));
      // The notice is spread after the empty priority, so it may set one, but before the id and
      // the times, which it cannot change.
      notificationsIn(store).addDemo(demoSchoolId, {
        id,
        ownerId: people.find((person) => person !== senderId) ?? "",
        createdAt,
        data: { priority: "", ...notice, id, createdAt, readAt, archivedAt: "" },
      });
    }
  }
}

/**
 * For today 2026-10-05, 2 days ago at 08:30 gives "2026-10-03 08:30". This form can be compared
 * with now as text.
 */
const timeOf = ({ today }: DemoContext, ago: number, at: string) => `${addDays(today, -ago)} ${at}`;
