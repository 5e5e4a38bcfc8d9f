import { notificationsIn } from "../communication/notifications";
import type { AddressedNotice } from "../notify";
import type { Store } from "../store/openStore";
import { demoSchoolId } from "./ids";
import { demoId } from "./seeded";

interface Telling {
  /** The id of what it tells of. */
  about: string;
  createdAt: string;
  isRead: boolean;
}

/** Puts what people would have been told into their inboxes. */
export function addDemoNotice(
  store: Store,
  { to, reminder: _, ...notice }: AddressedNotice,
  { about, createdAt, isRead }: Telling,
): void {
  const readAt = isRead ? createdAt : "";
  for (const ownerId of to) {
    const id = demoId(`notification:${about}:${ownerId}`);
    const data = { priority: "", ...notice, id, createdAt, readAt, archivedAt: "" } as const;
    notificationsIn(store).addDemo(demoSchoolId, { id, ownerId, createdAt, data });
  }
}
