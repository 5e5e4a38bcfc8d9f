import { appLinkOrNull, hasScreen } from "../../core/addresses";

/** The address that a notification opens: a screen, otherwise the list of notifications. */
export function notificationLink(link: unknown): string {
  const path = appLinkOrNull(link);
  return path?.startsWith("/app/") && hasScreen(path) ? path : "/app/notifications";
}

/** For notifications on a dashboard: like `notificationLink`, but also allows the start screen. */
export const dashboardNotificationLink = (link: unknown): string =>
  link === "/app" ? link : notificationLink(link);
