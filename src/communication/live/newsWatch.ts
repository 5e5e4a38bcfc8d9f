import type { NotificationItem } from "../../core/school/bootstrap";
import type { NotificationEventDetail } from "../../core/school/schoolEvents";
import { noticeLink } from "../notifications/noticeLink";
import type { LiveCounts } from "./liveFrames";

/** What a toast tells of one new notification. */
export interface LiveToast {
  id: string;
  title: string;
  body: string;
  link: string;
  urgent: boolean;
  /** How many others are new with it. */
  more: number;
}

interface NewsWatchOptions {
  readUnread: () => Promise<readonly NotificationItem[]>;
  /** Whether the user has the address before their eyes. */
  isOpen: (link: string) => boolean;
  show: (toast: LiveToast) => void;
}

const MOST_SEEN = 400;

/** Finds out what is new to the user, and shows each notification once, however it has arrived. */
export function newsWatch({ readUnread, isOpen, show }: NewsWatchOptions) {
  const seen = new Set<string>();
  let last: LiveCounts | undefined;
  let latestRead = 0;

  function see(ids: readonly string[]) {
    for (const id of ids) seen.add(id);
    for (const id of [...seen].slice(0, -MOST_SEEN)) seen.delete(id);
  }

  const toast = (item: NotificationItem | NotificationEventDetail, more: number): LiveToast => ({
    id: item.id,
    title: item.title,
    body: typeof item.body === "string" ? item.body : "",
    link: noticeLink(item.link),
    urgent: item.priority === "URGENT",
    more,
  });

  return {
    /** The server has counted anew; the first count says only where the user stands. */
    async count(counts: LiveCounts) {
      const before = last;
      last = counts;
      if (!before || (counts.unread <= before.unread && counts.all <= before.all)) return;
      // Only another question takes this one's place: a count without news must not lose its answer.
      latestRead += 1;
      const own = latestRead;
      const items = await readUnread().catch(() => []);
      if (own !== latestRead) return;
      const unseen = items.filter(({ id }) => !seen.has(id));
      see(items.map(({ id }) => id));
      const [first] = unseen;
      if (!first || isOpen(first.link)) return;
      const risen = Math.min(counts.unread - before.unread, unseen.length);
      show(toast(first, Math.max(0, risen - 1)));
    },

    /** A push message has arrived while the application is open. */
    push(item: NotificationEventDetail | undefined) {
      if (typeof item?.title !== "string" || !item.id || seen.has(item.id)) return;
      see([item.id]);
      show(toast(item, 0));
    },
  };
}
