import { notificationsIn } from "../communication/notifications";
import type { AddressedNotice } from "../communication/notify";
import type { Store } from "../store/openStore";
import { demoSchoolId } from "./ids";
import { demoId } from "./seeded";

interface NoticeDetails {
  /** The id of what the notification is about. */
  about: string;
  createdAt: string;
  isRead: boolean;
}

/** Adds a notification from the past for each recipient. */
export function addDemoNotice(
  store: Store,
  { to, reminder: _, ...notice }: AddressedNotice,
  { about, createdAt, isRead }: NoticeDetails,
): void {
  const readAt = isRead ? createdAt : "";
  for (const ownerId of to) {
    const id = demoId(`notification:${about}:${ownerId}`);
    const data = { priority: "", ...notice, id, createdAt, readAt, archivedAt: "" } as const;
    notificationsIn(store).addDemo(demoSchoolId, { id, ownerId, createdAt, data });
  }
}
