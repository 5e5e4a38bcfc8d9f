import { useEffect } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useLoad } from "../../core/loading/useLoad";
import type { NotificationSummary } from "./notificationPage";

const RELOAD_INTERVAL = 25_000;

/** Shows the number of unread notifications, and links to their page. */
export function NotificationBellButton() {
  const { data, reload } = useLoad<NotificationSummary>("/notifications/summary", {
    on: ["vs:notifications", "visible"],
    onFailure: "silent",
  });
  const unread = data?.unread ?? 0;

  // Also reload regularly, since some networks block the live stream.
  useEffect(() => {
    const reloadIfVisible = () => document.visibilityState === "visible" && reload();
    const timer = setInterval(reloadIfVisible, RELOAD_INTERVAL);
    return () => clearInterval(timer);
  }, [reload]);

  return (
    <Link
      to="/app/notifications"
      className="icon-button topbar-tool"
      aria-label={unread > 0 ? `Powiadomienia, nieprzeczytane: ${unread}` : "Powiadomienia"}
    >
      <Icon name="Bell" />
      {unread > 0 && <span className="count">{unread > 99 ? "99+" : unread}</span>}
    </Link>
  );
}
