import { revisionDraft } from "../../adventure/practice/revisionDraft";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { PanelLink } from "../pieces/PanelLink";
import { ClassLabel } from "./ClassLabel";
import { classesByNeed } from "./classProgress";
import type { ClassPulse, TeacherClass } from "./teacherDashboard";
import "./TeacherClassStatePanel.css";

const groups: { level: Exclude<keyof ClassPulse, "focus">; title: string; legend: string }[] = [
  { level: "mastered", title: "Opanowało temat", legend: "opanowało" },
  { level: "practicing", title: "Jeszcze ćwiczy", legend: "ćwiczy" },
  { level: "help", title: "Potrzebuje pomocy", legend: "potrzebuje pomocy" },
  { level: "none", title: "Bez ćwiczeń w okresie", legend: "bez ćwiczeń" },
];

/** The classes with the most pupils who need help, with links to prepare revision lessons. */
export function TeacherClassStatePanel({ classes }: { classes: readonly TeacherClass[] }) {
  const shown = classesByNeed(classes);
  if (!shown.length) return <EncouragingCard />;
  return (
    <DashboardPanel className="card class-state on-tab-klasy" title="Stan klas · 60 dni">
      <ul>
        {shown.map(({ id, name, pulse }) => (
          <li key={id}>
            <h3>
              <ClassLabel name={name} />
            </h3>
            {(pulse.help > 0 || pulse.focus) && (
              <PanelLink
                to="/app/ai"
                state={revisionDraft({ name, focus: pulse.focus.toLowerCase() })}
              >
                Przygotuj powtórkę
              </PanelLink>
            )}
            <PupilCounts pulse={pulse} />
            {pulse.focus && (
              <p>
                <Icon name="Lightbulb" size={18} />
                <span>
                  Największa trudność: <b>{pulse.focus.toLowerCase()}</b>
                </span>
              </p>
            )}
          </li>
        ))}
      </ul>
      <div className="muted">
        <ul className="class-state-legend">
          {groups.map(({ level, legend }) => (
            <li key={level} className={level}>
              {legend}
            </li>
          ))}
        </ul>
        Opanowało: co najmniej 3 ćwiczenia i 70% bez podpowiedzi.
      </div>
    </DashboardPanel>
  );
}

function PupilCounts({ pulse }: { pulse: ClassPulse }) {
  return (
    <ul className="pupil-counts">
      {groups
        .filter(({ level }) => level !== "none" || pulse.none > 0)
        .map(({ level, title }) => (
          <li key={level} className={level} title={title} style={{ flexGrow: pulse[level] }}>
            <span className="visually-hidden">{title}: </span>
            {pulse[level]}
          </li>
        ))}
    </ul>
  );
}

function EncouragingCard() {
  return (
    <div className="card encouraging on-tab-klasy" aria-hidden="true">
      <p>
        Ucz się.
        <br />
        Odkrywaj.
        <br />
        Bądź sobą.
      </p>
      <MascotIllustration />
    </div>
  );
}
