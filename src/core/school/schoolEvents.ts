import type { NotificationItem } from "./bootstrap";

/**
 * Window events that tell open screens to reload, after a change in this tab or a live update from
 * the server. `vs:conversations` follows only changes in this tab.
 */
export type SchoolEvent = "vs:school" | "vs:messages" | "vs:notifications" | "vs:conversations";

/** After a change in this tab, call this at once, without waiting for the server's live update. */
export const announce = (event: SchoolEvent) => void window.dispatchEvent(new Event(event));

/** The detail of `vs:notification`, an event for a push message that has just arrived. */
export interface NotificationEventDetail
  extends Pick<NotificationItem, "id" | "title" | "body" | "link" | "category"> {
  priority: "URGENT" | null;
  source: "push";
}
