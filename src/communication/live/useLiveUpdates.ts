import { useEffect, useEffectEvent, useState } from "react";
import { apiJson } from "../../core/api/client";
import type { NotificationItem } from "../../core/school/bootstrap";
import { useSchool } from "../../core/school/SchoolContext";
import { announce, type NotificationEventDetail } from "../../core/school/schoolEvents";
import { setUnreadInTitle } from "../../core/text/pageTitle";
import { isUnreadMessage } from "../notifications/isUnreadMessage";
import { type LiveChannelState, openLiveChannel } from "./liveChannel";
import { type LiveToast, notificationWatch } from "./notificationWatch";
import { requestLiveStream } from "./requestLiveStream";

/**
 * While a user is signed in, passes the server's live events on: to open screens, to the window's
 * title, and to the user as a toast. `isOpen` tells whether the user is on a page right now.
 */
export function useLiveUpdates(isOpen: (link: string) => boolean) {
  const { b, refresh } = useSchool();
  const userId = b.user.id;
  const [state, setState] = useState<LiveChannelState>("connecting");
  const [toast, setToast] = useState<LiveToast>();

  const isOpenNow = useEffectEvent(isOpen);
  /**
   * Whether the notifications in the bootstrap data are out of date. That data leaves out old ones,
   * so a higher count on the server does not prove it.
   */
  const isBehind = useEffectEvent(
    async (unread: number | undefined, loadUnread: () => Promise<NotificationItem[]>) => {
      const known = b.notifications.filter(({ readAt }) => !readAt).length;
      if (unread === known) return false;
      if (unread === undefined || unread < known) return true;
      const isNew = ({ createdAt }: NotificationItem) =>
        b.notifications.every((item) => item.createdAt < createdAt);
      const items = await loadUnread().catch(() => undefined);
      return !items || items.some(isNew);
    },
  );

  /**
   * The menu's mark for unread messages comes from the bootstrap data. Reload it only if the mark
   * is wrong.
   */
  const refreshWrongMark = useEffectEvent((hasMessages: boolean) => {
    const isMarked = b.notifications.some(isUnreadMessage);
    if (hasMessages !== isMarked) void refresh();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user needs a new connection.
  useEffect(() => {
    const controller = new AbortController();
    const { signal } = controller;
    let unread = 0;
    async function loadUnread() {
      const path = "/notifications?view=unread";
      return (await apiJson<{ items: NotificationItem[] }>(path, { signal })).items;
    }
    function reloadScreens() {
      announce("vs:notifications");
      announce("vs:messages");
      announce("vs:school");
    }
    const watch = notificationWatch({
      async loadUnread() {
        const items = await loadUnread();
        refreshWrongMark(items.some(isUnreadMessage));
        return items;
      },
      isOpen: (link) => isOpenNow(link),
      show: setToast,
    });
    const close = openLiveChannel({
      request: requestLiveStream,
      onState: setState,
      onRefresh(counts, isOpening) {
        if (!isOpening) reloadScreens();
        else {
          // The screens have only just loaded. Reload them only if something has changed since.
          void isBehind(counts?.unread, loadUnread).then((behind) => {
            if (behind && !signal.aborted) reloadScreens();
          });
        }
        if (!counts) return;
        // The user may have read the last unread message.
        if (counts.unread < unread) refreshWrongMark(false);
        unread = counts.unread;
        setUnreadInTitle(unread);
        void watch.onCounts(counts);
      },
      onExpired: () => window.dispatchEvent(new Event("vs:session-expired")),
    });
    const onPush = (event: Event) =>
      watch.onPush((event as CustomEvent<NotificationEventDetail | undefined>).detail);
    window.addEventListener("vs:notification", onPush);
    return () => {
      close();
      controller.abort();
      window.removeEventListener("vs:notification", onPush);
      setUnreadInTitle(0);
      setToast(undefined);
    };
  }, [userId]);

  return { state, toast, showToast: setToast };
}
