import { randomUUID } from "node:crypto";
import { z } from "zod";
import {
  type BroadcastAudience,
  type BroadcastRecipient,
  type BroadcastRecord,
  type BroadcastSummary,
  broadcastAudiences,
} from "../../src/communication/messages/groupMessages";
import { uuidString } from "../../src/core/school/fieldRules";
import { teachingStaffRoles } from "../../src/core/school/roles";
import { polishOrder } from "../../src/core/text/polishOrder";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { checkData } from "../http/checkData";
import { Refusal } from "../http/refusal";
import { checkClass, ownDocument, visibleTo } from "../rights";
import type { StoredDocument } from "../store/documents";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";
import { showContact } from "./contacts";
import { messageText, notifyOfMessage } from "./messages";
import { pageOf } from "./pageOf";
import { peopleOf } from "./peopleOf";
import { type Thread, threadsIn } from "./threads";

const RECIPIENT_LIMIT = 500;

const groupRule = z.object({
  audience: z.enum(broadcastAudiences),
  classId: uuidString.or(z.literal("")).default(""),
});
type Group = z.output<typeof groupRule>;

const groupMessageInput = z.strictObject({ ...groupRule.shape, ...messageText });

interface StoredBroadcast extends Group {
  /** The name of the class when the message was sent. */
  className: string;
  subject: string;
  body: string;
}

export const broadcastsIn = (store: Store) => store.collection<StoredBroadcast>("broadcasts");

/**
 * Messages to a class or to the staff, which addresses and types call broadcasts. Each recipient
 * gets a separate conversation.
 */
export const groupMessages: ApiModule = (api) => {
  api.get("/messages/broadcast/recipients", (call) => {
    call.allow(teachingStaffRoles);
    const group = checkGroup(call, {
      audience: call.query("audience"),
      classId: call.query("classId"),
    });
    return { count: recipientsOf(call, group).length, limit: RECIPIENT_LIMIT };
  });

  api.post("/messages/broadcast", { history: false, activity: "message" }, (call) => {
    call.allow(teachingStaffRoles);
    const { store, school, user } = call;
    const { subject, body, ...group } = call.read(groupMessageInput);
    checkGroup(call, group);
    const recipients = recipientsOf(call, group);
    if (recipients.length === 0) throw Refusal.field("classId", "W tej grupie nikogo nie ma.");
    if (recipients.length > RECIPIENT_LIMIT) {
      throw Refusal.field("classId", `Jedna wiadomość dotrze najwyżej do ${RECIPIENT_LIMIT} osób.`);
    }

    const className = store.people.schoolClass(group.classId)?.name ?? "";
    const broadcast = broadcastsIn(store).add(school.id, user.id, {
      ...group,
      className,
      subject,
      body,
    });
    for (const { id: recipientId } of recipients) {
      const { createdAt } = broadcast;
      const id = randomUUID();
      const thread = threadsIn(store).add(school.id, user.id, {
        people: [user.id, recipientId],
        broadcastId: broadcast.id,
        messages: [{ id, senderId: user.id, subject, body, createdAt, readAt: "" }],
      });
      notifyOfMessage(call, thread);
    }
    return { broadcastId: broadcast.id, recipients: recipients.length };
  });

  api.get("/messages/broadcasts", (call): { items: BroadcastSummary[]; hasMore: boolean } => {
    call.allow(teachingStaffRoles);
    const { store, school, user } = call;
    const { items, hasMore } = pageOf(call, broadcastsIn(store).list(school.id, user.id));
    const threads = threadsIn(store).list(school.id, user.id);
    return { items: items.map((broadcast) => summarise(broadcast, threads)), hasMore };
  });

  api.get("/messages/broadcasts/:id", (call): BroadcastRecord => {
    const { store, school, user, params } = call;
    const broadcast = ownDocument(call, broadcastsIn(store), params.id);
    const { subject, body, audience, className } = broadcast.data;
    const people = threadsIn(store)
      .list(school.id, user.id)
      .filter(({ data }) => data.broadcastId === broadcast.id)
      .map((thread) => showRecipient(call, thread))
      .sort((a, b) => polishOrder(a.name, b.name));
    return {
      subject,
      body,
      audience,
      className,
      createdAt: broadcast.createdAt,
      people,
    };
  });
};

function checkGroup(call: Call, group: { audience: string; classId: string }): Group {
  const { audience, classId } = checkData(groupRule, group);
  const needsClass = audience !== "STAFF" || classId !== "";
  if (needsClass) checkClass(visibleTo(call.store, call.user), classId);
  return { audience, classId };
}

/** The users who would get a group message if this user sent it now. */
export function recipientsOf(
  { store, user }: Pick<Call, "store" | "user">,
  { audience, classId }: Group,
): User[] {
  const { pupils, parents, staff } = peopleOf(store, user.schoolId, classId);
  const groups: Record<BroadcastAudience, readonly User[]> = {
    CLASS_PARENTS: parents,
    CLASS_STUDENTS: pupils,
    STAFF: staff,
  };
  return groups[audience].filter(({ id }) => id !== user.id);
}

function summarise(
  { id, createdAt, data }: StoredDocument<StoredBroadcast>,
  threads: readonly Thread[],
): BroadcastSummary {
  const own = threads.filter((thread) => thread.data.broadcastId === id);
  const { audience, className, subject } = data;
  return {
    id,
    audience,
    className,
    subject,
    createdAt,
    recipients: own.length,
    readCount: own.filter((thread) => thread.data.messages[0].readAt).length,
    replies: own.filter(hasReply).length,
  };
}

const hasReply = ({ data }: Thread) =>
  data.messages.some(({ senderId }) => senderId !== data.people[0]);

function showRecipient({ store, user }: Call, thread: Thread): BroadcastRecipient {
  const [{ id: messageId, readAt }] = thread.data.messages;
  const person = store.people.user(thread.data.people[1]);
  const contact = person && showContact(store, user, person);
  return {
    messageId,
    threadId: thread.id,
    name: contact?.name ?? "",
    role: contact?.role ?? "PARENT",
    children: contact?.children,
    readAt,
    replied: hasReply(thread),
  };
}
