import type { NotificationItem } from "../../core/school/bootstrap";

/**
 * Whether a notification is about an unread message. While the bootstrap data contains one, the
 * menu shows a mark beside "Wiadomości".
 */
export const isUnreadMessage = ({ category, readAt }: NotificationItem): boolean =>
  category === "messages" && !readAt;
