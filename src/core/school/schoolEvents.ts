import type { NotificationItem } from "./bootstrap";

/**
 * What the school's server announces to open screens, as events of the window. Only the tab itself
 * tells of its user's conversations with the assistant.
 */
export type SchoolEvent = "vs:school" | "vs:messages" | "vs:notifications" | "vs:conversations";

/** Tells open screens at once of what this tab has changed itself. */
export const announce = (event: SchoolEvent) => void window.dispatchEvent(new Event(event));

/** The detail of `vs:notification`: a notification that has just reached this phone. */
export interface NotificationEventDetail
  extends Pick<NotificationItem, "id" | "title" | "body" | "link" | "category"> {
  priority: "URGENT" | null;
  source: "push";
}
