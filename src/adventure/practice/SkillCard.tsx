import { Icon } from "../../core/kit/Icon";
import { IconChip } from "../../core/kit/IconChip";
import type { PracticeAttempt, PracticeSkill, PracticeSkillProgress } from "./practice";
import "./SkillCard.css";

interface SkillCardProps {
  skill: PracticeSkill;
  progress?: PracticeSkillProgress;
  isPupil: boolean;
  busy: boolean;
  onStart: () => void;
}

export function SkillCard({ skill, progress, isPupil, busy, onStart }: SkillCardProps) {
  const { id, name, icon, offline } = skill;
  const { completed = 0, independent = 0, nextLevel = 1, recent = [] } = progress ?? {};
  return (
    <li className="card skill">
      <IconChip name={icon} tone="violet" size={26} />
      <div className="skill-name">
        <h3 id={`skill-${id}`}>{name}</h3>
        <p className="muted">{`${completed} ćwiczeń · ${independent} bez podpowiedzi`}</p>
        {recent.length > 0 && <RecentAttempts attempts={recent} />}
      </div>
      <div className="skill-level">
        <LevelBars level={nextLevel} />
        <small className="muted">{`Poziom kolejnego ćwiczenia: ${nextLevel} / 3`}</small>
      </div>
      {isPupil ? (
        <button
          type="button"
          className="button"
          aria-describedby={`skill-${id}`}
          disabled={busy}
          onClick={onStart}
        >
          Poćwicz
          <Icon name="ArrowRight" size={18} />
        </button>
      ) : (
        <details>
          <summary>10 minut razem bez ekranu</summary>
          <p>{offline}</p>
        </details>
      )}
    </li>
  );
}

function LevelBars({ level }: { level: number }) {
  return (
    <span className="level-bars" role="img" aria-label={`Poziom ${level}`}>
      {[1, 2, 3].map((bar) => (
        <i key={bar} className={bar <= level ? "lit" : undefined} />
      ))}
    </span>
  );
}

function RecentAttempts({ attempts }: { attempts: readonly PracticeAttempt[] }) {
  return (
    <p className="recent-attempts">
      {attempts.map(({ hints, mistakes }, index) => {
        const isIndependent = hints + mistakes === 0;
        const counts = `Wskazówki: ${hints}, błędne próby: ${mistakes}`;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: attempts have no id.
          <span key={index} className={isIndependent ? "independent" : undefined} title={counts}>
            <Icon name={isIndependent ? "Check" : "Lightbulb"} size={16} />
            <span className="visually-hidden">{counts}</span>
          </span>
        );
      })}
      <small>Ostatnie próby</small>
    </p>
  );
}
