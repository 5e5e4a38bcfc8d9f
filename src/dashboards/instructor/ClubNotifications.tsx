import { Link } from "react-router";
import { markAsRead } from "../../communication/notifications/markAsRead";
import { dashboardNotificationLink } from "../../communication/notifications/notificationLink";
import { Icon } from "../../core/kit/Icon";
import { DashboardPanel } from "../pieces/DashboardPanel";
import type { InstructorDashboardData } from "./instructorDashboard";
import "./ClubRows.css";

export function ClubNotifications({
  notifications,
}: Pick<InstructorDashboardData, "notifications">) {
  return (
    <DashboardPanel className="card" title="Powiadomienia" icon="Bell" to="/app/notifications">
      {notifications.length ? (
        <ul className="club-rows">
          {notifications.map(({ id, title, body, link }) => (
            <li key={id}>
              <Icon name="Bell" className="club-notification-icon" />
              <div id={`notification-${id}`} translate="no">
                <b>{title}</b>
                <small>{body}</small>
              </div>
              <Link
                className="button text"
                aria-describedby={`notification-${id}`}
                to={dashboardNotificationLink(link)}
                onClick={() => markAsRead(id)}
              >
                Otwórz
              </Link>
            </li>
          ))}
        </ul>
      ) : (
        <p className="lead">Nie masz nowych powiadomień.</p>
      )}
    </DashboardPanel>
  );
}
