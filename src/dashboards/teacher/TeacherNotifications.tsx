import { Link } from "react-router";
import { markAsRead } from "../../communication/notifications/markAsRead";
import { dashboardNotificationLink } from "../../communication/notifications/notificationLink";
import { EmptyState } from "../../core/kit/EmptyState";
import { IconChip } from "../../core/kit/IconChip";
import { parseServerTimestamp } from "../../core/time/dates";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { notificationLinkIcon } from "./notificationLinkIcon";
import type { TeacherDashboardData } from "./teacherDashboard";
import { relativeStampLabel } from "./timeLabels";
import "./TeacherNotifications.css";

interface TeacherNotificationsProps {
  notifications: TeacherDashboardData["notifications"];
  today: string;
}

export function TeacherNotifications({ notifications, today }: TeacherNotificationsProps) {
  const { unread, items } = notifications;
  return (
    <DashboardPanel
      className="card teacher-notifications on-tab-start"
      title="Powiadomienia"
      beside={
        unread > 0 && (
          <span className="count" role="img" aria-label={`${unread} nieprzeczytanych`}>
            {unread > 99 ? "99+" : unread}
          </span>
        )
      }
      action="Wszystkie"
      to="/app/notifications"
    >
      {items.length ? (
        <ul>
          {items.map(({ id, title, body, link, createdAt, read }) => {
            const { icon, tone } = notificationLinkIcon(link);
            return (
              <li key={id}>
                <Link
                  className={read ? undefined : "unread"}
                  to={dashboardNotificationLink(link)}
                  onClick={() => read || markAsRead(id)}
                >
                  <IconChip name={icon} tone={tone} size={20} />
                  <b translate="no">{title}</b>
                  <time dateTime={parseServerTimestamp(createdAt)}>
                    {relativeStampLabel(createdAt, today, "short")}
                  </time>
                  <span translate="no">{body}</span>
                </Link>
              </li>
            );
          })}
        </ul>
      ) : (
        <EmptyState
          icon="Bell"
          title="Nic nowego"
          text="Nowe wiadomości i zmiany planu pojawią się tutaj."
        />
      )}
    </DashboardPanel>
  );
}
