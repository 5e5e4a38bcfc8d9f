import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { IconChip } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { StatTile } from "../pieces/StatTile";
import type { AttentionCount, TeacherDashboardData } from "./teacherDashboard";
import "./TeacherStats.css";

type Figures = TeacherDashboardData["kpis"];

const openTasks: {
  count: AttentionCount;
  label: string;
  text: string;
  to: string;
  icon: IconName;
}[] = [
  {
    count: "reviews",
    label: "do sprawdzenia",
    text: "Prace po terminie, jeszcze nieocenione",
    to: "/app/review",
    icon: "NotebookPen",
  },
  {
    count: "absences",
    label: "nieobecności",
    text: "Nieobecności bez usprawiedliwienia (30 dni)",
    to: "/app/excuses",
    icon: "CalendarX",
  },
  {
    count: "excuses",
    label: "wnioski",
    text: "Wnioski o usprawiedliwienie do decyzji",
    to: "/app/excuses",
    icon: "FileCheck",
  },
  {
    count: "messages",
    label: "od rodziców",
    text: "Wiadomości od rodziców bez odpowiedzi",
    to: "/app/messages",
    icon: "MessagesSquare",
  },
];

/** Figures of today and this week, and the teacher's open tasks. */
export function TeacherStats({ kpis }: { kpis: Figures }) {
  const { lessonsToday, activeToday, materialsWeek, attention } = kpis;
  return (
    <div className="stat-tiles teacher-stats on-tab-analizy">
      <StatTile
        icon="CalendarDays"
        tone="violet"
        label="Dzisiejsze lekcje"
        value={lessonsToday.done}
        suffix={`/ ${lessonsToday.planned}`}
        deltaNote={
          lessonsToday.planned ? "Odbyte z zaplanowanych na dziś" : "Brak lekcji w planie na dziś"
        }
        to="/app/planner"
      />
      <StatTile
        icon="Users"
        tone="mint"
        label="Aktywni uczniowie"
        value={activeToday.active}
        suffix={`/ ${activeToday.students}`}
        delta={activeToday.active || activeToday.lastWeek ? activeToday.deltaPoints : undefined}
        deltaUnit=" p.p."
        deltaNote="Dziś ćwiczyli lub oddali pracę"
        to="/app/practice"
      />
      <StatTile
        icon="Files"
        tone="blue"
        label="Materiały gotowe"
        value={materialsWeek.count}
        delta={materialsWeek.count || materialsWeek.lastWeek ? materialsWeek.delta : undefined}
        deltaNote="W tym tygodniu"
        to="/app/materials"
      />
      <AttentionTile attention={attention} />
    </div>
  );
}

function AttentionTile({ attention }: Pick<Figures, "attention">) {
  const open = openTasks.filter(({ count }) => attention[count] > 0);
  return (
    <div className="stat-tile attention-tile">
      <IconChip name="AlertCircle" tone="orange" size={26} />
      <span className="stat-label">Zaległe sprawy</span>
      <span className="stat-value">
        <b>{attention.total}</b>
      </span>
      {open.length ? (
        <ul>
          {open.map(({ count, label, text, to, icon }) => (
            <li key={count}>
              <Link to={to} title={text}>
                <Icon name={icon} size={16} />
                <span aria-hidden="true">
                  <b>{attention[count]}</b> {label}
                </span>
                <span className="visually-hidden">{`${attention[count]} · ${text}`}</span>
              </Link>
            </li>
          ))}
        </ul>
      ) : (
        <p className="all-done">
          <Icon name="CheckCircle2" size={18} />
          Wszystko na bieżąco
        </p>
      )}
    </div>
  );
}
