import type { NotificationItem } from "../../core/school/bootstrap";

/** What one page of the inbox answers. */
export interface NotificationPage {
  items: NotificationItem[];
  /** How many match the filters, on all pages. */
  total: number;
  /** How many of the user's notifications are unread, whatever the filters. */
  unread: number;
  unreadMatching: number;
  /** Stands for the matching unread ones as they are now; empty when there are none. */
  readSnapshot: string;
}

/** What the bell shows, whatever screen is open. */
export type NotificationSummary = Pick<NotificationPage, "unread">;
