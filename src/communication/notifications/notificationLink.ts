import { appLinkOrNull, hasScreen } from "../../core/addresses";

/** The address that a notification opens: a page of the app, otherwise the inbox. */
export function notificationLink(link: unknown): string {
  const path = appLinkOrNull(link);
  return path?.startsWith("/app/") && hasScreen(path) ? path : "/app/notifications";
}

/** Like `notificationLink`, but on a dashboard a notification may also lead to the start page. */
export const dashboardNotificationLink = (link: unknown): string =>
  link === "/app" ? link : notificationLink(link);
