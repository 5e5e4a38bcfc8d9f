import { randomUUID } from "node:crypto";
import type { NotificationItem } from "../src/core/school/bootstrap";
import { notificationsIn } from "./communication/notifications";
import type { Call } from "./http/call";

type Notice = Pick<NotificationItem, "title" | "body" | "link" | "category"> &
  Partial<Pick<NotificationItem, "priority" | "ack">>;

/** Puts a notification into the inbox of each user and lets their open screens know. */
export function notify(call: Call, userIds: readonly string[], notice: Notice): void {
  const inbox = notificationsIn(call.store);
  for (const userId of new Set(userIds)) {
    const id = randomUUID();
    const createdAt = new Date().toISOString();
    const item = { priority: "", ...notice, id, createdAt, readAt: "", archivedAt: "" } as const;
    inbox.add(call.school.id, userId, item, id);
  }
  call.announce(userIds);
}
