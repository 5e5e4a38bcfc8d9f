import { randomUUID } from "node:crypto";
import type { Call } from "../http/call";
import type { Store } from "../store/openStore";
import { notificationsIn, preferencesIn, type StoredNotification } from "./notifications";

export type Notice = Pick<StoredNotification, "title" | "body" | "link" | "category"> &
  Partial<Pick<StoredNotification, "priority" | "ack" | "child" | "isQuoted">> & {
    /** A reminder of something to do. Users who have switched reminders off don't get it. */
    reminder?: true;
  };

/** A notice with its recipients. */
export interface AddressedNotice extends Notice {
  to: readonly string[];
}

/** Adds a notification for each user, and returns the ids of those who got one. */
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
 * Notifies users of what a request has done, and makes their open screens reload. The user who sent
 * the request is left out.
 */
export function notify(call: Call, userIds: readonly string[], notice: Notice): void {
  const to = userIds.filter((id) => id !== call.user.id);
  call.reloadScreens(deliver(call.store, call.school.id, { ...notice, to }));
}

export function notifyAll(call: Call, notices: readonly AddressedNotice[]): void {
  for (const { to, ...notice } of notices) notify(call, to, notice);
}
