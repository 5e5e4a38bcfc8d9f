import { randomUUID } from "node:crypto";
import {
  notificationsIn,
  preferencesIn,
  type StoredNotification,
} from "./communication/notifications";
import type { Call } from "./http/call";

export type Notice = Pick<StoredNotification, "title" | "body" | "link" | "category"> &
  Partial<Pick<StoredNotification, "priority" | "ack" | "child" | "isQuoted">> & {
    /** Not news, but something to do: who has switched reminders off is spared it. */
    reminder?: true;
  };

/** A notice with those whom it concerns. */
export interface AddressedNotice extends Notice {
  to: readonly string[];
}

/**
 * Puts a notification into the inbox of each user and lets their open screens know. Nobody is told
 * of what they have just done themselves.
 */
export function notify(
  call: Call,
  userIds: readonly string[],
  { reminder, ...notice }: Notice,
): void {
  const { store, school, user } = call;
  const wantsReminders = (id: string) =>
    preferencesIn(store).find(school.id, id)?.data.remindersEnabled !== false;
  const others = new Set(
    userIds.filter((id) => id && id !== user.id && (!reminder || wantsReminders(id))),
  );
  for (const userId of others) {
    const id = randomUUID();
    const createdAt = new Date().toISOString();
    const item = { priority: "", ...notice, id, createdAt, readAt: "", archivedAt: "" } as const;
    notificationsIn(store).add(school.id, userId, item, id);
  }
  call.announce([...others]);
}

export function notifyAll(call: Call, notices: readonly AddressedNotice[]): void {
  for (const { to, ...notice } of notices) notify(call, to, notice);
}
