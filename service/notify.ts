import { randomUUID } from "node:crypto";
import {
  notificationsIn,
  preferencesIn,
  type StoredNotification,
} from "./communication/notifications";
import type { Call } from "./http/call";
import type { Store } from "./store/openStore";

export type Notice = Pick<StoredNotification, "title" | "body" | "link" | "category"> &
  Partial<Pick<StoredNotification, "priority" | "ack" | "child" | "isQuoted">> & {
    /** Not news, but something to do: who has switched reminders off is spared it. */
    reminder?: true;
  };

/** A notice with those whom it concerns. */
export interface AddressedNotice extends Notice {
  to: readonly string[];
}

/** Puts a notification into the inbox of each user, and answers whose inboxes have changed. */
export function deliver(
  store: Store,
  schoolId: string,
  { to, reminder, ...notice }: AddressedNotice,
): string[] {
  const wantsReminders = (id: string) =>
    preferencesIn(store).find(schoolId, id)?.data.remindersEnabled !== false;
  const userIds = [...new Set(to.filter((id) => id && (!reminder || wantsReminders(id))))];
  for (const userId of userIds) {
    const id = randomUUID();
    const createdAt = new Date().toISOString();
    const item = { priority: "", ...notice, id, createdAt, readAt: "", archivedAt: "" } as const;
    notificationsIn(store).add(schoolId, userId, item, id);
  }
  return userIds;
}

/**
 * Notifies users of what a request has done, and lets their open screens know. Nobody is told of
 * what they have just done themselves.
 */
export function notify(call: Call, userIds: readonly string[], notice: Notice): void {
  const to = userIds.filter((id) => id !== call.user.id);
  call.announce(deliver(call.store, call.school.id, { ...notice, to }));
}

export function notifyAll(call: Call, notices: readonly AddressedNotice[]): void {
  for (const { to, ...notice } of notices) notify(call, to, notice);
}
