import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { BadgeMedal } from "../badges/BadgeMedal";
import type { Badge } from "../badges/badge";
import { badgesToShow } from "./badgesToShow";
import "./BadgesCard.css";

interface BadgesCardProps {
  /** Always shown. Most of them unlock parts of the avatar. */
  main: readonly Badge[];
  /** All other badges, of which only some are shown. */
  further: readonly Badge[];
}

export function BadgesCard({ main, further }: BadgesCardProps) {
  const shown = badgesToShow(main, further);
  const all = [...main, ...further];
  const earned = all.filter((badge) => badge.earned).length;
  if (!shown.length) return null;
  return (
    <section className="card home-card home-badges">
      <header>
        <div>
          <p className="eyebrow">OSIĄGNIĘCIA</p>
          <h2>Odznaki za wysiłek, nie za ranking</h2>
        </div>
        {further.length > 0 && (
          <Link className="button text" to="/app/quests#odkrycia">
            {`Wszystkie odznaki (${earned} z ${all.length})`}
            <Icon name="ArrowRight" size={16} />
          </Link>
        )}
      </header>
      <ul>
        {shown.map((badge) => (
          <li key={badge.id}>
            <BadgeMedal badge={badge} />
          </li>
        ))}
      </ul>
    </section>
  );
}
