import { randomUUID } from "node:crypto";
import type { NotificationItem } from "../src/core/school/bootstrap";
import { notificationsIn } from "./communication/notifications";
import type { Call } from "./http/call";

export type Notice = Pick<NotificationItem, "title" | "body" | "link" | "category"> &
  Partial<Pick<NotificationItem, "priority" | "ack">>;

/** A notice with those whom it concerns. */
export interface AddressedNotice extends Notice {
  to: readonly string[];
}

/**
 * Puts a notification into the inbox of each user and lets their open screens know. Nobody is told
 * of what they have just done themselves.
 */
export function notify(call: Call, userIds: readonly string[], notice: Notice): void {
  const { store, school, user } = call;
  const others = new Set(userIds.filter((id) => id && id !== user.id));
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
