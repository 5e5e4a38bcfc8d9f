import type { Call } from "../http/call";
import { noticesOfNew } from "../journal/records/notices/noticesOfNew";
import { notify } from "../notify";
import type { StoredRecord } from "../store/records";
import { forgetAcknowledgements } from "./acknowledgements";
import { notificationsIn } from "./notifications";

type Announcement = StoredRecord<"announcements">;

/**
 * Brings the notifications of a changed announcement up to date: a corrected hour must not stand
 * wrong in the inboxes, and what was withdrawn must not wait there for a confirmation. Other words
 * are news again: nobody has read them, whatever they have confirmed before.
 */
export function updateAnnouncementNotices(
  call: Call,
  record: Announcement,
  before: Announcement,
): void {
  const { store, school } = call;
  const inbox = notificationsIn(store);
  const isReworded = wordsOf(record) !== wordsOf(before);
  if (isReworded) forgetAcknowledgements(store, record);
  for (const { to, ...notice } of noticesOfNew(store, record)) {
    const readers = new Set(record.archived ? [] : to);
    for (const item of inbox.list(school.id).filter(({ data }) => data.link === notice.link)) {
      if (readers.delete(item.ownerId)) {
        const { readAt, ack } = isReworded ? { readAt: "" } : item.data;
        const changed = { ...notice, readAt, ack: notice.ack && (ack ?? notice.ack) };
        inbox.update(school.id, item, { ...item.data, ...changed });
      } else inbox.remove(school.id, item.id);
    }
    notify(call, [...readers], notice);
  }
}

/** Without punctuation, whose correction changes nothing that people have confirmed. */
const wordsOf = ({ data: { title, content } }: Announcement) =>
  `${title} ${content}`.replace(/[^\p{L}\p{N}]+/gu, " ").trim();
