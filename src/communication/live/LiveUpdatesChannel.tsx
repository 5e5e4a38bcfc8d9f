import { useLocation, useNavigate } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { confirmLeave } from "../../core/unsaved/leaving";
import { markAsRead } from "../notifications/markAsRead";
import { LiveNotificationToast } from "./LiveNotificationToast";
import type { LiveToast } from "./notificationWatch";
import { useLiveUpdates } from "./useLiveUpdates";
import "./LiveUpdatesChannel.css";

const pills = {
  connecting: { icon: "WifiOff", text: "Łączenie…" },
  live: { icon: "Radio", text: "Na bieżąco" },
  offline: { icon: "WifiOff", text: "Ponawiam połączenie" },
} as const;

/** Shows whether the live connection works, and a toast for each new notification. */
export function LiveUpdatesChannel() {
  const { pathname, search } = useLocation();
  const navigate = useNavigate();
  const isOpen = (link: string) => link === pathname + search;
  const { state, toast, showToast } = useLiveUpdates(isOpen);

  async function open(opened: LiveToast) {
    // If the user stays on the page because of unsaved input, keep the toast and leave the
    // notification unread.
    if (!isOpen(opened.link) && !(await confirmLeave())) return;
    showToast((now) => (now === opened ? undefined : now));
    markAsRead(opened.id);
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
      <LiveNotificationToast toast={toast} onClose={() => showToast(undefined)} onOpen={open} />
    </>
  );
}
