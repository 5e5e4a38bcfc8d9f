import { Link } from "react-router";
import type { Tone } from "../../core/kit/IconChip";
import { StudentHomeTileArt, type TileArt } from "./StudentHomeTileArt";
import "../../core/kit/tones.css";
import "./HomeTiles.css";

const tiles: { to: string; art: TileArt; title: string; subtitle: string; tone: Tone }[] = [
  {
    to: "/app/ai",
    art: "ai",
    title: "Ucz się z AI",
    subtitle: "Rozmowa z osobistym tutorem",
    tone: "blue",
  },
  {
    to: "/app/quests",
    art: "quests",
    title: "Moje misje",
    subtitle: "Zadania od nauczyciela i AI",
    tone: "orange",
  },
  {
    to: "/app/profile#avatar",
    art: "world",
    title: "Mój świat",
    subtitle: "Avatar, przedmioty i odznaki",
    tone: "mint",
  },
  {
    to: "/app/projects",
    art: "class",
    title: "Moja klasa",
    subtitle: "Wspólne projekty i aktywności",
    tone: "violet",
  },
];

export function HomeTiles() {
  return (
    <nav className="home-tiles" aria-label="Twoje miejsca">
      {tiles.map(({ to, art, title, subtitle, tone }) => (
        <Link key={to} className={`home-tile tone-${tone}`} to={to}>
          <StudentHomeTileArt art={art} />
          <span>
            <b>{title}</b>
            <small>{subtitle}</small>
          </span>
        </Link>
      ))}
    </nav>
  );
}
