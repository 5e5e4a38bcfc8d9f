import { Link } from "react-router";
import { DrawnEmoji } from "../../core/kit/DrawnEmoji";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { useAfterFirstPaint } from "../../core/loading/useAfterFirstPaint";
import { StudentAvatar } from "../avatar/StudentAvatar";
import { useAvatarConfig } from "../avatar/useAvatarConfig";
import type { LevelProgress } from "../badges/badge";
import { Confetti } from "../step/Confetti";
import type { DayPlan } from "./dayPlan";
import { MascotMessage } from "./MascotMessage";
import { StudentHomeScenery } from "./StudentHomeScenery";
import "./HomeHero.css";

interface HomeHeroProps {
  firstName: string;
  level: LevelProgress | undefined;
  plan: DayPlan | undefined;
}

export function HomeHero({ firstName, level, plan }: HomeHeroProps) {
  const avatar = useAvatarConfig();
  // Render the texts first. The space for the avatar and the mascot is already reserved.
  const showsFigures = useAfterFirstPaint();
  return (
    <header className="home-hero">
      <StudentHomeScenery />
      <Link className="home-avatar" to="/app/profile#avatar" aria-label="Zmień swojego avatara">
        {showsFigures && <StudentAvatar config={avatar} size={150} />}
        <span className="home-pencil">
          <Icon name="Pencil" size={14} />
        </span>
      </Link>
      <div className="home-greeting">
        <h1>
          {"Cześć, "}
          <span translate="no">{firstName}</span>! <DrawnEmoji emoji="👋" />
        </h1>
        <p>Masz w sobie wielką moc!</p>
        {level && level.levelSize > 0 && <LevelBlock {...level} />}
      </div>
      <div className="mascot-message">
        <div role="status">
          <MascotMessage plan={plan} />
        </div>
        <span className="home-mascot">
          {plan && plan.done > 0 && !plan.open.length && <Confetti />}
          {showsFigures && <MascotIllustration />}
        </span>
      </div>
    </header>
  );
}

function LevelBlock({ level, levelXp, levelSize }: LevelProgress) {
  return (
    <div className="home-level">
      <span className="level-pill">
        <Icon name="Star" size={16} fill="currentColor" />
        {`Poziom ${level}`}
      </span>
      <ProgressBar label="Punkty do kolejnego poziomu" value={levelXp} max={levelSize} />
      <b translate="no">{`${levelXp} / ${levelSize} XP`}</b>
    </div>
  );
}
