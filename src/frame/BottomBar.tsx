import type { MouseEvent } from "react";
import { NavLink } from "react-router";
import { Icon } from "../core/kit/Icon";
import { useSchool } from "../core/school/SchoolContext";
import { menuState } from "./menuState";
import { mobileNavigationEntries } from "./mobileNavigationEntries";
import "./BottomBar.css";

/** On a phone, links to the five screens that the role uses most. */
export function BottomBar({ onMenu }: { onMenu: (event: MouseEvent<HTMLElement>) => void }) {
  const { b } = useSchool();
  const { role } = b.user;
  return (
    <nav className={`mobile-bottom role-${role.toLowerCase()}`} aria-label="Skróty">
      {mobileNavigationEntries(role).map(({ to, icon, label, ai }) =>
        to === "menu" ? (
          <button key={to} type="button" onClick={onMenu}>
            <Icon name={icon} size={22} />
            {label}
          </button>
        ) : (
          <NavLink
            key={to}
            to={to}
            state={menuState(to, b)}
            end={to === "/app"}
            className={ai && "mobile-ai"}
          >
            <Icon name={icon} size={22} />
            {label}
          </NavLink>
        ),
      )}
    </nav>
  );
}
