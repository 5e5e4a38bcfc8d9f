import { useEffect, useEffectEvent, useState } from "react";
import { useLocation, useNavigate } from "react-router";
import { apiJson, apiSend } from "../../core/api/client";
import { Icon } from "../../core/kit/Icon";
import type { NotificationItem } from "../../core/school/bootstrap";
import { useSchool } from "../../core/school/SchoolContext";
import { announce, type NotificationEventDetail } from "../../core/school/schoolEvents";
import { countInTitle } from "../../core/text/pageTitle";
import { mayLeave } from "../../core/unsaved/leaving";
import { LiveNotificationToast } from "./LiveNotificationToast";
import { type LiveChannelState, openLiveChannel } from "./liveChannel";
import { type LiveToast, newsWatch } from "./newsWatch";
import { requestLiveStream } from "./requestLiveStream";
import "./LiveUpdatesChannel.css";

const pills = {
  connecting: { icon: "WifiOff", text: "Łączenie…" },
  live: { icon: "Radio", text: "Na bieżąco" },
  offline: { icon: "WifiOff", text: "Ponawiam połączenie" },
} as const;

const isUnreadMessage = ({ category, readAt }: NotificationItem) =>
  category === "messages" && !readAt;

/** Tells open screens of each change at the school, and the user of what is new to them. */
export function LiveUpdatesChannel() {
  const { b, refresh } = useSchool();
  const userId = b.user.id;
  const { pathname, search } = useLocation();
  const navigate = useNavigate();
  const [state, setState] = useState<LiveChannelState>("connecting");
  const [toast, setToast] = useState<LiveToast>();

  const isOpen = (link: string) => link === pathname + search;
  const isOpenNow = useEffectEvent(isOpen);
  const isKnown = useEffectEvent(
    (unread: number | undefined) =>
      b.notifications.filter(({ readAt }) => !readAt).length === unread,
  );

  /** The menu's mark of unread messages stands in the record, read again only when it is wrong. */
  const checkMark = useEffectEvent((hasMessages: boolean) => {
    const isMarked = b.notifications.some(isUnreadMessage);
    if (hasMessages !== isMarked) void refresh();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user starts from nothing.
  useEffect(() => {
    const leaving = new AbortController();
    const { signal } = leaving;
    let unread = 0;
    const news = newsWatch({
      async readUnread() {
        const path = "/notifications?view=unread";
        const { items } = await apiJson<{ items: NotificationItem[] }>(path, { signal });
        checkMark(items.some(isUnreadMessage));
        return items;
      },
      isOpen: (link) => isOpenNow(link),
      show: setToast,
    });
    const close = openLiveChannel({
      request: requestLiveStream,
      onState: setState,
      onRefresh(counts, isOpening) {
        // Every list has just been read; only what came in between is worth reading them again.
        if (!isOpening || !isKnown(counts?.unread)) {
          announce("vs:notifications");
          announce("vs:messages");
          announce("vs:school");
        }
        if (!counts) return;
        // What has been read since may have been the last message.
        if (counts.unread < unread) checkMark(false);
        unread = counts.unread;
        countInTitle(unread);
        void news.count(counts);
      },
      onExpired: () => window.dispatchEvent(new Event("vs:session-expired")),
    });
    const hearPush = (event: Event) =>
      news.push((event as CustomEvent<NotificationEventDetail | undefined>).detail);
    window.addEventListener("vs:notification", hearPush);
    return () => {
      close();
      leaving.abort();
      window.removeEventListener("vs:notification", hearPush);
      countInTitle(0);
      setToast(undefined);
    };
  }, [userId]);

  async function open(opened: LiveToast) {
    // Whoever stays with what they were typing has not read it, and may still open it.
    if (!isOpen(opened.link) && !(await mayLeave())) return;
    setToast((now) => (now === opened ? undefined : now));
    apiSend("/notifications/state", { ids: [opened.id], action: "read" }).then(
      () => announce("vs:notifications"),
      () => {},
    );
    void navigate(opened.link);
  }

  return (
    <>
      <span
        className={`live-pill ${state}`}
        title={
          state === "live"
            ? "Wiadomości i powiadomienia aktualizują się podczas korzystania z aplikacji."
            : "Połączenie zostanie automatycznie wznowione."
        }
      >
        <Icon name={pills[state].icon} size={16} />
        {pills[state].text}
      </span>
      <LiveNotificationToast toast={toast} onClose={() => setToast(undefined)} onOpen={open} />
    </>
  );
}
