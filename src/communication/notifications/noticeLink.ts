import { appLinkOrNull, hasScreen } from "../../core/addresses";

/** Where a notification leads: the inbox, unless it names another screen of the application. */
export function noticeLink(link: unknown): string {
  const path = appLinkOrNull(link);
  return path?.startsWith("/app/") && hasScreen(path) ? path : "/app/notifications";
}

/** On a dashboard: the start screen is a place to be led to, too. */
export const dashboardNoticeLink = (link: unknown): string =>
  link === "/app" ? link : noticeLink(link);
