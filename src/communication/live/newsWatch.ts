import type { NotificationItem } from "../../core/school/bootstrap";
import type { NotificationEventDetail } from "../../core/school/schoolEvents";
import { noticeLink } from "../notifications/noticeLink";
import type { LiveCounts } from "./liveFrames";

/** The content of a toast for one new notification. */
export interface LiveToast {
  id: string;
  title: string;
  body: string;
  link: string;
  urgent: boolean;
  /** The number of other new notifications. */
  more: number;
}

interface NewsWatchOptions {
  readUnread: () => Promise<readonly NotificationItem[]>;
  /** Whether the user is on this page right now. */
  isOpen: (link: string) => boolean;
  show: (toast: LiveToast) => void;
}

const MOST_SEEN = 400;

/**
 * Finds new notifications and shows each only once, whether it came by push or through the live
 * stream.
 */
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
    /** Call this with each new count from the server. The first one is only the starting point. */
    async count(counts: LiveCounts) {
      const before = last;
      last = counts;
      if (!before || (counts.unread <= before.unread && counts.all <= before.all)) return;
      // Only a later request replaces this one: a count that needs no request must not discard its
      // response.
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

    /** Call this when a push message arrives while the app is open. */
    push(item: NotificationEventDetail | undefined) {
      if (typeof item?.title !== "string" || !item.id || seen.has(item.id)) return;
      see([item.id]);
      show(toast(item, 0));
    },
  };
}
