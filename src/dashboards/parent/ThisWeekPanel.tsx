import { type ReactNode, useState } from "react";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { useUiWord } from "../../core/translation/useUiWord";
import { formatChartNumber } from "../charts/formatChartNumber";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { dateRangeLabel } from "./calendarLabels";
import type { ParentSubject, ParentWeek } from "./parentDashboard";
import { SubjectEntry } from "./SubjectEntry";
import "./ThisWeekPanel.css";

interface ThisWeekPanelProps {
  week: ParentWeek;
  /** The child's class. */
  classId: string;
}

export function ThisWeekPanel({ week, classId }: ThisWeekPanelProps) {
  const { from, to, prevFrom, prevTo, stats, previous, attendance, subjects } = week;
  const { percent, attended, counted } = attendance;
  const exercisesLabel = useUiWord("Ćwiczenia", "Ukończone ćwiczenia");
  return (
    <DashboardPanel className="card" title="Ten tydzień" beside={dateRangeLabel(from, to)}>
      {subjects.length ? (
        <SubjectLists subjects={subjects} classId={classId} />
      ) : (
        <p className="lead">
          W ostatnich 4 tygodniach nie ma jeszcze ocen, ćwiczeń ani misji. Gdy nauczyciel wpisze
          ocenę albo dziecko zacznie ćwiczyć, zobaczysz tu postęp w przedmiotach.
        </p>
      )}
      <ul className="mini-stats">
        <ParentMiniStat
          icon="Clock"
          label="Czas nauki (szac.)"
          value={`${stats.minutes} min`}
          change={stats.minutes - previous.minutes}
          unit=" min"
        />
        <ParentMiniStat
          icon="Footprints"
          label={exercisesLabel}
          value={`${stats.exercises}`}
          change={stats.exercises - previous.exercises}
        />
        <ParentMiniStat
          icon="Trophy"
          label="Misje"
          value={`${stats.missions}`}
          change={stats.missions - previous.missions}
        />
        <ParentMiniStat
          icon="CalendarCheck"
          label="Frekwencja"
          value={percent === null ? "—" : `${formatChartNumber(percent)}%`}
          note={
            counted ? (
              <>
                {`${attended}/${counted} `}
                <span>lekcji</span>
              </>
            ) : (
              "brak wpisów"
            )
          }
        />
      </ul>
      <p className="muted">
        {`Zmiana względem poprzednich 7 dni (${dateRangeLabel(prevFrom, prevTo)}). Czas nauki to szacunek: plan misji + 8 min za ćwiczenie.`}
      </p>
    </DashboardPanel>
  );
}

/**
 * How many subjects without problems are shown at first. If there are only one or two more, they
 * are shown, too.
 */
const initialLimit = () => (matchMedia("(width <= 35rem)").matches ? 3 : 6);

type SubjectListsProps = Pick<ParentWeek, "subjects"> & Pick<ThisWeekPanelProps, "classId">;

function SubjectLists({ subjects, classId }: SubjectListsProps) {
  const withoutProblems = subjects.filter(({ status }) => status !== "help");
  const [limit] = useState(initialLimit);
  const hidden = withoutProblems.length > limit + 2 ? withoutProblems.slice(limit) : [];
  const list = (entries: readonly ParentSubject[]) => (
    <ul className="parent-subjects">
      {entries.map((entry) => (
        <SubjectEntry key={`${entry.source} ${entry.subject}`} entry={entry} classId={classId} />
      ))}
    </ul>
  );
  return (
    <>
      {list(subjects.filter((entry) => !hidden.includes(entry)))}
      {hidden.length > 0 && (
        <details className="further-subjects">
          <summary>{`Pozostałe przedmioty i ćwiczenia: ${hidden.length}`}</summary>
          {list(hidden)}
        </details>
      )}
    </>
  );
}

interface ParentMiniStatProps {
  icon: IconName;
  label: string;
  value: string;
  change?: number;
  unit?: string;
  note?: ReactNode;
}

function ParentMiniStat({ icon, label, value, change, unit = "", note }: ParentMiniStatProps) {
  const [look, sign] = !change ? ["flat", "±"] : change > 0 ? ["rising", "+"] : ["falling", "−"];
  return (
    <li>
      <span className="mini-label">
        <Icon name={icon} size={16} />
        {label}
      </span>
      <b>{value}</b>
      {(change !== undefined || note) && (
        <small>
          {change !== undefined && (
            <span className={`week-change ${look}`}>{sign + Math.abs(change) + unit}</span>
          )}
          {note}
        </small>
      )}
    </li>
  );
}
