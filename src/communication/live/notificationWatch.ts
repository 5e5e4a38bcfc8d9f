import type { NotificationItem } from "../../core/school/bootstrap";
import type { NotificationEventDetail } from "../../core/school/schoolEvents";
import { notificationLink } from "../notifications/notificationLink";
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

interface NotificationWatchOptions {
  loadUnread: () => Promise<readonly NotificationItem[]>;
  /** Whether the user is on this page right now. */
  isOpen: (link: string) => boolean;
  show: (toast: LiveToast) => void;
}

const MAX_SEEN_IDS = 400;

/**
 * Finds new notifications and shows each only once, whether it came by push or through the live
 * stream.
 */
export function notificationWatch({ loadUnread, isOpen, show }: NotificationWatchOptions) {
  const seen = new Set<string>();
  let last: LiveCounts | undefined;
  let latestRequest = 0;

  function rememberIds(ids: readonly string[]) {
    for (const id of ids) seen.add(id);
    for (const id of [...seen].slice(0, -MAX_SEEN_IDS)) seen.delete(id);
  }

  const toast = (item: NotificationItem | NotificationEventDetail, more: number): LiveToast => ({
    id: item.id,
    title: item.title,
    body: typeof item.body === "string" ? item.body : "",
    link: notificationLink(item.link),
    urgent: item.priority === "URGENT",
    more,
  });

  return {
    /** Call this with each new count from the server. The first one is only the starting point. */
    async onCounts(counts: LiveCounts) {
      const before = last;
      last = counts;
      if (!before || (counts.unread <= before.unread && counts.all <= before.all)) return;
      // Change this only after the check above: a count without new notifications must not discard
      // the response to an earlier request.
      latestRequest += 1;
      const thisRequest = latestRequest;
      const items = await loadUnread().catch(() => []);
      if (thisRequest !== latestRequest) return;
      const unseen = items.filter(({ id }) => !seen.has(id));
      rememberIds(items.map(({ id }) => id));
      const [first] = unseen;
      if (!first || isOpen(first.link)) return;
      const added = Math.min(counts.unread - before.unread, unseen.length);
      show(toast(first, Math.max(0, added - 1)));
    },

    /** Call this when a push message arrives while the app is open. */
    onPush(item: NotificationEventDetail | undefined) {
      if (typeof item?.title !== "string" || !item.id || seen.has(item.id)) return;
      rememberIds([item.id]);
      show(toast(item, 0));
    },
  };
}
