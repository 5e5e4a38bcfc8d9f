import { appLinkOrNull } from "../../core/addresses";

/** Where a notification leads: the inbox, unless it names another screen of the application. */
export function noticeLink(link: unknown): string {
  const safe = appLinkOrNull(link);
  return safe?.startsWith("/app/") ? safe : "/app/notifications";
}
