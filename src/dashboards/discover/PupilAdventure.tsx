import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import type { Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import "../../core/kit/tones.css";
import "./PupilAdventure.css";

const tiles: readonly { to: string; label: string; icon: IconName; tone: Tone }[] = [
  { to: "/app/ai", label: "Ucz się z Veltą", icon: "Bot", tone: "blue" },
  { to: "/app/quests", label: "Moje misje", icon: "Trophy", tone: "orange" },
  { to: "/app/safe", label: "CyberMiasto", icon: "ShieldCheck", tone: "mint" },
  { to: "/app/projects", label: "Moja klasa", icon: "Users", tone: "violet" },
];

/** Links for pupils, in the place where other users see figures. */
export function PupilAdventure() {
  return (
    <>
      <section className="adventure">
        <div>
          <p className="eyebrow">MASZ W SOBIE WIELKĄ MOC</p>
          <h2>
            Twoja przygoda
            <br />
            zaczyna się tutaj.
          </h2>
          <p className="lead">
            Nowe misje, pytania i pomysły.
            <br />W swoim tempie. Po swojemu.
          </p>
          <Link className="button primary" to="/app/quests">
            Odkryj misje
            <Icon name="ArrowRight" size={18} />
          </Link>
        </div>
        <span className="adventure-stars" aria-hidden="true">
          ✧ ✦ ✧
        </span>
        <MascotIllustration />
      </section>
      <nav className="adventure-tiles" aria-label="Przygody">
        {tiles.map(({ to, label, icon, tone }) => (
          <Link key={to} className={`adventure-tile tone-${tone}`} to={to}>
            <Icon name={icon} size={37} />
            <b>{label}</b>
            <Icon name="ArrowRight" size={18} />
          </Link>
        ))}
      </nav>
    </>
  );
}
