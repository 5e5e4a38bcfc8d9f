import type { MouseEvent } from "react";
import { Link } from "react-router";
import { Avatar } from "../core/kit/Avatar";
import { Icon } from "../core/kit/Icon";
import { LanguageSelect } from "../core/locale/LanguageSelect";
import { roleLabels } from "../core/school/roles";
import { useSchool } from "../core/school/SchoolContext";
import { firstName } from "../core/text/personName";
import { deferredParts } from "./deferredParts";
import "./TopBar.css";

interface TopBarProps {
  title: string;
  onMenu: (event: MouseEvent<HTMLElement>) => void;
}

export function TopBar({ title, onMenu }: TopBarProps) {
  const { user } = useSchool().b;
  return (
    <header className="app-topbar">
      <button
        type="button"
        className="icon-button menu-button"
        aria-label="Otwórz menu"
        onClick={onMenu}
      >
        <Icon name="Menu" />
      </button>
      <p className="breadcrumb">
        <span translate="no">VovazEzozer</span>
        <Icon name="ChevronRight" size={14} />
        <b id="screen-title">{title}</b>
      </p>
      <deferredParts.Search>
        <span className="search-placeholder" />
      </deferredParts.Search>
      <LanguageSelect compact />
      <deferredParts.VoiceCommands>
        <span className="icon-button topbar-tool" />
      </deferredParts.VoiceCommands>
      <deferredParts.NotificationBell>
        <span className="icon-button topbar-tool" />
      </deferredParts.NotificationBell>
      <Link to="/app/profile" className="topbar-profile" title="Mój profil">
        <Avatar name={user.name} />
        <span className="topbar-name">
          <b translate="no">{firstName(user.name)}</b>
          <small>{roleLabels[user.role]}</small>
        </span>
        <Icon name="ChevronDown" size={16} />
      </Link>
    </header>
  );
}
