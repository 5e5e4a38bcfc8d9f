/*
 * Renders a dashboard panel of shortcut tiles, each a link to another screen of the app. The tiles
 * come from a constant list, so the panel takes no props and loads nothing. The header holds one
 * more link, for a new announcement, which is kept out of the list.
 */
import { Link } from "react-router";
import { Icon } from "../../../core/kit/Icon";
import { IconChip, type Tone } from "../../../core/kit/IconChip";
import { DashboardPanel } from "../../pieces/DashboardPanel";
import "./CommunicationTiles.css";

/**
 * `icon` is a plain string handed on to `IconChip`, so the type doesn't catch a misspelt name
 * here, while `tone` is checked against `Tone`.
 */
interface Tile {
  title: string;
  text: string;
  icon: string;
  tone: Tone;
  to: string;
}

/**
 * The array order is the order on screen. Titles must differ, because they serve as React keys;
 * `to` couldn't, since the first two tiles both lead to /app/messages.
 */
const tiles: readonly Tile[] = [
  {
    title: "Wyślij do nauczycieli",
    text: "Informacje, decyzje, ogłoszenia",
    icon: "Users",
    tone: "violet",
    to: "/app/messages",
  },
  {
    title: "Wyślij do rodziców",
    text: "Ważne informacje dla rodziców",
    icon: "HeartHandshake",
    tone: "mint",
    to: "/app/messages",
  },
  {
    title: "Zebrania i wydarzenia",
    text: "Kalendarz szkoły",
    icon: "CalendarDays",
    tone: "blue",
    to: "/app/events",
  },
  {
    title: "Wnioski do decyzji",
    text: "Usprawiedliwienia rodziców",
    icon: "FileCheck",
    tone: "orange",
    to: "/app/excuses",
  },
];

export function CommunicationTiles() {
  return (
    <DashboardPanel
      title="Komunikaty i decyzje"
      icon="Megaphone"
      beside={
        <Link className="panel-link" to="/app/announcements">
          <Icon name="Plus" size={16} />
          Nowy komunikat
        </Link>
      }
    >
      <ul className="communication-tiles">
        {tiles.map(({ title, text, icon, tone, to }) => (
          <li key={title}>
            <Link to={to}>
              <IconChip name={icon} tone={tone} size={20} />
              <Icon name="ArrowRight" size={16} />
              <b>{title}</b>
              <small>{text}</small>
            </Link>
          </li>
        ))}
      </ul>
    </DashboardPanel>
  );
}
