import type { MouseEvent } from "react";
import { NavLink } from "react-router";
import { Icon } from "../core/kit/Icon";
import { useSchool } from "../core/school/SchoolContext";
import { useUiWords } from "../core/translation/useUiWord";
import { menuLinkState } from "./menuLinkState";
import { mobileNavigationEntries } from "./mobileNavigationEntries";
import "./BottomBar.css";

/** "Zajęcia" can also mean lessons, so in English it gets the translation of the full name. */
const meanings = { Zajęcia: "Koła i zajęcia" };

/** The bar at the bottom of a phone's screen, with the links that the role uses most. */
export function BottomBar({ onMenu }: { onMenu: (event: MouseEvent<HTMLElement>) => void }) {
  const { b } = useSchool();
  const { role } = b.user;
  const uiWord = useUiWords(meanings);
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
            state={menuLinkState(to, b)}
            end={to === "/app"}
            className={ai && "mobile-ai"}
          >
            <Icon name={icon} size={22} />
            {uiWord(label)}
          </NavLink>
        ),
      )}
    </nav>
  );
}
