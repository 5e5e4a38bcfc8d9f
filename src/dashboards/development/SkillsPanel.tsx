import { filterState } from "../../core/lists/keptFilters";
import { Meter } from "../charts/Meter";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { PanelLink } from "../pieces/PanelLink";
import type { DevelopmentSkill } from "./developmentReport";
import "./SkillsPanel.css";

interface SkillsPanelProps {
  skills: readonly DevelopmentSkill[];
  pupilId: string;
}

export function SkillsPanel({ skills, pupilId }: SkillsPanelProps) {
  return (
    <DashboardPanel className="card" title="Umiejętności i próby" icon="Lightbulb">
      {skills.length ? (
        <ul className="report-skills">
          {skills.map(({ id, name, completed, independent, sessions, independentPercent }) => (
            <li key={id}>
              <b>{name}</b>
              <p>{`${completed} ukończonych · ${independent} samodzielnych · ${sessions} prób`}</p>
              <Meter
                value={independentPercent ?? 0}
                tone="violet"
                label={`${name} — odsetek samodzielnych rozwiązań`}
              />
              <small>
                {independentPercent === null
                  ? "Jeszcze bez ukończonych ćwiczeń"
                  : `${independentPercent}% ukończonych ćwiczeń bez błędów i podpowiedzi`}
              </small>
            </li>
          ))}
        </ul>
      ) : (
        <p className="muted">Jeszcze bez ukończonych ćwiczeń</p>
      )}
      <div>
        <PanelLink to="/app/practice" state={filterState({ studentId: pupilId })}>
          Otwórz codzienną naukę
        </PanelLink>
      </div>
    </DashboardPanel>
  );
}
