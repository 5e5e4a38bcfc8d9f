import { EmptyState } from "../../core/kit/EmptyState";
import { shortDay } from "../../core/time/dates";
import { DashboardPanel } from "../pieces/DashboardPanel";
import type { SubjectGradeHistory } from "./developmentReport";
import { formatAverage, formatChange } from "./reportFormats";
import { WeeksArea } from "./WeeksArea";
import "./SubjectsPanel.css";

interface SubjectsPanelProps {
  subjects: readonly SubjectGradeHistory[];
  weekStarts: readonly string[];
}

const BEST_GRADE = 6;

/** Shows each subject week by week: the better the average, the higher its bar. */
export function SubjectsPanel({ subjects, weekStarts }: SubjectsPanelProps) {
  return (
    <DashboardPanel className="card" title="Przedmioty w czasie" icon="ChartNoAxesCombined">
      <p className="muted">
        Średnia ważona bieżących ocen. Oceny roczne i śródroczne są pominięte. Brak wpisów pozostaje
        pustym polem.
      </p>
      {subjects.length ? (
        <WeeksArea className="subject-weeks" label="Oceny według przedmiotu i tygodnia">
          <table>
            <caption className="visually-hidden">Oceny według przedmiotu i tygodnia</caption>
            <thead>
              <tr>
                <th scope="col">Przedmiot</th>
                <th scope="col">Średnia</th>
                <th scope="col">Oceny</th>
                {weekStarts.map((week) => (
                  <th key={week} scope="col" className="week">
                    {/* On a phone, the line must not break inside "16 Nov". */}
                    Od {shortDay(week).replace(" ", "\u00a0")}
                  </th>
                ))}
                <th scope="col">Zmiana</th>
              </tr>
            </thead>
            <tbody>
              {subjects.map((history) => (
                <SubjectRow key={history.subject} {...history} />
              ))}
            </tbody>
          </table>
        </WeeksArea>
      ) : (
        <EmptyState
          title="Jeszcze bez ocen w tym okresie"
          text="Raport będzie się uzupełniał na podstawie wpisów nauczycieli."
        />
      )}
    </DashboardPanel>
  );
}

function SubjectRow({ subject, average, count, weekly, trend: { delta } }: SubjectGradeHistory) {
  const change = delta === null ? "none" : delta > 0 ? "up" : delta < 0 ? "down" : "";
  return (
    <tr>
      <th scope="row">{subject}</th>
      <td className="subject-average">{formatAverage(average)}</td>
      <td>{count}</td>
      {weekly.map(({ week, average }) => (
        <td key={week} className={average === null ? "week" : "week graded"}>
          <span style={{ height: `${((average ?? 0) / BEST_GRADE) * 100}%` }} />
          {formatAverage(average)}
        </td>
      ))}
      <td className={`subject-change ${change}`}>{formatChange(delta)}</td>
    </tr>
  );
}
