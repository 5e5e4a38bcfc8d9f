import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { clubDayLabel } from "./clubDays";
import type { InstructorDashboardData } from "./instructorDashboard";
import "./MissingAttendance.css";

interface MissingAttendanceProps {
  meetings: InstructorDashboardData["toMark"];
  today: string;
}

export function MissingAttendance({ meetings, today }: MissingAttendanceProps) {
  return (
    <DashboardPanel
      className="card"
      title="Obecność do uzupełnienia"
      icon="ClipboardCheck"
      action="Przejdź do zajęć"
      to="/app/clubs"
    >
      {meetings.length ? (
        <ul className="missing-attendance">
          {meetings.map(({ clubId, day, title }) => (
            <li key={`${clubId} ${day}`}>
              <div>
                <span className="missing-day">
                  <Icon name="CalendarX" size={16} />
                  {clubDayLabel(day, today)}
                </span>
                <b translate="no">{title}</b>
                <small>Brak zapisanej obecności</small>
              </div>
              <Link className="button" to="/app/clubs">
                Uzupełnij
              </Link>
            </li>
          ))}
        </ul>
      ) : (
        <p className="lead">Wszystkie obecności z ostatnich dwóch tygodni są zapisane.</p>
      )}
    </DashboardPanel>
  );
}
