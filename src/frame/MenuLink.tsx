import { NavLink } from "react-router";
import { Icon } from "../core/kit/Icon";
import { useSchool } from "../core/school/SchoolContext";
import { type ScreenKey, screenLabels } from "./appScreenLabels";
import { menuLinkState } from "./menuLinkState";

export function MenuLink({ screen }: { screen: ScreenKey }) {
  const { b } = useSchool();
  const { label, icon } = screenLabels[screen];
  const hasUnread =
    screen === "messages" && b.notifications.some((n) => !n.readAt && n.link === "/app/messages");

  const path = screen === "dashboard" ? "/app" : `/app/${screen}`;

  return (
    <NavLink
      to={path}
      state={menuLinkState(path, b)}
      end={screen === "dashboard"}
      title={hasUnread ? "Masz nieprzeczytane wiadomości" : undefined}
    >
      <Icon name={icon} size={19} />
      {label}
      {hasUnread && <span className="nav-dot" />}
    </NavLink>
  );
}
