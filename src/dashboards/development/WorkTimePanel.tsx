import { shortDay } from "../../core/time/dates";
import { DashboardPanel } from "../pieces/DashboardPanel";
import type { WorkTime } from "./developmentReport";
import { WeeksArea } from "./WeeksArea";
import "./WorkTimePanel.css";

interface WorkTimePanelProps {
  workTime: WorkTime;
  weekStarts: readonly string[];
}

export function WorkTimePanel({ workTime, weekStarts }: WorkTimePanelProps) {
  const { estimatedMinutes, missionMinutes, exercises, perExerciseMinutes, weekly } = workTime;
  const longest = Math.max(1, ...weekly);
  return (
    <DashboardPanel className="card" title="Czas i regularność" icon="Clock">
      <div>
        <p className="work-time">{`około ${estimatedMinutes} min`}</p>
        <p>
          Szacowany czas ukończonych misji i ćwiczeń w tym okresie. To nie pomiar czasu ekranowego.
        </p>
        <small className="muted">
          {`Podstawa: ${missionMinutes} min z planów misji + ${exercises} ćwiczeń × ${perExerciseMinutes} min. Nie doliczamy czasu rozmów ani pracy poza aplikacją.`}
        </small>
      </div>
      <WeeksArea className="work-weeks" label="Minuty w kolejnych tygodniach">
        <ol>
          {weekly.map((minutes, index) => (
            <li key={weekStarts[index]}>
              {shortDay(weekStarts[index] ?? "")}
              <span style={{ height: `${(minutes / longest) * 100}%` }} />
              <b>{`${minutes} min`}</b>
            </li>
          ))}
        </ol>
      </WeeksArea>
    </DashboardPanel>
  );
}
