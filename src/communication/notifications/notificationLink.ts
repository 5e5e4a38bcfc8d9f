import { hasScreen } from "../../core/addresses";

/** The address that a notification opens: a screen, otherwise the list of notifications. */
export function notificationLink(link: unknown): string {
  const isScreen = typeof link === "string" && link.startsWith("/app/") && hasScreen(link);
  return isScreen ? link : "/app/notifications";
}

/** For notifications on a dashboard: like `notificationLink`, but also allows the start screen. */
export const dashboardNotificationLink = (link: unknown): string =>
  link === "/app" ? link : notificationLink(link);
