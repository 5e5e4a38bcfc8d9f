import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import type { ChildDashboard } from "./parentDashboard";
import "./ParentQuickLinks.css";

export function ParentQuickLinks(props: Pick<ChildDashboard, "messages" | "attention">) {
  const { unexcused, pendingExcuses, consents } = props.attention;
  const links = [
    {
      to: "/app/messages",
      icon: "MessagesSquare",
      label: "Wiadomości",
      count: props.messages.unread,
    },
    {
      to: "/app/excuses",
      icon: "FileCheck",
      label: "Usprawiedliwienia",
      count: unexcused + pendingExcuses,
    },
    { to: "/app/trips", icon: "BusFront", label: "Wycieczki i zgody", count: consents },
    { to: "/app/consultations", icon: "CalendarDays", label: "Konsultacje", count: 0 },
  ];
  return (
    <nav className="card parent-quick-links" aria-label="Szybkie sprawy">
      {links.map(({ to, icon, label, count }) => (
        <Link key={to} to={to}>
          <Icon name={icon} />
          <b>{label}</b>
          {count > 0 ? (
            <span className="count" role="img" aria-label={`${count} do sprawdzenia`}>
              {count}
            </span>
          ) : (
            <Icon name="ArrowUpRight" size={18} />
          )}
        </Link>
      ))}
    </nav>
  );
}
