import { Link } from "react-router";
import { isAppPath } from "../../core/addresses";
import { IconChip, type Tone } from "../../core/kit/IconChip";
import { LoadingState } from "../../core/kit/LoadingState";
import { ProgressBar } from "../../core/kit/ProgressBar";
import type { Loaded } from "../../core/loading/useLoad";
import { ownEntry } from "../../core/text/ownEntry";
import type { StudentDashboardSummary, SubjectProgress } from "./studentDashboard";
import "./SubjectProgressCard.css";

/** Any other subject has a blue open book. */
const homeSubjectStyles: Readonly<Record<string, { icon: string; tone: Tone }>> = {
  Matematyka: { icon: "Calculator", tone: "blue" },
  "Język polski": { icon: "BookOpen", tone: "orange" },
  "Język angielski": { icon: "Languages", tone: "violet" },
  Przyroda: { icon: "Leaf", tone: "mint" },
  "AI i technologia": { icon: "Bot", tone: "violet" },
  "Bezpieczeństwo cyfrowe": { icon: "ShieldCheck", tone: "pink" },
};

export function SubjectProgressCard({ from }: { from: Loaded<StudentDashboardSummary> }) {
  const { data, error } = from;
  return (
    <section className="card home-card home-subjects">
      <header>
        <div>
          <p className="eyebrow">MOJE PRZEDMIOTY</p>
          <h2>Twój postęp</h2>
        </div>
      </header>
      {data?.subjects.length ? (
        <ul>
          {data.subjects.map((subject) => (
            <li key={subject.name}>
              <SubjectRow {...subject} />
            </li>
          ))}
        </ul>
      ) : error ? (
        <p>Nie udało się wczytać postępów. Spróbuj odświeżyć stronę.</p>
      ) : data ? (
        <p>Po pierwszych misjach i ćwiczeniach zobaczysz tu swój postęp.</p>
      ) : (
        <LoadingState />
      )}
      <p className="muted">
        Procent to ukończone kroki misji i ćwiczenia rozwiązane samodzielnie, bez podpowiedzi.
      </p>
    </section>
  );
}

function SubjectRow({ name, percent, to, skills = [] }: SubjectProgress) {
  const { icon, tone } = ownEntry(homeSubjectStyles, name) ?? { icon: "BookOpen", tone: "blue" };
  return (
    <Link className={`home-subject tone-${tone}`} to={isAppPath(to) ? to : "/app/quests"}>
      <IconChip name={icon} tone={tone} size={22} />
      <b>{name}</b>
      <b>{`${percent}%`}</b>
      <ProgressBar label={`Postęp: ${name}`} value={percent} max={100} />
      <small>
        {skills.slice(0, 3).map((skill) => (
          <span key={skill.name}>
            <span>{skill.name}</span>
            {` ${skill.percent}%`}
          </span>
        ))}
      </small>
    </Link>
  );
}
