import { StackedBar } from "../../core/kit/StackedBar";
import { withDecimalSign } from "../../core/text/formatNumber";
import { ownEntry } from "../../core/text/ownEntry";
import { DashboardPanel } from "../pieces/DashboardPanel";
import type { DevelopmentTaskState, DevelopmentTasks } from "./developmentReport";
import { taskStateLabels } from "./reportFormats";
import "./ReportRows.css";

const badgeClasses: Record<DevelopmentTaskState, string> = {
  ONTIME: "good",
  LATE: "warn",
  MISSING: "bad",
  OPEN: "",
};

export function TasksPanel({ tasks }: { tasks: DevelopmentTasks }) {
  const { onTime, late, missing, open, recent } = tasks;
  return (
    <DashboardPanel className="card" title="Zadania i terminowość" icon="NotebookPen">
      <div>
        <p>
          {`${onTime} w terminie · ${late} po terminie · ${missing} bez oddanej pracy po terminie · ${open} przed terminem.`}
        </p>
        <StackedBar good={onTime} warn={late} bad={missing} open={open} />
      </div>
      <ul className="report-rows">
        {recent.map(({ id, title, subject, due, state, score, points }) => (
          <li key={id}>
            <div>
              <b translate="no">{title}</b>
              <small>{`${subject} · termin ${due}`}</small>
            </div>
            <div className="outcome">
              {score !== null && <b>{`${withDecimalSign(score)}/${points} pkt`}</b>}
              <span className={`badge ${ownEntry(badgeClasses, state) ?? ""}`}>
                {ownEntry(taskStateLabels, state)}
              </span>
            </div>
          </li>
        ))}
      </ul>
    </DashboardPanel>
  );
}
