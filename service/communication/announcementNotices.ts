import type { Call } from "../http/call";
import { noticesOfNew } from "../journal/records/notices/noticesOfNew";
import { notify } from "../notify";
import type { StoredRecord } from "../store/records";
import { notificationsIn } from "./notifications";

/**
 * Brings the notifications of a changed announcement up to date: a corrected hour must not stand
 * wrong in the inboxes, and what was withdrawn must not wait there for a confirmation.
 */
export function updateAnnouncementNotices(call: Call, record: StoredRecord<"announcements">): void {
  const { store, school } = call;
  const inbox = notificationsIn(store);
  for (const { to, ...notice } of noticesOfNew(store, record)) {
    const readers = new Set(record.archived ? [] : to);
    for (const item of inbox.list(school.id).filter(({ data }) => data.link === notice.link)) {
      if (readers.delete(item.ownerId)) {
        const ack = notice.ack && (item.data.ack ?? notice.ack);
        inbox.update(school.id, item, { ...item.data, ...notice, ack });
      } else inbox.remove(school.id, item.id);
    }
    notify(call, [...readers], notice);
  }
}
