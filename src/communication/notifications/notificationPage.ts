import type { NotificationItem } from "../../core/school/bootstrap";

/** The response for one page of the inbox. */
export interface NotificationPage {
  items: NotificationItem[];
  /** The number of notifications that match the filters, on all pages. */
  total: number;
  /** The number of all unread notifications, regardless of the filters. */
  unread: number;
  unreadMatching: number;
  /** Identifies the matching unread notifications at this moment; empty if there are none. */
  readSnapshot: string;
}

/** The data for the bell. */
export type NotificationSummary = Pick<NotificationPage, "unread">;
