import type { NotificationItem } from "../../core/school/bootstrap";

/** One of these in the school's record lights the menu's mark beside "Wiadomości". */
export const isUnreadMessage = ({ category, readAt }: NotificationItem): boolean =>
  category === "messages" && !readAt;
