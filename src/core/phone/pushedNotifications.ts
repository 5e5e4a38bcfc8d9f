import { appLinkOrNull, isInsideAppArea } from "../addresses";
import { ApiError } from "../api/apiError";
import { apiPath } from "../api/apiPath";
import { apiJson, apiSend } from "../api/client";
import { sessionGeneration, sessionToken } from "../api/session";
import { stripLocalePrefix } from "../locale/locale";
import type { NotificationItem } from "../school/bootstrap";
import { announce, type NotificationEventDetail } from "../school/schoolEvents";
import { cutText } from "../text/cutText";
import { isUuid } from "../text/uuid";
import { confirmLeave } from "../unsaved/leaving";

const MAX_TAPS = 8;

/**
 * The ids of tapped notifications that could not open yet, because the user was not signed in or
 * the phone was offline.
 */
export const queuedNotificationTaps = new Set<string>();

type Go = (path: string) => void;

/**
 * Loads a notification from the server, since a push message may be outdated, forged or for another
 * user. Returns undefined if anything is wrong.
 */
async function loadNotificationItem(
  id: unknown,
  { mustBeUnread = true, onNoResponse = () => {} } = {},
): Promise<NotificationItem | undefined> {
  if (!isUuid(id)) return undefined;
  const isSameSignIn = watchSignIn();
  const response = await apiJson<{ item?: NotificationItem } | null>(
    apiPath`/notifications/item/${id}`,
  ).catch((failure) => {
    if (failure instanceof ApiError && !failure.status) onNoResponse();
    return null;
  });
  const item = response?.item;
  if (!isSameSignIn() || item?.id !== id || !appLinkOrNull(item.link)) return undefined;
  if (typeof item.title !== "string" || typeof item.body !== "string") return undefined;
  if (mustBeUnread && item.readAt) return undefined;
  return { ...item, title: cutText(item.title, 120), body: cutText(item.body, 300) };
}

/** Shows a push message as a notice if it arrives while the application is open. */
export async function showPushInForeground(notificationId: unknown): Promise<void> {
  if (!isInsideAppArea()) return;
  const isSameSignIn = watchSignIn();
  const item = await loadNotificationItem(notificationId);
  if (!item || !isSameSignIn() || !isInsideAppArea()) return;
  const { id, title, body, link, category, priority } = item;
  const detail: NotificationEventDetail = {
    id,
    title,
    body,
    link,
    category,
    priority: priority === "URGENT" ? priority : null,
    source: "push",
  };
  window.dispatchEvent(new CustomEvent("vs:notification", { detail }));
  announce("vs:notifications");
}

/** Opens the screen that a tapped notification is about. */
export async function openNotification(id: string, go: Go): Promise<void> {
  if (!isInsideAppArea()) {
    queueTap(id);
    go("/app");
    return;
  }
  const isSameSignIn = watchSignIn();
  const isStillHere = () => isSameSignIn() && isInsideAppArea();
  const item = await loadNotificationItem(id, {
    mustBeUnread: false,
    // A phone that has just woken up may have no network yet.
    onNoResponse: () => queueTap(id),
  });
  // After the session has expired, the tapped notification must open once the user signs in again.
  if (!sessionToken()) queueTap(id);
  // If the user stays to finish typing, the notification remains unread.
  if (!item || !isStillHere() || !(await confirmLeave())) return;
  await apiSend("/notifications/state", { ids: [id], action: "read" }).catch(() => {});
  if (!isStillHere()) return;
  announce("vs:notifications");
  go(stripLocalePrefix(item.link));
}

export function openQueuedNotifications(go: Go): void {
  for (const id of [...queuedNotificationTaps]) {
    queuedNotificationTaps.delete(id);
    void openNotification(id, go);
  }
}

function queueTap(id: string): void {
  if (queuedNotificationTaps.size < MAX_TAPS) queuedNotificationTaps.add(id);
}

/** Returns a function that tells whether the same user is still signed in. */
function watchSignIn(): () => boolean {
  const generation = sessionGeneration();
  return () => generation === sessionGeneration();
}
