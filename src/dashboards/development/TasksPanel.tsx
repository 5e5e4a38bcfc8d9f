import { ownEntry } from "../../core/text/ownEntry";
import { DashboardPanel } from "../charts/DashboardPanel";
import type { DevelopmentTaskState, DevelopmentTasks } from "./developmentReport";
import { taskStateLabels } from "./reportFormats";

const looks: Record<DevelopmentTaskState, string> = {
  ONTIME: "good",
  LATE: "wait",
  MISSING: "bad",
  OPEN: "",
};

export function TasksPanel({ tasks }: { tasks: DevelopmentTasks }) {
  const { onTime, late, missing, open, recent } = tasks;
  const shares = [
    ["good", onTime],
    ["wait", late],
    ["bad", missing],
    ["open", open],
  ] as const;
  return (
    <DashboardPanel className="card" title="Zadania i terminowość" icon="NotebookPen">
      <div>
        <p>
          {`${onTime} w terminie · ${late} po terminie · ${missing} bez oddanej pracy po terminie · ${open} przed terminem.`}
        </p>
        <div className="shares" aria-hidden="true">
          {shares.map(
            ([look, count]) =>
              count > 0 && <i key={look} className={look} style={{ flex: count }} />,
          )}
        </div>
      </div>
      <ul className="report-rows">
        {recent.map(({ id, title, subject, due, state, score, points }) => (
          <li key={id}>
            <div>
              <b translate="no">{title}</b>
              <small>{`${subject} · termin ${due}`}</small>
            </div>
            <div className="outcome">
              {score !== null && <b>{`${score}/${points} pkt`}</b>}
              <span className={`badge ${ownEntry(looks, state) ?? ""}`}>
                {ownEntry(taskStateLabels, state)}
              </span>
            </div>
          </li>
        ))}
      </ul>
    </DashboardPanel>
  );
}
