import type { Call } from "../http/call";
import { noticesOfNewRecord } from "../journal/records/notices/noticesOfNewRecord";
import type { StoredRecord } from "../store/records";
import { deleteAcknowledgements, hasConfirmed } from "./acknowledgements";
import { notificationsIn } from "./notifications";
import { notify } from "./notify";

type Announcement = StoredRecord<"announcements">;

/**
 * Updates the notifications of a changed announcement, so that no inbox shows the old text or asks
 * to confirm a withdrawn one. If the words have changed, the notification becomes unread and must
 * be confirmed again.
 */
export function updateAnnouncementNotices(
  call: Call,
  record: Announcement,
  before: Announcement,
): void {
  const { store, school } = call;
  const inbox = notificationsIn(store);
  const isReworded = wordsOf(record) !== wordsOf(before);
  if (isReworded) deleteAcknowledgements(store, record);
  // A changed announcement needs the same notification as a new one.
  for (const { to, ...notice } of noticesOfNewRecord(store, record)) {
    const readers = new Set(record.archived ? [] : to);
    for (const item of inbox.list(school.id).filter(({ data }) => data.link === notice.link)) {
      if (readers.delete(item.ownerId)) {
        // If the words are the same, the user need not read or confirm the announcement again.
        const { readAt } = isReworded ? { readAt: "" } : item.data;
        const acknowledged = hasConfirmed(store, record, item.ownerId);
        const changed = { ...notice, readAt, ack: notice.ack && { ...notice.ack, acknowledged } };
        inbox.update(school.id, item, { ...item.data, ...changed });
      } else inbox.remove(school.id, item.id);
    }
    // The remaining readers have no notification yet.
    notify(call, [...readers], notice);
  }
}

/** The words without punctuation, since correcting a comma needs no new confirmation. */
const wordsOf = ({ data: { title, content } }: Announcement) =>
  `${title} ${content}`.replace(/[^\p{L}\p{N}]+/gu, " ").trim();
