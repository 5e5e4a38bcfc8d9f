/*
 * Sums up how far the pupil has come: the level with its XP bar, and chips for finished missions,
 * discovered lands and earned badges. The figures are counted anew from the props at each render,
 * and nothing is stored here. Two chips are conditional: the lands are left out on the safety
 * page, and the badges while their list is undefined.
 */
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { plural } from "../../core/text/plural";
import type { Badge } from "../badges/badge";
import { levelFromXp } from "../badges/levelFromXp";
import type { LearningOverview } from "./learning";
import type { LandWithProgress } from "./questRules";
import "./LevelPanel.css";

interface LevelPanelProps {
  learning: LearningOverview;
  lands: readonly LandWithProgress[];
  badges: readonly Badge[] | undefined;
  /** Whether the page shows only the missions about online safety. */
  safetyOnly: boolean;
}

export function LevelPanel({ learning, lands, badges, safetyOnly }: LevelPanelProps) {
  // `levelXp` and `levelSize` are the value and the maximum of the bar, and the text beside it
  // repeats them, so both must refer to the current level and not to the total XP.
  const { level, levelXp, levelSize } = levelFromXp(learning.xp);
  // Begun missions have a progress record too, so the records are filtered by `completed`. With 0
  // the panel shows an invitation instead of a count.
  const done = learning.progress.filter(({ completed }) => completed).length;
  const discovered = lands.filter((land) => land.done > 0).length;
  // Lands without missions cannot be discovered, so they are left out of the total: with 5 lands,
  // one of them empty, the chip says “z 4”.
  const open = lands.filter(({ total }) => total > 0).length;
  // Undefined means that the badges are not known, which hides the chip; 0 is a real count and is
  // shown.
  const earned = badges?.filter((badge) => badge.earned).length;

  return (
    <section className="card level-panel" aria-label="Twój poziom">
      <div className="level-medal">
        <Icon name="Star" size={60} fill="currentColor" />
        <b>{level}</b>
      </div>
      <div className="level-text">
        <h2>{`Poziom ${level}`}</h2>
        <p>
          {done
            ? `${done} ${plural(done, "ukończona misja", "ukończone misje", "ukończonych misji")}. Każda próba to postęp.`
            : "Gotowi na przygodę? Pierwsza misja czeka na mapie."}
        </p>
        <div>
          <ProgressBar label="Punkty XP do kolejnego poziomu" value={levelXp} max={levelSize} />
          <b translate="no">{`${levelXp} / ${levelSize} XP`}</b>
        </div>
      </div>
      <div className="level-chips">
        <span>
          <Icon name="Trophy" size={18} />
          {`${done} ${plural(done, "misja", "misje", "misji")}`}
        </span>
        {!safetyOnly && (
          <span>
            <Icon name="Compass" size={18} />
            {`${discovered} z ${open} krain odkrytych`}
          </span>
        )}
        {earned !== undefined && (
          <span>
            <Icon name="Award" size={18} />
            {`${earned} ${plural(earned, "odznaka", "odznaki", "odznak")}`}
          </span>
        )}
      </div>
      <MascotIllustration />
    </section>
  );
}
