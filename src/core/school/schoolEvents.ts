import type { NotificationItem } from "./bootstrap";

/**
 * Window events that tell open screens to reload. The server announces them all, except for
 * `vs:conversations`, which only the tab itself does.
 */
export type SchoolEvent = "vs:school" | "vs:messages" | "vs:notifications" | "vs:conversations";

/** Tells open screens about a change made in this tab, without waiting for the server. */
export const announce = (event: SchoolEvent) => void window.dispatchEvent(new Event(event));

/** The detail of `vs:notification`, an event for a push message that has just arrived. */
export interface NotificationEventDetail
  extends Pick<NotificationItem, "id" | "title" | "body" | "link" | "category"> {
  priority: "URGENT" | null;
  source: "push";
}
